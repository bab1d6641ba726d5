namespace Kelu.Engine;

/// <summary>
/// Plays a controller on its object and those below, after each frame's updates. A change of state can be read back at once,
/// also while it still fades. Disabled, the animator holds its place; when its object is switched off, it starts over.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>For a state that may be on any layer.</summary>
    public const int AnyLayer = -1;

    /// <summary>The value of a trigger that waits to be used.</summary>
    internal const int Triggered = int.MinValue;

    Dictionary<string, int>? _parameters;
    AnimatorLayer[]? _layers;
    Posing? _posing;
    [NotCopied] bool _isShown;

    public AnimationController? Controller
    {
        get;
        set
        {
            field = value;
            StartOver();
        }
    }

    /// <summary>1 is normal, 0 holds the pose, below 0 plays backwards.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it runs in real time, also while the game is paused.</summary>
    public bool Unscaled { get; set; }

    /// <summary>Whether clips may move and turn the animator's own object, or only what is below it.</summary>
    public bool MovesOwnObject { get; set; } = true;

    public int LayerCount => Layers.Length;

    AnimatorLayer[] Layers => _layers ??= [.. Controller?.Layers.Select(plan => new AnimatorLayer(plan)) ?? []];

    /// <summary>
    /// The number for a state's name, or for a layer's name, a dot and a state's name. It is the same in every run.
    /// </summary>
    public static int Hash(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    public string LayerName(int layer) => (uint)layer < Layers.Length ? Layers[layer].Plan.Name : "";

    public StateInfo State(int layer = 0) => (uint)layer < Layers.Length ? Layers[layer].Info : default;

    /// <param name="start">As a share of the state's length.</param>
    public void Play(string state, float fadeSeconds = 0, float start = 0, int layer = AnyLayer)
    {
        if (!TryPlay(Hash(state), fadeSeconds, start, layer)) Log.Warning($"{this} has no state {state} on layer {layer}.");
    }

    /// <summary>The same by <see cref="Hash"/>; 0 stands for the state that is playing.</summary>
    public void Play(int state, float fadeSeconds = 0, float start = 0, int layer = AnyLayer)
    {
        if (!TryPlay(state, fadeSeconds, start, layer)) Log.Warning($"{this} has no state {state} on layer {layer}.");
    }

    /// <summary>The first layer that has a state, or <see cref="AnyLayer"/>.</summary>
    public int LayerOf(int state)
    {
        for (int layer = 0; layer < Layers.Length; layer++)
            if (state == 0 || Layers[layer].Plan.Find(state) is not null) return layer;
        return AnyLayer;
    }

    /// <summary>It stays set until a transition has used it.</summary>
    public void SetTrigger(string trigger) => Set(trigger, Triggered);

    public void Set(string parameter, int value) => (_parameters ??= [])[parameter] = value;

    public void Set(string parameter, bool value) => Set(parameter, value ? 1 : 0);

    public int Parameter(string name) => _parameters?.GetValueOrDefault(name) ?? 0;

    /// <summary>Poses the model now, for those who can't wait for the end of the updates.</summary>
    public void Pose()
    {
        _isShown = true;
        _posing ??= new(Object);
        var (position, rotation) = (Object.LocalPosition, Object.LocalRotation);
        var layers = Layers;
        for (int i = 0; i < layers.Length; i++)
            if (layers[i].State is { } state) _posing.Sample(i, state.Clip, layers[i].ClipTime);
        _posing.Show(layers);
        if (!MovesOwnObject) (Object.LocalPosition, Object.LocalRotation) = (position, rotation);
    }

    internal void Advance()
    {
        float seconds = (Unscaled ? Time.UnscaledDelta : Time.Delta) * Speed;
        for (int i = 0; i < Layers.Length; i++)
        {
            FollowTransition(i);
            if (Layers[i].Advance(seconds)) _isShown = false;
        }
        PoseIfChanged();
    }

    internal void PoseIfChanged()
    {
        if (!_isShown) Pose();
    }

    protected override void OnEnabled()
    {
        _isShown = false;
        Object.World.Service<AnimationService>().Animators.Add(this);
    }

    protected override void OnDisabled()
    {
        Object.World.Service<AnimationService>().Animators.Remove(this);
        if (!Object.ActiveInTree) StartOver();
    }

    void StartOver()
    {
        _layers = null;
        _parameters?.Clear();
        _isShown = false;
    }

    bool TryPlay(int hash, float fadeSeconds, float start, int layer)
    {
        if (layer == AnyLayer) layer = LayerOf(hash);
        if ((uint)layer >= Layers.Length) return false;
        if ((hash == 0 ? Layers[layer].State : Layers[layer].Plan.Find(hash)) is not { } state) return false;
        Enter(layer, state, start, fadeSeconds);
        return true;
    }

    void Enter(int layer, AnimationState state, float start, float fadeSeconds)
    {
        _posing?.BeginFade(layer);
        Layers[layer].Enter(state, start, fadeSeconds);
        _isShown = false;
    }

    // This comes before the time moves on, so that the updates have had one frame in which to see that a state has ended.
    void FollowTransition(int index)
    {
        var layer = Layers[index];
        foreach (var way in layer.Plan.Transitions)
        {
            bool isTrigger = way.Value == Triggered;
            bool leadsFromHere = way.From is null ? isTrigger || way.To != layer.State : way.From == layer.State;
            if (!leadsFromHere || (way.Parameter is null ? layer.Passes < 1 : Parameter(way.Parameter) != way.Value)) continue;
            if (isTrigger) Set(way.Parameter!, 0);
            Enter(index, way.To, 0, way.FadeSeconds);
            return;
        }
    }
}
