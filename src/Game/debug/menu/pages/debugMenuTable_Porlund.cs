/*
 * Holds one developer's rows, with page 9 as the way in. The pages below have two ways up: 9 for
 * this developer's first page and 1 for the list of developers. One of them holds "MGMulti_"
 * scenes, which keluDBMenu.SceneOf swaps for other scenes before the start.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Porlund
{
    public static readonly DEBUG_MENU_TBL[] Top =
    [
        Page("テスト", 10), Page("MG000～", 11), Page("MG200～", 24), Page("マルチ000～", 20), Page("もどる", 1),
    ];

    public static readonly DEBUG_MENU_TBL[] Test =
    [
        Start("テスト", "taskTest_Porlund"),
        Page("もどる", 9), Page("トップ", 1),
    ];

    public static readonly DEBUG_MENU_TBL[] MG00 =
    [
        Start("MG006_いれる", "MG006_PutInBowl"),
        Start("MG012_こねる", "MG012_Knead"),
        Start("MG015_レタスをちぎる", "MG015_TakeLettuce"),
        Start("MG025_みじんぎり", "MG025_SupereChop"),
        Start("MG026_かわむき", "MG026_Peeler"),
        Start("MG039_スライサー", "MG039_Slicer"),
        Start("MG042_すじをきる", "MG042_CutSinew"),
        Start("MG043_たたく", "MG043_Slap"),
        Start("MG044_かんづめをあける", "MG044_CanOpen"),
        Start("MG058_めをとる", "MG058_PickBud"),
        Start("MG160_やさいをきる", "MG160_Vegetables"),
        Page("もどる", 9), Page("トップ", 1),
    ];

    /// <summary>
    /// Page 20. SceneOf keeps the part from the last underscore and takes the first scene of
    /// keluGameFunc.Scenes that ends with it: "MGMulti_012_Knead" is looked up by "_Knead". The
    /// number in the middle has no say, and a name without a match throws. The button still shows
    /// the name written here.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] MGMulti000 =
    [
        Start("マルチ014_こねる", "MGMulti_012_Knead"),
        Start("マルチ014_きりわける", "MGMulti_014_DivideCut"),
        Start("マルチ015_レタスをちぎる", "MGMulti_015_TakeLettuce"),
        Start("マルチ025_みじんぎり", "MGMulti_025_SupereChop"),
        Start("マルチ026_かわむき", "MGMulti_026_Peeler"),
        Start("マルチ043_たたく", "MGMulti_043_Slap"),
        Start("マルチ044_かんづめをあける", "MGMulti_044_CanOpen"),
        Start("マルチ267_ポテトカッター", "MGMulti_267_PotatoCutter"),
        Page("もどる", 9), Page("トップ", 1),
    ];

    public static readonly DEBUG_MENU_TBL[] MG01 =
    [
        Start("MG202_トッピング", "MG202_TearLeaf"),
        Start("MG233_ロールキャベツ", "MG233_MakeCabbageRoll"),
        Start("MG267_ポテトカッター", "MG267_PotatoCutter"),
        Page("もどる", 9), Page("トップ", 1),
    ];
}
