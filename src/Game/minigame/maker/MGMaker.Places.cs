using static Kelu.Game.MGM_DISTANCE;

namespace Kelu.Game;

/// <summary>The axes along which a distance counts.</summary>
public enum MGM_DISTANCE { ARROUND, X, Y, Z, XY, XZ, YZ }

/// <summary>The axis that a plane for touches stands on.</summary>
public enum MGM_TOUCH_W_WAY { X, Y, Z }

/// <summary>The plane in which an angle lies.</summary>
public enum MGM_LOOK_WAY { XY = 3, XZ, YZ }

// Small sums that many games need: distances, chance, and the way from the screen into the scene and back.
public sealed partial class MGMaker
{
    public static float GetDistance(SceneObject oObj1, SceneObject oObj2, MGM_DISTANCE eType = ARROUND) =>
        GetDistance(oObj1.LocalPosition, oObj2.LocalPosition, eType);

    public static float GetDistance(Vector3 v3Pos1, Vector3 v3Pos2, MGM_DISTANCE eType = ARROUND)
    {
        var way = v3Pos1 - v3Pos2;
        return new Vector3(
            eType is ARROUND or X or XY or XZ ? way.X : 0,
            eType is ARROUND or Y or XY or YZ ? way.Y : 0,
            eType is ARROUND or Z or XZ or YZ ? way.Z : 0).Length();
    }

    /// <summary>From 0 to below the maximum.</summary>
    public static int GetRand(int nMax) => qzRand.qzGetRand(nMax);

    /// <summary>From the minimum to below the maximum.</summary>
    public static int GetRand(int nMax, int nMin) => nMin + qzRand.qzGetRand(nMax - nMin);

    /// <summary>Whether a draw from 0 to below the maximum is among its lowest so many percent.</summary>
    public static bool GetRandJudge(int nMax, int nRand, int nPercent) => nMax / 100f * nPercent > nRand;

    /// <summary>The touched point of the plane z = <paramref name="fZ"/>; zero without a touch.</summary>
    public static Vector3 GetTouchWorldPos(Camera Cam, float fZ) =>
        Touched is { } touch ? OnPlane(Cam, touch, MGM_TOUCH_W_WAY.Z, fZ) : Vector3.Zero;

    public static Vector3 GetTouchWorldPos(MGM_TOUCH_W_WAY eType, float fValue) =>
        Touched is { } touch ? GetTouchWorldPos(eType, fValue, touch) : Vector3.Zero;

    /// <summary>The point of a plane that the main camera sees at a place on the screen.</summary>
    public static Vector3 GetTouchWorldPos(MGM_TOUCH_W_WAY eType, float fValue, Vector3 v3TouchPos) =>
        OnPlane(SceneCameras.Main!, v3TouchPos, eType, fValue);

    public static Vector3 GetScreenPos(SceneObject Obj) => GetScreenPos(Obj.Position);

    /// <summary>Where the player sees a point of the scene, on the common 2D layer.</summary>
    public static Vector3 GetScreenPos(Vector3 v3Pos) =>
        qzModel_Matrix.Get_ScreenTranse(SceneCameras.Main, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM), v3Pos);

    public static void DestroyArray(SceneObject?[] oObj)
    {
        foreach (var obj in oObj)
            obj?.Destroy();
        Array.Clear(oObj);
    }

    /// <summary>The place of a cell in a grid around a centre; the first cell has the greatest coordinates.</summary>
    public static Vector3 GetPositionArray(
        Vector3 v3Center, int nX, int nY, int nZ, Vector3 v3Size, int nLoopX, int nLoopY = 0, int nLoopZ = 0)
    {
        if ((nX, nY, nZ) == (0, 0, 0))
        {
            qzDebug.Report("//【MGMaker GetPositionArray】out of range.//");
            return Vector3.Zero;
        }
        return new Vector3(
            Cell(v3Center.X, v3Size.X, nX, nLoopX), Cell(v3Center.Y, v3Size.Y, nY, nLoopY),
            Cell(v3Center.Z, v3Size.Z, nZ, nLoopZ));

        static float Cell(float center, float size, int count, int index) =>
            count <= 0 ? 0 : center + size * ((count - 1) / 2f - index % count);
    }

    /// <summary>Rounded down to so many decimals.</summary>
    public static float GetFloor(float fNum, int nDigit)
    {
        double factor = Math.Pow(10, nDigit);
        return (float)(Math.Floor(fNum * factor) / factor);
    }

    /// <summary>The angle from a target back to the start, in degrees from the plane's second axis towards its first.</summary>
    public static float GetAngle(Vector3 v3Start, Vector3 v3Purpose, MGM_LOOK_WAY eType)
    {
        var way = v3Start - v3Purpose;
        switch (eType)
        {
            case MGM_LOOK_WAY.XY: return qzMath_Def.QZ_MATH_ATAN2_DEG(way.X, way.Y);
            case MGM_LOOK_WAY.XZ: return qzMath_Def.QZ_MATH_ATAN2_DEG(way.X, way.Z);
            case MGM_LOOK_WAY.YZ: return qzMath_Def.QZ_MATH_ATAN2_DEG(way.Y, way.Z);
            default:
                qzDebug.Report($"【MGMaker】Not support this angle type. {eType}");
                return 0;
        }
    }

    static Vector3? Touched => qzInput.IsTpDat() ? qzInput.GetTpDat().m_vec3Touch : null;

    static Vector3 OnPlane(Camera camera, Vector3 place, MGM_TOUCH_W_WAY way, float value)
    {
        int axis = (int)way;
        var onPlane = Vector3.Zero.WithElement(axis, value);
        return qzScreenUtil.qzGetPointOnSquare(
            camera, place.X, place.Y, onPlane, onPlane + Side(1), onPlane + Side(2)).m_vec3HitPosition;

        Vector3 Side(int further) => Vector3.Zero.WithElement((axis + further) % 3, 1);
    }
}
