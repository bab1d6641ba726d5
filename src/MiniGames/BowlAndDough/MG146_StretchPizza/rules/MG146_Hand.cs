using static Kelu.Game.eCIRCLE_JUMP_DIR;
using static Kelu.MiniGames.MG146.MG146_Hand.Step;

namespace Kelu.MiniGames.MG146;

/// <summary>The hand under the dough. It circles with the spin, dips to gather strength, and swings to toss.</summary>
sealed class MG146_Hand : Component
{
    const float c_fRotRadiusMax = 1, c_fRotSpdMax = 20, c_fRotSpdAdd = 1;
    const float c_fSwingHeight = 5, c_fSwingFrame = 30, c_fHandDecPosition = -0.5f, c_fHandDefFrame = 6, QuickFrames = 3.75f;

    public const float SinkSeconds = 0.5f;

    /// <summary>The middle of its circles.</summary>
    public static readonly Vector3 m_vec3InitPosition = new(1.6f, 30, 0);

    float m_fRotSpeed, m_fNowRot, m_fSpdPer;
    bool m_bPause = true;
    task_ModelCircleJump? m_cmpMove;
    Step m_iProc;

    internal enum Step { PreRize, PreRizeWait, Circling, JumpReady, Swing, SwingEnd }

    public bool IsRolling => m_iProc == Circling;

    public bool IsSwingEnd => m_iProc == SwingEnd;

    public static MG146_Hand Entry(SceneObject res, SceneObject resAnim, SceneObject parent, Vector3 pos)
    {
        var hand = Hand_Common.SetInit(res, resAnim, parent).At(pos);
        TossingHand.Raise(hand);
        return hand.Add<MG146_Hand>();
    }

    /// <summary>What the dough rides on.</summary>
    public SceneObject GetLefth02() => Object.Descendant(TossingHand.GripName)!;

    /// <summary>The stronger the toss will be, the lower the hand.</summary>
    public void SetJumpPower(float power) => MoveTo(c_fHandDecPosition * power, 0, c_fHandDefFrame);

    public void SetProcRoll() => m_iProc = Circling;

    public void SetProcRoll_Move()
    {
        MoveTo(0, 0, QuickFrames);
        m_iProc = Circling;
    }

    public void SetProcJumpReady() => m_iProc = JumpReady;

    /// <summary>Swings down and up again. That takes as long as one may wait before the next toss.</summary>
    public void SetProcSwing()
    {
        MoveTo(0, c_fSwingHeight, c_fSwingFrame);
        m_iProc = Swing;
    }

    public void SetProcSwingFirst()
    {
        MoveTo(0, 0, QuickFrames);
        m_iProc = Swing;
    }

    public void SetPause(bool pause) => m_bPause = pause;

    public void SetSpdPer(float share) => m_fSpdPer = share;

    /// <summary>Lays the dough down, and is gone.</summary>
    public void Sink(float way)
    {
        Enabled = false;
        m_cmpMove?.Release();
        Tween.MoveToLocal(Object, new(Y: Object.LocalPosition.Y - way), SinkSeconds, Ease.InQuad);
    }

    protected override void OnStarted()
    {
        qzModelAnim_Mecanim.SetStop(Object.GetInTree<Animator>());
        m_cmpMove = task_ModelCircleJump.Entry(Object, m_vec3InitPosition, 0, c_fSwingFrame, eCIRCLE_JUMP_DIR_D_Y);
        m_iProc = PreRizeWait;
    }

    /// <summary>After the moves, which only matter for the height while it circles.</summary>
    protected override void OnLateUpdate()
    {
        if (m_iProc == PreRizeWait && HasArrived()) m_iProc = Circling;
        else if (m_iProc == Swing && HasArrived()) m_iProc = SwingEnd;
        else if (m_iProc == JumpReady || (m_iProc == Circling && !m_bPause)) Circle();
    }

    bool HasArrived()
    {
        if (!m_cmpMove!.Finish()) return false;
        m_cmpMove = null;
        return true;
    }

    void MoveTo(float height, float dip, float frames)
    {
        m_cmpMove?.Release();
        var target = Object.LocalPosition.WithY(m_vec3InitPosition.Y + height);
        m_cmpMove = task_ModelCircleJump.Entry(Object, target, dip, frames, eCIRCLE_JUMP_DIR_D_Y);
    }

    void Circle()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        m_fRotSpeed = Maths.MoveTowards(m_fRotSpeed, c_fRotSpdMax * m_fSpdPer, c_fRotSpdAdd * frames);
        m_fNowRot = Maths.Repeat(m_fNowRot + m_fRotSpeed * frames, 360);
        float radius = c_fRotRadiusMax * m_fRotSpeed / c_fRotSpdMax;
        var middle = m_vec3InitPosition.WithY(Object.LocalPosition.Y);
        Object.LocalPosition = middle + radius * new Vector3(Maths.Sin(m_fNowRot), 0, Maths.Cos(m_fNowRot));
    }
}
