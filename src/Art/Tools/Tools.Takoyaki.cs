using static Kelu.Art.Palette;

namespace Kelu.Art;

// What octopus balls (takoyaki) are baked in, turned with and served on.
public static partial class Tools
{
    /// <summary>
    /// An iron plate of 30 × 30 with nine round hollows, 10 apart and open at y = 4. Plates side by side along x make a long one.
    /// </summary>
    public static readonly Tool TakoyakiPlate = new("takoyaki plate", Iron,
        () => Shape.Many(9, i => TakoyakiCell().Move(10 * (i % 3 - 1), 4, 10 * (i / 3 - 1))),
        () => Shape.Many(2, i => Shape.Box(29.96f, 4.6f, 1.4f, 0.5f).Move(0, 2.3f, 31 * i - 15.5f))
            .Add(Shape.Box(0.4f, 3.9f, 30, 0.05f).Move(14.78f, 1.95f, 0).AndMirrored())
            .Paint(Iron.Lighter(0.12f)));

    public static float TakoyakiRadius => 4.2f;

    /// <summary>A steel needle with its tip at the origin, for turning the balls and flicking them out.</summary>
    public static readonly Tool TakoyakiPick = new("takoyaki pick", Coral,
        () => Shape.Capsule(new(0, 0, 9.2f), new(0, 0, 15), 0.75f, 0.95f),
        () => Shape.Capsule(Vector3.Zero, new(0, 0, 9), 0.1f, 0.26f).Paint(Steel)
            .Add(Shape.Torus(0.72f, 0.22f).Turn(90, 0, 0).Move(0, 0, 9).Paint(Brass)))
    { Grip = new(0, 0, 12) };

    /// <summary>
    /// A boat of thin wood, 18 wide and 33 long from bow to stern along z, with room for two rows of three balls. Its floor is at
    /// y = 0.5.
    /// </summary>
    public static readonly Tool BoatDish = new("boat dish", Wood.Lighter(0.25f),
        () => Shape.Lathe(56, (0, 0), (0.8f, 0, 0.05f), (1, 2.7f, 0.04f), (0.965f, 2.7f, 0.04f), (0.78f, 0.5f, 0.05f), (0, 0.5f))
            .Deform(Boat),
        () => Shape.Many(2, i => Shape.Box(9, 0.5f, 0.7f, 0.2f).Move(0, 0.65f, 22 * i - 11)).Paint(Grain));

    /// <summary>A square of the plate around its hollow.</summary>
    static Shape TakoyakiCell() => Shape.Surface(24, 5, (u, v) =>
        {
            var way = new Vector3(Maths.Cos(360 * u), 0, -Maths.Sin(360 * u));
            if (v > 0.99f) return way * (5 / MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Z)));
            var dip = 90 * v / 0.8f;
            return way * (TakoyakiRadius * Maths.Sin(dip)) - Vector3.UnitY * (0.85f * TakoyakiRadius * Maths.Cos(dip));
        })
        .Paint(point => Color.Lerp(Iron, PanInside.Lighter(0.5f), MathF.Min(-point.Y / 3, 1)));

    /// <summary>Stretches a round dish until it has a raised bow and stern.</summary>
    static Vector3 Boat(Vector3 point)
    {
        const float HalfWidth = 9.2f, HalfLength = 16.5f, Rise = 1.7f;
        float along = point.Z * point.Z;
        return new(
            point.X * HalfWidth * (1 + 0.35f * along * (1 - along)), point.Y + Rise * along * along * point.Y / 2.7f, point.Z * HalfLength);
    }
}
