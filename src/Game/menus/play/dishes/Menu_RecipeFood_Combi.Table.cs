/*
 * Looks up how two recipes go together in a text table and turns the answer into what is needed to
 * serve them. Load_CombiTableFile comes first, then Make_CombiTable, which splits the text into
 * lines. Get_CombiTable writes a pair's placement, patterns and verdict into the COMBI_DATA, and
 * Get_CombiLoadData reads them from there. The text and the data are static, and
 * Release_CombiTableFile gives them up.
 */
using static Kelu.Game.eCOMBI_POS;

namespace Kelu.Game;

// The table has a line for each recipe, with a cell for every recipe of a higher number: a letter, two patterns and a verdict.
public sealed partial class Menu_RecipeFood_Combi
{
    public const int COMBI_SIZE_ONE = 4;

    internal const string TablePath = _Fenk_Folder.MENU_COMBI + "Combi_RecipeData";
    /// <summary>
    /// Stands in when a line is too short for the cell or the letter is unknown: placement D,
    /// patterns 0 and 0, verdict 3.
    /// </summary>
    const string PlainCell = "D003";
    const string AlreadyHeld = "二重登録です。";

    /// <summary>In the order of <see cref="eCOMBI_POS"/>.</summary>
    const string Letters = "DEUVWSH";

    static string? s_compTextAsset;
    static COMBI_DATA? s_clsCombiData;

    /// <summary>There is one table at a time: null while another user holds it.</summary>
    public static string? Load_CombiTableFile()
    {
        // A failed load leaves the field null, so a later call may try again.
        if (s_compTextAsset != null)
        {
            qzDebug.Warning(AlreadyHeld);
            return null;
        }
        s_compTextAsset = qzFileIO.Load<string>(TablePath);
        if (s_compTextAsset == null) qzDebug.Warning("組み合わせテーブルが見つかりません！");
        return s_compTextAsset;
    }

    public static COMBI_DATA? Make_CombiTable()
    {
        if (s_clsCombiData != null)
        {
            qzDebug.Warning(AlreadyHeld);
            return null;
        }
        s_clsCombiData = new();
        using var reader = new StringReader(s_compTextAsset ?? "");
        while (reader.ReadLine() is { } line) s_clsCombiData.m_listStringData.Add(line);
        return s_clsCombiData;
    }

    /// <summary>
    /// Lookups read only the COMBI_DATA they are given, so one that a caller still holds goes on
    /// working after this.
    /// </summary>
    public static void Release_CombiTableFile() => (s_clsCombiData, s_compTextAsset) = (null, qzFileIO.Release(s_compTextAsset));

    /// <summary>
    /// Looks up a pair, given in either order. For a single recipe the patterns and the verdict stay as they were.
    /// </summary>
    public static void Get_CombiTable(COMBI_DATA clsCombiData, RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01)
    {
        (clsCombiData.m_eRecipeNo_00, clsCombiData.m_eRecipeNo_01, clsCombiData.m_ePos) = (eRecipeNo00, eRecipeNo01, NONE);
        if (eRecipeNo00 == RECIPE_NO_DEF.NONE || eRecipeNo01 == RECIPE_NO_DEF.NONE) return;
        if (eRecipeNo00 == eRecipeNo01)
        {
            qzDebug.Warning($"同じレシピ番号はダメです。{eRecipeNo00}:{eRecipeNo01}");
            return;
        }
        var (lower, higher) = eRecipeNo00 < eRecipeNo01 ? (eRecipeNo00, eRecipeNo01) : (eRecipeNo01, eRecipeNo00);
        (clsCombiData.m_eRecipeNo_00, clsCombiData.m_eRecipeNo_01) = (lower, higher);
        // Recipes count from 1 and lines from 0, and a line begins with the cell for the next
        // recipe. For 5 and 3, the line has index 2 and the cell starts at 4 * (5 - 3 - 1) = 4.
        string line = clsCombiData.m_listStringData.ElementAtOrDefault((int)lower - 1) ?? "";
        int start = COMBI_SIZE_ONE * (higher - lower - 1);
        ReadCell(clsCombiData, start + COMBI_SIZE_ONE <= line.Length ? line.Substring(start, COMBI_SIZE_ONE) : PlainCell);
    }

    public static COMBI_LOAD_DATA Get_CombiLoadData(COMBI_DATA clsCombiData)
    {
        var placement = clsCombiData.m_ePos;
        // With NONE the patterns may still be those of an earlier pair, so they count as 0.
        var (down, up) = (
            (clsCombiData.m_eRecipeNo_00, placement == NONE ? 0 : clsCombiData.m_iPatNo_00),
            (clsCombiData.m_eRecipeNo_01, placement == NONE ? 0 : clsCombiData.m_iPatNo_01));
        // For these placements the recipe of the higher number goes below.
        if (placement is U or V or W) (down, up) = (up, down);
        var load = new COMBI_LOAD_DATA
        {
            m_bDown_Up = placement is U or V,
            m_bUseLocator = placement is E or V,
            m_bUp_Base00 = placement == W,
            m_bSpecial = placement == S,
            m_bHakken = placement == H,
            m_eResult = placement == NONE ? RESULT_BROM.GOOD : clsCombiData.m_eResult,
        };
        ((load.m_eRecipe_Down, load.m_iPatNo_Down), (load.m_eRecipe_Up, load.m_iPatNo_Up)) = (down, up);
        // The two patterns are the digits of the new recipe's number: 1 and 2 give 12.
        if (load.m_bHakken) load.m_eHakkenRecipeNo = Chg_RecipeNo.GetRecipeEnumNo(10 * load.m_iPatNo_Down + load.m_iPatNo_Up);
        return load;
    }

    static void ReadCell(COMBI_DATA data, string cell)
    {
        if (!Letters.Contains(cell[0]))
        {
            qzDebug.Warning($"まだ対応できていないコードです。{cell[0]}");
            cell = PlainCell;
        }
        // The enum must keep the order of Letters, beginning with D: E has index 1 and becomes D +
        // 1.
        data.m_ePos = D + Letters.IndexOf(cell[0]);
        (data.m_iPatNo_00, data.m_iPatNo_01) = data.m_ePos == S ? (0, 0) : (Digit(1), Digit(2));
        // S and H count as GOOD whatever their last character is.
        data.m_eResult = data.m_ePos is S or H ? RESULT_BROM.GOOD : (RESULT_BROM)Digit(3);

        int Digit(int place) => qzSystem.GetStringToNo(cell.Substring(place, 1));
    }
}
