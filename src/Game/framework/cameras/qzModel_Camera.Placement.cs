/*
 * Reads, sets, shifts and resets the poses of cameras through their rigs. The overloads for a
 * camera or a QZ_CAMERA_INFO all end in the first SetCamera_Transform, which moves the rig, sets
 * the camera's distance within it and hands the main rig's pose on to the secondary 3D camera.
 * Setters return false, and change nothing, when there is no camera. ResetCamera stands apart and
 * restores fixed values.
 */
using static Kelu.Game.eMODEL_CAMERA_DEF;

namespace Kelu.Game;

public sealed partial class qzModel_Camera
{
    // The rest pose of the secondary 3D camera: TAG is its rig, POS the camera within the rig.
    public static readonly Vector3 VEC_POS_CAMERA_3D_TAG = Vector3.Zero;
    public static readonly Vector3 VEC_ROT_CAMERA_3D_TAG = Vector3.Zero;
    public static readonly Vector3 VEC_SCA_CAMERA_3D_TAG = Vector3.One;
    /// <summary>
    /// SceneCameras.Perspective starts its cameras from this position and the angles below, so a
    /// change reaches more than ResetCamera. The half turn makes a camera at +z look back at its
    /// rig.
    /// </summary>
    public static readonly Vector3 VEC_POS_CAMERA_3D_01_POS = new(0, 0, 50);
    public static readonly Vector3 VEC_ROT_CAMERA_3D_POS = new(0, 180, 0);
    public static readonly Vector3 VEC_SCA_CAMERA_3D_POS = Vector3.One;

    /// <summary>How far the 2D cameras stand from the plane z = 0.</summary>
    internal const float Distance2D = 50;

    public static bool SetCamera_Transform(SceneObject? objRig, Vector3 vec3Pos, Vector3 vec3Rot, float fLen)
    {
        if (CameraIn(objRig) is not { } camera) return false;
        objRig!.LocalPosition = vec3Pos;
        objRig.LocalAngles = vec3Rot;
        // An orthographic camera is its own rig, so a distance written to its z would overwrite
        // the position just set; fLen is ignored.
        if (camera.Orthographic) return true;
        camera.Object.LocalPosition = camera.Object.LocalPosition.WithZ(fLen);
        setCamera_Transform3D_01(objRig, camera.Object);
        return true;
    }

    public static bool SetCamera_Transform(Camera? camera, Vector3 vec3Pos, Vector3 vec3Rot, float fLen) =>
        !qzModelUtil.IsMissing(camera) && SetCamera_Transform(RigOf(camera), vec3Pos, vec3Rot, fLen);

    public static bool SetCamera_Transform(SceneObject? objRig, QZ_CAMERA_INFO clsInfo) =>
        SetCamera_Transform(objRig, clsInfo.m_vec3Pos, clsInfo.m_vec3Rot, clsInfo.m_fLen);

    /// <summary>
    /// Adds to the current pose, so repeated calls pile up: a camera at z 50 with fLen -10 goes to
    /// 40, then to 30. Angles are added axis by axis.
    /// </summary>
    public static bool SetCamera_TransformRelative(SceneObject? objRig, Vector3 vec3Pos, Vector3 vec3Rot, float fLen) =>
        CameraIn(objRig) is { } camera
        && SetCamera_Transform(objRig, objRig!.LocalPosition + vec3Pos, objRig.LocalAngles + vec3Rot,
            camera.Object.LocalPosition.Z + fLen);

    public static bool SetCamera_TransformRelative(Camera? camera, Vector3 vec3Pos, Vector3 vec3Rot, float fLen) =>
        !qzModelUtil.IsMissing(camera) && SetCamera_TransformRelative(RigOf(camera), vec3Pos, vec3Rot, fLen);

    public static bool SetCamera_TransformRelative(SceneObject? objRig, QZ_CAMERA_INFO clsInfo) =>
        SetCamera_TransformRelative(objRig, clsInfo.m_vec3Pos, clsInfo.m_vec3Rot, clsInfo.m_fLen);

    public static bool SetCamera_TransformRelative(Camera? camera, QZ_CAMERA_INFO clsInfo) =>
        SetCamera_TransformRelative(camera, clsInfo.m_vec3Pos, clsInfo.m_vec3Rot, clsInfo.m_fLen);

    /// <summary>
    /// The result can be given back to SetCamera_Transform to restore the pose. The camera's own x
    /// and y within the rig are not in it.
    /// </summary>
    public static QZ_CAMERA_INFO? GetCamera_Transform(SceneObject? objRig) => CameraIn(objRig) is { } camera
        ? new(objRig!.LocalPosition, objRig.LocalAngles, camera.Orthographic ? 0 : camera.Object.LocalPosition.Z)
        : null;

    public static Vector3 GetCamera_Rot(SceneObject? obj, bool bLocal) => GetCamera_Rot(obj?.GetInTree<Camera>(), bLocal);

    /// <summary>
    /// A missing camera gives zero without a warning, just like an unturned one. Local angles leave
    /// out the rig's turn; SetCommandYaji_ModelRot needs the world's to tell a view from above.
    /// </summary>
    public static Vector3 GetCamera_Rot(Camera? camera, bool bLocal) =>
        qzModelUtil.IsMissing(camera) ? Vector3.Zero : bLocal ? camera.Object.LocalAngles : camera.Object.Angles;

    /// <summary>
    /// Copies the rig's position and rotation and the camera's place within it, but not the
    /// camera's own rotation or field of view. Without a camera on both sides only the rig is
    /// copied.
    /// </summary>
    public static void CopyCamera(SceneObject objSrc, SceneObject objDst)
    {
        objDst.LocalPosition = objSrc.LocalPosition;
        objDst.LocalRotation = objSrc.LocalRotation;
        if (objSrc.GetInTree<Camera>() is { } source)
            objDst.GetInTree<Camera>()?.Object.LocalPosition = source.Object.LocalPosition;
    }

    /// <summary>Takes back what a scene may have done to the cameras that scenes are free to move.</summary>
    public static void ResetCamera()
    {
        Reset2D(eSYS_LAYER_DEF.eL_2D_BEFORE, Distance2D);
        // This camera looks towards +z and so stands at -z; the other two look the opposite way,
        // as SceneCameras.Flat sets them up.
        Reset2D(eSYS_LAYER_DEF.eL_2D_COM, -Distance2D);
        Reset2D(eSYS_LAYER_DEF.eL_2D_LAST, Distance2D);
        if (GetCamera(e3D_01) is not { } camera) return;

        camera.LayerMask = 1 << (int)eSYS_LAYER_DEF.eL_3D_01;
        camera.Clear = ClearMode.Depth;
        SceneObject rig = RigOf(camera), eye = camera.Object;
        (rig.LocalPosition, rig.LocalAngles, rig.LocalScale) =
            (VEC_POS_CAMERA_3D_TAG, VEC_ROT_CAMERA_3D_TAG, VEC_SCA_CAMERA_3D_TAG);
        (eye.LocalPosition, eye.LocalAngles, eye.LocalScale) =
            (VEC_POS_CAMERA_3D_01_POS, VEC_ROT_CAMERA_3D_POS, VEC_SCA_CAMERA_3D_POS);
    }

    /// <summary>
    /// Puts back the single-layer mask, the size and the position; angles, clear mode and depth are
    /// left alone.
    /// </summary>
    static void Reset2D(eSYS_LAYER_DEF layer, float z)
    {
        if (GetCamera(layer) is not { } camera) return;
        camera.LayerMask = 1 << (int)layer;
        camera.OrthographicSize = DEFAULT_2D_SIZE;
        camera.Object.LocalPosition = new(0, 0, z);
    }

    /// <summary>The secondary 3D camera follows the main rig, and no other.</summary>
    static void setCamera_Transform3D_01(SceneObject rig, SceneObject eye)
    {
        // The main rig is known by its name alone, so a rig that is renamed no longer leads the
        // secondary camera.
        if (rig.Name != MainRigName || GetCamera(e3D_01) is not { } follower) return;
        RigOf(follower).LocalPosition = rig.LocalPosition;
        RigOf(follower).LocalRotation = rig.LocalRotation;
        follower.Object.LocalPosition = eye.LocalPosition;
    }
}
