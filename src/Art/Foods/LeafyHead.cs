using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A head of leaves that wrap each other: what it looks like, and the shapes of its parts.</summary>
/// <param name="PiecesOfLeaf">From the top downwards.</param>
/// <param name="Radius">Of the outermost leaves.</param>
/// <param name="Height">Half of the head's.</param>
public sealed record LeafyHead(string Name, int Leaves, int PiecesOfLeaf, float Radius, float Height) : IShared
{
    public static readonly LeafyHead Cabbage = new("Cabbage", Leaves: 8, PiecesOfLeaf: 1, Radius: 9.2f, Height: 7.4f)
    {
        Outside = Color.Lerp(Leaf, DarkLeaf, 0.12f), Rim = Color.Lerp(Leaf, PaleLeaf, 0.7f),
        Step = 0.42f, Tip = 90, Frill = 0, Waves = 5,
    };

    public static readonly LeafyHead Lettuce = new("Lettuce", Leaves: 4, PiecesOfLeaf: 2, Radius: 9.6f, Height: 6.9f)
    {
        Outside = Leaf, Rim = Color.Lerp(Pea, DarkLeaf, 0.4f),
        Step = 0.8f, Tip = 86, Frill = 0.045f, Waves = 5, Columns = 44, Rows = 24,
    };

    const float Thickness = 0.3f;
    const int LeavesOfHeart = 2;

    /// <summary>The share of its half height by which the head is flattened where it lies.</summary>
    const float Sunk = 0.16f;

    public Color Outside { get; init; }

    public Color Rim { get; init; }

    /// <summary>How much smaller each leaf is than the one around it.</summary>
    public float Step { get; init; }

    /// <summary>Where the leaves end, in degrees above the middle; beyond 90 they close over the top.</summary>
    public float Tip { get; init; }

    /// <summary>How far the rims bend outwards, as a share of the radius, and in how many waves.</summary>
    public float Frill { get; init; }

    public int Waves { get; init; }

    /// <summary>Into how many faces a leaf is divided: waves need more of them.</summary>
    public int Columns { get; init; } = 18;

    public int Rows { get; init; } = 14;

    public float RadiusOf(int leaf) => Radius - Step * leaf;

    public Vector3 MiddleOf(int leaf, int piece) => PointAt(leaf, 0.5f, 1 - (piece + 0.5f) / PiecesOfLeaf, 0);

    public Shape Heart()
    {
        float radius = RadiusOf(Leaves + LeavesOfHeart);
        var ball = Shape.Ball(radius, Height * radius / Radius, radius, segments: 30)
            .Paint(ColorOf(Leaves + LeavesOfHeart, Outside));
        return ball.Move(0, CentreOf(Leaves + LeavesOfHeart), 0).Add(Shape.Many(LeavesOfHeart, i => LeafShape(Leaves + i, 0, 1)));
    }

    public Shape Piece(int leaf, int piece) => LeafShape(leaf, 1 - (piece + 1f) / PiecesOfLeaf, 1 - (float)piece / PiecesOfLeaf);

    /// <summary>
    /// A leaf, or a piece of it, that has come off: it lies on its back like a bowl, opened a little, on y = 0.
    /// </summary>
    public Shape Torn(int leaf, int piece = 0)
    {
        const float Opened = 1.25f, Flatness = 0.62f, Stalk = 0.14f;

        var centre = new Vector3(0, CentreOf(leaf), 0);
        var open = this with { Tip = Math.Min(Tip, 80) };
        float from = Math.Max(Stalk, 1 - (piece + 1f) / PiecesOfLeaf), to = 1 - (float)piece / PiecesOfLeaf;
        return open.LeafShape(leaf, from, to)
            .Add(open.Veins(leaf, from, to, -Thickness / 2).Paint(PaleLeaf.Lighter(0.75f)))
            .Move(-centre).Turn(Rotations.Between((MiddleOf(leaf, piece) - centre).Normalized, -Vector3.UnitY))
            .Move(0, RadiusOf(leaf), 0).Scale(Opened, Flatness, Opened);
    }

    /// <summary>How high its middle is: what is left of the head lies on the same ground.</summary>
    float CentreOf(int leaf) => Height * (1 - Sunk) * RadiusOf(leaf) / Radius;

    /// <summary>From a height of the leaf to another, where 0 is its foot and 1 its tip.</summary>
    Shape LeafShape(int leaf, float from, float to)
    {
        int rows = (int)(Rows * (to - from));
        var (color, rim) = (ColorOf(leaf, Outside), ColorOf(leaf, Rim));
        var pale = color.Lighter(0.55f);
        var outer = Shape.Surface(Columns, rows, (u, v) => PointAt(leaf, u, float.Lerp(from, to, v), Thickness / 2))
            .PaintAcross(ColorAt);
        var inner = Shape.Surface(Columns, rows, (u, v) => PointAt(leaf, 1 - u, float.Lerp(from, to, v), -Thickness / 2))
            .PaintAcross(uv => Color.Lerp(ColorAt(uv), pale, 0.5f));
        return outer.Add(inner).Add(Veins(leaf, from, to, Thickness / 2).Paint(pale));

        Color ColorAt(Vector2 uv)
        {
            float v = float.Lerp(from, to, uv.Y);
            var body = Color.Lerp(pale, color, Maths.SmoothStep(0, 0.4f, v));
            return Color.Lerp(body, rim, Maths.SmoothStep(0.6f, 1, RimAt(uv.X, v)));
        }
    }

    Shape Veins(int leaf, float from, float to, float outwards)
    {
        var veins = Vein(0.5f, 0, 0.5f, 0.9f, 0.85f);
        for (int i = 0; i < 4; i++)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                veins.Add(Vein(0.5f, 0.12f + 0.17f * i, 0.5f + 0.36f * side, 0.36f + 0.16f * i, 0.32f));
        return veins;

        Shape Vein(float u, float v, float toU, float toV, float girth)
        {
            var (start, end) = (Math.Max(v, from), Math.Min(toV, to));
            if (end - start < 0.08f) return new();

            Vector3 At(float along)
            {
                float height = float.Lerp(start, end, along), share = (height - v) / (toV - v);
                return PointAt(leaf, float.Lerp(u, toU, share), height, outwards);
            }

            return Shape.Sweep(
                [At(0), At(0.25f), At(0.5f), At(0.75f), At(1)],
                along => girth * (1 - 0.8f * float.Lerp(start, end, along) / toV), 1, 5, 4);
        }
    }

    /// <summary>The inner leaves have seen no sun.</summary>
    Color ColorOf(int leaf, Color outside) => Color.Lerp(outside, PaleLeaf.Lighter(0.35f), Maths.SmoothStep(0, Leaves + 1, leaf));

    /// <param name="u">Across the leaf, from the left rim to the right one.</param>
    /// <param name="v">From its foot to its tip.</param>
    Vector3 PointAt(int leaf, float u, float v, float outwards)
    {
        const float Turned = 46, Span = 84;

        float side = leaf % 2 == 0 ? 1 : -1, across = 2 * u - 1;
        float width = MathF.Pow(Maths.Sin(180 * (0.14f + 0.78f * v)), 0.55f);
        float angle = side * (Turned + 2 * leaf) + Span * across * width;
        float height = float.Lerp(-62, Tip, v);

        // The rim bends outwards in waves, and the faces meet there.
        float rim = RimAt(u, v);
        float bend = MathF.Pow(rim, 4) * Frill * (1 + Maths.Sin(360 * Waves * (u + 0.5f * v) + 70 * leaf));
        float distance = RadiusOf(leaf) * (1 + bend) + outwards * (1 - MathF.Pow(rim, 6));
        float level = distance * Maths.Cos(height);
        float y = CentreOf(leaf) + Height * distance / Radius * Maths.Sin(height);
        return new(-level * Maths.Sin(angle), Math.Max(y, outwards + Thickness / 2), level * Maths.Cos(angle));
    }

    /// <summary>1 on the rim, and 0 along the middle.</summary>
    static float RimAt(float u, float v) => Math.Max(MathF.Abs(2 * u - 1), Maths.InverseLerp(0.55f, 1, v));
}
