namespace Kelu.Art;

// Cream. All of it rests on y = 0.
public static partial class Foods
{
    /// <summary>What the hollows of cream are tinted with: warm, as greyish cream looks stale.</summary>
    public static Color CreamShade => Color.Hex(0xF6D2AE);

    /// <summary>A rosette from a star-shaped nozzle: radius 3, height 4.</summary>
    public static Shape CreamRosette(Color color) =>
        Shape.Lathe(48, (0, 0), (3, 0.1f, 0.8f), (2.9f, 1.3f, 0.7f), (2.2f, 1.5f, 0.2f), (2.1f, 2.5f, 0.6f), (1.3f, 2.7f, 0.2f),
                (1.1f, 3.4f, 0.4f), (0.25f, 3.9f, 0.3f), (0, 4.2f))
            .Deform(point =>
            {
                float angle = MathF.Atan2(point.Z, point.X) + 0.55f * point.Y;
                float reach = 1 + 0.09f * MathF.Cos(8 * angle);
                return new(point.X * reach, point.Y + 0.1f * MathF.Sin(angle), point.Z * reach);
            })
            .Paint(point => color.Darker(0.11f - 0.11f * MathF.Cos(8 * (MathF.Atan2(point.Z, point.X) + 0.55f * point.Y))));

    /// <summary>As it drops from a spoon, with a bent tip: radius 3, height 3.4.</summary>
    public static Shape CreamDollop(Color color) =>
        Shape.Lathe(32, (0, 0), (3, 0, 1), (2.7f, 1.6f, 1.1f), (1.2f, 2.2f, 0.8f), (0.35f, 3.3f, 0.3f), (0, 3.4f))
            .Deform(point =>
            {
                float lean = 0.09f * point.Y * point.Y, angle = MathF.Atan2(point.Z, point.X);
                float fold = 1 + 0.05f * MathF.Sin(2 * angle + 2.2f * point.Y);
                return new(point.X * fold + lean, point.Y, point.Z * fold);
            })
            .Paint(point => color.Darker(0.12f * MathF.Max(MathF.Sin(2 * MathF.Atan2(point.Z, point.X) + 2.2f * point.Y), 0)));

    /// <summary>Cream spread on something round, with the waves that a palette knife leaves; 0.8 thick.</summary>
    public static Shape CreamLayer(Color color, float radius) => Shape.Lathe(56,
            [
                (0, 0), (radius, 0, 0.35f), (radius, 0.75f, 0.35f),
                .. Enumerable.Range(1, 14).Select(i => new Corner(radius * (1 - i / 14f), 0.8f)),
            ])
        .Deform(point =>
        {
            float reach = point.WithY(0).Length();
            float wave = 0.16f * MathF.Sin(5 * reach - MathF.Atan2(point.Z, point.X)) * Math.Min(reach, 1);
            return point.Y < 0.6f ? point : point.WithY(point.Y + wave);
        })
        .Paint(point => Color.Lerp(color, color * CreamShade, Math.Clamp(2.6f * (0.9f - point.Y), 0, 0.65f)));
}
