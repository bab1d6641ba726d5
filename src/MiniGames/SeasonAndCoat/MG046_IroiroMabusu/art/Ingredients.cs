/*
 * Describes each food by shape functions, sizes and heights, from which Ingredient builds the
 * models for the stations and the plates. The first shape is the body that coats are laid on; a
 * second, where there is one, stays free of them. Static fields are set in the order they stand,
 * so Marinated must come before Chicken, whose material reads it at once.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG046;

/// <summary>The foods, as the step before leaves them. What stays free of batter looks as it will in the oil.</summary>
static class Ingredients
{
    /// <summary>So many handfuls of seeds until it is covered.</summary>
    const int Handfuls = 4;

    const int SeedCount = 100;

    static readonly Color Marinated = Color.Hex(0xB8733F), Rice = Color.Lerp(Flour, Butter, 0.35f);

    /// <summary>Peeled, and cut so that it lies straight.</summary>
    public static readonly Ingredient Shrimp = new("Shrimp",
        () => Shape.Sweep([new(-4, 0, 0), new(0, 0, 0.3f), new(4, 0, 0)],
                along => (0.7f + 0.5f * along) * (1 + 0.05f * MathF.Sin(42 * along)), 1, 40, 14)
            .Paint(point => Color.Lerp(RawShrimp.Tiger.Flesh, Coral, 0.9f * MathF.Pow(MathF.Cos(2.3f * point.X), 8))),
        Fritter.Shrimp.Bare) { Size = 1.2f, Height = 1 };

    /// <summary>
    /// Height follows from the shape: the ball reaches 0.7 down from its middle and is moved down
    /// by 0.2, so it touches what it lies on 0.9 below the origin.
    /// </summary>
    public static readonly Ingredient Mushroom = new("Mushroom",
        () => Shape.Ball(2.2f, 0.7f, 2.2f, segments: 24).Paint(EggCream).Move(0, -0.2f, 0), Fritter.Mushroom.Bare)
        { Size = 1.8f, PlateSize = 1.3f, Height = 0.9f };

    public static readonly Ingredient Aubergine = new("Aubergine",
        () => Shape.Ball(2.4f, 0.55f, 1.5f, squareness: 2.4f, segments: 24).Paint(EggCream).Move(0, -0.2f, 0.4f),
        Fritter.Aubergine.Bare) { Size = 1.8f, PlateSize = 1.25f, Height = 0.8f };

    public static readonly Ingredient SweetPotato = new("Sweet potato",
        () => Shape.Ball(2.15f, 0.5f, 2.15f, squareness: 2.6f, segments: 24).Paint(Cherry.Darker(0.45f)).Move(0, -0.3f, 0),
        Fritter.SweetPotato.Bare) { Size = 1.9f, PlateSize = 1.3f, Height = 0.7f };

    /// <summary>Its pale lines show through the flour.</summary>
    public static readonly Ingredient Cod = new("Cod",
        () => Foods.CodFace().Add(Foods.CodFace().Turn(180, 0, 0)), () => Foods.CodLines().Move(0, 0.15f, 0))
        { Material = Materials.Wet, PlateSize = 0.72f, Height = Foods.SteakHalfHeight };

    public static readonly Ingredient Chicken = new("Chicken",
        () => Shape.Ball(2.4f, 1.9f, 2.1f, squareness: 2.5f, segments: 30).Wobble(0.08f)
            .Paint(Color.Lerp(Marinated, Palette.Chicken, 0.5f)))
    {
        Material = Materials.Mottled(Marinated, 0.4f, frequency: 0.2f, gloss: 0.4f),
        Size = 1.8f,
        PlateSize = 1.5f,
        Height = 1.7f,
        RollHeight = 1,
    };

    /// <summary>As broad as the cutlet that comes of it, with a rim of fat.</summary>
    public static readonly Ingredient Pork = new("Pork",
        () => Chop(Shape.Ball(4, 0.72f, 2.6f, squareness: 2.7f, segments: 26).Paint(point =>
            Color.Lerp(MeatRawSpots, Fat, Maths.SmoothStep(-1.5f, -1.9f, point.Z + 0.12f * MathF.Sin(2.4f * point.X))))),
        () => Chop(Shape.Many(7, i => Vein(i).Add(Vein(i).Turn(180, 0, 0))).Paint(Fat)))
        { Material = Materials.Wet, Size = 1.2f, PlateSize = 0.95f, Height = 0.8f, RollHeight = 3 };

    /// <summary>
    /// Its recipe puts on no coats, so GetsSesame alone makes it look covered. CoatStack shows the
    /// four handfuls from Seeds one after the other, when the covering passes 0.125, 0.375, 0.625
    /// and 0.875.
    /// </summary>
    public static readonly Ingredient Dumpling = new("Dumpling", () => Shape.Ball(2.2f).Paint(Rice))
        { Material = Materials.Clay, Size = 1.7f, PlateSize = 1.4f, Height = 2.2f, GetsSesame = true };

    /// <summary>
    /// As Pieces isn't empty, the template gets three bodies, each with its own collider and
    /// covering animation, and the rules then keep no single animator for the whole food.
    /// </summary>
    public static readonly Ingredient Beef = new("Beef", () => Meats.Chunk().Paint(MeatRaw))
    {
        Material = Materials.Mottled(MeatRawSpots, 0.3f, frequency: 0.2f, gloss: 0.4f),
        PlateSize = 0.7f,
        Height = 1.6f,
        Pieces = [new(5.8f, 0, -1.4f), new(0, 0, 1.4f), new(-5.8f, 0, -1)],
    };

    /// <summary>The seeds of a finished ball, in handfuls that are hidden at first.</summary>
    public static SceneObject[] Seeds(SceneObject ball) =>
    [
        .. Enumerable.Range(0, Handfuls)
            .Select(i => Meshes.Of(i, handful => Fritter.SesameSeeds(SeedCount, handful, Handfuls)))
            .Select((seeds, i) => ball.Part($"Seeds {i}", Materials.Vegetable, seeds).Hidden()),
    ];

    /// <summary>
    /// Narrows the slab towards high x and bends both ends the same way. At x = 4 the depth is
    /// scaled by 0.66, at x = -4 by 1.34, and both are shifted by 0.48. Pork sends meat and veins
    /// through it, so that they still fit together.
    /// </summary>
    static Shape Chop(Shape meat) =>
        meat.Deform(point => point with { Z = point.Z * (1 - 0.085f * point.X) + 0.03f * point.X * point.X });

    /// <summary>So flat that flour hides it.</summary>
    static Shape Vein(int number)
    {
        // Numbers 0 to 6 spread x from -2.85 to 2.85, while the sine scatters z. The height of
        // about 0.7 keeps a vein near the top of the meat, which is 0.72 high; Pork adds a turned
        // copy for the underside.
        float x = 0.95f * (number - 3), z = 0.9f * MathF.Sin(2.2f * number) + 0.3f;
        return Shape.Sweep([new(x - 0.7f, 0.68f, z - 0.3f), new(x, 0.72f, z), new(x + 0.6f, 0.68f, z + 0.1f)],
            along => 0.02f + 0.1f * MathF.Sin(MathF.PI * along), 0.5f, 6, 5);
    }
}
