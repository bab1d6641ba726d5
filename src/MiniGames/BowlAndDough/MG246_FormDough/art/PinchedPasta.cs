namespace Kelu.MiniGames.MG246;

/// <summary>A small sheet of pasta with two wavy edges, that a pinch gathers into a bow tie.</summary>
sealed class PinchedPasta : Component
{
    public const string Part = "Pasta";

    const int Teeth = 8, Columns = 44, Rows = 4 * Teeth;
    const float HalfWidth = 4.1f, HalfDepth = 3, Thickness = 0.5f;

    /// <summary>How far it is pinched, from 0 to 1, for clips.</summary>
    public static readonly Animated<float> Pinching = Animated.Of<PinchedPasta, float>(it => it._pinch, (it, pinch) =>
    {
        it._isStale |= it._pinch != pinch;
        it._pinch = pinch;
    });

    /// <summary>Where, from the middle; beside it the dough is squashed.</summary>
    public static readonly Animated<float> Placing =
        Animated.Of<PinchedPasta, float>(it => it._place, (it, place) => it._place = place);

    MeshRenderer _renderer = null!;
    Vector2[] _sheet = [];
    float _pinch, _place;
    bool _isStale = true;

    /// <summary>Which piece it is, from which its dough follows.</summary>
    public int Number;

    public static PinchedPasta Build(SceneObject parent)
    {
        var model = parent.Part(Part, Materials.Clay, static () =>
            Shape.Surface(Columns, Rows, (u, v) => new(1 - 2 * u, 0, 1 - 2 * v)));
        return model.Add(new PinchedPasta { _renderer = model.Get<MeshRenderer>()! });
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

    /// <summary>A crease in the middle shows where to pinch.</summary>
    /// <param name="share">A point of the square from -1 to 1.</param>
    (Vector3 Place, Color Color) PointAt(Vector2 share)
    {
        float edge = Maths.SmoothStep(0.9f, 1, MathF.Abs(share.X)), flat = 1 - Math.Min(_pinch, 1);
        float x = share.X * HalfWidth + MathF.Sign(share.X) * edge * 0.24f * Maths.Cos(180 * Teeth * (share.Y + 1));
        float near = (x - _place) / 1.5f, gathered = _pinch * MathF.Exp(-near * near);
        float squashed = _pinch * MathF.Min(MathF.Abs(_place), 1);

        // Three folds stand up where it is pinched. A squashed sheet is all wrinkles.
        float folds = gathered * (0.75f + 0.6f * Maths.Cos(360 * share.Y));
        float wrinkles = squashed * 0.35f * (1 + Maths.Sin(150 * x + 60 * share.Y) * Maths.Cos(200 * share.Y - 80 * x));
        float z = share.Y * HalfDepth * (1 - 0.83f * gathered + 0.1f * _pinch);
        float side = Math.Max(MathF.Abs(share.X), MathF.Abs(share.Y));
        float height = Thickness * MathF.Sqrt(Math.Max(1 - MathF.Pow(side, 24), 0));
        float pushed = x - 0.35f * squashed * MathF.Sign(_place) * (HalfWidth + MathF.Sign(_place) * x) * 0.5f;
        float crease = flat * MathF.Exp(-x * x / 0.05f) * (1 - Maths.SmoothStep(0.8f, 0.9f, MathF.Abs(share.Y)));
        var dough = BowTies.Dough(Number);
        var floured = dough.Lighter(0.35f * flat * Flour(share));
        return (new(pushed, side >= 1 ? 0 : height + folds + wrinkles - 0.3f * crease, z),
            Color.Lerp(floured, BowTies.Pinched(dough), Math.Max(gathered, crease)));
    }

    /// <summary>Where flour lies on it.</summary>
    static float Flour(Vector2 share) => Maths.SmoothStep(0.4f, 1.9f,
        MathF.Sin(5.1f * share.X + 2 * share.Y) + MathF.Sin(4.3f * share.Y - 2.6f * share.X + 1)
            + 0.4f * MathF.Sin(11 * share.X));
}
