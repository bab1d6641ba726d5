namespace Kelu.Window;

/// <summary>How much work the picture may cost. What stands still looks the same at every level.</summary>
public enum Quality
{
    /// <summary>As <see cref="Low"/>, with the shadows of moving things renewed every fourth frame.</summary>
    Lowest,

    /// <summary>Moving things are not smoothed, and their shadows are renewed every second frame.</summary>
    Low,

    /// <summary>Everything is smoothed, except a whole room while the camera moves.</summary>
    Normal,

    /// <summary>Everything is always smoothed, at the window's full size.</summary>
    High,
}
