using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// Raw meat to be cut: <c>Meats.Beef.Divided(Vector3.UnitX, -2, 2)</c> gives blocks, <see cref="Slice"/> a slice, each with a
/// marbled face. All lie along x around the origin.
/// </summary>
public static class Meats
{
    const float LegSquareness = 3;

    static readonly Color LambRed = Color.Lerp(MeatRaw, Color.Hex(0xE0343F), 0.55f);
    static readonly Vector3 LegRadii = new(6.5f, 2.9f, 3.5f);

    /// <summary>14 × 5.5 × 7, dark red under a cap of fat.</summary>
    public static readonly Carving Beef = Block(
        new("beef", 14, 3.5f, _ => 1, MeatRaw.Darker(0.25f), [(0.85f, MeatRaw.Darker(0.12f)), (0.93f, MeatRaw), (1, Fat)])
        {
            Seeds = () => Marbling(22, Fat),
        }, fat: 0.72f);

    /// <summary>14 × 5.5 × 7, rosy with a broad rim of fat.</summary>
    public static readonly Carving Pork = Block(
        new("pork", 14, 3.5f, _ => 1, MeatRawSpots, [(0.78f, MeatRawSpots), (0.82f, Fat), (1, Fat)])
        {
            Seeds = () => Marbling(9, Fat),
        }, fat: 0.45f);

    /// <summary>A breast, 11 long, with the small fillet along its near side.</summary>
    public static readonly Carving Chicken = Carving.Of(
        new("chicken", 11, 3.2f, _ => 1, Palette.Chicken, [(0.8f, Palette.Chicken.Lighter(0.25f)), (1, Palette.Chicken)]),
        ChickenShape());

    /// <summary>16 × 3.6 × 9.6, without skin. White lines run across it like arrows.</summary>
    public static readonly Carving Salmon = Carving.Of(
        new("salmon", 16, 4.8f, _ => 1, Palette.Salmon, [(0.9f, Palette.Salmon), (1, Palette.Salmon.Lighter(0.2f))])
        {
            Seeds = () => SalmonLines(Fat),
        },
        SalmonShape());

    /// <summary>13 × 6 × 7. Its <see cref="Shank"/> sticks out at one end.</summary>
    public static readonly Carving LambLeg = Carving.Of(
        new("lamb", 13, 3.5f, _ => 1, LambRed, [(0.8f, LambRed.Lighter(0.1f)), (1, Fat)]) { Material = Materials.Wet },
        LambLegShape().Paint(LambAt));

    /// <summary>A slice that lies flat on y = 0.</summary>
    public static Carving Slice(this Carving meat, float thickness = 0.8f) => meat
        .Above(Vector3.UnitX, -thickness / 2).Below(Vector3.UnitX, thickness / 2).Turned(0, 0, 90).Grounded();

    /// <summary>An unpainted chunk for a stew, around its middle, 3.4 high.</summary>
    public static Shape Chunk() => Shape.Ball(2.9f, 1.7f, 2.6f, squareness: 3.2f).Craggy(0.06f);

    /// <summary>The unpainted body of a leg, along x around the origin.</summary>
    public static Shape LambLegShape() => LikeLeg(Shape.Ball(LegRadii.X, LegRadii.Y, LegRadii.Z, LegSquareness, segments: 56));

    /// <summary>What a fork has left on top of that body: three rows of three stabs.</summary>
    public static Shape LambLegPricks() => LikeLeg(Shape.Many(9, i => Stab()
            .Move(3.1f * (i % 3 - 1) + 0.7f * (i / 3 % 2) - 0.4f, 0, 1.7f * (i / 3 - 1) + 0.3f * Shape.Jitter(i)))
        .Deform(static point =>
        {
            float Power(float share) => MathF.Pow(MathF.Abs(share), LegSquareness);
            float height = MathF.Pow(1 - Power(point.X / LegRadii.X) - Power(point.Z / LegRadii.Z), 1 / LegSquareness);
            return point + LegRadii.Y * height * Vector3.UnitY;
        }));

    /// <summary>The end of a leg's bone, in its place.</summary>
    public static Shape Shank() => Shape.Capsule(new(5.5f, 0, 0), new(9, 0.3f, 0), 0.85f, 0.7f)
        .Add(Shape.Ball(0.95f).Move(9.4f, 0.4f, 0.6f)).Add(Shape.Ball(0.95f).Move(9.4f, 0.4f, -0.6f)).Paint(EggCream);

    /// <summary>Shows a piece where it is.</summary>
    public static SceneObject Show(this Carving piece, SceneObject? parent) =>
        new SceneObject(piece.Food.Name, parent).Showing(piece.ToMesh(), piece.Material);

    /// <summary>Plump at one end and pointed at the other. A furrow parts the small fillet from the large one.</summary>
    static Shape ChickenShape()
    {
        static float Furrow(Vector3 point) => point.Z - 0.9f - 0.2f * point.X + 0.04f * point.X * point.X;
        return Shape.Ball(5.5f, 1.75f, 3.3f, squareness: 2.3f, segments: 64)
            .Deform(static point =>
            {
                float furrow = MathF.Exp(-9 * Furrow(point) * Furrow(point)) * Maths.SmoothStep(0, 1.2f, point.Y);
                return new(point.X, point.Y * (1 - 0.055f * point.X) - 0.15f * furrow,
                    point.Z * (1 - 0.08f * point.X) + 0.02f * point.X * point.X);
            })
            .Paint(static point =>
            {
                float fibre = MathF.Sin(5 * point.Z + 0.9f * point.X + 0.8f * MathF.Sin(0.8f * point.X));
                var flesh = Color.Lerp(Palette.Chicken.Darker(0.25f), Palette.Chicken.Lighter(0.3f),
                    Maths.SmoothStep(-0.8f, 2.1f, point.Y) + 0.16f * fibre);
                float rim = Maths.SmoothStep(1.7f, 2.9f, -point.Z + 0.2f * MathF.Sin(1.4f * point.X) - 0.16f * point.X);
                float sinew = Maths.SmoothStep(0.55f, 0, MathF.Abs(Furrow(point))) * Maths.SmoothStep(0.5f, 3.5f, point.X);
                return Color.Lerp(flesh, Fat, Math.Max(0.85f * rim, 0.7f * sinew));
            });
    }

    /// <summary>Red muscles, parted by white seams, under a cap of fat at the thick end.</summary>
    /// <summary>Muscles between white seams, with fine veins, and a cap of fat at the thick end.</summary>
    static Color LambAt(Vector3 point)
    {
        float seam = MathF.Abs(MathF.Sin(0.62f * point.Z + 0.3f * MathF.Sin(0.8f * point.X) + 0.12f * point.X + 0.5f));
        float vein = MathF.Abs(MathF.Sin(1.9f * point.Z + 0.9f * MathF.Sin(1.1f * point.X + point.Z) + 0.35f * point.X));
        float fat = Math.Max(Math.Max(
            0.9f * Maths.SmoothStep(0.2f, 0.05f, seam),
            0.4f * Maths.SmoothStep(0.22f, 0.04f, vein) * Maths.SmoothStep(-0.5f, 0.6f, MathF.Sin(1.3f * point.X + 2 * point.Z))),
            Maths.SmoothStep(3.4f, 4.4f, -point.X + 0.5f * MathF.Sin(1.9f * point.Z) + 0.3f * point.Y));
        return Color.Lerp(LambRed.Darker(0.25f * Maths.SmoothStep(1, -2, point.Y)), Fat, fat);
    }

    static Shape LikeLeg(Shape even) => even.Wobble(0.04f, 2);

    static Shape Stab() => Shape.Many(3, i => Shape.Ball(0.19f, 0.04f, 0.22f, segments: 10)
        .Paint(point => MeatRaw.Darker(point.Z < 0.05f ? 0.45f : 0.2f)).Move(0.62f * (i - 1), 0, 0));

    /// <param name="fat">From which share of the height on it is fat.</param>
    static Carving Block(Food food, float fat) => Carving.Of(food, Shape.Ball(7, 2.75f, 3.5f, squareness: 5, segments: 30)
        .Wobble(0.03f, 4).Paint(point => Color.Lerp(food.Skin, Fat, Maths.SmoothStep(fat - 0.1f, fat + 0.1f,
            point.Y / 2.75f + 0.14f * MathF.Sin(1.3f * point.X) + 0.1f * MathF.Sin(2.9f * point.Z + point.X)))));

    /// <summary>Its rows run along the lines, or these would be jagged.</summary>
    static Shape SalmonShape()
    {
        const int Lines = 7;
        const float Pointedness = 0.55f;
        return Shape.Surface(56, 10 * Lines, (u, v) =>
        {
            float along = 1 - 2 * v, end = MathF.Pow(1 - MathF.Pow(MathF.Abs(along), 9), 1 / 9f);
            var (y, z) = (-Maths.Sin(360 * u), Maths.Cos(360 * u));
            float reach = end / MathF.Pow(MathF.Pow(y, 4) + MathF.Pow(z, 4), 0.25f);
            float bend = Pointedness * (2 - 4.8f * reach * MathF.Abs(z)) * (1 - along * along);
            return new(8 * along + bend, 1.8f * reach * y * (1 - 0.12f * reach * z), 4.8f * reach * z);
        }).PaintAcross(at => Color.Lerp(Palette.Salmon, Fat,
            0.9f * Maths.SmoothStep(0.6f, 0.95f, 0.5f - 0.5f * Maths.Cos(360 * Lines * at.Y))));
    }

    /// <summary>Bent lines across a face of radius 1.</summary>
    static Shape SalmonLines(Color color) => Shape.Many(7, i =>
    {
        float x = 0.27f * (i - 3), bend = i < 3 ? 0.12f : -0.12f;
        return Shape.Sweep([new(x - bend, 0, -1), new(x, 0, 0), new(x - bend, 0, 1)], _ => 0.028f, steps: 8, segments: 4)
            .Paint(color);
    });

    /// <summary>Fine, bent veins on a face of radius 1.</summary>
    static Shape Marbling(int count, Color color) => Shape.Many(count, i =>
    {
        var place = Shape.Spread(i, count, 0.78f);
        float length = 0.1f + 0.16f * Shape.Jitter(i, 2);
        return Shape.Sweep([new(-length, 0, 0), new(-length / 3, 0, 0.05f), new(length / 3, 0, -0.04f), new(length, 0, 0.03f)],
                along => 0.006f + 0.022f * MathF.Sin(MathF.PI * along), steps: 8, segments: 4)
            .Paint(color).Turn(0, 360 * Shape.Jitter(i, 5), 0).Move(place);
    });
}
