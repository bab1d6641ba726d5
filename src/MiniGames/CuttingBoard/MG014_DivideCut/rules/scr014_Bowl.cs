/*
 * Moves the bowl between its place beside the board, a place out of the way and the centre. The
 * Set_Move methods start a jump through Move and note its kind in m_iProc; OnUpdate watches for
 * the landing and goes back to Idle, which is what IsEnd reports. Callers start a move and then
 * poll IsEnd.
 */
namespace Kelu.MiniGames.MG014;

/// <summary>The bowl into which the cut pieces are swept.</summary>
public sealed class scr014_Bowl : Component
{
    const float BOWL_MOVE_FRAME = 12;
    const float BOWL_SET_FRAME = 40;
    static readonly Vector3 BOWL_IN_POS = new(18, 0, 0);
    static readonly Vector3 BOWL_OUT_POS = new(18, 0, 25);

    Step m_iProc;
    task_ModelCircleJump? m_scrCircleJump;

    enum Step { Idle = 0, Moving = 10, MovingOut = 20 }

    /// <summary>
    /// Answers null when no model is given; otherwise the model is hung under the parent and
    /// carries the component.
    /// </summary>
    public static scr014_Bowl? Entry(SceneObject in_objParent, SceneObject? in_objModel)
    {
        if (!Given.Model(in_objModel))
        {
            return null;
        }

        in_objModel.SetParent(in_objParent);
        return in_objModel.Add<scr014_Bowl>();
    }

    public static void LoadSound()
    {
    }

    public void Release() => Object.Destroy();

    public bool IsEnd() => m_iProc == Step.Idle;

    public Vector3 Get_Pos() => Object.LocalPosition;

    public SceneObject Get_Model() => Object;

    public void Set_MoveIn()
    {
        // Undoes the hiding that ends a move out.
        Object.Active = true;
        Move(BOWL_IN_POS, BOWL_MOVE_FRAME, Step.Moving);
    }

    public void Set_MoveOut() => Move(BOWL_OUT_POS, BOWL_MOVE_FRAME, Step.MovingOut);

    public void Set_MoveCenter()
    {
        Object.Active = true;
        Move(Vector3.Zero, BOWL_SET_FRAME, Step.Moving);
    }

    protected override void OnStarted()
    {
        Object.LocalPosition = BOWL_OUT_POS;
        tool_bowl.GetComponentSub(Object)!.SetBowl_ColliderActive(true);
    }

    protected override void OnUpdate()
    {
        if (m_iProc != Step.Idle && Staging.Lands(ref m_scrCircleJump))
        {
            // Hides the bowl only after a move out, and only on landing, so that it stays in sight
            // on the way.
            Object.Active = m_iProc != Step.MovingOut;
            m_iProc = Step.Idle;
        }
    }

    /// <summary>
    /// A move asked for during another replaces it. IsEnd then answers for the new one.
    /// </summary>
    void Move(Vector3 place, float frames, Step step)
    {
        Staging.Cancel(ref m_scrCircleJump);
        m_scrCircleJump = task_ModelCircleJump.Entry(
            Object, place, 0, frames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, false, in_bCheckKinematic: true);
        m_iProc = step;
    }
}
