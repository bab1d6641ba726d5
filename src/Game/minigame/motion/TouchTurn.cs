namespace Kelu.Game;

/// <summary>How far a finger has turned a vessel about a pivot, to pour from it.</summary>
/// <param name="end">As far from the pivot as a touch must be to count in full.</param>
public sealed class TouchTurn(Camera camera, SceneObject pivot, SceneObject end)
{
    const float QuarterTurn = 90;

    /// <summary>Between these shares of the window's height a finger runs out of room, and gets to the end all the same.</summary>
    const float NearEdge = 0.85f, AtEdge = 0.97f;

    /// <summary>Touches are counted from this direction, down to the left, where no vessel ever is.</summary>
    const float Seam = -135;

    float _start;

    /// <summary>From 0, where it began, to 1 after a quarter turn, or at the upper edge of the window.</summary>
    public float Share => Maths.Clamp01(MathF.Max(
        (Angle() - _start) / QuarterTurn, Maths.InverseLerp(NearEdge, AtEdge, qzInput.GetTpDat().Point.Y / Screen.Height)));

    public void Begin() => _start = Angle();

    /// <summary>
    /// The touch's direction as seen from the pivot. Close to that, where the hand is unsteady, it counts for less.
    /// </summary>
    float Angle()
    {
        var middle = OnScreen(pivot);
        var way = qzInput.GetTpDat().Point - middle;
        float angle = Maths.Atan2(way.Y, way.X);
        if (angle < Seam) angle += 360;
        float reach = Vector2.DistanceSquared(OnScreen(end), middle);
        return angle * (0.5f + 0.5f * Maths.Clamp01(way.LengthSquared() / reach));
    }

    Vector2 OnScreen(SceneObject place) =>
        qzModel_Matrix.Get_ScreenTranse(camera, place.Position, qzModel_Matrix.Get_VectorBuff(), bTouch: true).XY;
}
