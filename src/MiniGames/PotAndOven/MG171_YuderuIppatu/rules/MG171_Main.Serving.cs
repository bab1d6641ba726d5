using static Kelu.MiniGames.MG171.MG171_Main.Proc;
using Portion = Kelu.MiniGames.MG171.MG171_Ingred.Proc;

namespace Kelu.MiniGames.MG171;

// From the pot through the air into the bowl, five times. Noodles that fly away only cost time.
sealed partial class MG171_Main
{
    internal enum Proc
    {
        PreSuimenFloat, PreEntryIngred, PreWaitIngredIn, WaitIngredScoopUp, PlaySwing, WaitMoveThrow, WaitThrow,
        WaitThrowDirection, WaitIngredEscape, SuccessIngred, FailureIngred, WaitFailureEscape, WaitCameraReturn,
        WaitBoilBefore, End,
    }

    const float c_fFrm_MoveCamera = 30, c_fFrm_WaitEffectSuccess = 90, c_fFrm_BoilBefore = 120;
    const float c_fKiraHeight = 150, c_fKiraWidth = 180, PraiseLift = 45, c_fOneWaveCount = 20, c_fOneWaveRatio = 0.8f;
    const int c_fOneWaveNum = 3;
    const SE c_sePreScoopUp = SE.MG02_BLOOM;

    /// <summary>Over the pot, before the strainer in the air, and over the bowl.</summary>
    public static readonly MOVE_CAMERA_PARA CameraInit = new(146, new(71, 15.5f, 0), new(308, 0, 0));
    static readonly MOVE_CAMERA_PARA CameraScoopUp = new(240, new(74, 47, 0), new(348, 0, 0));
    static readonly MOVE_CAMERA_PARA CameraThrow = new(165, new(-9, 8, 0), new(315, 0, 0));

    static readonly Vector3 c_vec3Pos_ToolYukiri_Init = new(2, 80, 0), c_vec3Pos_ToolYukiri_Into = new(2, 6.5f, 0);
    static readonly Vector3 c_vec3Pos_IngredSub = new(-74.04176f, -4.3f, 0);
    static readonly Vector3 c_vec3Pos_InstInto = new(-94, 12, 0), c_vec3Rot_InstInto = new(0, 90, 0);

    MG171_Ingred m_cmpIngred = null!;
    MG171_IngredSub? m_cmpIngredSub;
    qzMoveCamera? m_cmpMoveCamera;
    float m_fCounter;
    bool m_bAppLightEx;

    public Proc m_iProc { get; private set; }

    public Vector3 PortionPlace => m_cmpIngred.Middle;

    public Tip? Advice => m_iProc switch
    {
        PlaySwing when m_cmpIngred.m_iProc is Portion.Swing_SuccessEfWait or Portion.Swing_Success => null,
        PlaySwing => m_cmpIngred.IsTooGentle ? Tip.Faster : Tip.Shake,
        WaitThrow => Tip.Flick,
        SuccessIngred => Tip.Served,
        FailureIngred => Tip.Lost,
        WaitBoilBefore => Tip.Boil,
        _ => null,
    };

    protected override void Play()
    {
        m_iProc = m_iProc switch
        {
            WaitIngredScoopUp when Is(Portion.ScoopUp) && IsCameraAtRest() => Swing(),
            PlaySwing when Is(Portion.Swing_Success) => CarryOver(),
            PlaySwing when Is(Portion.Swing_Failure) => Lose(),
            WaitMoveThrow when Is(Portion.WaitThrow) && IsCameraAtRest() => AskForFlick(),
            WaitThrow when m_cmpIngred.IsThrowInput => Throw(),
            WaitThrowDirection when Is(Portion.ThrowDirectionEnd) => Withdraw(),
            WaitIngredEscape when Is(Portion.End) => Praise(),
            SuccessIngred when FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitEffectSuccess) => GoOn(),
            FailureIngred when Is(Portion.FailureEfEnd) && IsCameraAtRest() => LeaveInVain(),
            WaitFailureEscape when Is(Portion.FailureEscapeEnd) => BoilNext(),
            WaitCameraReturn when IsCameraAtRest() => ClearTable(),
            WaitBoilBefore => AwaitBoiling(),
            _ => m_iProc,
        };
    }

    bool Is(Portion step) => m_cmpIngred.m_iProc == step;

    bool IsCameraAtRest()
    {
        if (m_cmpMoveCamera == null) return true;
        if (!m_cmpMoveCamera.Finish()) return false;
        m_cmpMoveCamera = null;
        return true;
    }

    void MoveCamera(MOVE_CAMERA_PARA view) =>
        m_cmpMoveCamera = qzMoveCamera.Entry(qzModel_CameraMain.Get_clsCamera(), view, c_fFrm_MoveCamera);

    void NewPortion()
    {
        m_cmpIngred = MG171_Ingred.Entry(
            m_objMainParent, m_resIngred, m_resTool_Yukiri, c_vec3Pos_ToolYukiri_Init, c_vec3Pos_ToolYukiri_Into);
        (m_cmpIngred.m_cmpMGLine_Swing, m_cmpIngred.m_cmpMGLine_Into) = (m_cmpLinkedMGLine_Swing, m_cmpLinkedMGLine_Into);
        m_cmpIngred.m_objTpCollider = m_objLinkedTpCollider;
    }

    void NewDish() =>
        m_cmpIngredSub = MG171_IngredSub.Entry(m_resIngredSub, Object, m_resTool_Dish, c_vec3Pos_IngredSub);

    Proc ScoopUp()
    {
        m_cmpIngred.SetProcMoveToScoopUp();
        MoveCamera(CameraScoopUp);
        return m_iProc = WaitIngredScoopUp;
    }

    Proc Swing()
    {
        m_cmpIngred.SetProcSwing();
        return PlaySwing;
    }

    Proc CarryOver()
    {
        m_cmpIngred.SetProcMoveToThrow();
        MoveCamera(CameraThrow);
        return WaitMoveThrow;
    }

    Proc Lose()
    {
        m_cmpIngred.SetProcFailure();
        m_cmpMoveCamera = qzMoveCamera.Entry_Shake_DivRatio(
            qzModel_CameraMain.Get_clsCamera(), c_fOneWaveRatio, c_fOneWaveCount, c_fOneWaveNum);
        return FailureIngred;
    }

    Proc AskForFlick()
    {
        m_cmpIngred.SetProcThrow();
        return WaitThrow;
    }

    Proc Throw()
    {
        m_cmpIngred.SetProcThrowDirection();
        m_cmpIngredSub!.SetApp();
        return WaitThrowDirection;
    }

    Proc Withdraw()
    {
        m_cmpIngred.SetProcEscape();
        return WaitIngredEscape;
    }

    Proc Praise()
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(m_cmpIngredSub!.Object);
        eff_PT_CircleKira.Entry(m_resPtKira, seen.X, seen.Y + PraiseLift, c_fKiraHeight, c_fKiraWidth).SetDispFace();
        MG_Count.plusMgCnt();
        m_fCounter = 0;
        return SuccessIngred;
    }

    Proc GoOn()
    {
        if (IsOver) return End;

        m_cmpIngredSub!.SetProcEscape();
        return BoilNext();
    }

    Proc LeaveInVain()
    {
        m_cmpIngred.SetProcFailureEscape();
        return WaitFailureEscape;
    }

    Proc BoilNext()
    {
        m_cmpIngred.Object.Destroy();
        NewPortion();
        MoveCamera(CameraInit);
        return WaitCameraReturn;
    }

    Proc ClearTable()
    {
        m_cmpIngredSub!.Object.Destroy();
        (m_cmpIngredSub, m_fCounter, m_bAppLightEx) = (null, 0, false);
        return WaitBoilBefore;
    }

    Proc AwaitBoiling()
    {
        bool isDone = FrameCounter.Reaches(ref m_fCounter, c_fFrm_BoilBefore);
        if (!m_bAppLightEx && m_fCounter >= c_fFrm_BoilBefore / 2)
        {
            m_bAppLightEx = true;
            m_cmpLinkedLightEx.EntryPTLightEx(m_cmpIngred.Object);
        }
        if (!isDone) return WaitBoilBefore;

        m_fCounter = 0;
        SoundManager.playSEone(c_sePreScoopUp);
        if (m_cmpIngredSub == null) NewDish();
        return ScoopUp();
    }
}
