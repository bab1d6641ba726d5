using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>Where rice lies: first in a heap, then spread out.</summary>
/// <param name="Ground">To where it is spread.</param>
public sealed record RiceBed(float HeapRadius, PasteGround Ground, float HeapHeight, float Height) : IShared
{
    public static readonly RiceBed InTub = new(10.2f, PasteGround.Round(11.9f), 5.2f, 3.2f);

    /// <summary>How deep what stirs it sinks in, as a share.</summary>
    public float Softness { get; init; } = 1;

    /// <summary>Whether the vinegar is already worked in.</summary>
    public bool IsSeasoned { get; init; }

    internal float ReachAt(float angle, float spread) => float.Lerp(HeapRadius, Ground.ReachAt(angle), spread);
}

/// <summary>
/// Loose rice: first a heap with clods, which may be wet with vinegar in the middle; then even and shiny. What stirs it leaves a
/// furrow, pushes a little hill ahead and takes grains along.
/// </summary>
public sealed class SushiRice : Component
{
    const int Rings = 15, Spokes = 54, GrainCount = 500;

    /// <summary>What moves it is so wide, and pushes its hill so far ahead.</summary>
    const float BladeWidth = 2.7f, HillAhead = 3.6f;

    const float DeepestFurrow = -1.9f, HighestHill = 1.5f, FurthestGrain = 1.8f;

    /// <summary>On a way of one unit, the share of a furrow that fills up again.</summary>
    const float Filling = 0.025f;

    const float SecondsToChange = 0.5f;

    /// <summary>Steamed rice is dull; vinegar makes it shine.</summary>
    const float DullGloss = 0.1f, ShinyGloss = 0.7f;

    static readonly Mesh Grain = Foods.RiceGrain().Scale(0.62f, 0.3f, 0.32f).ToMesh();
    static readonly Color Dry = Flour.Lighter(0.4f), Soaked = Color.Lerp(Butter, Sunshine, 0.55f), Done = Flour.Lighter(0.95f);

    readonly float[] _hills = new float[(Rings + 1) * Spokes];
    readonly Vector3[] _grainWays = new Vector3[GrainCount];

    RiceBed _bed = null!;
    MeshRenderer _renderer = null!;
    float _mixed, _soaked;
    bool _isStale = true;

    /// <summary>How far it is to be mixed, from 0 to 1. It gets there by degrees.</summary>
    public float Mixed { get; set; }

    public bool IsSoaked { get; set; }

    /// <param name="mixed">How far it is mixed at first.</param>
    public static SushiRice Build(SceneObject parent, RiceBed bed, float mixed = 0)
    {
        var model = parent.Part("Rice", Materials.Wet, Model).AsMover().WithoutShadow();
        return model.Add(new SushiRice { _bed = bed, _renderer = model.Get<MeshRenderer>()!, _mixed = mixed, Mixed = mixed });
    }

    /// <summary>A tub full of rice that is ready for sushi, and can be touched.</summary>
    public static SceneObject Ready()
    {
        var root = new SceneObject("Rice in the tub");
        Build(root, RiceBed.InTub with { IsSeasoned = true }, mixed: 1);
        root.Add(new SphereCollider { Radius = 11.5f, IsTrigger = true });
        return root;
    }

    /// <summary>Something is moved through it, from one place to another.</summary>
    public void Stir(Vector3 from, Vector3 to)
    {
        to = Object.PointFromWorld(to).WithY(0);
        var way = to - Object.PointFromWorld(from).WithY(0);
        float length = way.Length();
        if (length < 0.01f) return;

        var hill = to + way * (HillAhead / length);
        float left = MathF.Exp(-Filling * length);
        for (int i = 0; i < _hills.Length; i++)
        {
            var place = PlaceOf(i);
            float change = _bed.Softness * (0.5f * Near(place, hill) - 0.45f * Near(place, to));
            _hills[i] = Math.Clamp(
                _hills[i] * left + Math.Min(length, 2) * change, _bed.Softness * DeepestFurrow, _bed.Softness * HighestHill);
        }

        for (int i = 0; i < GrainCount; i++)
        {
            var grainWay = _grainWays[i] * left + 0.7f * way * Near(GrainPlace(i), to);
            _grainWays[i] = grainWay * Math.Min(_bed.Softness * FurthestGrain / Math.Max(grainWay.Length(), 0.01f), 1);
        }

        _isStale = true;
    }

    protected override void OnLateUpdate()
    {
        float step = Time.Delta / SecondsToChange;
        var next = (Maths.MoveTowards(_mixed, Mixed, 0.3f * step), Maths.MoveTowards(_soaked, IsSoaked ? 1 : 0, step));
        if (next == (_mixed, _soaked) && !_isStale) return;

        (_mixed, _soaked) = next;
        _isStale = false;
        _renderer.Material.Gloss = float.Lerp(DullGloss, ShinyGloss, _bed.IsSeasoned ? 1 : _mixed);
        Show(_renderer.EditMesh());
    }

    static float Near(Vector3 place, Vector3 other) =>
        MathF.Exp(-(place - other).LengthSquared() / (BladeWidth * BladeWidth));

    static Shape Model()
    {
        var shape = new Shape();
        for (int i = 0; i < (Rings + 1) * Spokes + GrainCount * Grain.VertexCount; i++)
            shape.AddVertex(new(Shape.Jitter(i), Shape.Jitter(i, 1), Shape.Jitter(i, 2)));
        for (int grain = 0; grain < GrainCount; grain++)
        {
            int first = (Rings + 1) * Spokes + grain * Grain.VertexCount;
            for (int i = 0; i < Grain.Indices.Length; i += 3)
                shape.AddTriangle(first + Grain.Indices[i], first + Grain.Indices[i + 1], first + Grain.Indices[i + 2]);
        }

        for (int i = 0; i < Rings * Spokes; i++)
        {
            int beside = i % Spokes == Spokes - 1 ? i + 1 - Spokes : i + 1;
            shape.AddTriangle(i, beside + Spokes, i + Spokes);
            shape.AddTriangle(i, beside, beside + Spokes);
        }

        return shape;
    }

    void Show(EditableMesh mesh)
    {
        int points = _hills.Length;
        for (int i = 0; i < points; i++)
        {
            var place = PlaceOf(i);
            mesh.Positions[i] = place.WithY(HeightAt(i / Spokes, i % Spokes));
            mesh.Colors[i] = Color.Lerp(ColorAt(place), Dough, 0.5f - 0.15f * _hills[i]);
        }

        for (int grain = 0; grain < GrainCount; grain++)
        {
            var place = GrainPlace(grain);
            float angle = Maths.Repeat(Maths.Atan2(place.Z, place.X), 360), spoke = angle / 360 * Spokes;
            float ring = Math.Min(place.Length() / _bed.ReachAt(angle, _mixed), 0.97f) * Rings;
            var middle = place.WithY(SurfaceAt(ring, spoke) + 0.06f);
            var turn = Rotations.Euler(0, 360 * Shape.Jitter(grain, 3), 30 * Shape.Jitter(grain, 4) - 15);
            var color = Color.Lerp(ColorAt(place - _grainWays[grain]), Dough, 0.2f * Shape.Jitter(grain, 5));
            int first = points + grain * Grain.VertexCount;
            for (int i = 0; i < Grain.VertexCount; i++)
            {
                mesh.Positions[first + i] = middle + turn * Grain.Positions[i];
                mesh.Colors[first + i] = color;
            }
        }

        mesh.Apply(smoothNormals: true);
    }

    Vector3 PlaceOf(int point)
    {
        float angle = 360f * (point % Spokes) / Spokes, reach = _bed.ReachAt(angle, _mixed) * (point / Spokes) / Rings;
        return reach * new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle));
    }

    Vector3 GrainPlace(int grain)
    {
        var place = Shape.Spread(grain, GrainCount, 0.96f);
        place = place * _bed.ReachAt(Maths.Atan2(place.Z, place.X), _mixed) + _grainWays[grain];
        float reach = place.Length(), furthest = _bed.ReachAt(Maths.Atan2(place.Z, place.X), _mixed);
        return reach > furthest ? place * (furthest / reach) : place;
    }

    float HeightAt(int ring, int spoke)
    {
        float along = (float)ring / Rings, angle = 360f * spoke / Spokes;
        float clods = Maths.Sin(3 * angle + 200 * along) * Maths.Sin(2 * angle - 500 * along + 40)
            + 0.5f * Maths.Sin(5 * angle + 700 * along);
        float edge = 1 - MathF.Pow(along, 6);
        float heap = _bed.HeapHeight * (1 - 0.45f * along * along) + 0.3f * _bed.HeapHeight * clods * MathF.Sqrt(along);
        float level = _bed.Height * (1 + 0.07f * clods);
        return edge * Math.Max(float.Lerp(heap, level, _mixed) + _hills[ring * Spokes + spoke], 0.4f);
    }

    /// <summary>Between the points.</summary>
    float SurfaceAt(float ring, float spoke)
    {
        int inner = (int)ring, left = (int)spoke % Spokes, right = (left + 1) % Spokes;
        float beside = spoke - (int)spoke;
        return float.Lerp(
            float.Lerp(HeightAt(inner, left), HeightAt(inner, right), beside),
            float.Lerp(HeightAt(inner + 1, left), HeightAt(inner + 1, right), beside),
            ring - inner);
    }

    /// <summary>The vinegar fell into the middle, and spreads as the rice is mixed.</summary>
    Color ColorAt(Vector3 place)
    {
        if (_bed.IsSeasoned) return Done;

        float angle = Maths.Atan2(place.Z, place.X);
        float pool = Maths.SmoothStep(7.5f, 4, place.Length() + 0.4f * (Maths.Sin(3 * angle) + Maths.Sin(5 * angle + 70)));
        return Color.Lerp(Color.Lerp(Dry, Soaked, pool * _soaked), Done, _mixed);
    }
}
