namespace Kelu.MiniGames.MG666;

/// <summary>
/// A part on the belt. Clicked, it jumps onto the car and stays there, or bounces off if it doesn't fit. Its game runs it frame
/// by frame, so that nothing happens to it in pauses or after the end; the belt carries it all the time.
/// </summary>
sealed class MG666_MakeCar_task_Parts : Component
{
    const float F_TIME_MOVE = 18, F_HEIGHT_MOVE = 0, F_HEIGHT_BAD_MIN = 20, F_HEIGHT_BAD_MAX = 60, F_SCA_MOVE_OUT = 1.8f;
    const float VEC_POS_END_X = 700;

    /// <summary>Further left, a hand would stand outside the picture.</summary>
    const float GuideFrom = -390;

    /// <summary>Who clicks a little late hits what the part has just left: it goes so far in a tenth of a second.</summary>
    const float Trail = 36;

    static readonly Vector3 VEC_POS_INIT_W = new(-VEC_POS_END_X, -200, 0), VEC_POS_MOVE_END = new(0, 0, -7);
    static readonly Vector3 VEC_POS_BAD_MOVE_END = new(600, 0, 0), VEC_OFS_YAJI = new(0, 50, 0);

    /// <summary>How large each kind lies on the belt, and the part of that which feels a press.</summary>
    static readonly (float Scale, Vector2 Touch)[] Sizes =
    [
        (2, new(65, 70)), (1.7f, new(79, 79)), (1.7f, new(79, 79)), (1.4f, new(100, 100)), (1.4f, new(100, 100)),
        (0.7f, new(120, 205)), (0.7f, new(120, 205)),
    ];

    STATE m_eState;
    SceneObject m_objParts = null!;
    FlatBoxCollider _touch = null!;
    MG_Line? m_cmpYaji;
    task_ModelCircleJump? m_cmpMove;

    enum STATE { WAIT, TOUCH, MOVE_WAIT, MOVE_END, SUCCESS, BAD_WAIT, DESTROY }

    public CarPart Part { get; private set; }

    /// <summary>It was sent to a place where it fits.</summary>
    public bool IsSuccess { get; private set; }

    public bool IsWaiting => m_eState == STATE.WAIT;

    public bool IsTouched => m_eState == STATE.TOUCH;

    /// <summary>It has reached the car, and nobody has answered that yet.</summary>
    public bool HasArrived => m_eState == STATE.MOVE_END;

    public bool IsOnItsWay => m_eState is STATE.MOVE_WAIT or STATE.MOVE_END;

    public bool IsOnCar => m_eState == STATE.SUCCESS;

    public bool IsAtRest => m_eState is STATE.WAIT or STATE.SUCCESS;

    public bool IsGone => m_eState == STATE.DESTROY;

    /// <param name="belt">The piece of the belt that carries it.</param>
    public static MG666_MakeCar_task_Parts Entry(SceneObject belt, CarPart part)
    {
        var obj = Ui.Group(belt, "Parts");
        obj.Position = VEC_POS_INIT_W.WithZ(Factory.PartsDepth);
        var (scale, touch) = Sizes[(int)part.Slot];
        obj.LocalScale = new(scale, scale, 1);
        return obj.Add(new MG666_MakeCar_task_Parts
        {
            Part = part,
            m_objParts = Ui.Image(obj, PartArt.Picture(part)).Object,
            _touch = obj.Add(new FlatBoxCollider
            {
                Size = touch + new Vector2(Trail / scale, 0), Offset = new(-Trail / scale / 2, 0),
            }),
        });
    }

    /// <summary>Lets a hand point at it, once it is well in the picture, until something has been clicked.</summary>
    public void PointAt(SceneObject parent)
    {
        if (m_cmpYaji != null || Object.Position.X < GuideFrom) return;
        m_cmpYaji = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_cmpYaji.Line_MdlFollowOfsEx(Object, VEC_OFS_YAJI, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    public void SetYajiOut()
    {
        m_cmpYaji?.Release();
        m_cmpYaji = null;
    }

    public void SetTouchActive(bool isActive) => _touch.Enabled = isActive;

    /// <summary>Sends it to a place of the car.</summary>
    public void Send(SceneObject place, bool fits)
    {
        float scale = CarSlot.ScaleOf(Part.Slot);
        IsSuccess = fits;
        Object.SetParent(place, keepWorldPose: true);
        Jump(VEC_POS_MOVE_END, F_HEIGHT_MOVE).SetScale(new(scale, scale, 1));
        task_CellFade.EntryTask(
            m_objParts, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, F_TIME_MOVE / 2, 1, 1, F_SCA_MOVE_OUT, useBase: true);
        SoundManager.playSEone(SE.SE_WD1_MG088_BALLOON_BOYON);
        m_eState = STATE.MOVE_WAIT;
    }

    public void Stay() => m_eState = STATE.SUCCESS;

    /// <summary>It jumps off the car, to the nearer side.</summary>
    public void BounceOff()
    {
        float side = Object.Position.X < 0 ? -1 : 1;
        float height = qzRand.qzGetRandF(F_HEIGHT_BAD_MIN, F_HEIGHT_BAD_MAX);
        Jump(side * VEC_POS_BAD_MOVE_END, height).SetRotate(new(0, 0, -360 * side));
        m_eState = STATE.BAD_WAIT;
    }

    public void Run()
    {
        if (Object.Position.X >= VEC_POS_END_X) m_eState = STATE.DESTROY;
        switch (m_eState)
        {
            case STATE.WAIT when IsPressed(): Touch(); break;
            case STATE.MOVE_WAIT when HasLanded(): Land(); break;
            case STATE.BAD_WAIT when HasLanded(): m_eState = STATE.DESTROY; break;
        }
    }

    public void Release()
    {
        SetYajiOut();
        Object.Destroy();
    }

    bool IsPressed() =>
        _touch.Enabled && qzCommon.chkTPcellJust_Camera(Object, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM));

    void Touch()
    {
        _touch.Enabled = false;
        m_eState = STATE.TOUCH;
    }

    void Land()
    {
        SoundManager.playSEone(SE.SE_WD1_MG052_KUTTSUKERU);
        m_eState = STATE.MOVE_END;
    }

    task_ModelCircleJump Jump(Vector3 goal, float height) =>
        m_cmpMove = task_ModelCircleJump.Entry(Object, goal, height, F_TIME_MOVE);

    bool HasLanded()
    {
        if (m_cmpMove?.IsEnd() != true) return false;
        m_cmpMove.Release();
        m_cmpMove = null;
        return true;
    }
}
