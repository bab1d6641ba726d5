namespace Kelu.MiniGames.MG246;

/// <summary>A small sheet of pasta with two wavy edges, that a pinch gathers into a bow tie.</summary>
sealed class PinchedPasta : Component
{
    public const string Part = "Pasta";

    const int Columns = 44, Rows = 20;
    const float HalfWidth = 3.9f, HalfDepth = 2.9f, Thickness = 0.55f, Teeth = 9;

    /// <summary>How far it is pinched, from 0 to 1, for clips.</summary>
    public static readonly Animated<float> Pinching = Animated.Of<PinchedPasta, float>(it => it._pinch, (it, pinch) =>
    {
        it._isStale |= it._pinch != pinch;
        it._pinch = pinch;
    });

    /// <summary>Where, from the middle; beside it the dough is squashed.</summary>
    public static readonly Animated<float> Placing =
        Animated.Of<PinchedPasta, float>(it => it._place, (it, place) => it._place = place);

    static readonly Color Pinched = Color.Lerp(RolledDough.Spinach, Palette.Pea, 0.65f);

    MeshRenderer _renderer = null!;
    Vector2[] _sheet = [];
    float _pinch, _place;
    bool _isStale = true;

    public static void Build(SceneObject parent)
    {
        var model = parent.Part(Part, Materials.Clay, static () =>
            Shape.Surface(Columns, Rows, (u, v) => new(1 - 2 * u, 0, 1 - 2 * v)));
        model.Add(new PinchedPasta { _renderer = model.Get<MeshRenderer>()! });
    }

    protected override void OnCreated() =>
        _sheet = Array.ConvertAll(_renderer.Mesh!.Positions.ToArray(), static point => new Vector2(point.X, point.Z));

    protected override void OnLateUpdate()
    {
        if (!_isStale) return;

        _isStale = false;
        var mesh = _renderer.EditMesh();
        for (int i = 0; i < _sheet.Length; i++) (mesh.Positions[i], mesh.Colors[i]) = PointAt(_sheet[i]);
        mesh.Apply(smoothNormals: true);
    }

    /// <summary>A line in the middle shows where to pinch.</summary>
    /// <param name="share">A point of the square from -1 to 1.</param>
    (Vector3 Place, Color Color) PointAt(Vector2 share)
    {
        float edge = Maths.SmoothStep(0.88f, 1, MathF.Abs(share.X));
        float x = share.X * HalfWidth + MathF.Sign(share.X) * edge * 0.26f * Maths.Sin(180 * Teeth * share.Y);
        float near = (x - _place) / 1.5f, gathered = _pinch * MathF.Exp(-near * near);
        float squashed = _pinch * MathF.Min(MathF.Abs(_place), 1);

        // Three folds stand up where it is pinched. A squashed sheet is all wrinkles.
        float folds = gathered * (0.75f + 0.6f * Maths.Cos(360 * share.Y));
        float wrinkles = squashed * 0.35f * (1 + Maths.Sin(150 * x + 60 * share.Y) * Maths.Cos(200 * share.Y - 80 * x));
        float z = share.Y * HalfDepth * (1 - 0.83f * gathered + 0.1f * _pinch);
        float side = Math.Max(MathF.Abs(share.X), MathF.Abs(share.Y));
        float height = Thickness * MathF.Sqrt(Math.Max(1 - MathF.Pow(side, 24), 0));
        float pushed = x - 0.35f * squashed * MathF.Sign(_place) * (HalfWidth + MathF.Sign(_place) * x) * 0.5f;
        float inside = 1 - Maths.SmoothStep(0.8f, 0.9f, MathF.Abs(share.Y));
        float waves = (1 - Math.Min(_pinch, 1)) * 0.16f * (1 + Maths.Sin(62 * x + 40 * share.Y)) * (0.4f + MathF.Abs(share.Y)) * (1 - edge);
        float line = (1 - Math.Min(_pinch, 1)) * MathF.Exp(-x * x / 0.03f) * inside;
        return (new(pushed, side >= 1 ? 0 : height + folds + wrinkles + waves, z),
            Color.Lerp(Color.Lerp(Color.Lerp(RolledDough.Spinach, Palette.Enamel, 0.4f * Flour(share)), Pinched,
                Math.Max(gathered, Speck(share))), Palette.DarkLeaf, 0.6f * line).Darker(0.16f * edge));
    }

    /// <summary>Where flour lies on it.</summary>
    static float Flour(Vector2 share) => Maths.SmoothStep(0.55f, 1.5f,
        MathF.Sin(5.1f * share.X + 2 * share.Y) + MathF.Sin(4.3f * share.Y - 2.6f * share.X + 1) + 0.4f * MathF.Sin(11 * share.X));

    /// <summary>Where a bit of spinach shows.</summary>
    static float Speck(Vector2 share) =>
        0.6f * Maths.SmoothStep(0.82f, 1, Shape.Jitter((int)(40 * share.X) + 97 * (int)(20 * share.Y)));
}
