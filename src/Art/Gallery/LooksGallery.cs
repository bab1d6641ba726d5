/*
 * Shows six copies of one figure, each treated in its own way, and below them samples of fills,
 * clipping, a line and a trail. Page walks through Figures, builds a bear for each entry, passes
 * it to the entry's action and writes the caption. The bears stand in the 3D scene, while captions
 * and samples lie on the flat layer in pixels. Looping tweens and Filler keep the samples moving,
 * except for the line.
 */
namespace Kelu.Art;

/// <summary>
/// The gallery page of the renderers: what a material can do to one figure, and lines, trails, fills and clips.
/// </summary>
sealed class LooksGallery : IContent
{
    /// <summary>
    /// The two spacings belong together: bears are set out in scene units and captions in pixels,
    /// so changing one alone moves the captions away from their bears. With six figures the
    /// captions run from -2.5 * 164 = -410 to 410.
    /// </summary>
    const float PixelsBetweenFigures = 164, UnitsBetweenFigures = 10.6f;

    /// <summary>
    /// An action gets the root of a finished bear. The two points of the soft shade, at heights 2.6
    /// and 6.8, are the centres of body and head in Bear and have to move with them.
    /// </summary>
    static readonly (string Caption, Action<SceneObject> Dress)[] Figures =
    [
        ("Clay", _ => { }),
        ("Soft shade", figure => figure.Add<SoftShade>().Add(figure, new(0, 2.6f, 0), 2.9f).Add(figure, new(0, 6.8f, 0), 2.3f)),
        ("Mottled", figure => Change(figure, material => (material.MottleShare, material.MottleColor) = (0.45f, Palette.Coral))),
        ("Rim light", figure => Change(figure, material => (material.RimColor, material.RimPower) = (Color.White, 1.2f))),
        ("Outline", Outline),
        ("Fading", figure => Change(figure, material => material.Color = Color.White.WithAlpha(0.55f))),
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Looks", Page);

    static void Page()
    {
        var counter = GalleryPage.Counter("Looks", pitch: 25);
        var page = new SceneObject("Captions") { Layer = GalleryPage.FlatLayer };
        foreach (var (i, (caption, dress)) in Figures.Index())
        {
            dress(Bear(counter).At(GalleryPage.InRow(i, Figures.Length, UnitsBetweenFigures, z: -8)));
            Ui.Label(page, caption, x: (i - (Figures.Length - 1) / 2f) * PixelsBetweenFigures, y: -40, width: 160);
        }

        Fill(page, -440, SpriteFill.FromBottom);
        Fill(page, -270, SpriteFill.Clockwise);
        Clip(Ui.Group(page, "Clip", -20, -190));
        Line(Ui.Group(page, "Line", 230, -190));
        Trail(Ui.Group(page, "Trail", 430, -190));
    }

    static SceneObject Bear(SceneObject parent)
    {
        var bear = parent.AddChild("Bear").Turned(0, -15, 0);
        bear.Part("Body", Materials.Vegetable, () => Shape.Ball(3, 2.8f, 2.8f).Move(0, 2.6f, 0).Paint(Palette.Carrot));
        // The ears are joined before the carrot colour goes on and so take it; eyes and snout are
        // painted before they are joined and keep their own colours.
        bear.Part("Head", Materials.Vegetable, () => Shape.Ball(2.6f, 2.3f, 2.3f)
            .Add(Shape.Ball(0.9f).Move(1.8f, 1.9f, 0).AndMirrored()).Paint(Palette.Carrot)
            .Add(Shape.Ball(0.28f).Move(0.9f, 0.4f, 2.05f).AndMirrored().Paint(Palette.Pan))
            .Add(Shape.Ball(0.9f, 0.7f, 0.6f).Move(0, -0.4f, 2).Paint(Palette.Dough))).At(0, 6.8f, 0);
        return bear;
    }

    // Material is each renderer's own copy, so the other bears stay as they are.
    static void Change(SceneObject figure, Action<Material> change)
    {
        foreach (var part in figure.GetAllInTree<MeshRenderer>()) change(part.Material);
    }

    // A second material draws the mesh once more.
    static void Outline(SceneObject figure)
    {
        var hull = new Material("Outline") { Shader = Shader.Outline, OutlineWidth = 0.16f, Color = Palette.Coral };
        foreach (var part in figure.GetAllInTree<MeshRenderer>()) part.SharedMaterials = [part.SharedMaterial, hull];
    }

    static void Fill(SceneObject page, float x, SpriteFill fill)
    {
        var picture = Ui.Picture(page, "tomato", 130, x, -190);
        picture.Fill = fill;
        picture.Object.Add<Filler>();
    }

    static void Clip(SceneObject frame)
    {
        Ui.Image(frame, UiSprites.Card(260, 140));
        var window = frame.AddChild("Window").Add(new ClipArea { Area = Rect.Around(Vector2.Zero, new(236, 140)) }).Object;
        // The row starts at -70, which puts the carrot's centre at -180 and its right edge at
        // -135. The window ends at -118, so the carrot is hidden until the row moves right.
        var row = window.AddChild("Row", new(-70, 0, -1));
        foreach (var (i, name) in ((string[])["carrot", "shortcake", "star"]).Index())
            Ui.Picture(row, name, 90, (i - 1) * 110, 0);
        Tween.MoveTo(row, new(X: 70), 2, Ease.InOutSine).Looping(TweenLoop.PingPong);
    }

    static void Line(SceneObject place) => place.Add(new LineRenderer
    {
        Points = [.. Enumerable.Range(0, 41).Select(i => new Vector3(i * 4 - 80, 40 * MathF.Sin(i * MathF.Tau / 40), 0))],
        InWorldSpace = false,
        StartWidth = 6,
        EndWidth = 20,
        StartColor = Palette.Carrot,
        EndColor = Palette.Coral,
    });

    static void Trail(SceneObject centre)
    {
        // The turning centre swings the tip round at a distance of 55. A turn takes 1.2 seconds
        // and the trail lasts 0.8, so it covers two thirds of the circle.
        centre.AddChild("Tip", new(55, 0, 0))
            .Add(new TrailRenderer { Lifetime = 0.8f, StartWidth = 22, EndWidth = 0, StartColor = Palette.Coral });
        Tween.TurnBy(centre, new(0, 0, -360), 1.2f, Ease.Linear).Looping();
    }

    sealed class Filler : Component
    {
        /// <summary>
        /// The picture fills afresh every 2.5 seconds: at 6 seconds, 2.4 % 1 gives 0.4. Both
        /// pictures read the same clock and so fill in step.
        /// </summary>
        protected override void OnUpdate() => Object.Get<SpriteRenderer>()!.FillAmount = Time.Now / 2.5f % 1;
    }
}
