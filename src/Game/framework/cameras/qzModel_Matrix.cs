using static Kelu.Game.eMODEL_CAMERA_DEF;

namespace Kelu.Game;

/// <summary>
/// Converts between the 3D world, the plane of a 2D camera and the screen, and mirrors what stands on a layer whose
/// camera looks towards −z. The forms that take an array also write their result into its first element.
/// </summary>
public static partial class qzModel_Matrix
{
    public static Vector3[] Get_VectorBuff() => qzMath.Get_VectorBuff();

    /// <summary>
    /// The place on a 2D camera's plane that covers a point seen by a 3D camera. With other cameras the point stays.
    /// </summary>
    public static Vector3 Get_ScreenTranse(Camera? cameraModel, Camera? camera2D, Vector3 vec3Pos)
    {
        if (qzModelUtil.IsMissing(cameraModel) || qzModelUtil.IsMissing(camera2D)) return vec3Pos;
        if (cameraModel.Orthographic || !camera2D.Orthographic) return vec3Pos;
        return OnPlane(camera2D, (cameraModel.WorldToViewport(vec3Pos).XY * 2 - Vector2.One) * camera2D.HalfSizeAt(0));
    }

    /// <summary>A point on the last 2D layer's plane or, with <paramref name="bTouch"/>, on the screen.</summary>
    public static Vector3 Get_ScreenTranse(Camera camera, Vector3 vec3Pos, Vector3[] pvec3Ret, bool bTouch = false) =>
        pvec3Ret[0] = bTouch ? camera.WorldToScreen(vec3Pos)
            : Get_ScreenTranse(camera, qzModel_Camera.GetCamera(e2D_LAST), vec3Pos);

    /// <summary>
    /// An object that the main camera sees, on a 2D camera's plane or, with <paramref name="bTouch"/>, on the screen.
    /// </summary>
    public static Vector3 Get_ScreenTranse(Camera? camera2D, SceneObject obj, Vector3[] pvec3Ret, bool bTouch = false)
    {
        var main = SceneCameras.Main;
        return pvec3Ret[0] = bTouch && main != null ? main.WorldToScreen(obj.Position)
            : Get_ScreenTranse(main, camera2D, obj.Position);
    }

    /// <summary>The same on the common 2D layer.</summary>
    public static Vector3 Get_ScreenTranse(SceneObject obj, bool bTouch = false) =>
        Get_ScreenTranse(qzModel_Camera.GetCamera(e2D_COM), obj, Get_VectorBuff(), bTouch);

    /// <summary>Takes objects of 2D layers too: they stay where they are.</summary>
    public static Vector3 Get_ScreenTranseEx(Camera? camera2D, SceneObject obj, Vector3[] pvec3Ret, bool bTouch = false) =>
        qzModel_Camera.GetLayer_CameraType(qzModelUtil.GetLayer(obj)) == eMODEL_CAMERA_TYPE_DEF._2D
            ? pvec3Ret[0] = obj.Position
            : Get_ScreenTranse(camera2D, obj, pvec3Ret, bTouch);

    /// <summary>A point that the main camera sees, on the last 2D layer's plane.</summary>
    public static Vector3 Get_ScreenTranse_Vector(Vector3 vec3Pos)
    {
        var main = qzModel_CameraMain.Get_clsCamera();
        return qzModelUtil.IsMissing(main) ? Vector3.Zero : Get_ScreenTranse(main, vec3Pos, Get_VectorBuff());
    }

    /// <summary>A place of the screen on the last 2D layer's plane.</summary>
    public static Vector3 Get_ScreenTranse(float fTouchX, float fTouchY)
    {
        if (qzModel_Camera.GetCamera(e2D_LAST) is not { Orthographic: true } camera) return Vector3.Zero;
        // In a narrow window the cameras show a framed picture.
        return OnPlane(camera, (camera.ScreenToViewport(new(fTouchX, fTouchY, 0)).XY * 2 - Vector2.One) * camera.HalfSizeAt(0));
    }

    /// <summary>Gives an object a pose that was designed for the common 2D layer, whatever layer it is on.</summary>
    public static void SetLocal_2DComToLast(SceneObject obj, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca) =>
        SetLocal_2DComToLast_Ref(obj, ref vec3Pos, ref vec3Rot, ref vec3Sca);

    public static void SetLocal_2DComToLast_Pos(SceneObject obj, Vector3 vec3Pos)
    {
        GetLocal_2DComToLast_Ref(qzModelUtil.GetLayer(obj), ref vec3Pos);
        obj.LocalPosition = vec3Pos;
    }

    public static void SetLocal_2DComToLast_Ref(SceneObject obj, ref Vector3 vec3Pos, ref Vector3 vec3Rot, ref Vector3 vec3Sca)
    {
        GetLocal_2DComToLast_Ref(qzModelUtil.GetLayer(obj), ref vec3Pos, ref vec3Rot, ref vec3Sca);
        (obj.LocalPosition, obj.LocalAngles, obj.LocalScale) = (vec3Pos, vec3Rot, vec3Sca);
    }

    public static void SetTransform_LayerToTransform(SceneObject obj) =>
        SetLocal_2DComToLast(obj, obj.LocalPosition, obj.LocalAngles, obj.LocalScale);

    public static void GetLocal_2DComToLast_Ref(
        eSYS_LAYER_DEF eLayer, ref Vector3 vec3Pos, ref Vector3 vec3Rot, ref Vector3 vec3Sca)
    {
        GetLocal_2DComToLast_Ref(eLayer, ref vec3Pos);
        if (!qzModel_Camera.IsCameraEngixType(eLayer)) vec3Rot.Y += 180;
    }

    public static void GetLocal_2DComToLast_Ref(eSYS_LAYER_DEF eLayer, ref Vector3 vec3Pos)
    {
        if (!qzModel_Camera.IsCameraEngixType(eLayer)) vec3Pos *= new Vector3(-1, 1, -1);
    }

    /// <summary>The local scale that gives a wanted scale under a parent.</summary>
    public static Vector3 GetScale_Direct(Vector3 vec3Sca, Vector3 vec3Sca_Parent) => vec3Sca / vec3Sca_Parent;

    static Vector3 OnPlane(Camera camera, Vector2 asSeen) =>
        new(camera.Sees((int)eSYS_LAYER_DEF.eL_2D_COM) ? asSeen.X : -asSeen.X, asSeen.Y, 0);
}
