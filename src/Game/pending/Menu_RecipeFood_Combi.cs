namespace Kelu.Game;

/// <summary>One cell of the combination table.</summary>
public sealed class COMBI_DATA
{
    /// <summary>How well the two dishes go together.</summary>
    public RESULT_BROM m_eResult;
}

/// <summary>Which dishes are loaded, and where they stand.</summary>
public sealed class COMBI_LOAD_DATA;

/// <summary>The combination table. Without its cells the data stays as it is.</summary>
public static class Menu_RecipeFood_Combi
{
    public static void Get_CombiTable(COMBI_DATA clsCombiData, RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01)
    {
    }

    public static string? Load_CombiTableFile() => null;

    public static COMBI_DATA? Make_CombiTable() => null;

    public static COMBI_LOAD_DATA Get_CombiLoadData(COMBI_DATA clsCombiData) => new();

    public static void Release_CombiTableFile() { }

    public static void LoadAssetBundle_Recipe(COMBI_LOAD_DATA? clsCombiLoad) { }

    public static QZ_FILEIO_SERVER_STATE IsLoadAssetBundle_Recipe() => QZ_FILEIO_SERVER_STATE.SUCCESS;

    public static void DelLoadAssetBundle_Recipe() { }
}
