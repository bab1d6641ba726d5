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
    public static readonly Tool TakoyakiPick = new("takoyaki pick", KnifeGrip,
        () => Shape.Capsule(new(0, 0, 9.2f), new(0, 0, 15), 0.75f, 0.95f),
        () => Shape.Capsule(Vector3.Zero, new(0, 0, 9), 0.1f, 0.26f).Paint(Steel)
            .Add(Shape.Torus(0.72f, 0.22f).Turn(90, 0, 0).Move(0, 0, 9).Paint(Brass)))
    { Grip = new(0, 0, 12) };

    /// <summary>
    /// A boat of thin wood with bamboo leaves in it, 20 wide and 35 long from bow to stern along z. It holds two rows of three
    /// balls; its floor is at y = 0.5.
    /// </summary>
    public static readonly Tool BoatDish = new("boat dish", Wood.Lighter(0.15f),
        () => Shape.Lathe(64,
                (0, 0, 0, Shaded(0.3f)), (0.76f, 0, 0.02f), (0.98f, 2.9f, 0, Shaded(0.1f)), (0.985f, 3, 0, Color.White),
                (0.93f, 3, 0, Color.White), (0.925f, 2.9f, 0, Shaded(0.16f)), (0.75f, 0.6f, 0, Shaded(0.34f)),
                (0.72f, 0.5f, 0, Shaded(0.12f)), (0, 0.5f, 0, Shaded(0.12f)))
            .Deform(Boat),
        () => Thwart().Around(2).Add(BambooLeaf(3.4f, 10.5f).Turn(0, 16, 0).Move(-0.8f, 1.1f, 0))
            .Add(BambooLeaf(2.9f, 9).Turn(0, -28, 0).Move(1.2f, 0.6f, 0)));

    /// <summary>A square of the plate around its hollow.</summary>
    static Shape TakoyakiCell() => Shape.Surface(24, 5, (u, v) =>
        {
            var way = new Vector3(Maths.Cos(360 * u), 0, -Maths.Sin(360 * u));
            if (v > 0.99f) return way * (5 / MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Z)));
            var dip = 90 * v / 0.8f;
            return way * (TakoyakiRadius * Maths.Sin(dip)) - Vector3.UnitY * (0.85f * TakoyakiRadius * Maths.Cos(dip));
        })
        .Paint(point => Color.Lerp(Iron, PanInside.Lighter(0.5f), MathF.Min(-point.Y / 3, 1)));

    /// <summary>A little bench across the bow.</summary>
    static Shape Thwart() => Shape.Box(5.6f, 0.5f, 1.5f, 0.2f).Paint(Wood.Darker(0.12f)).Move(0, 3.3f, -13);

    /// <summary>Long and pointed, with a pale rib and its two halves a little raised.</summary>
    static Shape BambooLeaf(float halfWidth, float halfLength) =>
        Shape.Surface(8, 24, (u, v) =>
        {
            float across = 2 * u - 1, along = 2 * v - 1;
            float width = halfWidth * MathF.Pow(1 - along * along, 0.8f) * (1 - 0.3f * along);
            return new(across * width, 0.4f * MathF.Abs(across), along * halfLength);
        })
        .Paint(point => Color.Lerp(DarkLeaf, Leaf, MathF.Abs(point.X) / halfWidth))
        .Add(Shape.Capsule(new(0, 0.1f, 1 - halfLength), new(0, 0.1f, halfLength - 1), 0.2f, 0.08f).Paint(PaleLeaf));

    static Color Shaded(float amount) => Color.White.Darker(amount);

    /// <summary>Stretches a round dish into a slender hull with a raised bow and stern.</summary>
    static Vector3 Boat(Vector3 point)
    {
        const float HalfWidth = 10, HalfLength = 17.5f, Slenderness = 4, Rise = 1.7f, Floor = 0.5f;
        float radius = point.WithY(0).Length();
        if (radius < 1e-4f) return point;
        float along = MathF.Abs(point.Z) / radius, across = MathF.Sqrt(MathF.Max(1 - along * along, 0));
        float width = across < 1e-3f ? 0 : 1 - MathF.Pow(along, Slenderness);
        return new(MathF.Sign(point.X) * radius * HalfWidth * width * MathF.Min(1, across / 0.3f),
            point.Y + Rise * MathF.Pow(along, 5) * MathF.Max(point.Y - Floor, 0), point.Z * HalfLength);
    }
}
