namespace Kelu.Art;

public static partial class Palette
{
    // Letters and shadows of the interface
    public static Color Text => Rgb(0x5A3B56);
    public static Color TextViolet => Rgb(0x6B4FA8);
    public static Color TextDisabled => Rgb(0xA697B8);
    public static Color Berry => Rgb(0xB84A74);
    public static Color Shadow => Rgb(0x5B2A4A);

    /// <summary>Dims what lies behind a board. Black or brown would turn the pastels muddy.</summary>
    public static Color Dusk => Rgb(0x4A2482);

    // The place of something that has not been won yet
    public static Color Hollow => Rgb(0xE9DBEA);
    public static Color HollowEdge => Rgb(0xD9C6DF);
}
