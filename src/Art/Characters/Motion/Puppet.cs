namespace Kelu.Art;

/// <summary>
/// Moves a body. The animator beside it says which <see cref="Act"/> is on and for how long it has been; the puppet adds what
/// a clip cannot know: the springy way from wherever the body was, its breath, and the lag of things that dangle.
/// </summary>
public sealed class Puppet : Component
{
    const float BreathSeconds = 2.8f;
    const float BreathDepth = 0.012f;
    const float HeadLagSeconds = 0.15f;
    const float SwayStiffness = 190;
    const float SwayDamping = 9;
    const float LongestSwayStep = 1 / 30f;

    // A change of pose: gather, overshoot, land, hold.
    static readonly Curve<float> Way = new([0, (0.18f, -0.14f), (0.54f, 1.12f), (0.78f, 0.96f), 1], 1, Ease.InOutSine);
    static readonly Curve<float> Bounce = new([0, (0.18f, -0.1f), (0.46f, 0.06f), (0.78f, -0.06f), 0], 1, Ease.InOutSine);

    internal SceneObject Stance = null!;
    internal SceneObject Spine = null!;
    internal SceneObject Neck = null!;
    internal SceneObject RightLeg = null!;
    internal SceneObject LeftLeg = null!;
    internal Arm RightArm = null!;
    internal Arm LeftArm = null!;

    /// <summary>Keeps lowered arms clear of a big belly.</summary>
    internal bool IsStout;

    Act _act = Acts.Wait;
    Act? _shownAct;
    Animator? _animator;
    Posture _from;
    Posture _shown;
    float _seconds;
    float _breath;
    float _lean;
    float _swaySpeed;
    bool _cuts;

    internal static Animated<Act> Playing { get; } =
        Animated.Of<Puppet, Act>(puppet => puppet._act, (puppet, act) => puppet._act = act);

    /// <summary>The angle by which whatever dangles from the head hangs to the side.</summary>
    internal float Sway { get; private set; }

    /// <summary>
    /// The next act does not set out from the present pose: a loop is there at once, anything else starts from waiting.
    /// </summary>
    public void Cut() => _cuts = true;

    protected override void OnEnabled() => _shownAct = null;

    protected override void OnStarted()
    {
        _animator = Object.Get<Animator>();
        RightArm.FindCutlery(Bodies.SpoonName);
        LeftArm.FindCutlery(Bodies.ForkName);
    }

    protected override void OnLateUpdate()
    {
        var state = _animator?.State() ?? default;
        float seconds = state.NormalizedTime * state.Length;
        float elapsed = Time.Delta * (_animator?.Speed ?? 0);
        if (_act != _shownAct || seconds < _seconds || _cuts) Begin();
        _seconds = seconds;

        float change = seconds / _act.ChangeSeconds;
        float share = float.Lerp(Maths.SmoothStep(0, 0.7f, change), Way.At(change), _act.Verve);
        _shown = _from.Towards(PostureOf(_act, seconds), share);
        if (_act.Breathes) _breath += elapsed;
        Show(_shown.Body, 1 + _act.Verve * Bounce.At(change));
        Swing(_shown.Body, MathF.Min(elapsed, LongestSwayStep));
    }

    void Begin()
    {
        _from = _cuts || _shownAct is null ? PostureOf(_act.Loops ? _act : Acts.Wait, 0) : _shown;
        (_shownAct, _cuts) = (_act, false);
    }

    Posture PostureOf(Act act, float seconds)
    {
        var pose = act.PoseAt(seconds);
        return new(pose, ArmAngles.Of(Fitted(pose.Right)), ArmAngles.Of(Fitted(pose.Left)));
    }

    ArmPose Fitted(in ArmPose arm) => !IsStout ? arm
        : arm.Roll < -20 ? arm with { Raise = arm.Raise + 8, Swing = arm.Swing + 12, Elbow = arm.Elbow - 10 }
        : arm with { Stretch = MathF.Min(arm.Stretch, 1.15f) };

    void Show(in BodyPose pose, float bounce)
    {
        float height = pose.Height * bounce * (1 + BreathDepth * Acts.Wave(_breath, BreathSeconds));
        float width = 1 / MathF.Sqrt(height);
        Stance.LocalScale = new(width, height, width);
        Stance.LocalPosition = pose.Shift.WithY(MathF.Max(0, pose.Shift.Y));
        Spine.LocalAngles = InOurSpace(pose.Spine);
        Neck.LocalAngles = InOurSpace(pose.Neck) - new Vector3(1.2f * Acts.Wave(_breath - HeadLagSeconds, BreathSeconds), 0, 0);
        RightLeg.LocalAngles = new(pose.Stride, 0, pose.LegSpread);
        LeftLeg.LocalAngles = new(-pose.Stride, 0, pose.LegSpread);
        RightArm.Show(_shown.Right);
        LeftArm.Show(_shown.Left);
    }

    static Vector3 InOurSpace(Vector3 angles) => angles * new Vector3(1, -1, -1);

    // What dangles stays behind when the head leans or rises, and then springs after it.
    void Swing(in BodyPose pose, float seconds)
    {
        float lean = pose.Spine.Z + pose.Neck.Z + pose.Shift.Y + 60 * (Stance.LocalScale.Y - 1);
        Sway += lean - _lean;
        _lean = lean;
        _swaySpeed += ((pose.Droop - Sway) * SwayStiffness - _swaySpeed * SwayDamping) * seconds;
        Sway += _swaySpeed * seconds;
    }

    readonly record struct Posture(BodyPose Body, ArmAngles Right, ArmAngles Left)
    {
        public Posture Towards(in Posture other, float share) => new(
            other.Body with
            {
                Spine = Vector3.Lerp(Body.Spine, other.Body.Spine, share),
                Neck = Vector3.Lerp(Body.Neck, other.Body.Neck, share),
                Shift = Vector3.Lerp(Body.Shift, other.Body.Shift, share),
                Height = float.Lerp(Body.Height, other.Body.Height, share),
                LegSpread = Maths.Lerp(Body.LegSpread, other.Body.LegSpread, share),
                Stride = Maths.Lerp(Body.Stride, other.Body.Stride, share),
                Droop = float.Lerp(Body.Droop, other.Body.Droop, share),
            },
            Right.Towards(other.Right, share), Left.Towards(other.Left, share));
    }
}
