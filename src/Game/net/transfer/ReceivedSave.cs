/*
 * Checks a whole save fetched from another device and swaps it for the one in use here.
 * MakeRcvData builds the record and hands it out only if IsSound holds; Install does not check
 * again, so the check has to come first. Install keeps the current save in a second record of this
 * type, so that Replace serves both to put in the new one and to put back the old.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.qzSaveData;
using Body = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using FurnitureKind = Kelu.Game.Menu_Restaurant_Parts._CATEGORY;
using Head = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

/// <summary>A save that has come from another device, not yet installed.</summary>
/// <param name="Score">The last score that its device sent to the weekly ranking.</param>
public sealed record ReceivedSave(
    KELU_SAVE_DATA Main, KELU_SAVE_RESTAURANT? Restaurant, KELU_SAVE_MOVIE? Movie, KELU_SAVE_HAPPY_FARM? Farm, int Score)
{
    public const int NoScore = -1;

    /// <summary>Whether the game could have written it: its version is known, and a player can reach its values.</summary>
    public bool IsSound =>
        IsKnownVersion(Main.m_strVersion_Kelu)
        && Main.m_eLanguage is >= 0 and <= LANGUAGE_CODE.MAX
        && Main.m_ucMGRank < (int)MG_RANK_DEF.MAX
        && Main.m_strPlaySecret.m_uiKeluCoin <= KELUCOIN_MAX_OTAMESHI
        && Main.m_strRecipeSecret.m_ucResult_Array.TrueForAll(IsResult)
        && Main.m_strCombiSecret.m_ucResult_Array.TrueForAll(IsResult)
        && Main.m_strChallengeSecret.Concat(Main.m_strChallengeSecret02)
            .All(static row => IsScore(row.m_iScore) && IsScore(row.m_iWeeklyScore))
        && IsWearable(Main.m_strUseItemInfo_KeluIshou)
        && IsScore(Score)
        && IsSoundRestaurant(Restaurant)
        && IsSoundFarm(Farm);

    /// <summary>Makes it the save of this device; false, with the old one back in place, when it can't be written.</summary>
    public bool Install()
    {
        // Has to be read before Replace, since the same getters would afterwards give the new
        // save.
        var old = new ReceivedSave(
            keluSaveData.getKeluSAVEdata()!, getKeluSAVEdata_Restaurant(), getKeluSAVEdata_Movie(), getKeluSAVEdata_HappyFarm(),
            _MenuSystem.GET_LAST_SEND_CHALLENGE_RANKING_SCORE());
        KeepGameAside();
        Replace();
        if (memCardChkWrite() == (int)qzCard.CARDCHK.OK) return true;
        // The write failed, so the old parts go back through the same call; no second write is
        // tried here.
        old.Replace();
        return false;
    }

    /// <summary>
    /// The shape is tested before GetVersion_Int sees the text: "1.2.3" and "10.04.2" pass it,
    /// while null, "1.2" and "1.2.300" fail.
    /// </summary>
    static bool IsKnownVersion(string? version) =>
        version?.Split('.') is { Length: 3 } parts
        && Array.TrueForAll(parts, static part => part.Length is 1 or 2 && part.All(char.IsAsciiDigit))
        && qzSystem.GetVersion_Int(version) <= qzSystem.GetVersion_Int(_QZ_SYSINC.KELU_VERSION_APL);

    /// <summary>
    /// The byte holds a signed number: 255 is read as -1, so results below zero can be compared
    /// too.
    /// </summary>
    static bool IsResult(byte result) =>
        (sbyte)result is >= keluGameInfo.RECIPE_RESULT_HAKKEN_NEW and <= keluGameInfo.RECIPE_SCORE_PERFECT;

    static bool IsScore(int score) => score is >= keluGameInfo.CHALLENGE_SCORE_OPEN and <= keluGameInfo.CHALLENGE_SCORE_MAX;

    static bool IsWearable(KELU_SAVE_USEITEM_INFO_KELUISHOU? costume) =>
        costume == null || (costume.m_ucKeluIshou_HeadType < (int)Head.MAX && costume.m_ucKeluIshou_BodyType < (int)Body.MAX);

    /// <summary>
    /// No restaurant at all is sound. The upper bound is ENTDOOR because it stands after MAX in its
    /// enum: category 10 passes, 11 fails.
    /// </summary>
    static bool IsSoundRestaurant(KELU_SAVE_RESTAURANT? restaurant) =>
        restaurant == null
        || (restaurant.iExp is >= 0 and <= RESTAURANT_EXP_MAX
            && restaurant.clsParts.Count <= RESTAURANT_SAVE_SET_PARTS_MAX
            && restaurant.clsParts.TrueForAll(static part => GET_SAVE_RESTAURANT_PARTS_DATA(part) is
                { category: <= (int)FurnitureKind.ENTDOOR, indexNo: < RESTAURANT_SAVE_PARTS_KIND_MAX }));

    static bool IsSoundFarm(KELU_SAVE_HAPPY_FARM? farm) =>
        farm == null
        || (farm.clsFish.iExp is >= 0 and <= FishingExperienceMax
            && farm.clsFish.listOpen.TrueForAll(static state => state <= (int)OPEN_FLG.ON));

    /// <summary>
    /// Passes missing parts on as null instead of skipping them.
    /// </summary>
    void Replace() => SetSaveData_DaraHikitgi(Main, Restaurant, Movie, Farm, Score);
}
