/*
 * Turns touches on one basket into flick speeds. The game asks TakeFlick in each frame until time
 * runs out, and calls Refill in every frame. The touch check is made on demand and dropped after a
 * flick, a miss or the end of time, so no half-made gesture outlives any of these. Lock starts a
 * pause in which TakeFlick answers null, and Refill ends it.
 */
using static Kelu.Game.SPD_LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG628;

/// <summary>A basket of berries, which takes flicks. After a miss it is empty for a while.</summary>
sealed class Basket : Component
{
    const float F_FOOD_JUMP_DIRECTION = 90, F_MISS_STOP = 120;

    /// <summary>A mouse is slower than a finger.</summary>
    const float MouseHaste = 2.1f;

    /// <summary>
    /// Columns run towards negative x: column 0 is at x = 42, column 1 at 0 and column 2 at -42.
    /// </summary>
    static readonly Vector3 VEC_POS_FOOD_CENTER = new(0, -20, 130), ToNext = new(-42, 0, 0);

    /// <summary>
    /// The names are those that Play is called with below, and "Berries" is the part that
    /// BirdhouseArt.Basket adds.
    /// </summary>
    static readonly AnimationController Looks = new AnimationController(
            Clip.Once("Full"), Clip.Once("Pressed", 0.25f).Squash("", 1, 0.9f, 1.04f, 1),
            Clip.Once("Thrown", 0.35f).Squash("", 1, 1.16f, 0.93f, 1), Clip.Once("Empty").Show("Berries", false, false),
            Clip.Once("Filled", 0.4f).Scale("Berries", 0.2f, 1.2f, 0.94f, 1));

    /// <summary>
    /// Null while no gesture is being watched, as at the start and while locked.
    /// </summary>
    qzTouchCheck_SpdLine? m_compSpdLineTask;
    Animator _looks = null!;
    float m_fMissCnt;

    /// <summary>Which houses it serves.</summary>
    public int Column { get; private set; }

    public bool IsLocked { get; private set; }

    public static Basket Entry(SceneObject hill, int column)
    {
        var root = hill.AddChild("Basket", VEC_POS_FOOD_CENTER + (column - 1) * ToNext).Scaled(1.25f);
        return root.Add(new Basket { Column = column, _looks = BirdhouseArt.Basket(root).Animate(Looks) });
    }

    /// <summary>Every frame in which flicks count; answers how fast one was.</summary>
    public eTPSPEED? TakeFlick()
    {
        if (IsLocked) return null;
        if (m_compSpdLineTask == null)
        {
            // The first call only sets the check up, so a flick can be answered from the next call
            // on.
            m_compSpdLineTask = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(
                Object, F_FOOD_JUMP_DIRECTION, StartJustTouchFlag: true);
            m_compSpdLineTask.SetStartSpdCheck();
            return null;
        }
        switch (m_compSpdLineTask.qzCheckLineCommand())
        {
            case SPD_LINE_MOVE_FLAG_JUST_TOUCH:
                _looks.Play("Pressed");
                SoundManager.playSEone(SE.SE_1ST_FINGER_TEST, vol: 0.6f);
                return null;
            case SPD_LINE_MOVE_FLAG_COMMAND:
                // The length is raised before it is sorted into a speed: 10 counts as 21. It must
                // be read before ForgetFlick drops the check.
                var speed = qzTouchCheck_SpdLine.GetNowGestureSpd(MouseHaste * m_compSpdLineTask.GetCommandSpdLength());
                ForgetFlick();
                _looks.Play("Thrown");
                return speed;
            default: return null;
        }
    }

    /// <summary>
    /// Another berry of this basket may miss during the pause; the count then starts again from 0.
    /// </summary>
    public void Lock()
    {
        (IsLocked, m_fMissCnt) = (true, 0);
        ForgetFlick();
        _looks.Play("Empty");
    }

    /// <summary>Every frame; it takes a while.</summary>
    public void Refill()
    {
        // The count only runs while locked, as the first condition keeps Reaches from being called
        // otherwise.
        if (!IsLocked || !FrameCounter.Reaches(ref m_fMissCnt, F_MISS_STOP)) return;
        IsLocked = false;
        _looks.Play("Filled");
    }

    /// <summary>
    /// Does nothing without a check, so the game can call it in every frame once time has run out.
    /// </summary>
    public void ForgetFlick()
    {
        m_compSpdLineTask?.qzReleaseLineCommandTask();
        m_compSpdLineTask = null;
    }
}
