namespace Kelu.Art;

/// <summary>The colours of the interface's slabs. Any colour of the <see cref="Palette"/> serves as well.</summary>
public static class Slabs
{
    public static readonly SlabColors Title = Of(0xFF9A6B, 0xF5607E, 0xCC4566);

    /// <summary>For the one button of a board that leads on.</summary>
    public static readonly SlabColors Primary = Of(0xFFAE4F, 0xFF6E5E, 0xCF4560);
    public static readonly SlabColors Secondary = Of(0xFFFFFF, 0xE9DFF8, 0xB9A6DA);
    public static readonly SlabColors Disabled = Of(0xEFE9F1, 0xDDD4E4, 0xC5B9D0);
    public static readonly SlabColors Cream = Of(0xFFF9EE, 0xFFF0DA, 0xE2A97C);

    /// <summary>For sprites that are coloured by their renderer.</summary>
    public static readonly SlabColors White = Of(0xFFFFFF, 0xF4F0F4, 0xC4B2C6);

    // Verdicts: too little, nearly, just right, too much. They are also the interface's blue, yellow, green and red.
    public static readonly SlabColors Low = Of(0x9EDBFF, 0x6CB4F5, 0x5583D1);
    public static readonly SlabColors Fair = Of(0xFFE16B, 0xFFBE3F, 0xDB8538);
    public static readonly SlabColors Good = Of(0x8FE07A, 0x3DBF86, 0x2F9078);
    public static readonly SlabColors Over = Of(0xFF9A7B, 0xF0506E, 0xBF3A62);

    public static readonly SlabColors Violet = Of(0xC9ADFA, 0x9678E3, 0x6B4FA8);
    public static readonly SlabColors Pink = Of(0xFFB8D2, 0xFA7BAE, 0xC9558F);
    public static readonly SlabColors Gold = Of(0xFFE873, 0xFFAE2E, 0xD97A2E);
    public static readonly SlabColors Silver = Of(0xF7F5FF, 0xC2BFE3, 0x918BC0);
    public static readonly SlabColors Bronze = Of(0xFAC08F, 0xDB8553, 0xA85A48);

    static SlabColors Of(uint top, uint bottom, uint lip) => new(Palette.Rgb(top), Palette.Rgb(bottom), Palette.Rgb(lip));
}
