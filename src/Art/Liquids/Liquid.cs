namespace Kelu.Art;

/// <summary>
/// A liquid in a round vessel. Turn its object about y, as a stirring game does, and streaks wind up around a dip. All its
/// states are numbers that may change at any time, also by clips.
/// </summary>
public sealed partial class Liquid : Component
{
    public static readonly Animated<float> Filling = Animated.Of<Liquid, float>(it => it.Fill, (it, value) => it.Fill = value);
    public static readonly Animated<float> Changing = Animated.Of<Liquid, float>(it => it.Stage, (it, value) => it.Stage = value);
    public static readonly Animated<float> Foaming = Animated.Of<Liquid, float>(it => it.Foam, (it, value) => it.Foam = value);
    public static readonly Animated<float> Boiling = Animated.Of<Liquid, float>(it => it.Boil, (it, value) => it.Boil = value);
    public static readonly Animated<float> Scorching =
        Animated.Of<Liquid, float>(it => it.Scorch, (it, value) => it.Scorch = value);
    public static readonly Animated<float> Spilling =
        Animated.Of<Liquid, float>(it => it.Overflow, (it, value) => it.Overflow = value);

    Hollow _hollow = null!;
    LiquidLook[] _looks = [];
    MeshRenderer _surface = null!;
    Froth _froth = null!;
    Spill _spill = null!;
    LiquidShape _shape = new() { Twist = TwistAtRest };
    bool _isChanged, _isRepainted;

    /// <summary>From 0, empty, to 1, level with the rim.</summary>
    public float Fill { get; set => Change(ref field, value); }

    /// <summary>Which of its looks it has, counted from 0; 0.5 is halfway from the first to the second.</summary>
    public float Stage { get; set => Repaint(ref field, value, _looks.Length - 1); }

    /// <summary>How much of the surface is covered with foam.</summary>
    public float Foam { get; set => Change(ref field, value); }

    /// <summary>From still over a simmer to a rolling boil at 1.</summary>
    public float Boil { get; set => Change(ref field, value); }

    /// <summary>At 1 it is a burnt crust.</summary>
    public float Scorch { get; set => Repaint(ref field, value, 1); }

    /// <summary>It rises over the rim and runs down the outside.</summary>
    public float Overflow { get; set => Change(ref field, value); }

    public IReadOnlyList<LiquidLook> Looks => _looks;

    public Color Color => _surface.SharedMaterial.Color;

    /// <summary>How full the vessel can be at its present tilt without running over.</summary>
    public float Holds => _shape.Plane.Holds;

    /// <summary>What the vessel takes, in cubic units.</summary>
    public float Room => _hollow.Room * MathF.Pow(Object.Scale.X, 3);

    /// <summary>Where it would run over, and the level direction in which.</summary>
    public (Vector3 Place, Vector3 Way) Lip
    {
        get
        {
            var way = _up.WithY(0).Normalized;
            way = way == Vector3.Zero ? Vector3.UnitX : -way;
            var place = Object.PointToWorld((way * (_hollow.RimRadius - 0.2f)).WithY(_hollow.Rim + 0.1f));
            return (place, Object.DirectionToWorld(way).WithY(0).Normalized);
        }
    }

    /// <summary>
    /// Paints the inside of a vessel as a clear liquid looks in its depth. With that the surface can be thin, and sunken food
    /// keeps its own colours.
    /// </summary>
    public static SceneObject Deepen(SceneObject model, Tool vessel, float fill, Color color) => model.Part(
        "Depth", Materials.Clay,
        Meshes.Of((vessel.Hollow!, fill, color), static key => Depth(key.Item1, key.fill, key.color))).WithoutShadow();

    /// <summary>Fills the model of a vessel.</summary>
    /// <param name="looks">What it looks like, and what it then turns into as its <see cref="Stage"/> grows.</param>
    public static Liquid In(SceneObject model, Tool vessel, float fill, params LiquidLook[] looks)
    {
        var hollow = vessel.Hollow ?? throw new ArgumentException($"The {vessel.Name} holds no liquid.", nameof(vessel));
        var root = model.AddChild("Liquid");
        var surface = root.Part("Surface", Material(looks[0].Opacity < 1), LiquidShape.Grid).WithoutShadow();
        var liquid = root.Add(new Liquid
        {
            _hollow = hollow,
            _looks = looks,
            _surface = surface.Get<MeshRenderer>()!,
            _froth = Froth.Build(root),
            _spill = Spill.Build(root, hollow),
            Fill = fill,
        });
        liquid.Paint();
        liquid.Form(seconds: 0);
        return liquid;
    }

    /// <summary>The height of the surface above the vessel's origin, for what floats at (x, z).</summary>
    public float HeightAt(float x, float z) => _shape.PointAt(_shape.Plane.PlaceOf(x, z)).Y;

    /// <summary>Something falls in at (x, z), hard or gently: waves run from there.</summary>
    public void Plop(float x, float z, float force = 1) => _shape.Ripple = _shape.Plane.PlaceOf(x, z).WithZ(0.5f * force);

    protected override void OnStarted() => _heading = Heading();

    protected override void OnLateUpdate()
    {
        if (_isRepainted) Paint();
        if (Time.Delta <= 0) return;

        Whirl(Time.Delta);
        Sway(Time.Delta);
        if (_isChanged || Boil > 0 || Foam > 0 || _shape.Ripple.Z > 0) Form(Time.Delta);
    }

    static Material Material(bool isClear)
    {
        var material = Materials.Wet.Clone("Liquid");
        (material.MottleFrequency, material.MottleFlows, material.Blended) = (0.27f, true, isClear);
        return material;
    }

    /// <summary>Paler towards the surface.</summary>
    static Shape Depth(Hollow vessel, float fill, Color color)
    {
        const float Inset = 0.1f, Middle = 0.4f;
        return Shape.Lathe((vessel.RadiusAt(fill) - Inset, vessel.HeightAt(fill), 0, color.Lighter(0.6f)),
            (vessel.RadiusAt(Middle * fill) - Inset, vessel.HeightAt(Middle * fill), 1, color.Lighter(0.42f)),
            (vessel.FloorRadius - Inset, vessel.Floor + Inset, 1, color.Lighter(0.3f)), (0, vessel.Floor + Inset));
    }

    void Change(ref float value, float next)
    {
        next = Maths.Clamp01(next);
        _isChanged |= value != next;
        value = next;
    }

    void Repaint(ref float value, float next, float most)
    {
        next = Maths.Clamp(next, 0, most);
        _isRepainted |= value != next;
        value = next;
    }

    void Form(float seconds)
    {
        _isChanged = false;
        _surface.Object.Active = Fill > 0;
        float body = Between(look => look.Body);
        // What burns sinks back, so that one sees the food in it.
        float over = Maths.SmoothStep(0, 0.4f, Overflow) * (1 - Scorch);
        _shape.Plane = new(_hollow, float.Lerp(Fill, 1, over), _up);
        float radius = _shape.Plane.Size;
        _shape.Lift = 0.35f * over;
        _shape.Dip = MathF.Abs(_whirl) * radius * 0.3f * (1 - 0.7f * body);
        _shape.Stiffness = Maths.SmoothStep(StiffFrom, 1, body);
        _shape.Ridges = radius * ((0.055f + 0.05f * _shape.Stiffness) * body * body + 0.012f * MathF.Abs(_whirl));
        _shape.Heave = 0.22f * Boil + 0.1f * over + 0.2f * Scorch;
        _shape.Time += seconds * (1 - Scorch);
        _shape.Ripple.Z = MathF.Max(_shape.Ripple.Z * MathF.Exp(-2.2f * seconds) - 0.02f * seconds, 0);
        _shape.Write(_surface.EditMesh());
        _froth.Show(_shape, Fill > 0 ? Foam : 0, Fill > 0 ? Boil : 0, seconds);
        _spill.Show(Overflow);
    }

    void Paint()
    {
        _isRepainted = false;
        _isChanged = true;
        var (from, to, share) = NearestLooks();
        var material = _surface.Material;
        LiquidLook.Show(material, from, to, share, Scorch);
        material.MottleColor = Color.Lerp(material.MottleColor, material.Color, 0.85f * _blur);
        var foam = Color.Lerp(from.Foam, to.Foam, share);
        _froth.Paint(Color.Lerp(foam, Palette.MeatBurnt, Scorch));
        // What has run over doesn't burn.
        _spill.Paint(Color.Lerp(Color.Lerp(from.Color, to.Color, share).WithAlpha(1), foam, 0.4f));
    }

    (LiquidLook From, LiquidLook To, float Share) NearestLooks()
    {
        int index = Math.Min((int)Stage, Math.Max(_looks.Length - 2, 0));
        return (_looks[index], _looks[Math.Min(index + 1, _looks.Length - 1)], Stage - index);
    }

    float Between(Func<LiquidLook, float> value)
    {
        var (from, to, share) = NearestLooks();
        return float.Lerp(value(from), value(to), share);
    }
}
