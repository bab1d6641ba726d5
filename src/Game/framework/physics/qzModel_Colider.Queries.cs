namespace Kelu.Game;

public static partial class qzModel_Colider
{
    /// <summary>Whether two objects are nearer to each other than a distance.</summary>
    public static bool qzIsCollision_Circle(SceneObject objA, SceneObject objB, float fLen) =>
        AreWithin(objA.Position, objB.Position, fLen);

    /// <summary>The same as they are seen on a 2D camera's plane.</summary>
    public static bool qzIsCollision_CircleTransform(Camera? camera2D, SceneObject objA, SceneObject objB, float fLen) =>
        AreWithin(
            qzModel_Matrix.Get_ScreenTranse(camera2D, objA, qzModel_Matrix.Get_VectorBuff()),
            qzModel_Matrix.Get_ScreenTranse(camera2D, objB, qzModel_Matrix.Get_VectorBuff()),
            fLen);

    public static bool qzIsCollision_CircleTransform(SceneObject objCamera, SceneObject objA, SceneObject objB, float fLen) =>
        qzIsCollision_CircleTransform(objCamera.GetInTree<Camera>(), objA, objB, fLen);

    /// <summary>Writes a box's eight corners: those of the largest z first, each four clockwise from the upper left.</summary>
    public static void GetBoundBox(Vector3 vec3Min, Vector3 vec3Max, Vector3[] pvec3Ret)
    {
        for (int corner = 0; corner < 8; corner++)
            pvec3Ret[corner] = new(
                corner % 4 is 1 or 2 ? vec3Max.X : vec3Min.X,
                corner % 4 < 2 ? vec3Max.Y : vec3Min.Y,
                corner < 4 ? vec3Max.Z : vec3Min.Z);
    }

    /// <summary>In the object's own space, like the next two.</summary>
    public static void GetBoundBox(BoxCollider compBox, Vector3[] pvec3Ret) =>
        Corners(new(compBox.Center, compBox.Size), pvec3Ret);

    public static void GetBoundBox(FlatBoxCollider compBox, Vector3[] pvec3Ret) =>
        Corners(new(compBox.Offset.WithZ(0), compBox.Size.WithZ(0)), pvec3Ret);

    public static void GetBoundBox(MeshCollider compMesh, Vector3[] pvec3Ret) =>
        Corners(compMesh.Mesh?.Bounds ?? default, pvec3Ret);

    /// <summary>
    /// The box around a collider in the world or, with <paramref name="bLocal"/>, counted from its object's position.
    /// </summary>
    public static void GetBoundBox(ColliderBase compCollider, Vector3[] pvec3Ret, bool bLocal)
    {
        var bounds = compCollider.Bounds;
        Corners(bLocal ? bounds with { Center = bounds.Center - compCollider.Object.Position } : bounds, pvec3Ret);
    }

    static void Corners(Bounds box, Vector3[] corners) => GetBoundBox(box.Min, box.Max, corners);

    static bool AreWithin(Vector3 a, Vector3 b, float distance) => Vector3.DistanceSquared(a, b) < distance * distance;
}
