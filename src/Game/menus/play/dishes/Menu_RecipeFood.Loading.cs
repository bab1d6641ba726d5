/*
 * Gets the file of a finished dish and places copies of it. Load_RecipeFood fills the first
 * element of the caller's array, from the server or at once from the package. IsLoad_RecipeFood is
 * then polled, and Entry_RecipeFood copies the template it finds there. Placed copies and loaded
 * files are released separately.
 */
using static Kelu.Game.QZ_FILEIO_SERVER_STATE;

namespace Kelu.Game;

// Loading and placing. The caller owns the array, of which only the first element is used.
public sealed partial class Menu_RecipeFood
{
    internal const string ErrorDishPath = _Fenk_Folder.MENU_COMBI + "RResult_Error";

    /// <summary>
    /// A true number of 7 gives "RResult_007", the form under which DishTemplates registers its
    /// templates.
    /// </summary>
    public static string GetLoad_RecipeFoodName(RECIPE_NO_DEF eRecipeNo) =>
        $"RResult_{Chg_RecipeNo.GetRecipeTrueNo(eRecipeNo):000}";

    public static void Load_RecipeFood(RECIPE_NO_DEF eRecipeNo, QZ_FILE_SERVER_DATA?[] clsFileData_Array)
    {
        string name = GetLoad_RecipeFoodName(eRecipeNo);
        if (qzFileIO_ServerTbl.Is_UseAssetBundle(name))
        {
            string address = qzServerPath_Def.GetServerPath_AssetBundle_Recipe() + name.ToLowerInvariant();
            qzFileIO_Server.LoadServer([new(address, name, QZ_FILEIO_SERVER_TYPE.ASSETBUNDLE), new()], clsFileData_Array);
            return;
        }
        string path = _Fenk_Folder.MENU_RECIPE_RESULT + name;
        // A packaged dish needs no waiting. The state is SUCCESS even if the recipe has no
        // template and the error dish takes its place.
        clsFileData_Array[0] = Packaged(Resources.Exists(path) ? path : ErrorDishPath, SUCCESS);
    }

    /// <summary>After a failed download the error dish stands in the array, to be placed like any other.</summary>
    public static QZ_FILEIO_SERVER_STATE IsLoad_RecipeFood(QZ_FILE_SERVER_DATA?[]? clsFileData_Array)
    {
        var state = qzFileIO_Server.IsFileIOServer_End(clsFileData_Array);
        if (state == ERROR && clsFileData_Array != null) clsFileData_Array[0] = Packaged(ErrorDishPath, ERROR);
        return state;
    }

    /// <summary>The pattern is only noted; <see cref="Set_RecipeFood()"/> shows it.</summary>
    public static SceneObject Entry_RecipeFood(
        QZ_FILE_SERVER_DATA?[] clsFileData_Array, SceneObject? objOya, int iFoodPatNo, bool bFoodDown, bool bUp_Base00)
    {
        // An element without a template also yields the error dish, so placing before the load has
        // ended does not show the recipe.
        var template = clsFileData_Array[0]?.m_objAssetBundle_One ?? Resources.Template(ErrorDishPath)!;
        var copy = template.Copy(objOya).At(Vector3.Zero).Scaled(1);
        var dish = copy.Get<Menu_RecipeFood>()!;
        (dish.m_iFoodPatNo, dish.m_bFoodDown, dish.m_bUp_Base00) = (iFoodPatNo, bFoodDown, bUp_Base00);
        return copy;
    }

    /// <summary>A single dish on its utensil, as the template shows it.</summary>
    public static SceneObject Entry_RecipeFood(QZ_FILE_SERVER_DATA?[] clsFileData_Array, SceneObject? objOya)
    {
        // Set_RecipeFood is not run here, so GetObj_Food and GetObj_Pos give null until it is.
        // Only the utensil is looked up, in the whole copy.
        var copy = Entry_RecipeFood(clsFileData_Array, objOya, 0, bFoodDown: true, bUp_Base00: false);
        copy.Get<Menu_RecipeFood>()!.TakeUtensilFrom(copy);
        return copy;
    }

    public static void Release_RecipeFood(SceneObject? obj) => obj?.Destroy();

    public static void Release_RecipeFoodFile(QZ_FILE_SERVER_DATA?[]? clsFileData_Array) =>
        qzFileIO_Server.ReleaseFileIOServer(clsFileData_Array);

    static QZ_FILE_SERVER_DATA Packaged(string path, QZ_FILEIO_SERVER_STATE state) =>
        new() { m_eLoadState = state, m_objAssetBundle_One = qzFileIO.Load<SceneObject>(path) };
}
