namespace Kelu.Art;

/// <summary>
/// The colours of a clay slab: its face from top to bottom, and the darker lip below. Any colour converts to one.
/// </summary>
public readonly record struct SlabColors(Color Top, Color Bottom, Color Lip)
{
    static readonly Color Warmth = Palette.Rgb(0xFFF2B8);
    static readonly Color GreyShade = Palette.Rgb(0xB8A8DB);
    static readonly Color ColorShade = Palette.Rgb(0xC98FB8);

    public Ink Face => new(Top, Bottom);

    /// <summary>Whether white letters would be hard to read on the face.</summary>
    public bool IsPale => Math.Min(Bottom.R, Math.Min(Bottom.G, Bottom.B)) > 0.72f;

    /// <summary>Lights a colour as the models are lit: warm above, plum below.</summary>
    public static implicit operator SlabColors(Color color)
    {
        float saturation = Math.Max(color.R, Math.Max(color.G, color.B)) - Math.Min(color.R, Math.Min(color.G, color.B));
        float colorful = Maths.Clamp01(saturation * 3);
        var shaded = color * Color.Lerp(GreyShade, ColorShade, colorful);
        return new SlabColors(Color.Lerp(color, Warmth, 0.28f * colorful), Color.Lerp(color, shaded, 0.2f), shaded);
    }

    public SlabColors Darkened(float share) =>
        this with { Top = Color.Lerp(Top, Lip, share), Bottom = Color.Lerp(Bottom, Lip, share) };
}
