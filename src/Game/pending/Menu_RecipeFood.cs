/*
 * Loads nothing and leaves the results untouched, yet reports success at once so that waiting
 * callers go on.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the finished dishes.</summary>
public sealed class Menu_RecipeFood : Component
{
    public static void Load_RecipeFood(RECIPE_NO_DEF eRecipeNo, QZ_FILE_SERVER_DATA?[] results) { }

    public static QZ_FILEIO_SERVER_STATE IsLoad_RecipeFood(QZ_FILE_SERVER_DATA?[] results) => QZ_FILEIO_SERVER_STATE.SUCCESS;
}
