using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.Game;

/// <summary>The state of a swipe. The two JUST states last one step; COMMAND lasts until a restart.</summary>
public enum LINE_MOVE_FLAG_
{
    LINE_MOVE_FLAG_NO_TOUCH,
    LINE_MOVE_FLAG_JUST_TOUCH,
    LINE_MOVE_FLAG_TOUCH_MOVE,
    LINE_MOVE_FLAG_JUST_RELEASE,
    LINE_MOVE_FLAG_COMMAND,
}

/// <summary>
/// A swipe that starts on a model or near a point and goes in one direction. The subclass says when it is complete:
/// <see cref="qzTouchCheck_Line"/> after a distance, <see cref="qzTouchCheck_SpdLine"/> at the end of a flick.
/// </summary>
public abstract partial class SwipeRecogniser<TSelf> : GuidedRecogniser
    where TSelf : SwipeRecogniser<TSelf>, new()
{
    /// <summary>The model on which the swipe starts; without one it starts around (s_x, s_y).</summary>
    [NullIfNeverSet] public SceneObject? s_pModel;

    /// <summary>The model towards which the swipe goes, if one gave the direction.</summary>
    public SceneObject? s_pAfterModel;

    public Camera? s_pCamera;
    public int s_x;
    public int s_y;

    /// <summary>The arrow's offset from the model.</summary>
    public Vector3 s_OffsetVec;

    /// <summary>The radius of the start circle.</summary>
    public int s_StartTouchWid;

    /// <summary>The half-width of the band.</summary>
    public int s_CheckWid;

    /// <summary>The distance to cover.</summary>
    public int s_CheckDis;

    /// <summary>The direction, in degrees counter-clockwise from screen right.</summary>
    public float s_r;

    /// <summary>The game answers the finger with a sound of its own.</summary>
    public bool IsSilent;

    Control s_Flag;
    int s_UseTouchDataNo;

    [Flags]
    enum Control
    {
        F_CHECK_LINE_TOUCH = 1,
        F_CHECK_LINE_TOUCH_JUST = 2,
        F_CHECK_LINE_STOP = 4,
        F_CHECK_LINE_TOUCH_ONE_RELEASE_WAIT = 8,
        F_CHECK_LINE_COMMAND_YAJI_NOT_OUT = 16,
        FollowsThrough = 32,
    }

    protected LINE_MOVE_FLAG_ State { get; private set; }

    public virtual void qzSetCheckLineCommandStartTouchWid(int StartTouchWid) => s_StartTouchWid = StartTouchWid;

    public void qzPointOffset(float OffsetX, float OffsetY, float OffsetZ = 0)
    {
        s_OffsetVec = new Vector3(OffsetX, OffsetY, OffsetZ);
        s_x += (int)OffsetX;
        s_y += (int)OffsetY;
    }

    public void qzSetLineCommandTask_Camera(Camera? in_Camera) => s_pCamera = in_Camera;

    /// <summary>Reads a fixed slot of the snapshot; 0 stands for the selected finger.</summary>
    public void SetUseTouchDataNo(int TouchDataNo) => s_UseTouchDataNo = TouchDataNo;

    /// <summary>Lets nothing start until the finger has been lifted.</summary>
    public void qzSetLineCommandTouchOneRelease() => s_Flag |= Control.F_CHECK_LINE_TOUCH_ONE_RELEASE_WAIT;

    /// <summary>Leaves the arrow shown when the swipe is complete.</summary>
    public void qzSetLineCommandYajiNotOut(bool OnFlag) =>
        s_Flag =
            OnFlag ? s_Flag | Control.F_CHECK_LINE_COMMAND_YAJI_NOT_OUT : s_Flag & ~Control.F_CHECK_LINE_COMMAND_YAJI_NOT_OUT;

    /// <summary>For a swipe that slants, like one that tips a bowl: straight down or straight across will do as well.</summary>
    public void AcceptStraight() => s_CheckWid = Math.Max(s_CheckWid, s_CheckDis * 3 / 2);

    public void qzCheckLineStop()
    {
        s_Flag = (s_Flag & Control.F_CHECK_LINE_TOUCH_JUST) | Control.F_CHECK_LINE_STOP;
        State = LINE_MOVE_FLAG_NO_TOUCH;
        Guide(INST_OUT);
    }

    public void qzCheckLineRestart()
    {
        s_Flag &= ~(Control.F_CHECK_LINE_STOP | Control.F_CHECK_LINE_TOUCH);
        State = LINE_MOVE_FLAG_NO_TOUCH;
        Guide(INST_IN_WAIT);
    }

    /// <summary>
    /// Listens for the next swipe while the game still shows this one, which must first end: the finger lifts or turns back.
    /// </summary>
    public void ListenOn()
    {
        qzCheckLineRestart();
        s_Flag |= Control.FollowsThrough;
    }

    /// <summary>Steps at once, so that a recogniser made in the middle of a frame sees that frame's touch.</summary>
    public void qzCheckLineCommandTaskFirst() => OnUpdate();

    public void qzReleaseLineCommandTask() => ReleaseWithArrow();

    protected abstract void BeginSwipe(Vector2 place);

    /// <summary>Ends in <see cref="CompleteSwipe"/> or <see cref="JustTouchReleaseFunc"/>, or lets the swipe go on.</summary>
    protected abstract void FollowSwipe(TPData touch);

    protected sealed override void Step()
    {
        if (State == LINE_MOVE_FLAG_COMMAND || Has(Control.F_CHECK_LINE_STOP))
        {
            return;
        }

        TPData touch = s_UseTouchDataNo > 0 ? qzInput.GetTpDat(s_UseTouchDataNo) : qzInput.GetTpDat();
        if (IsGameOver)
        {
            State = LINE_MOVE_FLAG_NO_TOUCH;
        }
        else if (Has(Control.F_CHECK_LINE_TOUCH_ONE_RELEASE_WAIT))
        {
            if (!touch.m_bTouchOn)
            {
                s_Flag &= ~Control.F_CHECK_LINE_TOUCH_ONE_RELEASE_WAIT;
            }
        }
        else if (Has(Control.FollowsThrough))
        {
            Vector2 way = touch.Point - qzInput.GetTpDatBf().Point;
            if (!touch.m_bTouchOn || Vector2.Dot(way, TouchGeometry.Direction(s_r)) < 0)
            {
                s_Flag &= ~Control.FollowsThrough;
            }
        }
        else if (Has(Control.F_CHECK_LINE_TOUCH))
        {
            State = LINE_MOVE_FLAG_TOUCH_MOVE;
            FollowSwipe(touch);
        }
        else
        {
            WaitForStart();
        }
    }

    /// <summary>Whether a finger is on the start area; that finger is selected.</summary>
    protected bool IsStartTouched()
    {
        if (s_pModel is null)
        {
            return qzTouchCheck.qzCheckTpPoint(s_x, s_y, s_StartTouchWid);
        }

        TPData touch = qzInput.GetTouchFinger_First(s_pModel, s_pCamera, false);
        if (!qzInput.IsTpDat_Data(touch))
        {
            return false;
        }

        qzInput.SetTouchSelect(touch);
        return true;
    }

    protected void CompleteSwipe()
    {
        State = LINE_MOVE_FLAG_COMMAND;
        if (!Has(Control.F_CHECK_LINE_COMMAND_YAJI_NOT_OUT))
        {
            Guide(INST_OUT);
        }
    }

    protected virtual void JustTouchReleaseFunc()
    {
        State = LINE_MOVE_FLAG_JUST_RELEASE;
        s_Flag &= ~Control.F_CHECK_LINE_TOUCH;
        Guide(INST_IN_WAIT);
    }

    bool Has(Control flag) => (s_Flag & flag) != 0;

    void WaitForStart()
    {
        State = LINE_MOVE_FLAG_NO_TOUCH;
        if (IsStartTouched())
        {
            State = LINE_MOVE_FLAG_JUST_TOUCH;
            s_Flag |= Control.F_CHECK_LINE_TOUCH;
            Guide(INST_OUT_HALF);
            if (!IsSilent) GripSound.Play();
            BeginSwipe(qzInput.GetTpDat().Point);
        }
    }
}
