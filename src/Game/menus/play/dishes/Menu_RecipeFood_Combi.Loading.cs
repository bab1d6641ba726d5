/*
 * Loads, places and releases the one or two dishes of a recipe or pair. LoadAssetBundle_Recipe
 * fills two static buffers, IsLoadAssetBundle_Recipe is polled, Serve places the dishes, and
 * DelLoadAssetBundle_Recipe ends the cycle. The methods that take arrays do the same work on
 * buffers that the caller passes in.
 */
using static Kelu.Game.QZ_FILEIO_SERVER_STATE;

namespace Kelu.Game;

// The dishes of the current recipe or pair are kept across scenes: one scene loads them and the next places them.
public sealed partial class Menu_RecipeFood_Combi
{
    /// <summary>
    /// Both are set and cleared together. Null means that no load has been asked for; an array with
    /// a null element means that one has.
    /// </summary>
    static QZ_FILE_SERVER_DATA?[]? s_objFileData_Array_Main, s_objFileData_Array_Sub;

    /// <summary>Without load data it loads the dish of the recipe that is being played.</summary>
    public static void LoadAssetBundle_Recipe(COMBI_LOAD_DATA? clsCombiLoad)
    {
        // Buffers still held are only reported, and the new arrays replace them regardless.
        // DelLoadAssetBundle_Recipe therefore has to run between two loads.
        if ((s_objFileData_Array_Main ?? s_objFileData_Array_Sub) != null)
            qzDebug.Report("LoadAssetBundle_Recipe():バッファが解放されていません！");
        (s_objFileData_Array_Main, s_objFileData_Array_Sub) = ([null], [null]);
        clsCombiLoad ??= new() { m_eRecipe_Down = keluGameInfo.MG_GET_RECIPENO() };
        Load_RecipeFood_Combi(clsCombiLoad, s_objFileData_Array_Main, s_objFileData_Array_Sub);
    }

    /// <summary>For scenes that are usually handed the dishes by the one before.</summary>
    public static void LoadUnlessLoaded(COMBI_LOAD_DATA clsCombiLoad)
    {
        // The check does not compare recipes: whatever is held or still loading is kept, even if
        // it was asked for with other load data.
        if (s_objFileData_Array_Main == null) LoadAssetBundle_Recipe(clsCombiLoad);
    }

    /// <summary>Places the dishes that were loaded.</summary>
    public static Menu_RecipeFood_Combi Serve(COMBI_LOAD_DATA clsCombiLoad, SceneObject objOya) =>
        Entry_RecipeFood_Combi(clsCombiLoad, s_objFileData_Array_Main!, s_objFileData_Array_Sub, objOya);

    public static QZ_FILEIO_SERVER_STATE IsLoadAssetBundle_Recipe() =>
        IsLoad_RecipeFood_Combi(s_objFileData_Array_Main, s_objFileData_Array_Sub);

    /// <summary>
    /// Clearing the fields lets LoadUnlessLoaded load again. Dishes already placed are not
    /// destroyed here.
    /// </summary>
    public static void DelLoadAssetBundle_Recipe()
    {
        Release_CombiFile(s_objFileData_Array_Main, s_objFileData_Array_Sub);
        (s_objFileData_Array_Main, s_objFileData_Array_Sub) = (null, null);
    }

    public static QZ_FILE_SERVER_DATA?[]? GetLoadAssetBundle_RecipeMain() => s_objFileData_Array_Main;

    public static QZ_FILE_SERVER_DATA?[]? GetLoadAssetBundle_RecipeSub() => s_objFileData_Array_Sub;

    public static void Load_RecipeFood_Combi(COMBI_LOAD_DATA clsCombiLoad, QZ_FILE_SERVER_DATA?[] main,
        QZ_FILE_SERVER_DATA?[] sub)
    {
        // A discovered recipe replaces the pair: its single dish goes into the main buffer and
        // nothing is loaded into the other.
        if (clsCombiLoad.m_bHakken) Load_RecipeFood_Combi(clsCombiLoad.m_eHakkenRecipeNo, RECIPE_NO_DEF.NONE, main, sub);
        else Load_RecipeFood_Combi(clsCombiLoad.m_eRecipe_Down, clsCombiLoad.m_eRecipe_Up, main, sub);
    }

    public static void Load_RecipeFood_Combi(
        RECIPE_NO_DEF eRecipeNo_Main, RECIPE_NO_DEF eRecipeNo_Sub, QZ_FILE_SERVER_DATA?[] main, QZ_FILE_SERVER_DATA?[] sub)
    {
        // NONE leaves its array untouched.
        if (eRecipeNo_Main != RECIPE_NO_DEF.NONE) Menu_RecipeFood.Load_RecipeFood(eRecipeNo_Main, main);
        if (eRecipeNo_Sub != RECIPE_NO_DEF.NONE) Menu_RecipeFood.Load_RecipeFood(eRecipeNo_Sub, sub);
    }

    /// <summary>
    /// Both are polled before the states are compared, so each failed download gets its error dish,
    /// even if both fail. SUCCESS with LOAD gives LOAD, while ERROR with LOAD gives ERROR at once,
    /// though the other dish is still on its way.
    /// </summary>
    public static QZ_FILEIO_SERVER_STATE IsLoad_RecipeFood_Combi(QZ_FILE_SERVER_DATA?[]? main, QZ_FILE_SERVER_DATA?[]? sub) =>
        (Menu_RecipeFood.IsLoad_RecipeFood(main), Menu_RecipeFood.IsLoad_RecipeFood(sub)) switch
        {
            (ERROR, _) or (_, ERROR) => ERROR,
            (SUCCESS, SUCCESS) => SUCCESS,
            _ => LOAD,
        };

    public static void Release_CombiFile(QZ_FILE_SERVER_DATA?[]? main, QZ_FILE_SERVER_DATA?[]? sub)
    {
        Menu_RecipeFood.Release_RecipeFoodFile(main);
        Menu_RecipeFood.Release_RecipeFoodFile(sub);
    }
}
