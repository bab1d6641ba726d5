using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG012;

// One round of kneading: an arrow slides in, the player answers, hand and dough follow.
sealed partial class MG012_Knead
{
    const int NORMAL_SCORE = 60, PLUS_SCORE = 20;
    const float CHALLENGE_PLUS_TIME = 40, CHALLENGE_BONUS_TIME = 12, CHALLENGE_BONUS_TIME_ROLL = 35, CHALLENGE_SCORE_TIME = 120;
    const float ANIM_SPEED_UP = 2.3f;

    static readonly float INPUT_FRAME_MAX = qzSysDef.qzCHG_FPS(25), INPUT_FRAME_AHEAD = qzSysDef.qzCHG_FPS(10);
    static readonly HastePoints s_points = new(NORMAL_SCORE, PLUS_SCORE, CHALLENGE_SCORE_TIME) { CountsItself = true };

    KneadStep m_iProcSub;
    bool m_bDirection;

    /// <summary>A touch has strayed from the present arrow, or ended too soon.</summary>
    bool _hasMissed;

    /// <summary>
    /// A touch has begun since the present arrow came. The last answer's touch may be held on, and misses nothing.
    /// </summary>
    bool _hasTouched;
    float m_fInputWait, m_fSpeed, m_YajiMoveCnt;

    enum KneadStep { SetUp = 0, SlideIn = 1, Await = 10, Pause = 20 }

    public int m_iMeterCount { get; private set; }

    public bool IsAwaitingGesture => _finish == null && m_iProcSub == KneadStep.Await;

    bool IsMeterFull => m_iMeterCount >= METER_MAX;

    /// <summary>True when the dough is done, which in a challenge it never is.</summary>
    bool func_Knead()
    {
        m_iProcSub = m_iProcSub switch
        {
            KneadStep.SetUp => AskForGesture(),
            KneadStep.SlideIn when FrameCounter.Reaches(ref m_fCount, m_YajiMoveCnt) => SetCommandStart(),
            KneadStep.Await => AwaitGesture(),
            KneadStep.Pause => Pause(),
            _ => m_iProcSub,
        };
        return m_iProcSub == KneadStep.SetUp && IsMeterFull;
    }

    KneadStep AskForGesture()
    {
        ReleaseArrowMove();
        m_YajiMoveCnt = Set_InputCommand().Get_MoveFrame();
        m_scrMGLineAnim.Change(INST_OUT);
        return KneadStep.SlideIn;
    }

    KneadStep AwaitGesture()
    {
        m_fCount += qzSysDef.qzCOUNT_UP();
        _hasTouched |= qzInput.IsTpDatJust();
        _hasMissed |= _hasTouched && m_scrTouchLine?.s_MoveFlag == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_RELEASE;
        _hasMissed |= m_scrTouchRoll?.IsBrokenOff == true;
        if (!Get_Input()) return KneadStep.Await;

        _hasMissed = false;
        Set_InputOut();
        float taken = Math.Min(m_fCount + m_YajiMoveCnt, INPUT_FRAME_MAX);
        m_fSpeed = ANIM_SPEED_UP * (INPUT_FRAME_MAX - taken) / INPUT_FRAME_MAX;
        Knead();
        Score(answerFrames: m_fCount);
        m_fInputWait = taken - INPUT_FRAME_AHEAD;
        m_fCount = 0;

        Init_Input();
        if (IsMeterFull) m_scrFood.SetTextureChange();
        else if (!m_eInput.IsCircle) HintAtNextSwipe();
        return KneadStep.Pause;
    }

    void Knead()
    {
        m_scrHand.Set_Anim(m_eInput, m_fSpeed);
        m_scrFood.Set_Anim(m_eInput, m_fSpeed);
        m_bDirection = true;
        m_iMeterCount += METER_SPD;
        m_scrMeter.m_Target = m_iMeterCount;
        m_scrBowl.Set_Shake();
        Set_EffHart();
        if (IsChallenge && IsMeterFull) m_iMeterCount -= METER_MAX;
    }

    /// <summary>Points, combo and added time, all of which count only in a challenge.</summary>
    void Score(float answerFrames)
    {
        float window = m_iMeterCount < METER_MAX - 1 ? CHALLENGE_BONUS_TIME : CHALLENGE_BONUS_TIME_ROLL;
        s_points.Add(answerFrames <= window, answerFrames, (int)(window + CHALLENGE_PLUS_TIME));
        if (answerFrames <= window && IsChallenge) s_EffectTask.EntryPTLightEx(m_scrFood.Object);
    }

    KneadStep Pause()
    {
        m_bDirection = false;
        if (!FrameCounter.Reaches(ref m_fCount, m_fInputWait)) return KneadStep.Pause;

        if (!IsMeterFull) Set_InputNext();
        return KneadStep.SetUp;
    }

    void Set_EffHart() => RES_EFF_OK.Copy(Object).Get<eff_PT_ox>()!.SetAppMode(_EFF_PT_OX_APP_DEF._EFF_PT_OX_APP_PT);
}
