using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A fish that swims to the player's left, towards +x, around the origin. Its outline is given by heights above and below the
/// middle line at places spread evenly from the nose to the root of the tail.
/// </summary>
sealed record FishForm
{
    const int Columns = 56, Rows = 44;

    public required float Length { get; init; }

    public required float[] Back { get; init; }

    public required float[] Belly { get; init; }

    /// <summary>From the middle to a side, where it is thickest.</summary>
    public required float Thickness { get; init; }

    /// <summary>The share of the length in which the nose is rounded off.</summary>
    public float Blunt { get; init; } = 0.12f;

    /// <summary>The skin's colour from 0 at the nose to 1 at the tail, and from −1 at the belly to 1 at the back.</summary>
    public required Func<float, float, Color> Skin { get; init; }

    public float Eye { get; init; } = 0.7f;

    /// <summary>Where the eye is, as shares of length and height.</summary>
    public Vector2 EyeAt { get; init; } = new(0.16f, 0.25f);

    /// <summary>How far the mouth reaches back, as a share of the length; below 0 it turns down.</summary>
    public float Mouth { get; init; } = 0.09f;

    public float Nose => Length / 2;

    /// <summary>The place on the nearer side of the skin.</summary>
    public Vector3 On(float along, float height, float above = 0)
    {
        float back = Outline(Back, along), belly = Outline(Belly, along);
        float y = height > 0 ? height * back : height * belly;
        float round = MathF.Sqrt(Math.Max(1 - height * height, 0));
        return new(Nose - Length * along, y, ThicknessAt(along) * round + above);
    }

    public Shape Build() => Shape.Surface(Columns, Rows, (u, v) =>
        {
            // The columns crowd towards the nose, where the fish curves most.
            float along = u * (0.45f + 0.55f * u), around = 360 * v;
            float height = -Maths.Cos(around);
            var place = On(along, height);
            return place with { Z = ThicknessAt(along) * Maths.Sin(around) };
        })
        .PaintAcross(at => Skin(at.X * (0.45f + 0.55f * at.X), -Maths.Cos(360 * at.Y)))
        .Add(Face());

    /// <summary>A fin in the fish's own plane. Its places are in the fish's units, from the tail to the nose or back.</summary>
    public static Shape Fin(Color color, float thickness, params Corner[] outline) => Flat(color, 0.3f, thickness, outline);

    /// <summary>A fin whose rays show, and which gets paler towards its edge.</summary>
    public static Shape Flat(Color color, float pale, float thickness, params Corner[] outline)
    {
        var middle = outline.Aggregate(Vector2.Zero, static (sum, corner) => sum + corner.Place) / outline.Length;
        float reach = outline.Max(corner => Vector2.Distance(corner.Place, middle));
        return Upright(Shape.Extrude(outline, thickness, thickness / 2.4f))
            .Paint(point => color.Lighter(pale * Maths.SmoothStep(0.2f, 1, Vector2.Distance(point.AsVector2(), middle) / reach)));
    }

    /// <summary>Turns what lies flat so that it faces the player.</summary>
    public static Shape Upright(Shape flat) => flat.Deform(static point => new(point.X, point.Z, -point.Y));

    /// <summary>A side fin, which stands off towards the player and the tail.</summary>
    public Shape Flipper(Color color, float along, float height, float length, float width, float turn = 28)
    {
        var fin = Shape.Ball(length / 2, width / 2, 0.16f, segments: 20)
            .Paint(point => color.Lighter(0.35f * Maths.SmoothStep(0, -length / 2, point.X)))
            .Move(-0.42f * length, 0, 0).Turn(0, 24, 0).Turn(0, 0, turn).Move(On(along, height, 0.05f));
        return fin.Add(fin.Copy().Scale(1, 1, -1));
    }

    /// <summary>A round spot that lies on the skin.</summary>
    public Shape Spot(Color color, float along, float height, float radius)
    {
        var spot = Shape.Ball(radius, radius, 0.12f, segments: 14).Paint(color).Move(On(along, height, 0.02f));
        return spot.Add(spot.Copy().Scale(1, 1, -1));
    }

    /// <summary>A friendly eye with a gleam, looking at the player.</summary>
    public static Shape EyeOf(float size) => Shape.Ball(size, size, 0.45f * size, segments: 22).Paint(Enamel)
        .Add(Shape.Ball(0.66f * size, 0.72f * size, 0.3f * size, segments: 20).Paint(Text).Move(0.14f * size, 0, 0.26f * size))
        .Add(Shape.Ball(0.24f * size, 0.24f * size, 0.12f * size, segments: 10).Paint(Color.White)
            .Move(0.32f * size, 0.3f * size, 0.52f * size));

    Shape Face()
    {
        var side = EyeOf(Eye).Move(On(EyeAt.X, EyeAt.Y, -0.12f * Eye))
            .Add(Shape.Ball(0.55f * Eye, 0.34f * Eye, 0.1f, segments: 14).Paint(Rose)
                .Move(On(EyeAt.X + 0.35f * Eye / Length, EyeAt.Y - 0.62f, 0.02f)));
        if (Mouth != 0)
        {
            float reach = MathF.Abs(Mouth), bend = Mouth > 0 ? 0.16f : -0.2f;
            side.Add(Shape.Sweep([On(0.012f, -0.3f, 0.03f), On(0.55f * reach, -0.36f, 0.06f), On(reach, -0.36f + bend, 0.06f)],
                _ => 0.1f + 0.02f * Eye, steps: 10, segments: 7).Paint(Text));
        }
        return side.Add(side.Copy().Scale(1, 1, -1));
    }

    float Outline(float[] heights, float along)
    {
        float round = along < Blunt ? MathF.Sqrt(Math.Max(1 - MathF.Pow(1 - along / Blunt, 2), 0)) : 1;
        return round * Math.Max(HeightAt(heights, along), 0.02f);
    }

    float ThicknessAt(float along)
    {
        float most = Back.Max() + Belly.Max();
        float full = (Outline(Back, along) + Outline(Belly, along)) / most;
        return Thickness * MathF.Pow(Maths.Clamp01(full), 0.75f);
    }

    static float HeightAt(float[] heights, float along)
    {
        float place = Maths.Clamp01(along) * (heights.Length - 1);
        int span = Math.Min((int)place, heights.Length - 2);
        float t = place - span;
        float At(int offset) => heights[Math.Clamp(span + offset, 0, heights.Length - 1)];
        var (a, b, c, d) = (At(-1), At(0), At(1), At(2));
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
