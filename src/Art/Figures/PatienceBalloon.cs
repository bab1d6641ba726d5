using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>How a customer or a guest bears the wait.</summary>
public enum Patience { Calm, Uneasy, Angry }

/// <summary>
/// The balloon that shows what a customer wants. It breathes, ever faster the more impatient they get, turns yellow and
/// red, and throws marks of anger. Its place is free to move, and the order goes into its <see cref="Content"/>.
/// </summary>
public sealed class PatienceBalloon : Component
{
    const float TailLength = 22, MarkSize = 34, MarkSeconds = 0.5f, MarkSpeed = 180;

    /// <summary>From the smallest to the largest, in seconds.</summary>
    static readonly float[] HalfBreaths = [20 / 60f, 15 / 60f, 10 / 60f];

    static readonly float[] MarksASecond = [0, 60 / 45f, 2 * 60 / 40f];

    static readonly (Color Top, Color Bottom, Color Lip)[] Colors =
    [
        (Color.White, Palette.Rgb(0xFFF8F0), Palette.Rgb(0xDCCDEB)),
        (Palette.Rgb(0xFFF3A8), Palette.Rgb(0xFFE67A), Palette.Rgb(0xE8B04A)),
        (Palette.Rgb(0xFFB3A6), Palette.Rgb(0xFF8E86), Palette.Rgb(0xD9506A)),
    ];

    SceneObject _body = null!;
    SpriteRenderer _skin = null!;
    Sprite[] _skins = [];
    ParticleEmitter _anger = null!;
    float _breath, _swell, _growth;

    public SceneObject Content { get; private set; } = null!;

    public Patience Patience
    {
        get;
        set
        {
            field = value;
            _skin.Sprite = _skins[(int)value];
            _anger.Rate = MarksASecond[(int)value];
            _anger.Object.Active = value != Patience.Calm;
        }
    }

    /// <param name="y">The middle of the balloon, whose tail ends below it.</param>
    /// <param name="swell">How much it grows and shrinks with each breath.</param>
    /// <param name="growth">How much larger it gets at each step of impatience.</param>
    public static PatienceBalloon Build(
        SceneObject parent, float width, float height, float y, float swell = 0.1f, float growth = 0)
    {
        var root = Ui.Group(parent, "Balloon");
        var body = Ui.Group(root, "Body");
        Sprite[] skins = [.. Enum.GetValues<Patience>().Select(patience => Skin(width, height, patience))];
        // Its shape lies in the plane of the picture.
        var anger = Ui.Group(root, "Anger", y: y, z: -6).Turned(90, 0, 0).Add(new ParticleEmitter
        {
            Sprites = [AngerMark],
            Shape = EmitterShape.Circle(width / 5),
            Speed = MarkSpeed,
            Lifetime = MarkSeconds,
            Size = MarkSize,
            AlphaOverLife = [0, 1, 1, 0],
            SizeOverLife = [0.5f, 1, 1],
        });
        anger.Object.Hidden();
        return root.Add(new PatienceBalloon
        {
            _swell = swell,
            _growth = growth,
            _body = body,
            _skins = skins,
            _skin = Ui.Image(body, skins[0], y: y),
            _anger = anger,
            Content = Ui.Group(body, "Content", z: -1),
        });
    }

    public void Hide() => _body.Active = _anger.Object.Active = false;

    protected override void OnUpdate()
    {
        _breath += Time.Delta / HalfBreaths[(int)Patience];
        float size = 1 + _growth * (int)Patience + _swell * Maths.Sin(180 * _breath);
        _body.LocalScale = new(size, size, 1);
    }

    /// <summary>As comics have it on a temple.</summary>
    static Sprite AngerMark => Painter.Sprite("Anger", 60, 60, p =>
    {
        Figure[] veins = [.. ((string[])["M-5 -20 Q-4 -5 -20 -4", "M5 -20 Q4 -5 20 -4", "M-5 20 Q-4 5 -20 4", "M5 20 Q4 5 20 4"])
            .Select(Curve)];
        foreach (var vein in veins) p.Pen(vein, Color.White, 13);
        foreach (var vein in veins) p.Pen(vein, Palette.Cherry, 7);
    });

    static Sprite Skin(float width, float height, Patience patience) =>
        Painter.Sprite("Balloon", width + 40, height + 2 * TailLength + 40, p =>
        {
            var (top, bottom, lip) = Colors[(int)patience];
            float foot = -height / 2;
            var shape = Box(width, height, 0.42f * MathF.Min(width, height))
                + Polygon((-15, foot + 12), (0, foot - TailLength), (15, foot + 12)).Grown(2);
            p.Shadow(shape, drop: 6, blur: 6, strength: 0.3f).Lip(shape, lip, 4).Fill(shape, (top, bottom));
        }, (width, height, patience));
}
