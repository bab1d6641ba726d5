namespace Kelu.Game;

// Placing a guide arrow ("yaji") for a gesture, whether the arrow is a flat one or stands in the 3D scene.
public static partial class qzTouchCheck
{
    /// <summary>Places the arrow at a point of the screen.</summary>
    public static void SetCommandYaji(
        Camera? CameraInfo, MG_LINE_PAT_NO YajiKindNo, MG_Line YajiTask, float YajiX2D, float YajiY2D, float Rot)
    {
        if (!YajiTask.dim)
        {
            YajiTask.Line360(YajiX2D, YajiY2D, YajiKindNo, Rot);
            return;
        }

        Vector3 place = qzScreenUtil.qzGetPointOnSquare(
            CameraInfo!, YajiX2D, YajiY2D, new(1000, 1000, 0), new(-1000, -1000, 0), new(-1000, 1000, 0)).m_vec3HitPosition;
        YajiTask.Line360_3D(place.X, place.Y, place.Z, YajiKindNo, new Vector3(0, Rot, 0), eMATH_PLANE_DEF.eMATH_PLANE_XZ);
    }

    /// <summary>Places the arrow on a model.</summary>
    public static void SetCommandYaji_Model(
        MG_LINE_PAT_NO YajiKindNo, MG_Line YajiTask, SceneObject ModelObj, float Rot, Vector3 OffsetPos)
    {
        if (YajiTask.dim)
        {
            YajiTask.Line360_MdlPosOfs_3D(ModelObj, OffsetPos, YajiKindNo, new Vector3(0, Rot, 0));
        }
        else
        {
            YajiTask.Line360_MdlPosOfs(ModelObj, OffsetPos, YajiKindNo, Rot);
        }
    }

    /// <summary>Places the arrow on a model, pointing at a second one.</summary>
    public static void SetCommandYaji_ModelRot(
        Camera? CameraInfo, MG_LINE_PAT_NO YajiKindNo, MG_Line YajiTask, SceneObject ModelObj, SceneObject AfterModelObj,
        Vector3 OffsetPos)
    {
        if (!YajiTask.dim)
        {
            YajiTask.Line_MdlPosOfsRot(ModelObj, OffsetPos, YajiKindNo, AfterModelObj);
            return;
        }

        bool fromAbove = qzModel_Camera.GetCamera_Rot(CameraInfo, false).X is >= 45 and <= 90;
        eMATH_PLANE_DEF plane = fromAbove ? eMATH_PLANE_DEF.eMATH_PLANE_XZ : eMATH_PLANE_DEF.eMATH_PLANE_XY;
        YajiTask.Line_MdlPosOfsRot_3D(ModelObj, OffsetPos, YajiKindNo, AfterModelObj, plane);
    }
}
