using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>The toolbox: every utensil, vessel and appliance of the kitchen. Place one with <see cref="Tool.Build"/>.</summary>
public static partial class Tools
{
    /// <summary>For salt, pepper and spices; the paint is what is inside. The holes are at y = 7.</summary>
    public static readonly Tool Shaker = new("shaker", Enamel,
        () => Shape.Lathe(22, (0, 0), (2.2f, 0, 0.7f), (1.85f, 3.8f)),
        () => Shape.Lathe(22, (1.85f, 3.8f, 0, Glass), (1.6f, 5.2f), (1.8f, 5.2f, 0, SteelShade), (1.8f, 6.9f, 1), (0, 7))
            .Add(Shape.Ball(0.18f).Paint(Iron).Move(0.65f, 6.85f, 0).Around(3)));

    /// <summary>For oil, wine and sauces; the paint is what is inside. The mouth is at y = 13.</summary>
    public static readonly Tool Bottle = new("bottle", Oil,
        () => Shape.Lathe(20, (0, 0), (2.3f, 0, 0.6f), (2.3f, 7.8f, 1.6f), (0.9f, 9.8f, 0.7f), (0.9f, 12)),
        () => Label(2.36f, 2, 3.8f, segments: 20).Add(Shape.Cylinder(1.15f, 1.5f, 0.2f, 14).Paint(Coral).Move(0, 11.5f, 0)));

    /// <summary>The <see cref="Bottle"/> to pour from: its cap is off, and its mouth at y = 13 is open.</summary>
    public static readonly Tool OpenBottle = new("open bottle", Oil,
        () => Shape.Lathe(20, (0, 0), (2.3f, 0, 0.6f), (2.3f, 7.8f, 1.6f), (0.9f, 9.8f, 0.7f), (0.9f, 12.1f),
            (1.25f, 12.2f, 0.15f), (1.25f, 13, 0.25f), (0.8f, 13, 0.1f), (0.75f, 12.8f, 0, SteelShade), (0.7f, 10.8f),
            (0, 10.8f)),
        () => Label(2.36f, 2, 3.8f, segments: 20));

    /// <summary>The nozzle's tip is at y = 12.</summary>
    public static readonly Tool SqueezeBottle = new("squeeze bottle", Tomato,
        () => Shape.Lathe(14, (0, 0), (2.4f, 0, 0.8f), (2.6f, 7, 1.8f), (1.2f, 9)),
        () => Label(2.58f, 2.2f, 3)
            .Add(Shape.Lathe(10, (1.5f, 8.6f, 0, Enamel), (1.5f, 9.8f, 0.2f), (0.55f, 10), (0.25f, 12), (0, 12))));

    public static readonly Tool Jar = new("jar", Oil,
        () => Shape.Lathe(14, (0, 0), (2.9f, 0, 0.9f), (2.9f, 5.2f, 1), (2.1f, 5.8f)),
        () => Label(2.95f, 1.6f, 2.2f).Add(Shape.Cylinder(2.5f, 1.1f, 0.24f, 16).Paint(Wood).Move(0, 5.6f, 0)));

    public static readonly Tool Kettle = new("kettle", Sunshine,
        () => Shape.Lathe(20, (0, 0), (5.4f, 0, 1.4f), (4.6f, 6.6f, 3.4f), (0, 7))
            .Add(Shape.Sweep([new(4, 2.4f, 0), new(6.2f, 3.8f, 0), new(7.4f, 6.2f, 0)], along => 1.2f - 0.55f * along)),
        () => Shape.Sweep([new(3.2f, 5.6f, 0), new(2.8f, 9.6f, 0), new(-2.8f, 9.6f, 0), new(-3.2f, 5.6f, 0)], 0.45f)
            .Add(Shape.Ball(0.85f).Move(0, 7.4f, 0)).Paint(Iron));

    /// <summary>56 wide, 95 high and 44 deep, with its doors shut.</summary>
    public static readonly Tool Fridge = new("fridge", Sky.Lighter(0.35f),
        () => Shape.Box(56, 95, 40, 4).Move(0, 47.5f, -2)
            .Add(Shape.Box(54, 30, 5, 2.4f).Move(0, 78.5f, 19.5f)).Add(Shape.Box(54, 58, 5, 2.4f).Move(0, 33, 19.5f)),
        () => Shape.Many(2, i => Shape.Sweep([new(0, -6, 0), new(0, -4.5f, 2.6f), new(0, 4.5f, 2.6f), new(0, 6, 0)], 1.1f)
            .Move(20, 50 + 25 * i, 22))
            .Paint(Enamel)
            .Add(Shape.Box(11, 13, 0.3f).Paint(Enamel).Turn(0, 0, 6).Move(-9, 77, 22.1f))
            .Add(Shape.Extrude(Outline.Star(5, 3, 1.6f, 0.4f), 1).Paint(Sunshine).Turn(-90, 0, 0).Move(-9.5f, 83, 22.7f)));

    /// <summary>36 wide, 23 high and 28 deep, with its door shut.</summary>
    public static readonly Tool Oven = new("oven", Coral,
        () => Shape.Box(36, 23, 27, 2.5f).Move(0, 11.5f, 0),
        () => Shape.Box(25, 18, 1.6f, 0.79f).Paint(Enamel).Move(3.4f, 11.5f, 13.6f)
            .Add(Shape.Box(20, 10.5f, 1, 0.5f).Paint(point => point.Y > 0 ? Iron : Burner).Move(3.4f, 10, 14.2f))
            .Add(Shape.Capsule(new(-4, 18, 15.2f), new(11, 18, 15.2f), 0.7f).Paint(SteelShade))
            .Add(Shape.Many(3, i => Shape.Cylinder(1.8f, 1.6f, 0.5f).Turn(90, 0, 0).Move(-13, 6 + 5.5f * i, 13.2f))
                .Paint(Enamel)));

    /// <summary>A round-bottomed rice pot under a wooden lid.</summary>
    public static readonly Tool RicePot = new("rice pot", Iron,
        () => Shape.Lathe((0, 0), (11, 0, 7), (11.5f, 8), (14.5f, 8.2f, 0.3f), (14.5f, 9, 0.3f), (11.3f, 9.2f), (10.8f, 14),
            (0, 14)),
        () => Shape.Cylinder(11.8f, 1.6f, 0.5f).Move(0, 14, 0)
            .Add(Shape.Box(2, 2.6f, 20).Move(4, 16.6f, 0).AndMirrored()).Paint(Wood));

    /// <summary>A carton for milk or juice, with a roof that is folded to a ridge.</summary>
    public static Shape Carton(float width, float height, Color color, Color band) => Shape
        .Box(width, height, width, 0.35f).Paint(color).Move(0, height / 2, 0)
        .Add(Shape.Box(width + 0.1f, 1.6f, width + 0.1f, 0.3f).Paint(band).Move(0, height - 1.4f, 0))
        .Add(Shape.Box(width, 2.2f, width, 0.2f).Deform(point => point with { Z = point.Z * (0.55f - 0.4f * point.Y) })
            .Paint(band.Lighter(0.25f)).Move(0, height + 1, 0))
        .Add(Shape.Box(width, 1, 0.5f, 0.15f).Paint(band).Move(0, height + 2.4f, 0));

    public static IReadOnlyList<Tool> Vessels =>
        [Pan, Wok, CrepePan, Pot, StockPot, Casserole, Lid, Cloche, Bowl, Colander, Plate, Tray, Steamer, RicePot, Mincer];

    public static IReadOnlyList<Tool> Utensils =>
        [Knife, Cleaver, StripKnife, ParingKnife, FishKnife, Turner, Spatula, Ladle, Spoon, Fork, Whisk, Brush, Peeler,
            FishScaler, Mallet, Masher, Strainer, Skewer, Chopsticks];

    public static IReadOnlyList<Tool> Containers =>
        [Shaker, Bottle, OpenBottle, SqueezeBottle, Jar, Cup, SmallBowl, Kettle, PipingBag];

    public static IReadOnlyList<Tool> Specials => [Grill, RollingMat, Grater, Stand, Board];

    static Shape Label(float radius, float from, float height, int segments = 14) =>
        Shape.Lathe(segments, (radius - 0.1f, from, 0, Enamel), (radius, from + 0.1f), (radius, from + height),
            (radius - 0.1f, from + height + 0.1f));
}
