/*
 * Holds one developer's rows: page 4 leads to pages 12 and 13, and the pages under it lead back by
 * that number.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Fenk
{
    public static readonly DEBUG_MENU_TBL[] Top = [Page("テスト", 12), Page("000～", 13), Gap, Page("もどる", 1), Gap];

    public static readonly DEBUG_MENU_TBL[] Fenk00 =
    [
        Start("食べるタッチ版", "taskTest_Fenk_FoodEat"),
        Start("テスト", "taskTest_Fenk"),
        Start("テスト:Prefab", "taskTestFenk_Prefab"),
        Gap, Page("もどる", 4), Gap,
    ];

    /// <summary>
    /// Page 13. The game's number is read from the scene, so "MG002_Ageru" gives 2.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Fenk01 =
    [
        Start("002 あげる", "MG002_Ageru"),
        Start("121 ひきにく", "MG121_Hikiniku"),
        Gap, Page("もどる", 4), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] MGMulti000 = [Page("もどる", 4), Gap];
}
