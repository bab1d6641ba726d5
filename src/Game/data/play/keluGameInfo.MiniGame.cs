namespace Kelu.Game;

// The mini-game being played: which one, its state and its grade.
public static partial class keluGameInfo
{
    /// <summary>Logs every read and write of the mini-game state.</summary>
    public static bool _DEBUG_LOG_STATE;

    /// <summary>Takes the mini-game of the current step; outside recipe play the one already set stays.</summary>
    public static void setGameInfo_MiniGame()
    {
        var play = s_strGameInfo;
        if (GET_MENU_MODE() == MENU_MODE_DEF.RECIPE && GET_RECIPETBL_NOW() is { } step)
        {
            play.m_eGameNo = step.m_eGameNo;
            play.m_iGameParaNo = step.m_sGameParaNo;
        }

        play.m_clsGameFuncTbl = keluGameFunc.GetGameFuncTbl(play.m_eGameNo);
        play.m_strGameLevel = play.m_clsGameFuncTbl?.m_strGameLevel ?? play.m_strGameLevel;
        play.m_eEndCond = MINIGAME_ENDCOND_DEF.GOOD;
    }

    /// <summary>Sets a mini-game directly, as a challenge does.</summary>
    public static void setGameInfo(GAME_NO_DEF eGameNo, int iGameParaNo)
    {
        s_strGameInfo.m_eGameNo = eGameNo;
        s_strGameInfo.m_strGameLevel = keluGameFunc.GetGameFuncTbl(eGameNo)?.m_strGameLevel;
        s_strGameInfo.m_iGameParaNo = iGameParaNo;
        SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.GOOD);
        CLR_CHALLENGE_HIGH_SCORE_ON();
        CLR_CHALLENGE_WEEKLY_HIGH_SCORE_ON();
    }

    /// <summary>Sets a mini-game by its catalogue number.</summary>
    public static void setGameInfo(int iGameNo_True, int iGameParaNo) =>
        setGameInfo(keluGameFunc.GetGameFuncTbl(iGameNo_True)?.m_eGameNo ?? GAME_NO_DEF.NONE, iGameParaNo);

    public static GAME_NO_DEF MG_GET_GAMENUM() => s_strGameInfo.m_eGameNo;
    public static short MG_GET_GAMENUM_TRUE() => MG_GET_GAMENUM_TRUE(MG_GET_GAMENUM());
    public static short MG_GET_GAMENUM_TRUE(GAME_NO_DEF eGameNo) => keluGameFunc.GetGameFuncTbl(eGameNo)?.m_sGameTrueNo ?? 0;

    public static int MG_GET_GAMEPARANUM() => s_strGameInfo.m_iGameParaNo;
    public static void MG_SET_GAMEPARANUM(int iGameParaNo) => s_strGameInfo.m_iGameParaNo = iGameParaNo;

    public static string? MG_GET_GAMELEVEL() => s_strGameInfo.m_strGameLevel;
    public static bool MG_IS_GAMELEVEL() => MG_GET_GAMELEVEL() is not (null or "null");

    public static GAMECTRL_CENTER_DEF GET_MGCAMERA_CENTER() => s_strGameInfo.m_eMGCameraCenter;
    public static void SET_MGCAMERA_CENTER(GAMECTRL_CENTER_DEF eCenter) => s_strGameInfo.m_eMGCameraCenter = eCenter;

    /// <summary>Counts one frame towards losing the combo, unless the time has run out.</summary>
    public static void SET_FRAME_ADD_COMBO_RESET()
    {
        if (!_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK))
            s_strGameInfo.m_fComboReset += qzSysDef.qzCOUNT_UP();
    }

    public static float GET_FRAME_ADD_COMBO_RESET() => s_strGameInfo.m_fComboReset;
    public static void CLR_FRAME_ADD_COMBO_RESET() => s_strGameInfo.m_fComboReset = 0;

    public static void mgBgmPlayer() => SoundManager.playBGM(BGM.GAME1);

    public static MG_STATE_DEF GET_MG_STATE()
    {
        LogState();
        return s_strGameInfo.m_eMGState;
    }

    public static void SET_MG_STATE(MG_STATE_DEF eState)
    {
        s_strGameInfo.m_eMGState = eState;
        LogState();
    }

    public static MG_STATE_END_DEF GET_MG_END_STATE() => s_strGameInfo.m_eMGEndState;
    public static void SET_MG_END_STATE(MG_STATE_END_DEF eState) => s_strGameInfo.m_eMGEndState = eState;
    public static void CLR_MG_END_STATE() => SET_MG_END_STATE(MG_STATE_END_DEF.NONE);

    public static MINIGAME_ENDCOND_DEF GET_MG_ENDCOND() => s_strGameInfo.m_eEndCond;
    public static void SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF eEndCond) => s_strGameInfo.m_eEndCond = eEndCond;

    /// <summary>An END seen while the game is paused was set by leaving from the pause board.</summary>
    public static bool IS_MG_FORCED_END() => qzSystem.s_bStopGame;

    public static MINIGAMESCORE GET_GAME_SCORE() => GET_GAME_SCORE(GET_MGCURNO());
    public static MINIGAMESCORE GET_GAME_SCORE(int iMGCurNo) => s_strGameInfo.m_MG_Score.ElementAtOrDefault(iMGCurNo);
    public static void SET_GAME_SCORE(MINIGAMESCORE eScore) => SET_GAME_SCORE(GET_MGCURNO(), eScore);

    public static void SET_GAME_SCORE(int sMGCurNo, MINIGAMESCORE eScore)
    {
        if (sMGCurNo is >= 0 and < RECIPE_PROCESS_MAX)
            s_strGameInfo.m_MG_Score[sMGCurNo] = eScore;
    }

    /// <summary>Ends the mini-game with a grade. A challenge ignores it and is graded by its points.</summary>
    public static void setGameScore(MINIGAMESCORE eScore)
    {
        SET_MG_STATE(MG_STATE_DEF.END);
        if (CHK_MENU_MODE_CHALLENGE())
            GradeChallenge();
        else
            SET_GAME_SCORE(eScore);
    }

    static void LogState()
    {
        if (_DEBUG_LOG_STATE)
            qzDebug.Report($"State:{s_strGameInfo.m_eMGState}:{(int)s_strGameInfo.m_eMGState}");
    }
}
