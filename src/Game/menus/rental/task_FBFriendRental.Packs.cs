using static Kelu.Game.keluSaveData;
using Pack = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

// What the save knows of packs that friends have lent to each other. A day ends at midnight, so a pack comes back overnight.
public sealed partial class task_FBFriendRental
{
    /// <summary>For how many days the same friend can't be lent the same pack again.</summary>
    public const int LEND_FB_END_DAY = 7;

    const int LEND_END_DAY = 1, RENTAL_END_DAY = 1;

    /// <summary>The last pack that is ever lent.</summary>
    const Pack LastLent = Pack.PACK_14;

    /// <inheritdoc cref="IsRentalPlay(GAME_SECRET_PACK, out bool, out bool)"/>
    public static bool IsRentalPlay(RECIPE_NO_DEF eRecipeNo, out bool bFBRental_Ret, out bool bFBRentalPlay_Ret)
    {
        (bFBRental_Ret, bFBRentalPlay_Ret) = (false, false);
        return GameSecret.Get_Secret(eRecipeNo) is { m_ePackNo: var pack }
            && IsRentalPlay(pack, out bFBRental_Ret, out bFBRentalPlay_Ret);
    }

    /// <summary>Whether a pack can go round among friends.</summary>
    /// <param name="bFBRental_Ret">The player has lent it, and has to do without it.</param>
    /// <param name="bFBRentalPlay_Ret">A friend has lent it to the player.</param>
    public static bool IsRentalPlay(GAME_SECRET_PACK ePackNo, out bool bFBRental_Ret, out bool bFBRentalPlay_Ret)
    {
        (bFBRental_Ret, bFBRentalPlay_Ret) = (false, false);
        if (!GameSecret.IsPackDefault(ePackNo) && !GameSecret.Is_PackSeason(ePackNo)) return false;
        var item = GameSecret.Chg_SecretNo(ePackNo);
        bFBRental_Ret = IS_SAVE_FB_RENTAL_DATETIME(item);
        bFBRentalPlay_Ret = IS_SAVE_FB_RENTAL_DATETIME_PLAY(item);
        return true;
    }

    /// <inheritdoc cref="IsRentalPlay(GAME_SECRET_PACK, out bool, out bool)"/>
    public static bool IsRentalPlay(Pack ePackNo, out bool bFBRental_Ret, out bool bFBRentalPlay_Ret) =>
        IsRentalPlay(GameSecret.Chg_SecretNo(ePackNo), out bFBRental_Ret, out bFBRentalPlay_Ret);

    /// <summary>Gives back what was lent for a day, and forgets whom, once they may be lent the pack again.</summary>
    public static bool IsDateTime()
    {
        for (var pack = Pack.PACK_01; pack <= LastLent; pack++)
        {
            GET_SAVE_FB_RENTAL_LEND(pack)?.RemoveAll(
                static lent => IsOver(ChgDateTime(lent.m_clsDateTime_Start), LEND_FB_END_DAY));
            if (IsOver(GET_SAVE_FB_RENTAL_DATETIME(pack), LEND_END_DAY)) CLR_SAVE_FB_RENTAL_DATETIME(pack);
            if (IsOver(GET_SAVE_FB_RENTAL_DATETIME_PLAY(pack), RENTAL_END_DAY)) CLR_SAVE_FB_RENTAL_DATETIME_PLAY(pack);
        }

        return true;
    }

    /// <summary>A date that was never set is in the year 1.</summary>
    static bool IsOver(DateTime start, int days) => start.Year > 1 && qzSystem.DistanceTo(start) > TimeSpan.FromDays(days);
}
