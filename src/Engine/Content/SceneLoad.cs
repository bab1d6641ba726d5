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

    public float Progress { get; internal set; }

    public bool IsDone => Progress >= 1;
}
