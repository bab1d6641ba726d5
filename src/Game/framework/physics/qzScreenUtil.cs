namespace Kelu.Game;

/// <summary>Finds the point of the world under a place on the screen: on a plane, or on the colliders of some objects.</summary>
public static class qzScreenUtil
{
    /// <summary>Colliders beyond this distance are not met.</summary>
    public const float DEF_QZ_SCRN_UTIL_RAY_WIDTH = 1000;

    /// <summary>The axis that is the same all over a plane.</summary>
    public enum eSCREEN_UTIL_BOUND { NONE, _X, _Y, _Z, MAX }

    /// <summary>On the endless plane through three points.</summary>
    public static ScreenUtilResult qzGetPointOnSquare(
        Camera camera, float fX, float fY, Vector3 vec3P1, Vector3 vec3P2, Vector3 vec3P3) =>
        qzFuncScreenUtil_GetPointOnPlane_Vec3(camera.ScreenRay(new(fX, fY)), vec3P1, vec3P2, vec3P3);

    /// <summary>On the level plane at the height of a point.</summary>
    public static ScreenUtilResult qzGetPointOfWorld(Camera camera, float fX, float fY, Vector3 vec3Base) =>
        OnPlane(camera.ScreenRay(new(fX, fY)), vec3Base, Vector3.UnitY);

    /// <summary>On the object's own collider.</summary>
    public static ScreenUtilResult qzGetPointOnSquare(Camera camera, float fX, float fY, SceneObject obj) =>
        qzFuncScreenUtil_GetPointOnPlane_Mesh(camera.ScreenRay(new(fX, fY)), obj.Get<Collider>());

    /// <summary>On the first collider of the active tree that is met, which need not be the nearest.</summary>
    public static ScreenUtilResult qzGetPointOnSquares(Camera camera, float fX, float fY, SceneObject obj) =>
        OnTree(camera.ScreenRay(new(fX, fY)), obj);

    public static ScreenUtilResult qzGetPointOnSquares(Camera camera, float fX, float fY, ReadOnlySpan<SceneObject> objs) =>
        OnTrees(camera.ScreenRay(new(fX, fY)), objs);

    public static ScreenUtilResult qzFuncScreenUtil_GetPointOnPlane_Vec3(
        Ray ray, Vector3 vec3P1, Vector3 vec3P2, Vector3 vec3P3) =>
        OnPlane(ray, vec3P1, Vector3.Cross(vec3P2 - vec3P1, vec3P3 - vec3P1).Normalized);

    public static ScreenUtilResult qzFuncScreenUtil_GetPointOnPlane_Mesh(Ray ray, Collider? compCollider) =>
        !qzModelUtil.IsMissing(compCollider) && compCollider.Cast(ray, out var hit, DEF_QZ_SCRN_UTIL_RAY_WIDTH)
            ? new(true, hit.Point)
            : default;

    /// <summary>
    /// The point under a touch on the plane where one axis has a value, or zero. The usual camera is the main one.
    /// </summary>
    public static Vector3 GetTouchWorldPos(eSCREEN_UTIL_BOUND eBound, float fValue, Vector3 vec3Touch, Camera? camera = null)
    {
        if (camera == null) camera = qzModel_CameraMain.Get_clsCamera();
        if (qzModelUtil.IsMissing(camera)) return Vector3.Zero;
        var normal = eBound switch
        {
            eSCREEN_UTIL_BOUND._X => Vector3.UnitX,
            eSCREEN_UTIL_BOUND._Y => Vector3.UnitY,
            eSCREEN_UTIL_BOUND._Z => Vector3.UnitZ,
            _ => Vector3.Zero,
        };
        return OnPlane(camera.ScreenRay(vec3Touch.XY), normal * fValue, normal).m_vec3HitPosition;
    }

    /// <summary>
    /// The point at the height of <paramref name="vec3Base"/> that is seen behind a point of a 2D camera's plane.
    /// </summary>
    public static ScreenUtilResult qzGetScreenToWorld(Camera camera3D, Camera camera2D, Vector3 vec3Pos, Vector3 vec3Base)
    {
        var place = camera2D.WorldToScreen(vec3Pos);
        return qzGetPointOfWorld(camera3D, place.X, place.Y, vec3Base);
    }

    static ScreenUtilResult OnPlane(Ray ray, Vector3 point, Vector3 normal) =>
        ray.HitsPlane(point, normal, out float distance) && distance > 0 ? new(true, ray.PointAt(distance)) : default;

    static ScreenUtilResult OnTree(Ray ray, SceneObject obj)
    {
        foreach (var component in obj.Components)
            if (component is Collider collider && qzFuncScreenUtil_GetPointOnPlane_Mesh(ray, collider) is { m_bResult: true } hit)
                return hit;
        return OnTrees(ray, obj.Children);
    }

    static ScreenUtilResult OnTrees(Ray ray, ReadOnlySpan<SceneObject> objects)
    {
        foreach (var obj in objects)
            if (OnTree(ray, obj) is { m_bResult: true } hit) return hit;
        return default;
    }
}
