using static Kelu.Art.Sculpt;

namespace Kelu.Art;

/// <summary>The pieces of hair that heads and headwear are put together from, around the head's centre.</summary>
static class Hair
{
    /// <summary>Kelu's wavy fringe, which runs down beside her cheeks.</summary>
    public static Shape Fringe() => Skull.Kelu.Shell(
        around => Framing(around, 0.99f + 0.16f * MathF.Abs(MathF.Sin(around * 2.6f + 0.55f))), 1.075f, segments: 56);

    /// <summary>A fringe that is parted in the middle.</summary>
    public static Shape Parted() => Skull.Kelu.Shell(
        around => Framing(around, 0.72f + 0.5f * MathF.Sqrt(MathF.Min(1, MathF.Abs(around)))), 1.075f, segments: 56);

    /// <summary>A fringe that is cut straight.</summary>
    public static Shape Straight() => Skull.Kelu.Shell(around => Framing(around, 1.06f), 1.075f, segments: 56);

    public static Shape Back() =>
        Skull.Kelu.Shell(around => float.Lerp(0.9f, 2.45f, Maths.SmoothStep(1.15f, 1.65f, MathF.Abs(around))), 1.1f);

    public static Shape Buns() => Ball(7.6f, 7.2f, 7.2f, 2.1f).Move(26.5f, -11.5f, -4).AndMirrored();

    public static Shape KeluEars() => Ball(3.5f, 4.4f, 2.6f).Move(26.8f, -3.4f, 4.5f).AndMirrored();

    public static Shape BromEars() => Ball(4.2f, 6.2f, 4).Move(31, -1, -1).AndMirrored();

    /// <summary>What Brom has under his rolls, and under any hat.</summary>
    public static Shape BromShort() => Skull.Brom.Shell(around =>
    {
        float side = MathF.Abs(around);
        return float.Lerp(float.Lerp(0.7f, 1.5f, Maths.SmoothStep(0.85f, 1.35f, side)), 2.15f,
            Maths.SmoothStep(1.6f, 2.1f, side));
    }, 1.09f).Paint(Palette.BromHair);

    static float Framing(float around, float front) =>
        float.Lerp(front, 1.98f, Maths.SmoothStep(0.92f, 1.25f, MathF.Abs(around)));
}
