namespace Kelu.MiniGames.MG039;

// Counting the slices, points and time, and the end.
sealed partial class MG039_Slicer
{
    /// <summary>The slices that are enough.</summary>
    const int ON_MAX = 30;
    const float EFF_C_KIRA_WIDTH = 315, EFF_C_KIRA_HEIGHT = 260, EFF_C_KIRA_MAX = 15;

    /// <summary>The points for a slice, and what a quick one earns at most.</summary>
    const int c_iAddScore = 150, c_iAddTimeScore = 200;

    /// <summary>Within this span the extra points fall to nothing; a slice is quick this soon after the one before.</summary>
    const float c_fFrm_ChellengeScoreTime = 2 * qzSysDef._FPS_UPDATE, c_fFrm_ChellengeBonusTime = 0.5f * qzSysDef._FPS_UPDATE;

    /// <summary>So many quick slices in a row win so much time.</summary>
    const int c_iCnt_FastInputMax = 10;
    const float c_fAddTime = 4 * qzSysDef._FPS_UPDATE;

    static readonly float CAMERA_MOVE_FRAME = qzSysDef.qzCHG_FPS(10), EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15);

    Routine? _ending;
    int m_iCountMeter, m_iFastInputCnt;
    float m_fFrm_TimeScore;

    /// <summary>A stroke throws a slice at present.</summary>
    public bool IsAwaitingStroke => m_scrFloor.IsAwaitingStroke;

    public Tip? Advice => _ending == null && IsAwaitingStroke ? Stroking : null;

    /// <summary>What to do in this variant.</summary>
    public Tip Stroking => VariantUpTo(c_iUseParaTbl.Length - 1) == (int)eMG039_MG_NO.BABAROA ? Tip.Lemon : Tip.Cheese;

    /// <summary>Scores a slice, and answers whether it has won time.</summary>
    public bool ChallengeScoreAdd()
    {
        int points = c_iAddScore + (int)((1 - m_fFrm_TimeScore / c_fFrm_ChellengeScoreTime) * c_iAddTimeScore);
        MG_NumberScore.AddScore(points);
        m_iFastInputCnt = m_fFrm_TimeScore <= c_fFrm_ChellengeBonusTime ? m_iFastInputCnt + 1 : 0;
        m_fFrm_TimeScore = 0;
        if (m_iFastInputCnt < c_iCnt_FastInputMax) return false;

        m_iFastInputCnt = 0;
        MoveClock.AddTime((int)c_fAddTime);
        return true;
    }

    public void ChallengeReset() => m_iFastInputCnt = 0;

    public override int Done => m_scrFloor.m_iOnCount;

    protected override int Goal => ON_MAX;

    protected override bool IsBusy => _ending is { IsDone: false };

    protected override void JustStart()
    {
        m_scrHand.Set_Move();
        m_scrFloor.Set_StartInput(MAIN_CAMERA, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM), m_objTool);
    }

    protected override void Play()
    {
        Count();
        m_fFrm_TimeScore = Math.Min(m_fFrm_TimeScore + qzSysDef.qzCOUNT_UP(), c_fFrm_ChellengeScoreTime);
        if (IsOver) _ending ??= StartRoutine(Present());
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        Close();
        m_scrHand.Set_End();
    }

    void Count()
    {
        if (Done <= m_iCountMeter) return;

        m_iCountMeter = Done;
        if (m_objfood != null) scr039_Anim.Get_Component(m_objfood)?.Set_AnimPer((float)m_iCountMeter / ON_MAX);
        m_scrMeter?.Set(Math.Min(m_iCountMeter, ON_MAX), 2);
    }

    void Close()
    {
        m_scrFloor.Set_EndInput();
        scr039_Food.s_bRelease = true;
    }

    /// <summary>A last look at the work.</summary>
    IEnumerator<Wait> Present()
    {
        Caption.ReportSuccess();
        Close();
        qzMoveCamera.Entry_Kill(MAIN_CAMERA, Views.CAMERA_PARA_LOOK[m_iParaNo], CAMERA_MOVE_FRAME);
        m_scrHand.Set_Center();
        yield return Wait.Until(() => m_scrHand.IsEnd() && m_scrFloor.IsEnd());
        eff_PT_CircleKira.Entry(
            RES_CIRCLE_KIRA, 0, 0, EFF_C_KIRA_HEIGHT, EFF_C_KIRA_WIDTH, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        yield return FrameCounter.Frames(EFF_C_KIRA_FRAME);
    }
}
