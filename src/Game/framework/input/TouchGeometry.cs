namespace Kelu.Game;

/// <summary>The plane geometry that touch tests share. Angles are degrees, counter-clockwise from screen right.</summary>
public static class TouchGeometry
{
    public const float QuarterTurn = 90;
    public const float HalfTurn = 180;
    public const float FullTurn = 360;

    /// <summary>The direction of a vector, 0 to 360.</summary>
    public static float AngleOf(Vector2 vector) => qzMath.qzMath_RoundDeg(qzMath_Def.ATAN2_DEG(vector.Y, vector.X));

    public static Vector2 Direction(float angle) => new(qzMath_Def.COS_DEG(angle), qzMath_Def.SIN_DEG(angle));

    /// <summary>Cuts both components to whole units, toward zero.</summary>
    public static Vector2 Whole(Vector2 vector) => new((int)vector.X, (int)vector.Y);

    /// <summary>Bounds belong to the window; one whose lower bound is the greater reaches across the seam.</summary>
    public static bool IsInWindow(float angle, float from, float to) =>
        from <= to ? angle >= from && angle <= to : angle >= from || angle <= to;
}
