namespace Kelu.Game;

// Once in a challenge, a player who is close to the week's best is offered more time.
public sealed partial class _GameMainCommon
{
    /// <summary>The frames that a continue gives back.</summary>
    public const int PLUS_TIME_CNT = 600;

    /// <summary>The share of the week's best score from which the offer is made.</summary>
    public const float CONTINUE_HIGHT_SCORE_RATIO = 0.7f;

    /// <summary>An offer may still come; until then games don't see the time-up.</summary>
    static bool s_PreTimeEndStopFlag;

    task_PopUp_PreTimeEnd? _offer;
    MG_CountDown? _secondCount;

    void ConsiderOffer()
    {
        int weeklyBest = keluGameInfo.GetChallengWeeklyScore(keluGameInfo.MG_GET_GAMENUM());
        if (weeklyBest < 1 || weeklyBest * CONTINUE_HIGHT_SCORE_RATIO > keluGameInfo.GET_CHALLENGE_SCORE())
        {
            s_PreTimeEndStopFlag = false;
            return;
        }

        _pause?.SetClose(makesWayForPause: true);
        _offer = task_PopUp_PreTimeEnd.SetInit(p_task_PopUp_PreTimeEnd, Object, new(0, 0, defineApl.LAST_Z_CONTINUE));
        m_Stat = GAME_STATE_.PRE_TIME_END_STOP;
    }

    void TakeAnswerToOffer()
    {
        bool continues = _offer!.s_RetryFlag;
        _offer.Release();
        s_PreTimeEndStopFlag = false;
        if (!continues)
        {
            MG_keluPause.ResumePause_MG();
            m_Stat = GAME_STATE_.PLAY;
            return;
        }

        MoveClock.m_AddTimeEx = PLUS_TIME_CNT;
        MoveClock.Restart();
        _secondCount = MG_CountDown.SetInit(s_clsMGCountDown, stateNotSet: true, notAutoKill: true);
        _secondCount.SetLayer_2DLast();
        _secondCount.SetNotDispShopOpen(true);
        m_Stat = GAME_STATE_.SECOND_COUNT;
    }

    void PlayOn()
    {
        _secondCount!.Release();
        MG_keluPause.ResumePause_MG();
        _pause?.ResetOpen();
        m_Stat = GAME_STATE_.PLAY;
    }
}
