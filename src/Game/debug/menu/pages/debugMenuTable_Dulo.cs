/*
 * Holds one developer's rows: page 5 leads to pages 31 and 32, which lead back to it by number.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Dulo
{
    public static readonly DEBUG_MENU_TBL[] Top = [Page("メニュー", 31), Page("000～", 32), Gap, Page("もどる", 1), Gap];

    public static readonly DEBUG_MENU_TBL[] Test =
    [
        Start("スライドパズル", "Menu_PicsPuzzle"),
        Start("ダイニングデザイン", "Menu_GochiRoom"),
        Gap, Page("もどる", 5), Gap,
    ];

    /// <summary>
    /// Page 32. Game 184 follows the chosen play mode; 612, 661 and 663 lie above 599 and are
    /// started as challenges.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MG000 =
    [
        Start("184 ふるい", "MG184_shifter"),
        Start("612 すいそう", "MG612_Aquarium"),
        Start("661 とけい", "MG661_Clock"),
        Start("663 ホットケーキ", "MG663_Hotcake"),
        Gap, Page("もどる", 5), Gap,
    ];
}
