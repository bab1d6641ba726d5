namespace Kelu.Game;

/// <summary>
/// The back key belongs to the newest board, and where there is none to the screen: to whoever began to ask for it last. Who is
/// there but can't answer yet asks all the same, and the press is lost.
/// </summary>
public static class BackKey
{
    /// <summary>Those who ask in every frame, the newest last.</summary>
    static readonly List<Component> s_listeners = [];

    static readonly HashSet<Component> s_asked = [];

    static long s_frame = -1;
    static Component? s_struckFor;

    /// <summary>Whether the key was struck in this frame, and is for this listener.</summary>
    public static bool IsFor(Component listener)
    {
        if (s_frame != Time.Frame) BeginFrame();
        if (s_asked.Add(listener) && !s_listeners.Contains(listener)) s_listeners.Add(listener);
        return ReferenceEquals(s_struckFor, listener);
    }

    static void BeginFrame()
    {
        s_frame = Time.Frame;
        s_listeners.RemoveAll(static listener => !s_asked.Contains(listener));
        s_asked.Clear();
        s_struckFor = Input.WasReleased(Key.Back) && !Keyboard.HasBackKey ? s_listeners.LastOrDefault() : null;
    }
}
