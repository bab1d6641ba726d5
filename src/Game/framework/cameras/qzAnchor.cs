namespace Kelu.Game;

/// <summary>
/// Keeps an object at a side or corner of the screen, whatever its shape. It places the object when the screen's size changes.
/// </summary>
public sealed class qzAnchor : Component
{
    public enum Side { BottomLeft, Left, TopLeft, Top, TopRight, Right, BottomRight, Bottom, Center }

    /// <summary>What the notch of an over-wide iOS screen takes on either side.</summary>
    const float NotchWidth = 80;

    public static bool s_bForcedRun;

    /// <summary>The common 2D camera unless another is given, or the last one with <see cref="bCamera_Use2DLast"/>.</summary>
    public Camera? uiCamera;

    public Side side = Side.Center;
    public float depthOffset;

    /// <summary>In shares of the screen's width and height.</summary>
    public Vector2 relativeOffset;

    public bool bCamera_Use2DLast;

    /// <summary>Half way between the edge and the centre.</summary>
    public bool bHalfX, bHalfY;

    public bool bPosZ_Zero;

    float sw;
    bool m_bPosZ_On;
    float m_fPosZ;
    Vector3 m_vec3Pos_Off;
    float _reach = float.PositiveInfinity;

    public static qzAnchor SetAddComponent(SceneObject obj) => obj.Add<qzAnchor>();

    /// <summary>While it is on, all anchors place their objects in every frame.</summary>
    public static void SetForcedRun(bool bForcedRun) => s_bForcedRun = bForcedRun;

    public void SetSide(Side eSide) => side = eSide;

    public void SetPos_Z(float fZ) => (m_bPosZ_On, m_fPosZ) = (true, fZ);

    /// <summary>An offset in the world, added after placing.</summary>
    public void SetPoisoin_Off(float x, float y, float z) => m_vec3Pos_Off = new(x, y, z);

    /// <summary>Keeps the object within so many units of the middle, for screens whose sides are covered.</summary>
    public void SetReach(float reach)
    {
        _reach = reach;
        Place();
    }

    protected override void OnStarted()
    {
        if (uiCamera == null)
            uiCamera = qzModel_Camera.GetCamera(bCamera_Use2DLast ? eMODEL_CAMERA_DEF.e2D_LAST : eMODEL_CAMERA_DEF.e2D_COM);
        // A newcomer's first update comes after its first picture; it must not show in the wrong place until then.
        Place();
    }

    protected override void OnUpdate()
    {
        if (!s_bForcedRun && sw == Screen.Width) return;
        sw = Screen.Width;
        Place();
    }

    void Place()
    {
        if (uiCamera == null) return;
        var area = uiCamera.Area;
        if (qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.iOS && qzSystem.s_bAspect_Over)
            area = Rect.Around(area.Center, area.Size - new Vector2(2 * NotchWidth, 0));

        var reach = new Vector2(bHalfX ? 0.25f : 0.5f, bHalfY ? 0.25f : 0.5f);
        var onScreen = area.Center + area.Size * (DirectionOf(side) * reach + relativeOffset);
        var place = uiCamera.ScreenToWorld(onScreen.WithZ(depthOffset));
        if (bPosZ_Zero) place.Z = 0;
        else if (m_bPosZ_On) place.Z = m_fPosZ;
        place.X = Math.Clamp(place.X, -_reach, _reach);
        Object.Position = place + m_vec3Pos_Off;
    }

    static Vector2 DirectionOf(Side side) => side switch
    {
        Side.BottomLeft => new(-1, -1),
        Side.Left => new(-1, 0),
        Side.TopLeft => new(-1, 1),
        Side.Top => new(0, 1),
        Side.TopRight => new(1, 1),
        Side.Right => new(1, 0),
        Side.BottomRight => new(1, -1),
        Side.Bottom => new(0, -1),
        _ => Vector2.Zero,
    };
}
