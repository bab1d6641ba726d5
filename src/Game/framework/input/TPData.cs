namespace Kelu.Game;

/// <summary>The phase of a touch in one frame.</summary>
public enum TOUCH_STATE_DEF
{
    NONE,
    BEGAN,
    MOVED,
    STATIONARY,
    ENDED,
    CANCELED,
    MAX,
}

/// <summary>One touch ("touch panel data") of the snapshot that <see cref="qzInput"/> takes each frame.</summary>
public sealed class TPData
{
    /// <summary>The finger is down; in the just view, it came down in this frame.</summary>
    public bool m_bTouchOn;

    /// <summary>The touch ended or was cancelled in this frame.</summary>
    public bool m_bTouchOn_Ended;

    /// <summary>Its place on the <see cref="Screen"/>.</summary>
    public Vector3 m_vec3Touch;

    public TOUCH_STATE_DEF m_eStatus;

    /// <summary>Links a touch across frames; -1 in an empty slot.</summary>
    public int m_iFingerId;

    /// <summary>The position on the screen, without the depth that some conversions leave in the record.</summary>
    public Vector2 Point => m_vec3Touch.XY;
}
