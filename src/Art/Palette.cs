namespace Kelu.Art;

/// <summary>
/// Every colour of the game by name. The room is pastel and calm, so that warm food is the most saturated thing on screen;
/// nothing is black or pure grey.
/// </summary>
public static partial class Palette
{
    // The room
    public static Color TileTop => Color.Hex(0xCDEDE4);
    public static Color TileBottom => Color.Hex(0xB9E2DA);
    public static Color Joint => Color.Hex(0xFFF4E4);
    public static Color Counter => Color.Hex(0xF8DDBE);
    public static Color Trim => Color.Hex(0xFFF3E2);
    public static Color Cupboard => Color.Hex(0xF7A58E);
    public static Color Wood => Color.Hex(0xD9965A);
    public static Color Grain => Color.Hex(0xE9AA6C);
    public static Color Bamboo => Color.Hex(0xC3C45C);
    public static Color Brick => Color.Hex(0xEE9474);
    public static Color Daylight => Color.Hex(0x8FD3FF);
    public static Color Meadow => Color.Hex(0x8EDB8B);

    // Tools
    public static Color Enamel => Color.Hex(0xFFF9F0);
    public static Color Hob => Color.Hex(0xE6DDF5);
    public static Color Burner => Color.Hex(0x7A6DB5);
    public static Color Iron => Color.Hex(0x5A4F8C);
    public static Color Pan => Color.Hex(0x5B4BA8);
    public static Color PanInside => Color.Hex(0x4A4266);
    public static Color Pot => Color.Hex(0xFF7D70);
    public static Color Bowl => Color.Hex(0x6FC7F2);
    public static Color Steel => Color.Hex(0xF1ECFB);
    public static Color SteelShade => Color.Hex(0xCFC7E4);
    public static Color KnifeGrip => Color.Hex(0x5563C9);
    public static Color Brass => Color.Hex(0xFFC94A);
    public static Color Glass => Color.Hex(0xD6F1FF);

    // Paints for things that come in several colours
    public static Color Coral => Color.Hex(0xFF7D70);
    public static Color Apricot => Color.Hex(0xFF8A5C);
    public static Color Tangerine => Color.Hex(0xFFA552);
    public static Color Sunshine => Color.Hex(0xFFD75E);
    public static Color Mint => Color.Hex(0x74D6A8);
    public static Color Sky => Color.Hex(0x6FC7F2);
    public static Color Lilac => Color.Hex(0xB49BEA);
    public static Color Rose => Color.Hex(0xFF9FC2);
    public static Color Cherry => Color.Hex(0xF0506E);
    public static Color Cocoa => Color.Hex(0xA9705A);

    // Food
    public static Color Carrot => Color.Hex(0xFF8F2E);
    public static Color CarrotCore => Color.Hex(0xFFC36B);
    public static Color OnionSkin => Color.Hex(0xF3B562);
    public static Color OnionFlesh => Color.Hex(0xFFF6EA);
    public static Color OnionRing => Color.Hex(0xDCC8EC);
    public static Color Leaf => Color.Hex(0x8FD633);
    public static Color PaleLeaf => Color.Hex(0xDDF2A8);
    public static Color DarkLeaf => Color.Hex(0x3FA85A);
    public static Color Pea => Color.Hex(0x6CCB4A);
    public static Color Tomato => Color.Hex(0xF8503F);
    public static Color TomatoFlesh => Color.Hex(0xFF8567);
    public static Color PotatoSkin => Color.Hex(0xDDAA6B);
    public static Color PotatoFlesh => Color.Hex(0xFFE9A3);
    public static Color Aubergine => Color.Hex(0x7A48A8);
    public static Color Mushroom => Color.Hex(0xC98F66);
    public static Color Lemon => Color.Hex(0xFFDE45);
    public static Color Dough => Color.Hex(0xF6D9A6);
    public static Color Wafer => Color.Hex(0xF6C288);
    public static Color Buckwheat => Color.Hex(0xE2BC8B);
    public static Color Flour => Color.Hex(0xFBE8C6);
    public static Color RiceCake => Color.Hex(0xFFF6E6);
    public static Color Butter => Color.Hex(0xFFE08A);
    public static Color Custard => Color.Hex(0xFFEC80);
    public static Color EggBrown => Color.Hex(0xF2B27C);
    public static Color EggCream => Color.Hex(0xFFF0DC);
    public static Color Yolk => Color.Hex(0xFFB524);
    public static Color Soup => Color.Hex(0xFF9A45);
    public static Color Oil => Color.Hex(0xFFA318);
    public static Color Water => Color.Hex(0x9EDBFF);
    public static Color Sauce => Color.Hex(0x8A4430);
    public static Color Salmon => Color.Hex(0xFF9468);
    public static Color Cod => Color.Hex(0xFFDDC6);
    public static Color Chicken => Color.Hex(0xFF9F93);
    public static Color RawHam => Color.Hex(0xC8413F);
    public static Color Fat => Color.Hex(0xFFE6DA);

    // Meat from raw to burnt, each with the colour of its spots
    public static Color MeatRaw => Color.Hex(0xE8706C);
    public static Color MeatRawSpots => Color.Hex(0xF6A69A);
    public static Color MeatHalf => Color.Hex(0xCF9478);
    public static Color MeatHalfSpots => Color.Hex(0xB06C4A);
    public static Color MeatDone => Color.Hex(0xB0653C);
    public static Color MeatDoneSpots => Color.Hex(0x7A3F28);
    public static Color MeatBurnt => Color.Hex(0x54373E);
    public static Color MeatBurntSpots => Color.Hex(0x33263C);

    // A flame from foot to tip
    public static Color FlameFoot => Color.Hex(0x3F8CFF);
    public static Color FlameMiddle => Color.Hex(0x7FE0FF);
    public static Color FlameTip => Color.Hex(0xFFF3C4);

    // The player's hands
    public static Color HandSkin => Color.Hex(0xFFC79E);
    public static Color HandBlush => Color.Hex(0xFFB596);
    public static Color HandPalm => Color.Hex(0xFFA48E);
    public static Color Cuff => Color.Hex(0xFF7D70);
    public static Color Sleeve => Color.Hex(0xFFF6EA);

    /// <summary>The opaque colour written 0xRRGGBB.</summary>
    public static Color Rgb(uint value) => Color.Hex(value);

    /// <summary>Towards warm white; 1 is white.</summary>
    public static Color Lighter(this Color color, float amount) => Color.Lerp(color, Color.Hex(0xFFFCF5), amount);

    /// <summary>Towards a plum shade, never towards grey.</summary>
    public static Color Darker(this Color color, float amount) => Color.Lerp(color, color * Color.Hex(0x9E6680), amount);
}
