using MoveEnded = System.Action<Kelu.Game.qzMoveCamera, Kelu.Engine.Component?>;

namespace Kelu.Game;

public sealed partial class qzMoveCamera
{
    const int GameStartFrames = 60;

    public static MOVE_CAMERA_PARA GetCameraData(Camera camera)
    {
        var rig = qzModel_Camera.RigOf(camera);
        return new(camera.Orthographic ? 0 : camera.Object.LocalPosition.Z, rig.LocalPosition, rig.LocalAngles);
    }

    /// <summary>
    /// Starts a move whose mover stays until it is released. With 0 frames the camera is placed at once, without a mover.
    /// </summary>
    public static qzMoveCamera? Entry(
        Camera? camera, MOVE_CAMERA_PARA clsPara, float fFrame = 0, MoveEnded? funcCallBack = null,
        Component? scrCallBack = null) =>
        Entry_Com(camera, clsPara, fFrame, bFadeWait: false, bAutoRelease: false, funcCallBack, scrCallBack);

    public static qzMoveCamera? Entry(Camera? camera, float fDistance, Vector3 vec3Pos, Vector3 vec3Rot, float fFrame = 0) =>
        Entry(camera, new(fDistance, vec3Pos, vec3Rot), fFrame);

    /// <summary>Starts a move whose mover removes itself.</summary>
    public static void Entry_Kill(
        Camera? camera, MOVE_CAMERA_PARA clsPara, float fFrame = 0, MoveEnded? funcCallBack = null,
        Component? scrCallBack = null) =>
        Entry_Com_Kill(camera, clsPara, fFrame, bFadeWait: false, bAutoRelease: true, funcCallBack, scrCallBack);

    public static void Entry_Kill(Camera? camera, float fDistance, Vector3 vec3Pos, Vector3 vec3Rot, float fFrame = 0) =>
        Entry_Kill(camera, new(fDistance, vec3Pos, vec3Rot), fFrame);

    public static qzMoveCamera? Entry_Relative(Camera? camera, float fDistance, Vector3 vec3Pos, Vector3 vec3Rot, float fFrame) =>
        qzModelUtil.IsMissing(camera) ? null : Entry(camera, Shifted(camera, fDistance, vec3Pos, vec3Rot), fFrame);

    public static void Entry_Relative_Kill(Camera? camera, float fDistance, Vector3 vec3Pos, Vector3 vec3Rot, float fFrame)
    {
        if (!qzModelUtil.IsMissing(camera)) Entry_Kill(camera, Shifted(camera, fDistance, vec3Pos, vec3Rot), fFrame);
    }

    /// <summary>Zooms to a multiple of the present distance, once the curtain stands still.</summary>
    public static void Entry_DivRatio(
        Camera? camera, float fRatio, int iFrame, MoveEnded? funcCallBack = null, Component? scrCallBack = null) =>
        Entry_DivRatioF(camera, fRatio, iFrame, funcCallBack, scrCallBack);

    public static void Entry_DivRatioF(
        Camera? camera, float fRatio, float fFrame, MoveEnded? funcCallBack = null, Component? scrCallBack = null) =>
        Zoom(camera, 1, fRatio, fFrame, funcCallBack, scrCallBack);

    /// <summary>Jumps to a multiple of the present distance and comes back, once the curtain stands still.</summary>
    public static void Entry_DivRatio_Return(
        Camera? camera, float fRatio, int iFrame, MoveEnded? funcCallBack = null, Component? scrCallBack = null) =>
        Zoom(camera, fRatio, 1, iFrame, funcCallBack, scrCallBack);

    /// <summary>The zoom onto a target with which a game begins.</summary>
    public static void Entry_GameStart(
        Camera? camera, MOVE_CAMERA_PARA clsPara, float fRatio, int iFrame = GameStartFrames, MoveEnded? funcCallBack = null,
        Component? scrCallBack = null)
    {
        Entry(camera, clsPara);
        Entry_DivRatio_Return(camera, fRatio, iFrame, funcCallBack, scrCallBack);
    }

    public static void Entry_Com_Kill(
        Camera? camera, MOVE_CAMERA_PARA clsPara, float fFrame, bool bFadeWait, bool bAutoRelease, MoveEnded? funcCallBack,
        Component? scrCallBack) =>
        Entry_Com(camera, clsPara, fFrame, bFadeWait, bAutoRelease, funcCallBack, scrCallBack);

    public static qzMoveCamera? Entry_Com(
        Camera? camera, MOVE_CAMERA_PARA clsPara, float fFrame, bool bFadeWait, bool bAutoRelease, MoveEnded? funcCallBack,
        Component? scrCallBack)
    {
        if (qzModelUtil.IsMissing(camera)) return null;
        if (fFrame == 0)
        {
            if (funcCallBack is not null) qzDebug.Warning("qzMoveCamera : a move without frames calls nobody back.");
            qzModel_Camera.SetCamera_Transform(camera, clsPara.m_Vec3Pos + MOVE_CAMERA_OFS, clsPara.m_Vec3Rot,
                clsPara.m_fDistance);
            return null;
        }

        var mover = MoverOf(camera);
        if (funcCallBack is not null && mover is { m_funcCallBack: not null } && !mover.Get_End())
        {
            qzDebug.Error("qzMoveCamera : the running move has a callback already.");
            return null;
        }
        if (mover?.m_eMode == eMOVE_CAMERA_MODE.FOLLOW) return Refuse(mover);

        mover = Begin(camera, mover?.m_eMode == eMOVE_CAMERA_MODE.SHAKE ? null : mover, eMOVE_CAMERA_MODE.MOVE);
        (mover.m_Vec3Pos_Start, mover.m_Vec3Rot_Start) = (mover.Rig.LocalPosition, mover.Rig.LocalAngles);
        (mover.m_Vec3Pos_End, mover.m_Vec3Rot_End) = (clsPara.m_Vec3Pos, clsPara.m_Vec3Rot);
        (mover.m_fDis_Start, mover.m_fDis_End) = (camera.Object.LocalPosition.Z, clsPara.m_fDistance);
        (mover.m_fMoveFrame, mover.m_bFadeWait, mover.m_bAutoRelease) = (fFrame, bFadeWait, bAutoRelease);
        (mover.m_funcCallBack, mover.m_scrCallBack) = (funcCallBack, scrCallBack);
        return mover;
    }

    static MOVE_CAMERA_PARA Shifted(Camera camera, float distance, Vector3 position, Vector3 angles)
    {
        var now = GetCameraData(camera);
        return new(now.m_fDistance + distance, now.m_Vec3Pos + position, now.m_Vec3Rot + angles);
    }

    static void Zoom(Camera? camera, float fromRatio, float toRatio, float frames, MoveEnded? callback, Component? caller)
    {
        if (qzModelUtil.IsMissing(camera)) return;
        var now = GetCameraData(camera);
        Entry(camera, now.m_fDistance * fromRatio, now.m_Vec3Pos, now.m_Vec3Rot);
        var target = GetCameraData(camera);
        target.m_fDistance = now.m_fDistance * toRatio;
        Entry_Com_Kill(camera, target, frames, bFadeWait: true, bAutoRelease: true, callback, caller);
    }

    static qzMoveCamera? MoverOf(Camera camera) => camera.Object.GetAll<qzMoveCamera>().Find(mover => !mover.m_bRelease);

    static qzMoveCamera Refuse(qzMoveCamera busy)
    {
        qzDebug.Report($"qzMoveCamera : the camera is busy with {busy.m_eMode}.");
        return busy;
    }

    /// <summary>Gives a mover a new task, or adds one for it.</summary>
    static qzMoveCamera Begin(Camera camera, qzMoveCamera? mover, eMOVE_CAMERA_MODE mode)
    {
        mover ??= camera.Object.Add<qzMoveCamera>();
        if (mover.m_eMode is eMOVE_CAMERA_MODE.MOVE or eMOVE_CAMERA_MODE.SHAKE or eMOVE_CAMERA_MODE.MAX) mover.m_fCount = 0;
        (mover.m_camera, mover.m_eMode, mover.m_bAutoRelease) = (camera, mode, false);
        return mover;
    }
}
