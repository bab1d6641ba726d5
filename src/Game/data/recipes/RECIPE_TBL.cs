namespace Kelu.Game;

/// <summary>
/// One step of a recipe: the mini-game with its variant, and two models of the step-select kitchen. The ingredient (MG)
/// stands for this step; the utensil (Tool) is just the next one of the recipe's list. Only a combination's steps change.
/// </summary>
public sealed class RECIPE_TBL(
    GAME_NO_DEF eGameNo = GAME_NO_DEF.MAX,
    short sGameParaNo = 0,
    byte cCombiPri = 0,
    string? strItem_Tool = null,
    RECIPE_IN_DEF eItemIn_Tool = RECIPE_IN_DEF.NONE,
    RECIPE_LC_MG_DEF eItemLc_Tool = RECIPE_LC_MG_DEF.NONE,
    string? strItem_MG = null,
    RECIPE_IN_DEF eItemIn_MG = RECIPE_IN_DEF.NONE,
    RECIPE_LC_MG_DEF eItemLc_MG = RECIPE_LC_MG_DEF.NONE)
{
    /// <summary>The utensil name of a step that brings none.</summary>
    public const string NoModel = "null";

    /// <summary>NONE marks the end of the recipe.</summary>
    public GAME_NO_DEF m_eGameNo = eGameNo;
    public short m_sGameParaNo = sGameParaNo;

    /// <summary>
    /// 1 for a key step; 2 to 4 order the steps that replace a key step which both dishes of a combination share.
    /// </summary>
    public byte m_cCombiPri = cCombiPri;
    public string? m_strItem_Tool = strItem_Tool;
    public RECIPE_IN_DEF m_eItemIn_Tool = eItemIn_Tool;
    public RECIPE_LC_MG_DEF m_eItemLc_Tool = eItemLc_Tool;
    public string? m_strItem_MG = strItem_MG;
    public RECIPE_IN_DEF m_eItemIn_MG = eItemIn_MG;
    public RECIPE_LC_MG_DEF m_eItemLc_MG = eItemLc_MG;

    /// <summary>Key steps are the ones played in a combination and in a short play.</summary>
    public bool IsKeyStep => m_cCombiPri == 1;
}

/// <summary>A recipe and its steps, the last of which is the end marker.</summary>
public sealed record RECIPE_TBL_INFO(RECIPE_NO_DEF m_eRecipeNo = RECIPE_NO_DEF.NONE, RECIPE_TBL[]? m_clsRecipeTbl_Array = null)
    : IShared;
