namespace Kelu.Game;

/// <summary>What a camera mover is doing; MAX when it has finished.</summary>
public enum eMOVE_CAMERA_MODE { NONE, MOVE, SHAKE, FOLLOW, WATCH, MOVE_WAIT, MAX }

/// <summary>
/// Moves, zooms or shakes a camera for a time, or lets it follow or watch a model. It sits on the camera's object.
/// </summary>
public sealed partial class qzMoveCamera : Component
{
    public const float MOVE_FRAME_DEF = 20;

    /// <summary>The length of one swing of a shake.</summary>
    public const float MOVE_FRAME_ONE = 10;

    /// <summary>An orthographic camera follows a model by this many times the model's way.</summary>
    const float FlatFollowFactor = 5;

    /// <summary>Added to the position of every target.</summary>
    static Vector3 MOVE_CAMERA_OFS;

    Camera m_camera = null!;
    eMOVE_CAMERA_MODE m_eMode;
    float m_fCount, m_fMoveFrame;
    bool m_bAutoRelease, m_bFadeWait, m_bRelease;

    // FOLLOW keeps the model's last position in the start position; WATCH keeps the camera's place there and the rig's offset
    // from the model in the start rotation.
    float m_fDis_Start, m_fDis_End;
    Vector3 m_Vec3Pos_Start, m_Vec3Pos_End;
    Vector3 m_Vec3Rot_Start, m_Vec3Rot_End;
    float m_fCameraSize, m_fSize_End;

    Vector3 m_vec3MoveLen;
    float m_fMoveDepth;
    float m_fMoveMax = MOVE_FRAME_DEF / MOVE_FRAME_ONE;
    SceneObject? m_objFollow;
    float m_fWaitFrame, m_fWaitCount;
    Action<qzMoveCamera, Component?>? m_funcCallBack;
    Component? m_scrCallBack;

    SceneObject Rig => qzModel_Camera.RigOf(m_camera);

    public static void Set_CameraOfs(Vector3 vec3Ofs) => MOVE_CAMERA_OFS = vec3Ofs;

    /// <summary>Takes each angle the short way round.</summary>
    public static Vector3 Get_RotMin(Vector3 vec3Rot)
    {
        return new(Short(vec3Rot.X), Short(vec3Rot.Y), Short(vec3Rot.Z));

        static float Short(float angle) => MathF.Abs(angle) > 180 ? Maths.DeltaAngle(0, angle) : angle;
    }

    public bool Get_End() => m_eMode == eMOVE_CAMERA_MODE.MAX;

    /// <summary>Whether it has ended. Then it is released.</summary>
    public bool Finish()
    {
        if (!Get_End()) return false;
        Release();
        return true;
    }

    public void Set_Wait(float fFrame) => (m_fWaitFrame, m_fWaitCount, m_eMode) = (fFrame, 0, eMOVE_CAMERA_MODE.MOVE_WAIT);

    public void Set_OrthographicSize(float fSize) => (m_fCameraSize, m_fSize_End) = (m_camera.OrthographicSize, fSize);

    /// <param name="bCatchUp">A following camera makes one last step towards its model.</param>
    public void Release(bool bCatchUp = true)
    {
        if (bCatchUp && m_eMode == eMOVE_CAMERA_MODE.FOLLOW) Follow();
        m_bRelease = true;
        Remove();
    }

    protected override void OnUpdate()
    {
        if (m_bRelease || (m_bFadeWait && _MainSystem.IsCurtainMoving)) return;
        switch (m_eMode)
        {
            case eMOVE_CAMERA_MODE.MOVE: Move(); break;
            case eMOVE_CAMERA_MODE.MOVE_WAIT: WaitToMove(); break;
            case eMOVE_CAMERA_MODE.SHAKE: Shake(); break;
            case eMOVE_CAMERA_MODE.FOLLOW: Follow(); break;
            case eMOVE_CAMERA_MODE.WATCH: Watch(); break;
            case eMOVE_CAMERA_MODE.MAX: EndMove(); break;
        }
    }

    /// <summary>Counts the frame and gives the share of the time that has passed; at 1 the mover has finished.</summary>
    float Advance()
    {
        m_fCount += qzSysDef.qzCOUNT_UP();
        if (m_fCount < m_fMoveFrame) return m_fCount / m_fMoveFrame;
        m_eMode = eMOVE_CAMERA_MODE.MAX;
        return 1;
    }

    void Move()
    {
        float share = Advance();
        qzModel_Camera.SetCamera_Transform(
            m_camera,
            Vector3.Lerp(m_Vec3Pos_Start, m_Vec3Pos_End + MOVE_CAMERA_OFS, share),
            Get_End() ? m_Vec3Rot_End : m_Vec3Rot_Start + Get_RotMin(m_Vec3Rot_End - m_Vec3Rot_Start) * share,
            float.Lerp(m_fDis_Start, m_fDis_End, share));
        if (m_fSize_End > 0) m_camera.OrthographicSize = float.Lerp(m_fCameraSize, m_fSize_End, share);
        if (Get_End()) m_fSize_End = 0;
    }

    void WaitToMove()
    {
        m_fWaitCount += qzSysDef.qzCOUNT_UP();
        if (m_fWaitCount >= m_fWaitFrame) (m_fWaitCount, m_eMode) = (0, eMOVE_CAMERA_MODE.MOVE);
    }

    void Shake()
    {
        float share = Advance();
        float swing = Get_End() ? 0 : qzMath_Def.SIN_DEG(qzSysDef.QZ_ROT_ONE * m_fMoveMax * share);
        bool inDepth = m_fMoveDepth > 0;
        if (m_camera.Orthographic)
        {
            if (!inDepth) Rig.LocalPosition = m_Vec3Pos_Start - m_vec3MoveLen * swing;
            m_camera.OrthographicSize = m_fCameraSize - (inDepth ? m_fMoveDepth : m_vec3MoveLen.Z) * swing;
            return;
        }

        qzModel_Camera.SetCamera_Transform(
            m_camera,
            inDepth ? Rig.LocalPosition : m_Vec3Pos_Start + m_vec3MoveLen * swing,
            Rig.LocalAngles,
            inDepth ? m_fDis_Start - m_fMoveDepth * swing : Object.LocalPosition.Z);
    }

    void Follow()
    {
        if (m_objFollow == null) return;
        var way = (m_objFollow.LocalPosition - m_Vec3Pos_Start) * (m_camera.Orthographic ? FlatFollowFactor : 1);
        qzModel_Camera.SetCamera_TransformRelative(m_camera, way, Vector3.Zero, 0);
        m_Vec3Pos_Start = m_objFollow.LocalPosition;
    }

    void Watch()
    {
        if (m_objFollow == null) return;
        var pivot = m_objFollow.Position + m_Vec3Rot_Start;
        var look = qzMath.qzMath_GetPosToRot(pivot, m_Vec3Pos_Start);
        qzModel_Camera.SetCamera_Transform(m_camera, pivot, look.WithZ(0), look.Z);
    }

    void EndMove()
    {
        // The callback may well start the next move, which takes this mover over.
        m_funcCallBack?.Invoke(this, m_scrCallBack);
        if (m_bAutoRelease && Get_End()) Release();
    }
}
