using static Kelu.MiniGames.MG060.MG060_MOVE;

namespace Kelu.MiniGames.MG060;

// The blows. Each quick one makes the next swing and the next turn of the hand faster; a rest makes them slower again.
sealed partial class MG060_Mochituki
{
    public const int CLEAR_MAX = 30;

    const int MAX_SPD_COMBO_NUM = 10, MeterSpeed = 2;
    const float MIN_HAND_SPD = 1.2f, MAX_HAND_SPD = 5, MIN_KINE_SPD = 0.4f, MAX_KINE_SPD = 3;

    /// <summary>So many idle frames until the first step of speed is lost, and then for each further one.</summary>
    const float COMBO_PLUS_CNT = 60, COMBO_MINUS_CNT = 30;

    /// <summary>One sees the hand through it.</summary>
    static readonly Color Steam = Color.White.WithAlpha(0.45f);

    /// <summary>So that no puff sticks in the rice.</summary>
    static readonly Vector3 SmokeRise = new(0, 3, 0);

    /// <summary>The share of the swing at which the pestle strikes.</summary>
    const float Strike = 0.5f;

    const float OK_CAMERA_CNT = 20, CAMERA_OK_ANIM_DIV = 0.99f, SMOKE_ONE_SCALE = 2, SMOKE_SCALE = 3, END_WAIT_CNT = 60;
    const float END_KIRA_W = 270, END_KIRA_H = 200, DIV_Y_KIRA = 0, ShockAside = 80;
    const int CIRCLE_KIRA_NUM = 20;

    // For points: what a blow earns, how long the reaction is counted, and how quick it must be.
    const int NORMAL_SCORE = 20;
    const float m_fCntMax = 180, m_fHealTime = 9, CNT_GOOD = 9;

    int s_ClearNum;
    float s_Cnt, s_CommandWaitCnt, m_fCnt;
    bool s_CommandOverFlag, s_MochiHitFlag, m_bCnt = true;
    qzMoveCamera? s_OKCameraAnim;

    public MG060_MOVE s_MoveFlag { get; private set; }

    /// <summary>The good blows so far; none are counted in a challenge.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => !IsSafe && s_MoveFlag != END;

    /// <summary>The steps of speed that a steady rhythm has earned.</summary>
    public int s_ComboNum { get; private set; }

    /// <summary>Whether a click is taken and the hand is out of the way.</summary>
    public bool IsSafe => s_MoveFlag == COMMAND && s_HandTask.CheckWait();

    public Tip? Advice => s_HandTask.IsHurt ? Tip.Ouch : s_MoveFlag is COMMAND or ATTACK_ANIM ? Tip.Pound : null;

    float Speed => (float)s_ComboNum / MAX_SPD_COMBO_NUM;

    protected override void Play()
    {
        switch (s_MoveFlag)
        {
            case COMMAND: AwaitClick(); break;
            case ATTACK_ANIM: Swing(); break;
            case NG_ANIM_HAND when s_HandTask.CheckWait(): Enter(COMMAND); break;
            case LAST_HAND_WAIT when s_HandTask.CheckWait(): Praise(); break;
            case END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT): Enter(END); break;
        }
    }

    void AwaitClick()
    {
        if (s_HandTask.CheckWait())
        {
            m_bCnt = true;
            SlowDown();
        }

        if (qzCommon.chkTPcellJust_Camera(Rice, p_Camera)) BeginSwing();
        if (m_bCnt) m_fCnt = Math.Min(m_fCnt + qzSysDef.qzCOUNT_UP(), m_fCntMax);
    }

    void SlowDown()
    {
        if (!FrameCounter.Reaches(ref s_CommandWaitCnt, s_CommandOverFlag ? COMBO_MINUS_CNT : COMBO_PLUS_CNT)) return;
        if (s_CommandOverFlag) s_ComboNum = Math.Max(s_ComboNum - 1, 0);
        s_CommandOverFlag = true;
    }

    void BeginSwing()
    {
        GripSound.Play();
        if (!s_CommandOverFlag) s_ComboNum = Math.Min(s_ComboNum + 1, MAX_SPD_COMBO_NUM);
        qzModelAnim_Mecanim.SetTime_String(_swing, MortarTools.Swing, iLayer: 0, fFade: 0, fStart: 0);
        qzModelAnim_Mecanim.SetSpeed(_swing, float.Lerp(MIN_KINE_SPD, MAX_KINE_SPD, Speed));
        s_CommandWaitCnt = 0;
        s_CommandOverFlag = s_MochiHitFlag = m_bCnt = false;
        Enter(ATTACK_ANIM);
    }

    void Swing()
    {
        if (!s_MochiHitFlag && qzModelAnim_Mecanim.GetNowNormalizeTime(_swing, iLayer: 0) >= Strike)
        {
            s_MochiHitFlag = true;
            StopShaking();
            if (s_HandTask.CheckHit())
            {
                HitHand();
                return;
            }

            Pound();
        }

        if (qzModelAnim_Mecanim.IsEnd(_swing, iLayer: 0)) Enter(s_ClearNum < CLEAR_MAX ? COMMAND : LAST_HAND_WAIT);
    }

    void StopShaking()
    {
        if (s_OKCameraAnim == null) return;
        s_OKCameraAnim.Release();
        s_OKCameraAnim = null;
        qzMoveCamera.Entry(p_Camera, BASE_CAMERA_DATA);
    }

    void Pound()
    {
        var smoke = effPT_Smoke_EX.Entry(s_SmokeEffectData, Rice.Parent, eEFF_SMOKE_TYPE._12_00, eEFF_SMOKE_APP_COLOR._DEF,
            eEFF_SMOKE_APP_PAT._NORMAL, RiceTop + SmokeRise);
        qzParticle.SetEmitterScale(smoke, SMOKE_ONE_SCALE);
        smoke!.LocalScale = new(SMOKE_SCALE);
        foreach (var puffs in smoke.GetAllInTree<ParticleEmitter>()) puffs.Color = Steam;
        s_OKCameraAnim = qzMoveCamera.Entry_Shake_DivRatio(p_Camera, CAMERA_OK_ANIM_DIV, OK_CAMERA_CNT);
        SoundManager.playSEone(SE.SE_PAN_KIJI_TATAKITSUKERU);
        if (IsChallenge)
        {
            Score();
        }
        else
        {
            s_ClearNum++;
            s_MeterTask!.Set(s_ClearNum, MeterSpeed);
        }

        _rice.Pound(1f / CLEAR_MAX);
        s_HandTask.SetHandAnimStart(float.Lerp(MIN_HAND_SPD, MAX_HAND_SPD, Speed));
    }

    /// <summary>The faster the rhythm, the quicker a click must follow the arrow.</summary>
    void Score()
    {
        float window = CNT_GOOD / (MAX_KINE_SPD / MIN_KINE_SPD) * (MAX_SPD_COMBO_NUM - s_ComboNum);
        float lost = m_fCnt * 100 / m_fCntMax;
        if (m_fCnt <= window)
        {
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
            MG_NumberScore.AddScore((int)(100 - lost));
            MoveClock.m_AddTime = (int)m_fHealTime;
            task_ChallengeCombo.AddComboNum(false);
            SpreadTask!.EntryPTLightEx(Top);
        }
        else
        {
            MG_NumberScore.AddScore((int)(120 - lost));
        }

        m_fCnt = 0;
    }

    void HitHand()
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(Top);
        eff_EF_Shock_00.SetInit_NotStar(s_ShockEffect, seen.WithX(ShockAside));
        eff_EF_Shock_00.SetInit_NotStar(s_ShockEffect, seen.WithX(-ShockAside), 180);
        s_HandTask.SetHitAnim();
        s_ComboNum = 0;
        SoundManager.playSEone(SE.SE_PAN_KIJI_TATAKU);
        _rice.Rest();
        if (IsChallenge) task_ChallengeCombo.ResetComboNum();
        Enter(NG_ANIM_HAND);
    }

    void Praise()
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(Top);
        eff_PT_CircleKira.Entry(
            s_KiraParticle, seen.X, seen.Y + DIV_Y_KIRA, END_KIRA_H, END_KIRA_W, END_WAIT_CNT, CIRCLE_KIRA_NUM);
        Enter(END_WAIT);
    }
}
