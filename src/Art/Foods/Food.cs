namespace Kelu.Art;

/// <summary>
/// An ingredient that is round about its y axis, from which every way of cutting it follows. Heights are given as shares,
/// 0 at the bottom and 1 at the top; the shapes stay where they are in the whole, whose middle is the origin.
/// </summary>
/// <param name="Profile">The share of <paramref name="Radius"/> at each height.</param>
/// <param name="Face">The rings of a cut face from the middle outwards: share of the radius and colour.</param>
public sealed record Food(
    string Name, float Length, float Radius, Func<float, float> Profile, Color Skin, (float Share, Color Color)[] Face)
    : IShared
{
    /// <summary>Leaves or stalk, modelled around the origin; they sit on the top end.</summary>
    public Func<Shape>? Crown { get; init; }

    /// <summary>Seeds or chambers on a cut face of radius 1 that lies in y = 0.</summary>
    public Func<Shape>? Seeds { get; init; }

    /// <summary>Whether the rings are layers, which run from the root to the tip.</summary>
    public bool IsLayered { get; init; }

    /// <summary>The number of ribs or stripes along the skin.</summary>
    public int Ribs { get; init; }

    /// <summary>How deep the furrows between the ribs are, as a share of the radius.</summary>
    public float Furrow { get; init; }

    /// <summary>The number of dark wrinkles across the skin.</summary>
    public int Wrinkles { get; init; }

    /// <summary>The colour of tiny seeds that dot the skin.</summary>
    public Color? Specks { get; init; }

    public Material Material { get; init; } = Materials.Vegetable;

    /// <summary>The colour inside.</summary>
    public Color Flesh => Face[^2].Color;

    /// <summary>Long foods lie on their side, round ones stand.</summary>
    public bool IsLong => Length > 2.5f * Radius;

    public float RadiusAt(float share) => share is <= 0 or >= 1 ? 0 : Radius * Profile(share);

    public float HeightAt(float share) => (share - 0.5f) * Length;

    public Shape Whole() => Piece(0, 1);

    /// <summary>What lies between two cuts across the axis.</summary>
    public Shape Piece(float from, float to)
    {
        var rows = Math.Clamp((int)((to - from) * 14), 1, 12);
        var segments = Ribs > 0 ? Ribs * Math.Max(Furrow > 0.1f ? 4 : 3, Detail.Around(Radius) / Ribs) : 0;
        var piece = Shape.CutPiece(y => RadiusAt(y / Length + 0.5f), HeightAt(from), HeightAt(to), Skin, Face, rows, segments);
        AddRibs(piece);
        AddWrinkles(piece, from, to);
        AddSpecks(piece, from, to);
        AddSeeds(piece, from);
        AddSeeds(piece, to);
        return to >= 1 && Crown != null ? piece.Add(Crown().Move(0, Length / 2, 0)) : piece;
    }

    /// <summary>A slice from the thickest part, lying flat around the origin.</summary>
    public Shape Slice(float thickness = 0.6f) => Piece(0.55f - thickness / Length / 2, 0.55f + thickness / Length / 2)
        .Move(0, -HeightAt(0.55f), 0);

    /// <summary>A wedge cut along the axis, between two angles in degrees from +x towards +z. 0 to 180 is a half.</summary>
    public Shape Wedge(float from, float to)
    {
        const int rows = 10;
        static float Share(float v) => (1 - MathF.Cos(v * MathF.PI)) / 2;
        Vector3 At(float degrees, float v, float depth)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            return new Vector3(cos * RadiusAt(Share(v)), HeightAt(Share(v)), sin * RadiusAt(Share(v))) * depth;
        }

        Shape Side(float degrees)
        {
            (float Share, Color Color)[] rings = [(0, Face[0].Color), .. Face];
            return Shape.Many(rings.Length - 1, i =>
                Shape.Surface(1, rows, (u, v) => At(degrees, v, rings[i + (int)u].Share)).Paint(rings[i + 1].Color));
        }

        var skin = Shape.Surface(Math.Max(2, (int)((to - from) / 18)), rows, (u, v) => At(float.Lerp(from, to, u), v, 1));
        return skin.Paint(Skin).Add(Side(from)).Add(Side(to).InsideOut());
    }

    /// <summary>A soft cube of the flesh around the origin, cheap enough for heaps.</summary>
    public Shape Dice(float size = 1.2f) =>
        Shape.Ball(size / 2, size * 0.42f, size / 2, squareness: 7, segments: 8)
            .Paint(point => point.X > size * 0.4f ? Color.Lerp(Flesh, Skin, 0.45f) : Flesh);

    /// <summary>A stick of the flesh along x: a chip, a strip.</summary>
    public Shape Stick(float length = 5, float thickness = 0.8f) => Shape.Box(length, thickness, thickness).Paint(Flesh);

    void AddRibs(Shape piece)
    {
        if (Ribs == 0)
        {
            return;
        }

        float Depth(Vector3 point) => MathF.Pow((1 + MathF.Cos(MathF.Atan2(point.Z, point.X) * Ribs)) / 2, 3);
        piece.Paint((point, color) => color == Skin ? Skin.Darker(0.28f * Depth(point)) : color)
            .Deform(point => point * new Vector3(1 - Furrow * Depth(point), 1, 1 - Furrow * Depth(point)));
    }

    void AddWrinkles(Shape piece, float from, float to)
    {
        for (var i = 0; i < Wrinkles; i++)
        {
            var share = float.Lerp(0.2f, 0.9f, (i + 0.5f) / Wrinkles);
            if (share > from + 0.015f && share < to - 0.015f)
            {
                var centre = new Vector3(RadiusAt(share) - 0.06f, HeightAt(share), 0);
                Vector3 Turned(float angle) => Vector3.Transform(centre, Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle));
                var wrinkle = Shape.Sweep([Turned(-0.45f), centre, Turned(0.45f)], _ => 0.12f, steps: 4, segments: 4);
                piece.Add(wrinkle.Paint(Skin.Darker(0.4f)).Turn(0, 165 + i % 2 * 60 + 30 * Shape.Jitter(i), 0));
            }
        }
    }

    void AddSpecks(Shape piece, float from, float to)
    {
        const int count = 42;
        for (var i = 0; i < count && Specks is { } color; i++)
        {
            var share = float.Lerp(0.08f, 0.84f, MathF.Sqrt((i + 0.2f) / count));
            if (share > from && share < to)
            {
                piece.Add(Shape.Ball(0.09f, 0.17f, 0.1f, segments: 4).Paint(color)
                    .Move(RadiusAt(share) - 0.03f, HeightAt(share), 0).Turn(0, i * 137.5f, 0));
            }
        }
    }

    void AddSeeds(Shape piece, float share)
    {
        if (Seeds != null && RadiusAt(share) > Radius / 2)
        {
            piece.Add(Seeds().Scale(RadiusAt(share), 1, RadiusAt(share)).Move(0, HeightAt(share), 0));
        }
    }
}
