namespace Kelu.Engine;

/// <summary>
/// A movement, written as a chain of tracks:
/// <c>Clip.Once("Chop", 0.5f).MoveY("Knife", 0, (0.3f, 8), (0.4f, 0, Ease.InQuad)).TurnZ("Knife", 0, -20, 0)</c>.
/// A track names a part (see <see cref="Posing"/>) and lists keys (see <see cref="CurveKey{T}"/>), in seconds.
/// Moves, turns and scales count from the way the part was built, and add up.
/// </summary>
public sealed class Clip : IShared
{
    readonly List<Action<Posing, float>> _tracks = [];
    readonly Ease _ease;

    Clip(string name, float length, bool loops, Ease ease)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(length);
        Name = name;
        Length = length;
        Loops = loops;
        _ease = ease;
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public bool Loops { get; }

    /// <summary>A clip that stays at its end. Without tracks it shows the model as it was built.</summary>
    /// <param name="ease">Leads to the keys that name no curve of their own.</param>
    public static Clip Once(string name, float seconds = 1, Ease ease = Ease.InOutSine) => new(name, seconds, false, ease);

    public static Clip Loop(string name, float seconds, Ease ease = Ease.InOutSine) => new(name, seconds, true, ease);

    /// <summary>
    /// A track that is a function of the time in seconds: <c>.Computed((pose, t) => pose.Turn("Arm", ...))</c>.
    /// </summary>
    public Clip Computed(Action<Posing, float> track)
    {
        _tracks.Add(track);
        return this;
    }

    /// <summary>The same movement from its end to its start.</summary>
    public Clip Reversed(string name) =>
        new Clip(name, Length, Loops, _ease).Computed((pose, time) => Sample(pose, Length - time));

    public Clip Move(string part, params ReadOnlySpan<CurveKey<Vector3>> offsets) =>
        Track(offsets, (pose, v) => pose.Move(part, v));

    public Clip MoveX(string part, params ReadOnlySpan<CurveKey<float>> x) =>
        Track(x, (pose, v) => pose.Move(part, new(v, 0, 0)));

    public Clip MoveY(string part, params ReadOnlySpan<CurveKey<float>> y) =>
        Track(y, (pose, v) => pose.Move(part, new(0, v, 0)));

    public Clip MoveZ(string part, params ReadOnlySpan<CurveKey<float>> z) =>
        Track(z, (pose, v) => pose.Move(part, new(0, 0, v)));

    /// <summary>Euler angles about the part's own axes; they may go past a whole turn.</summary>
    public Clip Turn(string part, params ReadOnlySpan<CurveKey<Vector3>> angles) =>
        Track(angles, (pose, v) => pose.Turn(part, v));

    public Clip TurnX(string part, params ReadOnlySpan<CurveKey<float>> x) => Track(x, (pose, v) => pose.Turn(part, v, 0, 0));

    public Clip TurnY(string part, params ReadOnlySpan<CurveKey<float>> y) => Track(y, (pose, v) => pose.Turn(part, 0, v, 0));

    public Clip TurnZ(string part, params ReadOnlySpan<CurveKey<float>> z) => Track(z, (pose, v) => pose.Turn(part, 0, 0, v));

    /// <summary>Turns by so much over the whole clip, at an even pace.</summary>
    public Clip Spin(string part, Vector3 angles) => Turn(part, Vector3.Zero, (Length, angles, Ease.Linear));

    public Clip Scale(string part, params ReadOnlySpan<CurveKey<float>> factors) =>
        Track(factors, (pose, v) => pose.Scale(part, new(v)));

    public Clip Stretch(string part, params ReadOnlySpan<CurveKey<Vector3>> factors) =>
        Track(factors, (pose, v) => pose.Scale(part, v));

    /// <summary>Factors of the height; the width makes up for it, as with dough.</summary>
    public Clip Squash(string part, params ReadOnlySpan<CurveKey<float>> heights) =>
        Track(heights, (pose, v) => pose.Squash(part, v));

    /// <summary>The colour of the part's own material.</summary>
    public Clip Color(string part, params ReadOnlySpan<CurveKey<Color>> colors) => Set(part, Animated.Color, colors);

    /// <summary>The alpha of the part's own material.</summary>
    public Clip Fade(string part, params ReadOnlySpan<CurveKey<float>> alphas) => Track(alphas, (pose, v) => pose.Fade(part, v));

    /// <summary>Switches the part on and off.</summary>
    public Clip Show(string part, params ReadOnlySpan<CurveKey<bool>> active) => Set(part, Animated.Active, active);

    /// <summary>The pictures of the part's sprite renderer, as in a flip book.</summary>
    public Clip Sprites(string part, params ReadOnlySpan<CurveKey<Sprite?>> sprites) => Set(part, Animated.Sprite, sprites);

    /// <summary>Any other value, such as a field of a component: see <see cref="Animated.Of"/>.</summary>
    public Clip Set<T>(string part, Animated<T> property, params ReadOnlySpan<CurveKey<T>> values) =>
        Track(values, (pose, v) => pose.Value(part, property) = v);

    internal void Sample(Posing pose, float time)
    {
        foreach (var track in _tracks) track(pose, time);
    }

    Clip Track<T>(ReadOnlySpan<CurveKey<T>> keys, Action<Posing, T> apply)
    {
        var curve = new Curve<T>(keys, Length, _ease);
        return Computed((pose, time) => apply(pose, curve.At(time)));
    }
}
