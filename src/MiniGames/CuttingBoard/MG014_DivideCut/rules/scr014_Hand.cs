namespace Kelu.MiniGames.MG014;

/// <summary>The hand that steadies the food beside the knife.</summary>
public sealed class scr014_Hand : Component
{
    const float HAND_MOVE_HEIGHT = 5;
    const float HAND_MOVE_FRAME = 10;
    static readonly Vector3 HAND_POS_START = new(10, 10, 30);

    Step m_iProc;
    task_ModelCircleJump? m_scrCircleJump;

    enum Step { Idle = 0, Moving = 10 }

    public static scr014_Hand? Entry(SceneObject in_objParent, SceneObject? in_resModel) =>
        Given.Template(in_resModel) ? in_resModel.Copy(in_objParent).Add<scr014_Hand>() : null;

    public static void LoadSound()
    {
    }

    public void Release() => Object.Destroy();

    public bool IsEnd() => m_iProc == Step.Idle;

    public void Set_Move(Vector3 in_vec3Pos, float in_fFrame)
    {
        Staging.Cancel(ref m_scrCircleJump);
        m_scrCircleJump = Object.Jump(in_vec3Pos, in_fFrame, HAND_MOVE_HEIGHT);
        m_iProc = Step.Moving;
    }

    public void Set_MoveOut() => Set_Move(HAND_POS_START, HAND_MOVE_FRAME);

    public void Set_Slide(Vector3 in_vec3Pos, float in_fFrame)
    {
        Staging.Cancel(ref m_scrCircleJump);
        m_scrCircleJump = Object.Jump(in_vec3Pos, in_fFrame, removesItself: true);
    }

    protected override void OnStarted() => Object.LocalPosition = HAND_POS_START;

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Moving && Staging.Lands(ref m_scrCircleJump))
        {
            m_iProc = Step.Idle;
        }
    }
}
