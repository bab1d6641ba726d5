namespace Kelu.Art;

/// <summary>The ways in which the game writes. Another size: <c>TextStyles.Body with { Size = 24 }</c>; never below 15.</summary>
public static class TextStyles
{
    /// <summary>Running text on a board or in a bubble.</summary>
    public static readonly TextStyle Body = new(20, Palette.Text);

    public static readonly TextStyle Heading = new(26, Palette.TextViolet);

    /// <summary>On a title band.</summary>
    public static readonly TextStyle Title = new(29, Color.White) { Outline = new(Palette.Rgb(0xC23F62), 0.075f) };

    /// <summary>Readable over any picture.</summary>
    public static readonly TextStyle Caption = new(20, Color.White) { Outline = new(Palette.Rgb(0xA8567A), 0.18f) };

    public static readonly TextStyle Score = Candy(55, Palette.Rgb(0xFFD84A), Palette.Rgb(0xFF8A3C), Palette.Berry);

    public static readonly TextStyle Bonus = Candy(32, Palette.Rgb(0x9BE873), Palette.Rgb(0x35B583), Palette.Rgb(0x2F7F78));

    /// <summary>Big words for big moments, in the colours of a slab.</summary>
    public static TextStyle Shout(SlabColors colors, float size = 64) => Candy(size, colors.Top, colors.Bottom, colors.Lip);

    /// <summary>Letters that read well on a slab: violet on a pale one, else white with an outline.</summary>
    public static TextStyle On(SlabColors slab, float size) =>
        slab.IsPale ? new(size, Palette.TextViolet) : new(size, Color.White) { Outline = new(slab.Lip, 0.1f) };

    static TextStyle Candy(float size, Color top, Color foot, Color rim) => new(size, top)
    {
        FillFoot = foot,
        Outline = new(Color.White, 0.09f),
        Rim = new(rim, 0.165f),
        Shadow = Palette.Shadow.WithAlpha(0.3f),
    };
}
