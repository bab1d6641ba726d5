using static Kelu.Game.TouchGeometry;

namespace Kelu.Game;

/// <summary>
/// Tests of the touches against circles, angle windows and bands of the screen. Each looks at the selected finger
/// only, or else selects the first finger that passes.
/// </summary>
public static partial class qzTouchCheck
{
    /// <summary>How far a swipe must go.</summary>
    public const int KELU_LINE_DIST = 80;

    /// <summary>How near a finger must come to a point.</summary>
    public const int KELU_TOUCH_R = 60;

    public const float CHECK_LINE_COMMAND_WID_DEF = KELU_TOUCH_R;
    public const float CHECK_LINE_COMMAND_WID_LONG_DEF = KELU_TOUCH_R;

    const int Missed = -1;
    const int Inside = 0;
    const int Outside = 1;

    public static Vector3 VecAdd(Vector3 a, Vector3 b) => a + b;

    public static Vector3 VecSub(Vector3 a, Vector3 b) => a - b;

    public static Vector3 VecCross(Vector3 a, Vector3 b) => Vector3.Cross(a, b);

    public static float VecDot(Vector3 a, Vector3 b) => Vector3.Dot(a, b);

    public static Vector3 getNormalVector(Vector3 p1, Vector3 p2, Vector3 p3) => Vector3.Cross(p2 - p1, p3 - p1);

    /// <summary>Whether the point P lies in the triangle ABC or on its edge.</summary>
    public static bool IsInnerTriangle(
        float ax, float ay, float az, float bx, float by, float bz, float cx, float cy, float cz, float px, float py, float pz) =>
        IsInnerTriangle(new(ax, ay, az), new(bx, by, bz), new(cx, cy, cz), new(px, py, pz));

    /// <summary>Whether a finger is nearer to the point than <paramref name="r"/>.</summary>
    public static bool qzCheckTpPoint(float x, float y, float r) => qzCheckTpPointMain(x, y, r, bJust: false);

    public static bool qzCheckTpPointJust(float x, float y, float r) => qzCheckTpPointMain(x, y, r, bJust: true);

    public static bool qzCheckTpPointMain(float x, float y, float r, bool bJust)
    {
        int radius = (int)r;
        foreach (TPData touch in qzInput.Candidates(bJust))
        {
            if (Whole(touch.Point - new Vector2(x, y)).LengthSquared() < radius * radius)
            {
                qzInput.SetTouchSelect(touch);
                return true;
            }
        }

        return false;
    }

    /// <summary>1 for a finger outside the circle within the angle window, 0 for one inside it, else -1.</summary>
    public static int qzCheckTpLine(float cx, float cy, float r, float rmin, float rmax) =>
        ScanRing(new Vector2(cx, cy), r, rmin, rmax, wanted: Outside);

    /// <summary>0 for a finger inside the circle, 1 for one outside it, -1 for none.</summary>
    public static int qzCheckTpLineIn(float cx, float cy, float r) =>
        ScanRing(new Vector2(cx, cy), r, 0, FullTurn, wanted: Inside);

    /// <summary>Whether a finger is in the band that runs across the screen from a point.</summary>
    public static bool qzCheckTouchAngle(float x1, float y1, float CheckR, float wid)
    {
        Vector2 near = NearEnd(new Vector2(x1, y1), CheckR, wid);
        Vector2 far = Whole(near + Direction(CheckR) * Math.Max(Screen.Width, Screen.Height));
        Span<Vector3> band = stackalloc Vector3[4];
        WriteCorners(near, far, CheckR, wid, band);
        foreach (TPData touch in qzInput.Candidates())
        {
            var point = new Vector3(touch.Point, 0);
            if (IsInnerTriangle(band[0], band[1], band[2], point) || IsInnerTriangle(band[1], band[2], band[3], point))
            {
                qzInput.SetTouchSelect(touch);
                return true;
            }
        }

        return false;
    }

    /// <summary>Writes a band's corners: near left, near right, far left, far right.</summary>
    public static void GetCheckTouchRect(float BaseX, float BaseY, float CheckR, float wid, float CheckLen, Span<Vector3> Ret_Vec)
    {
        var start = new Vector2(BaseX, BaseY);
        WriteCorners(NearEnd(start, CheckR, wid), Whole(start + Direction(CheckR) * CheckLen), CheckR, wid, Ret_Vec);
    }

    /// <summary>Whether <paramref name="NowR"/> is at most <paramref name="CheckDivR"/> from the wanted direction.</summary>
    public static bool qzCheckAngle(float NowR, float CheckR, float CheckDivR) =>
        Math.Abs(Maths.DeltaAngle(CheckR, NowR)) <= CheckDivR;

    static int ScanRing(Vector2 centre, float radius, float from, float to, int wanted)
    {
        int result = Missed;
        foreach (TPData touch in qzInput.Candidates())
        {
            Vector2 offset = touch.Point - centre;
            result = offset.LengthSquared() <= radius * radius ? Inside
                : IsInWindow(AngleOf(offset), from, to) ? Outside
                : Missed;
            if (result == wanted)
            {
                qzInput.SetTouchSelect(touch);
                break;
            }
        }

        return result;
    }

    static Vector2 NearEnd(Vector2 start, float angle, float halfWidth) =>
        Whole(start + Direction(qzMath.qzMath_RoundDeg(angle + HalfTurn)) * halfWidth);

    static void WriteCorners(Vector2 near, Vector2 far, float angle, float halfWidth, Span<Vector3> corners)
    {
        Vector2 side = Whole(Direction(qzMath.qzMath_RoundDeg(angle + QuarterTurn)) * halfWidth);
        corners[0] = new Vector3(near - side, corners[0].Z);
        corners[1] = new Vector3(near + side, corners[1].Z);
        corners[2] = new Vector3(far - side, corners[2].Z);
        corners[3] = new Vector3(far + side, corners[3].Z);
    }

    static bool IsInnerTriangle(Vector3 a, Vector3 b, Vector3 c, Vector3 point)
    {
        if (a == b || a == c || b == c)
        {
            return false;
        }

        Vector3 normal = getNormalVector(a, b, c);
        return VecDot(normal, getNormalVector(point, a, b)) >= 0
            && VecDot(normal, getNormalVector(point, b, c)) >= 0
            && VecDot(normal, getNormalVector(point, c, a)) >= 0;
    }
}
