namespace Kelu.Art;

/// <summary>
/// Finds the palette's answer to any colour. The game's tables name hues with full force (pure blue, black, neon green);
/// what is shown keeps the hue and takes its shade from the <see cref="Slabs"/>.
/// </summary>
public static class Harmony
{
    const float LeastSaturation = 0.2f;
    const float DarkValue = 0.62f;

    /// <summary>The slab of a colour's hue. Black becomes violet, grey silver or cream, and brown bronze.</summary>
    public static SlabColors SlabOf(Color color)
    {
        if (IsGrey(color))
            return Brightest(color) < 0.4f ? Slabs.Violet : color.R > color.B ? Slabs.Cream : Slabs.Silver;
        return HueOf(color) switch
        {
            < 10 or >= 340 => Slabs.Over,
            < 38 => Brightest(color) < DarkValue ? Slabs.Bronze : Slabs.Primary,
            < 70 => Slabs.Fair,
            < 172 => Slabs.Good,
            < 248 => Slabs.Low,
            < 292 => Slabs.Violet,
            _ => Slabs.Pink,
        };
    }

    /// <summary>The tint for a white slab, such as a title band.</summary>
    public static Color Face(Color color) => Color.Lerp(SlabOf(color).Top, SlabOf(color).Bottom, 0.8f).WithAlpha(color.A);

    /// <summary>A ground that is pale enough for running text.</summary>
    public static Color Wash(Color color) => SlabOf(color).Top.Lighter(0.55f).WithAlpha(color.A);

    /// <summary>Letters on a pale ground, or the outline of pale letters.</summary>
    public static Color Ink(Color color)
    {
        var slab = SlabOf(color);
        if (IsGrey(color) || (slab == Slabs.Bronze || slab == Slabs.Over) && Brightest(color) < DarkValue)
            return Palette.Text.WithAlpha(color.A);
        return (slab == Slabs.Pink ? Palette.Berry : slab.Lip.Darker(0.25f)).WithAlpha(color.A);
    }

    /// <summary>Either dark letters with a pale outline, or pale letters with a dark one: never two strong colours.</summary>
    public static (Color Fill, Color Outline) Letters(Color fill, Color outline)
    {
        if (fill.A == 0) return (fill, outline);
        if (IsWhite(fill)) return (fill, IsWhite(outline) ? outline : Ink(outline));
        if (IsWhite(outline) || outline.A == 0)
            return (Dimmest(fill) > 0.55f ? Palette.TextDisabled.WithAlpha(fill.A) : Ink(fill), outline);

        var slab = SlabOf(fill);
        return slab == Slabs.Fair
            ? (slab.Top.WithAlpha(fill.A), Palette.Berry.Darker(0.5f).WithAlpha(outline.A))
            : (slab.Top.Lighter(0.85f).WithAlpha(fill.A), Ink(fill).WithAlpha(outline.A));
    }

    /// <summary>Of letters and their outline, the one that has a colour.</summary>
    public static Color Stronger(Color fill, Color outline) => IsWhite(fill) || SlabOf(fill) == Slabs.Fair ? outline : fill;

    static bool IsWhite(Color color) => Dimmest(color) > 0.9f;

    static bool IsGrey(Color color) =>
        Brightest(color) < 0.05f || Brightest(color) - Dimmest(color) < LeastSaturation * Brightest(color);

    static float Brightest(Color color) => Math.Max(color.R, Math.Max(color.G, color.B));

    static float Dimmest(Color color) => Math.Min(color.R, Math.Min(color.G, color.B));

    static float HueOf(Color color) =>
        (float.RadiansToDegrees(MathF.Atan2(MathF.Sqrt(3) * (color.G - color.B), 2 * color.R - color.G - color.B)) + 360) % 360;
}
