/*
 * Moves a camera against the finger, so that the scene seems to stick to it. Start_Touch copies
 * the camera's pose to a second rig, which stands still while the real one moves, so that the
 * scrolling itself does not shift the measured place of the finger. In each frame OnUpdate asks
 * Follow for the movement, adds it, applies the limits and writes the pose back. The steps of a
 * drag are buffered, and their average carries the glide once the finger is lifted.
 */
namespace Kelu.Game;

/// <summary>Scrolls a camera sideways by dragging, perhaps between limits. It begins with <see cref="Start_Touch()"/>.</summary>
public sealed class task_TouchScroll : Component
{
    const int TOUCH_BUFF_MAX = 16;
    const string CameraChild = "Scroll_3D_CameraChild";

    /// <summary>How long the camera glides on, in frames, and how strongly.</summary>
    public float SCROLL_SLOWDOWN = 1;

    /// <summary>The smallest step, in units, that moves the camera. Smaller ones add up.</summary>
    public float SCROLL_RECESS = 0.5f;

    /// <summary>A still copy of the moved camera, through which the finger's place in the world is measured.</summary>
    public SceneObject m_objCamera_Scroll = null!;

    /// <summary>
    /// A ring: m_iTouchBuffer is the next slot to write and m_iTouchBufferMax the number of filled
    /// ones. Only slots below that count belong to the current drag.
    /// </summary>
    readonly Vector3[] m_vec3TouchBuffer = new Vector3[TOUCH_BUFF_MAX];
    int m_iTouchBuffer, m_iTouchBufferMax;
    SceneObject? m_objCamera;
    Vector3 m_vec3touchStart_World, m_vec3Len;
    float m_fFrame, m_fLimit_Right, m_fLimit_Left;
    bool m_bLimitOn, m_bTouchScrollStart, m_bEngix;

    /// <summary>
    /// Its camera shows no layer and clears nothing; it only turns screen points into world points.
    /// </summary>
    public static SceneObject Template => SceneObject.Template(() =>
    {
        var root = new SceneObject(nameof(task_TouchScroll));
        var rig = root.AddChild("Scroll_3D_Camera");
        var eye = rig.AddChild(CameraChild);
        eye.LocalAngles = qzModel_Camera.VEC_ROT_CAMERA_3D_POS;
        eye.Add(new Camera { LayerMask = 0, Clear = ClearMode.Nothing });
        return root.Add(new task_TouchScroll { m_objCamera_Scroll = rig }).Object;
    });

    public void Start_Touch() => Start_Touch(qzModel_CameraMain.s_objCamera_Parent);

    public void Start_Touch(eMODEL_CAMERA_DEF eCamera)
    {
        var rig = qzModel_Camera.GetCameraObjParent(eCamera);
        Start_Touch(rig);
        // Only this overload sets the flag that reverses the movement; the others leave it as it
        // was.
        m_bEngix = qzModel_Camera.IsCameraEngixType(qzModel_Camera.GetCamera_Layer(rig));
    }

    public void Start_Touch(SceneObject? objCamera)
    {
        if (qzModel_CameraMain.Get_clsCamera() is not { } main || objCamera == null) return;
        m_objCamera = objCamera;
        var eye = m_objCamera_Scroll.Child(CameraChild)!;
        (m_objCamera_Scroll.LocalPosition, m_objCamera_Scroll.LocalRotation) = (objCamera.LocalPosition, objCamera.LocalRotation);
        eye.LocalPosition = main.Object.LocalPosition;
        var camera = eye.Get<Camera>()!;
        camera.FieldOfView = main.FieldOfView;
        camera.Orthographic = qzModel_Camera.GetCameraType(objCamera) == eMODEL_CAMERA_TYPE_DEF._2D;
        camera.OrthographicSize = qzModel_Camera.DEFAULT_2D_SIZE;
        m_bTouchScrollStart = true;
    }

    public void Stop_Touch() => m_bTouchScrollStart = false;

    /// <summary>The right limit is the smallest x and the left one the largest, as the player sees the kitchen.</summary>
    public void Set_Limit(bool bLimitOn, float fLimit_Right, float fLimit_Left) =>
        (m_bLimitOn, m_fLimit_Right, m_fLimit_Left) = (bLimitOn, fLimit_Right, fLimit_Left);

    protected override void OnUpdate()
    {
        if (!m_bTouchScrollStart || qzModel_Camera.GetCamera_Transform(m_objCamera) is not { } pose) return;
        pose.m_vec3Pos += Follow(qzInput.GetTpDat()) * (m_bEngix ? -1 : 1);
        // The left limit is applied last, so it wins if the two are crossed. With limits -5 and 5,
        // an x of 7 becomes 5.
        if (m_bLimitOn) pose.m_vec3Pos.X = Math.Min(Math.Max(pose.m_vec3Pos.X, m_fLimit_Right), m_fLimit_Left);
        qzModel_Camera.SetCamera_Transform(m_objCamera, pose);
    }

    /// <summary>How far the camera moves in this frame.</summary>
    Vector3 Follow(TPData touch)
    {
        switch (touch.m_eStatus)
        {
            case TOUCH_STATE_DEF.NONE:
                // With a SCROLL_SLOWDOWN of 3 and one frame counted per update, the average step
                // is multiplied by 2 * 3, then by 1 * 3, then by 0.
                m_fFrame = Math.Max(m_fFrame - qzSysDef.qzCOUNT_UP(), 0);
                return m_fFrame * SCROLL_SLOWDOWN * m_vec3Len;
            case TOUCH_STATE_DEF.BEGAN:
                m_vec3touchStart_World = PlaceOf(touch);
                (m_iTouchBuffer, m_iTouchBufferMax, m_vec3Len, m_fFrame) = (0, 0, Vector3.Zero, 0);
                break;
            case TOUCH_STATE_DEF.MOVED:
                var place = PlaceOf(touch);
                var step = m_vec3touchStart_World - place;
                // A short step leaves the start point where it was, so 0.3 and another 0.3 the
                // same way count as 0.6 and pass a threshold of 0.5.
                if (step.Length() < SCROLL_RECESS) break;
                m_vec3touchStart_World = place;
                Remember(step);
                return step;
            case TOUCH_STATE_DEF.ENDED:
                (m_fFrame, m_vec3Len) = (SCROLL_SLOWDOWN, AverageStep());
                break;
        }
        return Vector3.Zero;
    }

    Vector3 PlaceOf(TPData touch)
    {
        var eye = m_objCamera_Scroll.Child(CameraChild)!;
        // The height is fixed at 0, so only the finger's sideways place counts.
        return eye.Get<Camera>()!.ScreenToWorld(new(touch.Point.X, 0, eye.LocalPosition.Z));
    }

    void Remember(Vector3 step)
    {
        m_vec3TouchBuffer[m_iTouchBuffer] = step;
        m_iTouchBuffer = (m_iTouchBuffer + 1) % TOUCH_BUFF_MAX;
        m_iTouchBufferMax = Math.Min(m_iTouchBufferMax + 1, TOUCH_BUFF_MAX);
    }

    /// <summary>
    /// A mean does not depend on order, so the ring can be summed from slot 0 even after it has
    /// wrapped. A tap without steps gives zero, hence no glide.
    /// </summary>
    Vector3 AverageStep()
    {
        var sum = Vector3.Zero;
        for (int i = 0; i < m_iTouchBufferMax; i++) sum += m_vec3TouchBuffer[i];
        return m_iTouchBufferMax == 0 ? Vector3.Zero : sum / m_iTouchBufferMax;
    }
}
