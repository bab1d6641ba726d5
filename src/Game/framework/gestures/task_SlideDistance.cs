using static Kelu.Game.eDISTANCE_RESULT_TYPE;

namespace Kelu.Game;

/// <summary>What becomes of a drag's ratio: as it is, from -1 to 1, not below 0, or from 0 to 1.</summary>
public enum eDISTANCE_RESULT_TYPE
{
    eDISTANCE_RESULT_TYPE_UNLIMIT, eDISTANCE_RESULT_TYPE_NORMALIZE, eDISTANCE_RESULT_TYPE_POSITIVE,
    eDISTANCE_RESULT_TYPE_POSITILIZE, eDISTANCE_RESULT_MAX,
}

/// <summary>
/// Measures how far a drag has gone along a direction, as a ratio of a unit length. Directions are degrees
/// against the clock from screen right; above 360 any direction counts.
/// </summary>
public sealed class task_SlideDistance : Component
{
    public const float SLIDE_DISTANCE_ROT_RIGHT = 0, SLIDE_DISTANCE_ROT_UP = 90, SLIDE_DISTANCE_ROT_LEFT = 180,
        SLIDE_DISTANCE_ROT_DOWN = 270;

    Vector2 start, lastTouch;
    float m_fRot, m_fDistance;

    /// <summary>The whole part of the last ratio, which holds after the finger has lifted.</summary>
    int m_fDistancePar_bk;

    /// <summary>Every touch starts a new measure.</summary>
    bool m_AutoReset;

    /// <summary>Measures from a point or, with an x beyond the screen, from where each touch begins.</summary>
    public static task_SlideDistance Entry(SceneObject obj, float distance, float centerX, float centerY, float rot)
    {
        var task = obj.Add(new task_SlideDistance { m_fDistance = distance, m_fRot = rot });
        task.m_AutoReset = centerX >= Screen.Area.Max.X;
        task.FuncSlideDistance_ResetPos(centerX, centerY, true);
        return task;
    }

    public static float GetSlideDistance_Par(
        eDISTANCE_RESULT_TYPE type, float startX, float startY, float touchX, float touchY, float rot, float distance)
    {
        var way = new Vector2(touchX - startX, touchY - startY);
        float length = rot > 360 ? way.Length() : Vector2.Dot(way, TouchGeometry.Direction(rot));
        return Limited(type, length / distance);
    }

    public float GetSlideDistance_Par(eDISTANCE_RESULT_TYPE type = eDISTANCE_RESULT_TYPE_UNLIMIT)
    {
        var touch = qzInput.GetTpDat();
        return touch.m_bTouchOn
            ? GetSlideDistance_Par(type, start.X, start.Y, touch.Point.X, touch.Point.Y, m_fRot, m_fDistance)
            : Limited(type, m_fDistancePar_bk);
    }

    /// <summary>Whether the drag has covered the unit length, or that length backwards.</summary>
    public bool GetSlideDistance_End(bool reverse = false) =>
        reverse ? GetSlideDistance_Par() <= -1 : GetSlideDistance_Par() >= 1;

    /// <summary>
    /// The way since the last frame or, not <paramref name="straight"/>, the ratio beyond the last whole one.
    /// </summary>
    public float GetSlideDistance_Speed(bool straight) =>
        straight ? Vector2.Distance(lastTouch, qzInput.GetTpDat().Point) : GetSlideDistance_Par() - m_fDistancePar_bk;

    public void FuncSlideDistance_ResetPos(float centerX, float centerY, bool resetRatio)
    {
        start = TouchGeometry.Whole(centerX < Screen.Area.Max.X ? new Vector2(centerX, centerY) : qzInput.GetTpDat().Point);
        if (resetRatio)
            m_fDistancePar_bk = 0;
    }

    public void Release() => Remove();

    protected override void OnUpdate()
    {
        var touch = qzInput.GetTpDat();
        if (m_AutoReset && qzInput.GetTpDatJust().m_bTouchOn)
            start = TouchGeometry.Whole(touch.Point);
        if (!touch.m_bTouchOn)
            return;
        lastTouch = touch.Point;
        m_fDistancePar_bk = (int)GetSlideDistance_Par();
    }

    static float Limited(eDISTANCE_RESULT_TYPE type, float ratio) => type switch
    {
        eDISTANCE_RESULT_TYPE_NORMALIZE => Math.Clamp(ratio, -1, 1),
        eDISTANCE_RESULT_TYPE_POSITIVE => Math.Max(ratio, 0),
        eDISTANCE_RESULT_TYPE_POSITILIZE => Maths.Clamp01(ratio),
        _ => ratio,
    };
}
