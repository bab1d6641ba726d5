namespace Kelu.Game;

/// <summary>Packs borrowed from friends, answering as it does while nobody has lent one.</summary>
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
