using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>The pieces from which dishes are composed, and the ways to arrange them. Each rests on y = 0.</summary>
public static class Garnish
{
    public static Color Golden => Color.Hex(0xF0A63E);
    public static Color Crust => Color.Hex(0xD9853A);
    public static Color Gravy => Color.Hex(0x8F2A14);
    public static Color Chocolate => Color.Hex(0x74402F);
    public static Color CherryJam => Color.Lerp(Palette.Cherry, Palette.Rose, 0.55f);
    public static Color Cream => Color.Hex(0xFFF8EC);

    /// <summary>For a cake all over, so that white cream shows on it.</summary>
    public static Color Frosting => Color.Hex(0xFFEFC4);

    public static Color Seaweed => Color.Hex(0x2F5548);

    /// <summary>
    /// Turns a piece about its own upright axis and puts it down. The player sees +x on the left and +z in front.
    /// </summary>
    public static Shape At(this Shape piece, float x, float z, float y = 0, float turn = 0) =>
        piece.Turn(0, turn, 0).Move(x, y, z);

    /// <summary>Copies in a ring, each turned outwards.</summary>
    public static Shape Ring(this Shape piece, int count, float radius, float y = 0) => piece.Move(0, y, radius).Around(count);

    /// <summary>Copies in a ring that all face the player, beginning in front.</summary>
    public static Shape Wreath(this Shape piece, int count, float radius, float y = 0, float turn = 0) => Shape.Many(count, i =>
        piece.Copy().Move(Rotations.Euler(0, turn + i * 360f / count, 0) * new Vector3(0, y, radius)));

    /// <summary>Copies side by side along x.</summary>
    public static Shape Row(this Shape piece, int count, float spacing) =>
        Shape.Many(count, i => piece.Copy().Move(spacing * (i - (count - 1) / 2f), 0, 0));

    /// <summary>Copies strewn over a disc, or over a dome of the given height.</summary>
    public static Shape Strewn(this Shape piece, int count, float radius, float dome = 0, int seed = 0) =>
        Strew(count, radius, dome, seed, _ => piece.Copy());

    /// <summary>Pieces of several kinds, strewn in the same way.</summary>
    public static Shape Strew(int count, float radius, float dome, int seed, Func<int, Shape> piece) => Shape.Many(count, i =>
    {
        var place = Shape.Spread(i, count, radius);
        return piece(i).Turn(30 * Shape.Jitter(i, seed + 1) - 15, 360 * Shape.Jitter(i, seed), 0)
            .Move(place.WithY(dome * (1 - place.LengthSquared() / (radius * radius))));
    }).Turn(0, 77 * seed, 0);

    public static Shape Blob(Color color, float x, float y, float z, float squareness = 2) =>
        Shape.Ball(x, y, z, squareness).Paint(color).Move(0, y, 0);

    /// <summary>A coarse little ball, for what comes in great numbers.</summary>
    public static Shape Bit(Color color, float x, float y, float z) => Shape.Ball(x, y, z, segments: 6).Paint(color);

    /// <summary>Crumbs of bread, strewn over a disc or a dome: rough, and no two alike.</summary>
    public static Shape BreadCrumbs(int count, float radius, float dome = 0) => Strew(count, radius, dome, seed: 2, static i =>
    {
        var (inside, crust) = (Art.Coat.Crumbed.Color.Lighter(0.4f), Art.Coat.Crumbed.Spots);
        return Shape.Ball(Size(1), Size(2), Size(3), squareness: 5, segments: 5).Turn(0, 0, 60 * Shape.Jitter(i, 4))
            .Paint(Color.Lerp(inside, crust, MathF.Pow(Shape.Jitter(i, 5), 2)));

        float Size(int axis) => 0.12f + 0.26f * Shape.Jitter(i, axis);
    });

    public static Shape Disc(Color color, float radius, float height) =>
        Shape.Cylinder(radius, height, MathF.Min(0.45f * height, 0.7f)).Paint(color);

    public static Shape Block(Color color, float width, float height, float depth) =>
        Shape.Box(width, height, depth).Paint(color).Move(0, height / 2, 0);

    public static Shape Dome(Color color, float radius, float height) =>
        Shape.Ball(radius, height, radius).Deform(point => point.WithY(MathF.Max(point.Y, 0))).Paint(color);

    /// <summary>Sauce that has run out into lobes.</summary>
    public static Shape Pool(Color color, float radius) => Lobed(Shape.Cylinder(radius, 0.45f, 0.22f, 48), 0.07f).Paint(color);

    /// <summary>Sauce over a <see cref="Blob"/> of the same measures, running down its sides here and there.</summary>
    /// <param name="cover">How far down it reaches between the runs: 1 is to the blob's waist.</param>
    public static Shape Coat(Color color, float x, float y, float z, float squareness = 2, float cover = 0.55f,
        float runs = 0.4f) =>
        Shape.Surface(Detail.Of(72), Detail.Of(10), (u, v) =>
        {
            var (angle, outward) = (MathF.Tau * u, 1 - v * v);
            var run = MathF.Pow(0.5f + 0.5f * MathF.Sin(7 * angle), 2) * (0.7f + 0.3f * MathF.Sin(2 * angle + 1));
            var (across, up) = MathF.SinCos(MathF.PI / 2 * outward * (cover + runs * run * outward));
            var onBlob = new Vector3(across * MathF.Cos(angle), up, across * MathF.Sin(angle))
                / MathF.Pow(MathF.Pow(across, squareness) + MathF.Pow(MathF.Abs(up), squareness), 1 / squareness);
            var thickness = 0.38f * MathF.Min(1, 3.2f * v) - 0.06f;
            return onBlob * (new Vector3(x, y, z) + new Vector3(thickness));
        }).Move(0, y, 0).Paint(color);

    /// <summary>A zigzag of sauce along x, lower at both ends by <paramref name="sag"/>.</summary>
    public static Shape Drizzle(Color color, float length, float width, float sag = 0, float thickness = 0.28f) => Shape.Sweep(
        [.. Enumerable.Range(-4, 9)
            .Select(i => new Vector3(length * i / 8, -sag * i * i / 16, width * (i % 2 == 0 ? 0.5f : -0.5f)))],
        _ => thickness, 0.8f, 48, 6).Paint(color);

    public static Shape Herbs(int count, float radius, float dome = 0, int seed = 3) =>
        Bit(Pea, 0.3f, 0.1f, 0.18f).Strewn(count, radius, dome, seed);

    public static Shape Sprig() => Shape.Ball(0.6f, 0.14f, 1.1f, segments: 10).Paint(Pea).Move(0, 0, 1).Turn(-25, 0, 0).Around(3);

    public static Shape Lettuce(float radius) =>
        Shape.Lathe(48, (0, 0, 0, PaleLeaf), (radius, 0.5f, 0.1f, Leaf), (radius, 0.75f, 0.1f),
            (0.6f * radius, 0.4f), (0, 0.3f, 0, PaleLeaf))
        .Deform(point => point + Vector3.UnitY * 0.45f * MathF.Sin(9 * MathF.Atan2(point.Z, point.X))
            * (point.X * point.X + point.Z * point.Z) / (radius * radius));

    public static Shape CherryTomato() => Blob(Tomato, 1.25f, 1.15f, 1.25f)
        .Add(Sprig().Scale(0.45f, 0.2f, 0.45f).Move(0, 2.3f, 0));

    /// <summary>With the mark that its stem has left.</summary>
    public static Shape StemlessTomato() => Blob(Tomato, 1.25f, 1.15f, 1.25f)
        .Add(Bit(Butter, 0.28f, 0.1f, 0.28f).Move(0, 2.26f, 0));

    public static Shape Broccoli() =>
        Shape.Ball(0.8f, 0.8f, 0.8f, segments: 10).Paint(point => Color.Lerp(DarkLeaf, Pea, 0.4f + 0.6f * point.Y))
        .Strewn(8, 1.4f, 0.9f).Move(0, 1.7f, 0).Add(Disc(PaleLeaf, 0.7f, 1.6f));

    public static Shape CarrotFlower() =>
        Shape.Extrude(Outline.Polar(30, angle => 1.25f + 0.25f * MathF.Abs(MathF.Sin(2.5f * angle))), 0.7f)
        .Paint(Carrot).Move(0, 0.35f, 0).Add(Disc(CarrotCore, 0.55f, 0.76f));

    public static Shape Chip() =>
        Shape.Box(4.6f, 0.85f, 0.85f).Paint(point => Color.Lerp(Butter, Golden, MathF.Abs(point.X) / 3)).Move(0, 0.45f, 0);

    public static Shape LemonSlice() => Foods.Lemon.Slice().Scale(0.75f).Turn(25, 0, 0).Move(0, 0.9f, 0);

    /// <summary>A swirl of cream, 2 high.</summary>
    public static Shape Swirl(Color color) =>
        Shape.Lathe(16, (0, 0), (1.5f, 0.2f, 0.7f), (0.9f, 1.3f, 0.6f), (0.2f, 1.7f), (0, 2.2f))
        .Deform(point =>
            point * (Vector3.UnitY + new Vector3(1, 0, 1) * (1 + 0.1f * MathF.Cos(8 * MathF.Atan2(point.Z, point.X)))))
            .Paint(color);

    /// <summary>A swirl of yolk with chopped pickles, for stuffed eggs.</summary>
    public static Shape EggFilling() => Swirl(Yolk).Add(Shape.Many(11, static i =>
        Bit(i % 2 == 0 ? Leaf : DarkLeaf, 0.17f, 0.14f, 0.17f).Move(1.38f - 0.06f * i, 0.35f + 0.105f * i, 0).Turn(0, 137 * i, 0)));

    public static Shape Berry() => Shape.Lathe((0, 0), (1.4f, 0.1f, 0.9f), (0.5f, 2.5f, 0.7f), (0, 2.6f)).Paint(Tomato)
        .Add(Shape.Many(12, i => Bit(Butter, 0.07f, 0.12f, 0.07f)
            .Move(MathF.Min(1, 1.18f - 0.045f * i), 0.7f + 0.12f * i, 0).Turn(0, 137 * i, 0)));

    static Shape Lobed(Shape round, float depth) => round.Deform(point =>
    {
        var angle = MathF.Atan2(point.Z, point.X);
        var reach = 1 + depth * (MathF.Sin(5 * angle) + 0.6f * MathF.Sin(3 * angle + 2));
        return point * new Vector3(reach, 1, reach);
    });
}
