using static Kelu.Game.qzMath_Def;

namespace Kelu.Game;

public enum eMATH_PLANE_DEF { eMATH_PLANE_NONE, eMATH_PLANE_XY, eMATH_PLANE_XZ, eMATH_PLANE_YZ, eMATH_PLANEMAX }

/// <summary>The way in which a point circles a centre. In the XY plane, PLUS is clockwise.</summary>
public enum eMATH_VEC_DEF { eMATH_VEC_NONE, eMATH_VEC_PLUS, eMATH_VEC_MINUS, eMATH_VECMAX }

/// <summary>
/// The geometry that recognisers, arrows, cameras and games share; angles are in degrees. The forms that take an array
/// write their result into its first element.
/// </summary>
public static partial class qzMath
{
    static readonly Vector3[] g_vec3Ret_Arry = new Vector3[1];
    static readonly Vector2[] g_vec2Ret_Arry = new Vector2[1];

    public static Vector3[] Get_VectorBuff() => g_vec3Ret_Arry;

    public static Vector2[] Get_Vector2Buff() => g_vec2Ret_Arry;

    /// <summary>Wraps an angle into the range from 0 to 360.</summary>
    public static float qzMath_RoundDeg(float fRot)
    {
        float rest = fRot - 360 * MathF.Truncate(fRot / 360);
        return rest < 0 ? rest + 360 : rest > 360 ? rest - 360 : rest;
    }

    public static Vector3 qzMath_RoundDeg(Vector3 vec3Rot) =>
        new(qzMath_RoundDeg(vec3Rot.X), qzMath_RoundDeg(vec3Rot.Y), qzMath_RoundDeg(vec3Rot.Z));

    public static float qzMath_GetDeg_Rad_Round(float fRot) => DEG_TO_RAD(qzMath_RoundDeg(fRot));

    /// <summary>Brings an angle above 180 down to between −180 and 180; negative angles stay as they are.</summary>
    public static float qzMath_RoundDeg_180(float fRot)
    {
        if (fRot >= 360) fRot = qzMath_RoundDeg(fRot);
        return fRot > 180 ? fRot - 360 : fRot;
    }

    /// <summary>Rounds up to a multiple of a power of two.</summary>
    public static int qzMath_Roundup(int x, int base_cs1) => (x + base_cs1 - 1) & -base_cs1;

    public static void qzMath_LocalIdentity(SceneObject obj) =>
        (obj.LocalPosition, obj.LocalRotation, obj.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static Quaternion qzMath_GetQuaternion(SceneObject? obj, Vector3 vec3Rot) => Rotations.Euler(vec3Rot);

    /// <summary>The vector of a pitch, a yaw and a length. A positive pitch points down; yaw 0 is +z, yaw 90 is +x.</summary>
    public static Vector3 qzMath_GetRotToVec(float fRotX, float fRotY, float fLen)
    {
        float pitch = qzMath_RoundDeg(-fRotX), yaw = qzMath_RoundDeg(fRotY);
        return new Vector3(COS_DEG(pitch) * SIN_DEG(yaw), SIN_DEG(pitch), COS_DEG(pitch) * COS_DEG(yaw)) * fLen;
    }

    public static void qzMath_GetRotToVec(Vector3[] pvec3pos, float fRotX, float fRotY, float fLen) =>
        pvec3pos[0] = qzMath_GetRotToVec(fRotX, fRotY, fLen);

    public static void getRotToVec(Vector3[] pvec3pos, float RotX, float RotY) => qzMath_GetRotToVec(pvec3pos, RotX, RotY, 1);

    /// <summary>Pitch, yaw and distance of the look from one point at another.</summary>
    public static Vector3 qzMath_GetPosToRot(Vector3 pvec3Pos, Vector3 pvec3Tag)
    {
        var way = pvec3Tag - pvec3Pos;
        float distance = LEN(way);
        return distance == 0 ? Vector3.Zero : new(ASIN_DEG(CLAMP(-way.Y / distance, -1, 1)), ATAN2_DEG(way.X, way.Z), distance);
    }

    public static bool qzMath_GetPosToRot(Vector3 pvec3Pos, Vector3 pvec3Tag, Vector3[] pvec3Ret)
    {
        pvec3Ret[0] = qzMath_GetPosToRot(pvec3Pos, pvec3Tag);
        return true;
    }

    /// <summary>
    /// Angle and distance from one point to another within a plane; the angle counts from the plane's second axis.
    /// </summary>
    public static Vector2 qzMath_GetPosToRotPlane(Vector3 pvec3Pos, Vector3 pvec3Tag, eMATH_PLANE_DEF ePlane)
    {
        qzMath_GetPosToRotPlane(pvec3Pos, pvec3Tag, g_vec2Ret_Arry, ePlane);
        return g_vec2Ret_Arry[0];
    }

    public static bool qzMath_GetPosToRotPlane(Vector3 pvec3Pos, Vector3 pvec3Tag, Vector2[] pvec2Ret, eMATH_PLANE_DEF ePlane)
    {
        var way = pvec3Tag - pvec3Pos;
        Vector2? inPlane = ePlane switch
        {
            eMATH_PLANE_DEF.eMATH_PLANE_XY => new(way.X, way.Y),
            eMATH_PLANE_DEF.eMATH_PLANE_XZ => new(way.X, way.Z),
            eMATH_PLANE_DEF.eMATH_PLANE_YZ => new(way.Y, way.Z),
            _ => null,
        };
        if (inPlane is { } flat) pvec2Ret[0] = new(ATAN2_DEG(flat.X, flat.Y), flat.Length());
        else qzDebug.Warning($"qzMath_GetPosToRotPlane : {ePlane} is not a plane.");
        return inPlane is not null;
    }

    /// <summary>The way in which a moving point turns about a centre.</summary>
    public static eMATH_VEC_DEF qzMath_IsRotateVec(
        Vector3 pvec3_Center, Vector3 pvec3_Before, Vector3 pvec3_After, eMATH_PLANE_DEF ePlane)
    {
        var axis = Vector3.Cross(pvec3_After - pvec3_Center, pvec3_Before - pvec3_Center);
        float turn = ePlane switch
        {
            eMATH_PLANE_DEF.eMATH_PLANE_XY => axis.Z,
            eMATH_PLANE_DEF.eMATH_PLANE_XZ => -axis.Y,
            _ => 0,
        };
        return turn > 0 ? eMATH_VEC_DEF.eMATH_VEC_PLUS : turn < 0 ? eMATH_VEC_DEF.eMATH_VEC_MINUS : eMATH_VEC_DEF.eMATH_VEC_NONE;
    }

    /// <summary>The same about a centre ten units behind the point, as seen along its rotation.</summary>
    public static eMATH_VEC_DEF qzMath_IsRotateVec_Rot(
        Vector3 pvec3_Before, Vector3 pvec3_After, Vector3 pvec3Rot_Now, eMATH_PLANE_DEF ePlane) =>
        qzMath_IsRotateVec(pvec3_Before + qzMath_GetRotToVec(pvec3Rot_Now.X, pvec3Rot_Now.Y, -10), pvec3_Before,
            pvec3_After, ePlane);

    /// <summary>The scale at which a model looks as large as it would at a distance from the design camera.</summary>
    public static void qzMath_GetCameraToScale(
        Vector3 vec3Pos_Camera, float fLen_Camera, float fFovy, Vector3 vec3Pos_Model, Vector3[] pvec3Sca) =>
        pvec3Sca[0] =
            new(DIST(vec3Pos_Model, vec3Pos_Camera) * TAN_DEG(fFovy / 2) / (TAN_DEG(qzSysDef.CAMERA_FOVY / 2) * fLen_Camera));

    public static void qzMath_GetCameraToScale(Vector3 vec3Pos_Camera, float fFovy, Vector3 vec3Pos_Model, Vector3[] pvec3Sca) =>
        qzMath_GetCameraToScale(vec3Pos_Camera, qzSysDef.CAMERA_LENGTH, fFovy, vec3Pos_Model, pvec3Sca);

    /// <summary>The long side over the short side.</summary>
    public static float GetAspect_Per(float fWidth, float fHeight) => MathF.Max(fWidth, fHeight) / MathF.Min(fWidth, fHeight);
}
