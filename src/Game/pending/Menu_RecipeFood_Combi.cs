namespace Kelu.Game;

/// <summary>One cell of the combination table.</summary>
public sealed class COMBI_DATA
{
    /// <summary>How well the two dishes go together.</summary>
    public RESULT_BROM m_eResult;
}

/// <summary>The combination table. Without its cells the data stays as it is.</summary>
public static class Menu_RecipeFood_Combi
{
    public static void Get_CombiTable(COMBI_DATA clsCombiData, RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01)
    {
    }
}
