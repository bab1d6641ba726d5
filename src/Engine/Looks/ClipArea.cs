namespace Kelu.Engine;

/// <summary>
/// Shows its object and everything below it only inside a rectangle, for scrolling lists and wipes. The rectangle stays upright
/// on the screen; areas inside one another show what they have in common.
/// </summary>
public sealed class ClipArea : Component
{
    /// <summary>In the object's own x and y.</summary>
    public Rect Area { get; set; }
}
