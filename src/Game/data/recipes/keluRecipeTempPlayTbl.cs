using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

/// <summary>
/// The recipes that can be rented for 24 hours. A recipe's place in the list is its rental index, which the rental server
/// and the save data both use: neither the order nor the length may change.
/// </summary>
public static class keluRecipeTempPlayTbl
{
    public const int RECIPE_MAX = 30;

    static readonly RECIPE_TEMPPLAY_DATA[] s_clsRecipeTempPlayData =
    [
        new(_002), new(_004), new(_005), new(_006), new(_007), new(_009), new(_010), new(_012), new(_013), new(_015),
        new(_018), new(_019), new(_023), new(_024), new(_025), new(_026), new(_030), new(_031), new(_033), new(_035),
        new(_036), new(_037), new(_038), new(_040), new(_042), new(_043), new(_045), new(_046), new(_050), new(_059),
    ];

    public static int GetTblMax() => s_clsRecipeTempPlayData.Length;

    /// <summary>The rental index of a recipe, or -1 if it can't be rented.</summary>
    public static int GetIndex_ToRecipeNo(RECIPE_NO_DEF eRecipeNo)
    {
        for (int index = 0; index < GetTblMax(); index++)
        {
            if (s_clsRecipeTempPlayData[index].m_eRecipeNo == eRecipeNo)
                return index;
        }

        return -1;
    }

    public static RECIPE_TEMPPLAY_DATA? GetData(int iIndex)
    {
        if (iIndex >= 0 && iIndex < GetTblMax())
            return s_clsRecipeTempPlayData[iIndex];

        qzDebug.Error($"keluRecipeTempPlayTbl: no rental index {iIndex}");
        return null;
    }

    public static RECIPE_NO_DEF GetIndexToRecipeNo(int iIndex) => GetData(iIndex)?.m_eRecipeNo ?? NONE;

    /// <summary>One recipe for rent.</summary>
    public sealed record RECIPE_TEMPPLAY_DATA(RECIPE_NO_DEF m_eRecipeNo = NONE) : IShared;
}
