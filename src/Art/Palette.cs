namespace Kelu.Art;

/// <summary>
/// Every colour of the game by name. The room is pastel and calm, so that warm food is the most saturated thing on screen;
/// nothing is black or pure grey.
/// </summary>
public static partial class Palette
{
    // The room
    public static readonly Color TileTop = Rgb(0xCDEDE4);
    public static readonly Color TileBottom = Rgb(0xB9E2DA);
    public static readonly Color Joint = Rgb(0xFFF4E4);
    public static readonly Color Counter = Rgb(0xF8DDBE);
    public static readonly Color Trim = Rgb(0xFFF3E2);
    public static readonly Color Cupboard = Rgb(0xF7A58E);
    public static readonly Color Wood = Rgb(0xF6C288);
    public static readonly Color Grain = Rgb(0xE9AA6C);
    public static readonly Color Brick = Rgb(0xEE9474);
    public static readonly Color Daylight = Rgb(0x8FD3FF);
    public static readonly Color Meadow = Rgb(0x8EDB8B);

    // Tools
    public static readonly Color Enamel = Rgb(0xFFF9F0);
    public static readonly Color Hob = Rgb(0xE6DDF5);
    public static readonly Color Burner = Rgb(0x7A6DB5);
    public static readonly Color Iron = Rgb(0x5A4F8C);
    public static readonly Color Pan = Rgb(0x5B4BA8);
    public static readonly Color PanInside = Rgb(0x4A4266);
    public static readonly Color PanGrip = Rgb(0xFF8A5C);
    public static readonly Color Pot = Rgb(0xFF7D70);
    public static readonly Color Bowl = Rgb(0x6FC7F2);
    public static readonly Color Steel = Rgb(0xF1ECFB);
    public static readonly Color SteelShade = Rgb(0xCFC7E4);
    public static readonly Color KnifeGrip = Rgb(0x5563C9);
    public static readonly Color Brass = Rgb(0xFFC94A);
    public static readonly Color Glass = Rgb(0xD6F1FF);

    // Paints for things that come in several colours
    public static readonly Color Coral = Rgb(0xFF7D70);
    public static readonly Color Tangerine = Rgb(0xFFA552);
    public static readonly Color Sunshine = Rgb(0xFFD75E);
    public static readonly Color Mint = Rgb(0x74D6A8);
    public static readonly Color Sky = Rgb(0x6FC7F2);
    public static readonly Color Lilac = Rgb(0xB49BEA);
    public static readonly Color Rose = Rgb(0xFF9FC2);
    public static readonly Color Cherry = Rgb(0xF0506E);
    public static readonly Color Cocoa = Rgb(0xA9705A);

    // Food
    public static readonly Color Carrot = Rgb(0xFF8F2E);
    public static readonly Color CarrotCore = Rgb(0xFFC36B);
    public static readonly Color OnionSkin = Rgb(0xF3B562);
    public static readonly Color OnionFlesh = Rgb(0xFFF6EA);
    public static readonly Color OnionRing = Rgb(0xDCC8EC);
    public static readonly Color Leaf = Rgb(0x8FD633);
    public static readonly Color PaleLeaf = Rgb(0xDDF2A8);
    public static readonly Color DarkLeaf = Rgb(0x3FA85A);
    public static readonly Color Pea = Rgb(0x6CCB4A);
    public static readonly Color Tomato = Rgb(0xF8503F);
    public static readonly Color TomatoFlesh = Rgb(0xFF8567);
    public static readonly Color PotatoSkin = Rgb(0xDDAA6B);
    public static readonly Color PotatoFlesh = Rgb(0xFFE9A3);
    public static readonly Color Aubergine = Rgb(0x7A48A8);
    public static readonly Color Mushroom = Rgb(0xC98F66);
    public static readonly Color Lemon = Rgb(0xFFDE45);
    public static readonly Color Dough = Rgb(0xF6D9A6);
    public static readonly Color Flour = Rgb(0xFBE8C6);
    public static readonly Color Butter = Rgb(0xFFE08A);
    public static readonly Color EggBrown = Rgb(0xF2B27C);
    public static readonly Color EggCream = Rgb(0xFFF0DC);
    public static readonly Color Yolk = Rgb(0xFFB524);
    public static readonly Color Soup = Rgb(0xFF9A45);
    public static readonly Color Oil = Rgb(0xFFA318);
    public static readonly Color Water = Rgb(0x9EDBFF);
    public static readonly Color Sauce = Rgb(0x8A4430);
    public static readonly Color Salmon = Rgb(0xFF9468);
    public static readonly Color Chicken = Rgb(0xFFB9A3);
    public static readonly Color Fat = Rgb(0xFFE6DA);

    // Meat from raw to burnt, each with the colour of its spots
    public static readonly Color MeatRaw = Rgb(0xE8706C);
    public static readonly Color MeatRawSpots = Rgb(0xF6A69A);
    public static readonly Color MeatHalf = Rgb(0xCF9478);
    public static readonly Color MeatHalfSpots = Rgb(0xB06C4A);
    public static readonly Color MeatDone = Rgb(0xB0653C);
    public static readonly Color MeatDoneSpots = Rgb(0x7A3F28);
    public static readonly Color MeatBurnt = Rgb(0x54373E);
    public static readonly Color MeatBurntSpots = Rgb(0x33263C);

    // A flame from foot to tip
    public static readonly Color FlameFoot = Rgb(0x3F8CFF);
    public static readonly Color FlameMiddle = Rgb(0x7FE0FF);
    public static readonly Color FlameTip = Rgb(0xFFF3C4);

    // The player's hands
    public static readonly Color HandSkin = Rgb(0xFFC79E);
    public static readonly Color Cuff = Rgb(0xFF7D70);
    public static readonly Color Sleeve = Rgb(0xFFF6EA);

    /// <summary>The opaque colour written 0xRRGGBB.</summary>
    public static Color Rgb(int value) => new((value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f, 1f);

    /// <summary>Towards warm white; 1 is white.</summary>
    public static Color Lighter(this Color color, float amount) => Color.Lerp(color, Rgb(0xFFFCF5), amount);

    /// <summary>Towards a plum shade, never towards grey.</summary>
    public static Color Darker(this Color color, float amount) => Color.Lerp(color, color * Rgb(0x9E6680), amount);
}
