/*
 * Holds one developer's rows, with page 8 as the way in and as the target of the ways back. The
 * game pages 19, 26 and 28 go up by game number, and their place in debugMenuTable.DebugTbl is
 * what the Page rows refer to. Titles are for reading; the scene name decides what is loaded and
 * which game number is set.
 */
using static Kelu.Game.DEBUG_MENU_TBL;

namespace Kelu.Game;

public static class debugMenuTable_Morvane
{
    public static readonly DEBUG_MENU_TBL[] Top =
    [
        Page("テスト", 18), Page("000～", 19), Page("100～", 26), Page("200～", 28), Page("マルチ000～", 21),
        Start("ウェブひょうじ", "Menu_WebDisp"),
        Gap, Page("もどる", 1), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] Morvane00 = [Gap, Page("もどる", 8), Gap];

    /// <summary>
    /// Page 19. The number comes from the scene, so the first row plays game 3, from "MG003_Saute".
    /// Thirteen games put the way back in row 13, the foot of the second column.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Morvane01 =
    [
        Start("000 いためる", "MG003_Saute"),
        Start("001 やく", "MG001_Burn"),
        Start("004 にる", "MG004_Boil"),
        Start("007 つぶす", "MG007_Mash"),
        Start("020 にこむ", "MG020_Boil2"),
        Start("024 ミキサー", "MG024_MultiBlender"),
        Start("030 すみびやき", "MG030_CharcoalMaker"),
        Start("032 アクをとる", "MG032_Aku"),
        Start("049 フライパンをふる", "MG049_Saute2"),
        Start("059 はかっていれる", "MG059_HakatteIreru"),
        Start("071 ゆでる", "MG071_Boil_CountDown"),
        Start("090 パンケーキをやく", "MG090_BurnPanCake"),
        Start("093 くしにさす", "MG093_SkewerIngred_3"),
        Page("もどる", 8), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] MorvaneMGMulti00 = [Gap, Page("もどる", 8), Gap];

    /// <summary>
    /// Page 26. The way back is the last row here, so no empty button follows it.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Morvane02 =
    [
        Start("102 うろこをとる", "MG102_TakeScales"),
        Start("113 おんどちょうせつ", "MG113_TemperatureControl"),
        Start("114 のせる", "MG114_AutoEggMaker"),
        Start("115 ぬる", "MG115_PaintPaste"),
        Start("118 れいぞうこ", "MG118_PutFridge"),
        Start("123 ホットドッグ", "MG123_HotDog"),
        Start("131 ふくろをふる", "MG131_ShakeShaker"),
        Start("139 クレープをやく", "MG139_BakeCrepe"),
        Start("146 ピザをのばす", "MG146_StretchPizza"),
        Start("171 ゆきり", "MG171_YuderuIppatu"),
        Gap, Page("もどる", 8),
    ];

    /// <summary>
    /// Page 28. It covers games from 216 up to 389, the number that "MG389_Kirikabu" gives.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Morvane03 =
    [
        Start("216 かまにいれる", "MG216_PutInKama"),
        Start("230 オムレツ", "MG230_Omelette"),
        Start("246 パスタのかたち", "MG246_FormDough"),
        Start("295 よこにクリーム", "MG295_SpreadCreamSide"),
        Start("302 さくらんぼとり", "MG302_PickCherry"),
        Start("306 ソーセージをきる", "MG306_CutSausage"),
        Start("326 ぼうにまく", "MG326_RollInStick"),
        Start("353 ぎゅうにゅうびん", "MG353_OpenMilkBottle"),
        Start("380 きりかぶ つくる", "MG389_Kirikabu"),
        Gap, Page("もどる", 8),
    ];
}
