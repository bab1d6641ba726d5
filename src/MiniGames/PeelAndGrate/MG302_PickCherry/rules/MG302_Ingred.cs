using static Kelu.Game.SPD_LINE_MOVE_FLAG_;
using static Kelu.MiniGames.MG302.eMG302_INGRED_RESULT;

namespace Kelu.MiniGames.MG302;

/// <summary>
/// A pair of cherries or a clam: it hops into its place, waits to be flicked, stretches when it is pulled, and shows what comes
/// of the flick.
/// </summary>
sealed partial class MG302_Ingred : Component
{
    enum Step
    {
        Wait, App, AppEnd, WaitInput, EndInput, Slow, SlowDirection, SlowEnd, Good, GoodEnd, Fast, FastDirection, FastEnd,
    }

    public const float Size = 1.5f;

    /// <summary>The part that pulses when a flick was great.</summary>
    public const string ModelName = "Model";

    const float c_fHeight_App = 10, c_fFrm_App = 30;
    const float c_fRot_Input = 90;
    const SE c_seInto = SE.SE_KYOTSU_OTOSU_HANNYOU, c_seArrive = SE.SE_KYOTSU_CHAKUCHI1, c_seTouch = SE.SE_1ST_FINGER_TEST;

    /// <summary>The pull that stretches it fully.</summary>
    const float m_fMaxLength = 1.2f;

    static readonly Vector3 c_vec3Pos_InitAdjust = new(0, 0, 10), c_vec3Pos_CherryAdjust = new(0, 0, 1);
    static readonly Vector3 c_vec3Scl_Init = new(Size), c_vec3Rot_Init = new(0, 180, 0);

    /// <summary>None on a clam.</summary>
    public SceneObject? m_objCherry_Right, m_objCherry_Left;

    Step m_iProc;
    eMG302_INGRED_RESULT m_eResult;
    float m_fCounter, m_fFrm_WaitAppMax;
    Vector3 m_vec3Pos_App;
    Vector3? m_vec3Pos_FirstTouch;
    task_ModelCircleJump? m_cmpMove;
    qzTouchCheck_SpdLine? m_cmpInputSpd;
    SceneObject m_objTpCollider = null!, m_resPtShibuki = null!, m_resEfGusha = null!;
    bool m_bPause;

    /// <summary>It can be flicked now.</summary>
    public bool IsWaitingForFlick => m_iProc == Step.WaitInput && !m_bPause;

    /// <param name="pose">How a pair of cherries lies.</param>
    /// <param name="waitFrames">Before it hops in.</param>
    public static MG302_Ingred Entry(SceneObject template, SceneObject parent, Vector3 place, int? pose, float waitFrames)
    {
        var start = place + c_vec3Pos_InitAdjust + (pose is null ? Vector3.Zero : c_vec3Pos_CherryAdjust);
        var ingred = template.Copy(parent).At(start).Scaled(Size).Get<MG302_Ingred>()!;
        ingred.Object.LocalAngles = c_vec3Rot_Init;
        (ingred.m_vec3Pos_App, ingred.m_fFrm_WaitAppMax) = (place, waitFrames);
        if (pose is not { } number) return ingred;

        var pair = MG302_Tbl.Cherries[number];
        Lay(ingred.m_objCherry_Right!, pair[0]);
        Lay(ingred.m_objCherry_Left!, pair[1]);
        return ingred;

        static void Lay(SceneObject cherry, MG302_CHERRY_DATA data) =>
            (cherry.LocalPosition, cherry.LocalAngles) = (data.m_vec3Pos_Cherry, data.m_vec3Rot_Cherry);
    }

    public static void LoadSe() => SoundManager.loadSE(c_seInto, c_seArrive, c_sePick, c_seSlow, c_seFast);

    public void Initialize(SceneObject tpCollider, SceneObject ptShibuki, SceneObject resGusha) =>
        (m_objTpCollider, m_resPtShibuki, m_resEfGusha) = (tpCollider, ptShibuki, resGusha);

    public void SetProcWaitInput()
    {
        AwaitFlick();
        m_iProc = Step.WaitInput;
    }

    /// <summary>Flicked well now, it waits for its turn until <see cref="SetReStart"/>; a bad flick is forgotten.</summary>
    public void SetPause() => m_bPause = true;

    /// <summary>It can't be flicked any more.</summary>
    public void SetEnd()
    {
        SetPause();
        ReleaseInput();
    }

    public void SetReStart() => m_bPause = false;

    public eMG302_INGRED_RESULT GetInputResult() => m_eResult;

    public bool IsAppEnd() => m_iProc == Step.AppEnd;

    public bool IsEndInput() => m_iProc == Step.EndInput;

    public bool IsSlowEnd() => m_iProc == Step.SlowEnd;

    public bool IsGoodEnd() => m_iProc == Step.GoodEnd;

    public bool IsFastEnd() => m_iProc == Step.FastEnd;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Wait when FrameCounter.Reaches(ref m_fCounter, m_fFrm_WaitAppMax):
                Jump(m_vec3Pos_App, c_fHeight_App, c_fFrm_App);
                SoundManager.playSE(c_seInto);
                m_iProc = Step.App;
                break;
            case Step.App when HasArrived():
                SoundManager.playSE(c_seArrive);
                m_iProc = Step.AppEnd;
                break;
            case Step.WaitInput:
                TakeFlick();
                if (m_iProc == Step.WaitInput) Stretch();
                break;
            default:
                React();
                break;
        }
    }

    void AwaitFlick()
    {
        m_cmpInputSpd = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Object, Object, c_fRot_Input, false);
        m_cmpInputSpd.SetStartSpdCheck();
    }

    void ReleaseInput()
    {
        m_cmpInputSpd?.qzReleaseLineCommandTask();
        m_cmpInputSpd = null;
    }

    void TakeFlick()
    {
        if (m_cmpInputSpd is not { } input) return;

        var state = input.qzCheckLineCommand();
        if (state == SPD_LINE_MOVE_FLAG_JUST_TOUCH) SoundManager.playSE(c_seTouch);
        if (state != SPD_LINE_MOVE_FLAG_COMMAND) return;

        m_eResult = keluGameInfo.CHK_MENU_MODE_CHALLENGE()
            ? input.GetCommandSpd() switch
            {
                eTPSPEED.AVOID => _SLOW, eTPSPEED.MIN or eTPSPEED.NORMAL => _GOOD, eTPSPEED.FAST => _GREAT, eTPSPEED.MAX => _FAST,
                _ => m_eResult,
            }
            : input.GetCommandSpd_Simple() switch
            {
                eTPSPEED_SIMPLE.AVOID => _SLOW, eTPSPEED_SIMPLE.NORMAL => _GOOD, eTPSPEED_SIMPLE.MAX => _FAST,
                _ => m_eResult,
            };
        ReleaseInput();
        if (m_bPause && m_eResult is _SLOW or _FAST) AwaitFlick();
        else m_iProc = Step.EndInput;
    }

    /// <summary>Longer and thinner, the further it is pulled towards the bowl.</summary>
    void Stretch()
    {
        float stretch = 0;
        if ((m_vec3Pos_FirstTouch is not null || qzCommon.chkTPcell(Object)) && TouchedPlace() is { } place)
        {
            m_vec3Pos_FirstTouch ??= place;
            float pull = m_vec3Pos_FirstTouch.Value.Z - place.Z;
            stretch = 0.5f * Maths.Clamp01(pull / m_fMaxLength);
        }
        else
        {
            m_vec3Pos_FirstTouch = null;
        }

        Object.LocalScale = new(c_vec3Scl_Init.X - stretch, Object.LocalScale.Y, c_vec3Scl_Init.Z + stretch);
    }

    Vector3? TouchedPlace()
    {
        if (!qzInput.IsTpDat()) return null;
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var hit = qzScreenUtil.qzGetPointOnSquare(SceneCameras.Main!, touch.X, touch.Y, m_objTpCollider);
        return hit.m_bResult ? hit.m_vec3HitPosition : null;
    }

    void Jump(Vector3 target, float height, float frames) =>
        m_cmpMove = task_ModelCircleJump.Entry(Object, target, height, frames);

    bool HasArrived() => m_cmpMove!.Finish();
}
