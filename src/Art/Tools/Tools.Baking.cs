using static Kelu.Art.Palette;

namespace Kelu.Art;

// What gives food its shape.
public static partial class Tools
{
    /// <summary>A round tin whose ring opens with a clasp.</summary>
    public static readonly Tool SpringformTin = new("springform tin", Rose, SpringformWall,
        () => Shape.Lathe((0, 0, 0, SteelShade), (10.3f, 0, 0.3f), (10.3f, 0.8f, 0.3f), (9.1f, 0.8f, 0, Steel), (0, 0.8f))
            .Add(SpringformClasp()))
    { Hollow = new(0.8f, 9.1f, 6.9f, 9.1f) };

    /// <summary>Its ring by itself, in the same place.</summary>
    public static readonly Tool SpringformRing = new("springform ring", Rose, SpringformWall, SpringformClasp);

    /// <summary>A round tin lined with baking paper, which stands out above the rim in a frill.</summary>
    public static readonly Tool LinedTin = new("lined tin", Iron,
        () => Shape.Lathe((0, 0), (9, 0, 0.6f), (9.5f, 5.2f), (10.1f, 5.4f, 0.25f), (10, 5.9f, 0.25f), (9.6f, 5.5f)),
        () => Shape.Lathe(64, (9.3f, 5, 0, Flour), (9.5f, 7.3f, 0.1f), (9.25f, 7.3f, 0.1f), (8.8f, 0.7f, 0.6f), (0, 0.7f))
            .Deform(Frill))
    { Hollow = new(0.7f, 8.7f, 5.9f, 9) };

    /// <summary>A mould for one pudding, 5 high. Its flutes end below the rim.</summary>
    public static readonly Tool PuddingMould = new("pudding mould", Brass,
        () => Shape.Lathe(64, (0, 0), (2.6f, 0, 0.4f), (3.6f, 4.8f), (4.1f, 4.9f, 0.15f), (4.1f, 5.2f, 0.15f), (3.4f, 5.1f, 0.2f),
            (2.4f, 0.4f, 0.3f), (0, 0.4f)).Deform(point => point.Y > 4 ? point : Preparations.Fluted(point, 16)))
    { Hollow = new(0.4f, 2.4f, 5, 3.4f) };

    /// <summary>For a cake that is cut into slices; 10.5 × 7.</summary>
    public static readonly Tool LoafTin = new("loaf tin", Iron,
        () => Shape.Lathe(40, (0, 0), (3, 0, 0.4f), (3.5f, 3.2f, 0.2f), (3.3f, 3.2f)).Deform(Shape.Squared).Scale(1.5f, 1, 1),
        () => Shape.Lathe(40, (3.3f, 3.2f, 0, Enamel), (3.2f, 3.2f, 0.1f), (2.9f, 0.4f), (0, 0.4f))
            .Deform(Shape.Squared).Scale(1.5f, 1, 1))
    { Hollow = new(0.4f, 2.9f, 3.2f, 3.2f) { Wall = 0.3f, Length = 1.5f } };

    /// <summary>Wide and shallow, with two loops to carry it by.</summary>
    public static readonly Tool PaellaPan = new("paella pan", Iron,
        () => Shape.Lathe((0, 0), (11, 0, 0.8f), (13, 3.6f, 0.3f), (12.4f, 3.8f, 0.3f),
            (10.8f, 0.6f, 0.9f, PanInside.Lighter(0.6f)), (0, 0.6f)),
        () => Shape.Sweep([new(0, 0, -3.4f), new(3, 0.8f, -2.8f), new(3.9f, 1.1f, 0), new(3, 0.8f, 2.8f), new(0, 0, 3.4f)], 0.65f)
            .Paint(Coral).Move(12.4f, 2.7f, 0).AndMirrored())
    { Hollow = new(0.6f, 10.6f, 3.7f, 12.4f) };

    /// <summary>A glass for a dessert, on a foot.</summary>
    public static readonly Tool Coupe = new("coupe", Rose,
        () => Shape.Lathe((0, 0), (5.6f, 0, 0.25f), (5.6f, 0.6f, 0.25f), (1.3f, 1.3f, 0.7f), (1.3f, 2.4f, 0.6f), (7.2f, 3.2f, 3),
            (9.1f, 7.4f, 0.35f), (8.5f, 7.5f, 0.25f), (8.3f, 7.1f)),
        () => Shape.Lathe(Detail.Around(8.4f), (8.3f, 7.1f, 0, Enamel), (6.7f, 4, 2.5f, Hob), (0, 3.7f)))
    { Hollow = new(3.8f, 5.8f, 7.3f, 8.3f) { IsRounded = true } };

    /// <summary>A flat sheet for the oven, 33 × 22; its floor is at y = 0.4.</summary>
    public static readonly Tool BakingTray = new("baking tray", Iron, () => Shape.Lathe(40,
            (0, 0.1f), (10.4f, 0.1f, 0.4f), (11, 1.3f, 0.2f), (10.6f, 1.3f, 0.2f), (10.2f, 0.4f), (0, 0.4f))
        .Deform(Shape.Squared).Scale(1.5f, 1, 1));

    static Vector3 Frill(Vector3 point)
    {
        var height = Maths.Clamp01((point.Y - 5.8f) / 1.4f);
        var wave = 1 + 0.035f * height * MathF.Sin(16 * MathF.Atan2(point.X, point.Z));
        return point * new Vector3(wave, 1, wave);
    }

    static Shape SpringformWall() => Shape.Lathe(
        (9.3f, 0.7f), (9.5f, 0.7f), (9.5f, 6.4f), (9.8f, 6.7f, 0.25f), (9.5f, 7, 0.25f), (9.1f, 6.7f), (9.1f, 0.8f));

    /// <summary>A lever that draws two lugs together.</summary>
    static Shape SpringformClasp() => Shape.Box(0.9f, 3.4f, 0.7f, 0.3f).Move(2.1f, 3.8f, 9.5f).AndMirrored().Paint(SteelShade)
        .Add(Shape.Box(6.4f, 1.3f, 0.5f, 0.24f).Move(-0.5f, 3.8f, 10).Paint(Steel))
        .Add(Shape.Ball(0.42f, 0.42f, 0.25f, segments: 12).Move(2.1f, 3.8f, 10.25f).Paint(SteelShade));
}
