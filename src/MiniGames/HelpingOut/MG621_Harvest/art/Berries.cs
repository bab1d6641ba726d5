using static Kelu.MiniGames.MG621.MG621_CROPS_TYPE;

namespace Kelu.MiniGames.MG621;

/// <summary>The strawberries. They differ in shape: plain ones, hearts, hearts with a crown, and shrivelled ones.</summary>
static class Berries
{
    static readonly Color Mould = Palette.Rgb(0x8A6AA8);

    /// <summary>6 high, around its middle; what is in front lies at −z.</summary>
    public static SceneObject Build(SceneObject parent, MG621_CROPS_TYPE type)
    {
        var berry = parent.AddChild("Berry");
        var model = berry.AddChild("Facing").Turned(0, 180, 0).WithoutShadow();
        model.Part("Fruit", Materials.Wet, Meshes.Of(type, Fruit));
        model.Part("Waiting", Materials.Wet, type == BAD ? Meshes.Of(Scowl) : Meshes.Of(Smile));
        model.Part("Cut", Materials.Wet, type == BAD ? Meshes.Of(Shock) : Meshes.Of(Laugh)).Hidden();
        return berry;
    }

    /// <summary>One that has been harvested; it looks towards +z.</summary>
    public static SceneObject Lying(SceneObject parent, MG621_CROPS_TYPE type) => parent.Part("Berry", Materials.Wet,
        Meshes.Of((type, "lying"), static key => Fruit(key.type).Add(Laugh())));

    /// <summary>Makes a face at having been cut: a ripe one is happy about it.</summary>
    public static void React(SceneObject berry)
    {
        berry.Descendant("Waiting")!.Active = false;
        berry.Descendant("Cut")!.Active = true;
    }

    static Shape Fruit(MG621_CROPS_TYPE type) => Detail.Coarse(() => type switch
    {
        NORMAL => Foods.Strawberry.Whole().Scale(0.94f, 0.86f, 0.94f),
        GOOD => Heart(),
        EXCELLENT => Heart().Add(Crown()),
        _ => Rotten(),
    });

    static Shape Heart() => Foods.Strawberry.Whole().Deform(static point => point with
    {
        X = point.X * 1.12f, Y = point.Y + 0.5f * MathF.Min(MathF.Abs(point.X), 1.6f) * MathF.Max(point.Y, 0) / 3,
    });

    static Shape Smile() => Creatures.Eyes(0.95f, 0.35f, 2.62f, 0.36f)
        .Add(Line((-0.42f, -0.3f), (0, -0.62f), (0.42f, -0.3f)));

    static Shape Laugh() => Line((0.55f, 0.2f), (0.95f, 0.65f), (1.35f, 0.2f)).AndMirrored()
        .Add(Shape.Ball(0.62f, 0.5f, 0.2f).Paint(Palette.Cherry.Darker(0.5f)).Move(0, -0.4f, 2.6f));

    static Shape Scowl() => Creatures.Eyes(0.95f, 0.3f, 2.62f, 0.38f)
        .Add(Line((0.35f, 0.85f), (0.9f, 1.05f), (1.5f, 1.3f)).AndMirrored())
        .Add(Line((-0.5f, -0.75f), (0, -0.45f), (0.5f, -0.75f)));

    static Shape Shock() => Creatures.Eyes(0.95f, 0.45f, 2.62f, 0.52f)
        .Add(Shape.Ball(0.36f, 0.5f, 0.2f).Paint(Palette.Text).Move(0, -0.75f, 2.6f));

    static Shape Line(params (float X, float Y)[] points) => Detail.Coarse(() =>
        Shape.Sweep([.. points.Select(static point => new Vector3(point.X, point.Y, 2.65f))], 0.12f)).Paint(Palette.Text);

    static Shape Crown() => Shape.Many(5, static i => Shape.Capsule(Vector3.Zero, new(0, 1.5f, 0), 0.55f, 0.12f)
            .Turn(0, 0, -14).Move(1.1f, 0, 0).Turn(0, 72 * i + 18, 0))
        .Add(Shape.Torus(1.15f, 0.4f)).Paint(Palette.Sunshine).Move(0, 3.6f, 0);

    static Shape Rotten() => (Foods.Strawberry with { Skin = Mould, Specks = Mould.Darker(0.4f) }).Whole().Wobble(0.09f, 3)
        .Add(Shape.Ball(0.9f, 0.7f, 0.4f).Paint(Palette.Rgb(0xB9D48A)).Move(1.5f, -0.9f, 1.9f));
}
