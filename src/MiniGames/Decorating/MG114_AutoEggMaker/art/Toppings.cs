/*
 * Builds the templates of the toppings and of the shadow below them. Build picks material, mesh
 * and middle height by variant, and hangs the mesh as "Model" under a root whose origin is the
 * point that lands on the place. The clips move only "Model", while MG114_Ingred moves the root,
 * so the two don't disturb each other. The éclair tops share one mesh and differ by the picture
 * from Glaze, whose layout the texture coordinates in EclairTop rely on.
 */
using static Kelu.Art.Bakery;
using static Kelu.Art.Figure;
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG114;

/// <summary>What is put on the foods, by variant and kind.</summary>
static class Toppings
{
    /// <summary>
    /// Used for both halves of the éclair, here and in Servings, so that they fit each other.
    /// </summary>
    public const float EclairSize = 0.9f;

    const float TouchRadius = 3.3f;

    /// <summary>One more than an éclair's half length: so much of its picture is plain.</summary>
    const float PictureLength = 15, PictureWidth = 5;

    /// <summary>So many times as large as usual the toppings are seen.</summary>
    const float Nearness = 2.5f;

    /// <summary>
    /// The index is the flavour. The material begins with the first picture, and task_ChangeObject
    /// receives the whole array.
    /// </summary>
    static readonly Texture[] Glazes = [.. Enumerable.Range(0, 6).Select(Glaze)];

    /// <summary>
    /// Resting has no movement of its own: MG114_Ingred plays it after landing, in place of the
    /// bobbing of Waiting.
    /// </summary>
    static readonly Clip[] Life =
    [
        Clip.Loop(MG114_Ingred.Waiting, 1.6f).MoveY("Model", 0, 0.5f, 0).TurnZ("Model", -5, 5, -5).TurnX("Model", 3, -3, 3),
        Clip.Once(MG114_Ingred.Resting, 0.1f),
    ];

    public static SceneObject Build(int variant, int kind)
    {
        var topping = new SceneObject(MG114_Tbl.IngredName(variant, kind)).AsMover();
        // The third value is the height of the visible middle above the origin, used for the
        // collider and for Middle. Variants 0 and 4 ignore the kind, and variant 3 repeats three
        // fruits, so kinds 1 and 4 look the same.
        var (material, shape, middle) = variant switch
        {
            0 => (Materials.Wet, Meshes.Of(() => Detail.ShownAt(Nearness, Berry).Scale(1.55f)), 2f),
            1 => (Materials.Wet, Meshes.Of(kind, it => Detail.ShownAt(Nearness, () => CupcakeTopping(it)).Scale(1.35f)), 4.4f),
            2 => (Materials.Wet,
                Meshes.Of(kind, it => Heart(it == 0 ? Cherry : Chocolate).Scale(1.2f, 1.5f, 1.2f)), 0.4f),
            3 => (Materials.Wet, Meshes.Of(kind % 3, it => Fruit(it)), 7.4f),
            _ => (Materials.Wet.Pictured(Glazes[0]), Meshes.Of(() => Detail.Coarse(EclairTop)), 0.8f),
        };
        // Cupcake and ice toppings are raised within their root, because their places lie deep in
        // the food. Their marks are raised likewise, by 3 and 5.8 in the table.
        topping.Part("Model", material, shape).At(0, variant switch { 1 => 3, 3 => 5.6f, _ => 0 }, 0);
        topping.Animate(Life);
        topping.Add(new SphereCollider { Center = new(0, middle, 0), Radius = TouchRadius, IsTrigger = true });
        if (variant == 4) topping.Add(new task_ChangeObject { p_sprTexture = Glazes });
        return topping.Add(new MG114_Ingred { Middle = new(0, middle, 0) }).Object;
    }

    /// <summary>
    /// The order of the parts matters: MG114_Ingred_Shadow takes the first child as the shade and
    /// the second as the line. The line is exactly 1 high from its origin, so its Y scale is its
    /// length.
    /// </summary>
    public static SceneObject Shadow(bool isHeart)
    {
        var shadow = new SceneObject("Shadow");
        shadow.Part("Shade", new("Shade") { Blended = true, Glow = 1, Color = Iron.WithAlpha(0.42f) },
            isHeart
                ? Meshes.Of(() => Heart(Color.White).Scale(1, 0.1f, 1))
                : Meshes.Of(() => Disc(Color.White, 1.9f, 0.05f)))
            .WithoutShadow();
        shadow.Part("Way down", new("Way down") { Blended = true, Glow = 1, Color = Aubergine.WithAlpha(0.6f) },
            () => Shape.Lathe(10, (0.22f, 1), (0.22f, 0))).WithoutShadow();
        return shadow.Add<MG114_Ingred_Shadow>().Object;
    }

    /// <summary>It waits turned round, and yet is seen upright.</summary>
    static Shape Heart(Color color) => HeartTopping(color).Turn(0, 180, 0);

    /// <summary>Kiwi, pineapple or cherries, stuck into the ice.</summary>
    static Shape Fruit(int kind) => kind switch
    {
        0 => Foods.Kiwi.Slice().Scale(0.75f).Turn(70, 0, 0).Move(0, 1.6f, 0).Add(Sprig().Scale(0.8f).Move(0, 1, 0.8f)),
        1 => Shape.Torus(1.5f, 0.75f).Scale(1, 0.7f, 1).Paint(Sunshine).Turn(66, 0, 0).Move(0, 1.7f, 0)
            .Add(Blob(Cherry, 0.7f, 0.7f, 0.7f).Move(0, 0.3f, 1)),
        _ => Blob(Cherry, 1.2f, 1.15f, 1.2f).Move(1.15f, 0, 0).AndMirrored()
            .Add(Shape.Sweep([new(1.1f, 2, 0), new(0.7f, 3.2f, 0), new(0, 4, 0)], 0.14f).Paint(DarkLeaf).AndMirrored()),
    };

    /// <summary>
    /// The pastry takes one point of the picture, u = 0.01, which lies in the white strip and
    /// leaves its own colour unchanged. The coat, with X from -6.5 to 6.5, spans u = 0.16 to 0.94
    /// and so keeps clear of the strip.
    /// </summary>
    static Shape EclairTop() => Eclair(1).Deform(point => point.WithY(MathF.Max(point.Y, 1.2f))).Map(_ => new(0.01f, 0.5f))
        .Add(Coat(Color.White, 6.5f, 1.45f, 1.85f, 2.8f, cover: 0.62f, runs: 0.12f)
            .Map(point => new(0.55f + 0.9f * point.X / PictureLength, 0.5f + point.Z / PictureWidth)))
        .Move(0, -1.2f, 0).Turn(0, 90, 0).Scale(EclairSize);

    static Texture Glaze(int flavour) => Painter.Texture($"Glaze {flavour}", PictureLength, PictureWidth, p =>
    {
        var (glaze, line) = flavour switch
        {
            0 => (Chocolate, Cream), 1 => (Rose, Cream), 2 => (Cream, Chocolate), 3 => (Pea.Lighter(0.35f), Chocolate),
            4 => (Golden, Chocolate), _ => (Lilac.Lighter(0.1f), Cream),
        };
        p.Fill(p.Whole, glaze);
        p.Fill(Line(0.34f, [.. Enumerable.Range(0, 16).Select(i => (0.85f * i - 5.4f, i % 2 == 0 ? 0.95f : -0.95f))]), line);
        // Filled after the glaze, which would otherwise cover it. With its centre at -7.3 it
        // contains x = -7.35, where u = 0.01 falls.
        p.Fill(Box(1, PictureWidth).At(-PictureLength / 2 + 0.2f, 0), Color.White);
    }, pixelsPerUnit: 24, mipmaps: true);
}
