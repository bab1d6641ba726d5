namespace Kelu.Engine;

/// <summary>
/// The states that an <see cref="Animator"/> can play, on numbered layers, and the ways from one to another.
/// A state is called like its clip; each layer starts in its first. The methods add to the layer that was begun last.
/// </summary>
public sealed class AnimationController : IShared
{
    public const string BaseLayer = "Base Layer";

    readonly List<Clip> _clips = [];

    public AnimationController(params ReadOnlySpan<Clip> clips) => Layer(BaseLayer, clips);

    /// <summary>The clips of all layers, in the order in which they were given.</summary>
    public IReadOnlyList<Clip> Clips => _clips;

    internal List<AnimationLayer> Layers { get; } = [];

    /// <summary>Begins a further layer, which plays at the same time and wins where both set the same value.</summary>
    public AnimationController Layer(string name, params ReadOnlySpan<Clip> clips)
    {
        Layers.Add(new(name));
        foreach (var clip in clips) State(clip.Name, clip);
        return this;
    }

    /// <summary>Adds a state with a name of its own.</summary>
    public AnimationController State(string name, Clip clip)
    {
        var layer = Layers[^1];
        if (layer.Find(Animator.Hash(name)) is not null) throw new ArgumentException($"Two states are called {name}.");
        layer.States.Add(new(name, Animator.Hash(name), Animator.Hash($"{layer.Name}.{name}"), clip));
        if (!_clips.Contains(clip)) _clips.Add(clip);
        return this;
    }

    /// <summary>When one state has played to its end, the other follows.</summary>
    public AnimationController Then(string from, string to, float fadeSeconds = 0) => Add(from, to, fadeSeconds, null, 0);

    /// <summary>A trigger leads to a state: from the given one, or from any.</summary>
    public AnimationController OnTrigger(string trigger, string to, string? from = null, float fadeSeconds = 0) =>
        Add(from, to, fadeSeconds, trigger, Animator.Triggered);

    /// <summary>A state is entered while a parameter has a value: from the given one, or from any other.</summary>
    public AnimationController When(string parameter, int value, string to, string? from = null, float fadeSeconds = 0) =>
        Add(from, to, fadeSeconds, parameter, value);

    public AnimationController When(string parameter, bool value, string to, string? from = null, float fadeSeconds = 0) =>
        When(parameter, value ? 1 : 0, to, from, fadeSeconds);

    AnimationController Add(string? from, string to, float fadeSeconds, string? parameter, int value)
    {
        Layers[^1].Transitions.Add(new(from is null ? null : Named(from), Named(to), fadeSeconds, parameter, value));
        return this;
    }

    AnimationState Named(string name) =>
        Layers[^1].Find(Animator.Hash(name)) ?? throw new ArgumentException($"The layer has no state called {name}.");
}
