using static Kelu.Game.TouchGeometry;

namespace Kelu.Game;

// A swipe that was begun, or even made, before it was asked for.
public sealed partial class qzTouchCheck_Line
{
    /// <summary>A finger that is so far behind its furthest place has turned back.</summary>
    const float TurningBack = 16;

    protected override Vector2? FindAhead(out int? madeAt)
    {
        int number = 0;
        Vector2? from = null;
        float? followThrough = SwipeTrail.BeginsInSwipe ? float.NegativeInfinity : null;
        foreach (var (_, place, isDown) in SwipeTrail.Samples)
        {
            number++;
            float reach = Reach(place.XY);
            if (!isDown)
            {
                (followThrough, from) = (null, null);
            }
            else if (followThrough is { } furthest && reach > furthest - qzInputLength.ConvF(TurningBack))
            {
                followThrough = Math.Max(furthest, reach);
            }
            else if (from is not { } begun || reach < Reach(begun) || !IsInBand(place.XY, begun))
            {
                followThrough = null;
                from = IsStart(place) ? place.XY : null;
            }
            else if (reach - Reach(begun) >= s_CheckDis)
            {
                madeAt = number;
                return begun;
            }
        }

        madeAt = null;
        return from;
    }

    float Reach(Vector2 point) => Vector2.Dot(point, Direction(s_r));

    bool IsInBand(Vector2 point, Vector2 from) =>
        MathF.Abs(Vector2.Dot(point - from, Direction(s_r + QuarterTurn))) <= s_CheckWid;
}
