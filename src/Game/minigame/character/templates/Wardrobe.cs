/*
 * Translates the costume, hat and colour numbers into what the models are made from: a cut, an
 * outfit of cloths, a hood texture, a kind of headwear or a plain colour. CutOf gives the shape
 * and OutfitOf the colours for the same BodyKind, so showing a costume takes both. OutfitOf builds
 * its aprons with Apron, and for the kinds in Costumes it looks up a dye with DyeOf and hands it
 * to Costume. The tables are fixed and are indexed by the numbers as they come, so a colour number
 * beyond the end of its table throws.
 */
using static Kelu.Art.Palette;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

/// <summary>The look of every costume kind and colour number that the save can hold.</summary>
static class Wardrobe
{
    /// <summary>In the order of the colour buttons: orange, pink, blue, yellow, green, black, red, purple, white, grey.</summary>
    public static readonly Color[] HairColors =
    [
        KeluHair, Rgb(0xFF8FB4), Rgb(0x5AA2E8), Rgb(0xF7C04A), Rgb(0x2F9F92), Rgb(0x4A3A5E), Rgb(0xD03A52), Rgb(0x8A62D0),
        Rgb(0xEFE9F7), Rgb(0xA79FB9),
    ];

    /// <summary>The costumes that come without an apron, by their types in the store and the wardrobe.</summary>
    public static readonly BodyKind[] Costumes =
        [BodyKind._MINZOKU, BodyKind._KIMONO, BodyKind._PATISSIERE, BodyKind._CHINA, BodyKind._CHEERLEADER, BodyKind._ALOHA];

    /// <summary>The dyes of costumes and hair ornaments, by the numbers of the colour buttons.</summary>
    static readonly Color[] Dyes =
    [
        Cherry, Rgb(0x4FA8EC), Sunshine, Holly, Rose, Rgb(0x9678E3), Pumpkin, Linen, Rgb(0x5A4A6E), Rgb(0xAAA2BC), Cocoa,
    ];

    /// <summary>
    /// Indexed by colour number, 0 to 5, for all three apron kinds. _APRON01 takes Outfit.Kelu for
    /// number 0, so the first entry serves only _APRON02 and _APRON03. Changing the order changes
    /// what a stored number looks like.
    /// </summary>
    static readonly (Color Dress, Color Apron, Color Accent)[] ApronColors =
    [
        (KeluDress, KeluApron, KeluShoe), (Apricot, Blossom, Witch), (Navy, Sky, Sunshine), (KeluShoe, Linen, KeluDress),
        (Rgb(0x9678E3), Mint, Candy), (Cocoa, Rose, Holly),
    ];

    // The last one is worn in the dojo.
    static readonly (Color Cloth, Color Rim)[] HoodColors =
        [(KeluHat, KeluApron), (Blossom, Candy), (Rgb(0xCDEBFF), Navy), (Rgb(0xFFE7A6), KeluDress), (Rgb(0xD5F2DC), Lilac),
            (KeluHat, Scarlet)];

    /// <summary>
    /// Kinds without a line here, such as the aprons and the seasonal costumes, share Cut.Apron. A
    /// new costume with another shape needs its own line, or it is cut as an apron without any
    /// error.
    /// </summary>
    public static Cut CutOf(BodyKind kind) => kind switch
    {
        BodyKind._MINZOKU => new(-9, 17.5f) { Belt = 1.1f, HasBow = true, HasPocket = true },
        BodyKind._KIMONO => new(-11, 13.6f, Sleeves.Wide) { Belt = 3.2f, HasBow = true },
        BodyKind._PATISSIERE => new(-6, 14.4f, Sleeves.Long) { Belt = 1.1f, HasPocket = true, HasTrousers = true },
        BodyKind._CHINA => new(-10, 13.2f),
        BodyKind._CHEERLEADER => new(-5, 16.8f) { Belt = 1, Pleats = 10 },
        BodyKind._ALOHA or BodyKind._AMAZON_T => new(-4.5f, 13.8f) { HasTrousers = true },
        BodyKind._DOJYO => new(-4.5f, 14.2f, Sleeves.Long) { Belt = 1.7f, HasTrousers = true },
        _ => Cut.Apron,
    };

    /// <summary>
    /// The colour counts only for the aprons and for the last line; the other kinds look the same
    /// in each colour. A kind that reaches the last line must be in Costumes, because its place
    /// there is the type for the dye: _KIMONO is type 1, while a kind that is missing would give
    /// -1.
    /// </summary>
    public static Outfit OutfitOf(BodyKind kind, int color) => kind switch
    {
        BodyKind._APRON01 when color == 0 => Outfit.Kelu,
        BodyKind._APRON01 => Apron(color, Print.Dots),
        BodyKind._APRON02 => Apron(color, Print.Stripes),
        BodyKind._APRON03 => Apron(color, Print.Checks),
        BodyKind._HALLOWEEN => new(Witch, new(Pumpkin, Print.Stars, Witch), KeluApron, Witch, KeluShoe),
        BodyKind._CHRISTMAS => new(Scarlet, new(Linen, Print.Stars, Brass), Holly, Holly, Cocoa),
        BodyKind._NEWYEAR => new(new(Scarlet, Print.Flowers, Linen), new(Linen, Print.Checks, Brass), Brass, Scarlet, Scarlet),
        BodyKind._VALENTINE => new(Sauce, new(Blossom, Print.Hearts, Candy), Candy, Candy, Sauce),
        BodyKind._SPRING => new(Mint, new(Linen, Print.Flowers, Rose), Rose, Sunshine, Rose),
        BodyKind._MOTHERS_DAY => new(Rose, new(Linen, Print.Flowers, Cherry), Cherry, Pea, Cherry),
        BodyKind._FATHERS_DAY => new(new(Sky, Print.Stripes, Linen), Navy, Sunshine, Sunshine, Cocoa),
        BodyKind._SUMMER_FESTIVAL => new(new(Navy, Print.Stars, Sunshine), new(Sky, Print.Dots, Linen), Scarlet, Scarlet, Wood),
        BodyKind._AMAZON_T => Dress(Sunshine, Linen, Trimmings.Strawberry) with { Legs = Navy, Shoe = Sky },
        BodyKind._DOJYO => Dress(Linen, PanInside, Trimmings.Wrap) with { Collar = SteelShade, Shoe = KeluSkin, Sole = Wood },
        _ => Costume(kind, DyeOf(SECRET_ITEM_CATEGORY.KELUISHOU_02, Array.IndexOf(Costumes, kind), color)),
    };

    /// <summary>The colour that a costume or a hair ornament has in one of its colours.</summary>
    public static Color DyeOf(SECRET_ITEM_CATEGORY category, int type, int color) =>
        Dyes[MENU_SelectToolColor_Tbl.GetColorNumberFromIndex(category, type, color)];

    /// <summary>The three hoods are plain, dotted and striped.</summary>
    public static Texture HoodPicture(string name, HeadKind kind, int color)
    {
        // One number picks both colours: 2 gives the light blue cloth with a Navy rim. The rim's
        // colour is used again, lightened, for the print.
        var (cloth, rim) = HoodColors[color];
        // The hood's number is added to Print.Plain, so the hoods' numbers and the order of the
        // prints must stay in step: 0 gives Plain, 1 the print after it.
        return CreamHat.Picture(name, new Cloth(cloth, Print.Plain + (int)kind, rim.Lighter(0.35f)), rim);
    }

    /// <summary>
    /// Kinds that are not listed, _ZUKIN01 among them, give Headwear.Cream. No colour number is
    /// taken here, so hoods get theirs through HoodPicture instead.
    /// </summary>
    public static Headwear HeadwearOf(HeadKind kind) => kind switch
    {
        HeadKind._HALLOWEEN => Headwear.Halloween,
        HeadKind._CHRISTMAS => Headwear.Christmas,
        HeadKind._NEWYEAR => Headwear.NewYear,
        HeadKind._VALENTINE => Headwear.Valentine,
        HeadKind._SPRING => Headwear.Spring,
        HeadKind._MOTHERS_DAY => Headwear.MothersDay,
        HeadKind._MINZOKU => Headwear.Folk,
        HeadKind._KIMONO => Headwear.Kimono,
        HeadKind._PATISSIERE => Headwear.Patissiere,
        HeadKind._CHINA => Headwear.China,
        HeadKind._CHEERLEADER => Headwear.Cheerleader,
        HeadKind._FATHERS_DAY => Headwear.FathersDay,
        HeadKind._SUMMER_FESTIVAL => Headwear.SummerFestival,
        _ => Headwear.Cream,
    };

    static Outfit Apron(int color, Print print)
    {
        var (dress, apron, accent) = ApronColors[color];
        // Converted to SlabColors only to ask whether the apron is pale. A pale one is printed in
        // a lighter tint of the dress, any other in Linen, which keeps the print apart from its
        // ground.
        bool isPale = ((SlabColors)apron).IsPale;
        return new(dress, new(apron, print, isPale ? dress.Lighter(0.4f) : Linen), apron, accent, accent);
    }

    /// <summary>
    /// Where the dye goes depends on the kind: it is the main cloth for most, but _PATISSIERE stays
    /// Linen and takes it as trim and collar. Each "with" replaces only the parts it names, and the
    /// rest keep what Dress gave them. _ALOHA has no line of its own and gets the last one.
    /// </summary>
    static Outfit Costume(BodyKind kind, Color dye) => kind switch
    {
        BodyKind._MINZOKU => Dress(dye, Sunshine, Trimmings.Bodice) with { Pocket = Linen, Shoe = Cocoa },
        BodyKind._KIMONO => Dress(new(dye, Print.Flowers, Linen), Brass, Trimmings.Wrap) with { Shoe = Linen, Sole = Scarlet },
        BodyKind._PATISSIERE => Dress(Linen, dye, Trimmings.DoubleButtons) with { Collar = dye, Legs = PanInside },
        BodyKind._CHINA =>
            Dress(new(dye, Print.Flowers, dye.Lighter(0.3f)), Brass, Trimmings.Knots) with { Collar = Brass, Shoe = dye },
        BodyKind._CHEERLEADER => Dress(dye, Sunshine, Trimmings.TeamStar) with { Shoe = Linen, Sole = dye },
        _ => Dress(new(dye, Print.Flowers, Butter), Wood, Trimmings.OpenCollar) with { Legs = Dough },
    };

    /// <summary>An outfit without an apron.</summary>
    static Outfit Dress(Cloth cloth, Color trim, Action<Painter, Outfit> details) => new(cloth, cloth.Ground, trim, trim, trim)
    {
        Details = details,
    };
}
