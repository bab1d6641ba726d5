namespace Kelu.Game;

// What a game calls while it plays.
public sealed partial class _GameMainCommon
{
    static readonly List<SceneObject> s_BonusList = [];

    static bool s_CountStopFlag;
    static int m_TimeEndNGTimingCnt;

    public static bool IsGameStatusCheck(GAME_STATUS_CHECK_ eCheck) => eCheck switch
    {
        GAME_STATUS_CHECK_.GAME_MOVE => keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN,
        GAME_STATUS_CHECK_.GAME_END => keluGameInfo.GET_MG_STATE() > MG_STATE_DEF.RUN,
        GAME_STATUS_CHECK_.TIME_MOVE => !IsLimitEnd(),
        GAME_STATUS_CHECK_.TIME_END => CheckTimeEndTiming() && IsLimitEnd(),
        GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK => IsLimitEnd(),
        GAME_STATUS_CHECK_.PRE_TIME_END_STOP => m_Stat == GAME_STATE_.PRE_TIME_END_STOP,
        _ => false,
    };

    // While a hold ("NG timing") is set, TIME_END stays false, so that a game can finish what it has begun.
    public static void PlusTimeEndNGTimingCnt() => m_TimeEndNGTimingCnt = Math.Min(m_TimeEndNGTimingCnt + 1, ushort.MaxValue);
    public static void MinusTimeEndNGTimingCnt() => m_TimeEndNGTimingCnt = Math.Max(m_TimeEndNGTimingCnt - 1, 0);
    public static void SetTimeEndNGTimingCntOne() => m_TimeEndNGTimingCnt = 1;
    public static void ClearTimeEndNGTimingCnt() => m_TimeEndNGTimingCnt = 0;
    public static int GetTimeEndNGTimingCnt() => m_TimeEndNGTimingCnt;
    public static bool CheckTimeEndTiming() => m_TimeEndNGTimingCnt == 0;

    // The count-down waits while a game plays its intro.
    public static void SetGameStartWait() => s_CountStopFlag = true;
    public static void ReleaseGameStartWait() => s_CountStopFlag = false;
    public static bool CheckGameStartWait() => s_CountStopFlag;

    /// <summary>Ends play; the game's result hook is called at once.</summary>
    public static void GameEndInit()
    {
        Call(s_GameTbl.ResultSetFunc);
        m_GameMainStat = GAME_MAIN_FUNC_STATE_.END_WAIT;
        m_Stat = GAME_STATE_.END_WAIT;

        // Now, not a frame later: an end that the game system sees during a pause counts as the player's leaving.
        s_GameCommonFunc?._pause?.SetClose(makesWayForPause: false);
        s_GameCommonFunc?._pause = null;
    }

    /// <summary>Records the grade. A success counter overrules the one given, and so does, failing that, a norma bar.</summary>
    public static void GameResult(MINIGAMESCORE eScore) => keluGameInfo.setGameScore(CountedGrade ?? eScore);

    /// <summary>By the success counter or, failing that, the norma bar; null without either.</summary>
    public static MINIGAMESCORE? CountedGrade =>
        MG_Count.CheckInitEnd() ? GetScore_Ratio((float)MG_Count.getMgCntMaru() / MG_Count.getMgCntMax())
        : MG_Meter.NormaBarMax >= 1 ? GetScore_Ratio((float)MG_Meter.NormaBarTarget / MG_Meter.NormaBarMax)
        : null;

    public static MINIGAMESCORE GetScore_Ratio(float fRatio) => fRatio switch
    {
        >= 1 => MINIGAMESCORE.GOOD,
        >= 0.66f => MINIGAMESCORE.NORMAL,
        >= 0.33f => MINIGAMESCORE.BAD,
        _ => MINIGAMESCORE.BAD_ZERO,
    };

    public static void SetBouns(eMG_BONUS_MODE eMode = eMG_BONUS_MODE._NORMAL) => SetBouns(eMG_BONUS_PIC_TYPE._NORMAL, eMode);

    /// <summary>
    /// Hides gauges, icons and captions. The score stays. A game-house game may be drawn flat as a whole, and stays as it is.
    /// </summary>
    public static void ClearViewOfFood()
    {
        if (IsGameHouse || s_GameMainObj == null) return;
        MG_NumberScore.Detach();
        s_GameMainObj.Object.GetInParents<keluGameContorl>()?.GetObj_MGMain_2D().Active = false;
        MG_IngredName.ReleaseIngredNameTask();
    }

    /// <summary>Pops up a word of praise or advice. The end board waits until it has gone.</summary>
    public static void SetBouns(eMG_BONUS_PIC_TYPE eType, eMG_BONUS_MODE eMode, Vector3 vec3Pos = default)
    {
        if (s_GameCommonFunc != null) s_BonusList.Add(MG_Bonus.Entry(s_GameCommonFunc.s_clsBonus, eType, eMode).At(vec3Pos));
    }

    /// <summary>Pops up the name of a mini-game.</summary>
    public static void SetBonusMGNo(eMG_BONUS_MODE eMode, GAME_NO_DEF eGameNo, Vector3 vec3Pos)
    {
        if (s_GameCommonFunc != null)
            s_BonusList.Add(MG_Bonus.EntryMGNo(s_GameCommonFunc.s_clsBonus, eMode, eGameNo).At(vec3Pos));
    }

    public static bool CheckBonusAnimEnd()
    {
        s_BonusList.RemoveAll(holder => holder == null);
        return s_BonusList.Count == 0;
    }

    /// <summary>The text template that games share.</summary>
    public static SceneObject GetFontText() => FontTextTemplates.Common;

    public static qzFontText EntryFontText(SceneObject? objOya)
    {
        var text = qzFontText.Entry(GetFontText(), objOya);
        text.SetLayerEx(eSYS_LAYER_DEF.eL_2D_COM);
        return text;
    }

    /// <summary>The sound of having overdone something.</summary>
    public static void SetOverSE() => SoundManager.playSEone(SE.SE_JYOUCHU_CANCEL, loop: false, vol: 1, pitch: 0.5f);

    internal static bool IsLimitEnd() => !s_PreTimeEndStopFlag && TimeSystem.isLimitEnd();
}
