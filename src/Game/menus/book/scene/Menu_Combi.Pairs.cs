using static Kelu.Game.keluRecipeTbl;

namespace Kelu.Game;

// The steps ("koutei") of a main and a side recipe that are cooked together.
public sealed partial class Menu_Combi
{
    const int KeyStep = 1;

    /// <summary>Rewrites the table of the recipe COMBI: the main recipe's key steps in its own order, then the side's.</summary>
    public static void MakeRecipeKoutei(
        RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01, bool bHakken, RECIPE_NO_DEF eRecipeNo_Hakken)
    {
        var (main, side, pair) = (GetRecipeTbl(eRecipeNo00)!, GetRecipeTbl(eRecipeNo01)!, GetRecipeTbl(RECIPE_NO_DEF.COMBI)!);
        var picked = new List<RECIPE_TBL>();
        foreach (var step in StepsOf(main, KeyStep))
            if (getKouteiTbl(step, main, side, KeyStep, picked) is { } own) picked.Add(own);

        var steps =
            picked.OrderBy(step => Array.IndexOf(main, step)).Concat(StepsOf(side, KeyStep)).Take(pair.Length - 1).ToList();
        ClearRecipeTbl_Combie();
        for (int i = 0; i < steps.Count; i++)
        {
            CopyRecipeTbl(pair, i, steps[i]);
            if (pair[i].m_eItemIn_MG != RECIPE_IN_DEF.NONE) pair[i].m_eItemIn_MG = RECIPE_IN_DEF.TIM00 + i;
        }
        LayOutTools(pair, [.. ToolsOf(main, side, sharingAllowed: true), .. ToolsOf(side, main, sharingAllowed: false)]);
    }

    static IEnumerable<RECIPE_TBL> StepsOf(RECIPE_TBL[] table, int priority) =>
        table.SkipLast(1).Where(step => step.m_cCombiPri == priority);

    /// <summary>
    /// The step itself unless the side recipe brings it too; then the first substitute that is still free, if any.
    /// </summary>
    static RECIPE_TBL? getKouteiTbl(RECIPE_TBL step, RECIPE_TBL[] main, RECIPE_TBL[] side, int cCombiPri, List<RECIPE_TBL> picked)
    {
        var twin = Array.Find(side, other => other.m_eGameNo == step.m_eGameNo && other.m_sGameParaNo == step.m_sGameParaNo);
        if (twin is not { m_cCombiPri: KeyStep } && !picked.Contains(step)) return step;
        return StepsOf(main, cCombiPri + 1).Select(substitute => getKouteiTbl(substitute, main, side, cCombiPri + 1, picked))
            .FirstOrDefault(found => found != null);
    }

    /// <summary>The steps whose utensils have their spot on the table to themselves.</summary>
    static IEnumerable<RECIPE_TBL> ToolsOf(RECIPE_TBL[] own, RECIPE_TBL[] other, bool sharingAllowed) => own.SkipLast(1)
        .TakeWhile(step => step.m_eGameNo != GAME_NO_DEF.NONE && step.m_eItemIn_Tool != RECIPE_IN_DEF.NONE)
        .Where((step, index) =>
            CheckToolLoc(own, step, index, false) == -1 && CheckToolLoc(other, step, -1, sharingAllowed) == -1);

    static void LayOutTools(RECIPE_TBL[] pair, List<RECIPE_TBL> tools)
    {
        if (tools.Count > pair.Length) qzDebug.Warning("テーブル数が多いです。");
        for (int i = 0; i < pair.Length; i++)
        {
            (pair[i].m_strItem_Tool, pair[i].m_eItemIn_Tool, pair[i].m_eItemLc_Tool) = i < tools.Count
                ? (tools[i].m_strItem_Tool, RECIPE_IN_DEF.TIM00, tools[i].m_eItemLc_Tool)
                : (RECIPE_TBL.NoModel, RECIPE_IN_DEF.NONE, RECIPE_LC_MG_DEF.NONE);
        }
    }

    void makeRecipeKoutei(RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01)
    {
        Menu_RecipeFood_Combi.Get_CombiTable(m_clsCombiData, eRecipeNo00, eRecipeNo01);
        m_clsCombiLoad = Menu_RecipeFood_Combi.Get_CombiLoadData(m_clsCombiData);
        MakeRecipeKoutei(eRecipeNo00, eRecipeNo01, false, RECIPE_NO_DEF.NONE);
    }
}
