namespace Kelu.Game;

public sealed partial class qzModel_Camera
{
    public const int COPY_CAMERA_MAX = 3;

    const float DefaultAspectX = 4;
    const float DefaultAspectY = 3;

    static readonly Rect WholeScreen = new(0, 0, 1, 1);

    /// <summary>While it is on, every camera shows <see cref="s_vec2Aspect"/>: for pictures of the screen.</summary>
    static bool s_bFreeAspect;

    static Vector2 s_vec2Aspect = new(1200, 620);

    /// <summary>The secondary 3D camera follows this rig.</summary>
    public bool m_bCopy_3D_01;

    /// <summary>The pose is handed on in every frame, not only at the start.</summary>
    public bool m_bCopy_Update;

    public SceneObject?[] m_objCameraCopy_Array = new SceneObject?[COPY_CAMERA_MAX];

    /// <summary>Keeps the whole screen even when it stands upright.</summary>
    public bool m_bSkip_Aspect;

    public float m_x_aspect = DefaultAspectX;
    public float m_y_aspect = DefaultAspectY;

    Camera s_camera = null!;
    float s_fCamera_W_Bk = -1;
    float s_fCamera_H_Bk = -1;

    public static void SetFreeAspect(bool bFreeAspect, Vector2 vec2Aspect) =>
        (s_bFreeAspect, s_vec2Aspect) = (bFreeAspect, vec2Aspect);

    /// <summary>Updates the common 2D camera at once, whatever kind is named.</summary>
    public static void CallUpdate(eMODEL_CAMERA_DEF eCamera) =>
        GetCameraObj(eMODEL_CAMERA_DEF.e2D_COM)?.Get<qzModel_Camera>()?.OnUpdate();

    public static void SetAspect(SceneObject? obj, string strName, float fX, float fY) =>
        SetAspectOf(Scenes.Find(strName), fX, fY);

    public static void SetDefaultAspect(SceneObject? obj) => SetAspectOf(obj, DefaultAspectX, DefaultAspectY);

    public void SetAspect(float fX, float fY)
    {
        (m_x_aspect, m_y_aspect) = (fX, fY);
        s_camera.Viewport = calcAspect_Sub(fX, fY);
    }

    public void SetSkipAscpet(bool bSkip)
    {
        m_bSkip_Aspect = bSkip;
        s_camera.Viewport = bSkip ? WholeScreen : calcAspect_Sub(m_x_aspect, m_y_aspect);
    }

    public void SetCopyCamera(SceneObject objRig)
    {
        int free = Array.FindIndex(m_objCameraCopy_Array, slot => slot == null);
        if (free >= 0) m_objCameraCopy_Array[free] = objRig;
        else qzDebug.Warning("SetCopyCamera : all slots are taken.");
    }

    protected override void OnCreated() => s_camera = Object.Get<Camera>()!;

    protected override void OnStarted()
    {
        calcAspect();
        copyCamera();
    }

    protected override void OnUpdate()
    {
        calcAspect();
        if (m_bCopy_Update) copyCamera();
    }

    static void SetAspectOf(SceneObject? obj, float x, float y)
    {
        var component = GetComponentSub(obj);
        if (!qzModelUtil.IsMissing(component)) component.SetAspect(x, y);
    }

    /// <summary>The largest viewport of this aspect, centred.</summary>
    static Rect calcAspect_Sub(float width, float height)
    {
        float widerBy = Screen.Size.X / Screen.Size.Y / (width / height);
        return Rect.Around(new(0.5f), widerBy < 1 ? new(1, widerBy) : new(1 / widerBy, 1));
    }

    void calcAspect()
    {
        if (s_bFreeAspect)
        {
            s_camera.Viewport = calcAspect_Sub(s_vec2Aspect.X, s_vec2Aspect.Y);
            s_fCamera_W_Bk = s_fCamera_H_Bk = 0;
            return;
        }

        if (s_fCamera_W_Bk == Screen.Width && s_fCamera_H_Bk == Screen.Height) return;
        (s_fCamera_W_Bk, s_fCamera_H_Bk) = (Screen.Width, Screen.Height);
        // A window can have any shape, and one that is nearly square would cut off the sides of every screen.
        if (Screen.Width * qzSysDef.SCREEN_HEIGHT >= Screen.Height * qzSysDef.SCREEN_WIDTH) s_camera.Viewport = WholeScreen;
        else if (!m_bSkip_Aspect) s_camera.Viewport = calcAspect_Sub(m_x_aspect, m_y_aspect);
    }

    void copyCamera()
    {
        if (Object.Parent is not { } rig) return;
        if (m_bCopy_3D_01)
        {
            setCamera_Transform3D_01(rig, Object);
            GetCamera(eMODEL_CAMERA_DEF.e3D_01)?.FieldOfView = s_camera.FieldOfView;
        }
        foreach (var follower in m_objCameraCopy_Array)
            if (follower != null) CopyCamera(rig, follower);
    }
}
