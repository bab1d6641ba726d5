namespace Kelu.Art;

/// <summary>
/// The form of a liquid's surface: a whirl's dip, ridges that a spoon has left, and the heaving of a boil. Its points are
/// named by their share of the way to the rim and their direction.
/// </summary>
struct LiquidShape
{
    const int Rings = 13, Spokes = 40;

    /// <summary>Where the liquid begins to climb the wall.</summary>
    const float Wetting = 0.955f, WettingHeight = 0.14f;

    public static readonly Func<Shape> Grid = BuildGrid;

    /// <summary>Hollows are darker, as pale liquids would have no form otherwise.</summary>
    static readonly Color Depth = Color.Hex(0xDFC2C8);

    static readonly Vector2[] Directions =
        [.. Enumerable.Range(0, Spokes).Select(i => Vector2.UnitX.Rotated(360f * i / Spokes))];

    /// <summary>Where it lies within its vessel.</summary>
    public LiquidPlane Plane;

    /// <summary>How far the middle has been turned ahead of the rim, in radians.</summary>
    public float Twist;

    public float Lift, Dip, Ridges, Heave, Time;

    /// <summary>At 1 the ridges are folds that stay, as in whipped cream.</summary>
    public float Stiffness;

    /// <summary>How far the ridges have been left behind by what turns, in radians.</summary>
    public float Lag;

    /// <summary>Rings of waves around a place of the unit disc (x, y), and their height.</summary>
    public Vector3 Ripple;

    /// <param name="place">In the unit disc.</param>
    public readonly Vector3 PointAt(Vector2 place) => Plane.PointAt(place) + Vector3.UnitY * ReliefAt(place);

    public readonly float ReliefAt(Vector2 place)
    {
        float share = MathF.Min(place.Length(), 1), inner = 1 - share * share;
        float height = Lift - Dip * (MathF.Exp(-7 * share * share) - 0.13f);
        if (Ridges > 0)
        {
            height += Ridges * (0.6f * inner + WaveAt(place) * MathF.Min(4 * share, 1) * MathF.Min(3 * (1 - share), 1));
        }

        if (Heave > 0)
        {
            float rolling = MathF.Sin(7 * place.X + 6.1f * Time) * MathF.Cos(6 * place.Y - 4.3f * Time);
            height += Heave * inner * (rolling + 0.6f * MathF.Sin(11 * (place.X + place.Y) - 8 * Time));
        }

        if (Ripple.Z > 0)
        {
            float distance = Vector2.Distance(place, new(Ripple.X, Ripple.Y));
            height += Ripple.Z * MathF.Exp(-2 * distance) * MathF.Sin(16 * distance - 14 * Time);
        }

        return height;
    }

    public readonly void Write(EditableMesh mesh)
    {
        var positions = mesh.Positions;
        var uvs = mesh.Uvs;
        var colors = mesh.Colors;
        for (int ring = 0, i = 0; ring <= Rings; ring++)
        {
            float share = ShareOf(ring);
            var (sin, cos) = MathF.SinCos(-Lead(share));
            float wetting = ring == Rings ? WettingHeight : 0;
            for (int spoke = 0; spoke < (ring == 0 ? 1 : Spokes); spoke++, i++)
            {
                var place = Directions[spoke] * share;
                float relief = ReliefAt(place);
                positions[i] = Plane.PointAt(place) + Vector3.UnitY * (relief + wetting);

                // Drawn out along one line, so that even a resting liquid has streaks instead of spots.
                uvs[i] = new((place.X * cos - place.Y * sin) * 0.6f, (place.X * sin + place.Y * cos) * 1.4f);
                float depth = relief < 0 ? -relief / (0.8f - relief) : 0;
                if (Stiffness > 0)
                    depth = MathF.Max(depth, 0.4f * Stiffness * MathF.Min(4 * share, 1) * (1 - WaveAt(place)));
                colors[i] = Color.Lerp(Color.White, Depth, depth);
            }
        }

        mesh.Apply(smoothNormals: true);
    }

    /// <summary>The ridges that stirring leaves, from −1 to 1.</summary>
    readonly float WaveAt(Vector2 place)
    {
        float share = MathF.Min(place.Length(), 1), angle = MathF.Atan2(place.Y, place.X) - Lag;
        float soft = MathF.Sin(2 * angle - 3 * Lead(share));
        if (Stiffness <= 0) return soft;

        // Round crests with narrow valleys between them. They never wind up so tightly that they would get thin.
        float wound = 5.4f * Twist / (MathF.Abs(Twist) + 0.7f) * (1 - share);
        float folds = 2 * MathF.Abs(MathF.Sin(2.5f * angle - wound)) - 1;
        return float.Lerp(soft, folds, Stiffness);
    }

    static float ShareOf(int ring) => ring == Rings ? 1 : Wetting * ring / (Rings - 1);

    readonly float Lead(float share) => Twist * (1 - share);

    static int IndexOf(int ring, int spoke) => ring == 0 ? 0 : 1 + (ring - 1) * Spokes + spoke % Spokes;

    static Shape BuildGrid()
    {
        var shape = new Shape();
        for (int ring = 0; ring <= Rings; ring++)
            for (int spoke = 0; spoke < (ring == 0 ? 1 : Spokes); spoke++)
                shape.AddVertex(new(Directions[spoke].X * ShareOf(ring), 0, Directions[spoke].Y * ShareOf(ring)));

        for (int ring = 0; ring < Rings; ring++)
        {
            for (int spoke = 0; spoke < Spokes; spoke++)
            {
                shape.AddTriangle(IndexOf(ring, spoke), IndexOf(ring + 1, spoke + 1), IndexOf(ring + 1, spoke));
                shape.AddTriangle(IndexOf(ring, spoke), IndexOf(ring, spoke + 1), IndexOf(ring + 1, spoke + 1));
            }
        }

        return shape;
    }
}
