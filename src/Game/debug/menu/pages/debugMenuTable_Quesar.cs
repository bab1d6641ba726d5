/*
 * Holds one developer's rows, with page 35 as the way in and as the target of the ways back. The
 * Page rows refer to indexes in debugMenuTable.DebugTbl, not to the names of the arrays, and the
 * two differ here: the row "MG620～" opens page 45, which is MG610, and "MG640～" opens page 46,
 * which is MG620.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Quesar
{
    public static readonly DEBUG_MENU_TBL[] Top =
    [
        Page("テスト", 0), Page("MG000", 39), Page("MG600～", 40), Page("MG620～", 45), Page("MG640～", 46), Page("もどる", 1), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] TEST = [Page("もどる", 35), Gap];

    /// <summary>
    /// Page 39. Its games lie between 65 and 359, so they follow the chosen play mode; the games on
    /// the pages below are above 599 and start as challenges.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG000 =
    [
        Page("テスト", 0),
        Start("065 すしめし", "MG065_Sumeshi"),
        Start("142 ワインオープナー", "MG142_WineOpener"),
        Start("278 つつむ", "MG278_Wrap"),
        Start("357 きざむ", "MG357_Kizamu"),
        Start("359 こおりをくだく", "MG359_CrushIce"),
        Page("もどる", 35), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] MG600 =
    [
        Page("テスト", 0),
        Start("602 ハンバーガーショップ", "MG602_HamburgerShop"),
        Start("610 フラワーボックス", "MG610_Candy"),
        Start("614 おかしをまもれ", "MG614_DifenceCandy"),
        Start("616 おつりをわたそう", "MG616_PassTheChange"),
        Page("もどる", 35), Gap,
    ];

    /// <summary>
    /// Page 45, with games 621 to 637 in spite of the field's name.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG610 =
    [
        Page("テスト", 0),
        Start("621 いちごのしゅうかく", "MG621_Harvest"),
        Start("623 はなび", "MG623_Fireworks"),
        Start("626 かんじ", "MG626_Kanji"),
        Start("628 とりのごはん", "MG628_FeedBird"),
        Start("637 ケーキやさん", "MG637_TakeCake"),
        Page("もどる", 35), Gap,
    ];

    /// <summary>
    /// Page 46, with games 640 to 666. Row 7, "MG660_Virus", starts the second column.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG620 =
    [
        Page("テスト", 0),
        Start("640 つりあい", "MG640_Balance"),
        Start("651 エッグハント", "MG651_EggHunt"),
        Start("654 リサイクル", "MG654_RecycleBox"),
        Start("655 きんぎょすくい", "MG655_FishScooping"),
        Start("656 リスのおせわ", "MG656_RisuNoOsewa"),
        Start("658 あとだしじゃんけん", "MG658_AtodashiJanken"),
        Start("660 ウイルス", "MG660_Virus"),
        Start("664 おさんぽ", "MG664_Walk"),
        Start("666 くるまづくり", "MG666_MakeCar"),
        Page("もどる", 35), Gap,
    ];

    /// <summary>
    /// Page 47.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG630 = [Page("テスト", 0), Page("もどる", 35), Gap];

    /// <summary>
    /// Page 48.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG640 = [Page("テスト", 0), Page("もどる", 35), Gap];
}
