/*
 * Moves the right hand in and out along arcs and plays its kneading animations, with m_iProc
 * telling which of the two is under way. MoveTo and Set_Anim start something and set the step;
 * OnUpdate watches for its end and falls back to Idle, which callers poll through Get_End. The
 * left hand gets no component of its own: EntryLeft only places it, and Set_MoveIn sends it off
 * beside the right one.
 */
using static Kelu.Game.qzModelAnim_Mecanim;

namespace Kelu.MiniGames.MG012;

/// <summary>The right hand, which kneads. It also brings in the left one, which only holds the bowl.</summary>
sealed class scr012_Hand : Component
{
    const SE SE_MOVE_HAND = SE.SE_HOTDOG_TE_UGOKASU;
    const float MOVE_IN_HEIGHT = 10, MOVE_OUT_HEIGHT = 10, ANIM_SPEED_DEF = 1;

    public static readonly Vector3 HAND_LEFT_POS = new(3.8f, -1, -4);

    /// <summary>The states of the gestures from LEFT on.</summary>
    public static readonly string[] strAnimName =
        ["hand_01_001_00", "hand_01_001_01", "hand_01_001_02", "hand_01_001_03", "hand_01_001_04", "hand_01_001_05"];

    static readonly Vector3 HAND_LEFT_START = new(20, 10, 30), MOVE_OUT_POS = new(-20, 10, 30);
    static readonly float MOVE_IN_FRAME = qzSysDef.qzCHG_FPS(20), MOVE_OUT_FRAME = qzSysDef.qzCHG_FPS(5);

    Step m_iProc;
    Animator? m_comAnim;
    task_ModelCircleJump m_scrCircleJump = null!;
    int[] m_iHashID = [];
    eSET_ANIM_012 m_iAnimNo;

    enum Step { Idle = 0, Moving = 10, Animating = 20 }

    public static scr012_Hand? Entry(SceneObject parent, SceneObject? template) =>
        Given.Template(template) ? template.Copy(parent).At(MOVE_OUT_POS).Add<scr012_Hand>() : null;

    public static SceneObject? EntryLeft(SceneObject bowl, SceneObject? template) =>
        Given.Template(template) ? template.Copy(bowl).At(HAND_LEFT_START) : null;

    public static void LoadSound() => SoundManager.loadSE(SE_MOVE_HAND);

    /// <summary>
    /// False from the moment a move or animation is started, since both set m_iProc at once. It is
    /// also true before anything has been started.
    /// </summary>
    public bool Get_End() => m_iProc == Step.Idle;

    public bool Get_AnimEnd(eSET_ANIM_012 gesture) => gesture == eSET_ANIM_012.NONE || IsEnd(m_comAnim, 0, StateOf(gesture));

    /// <summary>
    /// A move should have ended first: this overwrites Moving, and OnUpdate releases the jump only
    /// in that step.
    /// </summary>
    public void Set_Anim(eSET_ANIM_012 gesture, float addedSpeed)
    {
        SetTime(m_comAnim, StateOf(gesture), 0, 0, 0);
        // The faster the answer, the faster the stroke: one that took half of INPUT_FRAME_MAX adds
        // 1.15, so the hand plays at 2.15. NONE stands still.
        SetSpeed(m_comAnim, gesture == eSET_ANIM_012.NONE ? 0 : ANIM_SPEED_DEF + addedSpeed);
        (m_iAnimNo, m_iProc) = (gesture, Step.Animating);
    }

    public void Set_MoveIn(SceneObject leftHand)
    {
        MoveTo(Vector3.Zero, MOVE_IN_HEIGHT, MOVE_IN_FRAME);
        // No reference to this jump is kept, so it has to release itself; the right hand's is
        // released in OnUpdate.
        task_ModelCircleJump.Entry(leftHand, HAND_LEFT_POS, MOVE_IN_HEIGHT, MOVE_IN_FRAME, in_bAutoRelease: true);
    }

    public void Set_MoveOut() => MoveTo(MOVE_OUT_POS, MOVE_OUT_HEIGHT, MOVE_OUT_FRAME);

    protected override void OnCreated()
    {
        m_comAnim = Object.GetInTree<Animator>();
        m_iHashID = [.. strAnimName.Select(state => GetStateHashID(m_comAnim, 0, state))];
        Set_AnimEnd();
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Moving && m_scrCircleJump.IsEnd())
        {
            m_scrCircleJump.Release();
            m_iProc = Step.Idle;
        }
        else if (m_iProc == Step.Animating && Get_AnimEnd(m_iAnimNo))
        {
            m_iProc = Step.Idle;
        }
    }

    /// <summary>
    /// LEFT is 1 and gives index 0, ROLL_R is 6 and gives 5. NONE would give -1 and is raised to 0,
    /// so it borrows LEFT's state. The order of strAnimName must therefore follow the enum.
    /// </summary>
    int StateOf(eSET_ANIM_012 gesture) => m_iHashID[Math.Max(gesture - eSET_ANIM_012.LEFT, 0)];

    void Set_AnimEnd()
    {
        ChangeAnim_NormalizeTime(m_comAnim, 0, 0f, 1f);
        SetStop(m_comAnim);
    }

    void MoveTo(Vector3 place, float height, float frames)
    {
        m_scrCircleJump = task_ModelCircleJump.Entry(Object, place, height, frames)!;
        m_iProc = Step.Moving;
    }
}
