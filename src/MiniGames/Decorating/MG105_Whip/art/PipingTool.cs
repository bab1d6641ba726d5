using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG105;

/// <summary>
/// What the player holds: a piping bag in a hand that squeezes it, or a jug that tips. Its origin is where it works.
/// </summary>
sealed class PipingTool : Component
{
    const string Filling = "Filling";
    const float SecondsToPress = 0.12f;

    /// <summary>The height, in the world, at which the jug's batter lands.</summary>
    const float Ground = 2.4f;

    /// <summary>Where to touch.</summary>
    public SceneObject TouchYajiPos = null!;

    SceneObject _body = null!;
    PlayerHand? _hand;
    LiquidStream? _stream;
    bool _isSqueezed;
    float _pressure;

    public static SceneObject Bag(Color filling, float size = 0.8f)
    {
        var tool = new SceneObject("Piping bag").AsMover();
        var body = tool.AddChild("Body").Scaled(size).AsMover();
        body.Part(Filling, Materials.Enamel.Tinted(filling), Tools.PipingBag.Painted);
        body.Part("Nozzle", Materials.Enamel, Tools.PipingBag.Plain!);
        body.Add(new BoxCollider { Center = new(0, 8, 0), Size = new(9.5f, 15, 8), IsTrigger = true });
        return tool.Add(new PipingTool
        {
            TouchYajiPos = tool.AddChild("TouchYajiPos", new(0, 9.5f * size, 3.5f * size)),
            _body = body,
            _hand = PlayerHand.AroundPipingBag(body),
        }).Object;
    }

    public static SceneObject Jug(LiquidLook batter)
    {
        var tool = new SceneObject("Jug").AsMover();
        var body = tool.AddChild("Body").AsMover();
        body.Part("Jug", Materials.Enamel, () => Shape.Lathe(40,
                (0, 0, 0, Sky), (3.4f, 0, 0.6f), (4, 7, 0.2f), (3.6f, 7, 0.2f, Enamel), (3.5f, 5.4f, 0, batter.Color), (0, 5.4f))
            .Deform(point => point.Y > 5
                ? point + new Vector3(1.6f * Maths.SmoothStep(2.8f, 4, point.X) * (point.Y - 5) / 2, 0, 0)
                : point)
            .Add(Shape.Sweep([new(-4.3f, 5.8f, 0), new(-6.4f, 5.4f, 0), new(-6.2f, 1.8f, 0), new(-3.2f, 1.4f, 0)], 0.6f)
                .Paint(Coral)).Move(-5, -6.4f, 0));
        body.Add(new BoxCollider { Center = new(-5.6f, -3.4f, 0), Size = new(12, 8, 8.5f), IsTrigger = true });
        var stream = LiquidStream.Build(tool, batter);
        (stream.Ground, stream.Radius) = (Ground, 0.45f);
        stream.Paint(Color.Hex(0xFFF2A0));      // in the batter's own colour its shaded strand is skin-coloured
        return tool.Add(new PipingTool
        {
            TouchYajiPos = tool.AddChild("TouchYajiPos", new(-5, -3, 4)),
            _body = body,
            _stream = stream,
        }).Object;
    }

    public void Squeeze(bool on) => _isSqueezed = on;

    public void Paint(Color filling) => qzModel_Material.SetColor_AllRendersEx(_body.Child(Filling), filling);

    protected override void OnUpdate()
    {
        _pressure = Maths.MoveTowards(_pressure, _isSqueezed ? 1 : 0, Time.Delta / SecondsToPress);
        if (_stream == null) SqueezeBag();
        else
        {
            _body.LocalAngles = new(0, 0, -52 * _pressure);
            _stream.Flow = _isSqueezed && _pressure == 1 ? 1 : 0;
        }
    }

    void SqueezeBag()
    {
        float pulse = 0.02f * _pressure * Maths.Sin(900 * Time.Now);
        float size = _body.LocalScale.Y;
        _body.LocalScale = new(size * (1 - 0.12f * _pressure + pulse), size, size);
        _hand!.Squeeze = 0.2f + 0.4f * _pressure;
    }
}
