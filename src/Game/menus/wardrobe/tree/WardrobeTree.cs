/*
 * Builds the tree that the wardrobe's screen walks down, from the innermost icons outwards. Build
 * makes the four kinds and BuildWhole the top level over them; Deeper wraps icons into a level
 * with an icon of its own, and Item gives an icon its panel and colour data. Levels and items hang
 * side by side under one parent, so the tree itself lives only in the p_CallSubKindData
 * references. An icon is known by its place in p_IconTbl, which the player's way records, so
 * inserting or moving one shifts what such numbers mean.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using static Kelu.Game.SELECT_TOOL_COLOR_OPEN_KIND;
using Level = Kelu.Game.MENU_SelectToolColor_OneKindData;

namespace Kelu.Game;

/// <summary>
/// Builds the wardrobe's tree of kinds. The store leads to its goods by their places in it: hats after the hoods, ornaments after
/// the icon that takes them off, and costumes from the first place of their level on.
/// </summary>
static class WardrobeTree
{
    /// <summary>
    /// These count types, numbered from 0. SoldOrnaments includes type 0, which takes ornaments
    /// off: types 1 to 6 are sold, and type 7, added after them, comes with the login.
    /// </summary>
    const int Utensils = 6, KitchenParts = 3, Hoods = 3, Hats = 5, Aprons = 3, Costumes = 6, SoldOrnaments = 7, Jewels = 6;
    const int Seasons = 8, TShirt = 1;

    /// <summary>The top level of a tree whose panels wait to be copied.</summary>
    public static Level Template =>
        SceneObject.Template(() => BuildWhole(new("Kinds")).Object.Parent!).Child("Wardrobe")!.Get<Level>()!;

    /// <summary>The top level. A kind that holds a single item leads straight to its colours.</summary>
    static Level BuildWhole(SceneObject parent)
    {
        (SECRET_ITEM_CATEGORY, int, int?)[] examples = [(KELUISHOU_BODY, 0, 0), (TOOL, 0, null), (KITCHEN, 0, null), default];
        // The tablet's level has one icon, so CheckKindSelect_Play is false and that icon itself
        // moves up to the top; its example is never used. Zip stops at the shorter list, so a
        // fifth kind without an example would silently be left out.
        return Of(parent, "Wardrobe", [.. Build(parent).Zip(examples, (kind, example) => kind.CheckKindSelect_Play()
            ? new MENU_COLOR_CATEGORY_TBL { p_CallSubKindData = kind, Example = example }
            : kind.p_IconTbl[0])]);
    }

    /// <summary>The levels that the icons of the top level open: clothes, utensils, kitchen and tablet.</summary>
    public static Level[] Build(SceneObject parent) =>
    [
        Of(parent, "Clothes",
            Deeper(parent, "Head", (KELUISHOU_HEAD, 1, 1),
            [
                Deeper(parent, "Hoods", (KELUISHOU_HEAD, 0, 0), Items(parent, KELUISHOU_HEAD, Hoods, PRESENT)),
                .. Items(parent, KELUISHOU_ACCEHEAD, Hats, ITEM_STORE),
            ]),
            Deeper(parent, "Hair", (KELUISHOU_HAIR, 0, null),
            [
                Item(parent, KELUISHOU_HAIR, 0, PRESENT), Item(parent, EVENT_SEASON_KELUISHOU, 0, PRESENT),
                Deeper(parent, "Ornaments", (KELU_ACCE_KAMIKAZARI, 5, 0),
                [
                    .. Items(parent, KELU_ACCE_KAMIKAZARI, SoldOrnaments, ITEM_STORE),
                    Item(parent, KELU_ACCE_KAMIKAZARI, SoldOrnaments, FB_LOGIN),
                ]),
            ]),
            Deeper(parent, "Body", (KELUISHOU_BODY, 1, 2),
            [
                Deeper(parent, "Aprons", (KELUISHOU_BODY, 0, 0), Items(parent, KELUISHOU_BODY, Aprons, PRESENT)),
                Item(parent, EVENT_SEASON_KELUISHOU, 1, PRESENT),
                Deeper(parent, "Costumes", (KELUISHOU_02, 1, 0), Items(parent, KELUISHOU_02, Costumes, ITEM_STORE)),
            ]),
            Deeper(parent, "Jewels", (KELU_ACCE_NECK, 0, 2),
            [
                Item(parent, KELU_ACCE_EARRING, 0, ITEM_STORE), Item(parent, KELU_ACCE_NECK, 0, ITEM_STORE),
                Item(parent, KELU_ACCE_RING, 0, ITEM_STORE),
            ])),
        Of(parent, "Utensils", [.. Items(parent, TOOL, Utensils, QUEST), .. Items(parent, TOOL_KEY, Utensils, PRESENT)]),
        Of(parent, "Kitchen", Items(parent, KITCHEN, KitchenParts, PRESENT)),
        Of(parent, "Tablet", Item(parent, TABLET, 0, PRESENT)),
    ];

    static Level Of(SceneObject parent, string name, params MENU_COLOR_CATEGORY_TBL[] icons) =>
        parent.AddChild(name).Add(new Level { p_IconTbl = icons });

    /// <summary>
    /// The icon gets a level but no panel, which makes choosing it lead down. Its category is that
    /// of the last icon within, so Head counts as hats, not hoods; an empty list would throw here.
    /// </summary>
    static MENU_COLOR_CATEGORY_TBL Deeper(
        SceneObject parent, string name, (SECRET_ITEM_CATEGORY, int, int?) example, MENU_COLOR_CATEGORY_TBL[] icons) => new()
    {
        Example = example,
        p_CategoryTblNo = icons[^1].p_CategoryTblNo,
        p_CallSubKindData = Of(parent, name, icons),
    };

    static MENU_COLOR_CATEGORY_TBL[] Items(
        SceneObject parent, SECRET_ITEM_CATEGORY category, int types, SELECT_TOOL_COLOR_OPEN_KIND kind) =>
        [.. Enumerable.Range(0, types).Select(type => Item(parent, category, type, kind))];

    static MENU_COLOR_CATEGORY_TBL Item(
        SceneObject parent, SECRET_ITEM_CATEGORY category, int type, SELECT_TOOL_COLOR_OPEN_KIND kind)
    {
        // A category missing from s_CategoryNoTbl would get place -1 here and fail only later, in
        // GetCategoryType. Jewels show colour 1, as their colour 0 is none.
        var icon = new MENU_COLOR_CATEGORY_TBL
        {
            p_CategoryTblNo = Array.IndexOf(Level.s_CategoryNoTbl, category),
            p_CategorySubNo = type,
            Example = IsJewel(category) ? (category, type, 1) : null,
        };
        // The first ornament is none: its icon takes the others off.
        if (category == KELU_ACCE_KAMIKAZARI && type == 0) return icon;

        int colors = ColorsOf(category, type);
        var data = parent.AddChild($"{category}{type}");
        data.Add(new task_ColorChangeOne
        {
            p_ColorNumMax = colors,
            p_StartButtonStopFlag = IsJewel(category),
            p_EventKindStartNo = FirstSeasonOf(category),
            Layout = LayoutOf(category),
        });
        // One entry for each colour, all of the same kind. The length has to match the panel's
        // count, since GetOpenKind answers PRESENT for a colour beyond the end.
        data.Add(new MENU_SelectToolColor_ColorButtonData { p_OpenKindData = [.. Enumerable.Repeat(kind, colors)] });
        (icon.p_ColorChangeOneData, icon.p_ColorButtonData) = (data, data);
        return icon;
    }

    /// <summary>
    /// Kitchen parts have their own colours first and the eight seasons after them. A jewel's six
    /// entries include the none at 0, which leaves five to wear.
    /// </summary>
    static int ColorsOf(SECRET_ITEM_CATEGORY category, int type) => category switch
    {
        KITCHEN => GameSecret_Item.SECRTE_COLOR_MAX_KITCHEN + Seasons,
        EVENT_SEASON_KELUISHOU => type == task_ColorChangeOne.EVENT_ISHOU_SUB_NO_HEAD ? Seasons : Seasons + TShirt,
        _ when IsJewel(category) => Jewels,
        _ => MENU_SelectToolColor_Tbl.GetColorMaxNum(category, type),
    };

    /// <summary>
    /// The colour number at which the seasons begin, or -1 for none, since 0 is a real start: all
    /// event clothes count from there. The kitchen's value must stay equal to the count that
    /// ColorsOf puts before its seasons.
    /// </summary>
    static int FirstSeasonOf(SECRET_ITEM_CATEGORY category) => category switch
    {
        KITCHEN => GameSecret_Item.SECRTE_COLOR_MAX_KITCHEN,
        TABLET => GameSecret_Item.SECRTE_COLOR_MAX_TABLET,
        EVENT_SEASON_KELUISHOU => 0,
        _ => -1,
    };

    /// <summary>
    /// Hoods, aprons, costumes, ornaments and jewels fall through to Wide, as would any new
    /// category.
    /// </summary>
    static ColorButtons LayoutOf(SECRET_ITEM_CATEGORY category) => category switch
    {
        TOOL or TOOL_KEY or KITCHEN => ColorButtons.Chips,
        KELUISHOU_HAIR or KELUISHOU_ACCEHEAD or EVENT_SEASON_KELUISHOU or TABLET => ColorButtons.Large,
        _ => ColorButtons.Wide,
    };

    /// <summary>
    /// Earrings, necklaces and rings have one colour each, so that their panel offers the types, and first none.
    /// </summary>
    static bool IsJewel(SECRET_ITEM_CATEGORY category) => category is KELU_ACCE_EARRING or KELU_ACCE_NECK or KELU_ACCE_RING;
}
