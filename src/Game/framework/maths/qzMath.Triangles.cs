namespace Kelu.Game;

public static partial class qzMath
{
    const float NoDirection = 0.0000001f;
    const float OnTheEdge = 0.000001f;

    /// <summary>The cosine between two directions.</summary>
    public static float VECDotProduct_Normalize(Vector3 vecPos0, Vector3 vecPos1) =>
        Vector3.Dot(Direction(vecPos0), Direction(vecPos1));

    /// <summary>
    /// Where a segment meets the plane through three points. A segment that lies in the plane meets it at its start.
    /// </summary>
    /// <param name="pvecOut">Takes the plane's normal.</param>
    public static bool qzMath_GetCrossPos_Triangle(
        Vector3 pvecPlane0, Vector3 pvecPlane1, Vector3 pvecPlane2, Vector3 pvecLine0, Vector3 pvecLine1,
        Vector3[] pvecRet, Vector3[]? pvecOut)
    {
        var normal = NormalOf(pvecPlane0, pvecPlane1, pvecPlane2);
        pvecOut?[0] = normal;
        float side0 = VECDotProduct_Normalize(pvecLine0 - pvecPlane1, normal);
        float side1 = VECDotProduct_Normalize(pvecLine1 - pvecPlane1, normal);
        if ((side0, side1) is ( < 0, < 0) or ( > 0, > 0)) return false;

        float approach = Vector3.Dot(pvecLine1 - pvecLine0, normal);
        float share = approach == 0 ? 0 : Vector3.Dot(pvecPlane1 - pvecLine0, normal) / approach;
        pvecRet[0] = pvecLine0 + share * (pvecLine1 - pvecLine0);
        return true;
    }

    /// <summary>
    /// Like <see cref="qzMath_GetCrossPos_Triangle"/>, but the point must also lie in the triangle or on its edge.
    /// </summary>
    public static bool qzMath_GetCrossPos_TrianglePlane(
        Vector3 pvecPlane0, Vector3 pvecPlane1, Vector3 pvecPlane2, Vector3 pvecLine0, Vector3 pvecLine1,
        Vector3[] pvecRet, Vector3[]? pvecOut_tri)
    {
        if (!qzMath_GetCrossPos_Triangle(pvecPlane0, pvecPlane1, pvecPlane2, pvecLine0, pvecLine1, pvecRet, null)) return false;
        Vector3 normal = NormalOf(pvecPlane0, pvecPlane1, pvecPlane2), point = pvecRet[0];
        pvecOut_tri?[0] = normal;
        return (Side(pvecPlane0, pvecPlane1), Side(pvecPlane1, pvecPlane2), Side(pvecPlane2, pvecPlane0))
            is ( <= 0, <= 0, <= 0) or ( >= 0, >= 0, >= 0);

        float Side(Vector3 from, Vector3 to)
        {
            float side = VECDotProduct_Normalize(Vector3.Cross(from - point, to - point), normal);
            return MathF.Abs(side) < OnTheEdge ? 0 : side;
        }
    }

    static Vector3 NormalOf(Vector3 a, Vector3 b, Vector3 c) => Vector3.Cross(b - a, c - a).Normalized;

    static Vector3 Direction(Vector3 vector) =>
        Vector3.LessThanAll(Vector3.Abs(vector), new(NoDirection)) ? vector : vector.Normalized;
}
