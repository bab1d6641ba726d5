namespace Kelu.Game;

public sealed partial class qzModel_Camera
{
    public const int COPY_CAMERA_MAX = 3;

    static readonly Rect WholeScreen = new(0, 0, 1, 1);

    /// <summary>While it is on, every camera shows <see cref="s_vec2Aspect"/>: for pictures of the screen.</summary>
    static bool s_bFreeAspect;

    static Vector2 s_vec2Aspect = new(1200, 620);

    /// <summary>The secondary 3D camera follows this rig.</summary>
    public bool m_bCopy_3D_01;

    /// <summary>The pose is handed on in every frame, not only at the start.</summary>
    public bool m_bCopy_Update;

    public SceneObject?[] m_objCameraCopy_Array = new SceneObject?[COPY_CAMERA_MAX];

    Camera s_camera = null!;

    public static void SetFreeAspect(bool bFreeAspect, Vector2 vec2Aspect) =>
        (s_bFreeAspect, s_vec2Aspect) = (bFreeAspect, vec2Aspect);

    /// <summary>Updates the common 2D camera at once, whatever kind is named.</summary>
    public static void CallUpdate(eMODEL_CAMERA_DEF eCamera) =>
        GetCameraObj(eMODEL_CAMERA_DEF.e2D_COM)?.Get<qzModel_Camera>()?.OnUpdate();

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

    /// <summary>The largest viewport of this aspect, centred.</summary>
    static Rect calcAspect_Sub(Vector2 aspect)
    {
        float widerBy = Screen.Width / Screen.Height / (aspect.X / aspect.Y);
        return Rect.Around(new(0.5f), widerBy < 1 ? new(1, widerBy) : new(1 / widerBy, 1));
    }

    void calcAspect() => s_camera.Viewport = s_bFreeAspect ? calcAspect_Sub(s_vec2Aspect) : WholeScreen;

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
