namespace Kelu.Game;

/// <summary>The line from the tip of the rod to the float or to a hooked fish.</summary>
sealed class FishingLine : Component
{
    const int Points = 12;
    const float Width = 2.4f;

    SceneObject _tip = null!;
    LineRenderer _line = null!;
    float _slack;

    /// <summary>What it is tied to; without it the line is reeled in.</summary>
    public SceneObject? End { get; private set; }

    /// <param name="slack">How far it hangs through.</param>
    public void Tie(SceneObject end, float slack, Color color)
    {
        (End, _slack) = (end, slack);
        (_line.StartColor, _line.EndColor) = (color, color.WithAlpha(0.8f));
    }

    public void Untie() => End = null;

    public static FishingLine Build(SceneObject parent, SceneObject tip)
    {
        var holder = Ui.Group(parent, "Line");
        var line = holder.Add(new LineRenderer { StartWidth = Width, EndWidth = Width * 0.6f });
        line.Points.AddRange(new Vector3[Points]);
        return holder.Add(new FishingLine { _tip = tip, _line = line });
    }

    protected override void OnLateUpdate()
    {
        _line.Enabled = End != null;
        if (End == null) return;
        // As deep as its end all the way, so that it passes before the target.
        Vector3 to = End.Position, from = _tip.Position with { Z = to.Z };
        for (int i = 0; i < Points; i++)
        {
            float along = i / (Points - 1f);
            _line.Points[i] = Vector3.Lerp(from, to, along) - new Vector3(0, _slack * Maths.Sin(180 * along), 0);
        }
    }
}
