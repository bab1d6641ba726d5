namespace Kelu.Game;

/// <summary>The line from the tip of the rod to the float. It hangs through, the more the slacker it is.</summary>
sealed class FishingLine : Component
{
    const int Points = 12;
    const float Width = 1.6f, Slack = 16;

    SceneObject _tip = null!;
    LineRenderer _line = null!;

    /// <summary>What it is tied to; without it the line is reeled in.</summary>
    public Menu_FishingGame_Uki? End { get; set; }

    public static FishingLine Build(SceneObject parent, SceneObject tip)
    {
        var holder = Ui.Group(parent, "Line");
        var line = holder.Add(new LineRenderer { StartWidth = Width, EndWidth = Width * 0.6f, StartColor = Color.White,
            EndColor = Color.White.WithAlpha(0.75f) });
        line.Points.AddRange(new Vector3[Points]);
        return holder.Add(new FishingLine { _tip = tip, _line = line });
    }

    protected override void OnLateUpdate()
    {
        _line.Enabled = End != null;
        if (End == null) return;
        Vector3 from = _tip.Position, to = End.Place;
        for (int i = 0; i < Points; i++)
        {
            float along = i / (Points - 1f);
            _line.Points[i] = Vector3.Lerp(from, to, along) - new Vector3(0, Slack * Maths.Sin(180 * along), 0);
        }
    }
}
