namespace Kelu.Game;

/// <summary>Waits for a player who was led out of the game, to a browser or to a service's own screen.</summary>
static class OutsidePage
{
    /// <summary>A page that hasn't taken the player away by then lies within the game, or has failed.</summary>
    const float SecondsToOpen = 2;

    static bool IsAway => Application.IsPaused || !Application.HasFocus;

    public static IEnumerator<Wait> WaitForReturn()
    {
        float start = Time.UnscaledNow;
        yield return Wait.Until(() => IsAway || Time.UnscaledNow > start + SecondsToOpen);
        yield return Wait.Until(static () => !IsAway);
    }
}
