namespace Kelu.Game;

/// <summary>
/// Turns a vertical drag on a touch area into a scroll that goes on, slowing down, when the finger is lifted. The mouse wheel
/// scrolls too.
/// </summary>
public sealed class task_ScrollCommand : Component
{
    const float SPD_DOWN_Y_NUM = 0.25f;

    /// <summary>How far a finger must move before its touch is a scroll and no tap.</summary>
    const float DIV_Y_SCROLL_START = 16;

    const float WheelStep = 100;

    SceneObject? s_TouchObj;
    Camera? s_2DCamera;
    bool s_ScrollStartCheckFlag;
    bool s_ScrollJustCommandStartCheckFlag;
    bool s_ScrollJustCommandEndCheckFlag;
    float s_PreTouchY;
    float s_InitTouchY;
    float s_AutoScrollY;
    float s_ManualScrollY;
    float _glideLeft;
    float _glided;

    /// <summary>Whether a finger is scrolling.</summary>
    public bool s_ScrollStartFlag { get; private set; }

    public static task_ScrollCommand SetInit(SceneObject in_OyaObj, SceneObject in_TouchObj) =>
        in_OyaObj.Add(new task_ScrollCommand
        {
            s_TouchObj = in_TouchObj,
            s_2DCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM),
        });

    /// <summary>The owner calls it once in each frame, before it reads the scroll.</summary>
    public void SetUpDate()
    {
        s_ManualScrollY = 0;
        s_ScrollJustCommandStartCheckFlag = s_ScrollJustCommandEndCheckFlag = false;
        var touch = qzInput.GetTpDat();
        Glide();
        if (s_ScrollStartFlag)
        {
            Drag(touch);
            return;
        }

        if (s_ScrollStartCheckFlag) Watch(touch);
        else TakeFinger();
        if (!touch.m_bTouchOn) s_AutoScrollY = Maths.MoveTowards(s_AutoScrollY, 0, SPD_DOWN_Y_NUM * qzSysDef.qzCOUNT_UP());
    }

    /// <summary>How far to scroll in this frame.</summary>
    public float GetScrollY() => s_ManualScrollY != 0 ? s_ManualScrollY : s_AutoScrollY * qzSysDef.qzCOUNT_UP() + _glided;

    /// <summary>Scrolls so far within the next moments, as a button that turns a page does.</summary>
    public void ScrollBy(float way) => _glideLeft += way;

    public void SetScrollReset()
    {
        StopGlide();
        s_ScrollStartFlag = s_ScrollStartCheckFlag = false;
        s_AutoScrollY = s_ManualScrollY = 0;
    }

    public bool CheckJustCommandStart() => s_ScrollJustCommandStartCheckFlag;

    public bool CheckJustCommandEnd() => s_ScrollJustCommandEndCheckFlag;

    static float HeightOf(TPData touch) => qzModel_Matrix.Get_ScreenTranse(touch.Point.X, touch.Point.Y).Y;

    void Glide()
    {
        const float ShareAFrame = 0.2f;
        ScrollBy(-qzInput.GetWheel() * WheelStep);
        _glided = MathF.Abs(_glideLeft) < 1 ? _glideLeft : _glideLeft * MathF.Min(1, ShareAFrame * qzSysDef.qzCOUNT_UP());
        _glideLeft -= _glided;
    }

    void StopGlide() => _glideLeft = _glided = 0;

    void TakeFinger()
    {
        var touch = qzInput.GetTouchFinger_First(s_TouchObj, s_2DCamera, bPauseUseOn: false);
        if (!qzInput.IsTpDat_Data(touch)) return;
        qzInput.SetTouchSelect(touch);
        StopGlide();
        (s_AutoScrollY, s_InitTouchY, s_ScrollStartCheckFlag) = (0, HeightOf(touch), true);
    }

    void Watch(TPData touch)
    {
        s_ScrollStartCheckFlag = touch.m_bTouchOn;
        if (!touch.m_bTouchOn || Math.Abs(s_InitTouchY - HeightOf(touch)) < DIV_Y_SCROLL_START)
            return;
        (s_AutoScrollY, s_PreTouchY, s_ScrollStartCheckFlag) = (0, HeightOf(touch), false);
        s_ScrollStartFlag = s_ScrollJustCommandStartCheckFlag = true;
    }

    void Drag(TPData touch)
    {
        if (!touch.m_bTouchOn)
        {
            (s_ScrollStartFlag, s_ScrollJustCommandEndCheckFlag) = (false, true);
            return;
        }

        float frames = qzSysDef.qzCOUNT_UP();
        s_ManualScrollY = HeightOf(touch) - s_PreTouchY;
        s_AutoScrollY = frames > 0 ? s_ManualScrollY / frames : 0;
        s_PreTouchY = HeightOf(touch);
    }
}
