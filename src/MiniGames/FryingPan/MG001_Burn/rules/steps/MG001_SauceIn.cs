/*
 * Runs the sauce step: the camera moves over the pan, the bottle slides in, and a swipe along a
 * given line starts the pour. Proceed picks the next state each frame, and the methods it calls do
 * the work of one transition. When the sauce is in, both faces brown by a level, hearts appear on
 * the patty and the bottle slides away before it is released. Only the wait for the swipe can run
 * out of time. Bottle is usable from BringSauce on.
 */
namespace Kelu.MiniGames.MG001;

/// <summary>Adding the sauce: it slides in beside the pan, and a swipe pours it. That browns both faces.</summary>
sealed class MG001_SauceIn : MG001_Step
{
    /// <summary>
    /// The numbers have gaps, but the states are only compared by name, not by order.
    /// </summary>
    enum Proc
    {
        c_iProc_MoveCameraInit, c_iProc_WaitMoveCamera, c_iProc_Wait, c_iProc_WaitInput = 10, c_iProc_Into, c_iProc_WaitOut,
        c_iProc_TimeOver = 98, c_iProc_End,
    }

    public const float c_fRot_Input = 225;

    const float c_fHeight_InIngredMove = 0, c_fFrm_InIngredMove = qzSysDef._FPS_UPDATE * 0.2f;
    const float c_fLen_MoveCamera = 125, PourSpeed = 2, StreamSpeed = 8, FramesToPatty = 14, TouchRadius = 8;

    static readonly Vector3 c_vec3Pos_InIngredInit = new(30, 15, 0), c_vec3Pos_InIngredMove = new(68, 15, 0);
    static readonly Vector3 c_vec3Pos_MoveCamera = new(74.04176f, 4.3f, -7), c_vec3Rot_MoveCamera = new(315, 0, 0);

    Proc m_iProc;
    MG001_Humburg m_cmpHumburg = null!;
    SceneObject m_resInIngred = null!;
    MG_InIngredAnim m_cmpInIngred = null!;
    task_ModelCircleJump m_cmpMove = null!;
    qzTouchCheck_Line m_cmpInput = null!;

    public SceneObject Bottle => m_cmpInIngred.Get_Object();

    public override Tip? Advice => m_iProc == Proc.c_iProc_WaitInput ? Tip.Pour : null;

    /// <summary>
    /// Takes the timer as well, so this step needs no separate InitMeter call.
    /// </summary>
    public void Initialize(
        MG001_Humburg ingred, SceneObject inIngred, keluTimer timer, float time, SceneObject camera, SceneObject resPt)
    {
        Initialize(camera, resPt, time);
        (m_cmpHumburg, m_resInIngred, m_cmpTimer) = (ingred, inIngred, timer);
    }

    public override bool IsEnd() => m_iProc == Proc.c_iProc_End;

    public override bool IsTimeOver() => m_iProc == Proc.c_iProc_TimeOver;

    protected override void OnUpdate()
    {
        // The patty's glaze follows the poured amount, also while the bottle slides back. It is
        // read before Proceed, because PutAway releases the object it comes from.
        if (m_iProc is Proc.c_iProc_Into or Proc.c_iProc_WaitOut) m_cmpHumburg.Glazed = m_cmpInIngred.Poured;
        m_iProc = Proceed();
    }

    /// <summary>
    /// The timer's arm comes before the swipe's, so a swipe completed in the frame in which time
    /// runs out is not poured.
    /// </summary>
    Proc Proceed() => m_iProc switch
    {
        Proc.c_iProc_MoveCameraInit => LookAbovePan(),
        Proc.c_iProc_WaitMoveCamera when HasCameraArrived() => BringSauce(),
        Proc.c_iProc_Wait when m_cmpMove.IsEnd() && m_cmpTimer.fadeEndCheck() => AskForSwipe(),
        Proc.c_iProc_WaitInput when m_cmpTimer.endCheck() => GiveUp(),
        Proc.c_iProc_WaitInput when m_cmpInput.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND => Pour(),
        Proc.c_iProc_Into when m_cmpInIngred.IsEnd_IntoIngred() => Brown(),
        Proc.c_iProc_WaitOut when IsPraiseOver() && m_cmpMove.IsEnd() => PutAway(),
        _ => m_iProc,
    };

    static SceneObject ThickStream() => Particles.Effect("Sauce", Particles.Stream(width: 1.1f));

    Proc LookAbovePan()
    {
        MoveCamera(c_fLen_MoveCamera, c_vec3Pos_MoveCamera, c_vec3Rot_MoveCamera);
        return Proc.c_iProc_WaitMoveCamera;
    }

    Proc BringSauce()
    {
        m_cmpInIngred = MG_InIngredAnim.Entry(m_resInIngred, c_vec3Pos_InIngredInit)!;
        m_cmpInIngred.Set_Particle(SceneObject.Template(ThickStream));
        m_cmpInIngred.m_fPartEmitterSpeed = StreamSpeed;
        m_cmpInIngred.FallFrames = FramesToPatty;
        m_cmpInIngred.SetSimulationSpace(true);
        // The pour is held back here; Pour starts it after the swipe.
        m_cmpInIngred.Set_AnimStart(false);
        m_cmpInIngred.Set_InOutMove(false);
        m_cmpInIngred.Set_Speed(PourSpeed);
        // A trigger, so the bottle gets a body of radius 8 without pushing what it passes.
        Bottle.Add(new SphereCollider { Center = Vector3.Zero, Radius = TouchRadius, IsTrigger = true });
        SlideBottle(c_vec3Pos_InIngredMove);
        // The timer fades in while the bottle slides, and c_iProc_Wait waits for both before it
        // asks for the swipe.
        StartTimer();
        return Proc.c_iProc_Wait;
    }

    Proc AskForSwipe()
    {
        // SlideBottle enters its move without auto-release, so the finished one is released before
        // a later slide replaces the reference.
        m_cmpMove.Release();
        m_cmpInput = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Bottle, c_fRot_Input, false);
        m_cmpInput.AcceptStraight();
        m_cmpInput.qzSetLineCommandYaji_Object(MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)!);
        return Proc.c_iProc_WaitInput;
    }

    Proc GiveUp()
    {
        // Ends the swipe check first, so that it no longer follows a bottle that is sliding away.
        m_cmpInput.qzReleaseLineCommandTask();
        SlideBottle(c_vec3Pos_InIngredInit);
        return Proc.c_iProc_TimeOver;
    }

    Proc Pour()
    {
        m_cmpInput.qzReleaseLineCommandTask();
        m_cmpInIngred.Set_AnimStart(true);
        // The player's part is done, so the clock doesn't run on during the pour.
        m_cmpTimer.stop();
        MG_IngredName.SetIngredName_RecpeTbl();
        return Proc.c_iProc_Into;
    }

    Proc Brown()
    {
        SlideBottle(c_vec3Pos_InIngredInit);
        // Browns the upper and the under face by one call each.
        m_cmpHumburg.AddBurnLv(in_bIsUp: true);
        m_cmpHumburg.AddBurnLv(in_bIsUp: false);
        Praise(m_cmpHumburg.Object);
        return Proc.c_iProc_WaitOut;
    }

    /// <summary>
    /// Reached only when the hearts and the slide are both over, since the slide moves the very
    /// bottle that belongs to the object released here.
    /// </summary>
    Proc PutAway()
    {
        m_cmpInIngred.Release();
        return Proc.c_iProc_End;
    }

    /// <summary>
    /// A jump of height 0 is a straight slide; it takes 0.2 seconds at the nominal rate.
    /// </summary>
    void SlideBottle(Vector3 place) =>
        m_cmpMove = task_ModelCircleJump.Entry(Bottle, place, c_fHeight_InIngredMove, c_fFrm_InIngredMove, Upwards, false);
}
