namespace Kelu.Game;

/// <summary>The letter of a cell in the combination table: how the two dishes are put together.</summary>
public enum eCOMBI_POS
{
    NONE,
    D, // the recipe with the lower number lies below
    E, // the same, with the other on its locator
    U, // the recipe with the higher number lies below
    V, // the same, with the other on its locator
    W, // the same, with the other as it stands alone
    S, // a special pairing
    H, // the pair makes a hidden recipe
    MAX,
}

/// <summary>The combination table, and the cell of the pair that was last looked up in it.</summary>
public sealed class COMBI_DATA
{
    public List<string> m_listStringData = [];
    public eCOMBI_POS m_ePos;

    /// <summary>The patterns of the two recipes; in an H cell the two digits of the hidden recipe's catalogue number.</summary>
    public int m_iPatNo_00, m_iPatNo_01;

    /// <summary>How well the two dishes go together.</summary>
    public RESULT_BROM m_eResult;

    /// <summary>The lower and the higher recipe number.</summary>
    public RECIPE_NO_DEF m_eRecipeNo_00, m_eRecipeNo_01;
}

/// <summary>Which dishes are loaded for a pair, and where they stand. "Hakken" is the discovery of a hidden recipe.</summary>
public sealed class COMBI_LOAD_DATA
{
    public RECIPE_NO_DEF m_eRecipe_Down;
    public int m_iPatNo_Down;
    public RECIPE_NO_DEF m_eRecipe_Up;
    public int m_iPatNo_Up;
    public bool m_bDown_Up, m_bUseLocator, m_bUp_Base00, m_bSpecial, m_bHakken;
    public RECIPE_NO_DEF m_eHakkenRecipeNo;
    public RESULT_BROM m_eResult;
}
