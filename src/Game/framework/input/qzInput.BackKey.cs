namespace Kelu.Game;

// The back key while nobody listens to it. A board that is still springing in hears it as soon as it is ready, so that the key is
// always one step back. Only a screen that has no use for it at all lets it leave the game.
public sealed partial class qzInput
{
    const float SecondsToWaitForABoard = 1.2f, SecondsToSettle = 3;

    static string? s_screen;
    static float s_screenSince = float.NegativeInfinity, s_earlyBackKeyUntil = float.NegativeInfinity;
    static long s_backKeyGivenIn = -1;
    static bool s_hasListened;

    /// <summary>Whether the back key asks to leave the game. The main object calls it once in every frame.</summary>
    internal static bool FollowBackKey()
    {
        if (Scenes.Current != s_screen)
        {
            if (s_screen != null) s_screenSince = Time.UnscaledNow;
            (s_screen, s_hasListened) = (Scenes.Current, false);
        }
        // Whoever presses twice on the way to the next screen doesn't mean to quit.
        if (!Curtains.IsOpen || !Input.Touches.IsEmpty) s_earlyBackKeyUntil = float.NegativeInfinity;
        if (!Input.WasReleased(Key.Back) || Keyboard.HasBackKey || IsBackKeyWatched || !Curtains.IsOpen) return false;
        if (!s_hasListened && Time.UnscaledNow - s_screenSince > SecondsToSettle) return true;
        s_earlyBackKeyUntil = Time.UnscaledNow + SecondsToWaitForABoard;
        return false;
    }

    /// <summary>Hands an early press to all who ask in one frame.</summary>
    static bool TakeEarlyBackKey()
    {
        if (Time.UnscaledNow < s_earlyBackKeyUntil)
            (s_earlyBackKeyUntil, s_backKeyGivenIn) = (float.NegativeInfinity, Time.Frame);
        return s_backKeyGivenIn == Time.Frame;
    }
}
