namespace Kelu.Art;

/// <summary>Where the palm is (x, z), how hard it presses from 0 to 1, and which way it drags the dough.</summary>
public readonly record struct DoughPress(Vector2 Place, float Pressure, Vector2 Drag);

/// <summary>
/// Dough that gives way under a palm and slowly swells back, and that turns from a heap of ingredients into one smooth ball. Its
/// points are named by a unit disc, whose middle is the top and whose edge lies underneath.
/// </summary>
public sealed class DoughBody : Component
{
    public const string Part = "Dough";

    const int Rings = 20, Spokes = 48;
    const float PalmRadius = 3.3f, DentDepth = 2.9f, SwellHeight = 1.3f, DragLength = 2.2f, FoldDepth = 0.11f;

    // Shares of the remaining way in a second.
    const float Yielding = 30, Recovery = 2.6f, MixingRate = 5;

    const float RawGloss = 0.1f;
    const float PourSeconds = 0.5f, PourDelay = 0.3f, SettlingSeconds = 1.6f;

    /// <summary><see cref="Spread"/>, for clips.</summary>
    public static readonly Animated<float> Spreading =
        Animated.Of<DoughBody, float>(body => body.Spread, (body, spread) => body.Spread = spread);

    /// <summary>The palm on the dough, for clips.</summary>
    public static readonly Animated<DoughPress> Pressing =
        Animated.Of<DoughBody, DoughPress>(body => body.Press, (body, press) => body.Press = press);

    static readonly Vector2[] Disc =
    [
        default,
        .. Enumerable.Range(0, Rings * Spokes).Select(i => Vector2.UnitX.Rotated(360f * i / Spokes) * (i / Spokes + 1) / Rings),
    ];

    readonly Vector3[] _dents = new Vector3[Disc.Length];
    readonly Vector3[] _points = new Vector3[Disc.Length];
    DoughMix _mix = null!;
    DoughForm _form = null!;
    MeshRenderer _renderer = null!;
    DoughBits[] _bits = [];
    float _mixed, _mixedGoal, _restedFor;
    float? _pourAge;

    /// <summary>The palm, or what else presses on the dough.</summary>
    public DoughPress Press { get; set; }

    /// <summary>How far it is flattened, keeping its volume: 1 makes it twice as wide.</summary>
    public float Spread
    {
        get;
        set
        {
            if (field == value) return;
            (field, _restedFor) = (value, 0);
        }
    }

    /// <summary>From 0, a heap of ingredients, to 1. Setting it skips the way there, which <see cref="Mix"/> shows.</summary>
    public float Mixed
    {
        get => _mixed;
        set => (_mixed, _mixedGoal, _restedFor) = (value, value, 0);
    }

    public static DoughBody Build(SceneObject parent, DoughMix mix, DoughForm form)
    {
        var material = (mix.IsMeat ? Materials.Vegetable : Materials.Clay)
            .Pictured(mix.Surface ?? (mix.IsMeat ? DoughSurfaces.Mince : DoughSurfaces.Crumbly));
        var model = parent.Part(Part, material, Meshes.Of(form, Dome));
        var body = model.Add(new DoughBody
        {
            _mix = mix,
            _form = form,
            _renderer = model.Get<MeshRenderer>()!,
            _bits = [.. mix.Pieces.Select((pieces, seed) => new DoughBits(model, pieces, seed))],
        });
        body.Show(seconds: 0);
        return body;
    }

    public void ReceivePour() => (_pourAge, _restedFor) = (0, 0);

    public void Mix(float share) => _mixedGoal = Math.Min(_mixedGoal + share, 1);

    /// <summary>Where a point of the disc is now.</summary>
    public Vector3 PointAt(Vector2 place)
    {
        float ring = Maths.Clamp(place.Length() * Rings, 0, Rings - 0.01f);
        float spoke = Maths.Repeat(Maths.Atan2(place.Y, place.X), 360) / 360 * Spokes;
        return Vector3.Lerp(OnRing((int)ring), OnRing((int)ring + 1), ring % 1);

        Vector3 OnRing(int number) =>
            Vector3.Lerp(_points[IndexOf(number, (int)spoke)], _points[IndexOf(number, (int)spoke + 1)], spoke % 1);
    }

    protected override void OnLateUpdate()
    {
        _restedFor = Press.Pressure > 0 ? 0 : _restedFor + Time.Delta;
        if (Time.Delta > 0 && _restedFor < SettlingSeconds) Show(Time.Delta);
    }

    static int IndexOf(int ring, int spoke) => ring == 0 ? 0 : 1 + (ring - 1) * Spokes + spoke % Spokes;

    static float Approach(float rate, float seconds) => 1 - MathF.Exp(-rate * seconds);

    static Shape Dome(DoughForm form)
    {
        var shape = new Shape();
        foreach (var place in Disc) shape.AddVertex(RestingPoint(form, place, mixed: 0), 0.5f * (place + Vector2.One));
        for (int ring = 0; ring < Rings; ring++)
        {
            for (int spoke = 0; spoke < Spokes; spoke++)
            {
                shape.AddTriangle(IndexOf(ring, spoke), IndexOf(ring + 1, spoke + 1), IndexOf(ring + 1, spoke));
                shape.AddTriangle(IndexOf(ring, spoke), IndexOf(ring, spoke + 1), IndexOf(ring + 1, spoke + 1));
            }
        }

        return shape;
    }

    /// <summary>Wide, flat and bumpy at first; high and round at last.</summary>
    static Vector3 RestingPoint(DoughForm form, Vector2 place, float mixed)
    {
        float degrees = 112 * place.Length();
        float turn = 9 * mixed;
        float bumps = MathF.Sin(9 * place.X + 3 * place.Y + turn) * MathF.Cos(8 * place.Y - 2 * place.X - turn);
        float size = 1 + 0.075f * (1 - mixed) * bumps - FoldDepth * Fold(place, mixed);
        var around = place.Normalized * Maths.Sin(degrees) * float.Lerp(form.RawRadius, form.Radius, mixed) * size;
        float rise = Maths.Cos(degrees) * float.Lerp(form.RawRise, form.Rise, mixed) * size * size;
        return new(around.X, form.Middle + rise, around.Y);
    }

    /// <summary>1 in the creases that wind over half-kneaded dough, and 0 elsewhere.</summary>
    static float Fold(Vector2 place, float mixed)
    {
        float wave = 0.5f + 0.5f * Maths.Sin(3 * Maths.Atan2(place.Y, place.X) + 620 * place.Length() - 1500 * mixed);
        return wave * wave * wave * Maths.SmoothStep(0, 0.25f, place.Length()) * MathF.Sqrt(Math.Max(Maths.Sin(180 * mixed), 0));
    }

    /// <summary>Two whirls that fold the disc into itself, further with every stroke.</summary>
    static Vector2 Stirred(Vector2 place, float mixed) =>
        Whirl(Whirl(place, new(0.3f, 0.1f), 560 * mixed), new(-0.3f, -0.15f), -400 * mixed);

    static Vector2 Whirl(Vector2 place, Vector2 eye, float degrees) =>
        eye + (place - eye).Rotated(degrees / (1 + 12 * Vector2.DistanceSquared(place, eye)));

    void Show(float seconds)
    {
        _mixed += (_mixedGoal - _mixed) * Approach(MixingRate, seconds);
        _pourAge += seconds;
        float poured = Maths.SmoothStep(PourDelay, PourDelay + PourSeconds, _pourAge ?? 0);
        var (yielding, recovery) = (Approach(Yielding, seconds), Approach(Recovery, seconds));
        var (wider, mesh) = (1 + Spread, _renderer.EditMesh());
        var flattening = new Vector3(wider, 1 / (wider * wider), wider);
        for (int i = 0; i < Disc.Length; i++)
        {
            var resting = RestingPoint(_form, Disc[i], _mixed) * flattening;
            var dent = DentAt(resting);
            _dents[i] = Vector3.Lerp(_dents[i], dent, float.Lerp(recovery, yielding, Press.Pressure * Nearness(resting, 1.5f)));
            mesh.Positions[i] = _points[i] = _form.Kept(resting + _dents[i]);

            float shade = Math.Max(-0.08f * _dents[i].Y, 0) + 0.26f * Fold(Disc[i], _mixed) + 0.18f * Disc[i].LengthSquared();
            var color = ColorAt(Disc[i], poured);
            mesh.Colors[i] = Color.Lerp(color, color * _mix.Shade, shade);
        }

        mesh.Apply(smoothNormals: true);
        _renderer.Material.Gloss = float.Lerp(RawGloss, _mix.Gloss, _mixed * _mixed);
        foreach (var bits in _bits) bits.Show(this, _mixed, poured);
    }

    /// <summary>1 under the palm, falling to 0 beyond so many times its radius.</summary>
    float Nearness(Vector3 point, float radii) =>
        MathF.Exp(-Vector2.DistanceSquared(new(point.X, point.Z), Press.Place) / (radii * radii * PalmRadius * PalmRadius));

    /// <summary>What the palm pushes down wells up around it, and most of all in front of it.</summary>
    Vector3 DentAt(Vector3 point)
    {
        var away = new Vector2(point.X, point.Z) - Press.Place;
        var (under, around) = (Nearness(point, 1), Nearness(point, 2.4f));
        float pushed = 2 * SwellHeight * Press.Pressure + 0.7f * Vector2.Dot(away, Press.Drag);
        float swell = _form.Swell * (around - under) * pushed;
        var aside = away * 0.3f * around * Press.Pressure + Press.Drag * DragLength * around;
        return new(aside.X, swell - DentDepth * under * Press.Pressure, aside.Y);
    }

    Color ColorAt(Vector2 place, float poured)
    {
        var origin = Stirred(place, _mixed);
        var color = _mix.Raw;
        foreach (var patch in _mix.Patches)
        {
            float cover = 1 - Maths.SmoothStep(0.75f, 1.15f, Vector2.Distance(origin, patch.Place) / patch.Radius);
            color = Color.Lerp(color, patch.Color, patch.IsPoured ? cover * poured : cover);
        }

        return _mix.ColorAt(_mixed, color);
    }
}
