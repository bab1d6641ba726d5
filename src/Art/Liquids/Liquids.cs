/*
 * Ready-made looks, built once and shared by whatever shows the same liquid. Their properties can
 * be set only at creation, so a variant has to be a copy made using a with expression. Clear
 * derives thin, see-through liquids from one colour and an opacity; the others name both colours
 * and override LiquidLook's defaults where needed. What they leave out stays opaque, with Body 0
 * and foam in the streak colour.
 */
namespace Kelu.Art;

/// <summary>The liquids of the kitchen. One that a second game wants is a row here.</summary>
public static class Liquids
{
    public static readonly LiquidLook Water = Clear(Palette.Water, 0.5f);
    public static readonly LiquidLook StarchWater = Clear(Palette.Enamel, 0.62f);
    public static readonly LiquidLook RedWine = Clear(Color.Hex(0x9C2748), 0.85f);
    public static readonly LiquidLook Broth = Clear(Palette.Butter, 0.72f);
    public static readonly LiquidLook Oil = Clear(Palette.Oil.Lighter(0.18f), 0.8f);

    /// <summary>For a pot full of it, in which sunken food still shines through.</summary>
    public static readonly LiquidLook DeepOil = new(Color.Hex(0xFFC23D), Color.Hex(0xFFE08A))
        { Opacity = 0.3f, StreakShare = 0.3f, Gloss = 0.9f, Foam = Color.Hex(0xFFF3D0) };

    public static readonly LiquidLook Soup = new(Palette.Soup, Palette.CarrotCore);
    public static readonly LiquidLook TomatoSauce = new(Palette.Tomato, Palette.TomatoFlesh) { Body = 0.2f };
    public static readonly LiquidLook Stew = new(Palette.MeatDone, Palette.MeatHalf) { Body = 0.15f };
    public static readonly LiquidLook Curry = new(Color.Hex(0xD98A2B), Color.Hex(0xF2B24C)) { Body = 0.25f };
    public static readonly LiquidLook CreamSoup = new(Color.Hex(0xFFE9C4), Color.Hex(0xFFF8E6)) { Body = 0.15f };
    /// <summary>
    /// Without its own value the foam would take the bluish colour of the streaks.
    /// </summary>
    public static readonly LiquidLook Milk =
        new(Color.Hex(0xFFFBF2), Color.Hex(0xE9E4F7)) { StreakShare = 0.3f, Foam = Color.White };
    public static readonly LiquidLook Egg = new(Color.Hex(0xFFC23C), Color.Hex(0xFFDD7A));
    public static readonly LiquidLook Batter = new(Color.Hex(0xFBDD96), Color.Hex(0xFFEDBE)) { Body = 0.45f, Gloss = 0.5f };
    public static readonly LiquidLook WhippedCream =
        new(Color.Hex(0xFFF8EA), Color.Hex(0xFFFFFF)) { Body = 1, Gloss = 0.2f, StreakShare = 0.25f };
    public static readonly LiquidLook Chocolate = new(Color.Hex(0x7B4334), Color.Hex(0x9C5B42)) { Body = 0.3f, Gloss = 0.9f };
    public static readonly LiquidLook Caramel = new(Color.Hex(0xD9812C), Color.Hex(0xF0A94B)) { Body = 0.1f, Gloss = 0.9f };
    public static readonly LiquidLook Jam = new(Palette.Cherry, Color.Hex(0xC9305A)) { Body = 0.35f, Gloss = 0.9f };

    /// <summary>
    /// Body stays 0, so these whirl like water. Foam is set because it would otherwise follow the
    /// streaks, which for RedWine are a pale red.
    /// </summary>
    static LiquidLook Clear(Color color, float opacity) =>
        new(color, color.Lighter(0.55f)) { Opacity = opacity, StreakShare = 0.3f, Foam = Color.Hex(0xFFFCF5) };
}
