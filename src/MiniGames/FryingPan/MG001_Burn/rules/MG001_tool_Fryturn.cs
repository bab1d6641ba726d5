/*
 * Moves the turner through a cycle of waiting, hopping onto the patty, pressing and hopping back.
 * SetMove and SetReturn start the two hops, and OnUpdate notices when one has landed and goes on
 * to the next state. While the turner presses, the owner feeds it the power through SetPoint, and
 * OnUpdate turns that into a pose. The patty, the parent and the hand must be set before the first
 * hop.
 */
namespace Kelu.MiniGames.MG001;

/// <summary>The turner: it hops onto the patty, leans and sinks as it is pressed, and hops back.</summary>
sealed class MG001_tool_Fryturn : Component
{
    enum Proc { c_iProcWait, c_iProcMove, c_iProcPush, c_iProcReturn }

    const float m_fMaxPoint = 500;
    const float c_fFryturnMaxRotX = -5, c_fMoveHeight = 5, c_fMoveFrame = 15, c_fPushDepth = 0.5f;

    public static readonly Vector3 c_vec3FryturnMovePos = new(0, 4, 0);
    static readonly Vector3 c_vec3FryturnMoveRot = new(0, -45, 0);

    /// <summary>It holds the turner until that lies on the counter again.</summary>
    public SceneObject Hand = null!;

    Proc m_iProc;
    float m_fNowPoint;
    Vector3 m_vec3FryturnInitPos, m_vec3FryturnInitRot;
    SceneObject m_objLinkedHumburg = null!, m_objMainParent = null!;
    task_ModelCircleJump m_cmpMove = null!;

    public static MG001_tool_Fryturn? GetComponentSub(SceneObject obj) => obj.Get<MG001_tool_Fryturn>();

    public void SetObjMainParent(SceneObject parent) => m_objMainParent = parent;

    public void SetIngred(SceneObject in_objIngred) => m_objLinkedHumburg = in_objIngred;

    public void SetPoint(float in_fPoint) => m_fNowPoint = MathF.Min(in_fPoint, m_fMaxPoint);

    public bool IsWait() => m_iProc == Proc.c_iProcWait;

    public bool IsPush() => m_iProc == Proc.c_iProcPush;

    /// <summary>
    /// The resting pose is read here because the turner still lies at its place; SetReturn needs it
    /// to find the way back. A call in another state would store a pose in mid-air, so it is
    /// refused.
    /// </summary>
    public void SetMove()
    {
        if (!IsWait())
        {
            qzDebug.Warning("MG001_tool_Fryturn.SetMove : the turner is not waiting.");
            return;
        }
        (m_vec3FryturnInitPos, m_vec3FryturnInitRot) = (Object.LocalPosition, Object.LocalAngles);
        Hop(m_objLinkedHumburg.LocalPosition + c_vec3FryturnMovePos, c_vec3FryturnMoveRot, Proc.c_iProcMove);
    }

    public void SetReturn()
    {
        if (!IsPush())
        {
            qzDebug.Warning("MG001_tool_Fryturn.SetReturn : the turner is not pressing.");
            return;
        }
        Hop(m_vec3FryturnInitPos, new(360 + m_vec3FryturnInitRot.X, 360 - m_vec3FryturnInitRot.Y, 0), Proc.c_iProcReturn);
    }

    protected override void OnUpdate()
    {
        if (IsPush())
        {
            ShowPress();
        }
        else if (!IsWait() && m_cmpMove.IsEnd())
        {
            // The hop was entered without auto-release, so it is released here once it has landed.
            m_cmpMove.Release();
            m_iProc = m_iProc == Proc.c_iProcMove ? Proc.c_iProcPush : Proc.c_iProcWait;
            // The hand stays after the landing on the patty and goes after the landing on the
            // counter.
            Hand.Active = IsPush();
        }
    }

    void Hop(Vector3 place, Vector3 angles, Proc proc)
    {
        m_cmpMove = task_ModelCircleJump.Entry(
            Object, m_objMainParent, place, c_fMoveHeight, c_fMoveFrame, MG001_Step.Upwards, in_bAutoRelease: false);
        m_cmpMove.SetRotate(angles);
        m_iProc = proc;
        Hand.Active = true;
    }

    // It leans in the first half of the press, and sinks in the second.
    void ShowPress()
    {
        // Runs from 0 to 2 over the press: 125 points give 0.5 and a lean of -2.5 degrees, 250
        // give 1, where the sinking begins.
        float halves = 2 * m_fNowPoint / m_fMaxPoint;
        if (halves < 1)
        {
            Object.LocalAngles = Object.LocalAngles.WithX(halves * c_fFryturnMaxRotX);
            return;
        }
        // Measured from the patty's present height, not from the turner's own, so the sinking
        // doesn't add up from frame to frame. At 500 points the turner is 3.5 above the patty.
        float height = m_objLinkedHumburg.LocalPosition.Y + c_vec3FryturnMovePos.Y - (halves - 1) * c_fPushDepth;
        Object.LocalPosition = Object.LocalPosition.WithY(height);
    }
}
