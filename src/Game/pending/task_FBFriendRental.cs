namespace Kelu.Game;

/// <summary>Stand-in for the lending of packs between friends. It tells which packs could be lent, and that none is.</summary>
public static class task_FBFriendRental
{
    public static bool IsRentalPlay(RECIPE_NO_DEF eRecipeNo, out bool bFBRental_Ret, out bool bFBRentalPlay_Ret)
    {
        (bFBRental_Ret, bFBRentalPlay_Ret) = (false, false);
        return GameSecret.Get_Secret(eRecipeNo) is { m_ePackNo: var pack }
            && (GameSecret.IsPackDefault(pack) || GameSecret.Is_PackSeason(pack));
    }

    public static void IsDateTime() { }
}
