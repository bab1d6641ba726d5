namespace Kelu.Game;

/// <summary>
/// The back key belongs to the newest board: to the one that began to ask for it last. What leads out of the screen gets it only
/// where no board asks. Who is there but can't answer yet asks all the same, and the press is lost.
/// </summary>
public static class BackKey
{
    /// <summary>Those who ask in every frame, the newest last.</summary>
    static readonly List<Component> s_boards = [], s_waysOut = [];

    static readonly HashSet<Component> s_asked = [];

    static long s_frame = -1;
    static Component? s_struckFor;

    /// <summary>Whether the key was struck in this frame, and is for this board.</summary>
    public static bool IsFor(Component board) => IsFor(board, s_boards);

    /// <summary>Whether the key was struck in this frame, and no board wants it.</summary>
    public static bool IsLeftTo(Component wayOut) => IsFor(wayOut, s_waysOut);

    static bool IsFor(Component listener, List<Component> rank)
    {
        if (s_frame != Time.Frame) BeginFrame();
        if (s_asked.Add(listener) && !rank.Contains(listener)) rank.Add(listener);
        return ReferenceEquals(s_struckFor, listener);
    }

    static void BeginFrame()
    {
        s_frame = Time.Frame;
        s_boards.RemoveAll(static listener => !s_asked.Contains(listener));
        s_waysOut.RemoveAll(static listener => !s_asked.Contains(listener));
        s_asked.Clear();
        s_struckFor = Input.WasReleased(Key.Back) && !Keyboard.HasBackKey
            ? (s_boards.Count > 0 ? s_boards : s_waysOut).LastOrDefault()
            : null;
    }
}
