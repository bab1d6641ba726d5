namespace Kelu.Game;

/// <summary>
/// Moves the camera of the restaurant: dragging in the middle of the screen pans its rig over the floor, and the owner's
/// buttons bring it closer or take it farther away. There is one at a time.
/// </summary>
public sealed class task_CameraMove : Component
{
    enum Step { Waiting, Dragging }

    const float SecondsOfANotch = 0.25f, MostSecondsOfTheWheel = 1;

    /// <summary>A touch pans at once only with a real move; after so many frames any move does.</summary>
    const float s_fTouchNoMove = 10;

    const float PanShare = 0.1f;

    static readonly float s_fTouchWaitFrm = qzSysDef.qzCHG_FPS60(20);

    static task_CameraMove? s_objInstance;

    Step m_eProc;
    SceneObject m_CameraObj = null!;
    Camera m_Camera = null!;
    float m_rangeMove, m_rangeZoomWide;
    Vector2 _least, _most;
    float m_LimitZoom, m_LimitWide;
    Vector2 m_SaveTouch;
    float m_fTouchWaitCnt;
    bool m_bPause;

    /// <summary>Where the buttons move the camera in this frame: −1 is closer, 1 farther away.</summary>
    int _approach;

    /// <summary>For how long the wheel still moves the camera; positive is closer.</summary>
    float _wheel;

    /// <summary>Limits are distances from where the camera is now. A mover that exists already is returned as it is.</summary>
    public static task_CameraMove Entry(
        SceneObject? objOya, SceneObject objCamera, float fRangeMove, float fRangeZoomWide, float fLimitMaxX, float fLimitMinX,
        float fLimitMaxY, float fLimitMinY, float fLimitZoom, float fLimitWide)
    {
        if (s_objInstance != null)
        {
            qzDebug.Warning("task_CameraMove exists already.");
            return s_objInstance;
        }

        var (place, camera) = (objCamera.LocalPosition, objCamera.GetInTree<Camera>()!);
        return s_objInstance = new SceneObject(nameof(task_CameraMove), objOya).Add(new task_CameraMove
        {
            m_CameraObj = objCamera,
            m_Camera = camera,
            m_rangeMove = fRangeMove * PanShare,
            m_rangeZoomWide = fRangeZoomWide,
            _least = new(place.X - fLimitMinX, place.Z - fLimitMinY),
            _most = new(place.X + fLimitMaxX, place.Z + fLimitMaxY),
            m_LimitZoom = camera.Object.LocalPosition.Z - fLimitZoom,
            m_LimitWide = camera.Object.LocalPosition.Z + fLimitWide,
        });
    }

    public void Pause() => m_bPause = true;

    public void Resume() => m_bPause = false;

    /// <summary>Brings the camera closer for one frame.</summary>
    public void Zoom() => _approach = -1;

    /// <summary>Takes the camera farther away for one frame.</summary>
    public void Wide() => _approach = 1;

    /// <summary>Turned away from the player, the mouse wheel brings the camera closer.</summary>
    public void FollowWheel() => _wheel = Math.Clamp(
        _wheel + qzInput.GetWheel() * SecondsOfANotch, -MostSecondsOfTheWheel, MostSecondsOfTheWheel);

    public void Release() => Object.Destroy();

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(s_objInstance, this)) s_objInstance = null;
    }

    protected override void OnUpdate()
    {
        if (m_bPause) return;
        Roll();
        Approach(_approach);
        _approach = 0;
        var touch = qzInput.GetTpDat();
        switch (m_eProc)
        {
            case Step.Waiting when qzInput.IsTpDatJust() && IsInTheMiddle(touch.Point):
                (m_SaveTouch, m_fTouchWaitCnt, m_eProc) = (Whole(touch.Point), 0, Step.Dragging);
                break;
            case Step.Dragging when !touch.m_bTouchOn:
                m_eProc = Step.Waiting;
                break;
            case Step.Dragging:
                Drag(Whole(touch.Point));
                break;
        }
    }

    static Vector2 Whole(Vector2 point) => new(MathF.Truncate(point.X), MathF.Truncate(point.Y));

    static bool IsInTheMiddle(Vector2 point)
    {
        var fromCentre = Vector2.Abs(point - Screen.Middle);
        return fromCentre.X <= Screen.Width / 4 && fromCentre.Y <= Screen.Height / 4;
    }

    void Drag(Vector2 point)
    {
        var move = point - m_SaveTouch;
        m_SaveTouch = point;
        m_fTouchWaitCnt += qzSysDef.qzCOUNT_UP();
        if (m_fTouchWaitCnt < s_fTouchWaitFrm)
        {
            if (move.Length() < s_fTouchNoMove) return;
            m_fTouchWaitCnt = s_fTouchWaitFrm;
        }
        var place = m_CameraObj.LocalPosition;
        var moved = Vector2.Clamp(new Vector2(place.X, place.Z) + move * m_rangeMove, _least, _most);
        m_CameraObj.LocalPosition = new(moved.X, place.Y, moved.Y);
    }

    void Roll()
    {
        if (_wheel == 0) return;
        Approach(-Math.Sign(_wheel));
        _wheel = MathF.Abs(_wheel) <= Time.Delta ? 0 : _wheel - Math.Sign(_wheel) * Time.Delta;
    }

    void Approach(float direction)
    {
        var place = m_Camera.Object.LocalPosition;
        float z = place.Z + direction * m_rangeZoomWide * Time.Delta;
        m_Camera.Object.LocalPosition = place.WithZ(Math.Clamp(z, m_LimitZoom, m_LimitWide));
    }
}
