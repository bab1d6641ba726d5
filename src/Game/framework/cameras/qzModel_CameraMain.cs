namespace Kelu.Game;

/// <summary>
/// The main 3D camera. Every 3D scene brings a rig: the first becomes the main one and outlives its scene, later ones
/// only hand over their pose and vanish. So the camera can glide from step select into a game instead of jumping.
/// </summary>
public sealed class qzModel_CameraMain : Component
{
    public const float MOVE_FRAME = 60;
    public const float MOVE_FRAME_AWAKE = 44;
    public const float MOVE_FRAME_MG = MOVE_FRAME_AWAKE;

    public static SceneObject? s_objCamera_Parent;
    public static SceneObject? s_objCamera;

    /// <summary>False exactly while a move is under way.</summary>
    public static bool s_bCameraEnd;

    /// <summary>A change of pose that is not animated is dropped.</summary>
    public static bool s_bCamera_NoneSet;

    /// <summary>Changes of pose are animated.</summary>
    public static bool s_bMoveCamera;

    static readonly QZ_CAMERA_INFO s_clsCameraInfo = new();
    static eMODEL_CAMERA_MOVE_MODE_POS s_eMoveMode_Pos = eMODEL_CAMERA_MOVE_MODE_POS._XYZ;
    static eMODEL_CAMERA_MOVE_MODE_ROT s_eMoveMode_Rot = eMODEL_CAMERA_MOVE_MODE_ROT._XYZ;
    static bool s_bMoveMode_Len = true;
    static float s_fMoveMode_Frame = MOVE_FRAME;
    static bool s_bMoveModeAuto_Frame;
    static float s_fMoveModeAuto_FrameMax, s_fMoveModeAuto_LenMax, s_fMoveModeAuto_FrameMinLimit;
    static bool s_bCameraMoveOn;
    static bool s_bMoveCameraInfo_SkipOn;

    public SceneObject m_objCamera_Parent = null!;
    public SceneObject m_objCamera = null!;

    public static SceneObject? Get_GameObj_Parent() => s_objCamera_Parent;
    public static SceneObject? Get_GameObj() => s_objCamera;
    public static Camera? Get_clsCamera() => s_objCamera?.Get<Camera>();
    public static qzModel_CameraMain? Get_Comp() => s_objCamera_Parent?.GetInTree<qzModel_CameraMain>();
    public static bool Is_MoveEnd() => s_bCameraEnd;

    /// <summary>The target pose itself, not a copy.</summary>
    public static QZ_CAMERA_INFO Get_CameraInfoMove() => s_clsCameraInfo;

    public static QZ_CAMERA_INFO? Get_CameraInfo() => qzModel_Camera.GetCamera_Transform(s_objCamera_Parent);

    public static void Set_MoveMode_Pos(eMODEL_CAMERA_MOVE_MODE_POS eMode) => s_eMoveMode_Pos = eMode;
    public static void Set_MoveMode_Rot(eMODEL_CAMERA_MOVE_MODE_ROT eMode) => s_eMoveMode_Rot = eMode;
    public static void Set_MoveMode_Len(bool bLen) => s_bMoveMode_Len = bLen;
    public static void Set_NoneSet(bool bNoneSet) => s_bCamera_NoneSet = bNoneSet;
    public static void Set_MoveCameraInfo_Skip(bool bSkip) => s_bMoveCameraInfo_SkipOn = bSkip;

    /// <summary>Lets a move take so many frames for so many units of way, and never fewer than a limit.</summary>
    public static void Set_MoveMode_AutoFrame(bool bAuto, float fFrameMax, float fLenMax, float fFrameMinLimit) =>
        (s_bMoveModeAuto_Frame, s_fMoveModeAuto_FrameMax, s_fMoveModeAuto_LenMax, s_fMoveModeAuto_FrameMinLimit) =
        (bAuto, fFrameMax, fLenMax, fFrameMinLimit);

    /// <summary>Switching it on also starts a glide to the target pose in the next frame.</summary>
    public static void Set_MoveCamera(bool bMove)
    {
        s_bMoveCamera = bMove;
        if (bMove) RequestChange(MOVE_FRAME);
    }

    public static void Set_MoveCameraInfo(QZ_CAMERA_INFO clsInfo) =>
        Set_MoveCameraInfo(clsInfo, s_eMoveMode_Pos, s_eMoveMode_Rot, s_bMoveMode_Len);

    public static void Set_MoveCameraInfo(
        QZ_CAMERA_INFO clsInfo, eMODEL_CAMERA_MOVE_MODE_POS ePos, eMODEL_CAMERA_MOVE_MODE_ROT eRot, bool bLen)
    {
        var camera = Get_clsCamera();
        if (qzModelUtil.IsMissing(camera)) return;
        foreach (var mover in camera.Object.GetAll<qzMoveCamera>()) mover.Release();

        var now = qzMoveCamera.GetCameraData(camera);
        var target = new MOVE_CAMERA_PARA(
            bLen ? clsInfo.m_fLen : now.m_fDistance,
            ePos switch
            {
                eMODEL_CAMERA_MOVE_MODE_POS._XYZ => clsInfo.m_vec3Pos,
                eMODEL_CAMERA_MOVE_MODE_POS._X => now.m_Vec3Pos.WithX(clsInfo.m_vec3Pos.X),
                eMODEL_CAMERA_MOVE_MODE_POS._YZ => clsInfo.m_vec3Pos.WithX(now.m_Vec3Pos.X),
                _ => now.m_Vec3Pos,
            },
            eRot == eMODEL_CAMERA_MOVE_MODE_ROT._XYZ ? clsInfo.m_vec3Rot : now.m_Vec3Rot);

        float frames = FramesBetween(now, target);
        s_bCameraEnd = s_bMoveCameraInfo_SkipOn || frames <= 0;
        if (s_bCameraEnd) qzModel_Camera.SetCamera_Transform(camera, target.m_Vec3Pos, target.m_Vec3Rot, target.m_fDistance);
        else qzMoveCamera.Entry_Kill(camera, target, frames, callback_MoveCamera, null);
    }

    /// <summary>A mini-game's wish for a pose. A game that was opened directly has nowhere to glide from.</summary>
    public static void Set_MoveCameraInfo_MG(Vector3 vec3Pos, Vector3 vec3Rot, float fLen)
    {
        SetTarget(vec3Pos, vec3Rot, fLen);
        if (_MenuSystem.WasOpenedDirectly) qzModel_Camera.SetCamera_Transform(s_objCamera_Parent, s_clsCameraInfo);
        else RequestChange(MOVE_FRAME_MG);
    }

    public static void Set_MoveCameraInfo_MG(MOVE_CAMERA_PARA view) =>
        Set_MoveCameraInfo_MG(view.m_Vec3Pos, view.m_Vec3Rot, view.m_fDistance);

    public static void Set_MoveCameraInfo_MG(QZ_CAMERA_INFO clsInfo) =>
        Set_MoveCameraInfo_MG(clsInfo.m_vec3Pos, clsInfo.m_vec3Rot, clsInfo.m_fLen);

    public static void UpdateCameraInfo()
    {
        if (!s_bCameraMoveOn) return;
        s_bCameraMoveOn = false;
        if (s_bMoveCamera) Set_MoveCameraInfo(s_clsCameraInfo);
        else if (!s_bCamera_NoneSet) qzModel_Camera.SetCamera_Transform(s_objCamera_Parent, s_clsCameraInfo);
    }

    public static void Destroy_CameraMain()
    {
        s_objCamera_Parent?.Destroy();
        s_objCamera_Parent = s_objCamera = null;
    }

    public static void callback_MoveCamera(qzMoveCamera compMover, Component? compCaller) => s_bCameraEnd = true;

    protected override void OnCreated()
    {
        SetTarget(m_objCamera_Parent.LocalPosition, m_objCamera_Parent.LocalAngles, m_objCamera.LocalPosition.Z);
        if (s_objCamera != null)
        {
            RequestChange(MOVE_FRAME_AWAKE);
            // Left on, its camera would start and pull the secondary 3D camera away from the main one.
            m_objCamera.Active = false;
            Object.Destroy();
            return;
        }

        (s_objCamera_Parent, s_objCamera) = (m_objCamera_Parent, m_objCamera);
        Object.KeptAcrossScenes = Object.Parent == null;
        s_bCameraEnd = true;
    }

    protected override void OnUpdate() => UpdateCameraInfo();

    static void SetTarget(Vector3 position, Vector3 angles, float distance) =>
        (s_clsCameraInfo.m_vec3Pos, s_clsCameraInfo.m_vec3Rot, s_clsCameraInfo.m_fLen) = (position, angles, distance);

    static void RequestChange(float frames) => (s_bCameraMoveOn, s_fMoveMode_Frame) = (true, frames);

    static float FramesBetween(MOVE_CAMERA_PARA from, MOVE_CAMERA_PARA to)
    {
        if (!s_bMoveModeAuto_Frame || s_fMoveModeAuto_LenMax <= 0) return s_fMoveMode_Frame;
        float way = Vector3.Distance(from.m_Vec3Pos.WithZ(from.m_fDistance), to.m_Vec3Pos.WithZ(to.m_fDistance));
        return MathF.Max(way * s_fMoveModeAuto_FrameMax / s_fMoveModeAuto_LenMax, s_fMoveModeAuto_FrameMinLimit);
    }
}
