using static Kelu.Game.eCIRCLE_JUMP_DIR;

namespace Kelu.MiniGames.MG306;

/// <summary>
/// A string of sausages that sinks. It notes what the finger passes over, steps up after a cut, swings after a blow, and returns
/// to the top when it has sunk too far.
/// </summary>
sealed class MG306_Ingred : Component
{
    /// <summary>From one sausage to the next.</summary>
    public const float c_fLen_Cut = 15;

    const float c_fFrm_App = 30, c_fFrm_Sink = 120, c_fFrm_Return = 30, c_fFrm_Neutral = 6;

    /// <summary>A push takes a moment to show in the speeds.</summary>
    const int LeastSteps = 10;

    /// <summary>The most that a swing may take, in fixed steps.</summary>
    const int MostSteps = 200;

    const float Blow = 55;

    static readonly Vector3 c_vec3InitPosition = new(0, 110, 0), c_vec3LimitPosition = new(0, 65, 0);
    static readonly Vector3 c_vec3SinkPosition = new(0, 55, 0);

    /// <summary>From the top down. The first one stays where it is.</summary>
    public RigidBody[] m_rbLinkedIngreds = [];
    public SceneObject m_resIngredSub = null!;

    /// <summary>Where a piece that was cut off starts to fall, and where the next cut belongs.</summary>
    public SceneObject m_objConnectPoint = null!, m_objCutPoint = null!;

    /// <summary>A frame, at 60 a second.</summary>
    public float m_fSpeed;

    task_ModelCircleJump m_cmpMove = null!;
    MG306_Ingred_Sub? m_cmpSub;
    Step m_iProc;
    int _steps;

    enum Step { App, Wait, Move, Over, Cut, CutEnd, Sinking, Returning, OverDirectionEnd, Hanging, Swinging, SwingEnd }

    public bool m_bTouchCutPoint { get; private set; }

    /// <summary>Whether the finger has passed over any of the sausages.</summary>
    public bool m_bTouchIngreds { get; private set; }

    /// <summary>The sausage that falls at present.</summary>
    public SceneObject? CutOff => m_iProc == Step.Cut ? m_cmpSub!.Model : null;

    public bool IsWait => m_iProc == Step.Wait;

    public bool IsOver => m_iProc == Step.Over;

    public bool IsCutEnd => m_iProc == Step.CutEnd;

    public bool IsOverDirectionEnd => m_iProc == Step.OverDirectionEnd;

    public bool IsSwingDirectionEnd => m_iProc == Step.SwingEnd;

    public void ResetTouch() => m_bTouchCutPoint = m_bTouchIngreds = false;

    public void SetProcWait() => m_iProc = Step.Wait;

    public void SetProcMove(float speed)
    {
        ResetTouch();
        (m_iProc, m_fSpeed) = (Step.Move, speed);
    }

    /// <summary>The last sausage falls, and the others step up by its length.</summary>
    public void SetProcCut()
    {
        Object.LocalPosition += new Vector3(0, c_fLen_Cut, 0);
        m_cmpSub = m_resIngredSub.Copy(m_objConnectPoint).At(0, 0, 0).Get<MG306_Ingred_Sub>()!;
        m_iProc = Step.Cut;
    }

    public void SetProcOverDirection()
    {
        MoveTo(c_vec3SinkPosition, c_fFrm_Sink);
        m_iProc = Step.Sinking;
    }

    /// <summary>Leaves the sausages to their weight until they are struck.</summary>
    public void SetProcSwingDirectionHitWait()
    {
        SetKinematic(false);
        m_iProc = Step.Hanging;
    }

    /// <summary>A blow from the −x side at a height.</summary>
    public void Strike(float height)
    {
        for (int i = 1; i < m_rbLinkedIngreds.Length; i++)
        {
            float away = MathF.Abs(m_rbLinkedIngreds[i].Object.Position.Y - height) / c_fLen_Cut;
            m_rbLinkedIngreds[i].Velocity = new(Blow * MathF.Max(1 - 0.5f * away, 0), 0, 0);
        }

        (m_iProc, _steps) = (Step.Swinging, 0);
    }

    protected override void OnStarted() => MoveTo(c_vec3InitPosition, c_fFrm_App);

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.App when Arrives(): m_iProc = Step.Wait; break;
            case Step.Move: Sink(); break;
            case Step.Cut when m_cmpSub!.IsEnd:
                m_cmpSub.Object.Destroy();
                m_iProc = Step.CutEnd;
                break;
            case Step.Sinking when Arrives():
                SoundManager.playSE(SE.SE_EVENT_CHARA_TOBIDASU);
                MoveTo(c_vec3InitPosition, c_fFrm_Return);
                m_iProc = Step.Returning;
                break;
            case Step.Returning when Arrives(): m_iProc = Step.OverDirectionEnd; break;
        }
    }

    protected override void OnFixedStep()
    {
        if (m_iProc != Step.Swinging || ++_steps < LeastSteps) return;
        if (_steps < MostSteps && !Array.TrueForAll(m_rbLinkedIngreds, Rests)) return;

        SetKinematic(true);
        m_iProc = Step.SwingEnd;
    }

    static bool Rests(RigidBody sausage) => qzModel_Rigidbody.IsBothVelocityUnder(sausage.Object);

    void MoveTo(Vector3 place, float frames) =>
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, frames)!;

    bool Arrives() => m_cmpMove.Finish();

    void Sink()
    {
        Object.LocalPosition -= new Vector3(0, m_fSpeed * qzSysDef.qzCOUNT_UP(), 0);
        if (Object.LocalPosition.Y < c_vec3LimitPosition.Y) m_iProc = Step.Over;
        if (!qzInput.IsTpDat())
        {
            ResetTouch();
            return;
        }

        m_bTouchCutPoint |= qzCommon.chkTPcell(m_objCutPoint);
        foreach (var body in m_rbLinkedIngreds) m_bTouchIngreds |= qzCommon.chkTPcell(body.Object);
    }

    /// <summary>While they are kinematic they hang straight, one length apart.</summary>
    void SetKinematic(bool isKinematic)
    {
        for (int i = 1; i < m_rbLinkedIngreds.Length; i++)
        {
            var sausage = m_rbLinkedIngreds[i].Object;
            m_rbLinkedIngreds[i].IsKinematic = isKinematic;
            sausage.Get<BallJoint>()!.Enabled = !isKinematic;
            if (!isKinematic) continue;

            var move = task_ModelCircleJump.Entry(sausage, new(0, -c_fLen_Cut * i, 0), 0, c_fFrm_Neutral, eCIRCLE_JUMP_DIR_U_Y,
                in_bAutoRelease: true, in_bCheckKinematic: true)!;
            move.SetRotate(new(0, 0, sausage.LocalAngles.Z > 180 ? 360 : 0));
        }
    }
}
