namespace Kelu.Game;

/// <summary>A box that holds a position in while it is on.</summary>
public readonly record struct MODEL_TOUCH_LIMIT(bool m_bLimitOn, Vector3 m_vec3Limit_min, Vector3 m_vec3Limit_max)
{
    public Vector3 Hold(Vector3 place) => m_bLimitOn ? Vector3.Clamp(place, m_vec3Limit_min, m_vec3Limit_max) : place;
}

/// <summary>A fixed distance from the camera, in place of the model's own.</summary>
public readonly record struct MODEL_TOUCH_LEN(bool m_bOn, float m_fLen);

/// <summary>Lets the player drag a model: at its own distance from the camera, or over the colliders of another object.</summary>
public sealed class task_ModelTouch : Component
{
    public MODEL_TOUCH_LEN m_strLen;

    SceneObject m_obj = null!;
    SceneObject m_objCamera_Wk = null!;
    Camera m_cameraMain_Wk = null!;
    SceneObject? m_objTouchCollider;
    MODEL_TOUCH_LIMIT m_strLimit;
    MODEL_TOUCH_LIMIT m_strLimit_Touch;
    Vector3 m_vec3Obj_Trans;
    Vector3 m_vec3Off_Touch;
    Vector3? m_vec3Touch_Now;
    bool m_bTouchStart;
    bool m_bNoMove;
    bool grabbed;

    /// <summary>The task does nothing until <see cref="Start_Touch"/>.</summary>
    public static task_ModelTouch Entry(SceneObject? objOya, SceneObject objTarget, SceneObject objCamera) =>
        new SceneObject("task_ModelTouch", objOya).Add(new task_ModelTouch { m_obj = objTarget, m_objCamera_Wk = objCamera });

    public void Start_Touch()
    {
        SetTouchCameraObj(m_objCamera_Wk);
        m_bTouchStart = true;
    }

    public void Stop_Touch() => m_bTouchStart = false;

    public void Resume_Touch() => m_bTouchStart = true;

    public void SetTouchCameraObj(SceneObject objCamera)
    {
        m_objCamera_Wk = objCamera;
        m_cameraMain_Wk = objCamera.GetInTree<Camera>()!;
        m_vec3Obj_Trans = m_obj.Position;
    }

    /// <summary>Takes the model as grabbed by the finger that is down.</summary>
    public void Set_FirstTouchOn() => grabbed = true;

    public bool Is_TouchObj() => grabbed;

    public void SetObj_NoMove(bool bNoMove) => m_bNoMove = bNoMove;

    public void SetTouchOffset(float x, float y, float z) => m_vec3Off_Touch = new Vector3(x, y, z);

    public void SetTouchCollider(SceneObject? objTouchCollider) => m_objTouchCollider = objTouchCollider;

    public void SetTouchLimit(bool bOn, float minX, float minY, float minZ, float maxX, float maxY, float maxZ) =>
        m_strLimit = new(bOn, new(minX, minY, minZ), new(maxX, maxY, maxZ));

    /// <summary>Holds the touch itself in a rectangle of the screen.</summary>
    public void SetTouchLimit_Touch(bool bOn, float minX, float minY, float minZ, float maxX, float maxY, float maxZ) =>
        m_strLimit_Touch = new(bOn, new(minX, minY, minZ), new(maxX, maxY, maxZ));

    public SceneObject GetObj() => m_obj;

    public void SetObjPos(Vector3[] positions) => m_obj.Position = positions[0];

    /// <summary>Writes where this step's touch would take the model, and says whether it moved at all.</summary>
    public bool GetObj_TouchPosNow(Vector3[] positions)
    {
        positions[0] = m_vec3Touch_Now ?? Vector3.Zero;
        return m_vec3Touch_Now != null;
    }

    public void SetDisp(bool bDispOnOff) => qzModelUtil.SetActive(m_obj, bDispOnOff);

    protected override void OnUpdate()
    {
        if (!m_bTouchStart)
        {
            return;
        }

        if (!grabbed)
        {
            grabbed = qzCommon.chkTPcellJust_Camera_Multi(m_obj, m_cameraMain_Wk, MGMULTI_NO_DEF.MAX);
            return;
        }

        TPData touch = qzInput.GetTpDat();
        grabbed = touch.m_eStatus != TOUCH_STATE_DEF.NONE;
        m_vec3Touch_Now = touch.m_eStatus is TOUCH_STATE_DEF.BEGAN or TOUCH_STATE_DEF.MOVED ? TargetOf(touch) : null;
        if (m_vec3Touch_Now is { } target && !m_bNoMove)
        {
            m_obj.Position = target;
        }
    }

    /// <summary>Leaves the depth and the held position in the shared record, for those who read it later in the frame.</summary>
    Vector3 TargetOf(TPData touch)
    {
        float depth = m_strLen.m_bOn ? m_strLen.m_fLen : Vector3.Distance(m_cameraMain_Wk.Object.Position, m_vec3Obj_Trans);
        touch.m_vec3Touch = m_strLimit_Touch.Hold(touch.m_vec3Touch).WithZ(depth);
        Vector3 place = m_objTouchCollider == null ? m_cameraMain_Wk.ScreenToWorld(touch.m_vec3Touch) : OnCollider(touch.Point);
        return m_strLimit.Hold(place + m_vec3Off_Touch);
    }

    /// <summary>Off the collider the model stays where it is; its offset must not be added over and over.</summary>
    Vector3 OnCollider(Vector2 point)
    {
        ScreenUtilResult hit = qzScreenUtil.qzGetPointOnSquares(m_cameraMain_Wk, point.X, point.Y, m_objTouchCollider!);
        return hit.m_bResult ? hit.m_vec3HitPosition : m_obj.Position - m_vec3Off_Touch;
    }
}
