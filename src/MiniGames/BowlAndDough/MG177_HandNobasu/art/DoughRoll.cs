namespace Kelu.MiniGames.MG177;

/// <summary>
/// A lump that becomes a rope as its object is stretched. Its flour shows how it rolls, its ends lag behind, and it is thinner
/// where the hands press.
/// </summary>
sealed class DoughRoll : Component
{
    const int Rings = 60, Around = 22;

    /// <summary>At a scale of 1.</summary>
    const float HalfLength = 16, Radius = 2.6f;

    /// <summary>The ends' lag in seconds, and their spring.</summary>
    const float Lag = 0.035f, MostLag = 2, Stiffness = 300, Damping = 14;

    /// <summary>Nobody sees the ends swing less than this, so they come to rest.</summary>
    const float LeastBend = 0.04f, LeastSpeed = 0.6f;

    /// <summary>Along the rope from 1 to −1, and around it.</summary>
    static readonly (float Along, float Angle)[] Points =
        [.. Enumerable.Range(0, (Rings + 1) * Around)
            .Select(i => (Maths.Cos(180f * (i / Around) / Rings), 360f * (i % Around) / Around))];

    SceneObject _turning = null!;
    MeshRenderer _renderer = null!;
    (Vector3 Scale, float Turn, float Bend) _shown;
    float _depth, _bend, _bendSpeed;

    public float Thickness => 2 * Radius * Object.LocalScale.Y;

    /// <param name="turning">Its angle about z tells how far the dough has rolled.</param>
    public static SceneObject Build(SceneObject parent, out SceneObject turning)
    {
        var model = parent.Part("Dough", RolledDough.DustedPicture, () => Model(Vector3.One));
        turning = model.AddChild("Turning");
        return model.Add(new DoughRoll { _turning = turning, _renderer = model.Get<MeshRenderer>()! }).Object;
    }

    /// <summary>What it is like at a scale.</summary>
    public static Shape Model(Vector3 scale)
    {
        var shape = new Shape();
        foreach (var point in Points)
            shape.AddVertex(PlaceOf(point, scale, turn: 0, bend: 0), RolledDough.PlaceOnPicture(point.Along, point.Angle));
        for (int i = 0; i < Rings * Around; i++)
        {
            int beside = i % Around == Around - 1 ? i + 1 - Around : i + 1;
            shape.AddTriangle(i, i + Around, beside);
            shape.AddTriangle(beside, i + Around, beside + Around);
        }

        return shape;
    }

    protected override void OnStarted() => _depth = Object.Position.Z;

    protected override void OnLateUpdate()
    {
        if (Time.Delta <= 0) return;

        Swing(Math.Min(Time.Delta, 0.03f));
        var now = (Object.LocalScale, _turning.LocalAngles.Z, _bend);
        if (now == _shown) return;

        _shown = now;
        var mesh = _renderer.EditMesh();
        for (int i = 0; i < Points.Length; i++)
            mesh.Positions[i] = PlaceOf(Points[i], _shown.Scale, _shown.Turn, _shown.Bend) / _shown.Scale;
        mesh.Apply(smoothNormals: true);
    }

    void Swing(float seconds)
    {
        float goal = Math.Clamp((_depth - Object.Position.Z) / seconds * Lag, -MostLag, MostLag);
        _depth = Object.Position.Z;
        _bendSpeed += ((goal - _bend) * Stiffness - _bendSpeed * Damping) * seconds;
        _bend += _bendSpeed * seconds;
        if (goal == 0 && MathF.Abs(_bend) < LeastBend && MathF.Abs(_bendSpeed) < LeastSpeed) (_bend, _bendSpeed) = (0, 0);
    }

    static Vector3 PlaceOf((float Along, float Angle) point, Vector3 scale, float turn, float bend)
    {
        float half = HalfLength * scale.X, radius = Radius * scale.Y, x = half * point.Along;
        float fromTip = 1 - Maths.Clamp01((half - MathF.Abs(x)) / (1.3f * radius));
        float pressed = 0.1f * MathF.Exp(-MathF.Pow((MathF.Abs(x) - 7) / 2.4f, 2)) * Maths.SmoothStep(10, 15, half);
        float bumps = 0.035f * Maths.Sin(2 * point.Angle + 330 * point.Along)
            + 0.03f * Maths.Sin(point.Angle - 500 * point.Along);
        float reach = radius * MathF.Sqrt(1 - fromTip * fromTip) * (1 - pressed + bumps);
        float angle = point.Angle - turn;
        return new(
            x,
            Math.Max(0.9f * radius + reach * Maths.Cos(angle), 0),
            reach * Maths.Sin(angle) + bend * point.Along * point.Along);
    }
}
