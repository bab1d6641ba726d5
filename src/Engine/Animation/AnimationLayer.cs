namespace Kelu.Engine;

internal sealed record AnimationState(string Name, int NameHash, int PathHash, Clip Clip) : IShared;

/// <param name="From">None for any state.</param>
/// <param name="Parameter">None for a transition at the end of the state.</param>
internal sealed record Transition(AnimationState? From, AnimationState To, float FadeSeconds, string? Parameter, int Value);

/// <summary>One layer of a controller, as it is shared by all animators.</summary>
internal sealed record AnimationLayer(string Name) : IShared
{
    public List<AnimationState> States { get; } = [];

    public List<Transition> Transitions { get; } = [];

    public AnimationState? Find(int hash)
    {
        foreach (var state in States)
            if (state.PathHash == hash || state.NameHash == hash) return state;
        return null;
    }
}
