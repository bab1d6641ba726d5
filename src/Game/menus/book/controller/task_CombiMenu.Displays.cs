/*
 * Draws the small displays around pages and card, and removes them again. EntryResult copies a row
 * of stars or hearts under a parent given by the caller and keeps no hold on it. The pair's icons
 * and the difficulty are kept in fields instead, where null means that nothing is shown. Those
 * displays pop or fade in, are sent out, and are destroyed by their release methods, which clear
 * the fields so that they can be made again.
 */
using static Kelu.Game.eCELLFADE_MODE;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

// What the book draws for its pages and its card: stars and hearts, the pair being made, the difficulty.
public sealed partial class task_CombiMenu
{
    /// <summary>
    /// ON and OFF are used as indexes into the star and heart templates, so both arrays must hold
    /// the lit piece first and the unlit one second.
    /// </summary>
    public enum eCM_RESULT_TEX_DEF { ON, OFF, MAX }

    const float RESULE_OFF = 35;
    const float RECIPEICON_MAIN_SCA = 0.7f, RECIPEICON_SUB_SCA = 0.7f;

    static readonly float FRAME_ANIM_CRECIPE = qzSysDef.qzCHG_FPS60(3);
    static readonly Vector3 RECIPEICON_MAIN_POS = new(-160, 244, -3), RECIPEICON_SUB_POS = new(-40, 244, -3);
    static readonly Vector3 BUTTON_END_POS = new(-100, 240, -3);
    static readonly Vector3 VEC_POS_DIFF_SUBPAGE = new(110, 228, -18);

    public SceneObject[] m_prefab_Star_Array = [], m_prefab_Heart_Array = [];

    /// <summary>The cross between the two recipes of a pair.</summary>
    public SceneObject m_prefabBatu = null!;

    SceneObject? m_objRecipeIcon_Main, m_objRecipeIcon_Sub, m_objBatu, m_objDiffIcon;
    task_CellFade? m_compCellFade_CombiRecipe, m_compCellFade_Diff;

    bool IsDifficultyAtRest => Menu_Combi.IsDiffAnimEnd(m_compCellFade_Diff);

    /// <summary>Kelu's stars or Brom's hearts for a recipe or a pair, in a row that starts at the given place.</summary>
    public void EntryResult(Recipe eRecipeNo_Main, Recipe eRecipeNo_Sub, SceneObject objOya, Vector3 vec3Pos, bool bBromMode,
        bool bSubMenu)
    {
        // Index of the last lit piece; -1 leaves the whole row unlit, as for a recipe without a
        // medal or for MAX.
        int lastLit = -1;
        if (eRecipeNo_Main != Recipe.MAX && BookPieces.HasMedal(eRecipeNo_Main, eRecipeNo_Sub))
        {
            // Kelu's stars count down from NORMAL: a rank equal to NORMAL gives 0 and lights one
            // star, a value one lower gives 1 and lights two. Brom's number is used directly as an
            // index.
            lastLit = bBromMode
                ? keluGameInfo.getRecipeRankNo_BromStarNo(eRecipeNo_Main, eRecipeNo_Sub, m_compMenuCombi.GetCombiData(), true)
                : RECIPE_RANK_DEF.NORMAL - BookPieces.RankOf(eRecipeNo_Main, eRecipeNo_Sub);
        }
        var templates = bBromMode ? m_prefab_Heart_Array : m_prefab_Star_Array;
        for (int i = 0; i < keluGameInfo.MGRESULT_STAR_MAX; i++)
        {
            var look = i <= lastLit ? eCM_RESULT_TEX_DEF.ON : eCM_RESULT_TEX_DEF.OFF;
            // Pieces stand 35 units apart, so the third one is at x + 70.
            templates[(int)look].Copy().Put(objOya, vec3Pos + new Vector3(RESULE_OFF * i, 0, 0));
        }
    }

    /// <summary>
    /// Can be called again as the pair grows: an icon that is already there is kept, and NONE is
    /// passed over. The cross comes with the main icon, before a side recipe is known.
    /// </summary>
    public void EntryCombiRecipe(Recipe eRecipeNo_Main, Recipe eRecipeNo_Sub)
    {
        if (eRecipeNo_Main != Recipe.NONE && m_objRecipeIcon_Main == null)
        {
            m_objRecipeIcon_Main = PairIcon(eRecipeNo_Main, RECIPEICON_MAIN_POS, RECIPEICON_MAIN_SCA);
            m_objBatu = m_prefabBatu.Copy().Put(Object, BUTTON_END_POS);
            m_objBatu.Pop(IN, FRAME_ANIM_CRECIPE);
        }
        if (eRecipeNo_Sub != Recipe.NONE && m_objRecipeIcon_Sub == null)
            m_objRecipeIcon_Sub = PairIcon(eRecipeNo_Sub, RECIPEICON_SUB_POS, RECIPEICON_SUB_SCA);
    }

    /// <summary>
    /// Sends out both icons and the cross over the same time, so watching the main icon alone tells
    /// IsCombiRecipe_End when they are done.
    /// </summary>
    public void SetCombiRecipe_Out()
    {
        m_compCellFade_CombiRecipe = m_objRecipeIcon_Main.PopWatched(OUT, FRAME_ANIM_CRECIPE);
        m_objRecipeIcon_Sub.Pop(OUT, FRAME_ANIM_CRECIPE);
        m_objBatu.Pop(OUT, FRAME_ANIM_CRECIPE);
    }

    public bool IsCombiRecipe_End() => m_compCellFade_CombiRecipe == null || m_compCellFade_CombiRecipe.Get_End();

    /// <summary>
    /// Clearing the fields matters as much as destroying the objects, since EntryCombiRecipe makes
    /// new ones only where it finds null.
    /// </summary>
    public void ReleaseCombiRecipe()
    {
        m_objRecipeIcon_Main?.Destroy();
        m_objRecipeIcon_Sub?.Destroy();
        m_objBatu?.Destroy();
        m_objRecipeIcon_Main = m_objRecipeIcon_Sub = m_objBatu = null;
    }

    SceneObject PairIcon(Recipe recipe, Vector3 place, float scale)
    {
        var icon = keluFunc_Menu.EntryKelu_RecipeIcon_Oya(m_sprReciprIcon_Array, recipe, eSYS_LAYER_DEF.eL_2D_COM, Object);
        icon.Put(Object, place, scale).Pop(IN, FRAME_ANIM_CRECIPE);
        return icon;
    }

    /// <summary>
    /// Releases the old board first, so that a repeated call doesn't leave two on top of each
    /// other.
    /// </summary>
    void ShowDifficulty()
    {
        ReleaseDifficulty();
        m_objDiffIcon = m_compMenuCombi.EntryDiff_Local(Object, VEC_POS_DIFF_SUBPAGE, Vector3.One);
        m_compCellFade_Diff = Menu_Combi.SetDiffAnimIn(m_objDiffIcon);
    }

    /// <summary>
    /// The object and its fade are dropped together; otherwise IsDifficultyAtRest would go on
    /// asking about a board that is gone.
    /// </summary>
    void ReleaseDifficulty()
    {
        m_compMenuCombi.ReleaseDiff_Local(m_objDiffIcon);
        (m_objDiffIcon, m_compCellFade_Diff) = (null, null);
    }
}
