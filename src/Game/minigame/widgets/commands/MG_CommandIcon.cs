/*
 * Moves one command through its states, from waiting out of sight to sliding off the left. Entry
 * creates it and derives its speed; OnUpdate runs the step that Stat selects, and the steps set
 * the next state. Setters such as SetOk and SetFade just raise flags for the steps to read. Icons
 * share two values on the bar: an arriving icon claims the active command if it is free, and a
 * timeout sets the error state, which holds back those still travelling. Clearing both is left to
 * the bar's methods.
 */
using static Kelu.Game.CMD_ICON_STAT;

namespace Kelu.Game;

/// <summary>
/// A command on the lane of a <see cref="MG_CommandBar"/>. When it arrives, its picture hops to the command point, while its
/// tail slides on: what is left of it to the right of the point is the time left.
/// </summary>
public sealed partial class MG_CommandIcon : Component
{
    internal const float PictureY = -15;

    const float ICON_INIT_X = 852, ICON_WIDTH = 52, ICON_Y = -24, ICON_Z = 1, PictureZ = -2;
    const float TravelLength = ICON_INIT_X - ICON_WIDTH;
    const float MOVE_ROT = 720;

    /// <summary>By so many frames the picture leaves before the tail's head arrives.</summary>
    const float EXECTE_SCALE_TIME_ALL = 24;

    public SceneObject m_objLinkedIconBar = null!;

    MG_CommandBar m_cmpLinkedBar = null!;
    SceneObject m_objLinkedCmdInPoint = null!;
    SceneObject? m_objLinkedIcon;
    CMD_ICON_STAT Stat;
    eKELU_CMD_ICON iconDef;
    int myCmd;
    float wait, move, speed, rot, limit, limitMax;
    bool bActive, bFade, bOk, bStop, bExecSe;

    bool IsEndMark => iconDef == eKELU_CMD_ICON.eKELU_CMD_ICON_END;

    bool IsCurrent => m_cmpLinkedBar.GetActiveCommand() == myCmd;

    float X
    {
        get => Object.LocalPosition.X;
        set => Object.LocalPosition = Object.LocalPosition.WithX(value);
    }

    /// <summary>
    /// The bar must have raised its last index already, as myCmd is taken from it, and origin must
    /// be a direct child of the bar. A move of 76 becomes 100 frames, so the speed is 800 / 100 = 8
    /// and the turn 7.2 degrees a frame. The added 24 also keep the divisor above 0 for a move of
    /// 0.
    /// </summary>
    public static MG_CommandIcon Entry(
        SceneObject template, SceneObject? picture, SceneObject origin, SceneObject point, eKELU_CMD_ICON kind,
        int wait, int move, float limit)
    {
        var icon = Widget.Put(template, origin, new Vector3(ICON_INIT_X, 0, PictureZ)).Get<MG_CommandIcon>()!;
        icon.m_cmpLinkedBar = origin.Parent!.Get<MG_CommandBar>()!;
        icon.m_objLinkedCmdInPoint = point;
        (icon.iconDef, icon.myCmd) = (kind, icon.m_cmpLinkedBar.GetLastAppendCmd());
        (icon.wait, icon.move, icon.limit, icon.limitMax) = (wait, move + EXECTE_SCALE_TIME_ALL, limit, limit);
        (icon.speed, icon.rot) = (TravelLength / icon.move, MOVE_ROT / icon.move);
        if (picture != null)
            icon.m_objLinkedIcon = Widget.Put(picture, icon.Object, new Vector3(0, PictureY, PictureZ));
        icon.BuildTail();
        // Without width or height it stays unseen until AwaitView scales it up.
        icon.Object.LocalScale = Vector3.UnitZ;
        return icon;
    }

    public float GetWait() => wait;

    public float GetMove() => move;

    public eKELU_CMD_ICON GetIconDef() => iconDef;

    public CMD_ICON_STAT GetStat() => Stat;

    public void SetOk(bool on) => bOk = on;

    public void SetActive(bool on) => bActive = on;

    public void SetStop(bool on) => bStop = on;

    public void SetFade(bool on) => bFade = on;

    public void SetExecSe(bool on) => bExecSe = on;

    public void SetLastLimit(float frames) => limit = frames;

    public void releaseIcon() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END))
        {
            isSwaying = false;
            return;
        }
        float frames = qzSysDef.qzCOUNT_UP();
        // Stat is read once here, so when a guard changes it, the new state runs from the next
        // frame. EXECUTE has no stop guard: a stopped command first succeeds or runs out.
        switch (Stat)
        {
            case CMD_ICON_STAT_WAIT: AwaitView(frames); break;
            case CMD_ICON_STAT_MOVE when !TakesLeave(): Travel(frames); break;
            case CMD_ICON_STAT_WAIT_EXECUTE when !Stops(): Arrive(frames); break;
            case CMD_ICON_STAT_EXECUTE: RunDown(frames); break;
            case CMD_ICON_STAT_STOP when bFade: FadeAway(); break;
            case CMD_ICON_STAT_MISS or CMD_ICON_STAT_THROUGH when !Stops(): SlideOff(frames); break;
        }
        Sway(frames);
    }

    /// <summary>
    /// After the hop the picture hangs from the point and would not go with the icon.
    /// </summary>
    protected override void OnDestroyed() => m_objLinkedIcon?.Destroy();

    bool Stops()
    {
        if (bStop)
            Stat = CMD_ICON_STAT_STOP;
        return bStop;
    }

    bool TakesLeave()
    {
        // A stop wins over a fade; with both set, the icon fades from STOP one frame later.
        if (!Stops() && bFade)
            FadeAway();
        return bStop || bFade;
    }

    void AwaitView(float frames)
    {
        if (bStop || bFade)
        {
            Stat = CMD_ICON_STAT_END;
            return;
        }
        wait -= frames;
        if (wait > 0)
            return;
        Object.LocalPosition = new Vector3(TravelLength, ICON_Y, ICON_Z);
        Tween.ScaleTo(Object, Vector3.One, PopSeconds);
        Stat = CMD_ICON_STAT_MOVE;
    }

    // The whole lane waits for a game that has not yet taken note of a failure.
    void Travel(float frames)
    {
        if (!bActive && m_cmpLinkedBar.GetCurrentState() == MG_CommandBar.CURRENT_STAT_NONE)
        {
            Advance(frames);
            m_objLinkedIcon?.LocalAngles -= new Vector3(0, 0, rot * frames);
        }
        // At speed 8 the picture leaves with 24 frames, or 192 units, to go; a command fetched
        // early hops from wherever it is.
        if (bActive || move <= EXECTE_SCALE_TIME_ALL)
            HopToPoint();
    }

    void Advance(float frames)
    {
        move -= frames;
        X = speed * move;
    }

    void Arrive(float frames)
    {
        Advance(frames);
        if (move > 0)
            return;
        // A place already taken is left alone: this command then counts down too, but does not
        // sway.
        if (m_cmpLinkedBar.GetActiveCommand() == MG_CommandBar.ACTIVE_NONE)
            m_cmpLinkedBar.SetActiveCommand(myCmd);
        isSwaying = IsCurrent;
        ShowTail(TailLook.Active);
        Stat = CMD_ICON_STAT_EXECUTE;
    }

    void RunDown(float frames)
    {
        // At speed 8 and a limit of 50, 20 frames left give about -240, so 160 of the tail's 400
        // lie right of the point. The floor of 0 holds the head there while SetLastLimit has set
        // more than limitMax.
        X = move - speed * Math.Max(limitMax - limit, 0);
        if (bOk)
        {
            Succeed();
            return;
        }
        if (bFade)
            FadeAway();
        if (IsEndMark)
            return;
        limit -= frames;
        if (limit <= 0)
            m_cmpLinkedBar.SetCurrentState(MG_CommandBar.CURRENT_STAT_ERROR);
        // Read back from the bar, so an error set there by something else misses this command too,
        // even with time left.
        if (m_cmpLinkedBar.GetCurrentState() == MG_CommandBar.CURRENT_STAT_ERROR)
            Miss();
    }

    void SlideOff(float frames)
    {
        if (Stat == CMD_ICON_STAT_MISS && bFade)
        {
            FadeAway();
            return;
        }
        X -= speed * frames;
        // Waits for the tail's right end, not its head, to pass -852.
        if (Object.Position.X + TailLength >= -ICON_INIT_X)
            return;
        Stat = CMD_ICON_STAT_END;
        Object.Destroy();
    }
}
