/*
 * Animates a placed MG_Line in three phases: in, pulse, out. Entry attaches the mover to the
 * arrow's object, Set_MoveIn or Set_MoveOut picks a phase, and OnUpdate runs that phase's method,
 * which returns the step for the next frame. The phases share m_fCount, which Advance raises and
 * sets back to 0 when a phase runs out. In NORMAL mode the mover goes idle after the way in, so
 * the way out must be asked for.
 */
using static Kelu.Game.eMATH_PLANE_DEF;

namespace Kelu.Game;

public enum eLINE_MOVE_TYPE
{
    UP,
    DOWN,
    RIGHT,
    LEFT,
    ROLL,
    TURN,
    MAX,
}

/// <summary>NORMAL only slides in; AUTO goes on to pulse and to slide out.</summary>
public enum eLINE_MOVE_MODE
{
    NORMAL,
    AUTO,
    MAX,
}

public enum eLINE_MOVE_STATUS
{
    NONE,
    MOVE_IN,
    MOVE_OUT,
    MAX,
}

/// <summary>
/// Slides or spins a placed guide arrow in and out, and makes it pulse ("bofun") in between. While it slides it lies beside what
/// it guides to, or off the screen, so it can't be seen then, unless it is pale.
/// </summary>
public sealed class task_LineMove : Component
{
    public static readonly float LINE_MOVE_FRAME = qzSysDef.qzCHG_FPS(10);
    /// <summary>
    /// The phase that the last update ran, not the coming one: when a NORMAL slide in ends, IsEnd()
    /// is already true while this still says MOVE_IN until the next update.
    /// </summary>
    public eLINE_MOVE_STATUS m_eMoveStatus;

    const float LINE_MOVE_DISTANCE = 50;
    const float LINE_BOFUN_SCALE = 1.2f;
    const int LINE_BOFUN_NUM = 3;
    static readonly float LINE_BOFUN_FRAME = qzSysDef.qzCHG_FPS(50);
    static readonly Vector3 LINE_ROT_XY = new(90, 0, 0);
    static readonly Vector3 LINE_ROT_XZ = Vector3.Zero;
    static readonly Vector3 LINE_ROT_YZ = new(0, 0, 90);

    MG_Line m_scrMGLine = null!;
    eLINE_MOVE_TYPE m_eMoveType;
    eLINE_MOVE_MODE m_eMoveMode;
    Step m_iProc;
    float m_fCount;

    enum Step
    {
        Idle = 0,
        SlideIn = 10,
        Pulse = 20,
        SlideOut = 30,
    }

    bool Spins => m_eMoveType is eLINE_MOVE_TYPE.ROLL or eLINE_MOVE_TYPE.TURN;

    /// <summary>
    /// Where a slide starts, opposite to its direction: UP lies at -z and moves towards +z. The way
    /// out leads back to the same side.
    /// </summary>
    Vector3 Side => m_eMoveType switch
    {
        eLINE_MOVE_TYPE.UP => -Vector3.UnitZ,
        eLINE_MOVE_TYPE.DOWN => Vector3.UnitZ,
        eLINE_MOVE_TYPE.RIGHT => -Vector3.UnitX,
        eLINE_MOVE_TYPE.LEFT => Vector3.UnitX,
        _ => Vector3.Zero,
    };

    public static task_LineMove Entry(MG_Line in_scrLine, eLINE_MOVE_TYPE in_eMoveType, eLINE_MOVE_MODE in_eMoveMode) =>
        in_scrLine.Object.Add(
            new task_LineMove { m_scrMGLine = in_scrLine, m_eMoveType = in_eMoveType, m_eMoveMode = in_eMoveMode });

    /// <summary>
    /// Updates at once, so that the arrow takes its starting pose in this frame and isn't seen at
    /// its goal first. While Time.Scale is 0 the pose has to wait.
    /// </summary>
    public void Set_MoveIn()
    {
        m_iProc = Step.SlideIn;
        OnUpdate();
    }

    public void Set_MoveOut() => m_iProc = Step.SlideOut;

    public void Set_End() => (m_iProc, m_fCount) = (Step.Idle, 0);

    public bool IsEnd() => m_iProc == Step.Idle;

    public eLINE_MOVE_STATUS Get_Status() => m_eMoveStatus;

    public float Get_MoveFrame() => LINE_MOVE_FRAME;

    /// <summary>Whether the mover holds up the game for a show of its own, which it never does.</summary>
    public bool IsDirection() => false;

    /// <summary>Turns an arrow's holder so that the arrow lies in a plane.</summary>
    public void Set_LinePlane(SceneObject in_objModel, eMATH_PLANE_DEF in_eLinePlane) =>
        in_objModel.LocalAngles = in_eLinePlane switch
        {
            eMATH_PLANE_XY => LINE_ROT_XY,
            eMATH_PLANE_YZ => LINE_ROT_YZ,
            eMATH_PLANE_XZ or eMATH_PLANE_NONE => LINE_ROT_XZ,
            _ => in_objModel.LocalAngles,
        };

    public void Release() => Remove();

    protected override void OnDestroyed()
    {
        // A mover removed in mid-slide would otherwise leave the flag that Pose has raised, with
        // nothing left to clear it.
        if (m_scrMGLine != null) m_scrMGLine.IsUnderWay = false;
    }

    protected override void OnUpdate()
    {
        if (Time.Scale == 0)
        {
            return;
        }

        (m_eMoveStatus, m_iProc) = m_iProc switch
        {
            Step.SlideIn => (eLINE_MOVE_STATUS.MOVE_IN, SlideIn()),
            Step.Pulse => (eLINE_MOVE_STATUS.NONE, Pulse()),
            Step.SlideOut => (eLINE_MOVE_STATUS.MOVE_OUT, SlideOut()),
            _ => (eLINE_MOVE_STATUS.NONE, Step.Idle),
        };
    }

    Step SlideIn()
    {
        if (Advance(LINE_MOVE_FRAME, out float share))
        {
            Pose(arrived: share);
            return Step.SlideIn;
        }

        if (Spins)
        {
            m_scrMGLine.Rot(Vector3.Zero, eMATH_PLANE_NONE);
        }

        // The last Pose had a share below 1, so the arrow is still a little off its place.
        m_scrMGLine.MoveLocal_Scale(Vector3.Zero);
        m_scrMGLine.IsUnderWay = false;
        return m_eMoveMode == eLINE_MOVE_MODE.AUTO ? Step.Pulse : Step.Idle;
    }

    Step Pulse()
    {
        bool running = Advance(LINE_BOFUN_FRAME, out float share);
        // Three full sine waves between 0.8 and 1.2: a share of 1/12 gives 90 degrees and 1.2, a
        // share of 0.25 gives 270 degrees and 0.8.
        float size = running ? 1 + (LINE_BOFUN_SCALE - 1) * qzMath_Def.SIN_DEG(share * 360 * LINE_BOFUN_NUM) : 1;
        m_scrMGLine.CellLineScale_Per(size, size, size);
        return running ? Step.Pulse : Step.SlideOut;
    }

    Step SlideOut()
    {
        if (!Advance(LINE_MOVE_FRAME, out float share))
        {
            // Nothing is put back: the arrow keeps its last pose, and after a slide IsUnderWay
            // stays set.
            return Step.Idle;
        }

        Pose(arrived: 1 - share);
        return Step.SlideOut;
    }

    /// <summary>Counts this frame, and says whether the phase is still running.</summary>
    bool Advance(float frames, out float share)
    {
        m_fCount += qzSysDef.qzCOUNT_UP();
        share = m_fCount / frames;
        m_fCount = share < 1 ? m_fCount : 0;
        return share < 1;
    }

    void Pose(float arrived)
    {
        if (!Spins)
        {
            m_scrMGLine.MoveLocal_Scale(Side * (1 - arrived) * LINE_MOVE_DISTANCE);
            m_scrMGLine.IsUnderWay = true;
            return;
        }

        // TURN spins the other way round and is flipped in x. At arrived = 0.25 ROLL stands at 270
        // degrees with scale 0.25, TURN at 90 degrees with an x scale of -0.25.
        bool mirrored = m_eMoveType == eLINE_MOVE_TYPE.TURN;
        m_scrMGLine.Rot(new Vector3(0, (mirrored ? arrived : 1 - arrived) * 360, 0), eMATH_PLANE_NONE);
        m_scrMGLine.CellLineScale_Per(mirrored ? -arrived : arrived, arrived, arrived);
    }
}
