namespace Kelu.Engine;

/// <summary>
/// A scene on its way. It is ready one frame after it was asked for, and takes over at the start of a later one.
/// </summary>
public sealed class SceneLoad : IShared
{
    public const float ReadyProgress = 0.9f;

    internal SceneLoad(string name, bool held, bool additive)
    {
        Name = name;
        Additive = additive;
        Held = held;
    }

    public string Name { get; }

    /// <summary>Whether it joins the open scenes instead of replacing them.</summary>
    public bool Additive { get; }

    /// <summary>While this is set, the load waits at <see cref="ReadyProgress"/> and the old scene goes on.</summary>
    public bool Held { get; set; }

    /// <summary>Whether a scene that can't be built is reported by <see cref="HasFailed"/>, instead of ending the run.</summary>
    public bool MayFail { get; set; }

    /// <summary>The old scene is gone and nothing has taken its place.</summary>
    public bool HasFailed { get; internal set; }

    public float Progress { get; internal set; }

    public bool IsDone => Progress >= 1;
}
