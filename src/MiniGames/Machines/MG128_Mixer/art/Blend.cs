namespace Kelu.MiniGames.MG128;

/// <summary>What the ingredients turn into. Its shapes stand on the floor of the jug.</summary>
/// <param name="Bits">The colours of the pieces that stay to be seen.</param>
sealed record Blend(Color Color, Color Streaks, Color[] Bits)
{
    const int Segments = 56;

    /// <summary>It ends up as one ball.</summary>
    public bool IsDough { get; init; }

    public Material Material => Materials.Mottled(Streaks, 0.4f, 0.22f, IsDough ? 0.12f : 0.3f);

    /// <summary>Lumpy, with coarse bits.</summary>
    public Shape Mash(float radius, float height) => Studded(
        Shape.Lathe(Segments, (0, 0), (radius, 0, 0.4f), (radius, height, 0.8f), (0, height + 0.4f)).Wobble(0.03f, 3),
        radius, height, 1.2f);

    /// <summary>It climbs the glass, around a deep dip.</summary>
    public Shape Whirl(float radius, float height) => Studded(
        Shape.Lathe(Segments, (0, 0), (radius, 0, 0.4f), (radius, 1.2f * height, 0.6f), (0.55f * radius, 0.75f * height, 1.5f),
            (0, 0.45f * height)), radius, 1.15f * height, 0.8f);

    public Shape Result(float radius, float height) => IsDough
        ? Shape.Ball(0.94f * radius, 0.5f * height, 0.94f * radius, squareness: 2.4f, segments: 40).Wobble(0.03f, 2)
            .Paint(point => Color.Darker(0.1f * Maths.SmoothStep(0.3f, -0.6f, point.Y / height))).Move(0, 0.5f * height - 2, 0)
        : Studded(Shape.Lathe(Segments, (0, 0), (radius, 0, 0.4f), (radius, height, 0.5f), (0.6f * radius, height + 0.15f, 1),
            (0.3f * radius, height + 0.9f, 0.8f), (0, height + 1.3f)), radius, height, 0.8f);

    /// <summary>Its bits show at the glass.</summary>
    Shape Studded(Shape body, float radius, float height, float size)
    {
        body.Paint(Color);
        if (Bits.Length == 0) return body;
        int count = (int)(130 / size);
        return body.Add(Shape.Many(count, i => Shape.Ball(0.5f * size, 0.38f * size, 0.3f * size, squareness: 3, segments: 5)
            .Turn(0, 0, 180 * Shape.Jitter(i, 1)).Paint(Bits[i % Bits.Length])
            .Move(0, 0.4f + (height - 0.9f) * Shape.Jitter(i, 2), radius - 0.1f).Turn(0, 137.5f * i, 0)));
    }
}
