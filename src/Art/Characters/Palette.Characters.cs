/*
 * Names the colours of the two characters, of faces and of cloth as get-only properties, so
 * nothing here holds state. Portraits takes skin, hair, moustache and nose as middle tones and
 * shades them through Lit, 0.16 lighter and 0.16 darker, so a change here shifts both ends. One
 * colour can serve several places; look for its readers before changing it.
 */
namespace Kelu.Art;

public static partial class Palette
{
    // Kelu
    public static Color KeluSkin => HandSkin;
    public static Color KeluHair => Rgb(0xE2571E);
    public static Color KeluBrow => Rgb(0xA83C12);
    public static Color KeluDress => Rgb(0x14A79B);
    /// <summary>
    /// Also colours the band of the hat in Portraits.PaintKelu.
    /// </summary>
    public static Color KeluApron => Rgb(0xFFC93F);
    public static Color KeluShoe => Rgb(0xF0524A);
    public static Color KeluHat => Rgb(0xF7EEF2);

    // Brom
    public static Color BromSkin => Rgb(0xF7B78A);
    public static Color BromHair => Rgb(0xB8642A);
    public static Color BromBrow => Rgb(0x7A3B18);
    public static Color BromMoustache => Rgb(0xF2A23C);
    public static Color BromNose => Rgb(0xF08E6A);

    // Faces
    public static Color Lash => Rgb(0x2A1420);
    public static Color LipLine => Rgb(0x5A1A2A);
    public static Color Blush => Rgb(0xFF6A5E);
    public static Color Fright => Rgb(0xE6F0FF);
    public static Color Cutlery => Rgb(0xD9DCEB);

    // Cloth, beside the paints
    public static Color Linen => Rgb(0xFFF6EC);
    public static Color Navy => Rgb(0x40509E);
    public static Color Witch => Rgb(0x5B3FA6);
    public static Color Pumpkin => Rgb(0xFF9A3C);
    public static Color Holly => Rgb(0x2FA36B);
    public static Color Scarlet => Rgb(0xE8404A);
    public static Color Candy => Rgb(0xFF5C86);
    public static Color Blossom => Rgb(0xFFD9E4);
}
