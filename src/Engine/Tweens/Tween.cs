namespace Kelu.Engine;

/// <summary>What a tween does when it has arrived.</summary>
public enum TweenLoop { None, Restart, PingPong }

/// <summary>
/// One change over time, started by a static method and refined in a chain:
/// <c>Tween.ScaleTo(lid, Vector3.One, 0.3f, Ease.OutBack).After(1).Then(Open)</c>. It takes its start value when its delay
/// is over, moves on after each frame's updates, waits while its object is inactive and ends with it. Copies of the object
/// don't get it.
/// </summary>
public sealed partial class Tween : IShared
{
    readonly Course _course;
    readonly Ease _ease;
    bool _hasBegun;
    float _seconds;
    float? _speed;
    float _delay;
    float _elapsed;
    bool _backwards;
    TweenLoop _loop;
    Action? _completed;

    Tween(SceneObject owner, float seconds, Ease ease, Course course)
    {
        Object = owner;
        _seconds = seconds;
        _ease = ease;
        _course = course;
        Service.Tweens.Add(this);
    }

    public SceneObject Object { get; }

    public string? Name { get; private set; }

    public bool IsPaused { get; set; }

    /// <summary>Whether it has arrived, was stopped or lost its object.</summary>
    public bool IsOver { get => field || Object.IsDestroyed; private set; }

    static TweenService Service => World.Current.Service<TweenService>();

    /// <summary>Gives it a name by which it can be stopped.</summary>
    public Tween Named(string name) => With(Name = name);

    public Tween After(float delaySeconds) => With(_delay = delaySeconds);

    /// <summary>Repeats it until it is stopped.</summary>
    public Tween Looping(TweenLoop loop = TweenLoop.Restart) => With(_loop = loop);

    /// <summary>In place of the given time, it takes its distance (units or degrees) divided by this speed.</summary>
    public Tween AtSpeed(float perSecond) => With(_speed = perSecond);

    /// <summary>Called on arrival, in a loop after each pass, but not when it is stopped.</summary>
    public Tween Then(Action completed) => With(_completed += completed);

    /// <summary>Ends it where it is.</summary>
    public void Stop() => IsOver = true;

    /// <summary>Stops the tweens of an object: all, or those of one name.</summary>
    public static void Stop(SceneObject owner, string? name = null)
    {
        foreach (var tween in Service.Tweens)
            if (tween.Object == owner && (name is null || tween.Name == name)) tween.Stop();
    }

    /// <summary>Stops the tweens of a name on all objects.</summary>
    public static void Stop(string name)
    {
        foreach (var tween in Service.Tweens)
            if (tween.Name == name) tween.Stop();
    }

    /// <summary>Holds or resumes the tweens that an object has now.</summary>
    public static void Pause(SceneObject owner, bool paused = true)
    {
        foreach (var tween in Service.Tweens)
            if (tween.Object == owner) tween.IsPaused = paused;
    }

    /// <summary>How many tweens of an object are not over yet.</summary>
    public static int Count(SceneObject owner)
    {
        int count = 0;
        foreach (var tween in Service.Tweens)
            if (tween.Object == owner && !tween.IsOver) count++;
        return count;
    }

    internal void Advance()
    {
        float delta = Time.Delta;
        if (IsOver || IsPaused || !Object.ActiveInTree || delta == 0) return;
        _elapsed += delta;
        if (!_hasBegun && !Begin()) return;

        bool arrived = _elapsed >= _seconds - Clock.Tolerance;
        float share = arrived ? 1 : _elapsed / _seconds;
        _course.Show(_backwards ? _ease.At(1) - _ease.At(share) : _ease.At(share));
        if (!arrived || IsOver) return;

        _elapsed = _seconds > 0 ? Math.Max(_elapsed - _seconds, 0) % _seconds : 0;
        _backwards = _loop == TweenLoop.PingPong && !_backwards;
        IsOver = _loop == TweenLoop.None;
        _completed?.Invoke();
    }

    bool Begin()
    {
        if (_elapsed < _delay) return false;
        _elapsed -= _delay;
        _course.Begin();
        _hasBegun = true;
        if (_speed is { } speed) _seconds = speed > 0 ? _course.Distance / speed : float.MaxValue;
        return true;
    }

    Tween With<T>(T _) => this;
}
