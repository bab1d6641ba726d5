/*
 * Takes the rig by its tag at the start and turns itself off where there is none. Each update
 * follows the mode button first and then runs Move, whose step in m_iProc lasts from touch to
 * release unless Z or a second finger changes it. Orbit and pan reckon from the pose and the touch
 * at the start of the drag, while pinch and zoom change the distance from frame to frame. The two
 * switches are static, so they hold for whichever instance is running.
 */
namespace Kelu.Game;

/// <summary>
/// Moves the main camera by hand, to find views for the mini-games: a drag orbits or pans, a drag with Z or two fingers zoom,
/// and L logs the view as code. It only acts while both of its switches are on.
/// </summary>
public sealed class qzDebug_Camera : Component
{
    /// <summary>
    /// Degrees for each unit of touch movement, and a share of the distance for each unit: 100
    /// units turn the rig by 20 degrees, or move it by a fifth of the camera's distance.
    /// </summary>
    public const float SPD_ROLL = 0.2f, SPD_MOVE = 0.002f;

    enum eDEBUG_CAMERA_MODE { ROTATE, TRANS }

    enum Step { Idle = 0, Orbit = 10, Pan = 15, Pinch = 20, Zoom = 30 }

    static readonly Vector2 ButtonPlace = new(142, 110);

    static bool DEBUG_ON = true, BUTTON_ON;

    SceneObject m_cameraParent = null!;
    SceneObject m_cameraChild = null!;
    SceneObject? _modeButton;
    Step m_iProc;
    eDEBUG_CAMERA_MODE m_eMode;
    /// <summary>
    /// The rig's pose when the drag began. Orbit and pan add the whole way to it in each frame, so
    /// no rounding piles up.
    /// </summary>
    Vector3 m_vec3Pos_Def, m_vec3Rot_Def;
    /// <summary>
    /// For orbit and pan the first is where the drag began; pinch and zoom renew both in each
    /// frame.
    /// </summary>
    Vector2 m_vec3Touch1, m_vec3Touch2;
    /// <summary>
    /// True from a hit on the button until the first touch ends. It keeps a held button from
    /// switching again, and the same touch from moving the camera.
    /// </summary>
    bool m_bPushButton;

    static TPData First => qzInput.GetTpDat(0);

    static TPData Second => qzInput.GetTpDat(1);

    /// <summary>
    /// The camera's local Z within the rig, so it is negative when the camera stands behind the
    /// rig's centre.
    /// </summary>
    float Distance
    {
        get => m_cameraChild.LocalPosition.Z;
        set => m_cameraChild.LocalPosition = m_cameraChild.LocalPosition.WithZ(value);
    }

    public static void Set_DebugCamera(bool in_bDebugOn) => DEBUG_ON = in_bDebugOn;

    public static void Set_DebugButton(bool in_bButtonOn) => BUTTON_ON = in_bButtonOn;

    /// <summary>Switches between orbiting and panning, once for each time that the button is held.</summary>
    public void OnButton(SceneObject in_objButton)
    {
        if (m_bPushButton) return;
        m_eMode = m_eMode == eDEBUG_CAMERA_MODE.ROTATE ? eDEBUG_CAMERA_MODE.TRANS : eDEBUG_CAMERA_MODE.ROTATE;
        m_bPushButton = true;
        Label(in_objButton);
    }

    protected override void OnStarted()
    {
        // The rig must have a camera in its tree, since that one is used without a check.
        if (Scenes.AllObjects().Find(static thing => thing.Tag == SceneCameras.MainRigTag) is not { } rig) Enabled = false;
        else (m_cameraParent, m_cameraChild) = (rig, rig.GetInTree<Camera>()!.Object);
    }

    protected override void OnUpdate()
    {
        if (m_cameraParent == null)
        {
            Enabled = false;
            return;
        }
        if (Input.WasPressed(Key.L)) LogView();
        // Has to come before FollowButton, which may set the flag anew, and that before Move,
        // which the flag holds back.
        if (!First.m_bTouchOn) m_bPushButton = false;
        FollowButton();
        if (!m_bPushButton && DEBUG_ON && BUTTON_ON) m_iProc = Move();
    }

    /// <summary>
    /// The button is an object of its own and would stay in the picture when only this component is
    /// turned off.
    /// </summary>
    protected override void OnDisabled() => _modeButton?.Active = false;

    protected override void OnDestroyed()
    {
        (DEBUG_ON, BUTTON_ON) = (true, false);
        if (_modeButton != null) _modeButton.Destroy();
    }

    void LogView()
    {
        var (place, angles) = (m_cameraParent.LocalPosition, m_cameraParent.LocalAngles);
        Log.Info($"new MOVE_CAMERA_PARA({Distance}f, new({place.X}f, {place.Y}f, {place.Z}f), "
            + $"new({angles.X}f, {angles.Y}f, {angles.Z}f))");
    }

    Step Move()
    {
        // The first frame of a touch only stores the start; movement begins with the next one.
        if (m_iProc == Step.Idle) return First.m_bTouchOn ? Begin() : Step.Idle;
        // A pinch ends with either finger. If the first stays down, the next update begins a new
        // drag from where it is now.
        if (!First.m_bTouchOn || (m_iProc == Step.Pinch && !Second.m_bTouchOn)) return Step.Idle;

        // From the stored touch to the present one backwards, so it points against the finger's
        // movement.
        var way = m_vec3Touch1 - First.Point;
        switch (m_iProc)
        {
            case Step.Orbit: Orbit(way); break;
            case Step.Pan: Pan(way); break;
            case Step.Pinch:
                // The change is a share of the distance, so it feels alike from near and far.
                // Fingers that go from 100 to 150 units apart give -50 * 0.002, which brings the
                // camera 10 percent closer.
                Distance += (Vector2.Distance(m_vec3Touch1, m_vec3Touch2) - Vector2.Distance(First.Point, Second.Point))
                    * SPD_MOVE * Distance;
                RememberTouches();
                return Step.Pinch;
            case Step.Zoom:
                Distance += (way.X + way.Y) * SPD_MOVE * Distance;
                RememberTouches();
                return Step.Zoom;
        }
        // Only orbit and pan get here, and either can turn into a zoom or a pinch during the drag;
        // Z has precedence over the second finger.
        return Input.IsHeld(Key.Z) ? Step.Zoom : Second.m_bTouchOn ? BeginPinch() : m_iProc;
    }

    Step Begin()
    {
        RememberTouches();
        (m_vec3Pos_Def, m_vec3Rot_Def) = (m_cameraParent.Position, m_cameraParent.Angles);
        return Input.IsHeld(Key.Z) ? Step.Zoom
            : Second.m_bTouchOn ? Step.Pinch
            : m_eMode == eDEBUG_CAMERA_MODE.ROTATE ? Step.Orbit : Step.Pan;
    }

    Step BeginPinch()
    {
        m_vec3Touch2 = Second.Point;
        return Step.Pinch;
    }

    void RememberTouches() => (m_vec3Touch1, m_vec3Touch2) = (First.Point, Second.Point);

    void Orbit(Vector2 way)
    {
        // Between these two the camera would stand on its head.
        const float StraightDown = 90, StraightUp = 270;
        // The remainder keeps the sign of its left side, so 720 is added to get above 0: a pitch
        // of 10 with a way of 100 gives -10, then 710, then 350.
        float pitch = (m_vec3Rot_Def.X - SPD_ROLL * way.Y + 720) % 360;
        // Stops at the nearer end of the forbidden half: 100 becomes 90, and 250 becomes 270.
        if (pitch is > StraightDown and < StraightUp) pitch = pitch < 180 ? StraightDown : StraightUp;
        m_cameraParent.Angles = new(pitch, m_vec3Rot_Def.Y - SPD_ROLL * way.X, m_vec3Rot_Def.Z);
    }

    void Pan(Vector2 way)
    {
        // Scaled by the distance, so that a far view moves as much in the picture as a near one.
        // At -10, a way of 100 to the side gives 2.
        var (side, up) = (-SPD_MOVE * Distance * way.X, SPD_MOVE * Distance * way.Y);
        var (pitch, yaw) = (m_cameraParent.Angles.X, m_cameraParent.Angles.Y);
        // Side and up are taken along the rig's own axes, turned by yaw and pitch, so the pan
        // stays in the plane of the picture.
        m_cameraParent.Position = m_vec3Pos_Def + new Vector3(
            side * Maths.Sin(yaw + 90) + up * Maths.Sin(pitch) * Maths.Sin(yaw),
            up * Maths.Cos(pitch),
            side * Maths.Cos(yaw + 90) + up * Maths.Sin(pitch) * Maths.Cos(yaw));
    }

    void FollowButton()
    {
        if (BUTTON_ON && _modeButton == null) _modeButton = BuildButton();
        if (_modeButton == null) return;
        _modeButton.Active = BUTTON_ON;
        if (qzCommon.chkTPcell_Camera(_modeButton, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_DEBUG))) OnButton(_modeButton);
    }

    SceneObject BuildButton()
    {
        var corner = DebugLayer.Corner(qzAnchor.Side.BottomLeft, Object);
        var button = qzFileIO.Load<SceneObject>(DebugMenuScene.ButtonPath)!.Copy(corner);
        // The layer is set for the copy's whole tree, since the corner's own layer was given to
        // the corner alone.
        button.At(ButtonPlace.X, ButtonPlace.Y, 0).SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_DEBUG);
        button.Get<keluButton>()!.m_eCamera = eMODEL_CAMERA_DEF.e2D_DEBUG;
        Label(button);
        return button;
    }

    void Label(SceneObject button) => button.GetInTree<qzFontText>(includeInactive: true)!.SetText($"CHANGE\nMODE = {m_eMode}");
}
