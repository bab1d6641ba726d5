namespace Kelu.MiniGames.MG374;

/// <summary>
/// Beads around the place of the food. They light up one by one while its time passes, as the meter fills.
/// </summary>
sealed class TimingRing : Component
{
    const int Beads = 26;
    const float PopSeconds = 0.25f, Small = 0.9f;

    static readonly Color Off = Palette.Enamel.Darker(0.1f);

    MeshRenderer _beads = null!;
    int _lit;

    /// <summary>The share of the time that has passed; 0 while nothing is to be done.</summary>
    public float Passed
    {
        set
        {
            int lit = (int)MathF.Ceiling(Maths.Clamp01(value) * Beads);
            if (lit == _lit) return;

            if (_lit == 0) Pop();
            _lit = lit;
            Light(value < 0.5f ? Palette.Pea : value < 0.75f ? Palette.Sunshine : Palette.Cherry);
        }
    }

    public static TimingRing Build(SceneObject parent, float height, Vector2 radii)
    {
        var beads = parent.Part("Timing ring", Materials.Enamel, Meshes.Of(radii, static radii => Shape.Many(Beads, i =>
            Shape.Ball(0.6f, 0.42f, 0.6f, segments: 20).Paint(Off).Move(PlaceOf(i, radii))))).At(0, height, 0);
        return beads.Add(new TimingRing { _beads = beads.Get<MeshRenderer>()! });
    }

    /// <summary>From the back on, around the food.</summary>
    static Vector3 PlaceOf(int bead, Vector2 radii)
    {
        float angle = 360f * bead / Beads;
        return new(radii.X * Maths.Sin(angle), 0, -radii.Y * Maths.Cos(angle));
    }

    void Pop()
    {
        Object.Scaled(Small, 1, Small);
        Tween.ScaleTo(Object, Vector3.One, PopSeconds, Ease.OutBack);
    }

    void Light(Color color)
    {
        var mesh = _beads.EditMesh();
        int each = mesh.VertexCount / Beads;
        for (int i = 0; i < mesh.VertexCount; i++) mesh.Colors[i] = (Color32)(i / each < _lit ? color : Off);
        mesh.Apply();
    }
}
