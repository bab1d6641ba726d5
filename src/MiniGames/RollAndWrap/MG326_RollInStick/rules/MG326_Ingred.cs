/*
 * Takes the dough from hanging to its end, one step per state. While it waits, strokes wind it on
 * and, if counting is enabled, idle time adds up. Idling too long leads to NoInput, where it stays
 * until a caller that has seen IsNoInput calls SetProcPreFall; then it falls, splats and ends.
 * Being fully wound leads to the same End, so IsEnd alone does not tell success from failure.
 * Initialize must come before the fall, since the splat copies its effect from there.
 */
namespace Kelu.MiniGames.MG326;

/// <summary>
/// The dough on the mould. Without strokes it shakes three times, ever more strongly, and then slips off and splats.
/// </summary>
sealed class MG326_Ingred : MG326_Winding
{
    const float c_fFrmw_NoInputMax = 300, c_fHeight_Fall = 0, c_fFrm_Fall = 30, c_fPosY_FailEffect = -190;

    static readonly Vector3 c_vec3Pos_Fall = new(0, -25, 0);

    /// <summary>When it shakes, as a share of its patience, and how strongly.</summary>
    static readonly (float At, float Strength)[] Warnings = [(0.4f, 0.2f), (0.6f, 0.5f), (0.8f, 1)];

    public Animator m_cmpAnimator = null!;

    Step m_iProc;
    int m_iCnt_Warning;
    float m_fFrm_NoInput, m_fCounter;
    bool m_bNoInputEnable;
    task_ModelCircleJump m_cmpMove = null!;
    SceneObject m_resEfGusha = null!;

    enum Step { Wait = 0, NoInput = 10, PreFall = 20, Fall = 21, AppFailEffect = 22, End = 99 }

    /// <summary>It has shaken since the last stroke.</summary>
    public bool IsSlipping => m_iCnt_Warning > 0;

    public static MG326_Ingred Entry(SceneObject res, SceneObject parent, Vector3 pos) =>
        res.Copy(parent).At(pos).Get<MG326_Ingred>()!;

    public void Initialize(SceneObject resEffect) => m_resEfGusha = resEffect;

    public void StartNoInputCounting() => m_bNoInputEnable = true;

    /// <summary>
    /// Pauses the count but keeps what has added up; a stroke sets it back to zero.
    /// </summary>
    public void SetNoInput() => m_bNoInputEnable = false;

    public void SetProcPreFall() => m_iProc = Step.PreFall;

    /// <summary>Whether it has been left alone for too long.</summary>
    public bool IsNoInput() => m_iProc == Step.NoInput;

    /// <summary>Whether it is wound up, or has splatted.</summary>
    public bool IsEnd() => m_iProc == Step.End;

    public override void AddRollCount()
    {
        // After the end a stroke neither counts nor sounds.
        if (IsEnd()) return;

        base.AddRollCount();
        SoundManager.playSE(SE.SE_SURIOROSU2);
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        (m_iCnt_Warning, m_fFrm_NoInput) = (0, 0);
    }

    protected override void OnStarted() => qzModelAnim_Mecanim.SetStop(m_cmpAnimator);

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Wait: Hang(); break;
            case Step.PreFall: Fall(); break;
            case Step.Fall when m_cmpMove.IsEnd(): Splat(); break;
            case Step.AppFailEffect when FrameCounter.Reaches(ref m_fCounter, eff_Gusha.EFF_FRAME_DEF): m_iProc = Step.End; break;
        }
    }

    void Hang()
    {
        // The end depends on how far the animation has come, not on the strokes. A stroke adds
        // 0.05 to the target and the animation follows by 0.005 per count, so it needs 10 counts
        // per stroke and 200 for all 20.
        Wind(m_cmpAnimator);
        if (IsWound) m_iProc = Step.End;
        else if (m_bNoInputEnable) WaitForStrokes();
    }

    void WaitForStrokes()
    {
        m_fFrm_NoInput += qzSysDef.qzCOUNT_UP();
        if (m_fFrm_NoInput >= c_fFrmw_NoInputMax)
        {
            m_iProc = Step.NoInput;
        }
        else if (m_iCnt_Warning < Warnings.Length && m_fFrm_NoInput >= Warnings[m_iCnt_Warning].At * c_fFrmw_NoInputMax)
        {
            // Moving the index on here lets each warning play once until a stroke resets it. With
            // a patience of 300 they come at 120, 180 and 240.
            var way = new Vector3(0, Warnings[m_iCnt_Warning++].Strength, 0);
            task_ModelWarning.EntryPlay(Object, way, task_ModelWarning.WARNING_MOVE_FRAME * 2);
        }
    }

    void Fall()
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, c_vec3Pos_Fall, c_fHeight_Fall, c_fFrm_Fall)!;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        m_iProc = Step.Fall;
    }

    void Splat()
    {
        m_cmpMove.Release();
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
        var seen = qzModel_Matrix.Get_ScreenTranse(Object);
        // The splat keeps the sideways place where the dough is seen after its fall, but its
        // height on the screen is fixed.
        eff_Gusha.Entry(m_resEfGusha, seen.WithY(c_fPosY_FailEffect), eff_Gusha.UntilTakenAway);
        m_iProc = Step.AppFailEffect;
    }
}
