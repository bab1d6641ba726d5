namespace Kelu.Game;

/// <summary>A recipe and its catalogue ("true") number.</summary>
public sealed record CHG_RECIPE_TBL(RECIPE_NO_DEF m_eRecipeNo = RECIPE_NO_DEF.MAX, int m_iRecipeNo_true = 0) : IShared;

/// <summary>
/// Converts between a recipe's number, which keys tables and saves, and its catalogue number, which names assets.
/// </summary>
public static class Chg_RecipeNo
{
    // A recipe is named after its catalogue number.
    static readonly CHG_RECIPE_TBL[] s_clsChgRecipe =
    [
        .. Enumerable.Range(1, keluRecipeTbl.Get_RecipeMax() - 1)
            .Select(number => (RECIPE_NO_DEF)number)
            .Select(recipe => new CHG_RECIPE_TBL(recipe, int.Parse(recipe.ToString().TrimStart('_')))),
        new(RECIPE_NO_DEF.NONE),
    ];

    /// <summary>The catalogue number, or 0 for anything but a recipe of the catalogue.</summary>
    public static int GetRecipeTrueNo(RECIPE_NO_DEF eRecipeNo) =>
        s_clsChgRecipe.ElementAtOrDefault((int)eRecipeNo - 1)?.m_iRecipeNo_true ?? 0;

    public static RECIPE_NO_DEF GetRecipeEnumNo(int iRecipeNo)
    {
        foreach (var row in s_clsChgRecipe)
        {
            if (row.m_iRecipeNo_true == iRecipeNo)
                return row.m_eRecipeNo;
        }

        qzDebug.Warning($"存在しない番号です。{iRecipeNo}");
        return RECIPE_NO_DEF.NONE;
    }
}
