/*
 * Moves the basket between fixed places, one jump at a time, and watches for the swipe. The
 * SetProc methods for moves start them through Go; OnUpdate notices the end and either chains the
 * next move or steps m_iProc on to a resting step, where the basket stays until the next SetProc
 * call. MG071_Main polls m_iProc for these steps. The visible Model takes a detour of its own in
 * OnLateUpdate, while Object keeps the plain path.
 */
using static Kelu.MiniGames.MG071.MG071_Reserver.Proc;

namespace Kelu.MiniGames.MG071;

/// <summary>The strainer basket: a swipe sends it into the pot, and it lifts out what is in there.</summary>
sealed class MG071_Reserver : Component
{
    internal enum Proc
    {
        /// <summary>
        /// The order matters: OnUpdate adds one at the end of a move, so a moving step such as Sink
        /// must stand right before its end, SinkEnd. MoveToNabe and ReturnFloat chain another move
        /// instead.
        /// </summary>
        AtRest, WaitInput, CompInput, MoveToNabe, Sink, SinkEnd, Float, FloatEnd, WaitOut, WaitOutEnd, WaitIn, InOutEnd,
        ReturnSink, ReturnSinkEnd, ReturnFloat, ReturnToInit, ReturnEnd,
    }

    const float c_fRot_Input = 180, c_fNabeHeight = 15, c_fFrm_Move = 30;
    const SE c_seHikiageru = SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU, c_seMove = SE.SE_MOYACHI_CHIGIRI_UGOKASU;

    static readonly Vector3 c_vec3PrePosition = new(-50, 10, 0), c_vec3InitPosition = new(-20.5f, 10, 0);
    static readonly Vector3 c_vec3NabePosition = new(-12, 10, 0), c_vec3SinkPosition = new(0, 2, 0);
    static readonly Vector3 c_vec3FloatPosition = new(0, 10, 0), c_vec3OutPosition = new(50, 10, 0);
    static readonly Vector3 Upright = new(0, 0, 360), c_vec3MoveToNabeRotation = new(0, 0, -100);

    /// <summary>How much higher the model goes over the rim.</summary>
    const float Detour = 9;

    public MG_Line m_cmpYaji = null!;
    public SceneObject Model = null!;

    qzTouchCheck_Line? m_cmpInput_Line;
    task_ModelCircleJump? m_cmpMove;

    public Proc m_iProc { get; private set; }

    public void SetProcWaitInput()
    {
        m_cmpInput_Line = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, c_fRot_Input, false);
        m_cmpInput_Line.qzPassLineCommandYaji(m_cmpYaji);
        m_iProc = WaitInput;
    }

    public void SetProcMoveToNabe()
    {
        // Needed when the basket goes without a swipe; after one, OnUpdate has already released
        // the check and this does nothing.
        ReleaseInput();
        m_cmpYaji.Change(INST_CHANGE_COMMAND.INST_OUT);
        Go(MoveToNabe, c_vec3NabePosition, c_seMove, c_fNabeHeight, c_vec3MoveToNabeRotation);
    }

    public void SetProcFloat() => Go(Float, c_vec3FloatPosition, c_seHikiageru);

    public void SetProcOut() => Go(WaitOut, c_vec3OutPosition);

    public void SetProcIn()
    {
        // It left to the right, at 50. Without this jump to -50 it would come back across the pot.
        Object.LocalPosition = c_vec3PrePosition;
        Go(WaitIn, c_vec3InitPosition);
    }

    public void SetProcReturnSink() => Go(ReturnSink, c_vec3SinkPosition, c_seHikiageru);

    public void SetProcReturnFloat() => Go(ReturnFloat, c_vec3NabePosition, c_seHikiageru, turn: c_vec3MoveToNabeRotation);

    protected override void OnStarted()
    {
        Object.LocalPosition = c_vec3PrePosition;
        Go(AtRest, c_vec3InitPosition);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == WaitInput && m_cmpInput_Line!.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND)
        {
            ReleaseInput();
            m_iProc = CompInput;
        }
        if (m_cmpMove == null || !m_cmpMove.IsEnd()) return;

        m_cmpMove.Release();
        // Cleared before the switch, since Go stores the next move in the same field.
        m_cmpMove = null;
        switch (m_iProc)
        {
            case MoveToNabe: Go(Sink, c_vec3SinkPosition, c_seHikiageru, turn: Upright); break;
            case ReturnFloat: Go(ReturnToInit, c_vec3InitPosition, height: c_fNabeHeight, turn: Upright); break;
            // AtRest must stay out: one step on is WaitInput, which needs a line check to ask.
            case not (AtRest or WaitInput or CompInput): m_iProc++; break;
        }
    }

    /// <summary>The straight way between the pot and the place beside it leads through the wall. The model goes over the rim.</summary>
    protected override void OnLateUpdate()
    {
        var place = Object.LocalPosition;
        // This is 0 at x 0 or to the right of it, and 1 at -12 or further left; halfway, at -6,
        // the model rides 9 higher. The shift in x swaps the linear share for the eased one. Food
        // hangs on Object, not on Model, and is carried only where this is 0.
        float aside = Maths.Clamp01(place.X / c_vec3NabePosition.X);
        float x = c_vec3NabePosition.X * (Maths.SmoothStep(0.4f, 1, aside) - aside);
        Model.Position = Object.Position + new Vector3(x, Detour * Maths.Sin(180 * aside), 0);
        // The handle turns in the hand, or the hand would show the stump of its sleeve.
        Model.GetInTree<PlayerHand>()!.Object.LocalAngles = new(0, 0, -Object.LocalAngles.Z);
    }

    void ReleaseInput()
    {
        m_cmpInput_Line?.qzReleaseLineCommandTask();
        m_cmpInput_Line = null;
    }

    void Go(Proc step, Vector3 place, SE? sound = null, float height = 0, Vector3? turn = null)
    {
        if (m_cmpMove != null) m_cmpMove.Release();
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, height, c_fFrm_Move);
        if (turn is { } angles) m_cmpMove.SetRotate(angles);
        if (sound is { } effect) SoundManager.playSEone(effect);
        m_iProc = step;
    }
}
