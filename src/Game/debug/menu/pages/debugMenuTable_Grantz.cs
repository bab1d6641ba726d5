/*
 * Holds one developer's rows, with page 33 as the way in and the pages of games sorted by number.
 * The numbers in Page rows are indexes into debugMenuTable.DebugTbl, so they have to change
 * together with that table. The scene names matter beyond loading: the three digits after "MG"
 * become the game's number.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Grantz
{
    public static readonly DEBUG_MENU_TBL[] Top =
    [
        Page("テスト", 0), Gap, Page("MG000", 37), Page("MG600", 38), Page("MG610", 41), Page("MG620", 42),
        Page("MG630", 43), Page("MG640～", 44), Gap, Page("もどる", 1), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] TEST = [Page("もどる", 33), Gap];

    /// <summary>
    /// Page 37. These numbers are at most 599, so the games follow the play mode chosen in the
    /// menu.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG000 =
    [
        Start("031 さかなをおろす", "MG031_CutFish"),
        Start("108 すりこむ", "MG108_Surikomu"),
        Start("305 ふりだす", "MG305_PutOut"),
        Start("384 へたをとる", "MG384_CutStem"),
        Gap, Page("もどる", 33), Gap,
    ];

    /// <summary>
    /// Page 38. From here on the numbers are above 599: PrepareGame sets challenge mode and returns
    /// before it comes to the dojo's doors.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG600 =
    [
        Start("606 ジュースショップ", "MG606_JuiceShop"),
        Start("609 けいさん", "MG609_Calc"),
        Gap, Page("もどる", 33), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] MG610 =
    [
        Start("611 ことばビスケット", "MG611_Vocablary"),
        Start("613 ねこのごはん", "MG613_FeedCat"),
        Start("615 アイスショップ", "MG615_IcecreamShop"),
        Gap, Page("もどる", 33), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] MG620 =
    [
        Start("622 バナナ", "MG622_Banana"),
        Start("624 パイナップル", "MG624_Pineapple"),
        Gap, Page("もどる", 33), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] MG630 =
    [
        Start("631 クリスマスのひよこ", "MG631_RoundBirds"),
        Start("635 かごでキャッチ", "MG635_BasketCatch"),
        Start("636 おとどけもの", "MG636_ScrollDeliver"),
        Start("638 しんけいすいじゃく", "MG638_Concentration"),
        Gap, Page("もどる", 33), Gap,
    ];

    /// <summary>
    /// Page 44, which runs on to game 667. Row 7, "MG665_Planetarium", starts the second column.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG640 =
    [
        Start("646 はこづめ", "MG646_PackinBox"),
        Start("649 やさいのしわけ", "MG649_SortVege"),
        Start("652 いくつかな", "MG652_HowMany"),
        Start("653 はなをうえよう", "MG653_PlantFlower"),
        Start("657 ちいさいすうじ", "MG657_SmallNumTouch"),
        Start("659 おそうじ", "MG659_Cleaning"),
        Start("662_マカロンを作ろう", "MG662_Macaroon"),
        Start("665 プラネタリウム", "MG665_Planetarium"),
        Start("667 カップケーキ", "MG667_CupCake"),
        Gap, Page("もどる", 33), Gap,
    ];
}
