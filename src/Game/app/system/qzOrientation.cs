namespace Kelu.Game;

/// <summary>Yoko is landscape, tate portrait.</summary>
public enum eORIENTATION { ALL, YOKO_BOTH, TATE_BOTH, YOKO_RIGHT, YOKO_LEFT, TATE_TOP, YOKO_BOTTOM, MAX }

/// <summary>The orientations that the screen may turn to. A window doesn't turn, so the wish is only remembered.</summary>
public static class qzOrientation
{
    static eORIENTATION m_Orientation = eORIENTATION.ALL;

    public static void Set(eORIENTATION scr) => m_Orientation = scr;

    public static eORIENTATION Get() => m_Orientation;
}
