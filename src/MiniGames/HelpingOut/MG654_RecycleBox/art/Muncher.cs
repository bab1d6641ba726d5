/*
 * Builds a bin as a living figure and moves its lid and its food. Build gives a LivingModel its
 * feet, barrel and arms and hangs the lid on its Gaze object. LidAngle is the angle at which the
 * lid rests. Munch sets _chewing and _swallowing to 0, and OnUpdate runs them up to 1, which means
 * idle: the one swings the lid and back, the other lowers the food and then destroys it.
 */
using static Kelu.MiniGames.MG654.DUST_TYPE;

namespace Kelu.MiniGames.MG654;

/// <summary>
/// A hungry bin with a face. Its lid shows on both sides what it eats, and the three differ in shape as well as in colour.
/// </summary>
sealed class Muncher : Component
{
    const float Size = 2.8f, Radius = 5.2f, Height = 8.4f, LidRadius = 5.7f, Rim = 0.42f;
    /// <summary>
    /// Chews has to be a whole number, or the lid would not be back at rest when _chewing reaches
    /// 1.
    /// </summary>
    const float ChewSeconds = 0.24f, ChewAngle = 34, Chews = 1, SwallowSeconds = 0.16f, SwallowDepth = 14;

    LivingModel _figure = null!;
    SceneObject _lid = null!;
    SceneObject? _food;
    Vector3 _foodFrom;
    float _chewing = 1, _swallowing = 1;

    /// <summary>In degrees about x; 360 is shut.</summary>
    public float LidAngle
    {
        get;
        // The initialiser writes the backing field directly and does not come through here, so it
        // doesn't matter that _lid is still null then.
        set
        {
            field = value;
            _lid.LocalAngles = new(value, 0, 0);
        }
    } = 360;

    public static Muncher Build(SceneObject parent, DUST_TYPE type)
    {
        var figure = LivingModel.Build(parent, $"{type} bin", new()
        {
            Body = Meshes.Of(type, static type => Feet(Litter.ColorOf(type))),
            Head = Meshes.Of(type, Barrel),
            Arm = type switch { CAN => Arm, BOTTLE => BlueArm, _ => GreenArm },
            Neck = new(0, 0.7f, 0),
            Shoulder = new(Radius - 0.3f, 3.9f, 0.6f),
            Eye = new(1.9f, 4.3f, Radius - 0.5f),
            EyeSize = 0.78f,
            Mouth = new(0, 2, Radius - 0.35f),
        });
        figure.HoldsStill = true;
        figure.Object.Scaled(Size);
        // The hinge is at the back of the rim. Cover is moved forward by the same Radius, so the
        // two have to change together.
        var lid = figure.Object.Descendant("Gaze")!.AddChild("Lid", new(0, Height, -Radius));
        lid.Part("Cover", Materials.Enamel, Meshes.Of(type, Cover));
        // Turned by 90 this sign faces down, and is seen when the lid stands open; the next one
        // faces up. Both are pressed flat to 0.06 of their depth.
        Litter.Build(lid, type).At(0, -0.05f, LidRadius - 3.2f).Turned(90, 0, 0).Scaled(0.4f, 0.4f, 0.06f);
        Litter.Build(lid, type).At(0, 1.85f, LidRadius + 2.6f).Turned(-90, 0, 0).Scaled(0.34f, 0.34f, 0.06f);
        return figure.Object.Add(new Muncher { _figure = figure, _lid = lid });
    }

    /// <summary>Lets something slip into the barrel, and chews.</summary>
    public void Munch(SceneObject food)
    {
        // Only one piece is kept track of, so one that is still going down has to be removed
        // before the next takes its place.
        if (_food != null) _food.Destroy();
        // Comes before LocalPosition is read, which is relative to the parent. It also takes the
        // model away from the piece that brought it, which the game destroys next.
        food.SetParent(Object);
        (_food, _foodFrom, _swallowing, _chewing) = (food, food.LocalPosition, 0, 0);
        SoundManager.playSEone(SE.SE_GOCHISOU_EAT);
        _figure.Do(Gesture.Munch, Mood.Laughing, ChewSeconds);
    }

    public void Burp() => _figure.Do(Gesture.Startle, Mood.Surprised, seconds: 0.7f);

    public void Refuse() => _figure.Do(Gesture.Refuse, Mood.Grumpy, seconds: 1.5f);

    protected override void OnUpdate()
    {
        if (_chewing < 1)
        {
            _chewing = MathF.Min(_chewing + Time.Delta / ChewSeconds, 1);
            // Turns the lid without touching LidAngle. From 240 it swings to 274 half way, towards
            // shut, and ends at 240 again, as the sine is then 0.
            _lid.LocalAngles = new(LidAngle + ChewAngle * MathF.Abs(Maths.Sin(180 * Chews * _chewing)), 0, 0);
        }
        if (_food == null) return;
        _swallowing = MathF.Min(_swallowing + Time.Delta / SwallowSeconds, 1);
        // The food is inside the scaled figure, so the depth is divided by Size: 14 / 2.8 = 5 of
        // its units.
        _food.LocalPosition = _foodFrom - new Vector3(0, SwallowDepth / Size * _swallowing, 0);
        if (_swallowing < 1) return;
        _food.Destroy();
        _food = null;
    }

    static Shape Feet(Color color) => Shape.Ball(1.5f, 0.9f, 2).Paint(color.Darker(0.25f)).Move(2.3f, 0.8f, 1.6f).AndMirrored();

    /// <summary>Open at the top.</summary>
    static Shape Barrel(DUST_TYPE type)
    {
        var color = Litter.ColorOf(type);
        var inside = color.Darker(0.55f);
        float foot = type == BOTTLE ? 0.74f : 0.9f;
        // The profile runs up the outside, over the rim and down the inside to a floor at 1.6.
        var barrel = Shape.Lathe(32, (0, 0, 0, color), (foot * Radius, 0, 0.9f), (Radius, Height, 0.2f),
            (Radius - Rim, Height, 0.2f, inside), (foot * Radius - Rim, 1.6f, 0.4f), (0, 1.6f));
        barrel.Add(Shape.Torus(Radius - 0.1f, 0.42f).Paint(color.Lighter(0.35f)).Move(0, Height, 0));
        // The hoops follow the slanting wall: radius 4.8 at height 0.9, and 5.12 at 7.3.
        if (type == CAN)
            barrel.Add(Shape.Many(2, i => Shape.Torus(foot * Radius + 0.12f + 0.32f * i, 0.22f).Move(0, 0.9f + 6.4f * i, 0))
                .Paint(color.Darker(0.1f)));
        return Formed(type, barrel);
    }

    static Shape Cover(DUST_TYPE type)
    {
        var color = Litter.ColorOf(type);
        var ground = type == PAPER ? color.Lighter(0.6f) : Palette.Enamel;
        // Formed squares the disc while it is still centred on its axis; the handle is added
        // afterwards and stays round.
        return Formed(type, Shape.Lathe(32, (0, -0.05f, 0, ground), (LidRadius - 0.9f, -0.05f),
                (LidRadius - 0.8f, -0.1f, 0, color), (LidRadius, -0.1f, 0.2f), (LidRadius, 0.7f, 0.5f), (0, 1.5f)))
            .Add(Shape.Capsule(new(-1.3f, 0, 0), new(1.3f, 0, 0), 0.55f).Paint(color.Lighter(0.35f))
                .Move(0, 0.5f, LidRadius + 0.2f))
            .Move(0, 0.35f, Radius);
    }

    /// <summary>Paper goes into a square one.</summary>
    static Shape Formed(DUST_TYPE type, Shape round) => type == PAPER
        ? round.Deform(static point => Shape.Squared(point) * new Vector3(0.93f, 1, 0.93f))
        : round;

    /// <summary>
    /// The figure takes an arm builder without arguments, so each kind needs a method of its own to
    /// pass its type on.
    /// </summary>
    static Shape Arm() => ArmIn(CAN);

    static Shape BlueArm() => ArmIn(BOTTLE);

    static Shape GreenArm() => ArmIn(PAPER);

    static Shape ArmIn(DUST_TYPE type) => Shape.Capsule(Vector3.Zero, new(1.5f, -1.9f, 1), 0.6f, 0.7f)
        .Add(Shape.Ball(0.95f).Move(1.7f, -2.3f, 1.2f)).Paint(Litter.ColorOf(type).Darker(0.12f));
}
