namespace Kelu.Art;

/// <summary>
/// The shell of a boiled egg in pieces with jagged edges, and the cracks between them. Each piece is what lies nearest to its
/// middle, which is given as a direction from the middle of the egg. The egg stands upright around the origin.
/// </summary>
public sealed class EggShell : IShared
{
    /// <summary>An edge has so many straight stretches, which both of its pieces and its cracks share.</summary>
    const int Stretches = 8;

    const int Rows = 5;

    /// <summary>Beside the boiled egg, whose surface is at 1.</summary>
    const float Inside = 1.015f, Outside = 1.065f;

    readonly Corner[] _corners;

    public EggShell(params Vector3[] middles)
    {
        Middles = [.. middles.Select(middle => middle.Normalized)];
        _corners = [.. CornersOf(Middles)];
    }

    public Vector3[] Middles { get; }

    /// <summary>A shell in so many pieces of about one size, all around.</summary>
    public static EggShell InPieces(int count) => new([.. Enumerable.Range(0, count).Select(i =>
    {
        const float GoldenAngle = 137.5f;
        float height = 1 - (2 * i + 1f) / count, radius = MathF.Sqrt(1 - height * height);
        return new Vector3(radius * Maths.Cos(GoldenAngle * i), height, radius * Maths.Sin(GoldenAngle * i));
    })]);

    /// <summary>Where the egg's surface is in a direction; on the outside of the shell unless told otherwise.</summary>
    public static Vector3 PointAt(Vector3 way, float size = Outside)
    {
        way = way.Normalized;
        float height = 2.6f * way.Y, radius = 2 * (1 - 0.055f * height);
        return size * new Vector3(radius * way.X, height, radius * way.Z);
    }

    /// <summary>All pieces in their places.</summary>
    public SceneObject[] Build(SceneObject egg, Color color) =>
        [.. Enumerable.Range(0, Middles.Length).Select(i => Build(egg, i, color))];

    /// <summary>A piece in its place, which turns about its own middle.</summary>
    public SceneObject Build(SceneObject egg, int number, Color color) =>
        egg.Part($"Shell {number}", Materials.Clay,
            Meshes.Of((this, number, color), key => key.Item1.Piece(key.number, key.color)))
            .At(PointAt(Middles[number]));

    /// <summary>
    /// A crack that starts where three pieces meet and grows along their edges. At 1 it has met those of its neighbours.
    /// </summary>
    /// <param name="last">Pieces from this one on have no cracks: an edge that leads there is cracked to its end.</param>
    /// <param name="missing">A bit for each piece that is off: its edges need no crack.</param>
    public Shape Crack(int[] pieces, float share, int last, int missing = 0)
    {
        var start = _corners.Single(corner => pieces.All(corner.Touches));
        return Shape.Join(
            from third in pieces
            let sides = pieces.Except([third]).ToArray()
            where sides.All(side => (missing >> side & 1) == 0)
            select Arm(sides));

        Shape Arm(int[] sides)
        {
            var end = _corners.Single(corner => corner != start && sides.All(corner.Touches));
            return Line(start.Way, end.Way, Enumerable.Range(last, Middles.Length - last).Any(end.Touches) ? share : share / 2);
        }
    }

    static Shape Line(Vector3 start, Vector3 end, float length)
    {
        float stretches = length * Stretches;
        var points = Enumerable.Range(0, (int)MathF.Ceiling(stretches)).Select(i => EdgePoint(start, end, i)).ToList();
        int whole = (int)stretches;
        points.Add(Vector3.Lerp(
            EdgePoint(start, end, whole), EdgePoint(start, end, Math.Min(whole + 1, Stretches)), stretches - whole));
        return Shape.Join(points.Zip(points.Skip(1), (from, to) => Shape.Sweep([from, to], _ => 0.05f, steps: 1, segments: 5)))
            .Scale(0.985f).Paint(Palette.Sauce);
    }

    static Vector3 EdgePoint(Vector3 start, Vector3 end, int stretch) => PointAt(OnEdge(start, end, stretch));

    static Vector3 OnEdge(Vector3 start, Vector3 end, int stretch) =>
        Jagged(Vector3.Lerp(start, end, stretch / (float)Stretches).Normalized);

    /// <summary>Shifts a direction a little to and fro, so that straight edges zigzag.</summary>
    static Vector3 Jagged(Vector3 way)
    {
        return (way + 0.05f * new Vector3(
            Zigzag(2.3f * way.Y + 1.1f * way.X), Zigzag(2.6f * way.X - 0.7f * way.Y + 0.3f), Zigzag(2.1f * way.Y + way.Z)))
            .Normalized;

        static float Zigzag(float value) => 4 * MathF.Abs(Maths.Repeat(value, 1) - 0.5f) - 1;
    }

    /// <summary>The directions in which three middles are equally near, and no other is nearer.</summary>
    static IEnumerable<Corner> CornersOf(Vector3[] middles)
    {
        const float Tolerance = 1e-4f;
        int count = middles.Length;
        return
            from a in Enumerable.Range(0, count)
            from b in Enumerable.Range(a + 1, count - a - 1)
            from c in Enumerable.Range(b + 1, count - b - 1)
            let way = Vector3.Cross(middles[b] - middles[a], middles[c] - middles[a]).Normalized
            from corner in new[] { way, -way }
            where middles.All(middle => Vector3.Dot(middle, corner) <= Vector3.Dot(middles[a], corner) + Tolerance)
            select new Corner(corner, a, b, c);
    }

    Shape Piece(int number, Color color)
    {
        var middle = Middles[number];
        Vector3[] edge = [.. EdgeOf(number)];

        return Shape.Surface(edge.Length, Rows, (u, v) => Place(u, v, Outside)).Paint(color)
            .Add(Shape.Surface(edge.Length, 1, (u, v) => Place(u, 1, v == 0 ? Outside : Inside)).Paint(color.Lighter(0.6f)))
            .Add(Shape.Surface(edge.Length, 3, (u, v) => Place(u, v, Inside)).InsideOut().Paint(Palette.Enamel))
            .Move(-PointAt(middle));

        Vector3 Place(float u, float v, float size) =>
            PointAt(Vector3.Lerp(middle, edge[(int)MathF.Round(u * edge.Length) % edge.Length], v), size);
    }

    /// <summary>All around a piece, as seen from outside.</summary>
    IEnumerable<Vector3> EdgeOf(int number)
    {
        var middle = Middles[number];
        var right = Vector3.Cross(MathF.Abs(middle.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, middle).Normalized;
        var up = Vector3.Cross(middle, right);
        Corner[] corners = [.. _corners.Where(corner => corner.Touches(number))
            .OrderBy(corner => Maths.Atan2(Vector3.Dot(corner.Way, up), Vector3.Dot(corner.Way, right)))];
        return corners.SelectMany((corner, i) => Enumerable.Range(0, Stretches)
            .Select(stretch => OnEdge(corner.Way, corners[(i + 1) % corners.Length].Way, stretch)));
    }

    sealed record Corner(Vector3 Way, int A, int B, int C) : IShared
    {
        public bool Touches(int piece) => piece == A || piece == B || piece == C;
    }
}
