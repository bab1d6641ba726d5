using static Kelu.Game._MenuSystem;
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Game;

// When logging in and the challenges are announced. The percentages are chances.
public sealed partial class task_TopMenu_Kokuchi
{
    public int PAR_CHALLENGE_RANKING_SEASON = 30, PAR_CHALLENGE_RANKING_GAMEHOUSE = 30;
    public int PAR_CHALLENGE_EVENT_SEASON = 30, PAR_CHALLENGE_NOT_PLAY_EVENT_SEASON = 30;
    public int PAR_CHALLENGE_RANKING_NORMAL = 30, PAR_CHALLENGE_NOT_PLAY_RANKING_NORMAL = 30;
    public int PAR_FB_FRIEND = 66, PAR_OTAMESHI = 50, PAR_PRESENT = 25;

    GAME_NO_DEF m_eGetEventMG, m_eKokuchi_ContestMG;
    Sprite? m_sprite_KokuchiMG;
    Season m_eEventMode;

    /// <summary>The challenge is announced as the game of the season, not as the contest.</summary>
    bool _isSeasonGame;

    /// <summary>Another game that the menu gives away now takes precedence.</summary>
    bool IsContestFree => m_eGetEventMG == GAME_NO_DEF.NONE || m_eGetEventMG == m_eKokuchi_ContestMG;

    bool IsContestPlayedThisWeek => keluGameInfo.GetChallengWeeklyScore(m_eKokuchi_ContestMG) >= 1;

    static bool HasScore(GAME_NO_DEF game) => keluGameInfo.GetChallengScore(game) >= 0;

    /// <summary>A board for it is shown once with each version of the game.</summary>
    static bool IsLogInDue(bool onBoard)
    {
        if (GET_MM_FBLOGIN_KOKUCHIONE() || !keluFacebook.IsKokuchiStatus_FBLogin()) return false;
        if (onBoard)
        {
            if (keluSaveData.GET_SAVE_FB_LOGIN_KOKUCHI_VERSION() == qzSystem.GetVersion_Int(_QZ_SYSINC.KELU_VERSION_APL))
                return false;
            keluSaveData.SET_SAVE_FB_LOGIN_KOKUCHI_VERSION();
            SET_MM_SAVE_ON();
        }

        SET_MM_FBLOGIN_KOKUCHIONE();
        return true;
    }

    bool IsChallengeDue(bool onBoard)
    {
        if (GET_MM_EVENTCHALLENGE_KOKUCHIONE() || m_eKokuchi_ContestMG == GAME_NO_DEF.NONE) return false;
        _isSeasonGame = false;
        bool? answer = AskSeason(onBoard) ?? AskGameHouse() ?? AskAnyContest();
        if (answer != null) SET_MM_EVENTCHALLENGE_KOKUCHIONE();
        return answer == true;
    }

    // Each of these three gives null if it has no say. A chance that was lost is an answer for the whole run.

    bool? AskSeason(bool onBoard)
    {
        if (MENU_SelectChallenge_Ranking.GetNowRankingKind() != CHALLENGE_SELECT_KIND.SEASON) return null;
        if (!onBoard && IS_EVENT_SEASON_NOW())
        {
            m_eEventMode = GET_EVENT_SEASON_NOW();
            var seasonGame = keluChallenge_Tbl.GetEnumNo_Event(m_eEventMode);
            if (HasScore(seasonGame)) return null;
            _isSeasonGame = seasonGame == m_eKokuchi_ContestMG && IsContestFree && qzRand.IsGetRandPer(
                IsContestPlayedThisWeek ? PAR_CHALLENGE_EVENT_SEASON : PAR_CHALLENGE_NOT_PLAY_EVENT_SEASON);
            if (_isSeasonGame) return true;
        }

        return HasScore(m_eKokuchi_ContestMG) ? null : Draw(PAR_CHALLENGE_RANKING_SEASON);
    }

    bool? AskGameHouse() =>
        keluChallenge_Tbl.CheckSelectKind_GameHouse(MENU_SelectChallenge_Ranking.GetNowRankingKind())
            && !HasScore(m_eKokuchi_ContestMG) ? Draw(PAR_CHALLENGE_RANKING_GAMEHOUSE) : null;

    bool? AskAnyContest() => HasScore(m_eKokuchi_ContestMG) ? null
        : Draw(IsContestPlayedThisWeek ? PAR_CHALLENGE_RANKING_NORMAL : PAR_CHALLENGE_NOT_PLAY_RANKING_NORMAL);

    bool Draw(int percentage) => IsContestFree && qzRand.IsGetRandPer(percentage);
}
