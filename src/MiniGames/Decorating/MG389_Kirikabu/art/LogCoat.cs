using static Kelu.Art.Garnish;

namespace Kelu.MiniGames.MG389;

/// <summary>
/// The cream on one side of a log along x, in three strips from the top down. Strokes spread it towards −x, and others make
/// bark of it.
/// </summary>
sealed class LogCoat : Component
{
    public const float Radius = 4.4f, HalfLength = 10.5f, Thickness = 0.75f;

    /// <summary>From the first strip's upper edge to the last one's lower edge, in degrees from the top.</summary>
    const float Top = -9, Bottom = 150;

    const float End = HalfLength + 0.1f;

    const int Strips = 3, Columns = 30, Rows = 48;

    /// <summary>Where there is no cream, its surface lies so deep in the sponge.</summary>
    const float Depth = 0.3f;

    /// <summary>How far the cream that a stroke pushes along reaches, and how much higher it is.</summary>
    const float WaveLength = 1.5f, Wave = 0.6f;

    const float Groove = 0.55f;

    /// <summary>Over so many degrees a strip merges with the next.</summary>
    const float Merging = 5;

    static readonly Color Cream = Color.Lerp(Chocolate, Crust, 0.22f);

    /// <summary>Between the strips.</summary>
    static readonly float[] Edges = [50, 91];

    static readonly Vector2[] Points =
    [
        .. from row in Enumerable.Range(0, Rows + 1)
           from column in Enumerable.Range(0, Columns + 1)
           select new Vector2(float.Lerp(End, -End, (float)column / Columns), float.Lerp(Bottom, Top, (float)row / Rows)),
    ];

    MeshRenderer _renderer = null!;
    float _creamed = -1, _scratched = -1;

    public static LogCoat Build(SceneObject parent, float turn)
    {
        var model = parent.Part("Coat", Materials.Wet, Bare).Turned(0, turn, 0);
        return model.Add(new LogCoat { _renderer = model.Get<MeshRenderer>()! });
    }

    /// <param name="creamed">How many strips have their cream.</param>
    /// <param name="scratched">How many of them are bark.</param>
    public void Show(float creamed, float scratched)
    {
        creamed = Math.Clamp(creamed, 0, Strips);
        scratched = Math.Clamp(scratched, 0, Strips);
        if (creamed == _creamed && scratched == _scratched) return;

        (_creamed, _scratched) = (creamed, scratched);
        var mesh = _renderer.EditMesh();
        for (int i = 0; i < Points.Length; i++)
        {
            var (along, angle) = (Points[i].X, Points[i].Y);
            float cream = Done(creamed, along, angle, out float wave), bark = Done(scratched, along, angle, out float crumbs);
            float ridge = YuleLog.RidgeAt(along / Radius, angle);
            float height = Thickness * Rim(along, angle) * (1 + Wave * wave + 0.07f * MathF.Sin(0.3f * angle + 0.3f * along))
                + bark * Groove * (ridge - 0.75f) * Rim(along, angle) + 0.3f * crumbs * ridge;
            float radius = Radius + float.Lerp(-Depth, height, cream) - (End - MathF.Abs(along) < 0.01f ? 0.5f : 0);
            mesh.Positions[i] = At(along, angle, radius);
            mesh.Colors[i] = Color.Lerp(Cream, Color.Lerp(YuleLog.Furrow, YuleLog.Ridge, ridge), bark);
        }

        mesh.Apply(smoothNormals: true);
    }

    static Shape Bare() => Shape.Surface(Columns, Rows, static (u, v) =>
        At(float.Lerp(End, -End, u), float.Lerp(Bottom, Top, v), Radius - Depth));

    static Vector3 At(float along, float angle, float radius) => new(along, radius * Maths.Cos(angle), radius * Maths.Sin(angle));

    /// <summary>From 0 to 1, how much a place has got of what the strokes do.</summary>
    /// <param name="wave">What they push along.</param>
    static float Done(float strokes, float along, float angle, out float wave)
    {
        float done = wave = 0;
        for (int strip = 0; strip < Strips; strip++)
        {
            float share = Maths.Clamp01(strokes - strip), part = ShareOf(strip, angle);
            if (share == 0 || part == 0) continue;
            float front = float.Lerp(HalfLength + 1, -HalfLength - 2.4f, share) + 0.45f * MathF.Sin(0.3f * angle + 1.7f * strip);
            float behind = along - front;
            done += part * Maths.SmoothStep(0, 1, behind);
            if (share < 1) wave += part * MathF.Exp(-behind * behind / (WaveLength * WaveLength));
        }

        return done;
    }

    static float ShareOf(int strip, float angle)
    {
        float below = strip == 0 ? 1 : Maths.SmoothStep(0, 1, (angle - Edges[strip - 1]) / Merging + 0.5f);
        float above = strip == Strips - 1 ? 0 : Maths.SmoothStep(0, 1, (angle - Edges[strip]) / Merging + 0.5f);
        return below - above;
    }

    /// <summary>The cream gets thinner towards its edges.</summary>
    static float Rim(float along, float angle)
    {
        float end = Maths.Clamp01((End - MathF.Abs(along)) / 0.9f);
        float edge = Maths.Clamp01(MathF.Min(angle - Top, Bottom - angle) / 7);
        return MathF.Sqrt(end * (2 - end)) * MathF.Sqrt(edge * (2 - edge));
    }
}
