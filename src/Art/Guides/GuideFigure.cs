namespace Kelu.Art;

/// <summary>How the pointing hand shows a gesture during one round of its animation.</summary>
public enum HandMotion
{
    None,

    /// <summary>Comes down at the start, follows the path and lifts at the end.</summary>
    Stroke,

    /// <summary>Waits at the start and then darts to the end.</summary>
    Flick,
    ToAndFro,
    Round,
}

/// <summary>
/// The picture of a gesture and the way that the hand takes over it, around the place that the guide points at.
/// </summary>
public sealed class GuideFigure : IShared
{
    public GuideFigure(string name, HandMotion motion, params ArrowStroke[] strokes)
    {
        var min = strokes.Select(stroke => stroke.Box.Min).Aggregate(Vector2.Min);
        var size = strokes.Select(stroke => stroke.Box.Max).Aggregate(Vector2.Max) - min;
        var centre = min + size / 2;
        var sprite = Painter.Sprite($"Guide{name}", size.X, size.Y, painter =>
            painter.At(-centre.X, -centre.Y, () => Array.ForEach(strokes, stroke => stroke.Paint(painter))));
        Picture = sprite with { Pivot = -min / size };
        Motion = motion;
        HandPath = strokes[^1].Path;
        HeadAtFoot = strokes[^1].HeadAtFoot;
    }

    public Sprite Picture { get; }

    public HandMotion Motion { get; }

    public GuidePath HandPath { get; init; }

    /// <summary>
    /// How far the head of a straight arrow reaches beyond its path. It keeps its shape when the arrow is stretched.
    /// </summary>
    public float HeadAtFoot { get; }

    /// <summary>A ring marks the place where the finger must come down.</summary>
    public bool MarksStart { get; init; }
}
