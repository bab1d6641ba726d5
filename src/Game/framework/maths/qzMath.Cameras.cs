namespace Kelu.Game;

public static partial class qzMath
{
    /// <summary>Whether a point lies more than half a screen outside a camera's view.</summary>
    public static bool qzMath_IsScreenOut(Vector3 vec3Pos, Camera? camera) =>
        camera != null && camera.WorldToViewport(vec3Pos) is { X: < -0.5f or > 1.5f } or { Y: < -0.5f or > 1.5f };

    public static bool qzMath_IsScreenOut(SceneObject obj, Camera? camera) => qzMath_IsScreenOut(obj.Position, camera);

    public static void qzMath_GetCameraToScale(Camera camera, Vector3 vec3Pos_Model, Vector3[] pvec3Sca) =>
        qzMath_GetCameraToScale(camera.Object.Position, camera.FieldOfView, vec3Pos_Model, pvec3Sca);
}
