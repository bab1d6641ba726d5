namespace Kelu.Art;

/// <summary>
/// A liquid in a round vessel. Turn its object about y, as a stirring game does, and streaks wind up around a dip. All its
/// states are numbers that may change at any time, also by clips.
/// </summary>
public sealed class Liquid : Component
{
    public static readonly Animated<float> Filling = Animated.Of<Liquid, float>(it => it.Fill, (it, value) => it.Fill = value);
    public static readonly Animated<float> Changing = Animated.Of<Liquid, float>(it => it.Stage, (it, value) => it.Stage = value);
    public static readonly Animated<float> Foaming = Animated.Of<Liquid, float>(it => it.Foam, (it, value) => it.Foam = value);
    public static readonly Animated<float> Boiling = Animated.Of<Liquid, float>(it => it.Boil, (it, value) => it.Boil = value);
    public static readonly Animated<float> Scorching = Animated.Of<Liquid, float>(it => it.Scorch, (it, value) => it.Scorch = value);
    public static readonly Animated<float> Spilling =
        Animated.Of<Liquid, float>(it => it.Overflow, (it, value) => it.Overflow = value);

    /// <summary>The speed, in degrees a second, at which the dip has half of its full depth.</summary>
    const float HalfSpeed = 170;

    /// <summary>The streaks never wind up further, or they would become too fine to see.</summary>
    const float MostTwist = 5.5f, TwistAtRest = -1;

    Hollow _hollow = null!;
    LiquidLook[] _looks = [];
    MeshRenderer _surface = null!;
    Froth _froth = null!;
    Spill _spill = null!;
    LiquidShape _shape = new() { Twist = TwistAtRest };
    float _heading, _speed, _whirl;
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
    public float HeightAt(float x, float z) =>
        _shape.HeightAt(MathF.Min(new Vector2(x, z).Length() / _shape.Radius, 1), MathF.Atan2(z, x));

    protected override void OnStarted() => _heading = Heading();

    protected override void OnLateUpdate()
    {
        if (_isRepainted) Paint();
        if (Time.Delta <= 0) return;

        float heading = Heading();
        float speed = Maths.DeltaAngle(_heading, heading) / Time.Delta;
        _heading = heading;
        _speed += (speed - _speed) * (1 - MathF.Exp(-5 * Time.Delta));
        float whirl = MathF.Round(_speed / (MathF.Abs(_speed) + HalfSpeed), 2);
        float twist = Math.Clamp(_shape.Twist - 2.5f * whirl * Time.Delta, -MostTwist, MostTwist);
        _isChanged |= whirl != _whirl || twist != _shape.Twist || Boil > 0 || Foam > 0 || Overflow is > 0 and < 1;
        (_whirl, _shape.Twist) = (whirl, twist);
        if (_isChanged) Form(Time.Delta);
    }

    static Material Material(bool isClear)
    {
        var material = Materials.Wet.Clone("Liquid");
        (material.MottleFrequency, material.MottleFlows, material.Blended) = (0.27f, true, isClear);
        return material;
    }

    float Heading()
    {
        var forward = Vector3.Transform(Vector3.UnitZ, Object.LocalRotation);
        return Maths.Atan2(forward.X, forward.Z);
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
        float over = Maths.SmoothStep(0, 0.4f, Overflow);
        _shape.Level = float.Lerp(_hollow.HeightAt(Fill), _hollow.Rim + 0.35f, over);
        _shape.Radius = _hollow.RadiusAt(float.Lerp(Fill, 1, over));
        _shape.Dip = MathF.Abs(_whirl) * _shape.Radius * 0.3f * (1 - 0.7f * body);
        _shape.Ridges = _shape.Radius * (0.055f * body * body + 0.012f * MathF.Abs(_whirl));
        _shape.Heave = 0.22f * Boil + 0.1f * over + 0.2f * Scorch;
        _shape.Time += seconds * (1 - Scorch);
        _shape.Write(_surface.EditMesh());
        _froth.Show(_shape, Fill > 0 ? MathF.Max(Foam, over) : 0, Fill > 0 ? Boil : 0, seconds);
        _spill.Show(Overflow);
    }

    void Paint()
    {
        _isRepainted = false;
        _isChanged = true;
        var (from, to, share) = Looks();
        LiquidLook.Show(_surface.Material, from, to, share, Scorch);
        var foam = Color.Lerp(Color.Lerp(from.Foam, to.Foam, share), Palette.MeatBurnt, Scorch);
        _froth.Paint(foam);
        _spill.Paint(Color.Lerp(_surface.Material.Color.WithAlpha(1), foam, 0.4f));
    }

    (LiquidLook From, LiquidLook To, float Share) Looks()
    {
        int index = Math.Min((int)Stage, Math.Max(_looks.Length - 2, 0));
        return (_looks[index], _looks[Math.Min(index + 1, _looks.Length - 1)], Stage - index);
    }

    float Between(Func<LiquidLook, float> value)
    {
        var (from, to, share) = Looks();
        return float.Lerp(value(from), value(to), share);
    }
}
