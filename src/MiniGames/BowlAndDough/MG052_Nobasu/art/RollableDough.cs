namespace Kelu.MiniGames.MG052;

/// <summary>
/// A lump that becomes a sheet: the further its object is stretched, the thinner it is. The rolling pin sinks into it, and it
/// slowly rises behind.
/// </summary>
sealed class RollableDough : Component
{
    const int Around = 52, Rings = 13;
    const float Recovery = 7;

    /// <summary>The length of each side at a scale of 1.</summary>
    public const float Side = 16;

    /// <summary>From the dough's place down to the table.</summary>
    public const float Below = 0.28f;

    public RollingPin? Pin;

    /// <summary>How thick it is when done, and its width times its length then, in scales.</summary>
    public float Thickness, Area;

    /// <summary>2 for a round sheet, more for a square one.</summary>
    public float Squareness;

    MeshRenderer _renderer = null!;
    Vector3[] _places = [];
    float[] _reaches = [], _dents = [];
    Vector3 _shownScale;
    bool _isDented;

    public static RollableDough Build(SceneObject parent, string name, Color color, float squareness, float area, float thickness)
    {
        var model = parent.Part(name, RolledDough.Floured(color), Meshes.Of(squareness, Sheet));
        return model.Add(new RollableDough { Squareness = squareness, Area = area, Thickness = thickness });
    }

    /// <summary>It stays as it is now, and can be taken away from its object.</summary>
    public SceneObject Finish()
    {
        Remove();
        return Object;
    }

    protected override void OnCreated()
    {
        _renderer = Object.Get<MeshRenderer>()!;
        _places = _renderer.Mesh!.Positions.ToArray();
        _dents = new float[_places.Length];
        _reaches = Array.ConvertAll(_places, place => place.Length() / Outline(Maths.Atan2(place.Z, place.X), Squareness));
    }

    protected override void OnLateUpdate()
    {
        var scale = Object.Parent!.LocalScale;
        bool isPressed = Pin is { Presses: true };
        if (scale == _shownScale && !isPressed && !_isDented) return;

        _shownScale = scale;
        Show(scale, isPressed);
    }

    void Show(Vector3 scale, bool isPressed)
    {
        // What it gains in width and length it loses in height.
        float height = Thickness * Area / (scale.X * scale.Z), flatness = Maths.Clamp01(1.25f * scale.X * scale.Z / Area - 0.25f);
        float edge = float.Lerp(2, 9, flatness), keeps = MathF.Exp(-Recovery * Time.Delta);
        var offset = isPressed ? Pin!.Place - Object.Parent!.Position : default;
        var mesh = _renderer.EditMesh();
        _isDented = false;
        for (int i = 0; i < _places.Length; i++)
        {
            var place = _places[i];
            float top = height * MathF.Sqrt(Math.Max(1 - MathF.Pow(_reaches[i], edge), 0));
            float across = scale.Z * place.Z - offset.Z;
            if (isPressed && MathF.Abs(across) < RollingPin.Radius)
            {
                float room = offset.Y - MathF.Sqrt(RollingPin.Radius * RollingPin.Radius - across * across) + Below;
                _dents[i] = Math.Max(_dents[i] * keeps, top - Math.Max(room, 0));
            }
            else _dents[i] *= keeps;

            _dents[i] = Math.Max(_dents[i], 0);
            _isDented |= _dents[i] > 0.01f;
            mesh.Positions[i] = new(place.X, Math.Max(top - _dents[i], 0) / scale.Y - Below, place.Z);
        }

        mesh.Apply(smoothNormals: true);
    }

    /// <summary>Only its upper side, which is all that is ever seen.</summary>
    static Shape Sheet(float squareness) => Shape.Surface(Around, Rings, (u, v) =>
    {
        float angle = 360 * u, reach = Maths.Sin(90 * (1 - v));
        return new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle)) * reach * Outline(angle, squareness);
    }).Paint(point => Color.White.Darker(0.1f * MathF.Pow(point.Length() / (0.5f * Side), 4)));

    /// <summary>The way from the middle to the edge, which is never quite even.</summary>
    static float Outline(float angle, float squareness)
    {
        float Power(float value) => MathF.Pow(MathF.Abs(value), squareness);
        float reach = MathF.Pow(Power(Maths.Cos(angle)) + Power(Maths.Sin(angle)), -1 / squareness);
        return 0.5f * Side * reach * (1 + 0.018f * Maths.Sin(3 * angle + 50) + 0.014f * Maths.Sin(5 * angle));
    }
}
