/*
 * Starts shakes, following and watching. Each entry method looks at what the camera's present
 * mover is doing, passes it to Refuse if it must not be interrupted, and otherwise gets a mover
 * from Begin in the new mode. It then stores the starting pose and the size of the motion, from
 * which Shake, Follow and Watch later place the camera. The shake entries all end in BeginShake,
 * where a null depth means a shake along a vector.
 */
namespace Kelu.Game;

// Shaking, following and watching never remove their mover: the caller releases it.
public sealed partial class qzMoveCamera
{
    public static qzMoveCamera? Entry_Shake(Camera? camera, Vector3 vec3Move, float fFrame) =>
        Entry_Shake_Common(camera, vec3Move, fFrame);

    /// <summary>
    /// The time is given per swing: 8 frames with 3 swings make a shake of 24 frames.
    /// </summary>
    public static qzMoveCamera? Entry_Shake(Camera? camera, Vector3 vec3Move, float fFrameOne, int iSwings) =>
        Entry_Shake_Common(camera, vec3Move, fFrameOne * iSwings, iSwings);

    /// <summary>Shakes in depth, between the present distance times the ratio and as much further away.</summary>
    public static qzMoveCamera? Entry_Shake_DivRatio(Camera? camera, float fRatio, float fFrame) =>
        Entry_Shake_Common(camera, DepthFor(camera, fRatio), fFrame);

    public static qzMoveCamera? Entry_Shake_DivRatio(Camera? camera, float fRatio, float fFrameOne, int iSwings) =>
        Entry_Shake_Common(camera, DepthFor(camera, fRatio), fFrameOne * iSwings, iSwings);

    /// <summary>
    /// With fSwings null there is one swing for every MOVE_FRAME_ONE frames, so 20 frames give 2.
    /// </summary>
    public static qzMoveCamera? Entry_Shake_Common(Camera? camera, Vector3 vec3Move, float fFrame, float? fSwings = null) =>
        BeginShake(camera, vec3Move, depth: null, fFrame, fSwings);

    public static qzMoveCamera? Entry_Shake_Common(Camera? camera, float fDepth, float fFrame, float? fSwings = null) =>
        BeginShake(camera, Vector3.Zero, fDepth, fFrame, fSwings);

    /// <summary>Moves the camera along with a model.</summary>
    public static qzMoveCamera? Entry_Follow(Camera? camera, SceneObject objModel)
    {
        if (qzModelUtil.IsMissing(camera)) return null;
        var mover = MoverOf(camera);
        if (mover?.m_eMode is eMOVE_CAMERA_MODE.MOVE or eMOVE_CAMERA_MODE.SHAKE or eMOVE_CAMERA_MODE.FOLLOW) return Refuse(mover);

        // The model's present position becomes the base, so the first Follow moves the camera only
        // by what the model has moved since: from X 10 to 12 that is 2, or 10 for an orthographic
        // camera.
        mover = Begin(camera, mover, eMOVE_CAMERA_MODE.FOLLOW);
        (mover.m_objFollow, mover.m_Vec3Pos_Start) = (objModel, objModel.LocalPosition);
        return mover;
    }

    /// <summary>Keeps the main camera in its place and turned towards a model.</summary>
    public static qzMoveCamera? Entry_WatchModel(Camera? camera, SceneObject objModel)
    {
        if (camera == null || camera.Object.Parent?.Name != qzModel_Camera.MainRigName)
        {
            qzDebug.Warning("Entry_WatchModel : only the main camera can watch.");
            return null;
        }

        var mover = MoverOf(camera);
        // Relies on the order of the enum: MOVE_WAIT and MAX lie beyond WATCH, so a waiting or
        // finished mover can be taken over.
        if (mover?.m_eMode is >= eMOVE_CAMERA_MODE.MOVE and <= eMOVE_CAMERA_MODE.WATCH) return Refuse(mover);

        mover = Begin(camera, mover, eMOVE_CAMERA_MODE.WATCH);
        mover.m_objFollow = objModel;
        mover.m_Vec3Pos_Start = camera.Object.Position;
        mover.m_Vec3Rot_Start = mover.Rig.Position - objModel.Position;
        return mover;
    }

    /// <summary>
    /// With Z at 100, a ratio of 0.8 gives 20, so the distance swings between 80 and 120. Shake
    /// treats only a depth above 0 as one in depth.
    /// </summary>
    static float DepthFor(Camera? camera, float ratio) => (1 - ratio) * (camera?.Object.LocalPosition.Z ?? 0);

    static qzMoveCamera? BeginShake(Camera? camera, Vector3 along, float? depth, float frames, float? swings)
    {
        if (qzModelUtil.IsMissing(camera)) return null;
        var before = MoverOf(camera);
        if (before?.m_eMode == eMOVE_CAMERA_MODE.FOLLOW) return Refuse(before);
        if (before?.m_eMode == eMOVE_CAMERA_MODE.MOVE)
        {
            // Only a shake in depth can go along with a move.
            if (depth is null) return Refuse(before);
            // Withholds the moving mover from Begin, so that the shake does not overwrite the
            // fields its move still reads.
            before = null;
        }

        // A shake that interrupts another keeps its rest pose, or the camera would drift.
        bool wasShaking = before?.m_eMode == eMOVE_CAMERA_MODE.SHAKE;
        var mover = Begin(camera, before, eMOVE_CAMERA_MODE.SHAKE);
        if (!wasShaking)
        {
            // Shake works from this pose and ends on it with a swing of 0. Captured in mid-shake,
            // a rig resting at X 5 but swung to 7 would settle at 7.
            mover.m_Vec3Pos_Start = mover.Rig.LocalPosition;
            mover.m_fDis_Start = camera.Object.LocalPosition.Z;
            mover.m_fCameraSize = camera.OrthographicSize;
        }
        (mover.m_vec3MoveLen, mover.m_fMoveDepth) = (along, depth ?? 0);
        (mover.m_fMoveFrame, mover.m_fMoveMax) = (frames, swings ?? frames / MOVE_FRAME_ONE);
        return mover;
    }
}
