namespace Kelu.Engine;

/// <summary>Reports drags to <see cref="Gestures"/>: every move of a finger, once it has gone further than a tap does.</summary>
public sealed class DragDetector : Component
{
    const float LongestTap = 16;

    /// <summary>Where the fingers that are not yet dragging came down.</summary>
    readonly Dictionary<int, Vector2> _resting = [];

    protected override void OnDisabled() => _resting.Clear();

    protected override void OnUpdate()
    {
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began) _resting[touch.FingerId] = touch.Position;
            else if (!touch.IsDown) _resting.Remove(touch.FingerId);
            else if (touch.Phase == TouchPhase.Moved && !IsStillATap(touch))
            {
                _resting.Remove(touch.FingerId);
                World.Current.Service<Gestures>().ReportDrag(touch);
            }
        }
    }

    bool IsStillATap(Touch touch) =>
        _resting.TryGetValue(touch.FingerId, out var start)
        && Vector2.Distance(start, touch.Position) < LongestTap;
}
