/*
 * Joins the developers' page arrays into one table, in which a page's number is its index.
 * keluDBMenu asks GetDebugTbl for a page when it builds the buttons, and again when one is
 * touched, with the button's name as the row index. Moving an entry of DebugTbl therefore
 * redirects the Page rows that carry its number, here and in the developers' classes, and
 * reordering rows moves buttons, which stand seven to a column.
 */
using static Kelu.Game.DEBUG_MENU_TBL;
using Dulo = Kelu.Game.debugMenuTable_Dulo;
using Fenk = Kelu.Game.debugMenuTable_Fenk;
using Grantz = Kelu.Game.debugMenuTable_Grantz;
using Heslip = Kelu.Game.debugMenuTable_Heslip;
using Morvane = Kelu.Game.debugMenuTable_Morvane;
using Porlund = Kelu.Game.debugMenuTable_Porlund;
using Quesar = Kelu.Game.debugMenuTable_Quesar;
using Qv = Kelu.Game.debugMenuTable_Qv;

namespace Kelu.Game;

/// <summary>The pages of the debug menu. Every developer has some, for the scenes that this developer looks after.</summary>
public static class debugMenuTable
{
    /// <summary>The page that lists the developers.</summary>
    public const int DeveloperPage = 1;

    /// <summary>
    /// Page 0. The four gaps fill rows 3 to 6, so that row 7 starts the second column. This array,
    /// Prog, View and None must stand above DebugTbl: static fields are initialised in the order of
    /// the text, and DebugTbl would otherwise take in null.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Top =
    [
        Page("たんとう", DeveloperPage), Page("ビューア", 2),
        Start("レシピメニュー", "Menu_Combi"),
        Gap, Gap, Gap, Gap,
        Start("トップメニュー", "Menu_TopMenu2"),
        Start("タイトル", "Menu_Title"),
        Gap,
    ];

    /// <summary>
    /// Page 1. A row's index also picks its colour. The NONE row can't be touched, so its page
    /// number 6 isn't followed.
    /// </summary>
    public static readonly DEBUG_MENU_TBL[] Prog =
    [
        Page("Qv", 3), Page("Fenk", 4), Page("Heslip", 7), Page("Morvane", 8), Page("Porlund", 9), Page("Grantz", 33),
        Page("Quesar", 35), Page("Dulo", 5), new(eDEBUG_MENU_CHANGE.NONE, "Tavrin", "", 6), Gap, Page("もどる", 0), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] View =
    [
        Start("完成図ビュアー", "taskTest_Fenk_RecipeFood"),
        Start("ケルビュアー", "taskTest_Fenk_KeluViewer"),
        Start("MGリザルト", "MG_MiniGameResult"),
        Start("MGビューア", "keluDB_MG_Viewer"),
        Start("レシピビューア", "keluDB_RecipesViewer"),
        Start("Tipsビューア", "keluDB_TipsViewer"),
        Page("もどる", 0), Gap,
    ];

    public static readonly DEBUG_MENU_TBL[] None = [Gap];

    /// <summary>By page number, five to a line. Page 6 was kept for a developer who has no pages yet.</summary>
    public static readonly DEBUG_MENU_TBL[]?[] DebugTbl =
    [
        Top, Prog, View, Qv.Top, Fenk.Top,
        Dulo.Top, null, Heslip.Top, Morvane.Top, Porlund.Top,
        Porlund.Test, Porlund.MG00, Fenk.Fenk00, Fenk.Fenk01, Qv.Qv00,
        Qv.Qv01, Heslip.Test, Heslip.MG00, Morvane.Morvane00, Morvane.Morvane01,
        Porlund.MGMulti000, Morvane.MorvaneMGMulti00, Heslip.MGMulti000, Fenk.MGMulti000, Porlund.MG01,
        Heslip.MG100, Morvane.Morvane02, Heslip.MG050, Morvane.Morvane03, Heslip.MG200,
        Heslip.MG300, Dulo.Test, Dulo.MG000, Grantz.Top, Grantz.TEST,
        Quesar.Top, Quesar.TEST, Grantz.MG000, Grantz.MG600, Quesar.MG000,
        Quesar.MG600, Grantz.MG610, Grantz.MG620, Grantz.MG630, Grantz.MG640,
        Quesar.MG610, Quesar.MG620, Quesar.MG630, Quesar.MG640, None,
    ];

    /// <summary>
    /// A page that is null gives None; a number outside 0 to 49 throws.
    /// </summary>
    public static DEBUG_MENU_TBL[] GetDebugTbl(int iTblIndex) => DebugTbl[iTblIndex] ?? None;
}
