namespace Kelu.Game;

/// <summary>One-line shorthands for trigonometry, vectors, colours and rounding.</summary>
public static class qzMath_Def
{
    public static float DEG_TO_RAD(float deg) => deg * Maths.DegreesToRadians;
    public static float RAD_TO_DEG(float rad) => rad * 57.295776f;

    public static Vector2 VEC2(float x, float y) => new(x, y);
    public static Vector3 VEC3(float x, float y, float z) => new(x, y, z);
    public static Vector4 VEC4(float x, float y, float z, float w) => new(x, y, z, w);

    public static float SIN_DEG(float x) => MathF.Sin(DEG_TO_RAD(x));
    public static float COS_DEG(float x) => MathF.Cos(DEG_TO_RAD(x));
    public static float TAN_DEG(float x) => MathF.Tan(DEG_TO_RAD(x));
    public static float ASIN_DEG(float x) => RAD_TO_DEG(MathF.Asin(x));
    public static float ATAN2_DEG(float y, float x) => RAD_TO_DEG(MathF.Atan2(y, x));
    public static float SIN_RAD(float x) => MathF.Sin(x);
    public static float ASIN_RAD(float x) => MathF.Asin(x);
    public static float COS_RAD(float x) => MathF.Cos(x);
    public static float TAN_RAD(float x) => MathF.Tan(x);
    public static float ATAN2_RAD(float y, float x) => MathF.Atan2(y, x);

    public static float ABS(float x) => MathF.Abs(x);
    public static float SQRT(float x) => MathF.Sqrt(x);
    public static float CLAMP(float x, float min, float max) => Maths.Clamp(x, min, max);
    public static float INT_TO_FLOAT(int x) => x;
    public static int FLOAT_TO_INT(float x) => (int)x;

    public static Vector3 VEC3_SUB(Vector3 v1, Vector3 v2) => v1 - v2;
    public static Vector3 VEC3_CROSS(Vector3 v1, Vector3 v2) => Vector3.Cross(v1, v2);
    public static float VEC3_DOT(Vector3 v1, Vector3 v2) => Vector3.Dot(v1, v2);
    public static float LEN(Vector3 v) => MathF.Sqrt(VEC3_SQUARE_LEN(v));
    public static float DIST(Vector3 v1, Vector3 v2) => LEN(v1 - v2);
    public static float VEC3_SQUARE_LEN(Vector3 v) => v.Z * v.Z + (v.X * v.X + v.Y * v.Y);
    public static float VEC3_SQUARE_DIST(Vector3 v1, Vector3 v2) => VEC3_SQUARE_LEN(v1 - v2);
    public static Vector3 VEC3_NORMALIZE(Vector3 v) => v.Normalized;
    public static float VEC2_SQUARE_LEN(Vector2 v) => v.X * v.X + v.Y * v.Y;

    public static Color FCOLOR(float r, float g, float b, float a) => new(r, g, b, a);
    public static Color32 COLOR(byte r, byte g, byte b, byte a) => new(r, g, b, a);

    public static float FLOOR(float fNum) => MathF.Floor(fNum);
    public static int FLOOR_TO_INT(float fNum) => (int)FLOOR(fNum);
    public static float CEIL(float fNum) => MathF.Ceiling(fNum);
    public static int CEIL_TO_INT(float fNum) => (int)CEIL(fNum);

    /// <summary>Halves go to the even neighbour.</summary>
    public static float ROUND(float fNum) => MathF.Round(fNum, MidpointRounding.ToEven);

    public static int ROUND_TO_INT(float fNum) => (int)ROUND(fNum);

    // The same under their long names.
    public static float QZ_MATH_DEG_TO_RAD(float deg) => DEG_TO_RAD(deg);
    public static float QZ_MATH_RAD_TO_DEG(float rad) => RAD_TO_DEG(rad);
    public static Vector2 QZ_MATH_VEC2(float x, float y) => VEC2(x, y);
    public static Vector3 QZ_MATH_VEC3(float x, float y, float z) => VEC3(x, y, z);
    public static Vector4 QZ_MATH_VEC4(float x, float y, float z, float w) => VEC4(x, y, z, w);
    public static float QZ_MATH_SIN_DEG(float x) => SIN_DEG(x);
    public static float QZ_MATH_COS_DEG(float x) => COS_DEG(x);
    public static float QZ_MATH_TAN_DEG(float x) => TAN_DEG(x);
    public static float QZ_MATH_ASIN_DEG(float x) => ASIN_DEG(x);
    public static float QZ_MATH_ATAN2_DEG(float y, float x) => ATAN2_DEG(y, x);
    public static float QZ_MATH_SIN_RAD(float x) => SIN_RAD(x);
    public static float QZ_MATH_ASIN_RAD(float x) => ASIN_RAD(x);
    public static float QZ_MATH_COS_RAD(float x) => COS_RAD(x);
    public static float QZ_MATH_TAN_RAD(float x) => TAN_RAD(x);
    public static float QZ_MATH_ATAN2_RAD(float y, float x) => ATAN2_RAD(y, x);
    public static float QZ_MATH_ABS(float x) => ABS(x);
    public static float QZ_MATH_SQRT(float x) => SQRT(x);
    public static float QZ_MATH_CLAMP(float x, float min, float max) => CLAMP(x, min, max);
    public static float QZ_MATH_INT_TO_FLOAT(int x) => INT_TO_FLOAT(x);
    public static int QZ_MATH_FLOAT_TO_INT(float x) => FLOAT_TO_INT(x);
    public static Vector3 QZ_MATH_VEC3_SUB(Vector3 v1, Vector3 v2) => VEC3_SUB(v1, v2);
    public static Vector3 QZ_MATH_VEC3_CROSS(Vector3 v1, Vector3 v2) => VEC3_CROSS(v1, v2);
    public static float QZ_MATH_VEC3_DOT(Vector3 v1, Vector3 v2) => VEC3_DOT(v1, v2);
    public static float QZ_MATH_LEN(Vector3 v) => LEN(v);
    public static float QZ_MATH_DIST(Vector3 v1, Vector3 v2) => DIST(v1, v2);
    public static float QZ_MATH_VEC3_SQUARE_LEN(Vector3 v) => VEC3_SQUARE_LEN(v);
    public static float QZ_MATH_VEC3_SQUARE_DIST(Vector3 v1, Vector3 v2) => VEC3_SQUARE_DIST(v1, v2);
    public static Vector3 QZ_MATH_VEC3_NORMALIZE(Vector3 v) => VEC3_NORMALIZE(v);
    public static float QZ_MATH_VEC2_SQUARE_LEN(Vector2 v) => VEC2_SQUARE_LEN(v);
    public static Color QZ_UT_FCOLOR(float r, float g, float b, float a) => FCOLOR(r, g, b, a);
    public static Color32 QZ_UT_COLOR(byte r, byte g, byte b, byte a) => COLOR(r, g, b, a);
}
