/*
 * Carries a colour as four floats and mixes colours channel by channel, alpha included. The
 * operators hold nothing within 0 to 1, which lets Lerp work through a negative difference.
 */
namespace Kelu.Engine;

/// <summary>A colour as plain sRGB values from 0 to 1, with straight (not premultiplied) alpha.</summary>
public record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    public static Color Clear => new(0, 0, 0, 0);

    /// <summary>The colour written as 0xRRGGBB.</summary>
    public static Color Hex(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 0xFF) / 255f, (rgb >> 8 & 0xFF) / 255f, (rgb & 0xFF) / 255f, alpha);

    /// <summary>
    /// As alpha is straight, White to Clear at 0.5 gives a half-transparent grey, (0.5, 0.5, 0.5,
    /// 0.5). To fade without darkening, go to the same colour's WithAlpha(0).
    /// </summary>
    public static Color Lerp(Color from, Color to, float share) => from + (to - from) * Maths.Clamp01(share);

    public readonly Color WithAlpha(float alpha) => new(R, G, B, alpha);

    public readonly Vector4 ToVector4() => new(R, G, B, A);

    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
    public static Color operator -(Color a, Color b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float factor) => new(a.R * factor, a.G * factor, a.B * factor, a.A * factor);
}
