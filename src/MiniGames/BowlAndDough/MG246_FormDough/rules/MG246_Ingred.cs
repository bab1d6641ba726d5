using static Kelu.MiniGames.MG246.eMG246_INGRED_STATE_DEF;
using static Kelu.MiniGames.MG246.MG246_Ingred.Step;

namespace Kelu.MiniGames.MG246;

/// <summary>The shape that a dough was given: pinched in its middle, or squashed to one side.</summary>
enum eMG246_INGRED_STATE_DEF { _NONE, _CENTER, _LEFT, _RIGHT, _MAX }

/// <summary>A piece of dough. It waits beside its place, hops there, is shaped and leaves.</summary>
sealed class MG246_Ingred : Component
{
    /// <summary>The animator's parameter for the shape.</summary>
    public const string StateParameter = "state";

    const float c_fSecond_Bofun = 0.1f, c_fHeight_Move = 5, c_fFrm_Move = 12, c_fSpd = 6, c_fFrm_AnimWait = 30;
    const int c_iCnt_Bofun = 1;

    /// <summary>The place to wait at, from its own.</summary>
    static readonly Vector3 c_vec3Pos_Arrive = new(-10, 0, 0);

    /// <summary>So high that the dough cuts nothing off the puff.</summary>
    static readonly Vector3 Above = new(0, 1.6f, 0);

    static readonly Vector3 c_vec3SclBofun_First = new(1.1f), c_vec3SclBofun_Last = Vector3.One;

    public Animator m_cmpAnimator = null!;
    public PinchedPasta Pasta = null!;

    Vector3 m_vec3StagePosition;
    SceneObject m_resIngredMove = null!, m_resEfBohun = null!;
    MG_IngredMove m_cmpIngredMove = null!;
    task_ModelCircleJump m_cmpMove = null!;
    task_Bofun m_cmpBofun = null!;
    eMG246_INGRED_STATE_DEF m_eState;
    float m_fCounter;
    bool m_bPlayFirstSe;
    Step m_iProc;

    internal enum Step { App, Arrive, WaitArrive, ToStage, ArriveStage, Ready, Anim, Success, Failure, Escape, End }

    public bool IsWaitArrive => m_iProc == WaitArrive;

    public bool IsWait => m_iProc == Ready;

    public bool IsSuccess => m_iProc == Success;

    public bool IsFailure => m_iProc == Failure;

    public bool IsEnd => m_iProc == End;

    public bool IsTouched => qzCommon.chkTPcellJust(Object);

    /// <param name="se">For the first one, which arrives with a sound and a puff.</param>
    public static MG246_Ingred Entry(
        SceneObject res, SceneObject parent, Vector3 pos, SceneObject resIngredMove, bool se, SceneObject resEf)
    {
        var dough = res.Copy(parent).At(pos + c_vec3Pos_Arrive).Get<MG246_Ingred>()!;
        (dough.m_vec3StagePosition, dough.m_bPlayFirstSe) = (pos, se);
        (dough.m_resIngredMove, dough.m_resEfBohun) = (resIngredMove, resEf);
        return dough;
    }

    public void SetProcToStage()
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, m_vec3StagePosition, c_fHeight_Move, c_fFrm_Move);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        m_iProc = ToStage;
    }

    public void SetProcAnim(eMG246_INGRED_STATE_DEF eChangeState)
    {
        if (m_iProc != Ready) return;

        SoundManager.playSE(eChangeState == _CENTER ? SE.SE_KYOTSU_AJIMI_EAT : SE.SE_GOCHISOU_EAT);
        qzModelAnim_Mecanim.SetSpeed(m_cmpAnimator, c_fSpd);
        m_cmpAnimator.Set(StateParameter, (int)eChangeState);
        (m_eState, m_fCounter, m_iProc) = (eChangeState, 0, Anim);
    }

    /// <summary>Only a shaped or squashed one leaves.</summary>
    /// <param name="plate">Where a star announces the next one, if this one is shaped.</param>
    public void SetProcEscape(SceneObject plate)
    {
        if (m_iProc is not (Success or Failure)) return;

        m_cmpIngredMove = MG_IngredMove.Entry(
            Object, eINGRED_MOVE_MODE.OUT, IsSuccess ? m_resIngredMove : null, changeAt: plate.Position)!;
        m_iProc = Escape;
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        qzModelAnim_Mecanim.SetStop(m_cmpAnimator);
        if (m_bPlayFirstSe) SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        m_cmpIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN)!;
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case App when m_cmpIngredMove.Get_End():
                m_cmpIngredMove.Release();
                m_iProc = m_bPlayFirstSe ? Arrive : WaitArrive;
                if (m_bPlayFirstSe) Plop();
                break;
            case Arrive or ArriveStage when m_cmpBofun.isEnd():
                m_cmpBofun.Release();
                m_iProc = m_iProc == Arrive ? WaitArrive : Ready;
                break;
            case ToStage when m_cmpMove.IsEnd():
                m_cmpMove.Release();
                m_iProc = ArriveStage;
                Plop();
                break;
            case Anim when FrameCounter.Reaches(ref m_fCounter, c_fFrm_AnimWait):
                m_iProc = m_eState == _CENTER ? Success : Failure;
                break;
            case Escape when m_cmpIngredMove.Get_End():
                m_cmpIngredMove.Release();
                m_iProc = End;
                break;
        }
    }

    void Plop()
    {
        m_cmpBofun = task_Bofun.Entry_Relative(
            Object, Object, c_vec3SclBofun_First, c_vec3SclBofun_Last, c_fSecond_Bofun, SE.SE_WD1_KYOTSU_BOFUN, c_iCnt_Bofun,
            false);
        eff_PT_Smoke_Common.Entry_Smoke12_00(m_resEfBohun, Object, Above, eEFF_PT_SMOKE_12_00_TYPE._APP_SPREAD_SMALL);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
    }
}
