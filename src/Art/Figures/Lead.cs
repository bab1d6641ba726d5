/*
 * Draws a line between two objects and lets it sag the more, the closer they are. Build fills in
 * the points once, and OnLateUpdate overwrites them by index.
 */
namespace Kelu.Art;

/// <summary>A dog's lead: it hangs between a hand and a collar, wherever these go.</summary>
public sealed class Lead : Component
{
    const int Pieces = 12;
    const float Length = 118, Width = 4;

    SceneObject _hand = null!, _collar = null!;
    LineRenderer _line = null!;

    public static Lead Build(SceneObject parent, SceneObject hand, SceneObject collar)
    {
        var lead = Ui.Group(parent, "Lead", z: -0.5f);
        var line = lead.Add(new LineRenderer
        {
            StartWidth = Width, EndWidth = Width, StartColor = Palette.Cherry, EndColor = Palette.Cherry,
        });
        // Twelve pieces need thirteen points, both ends included.
        for (int i = 0; i <= Pieces; i++) line.Points.Add(default);
        return lead.Add(new Lead { _hand = hand, _collar = collar, _line = line });
    }

    protected override void OnLateUpdate()
    {
        var (from, to) = (_hand.Position, _collar.Position);
        // Zero once the ends are 118 or more apart, which gives a straight line. At 70.8 apart it
        // is 94.4 / 2 = 47.2.
        float slack = MathF.Sqrt(MathF.Max(Length * Length - Vector3.DistanceSquared(from, to), 0)) / 2;
        for (int i = 0; i <= Pieces; i++)
        {
            float share = (float)i / Pieces;
            var point = Vector3.Lerp(from, to, share);
            // 4 * share * (1 - share) is 0 at both ends and 1 in the middle, so a slack of 47.2
            // sags by about 33 there.
            _line.Points[i] = new(point.X, point.Y - slack * 4 * share * (1 - share) * 0.7f, Object.Position.Z);
        }
    }
}
