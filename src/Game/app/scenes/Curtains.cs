namespace Kelu.Game;

/// <summary>What a screen waits for as it comes and goes.</summary>
static class Curtains
{
    public static bool HasFadedIn => _MainSystem.qzGetFadeTask() is var curtain
        && (curtain == null || curtain.Get_FadeStatus() == SCENE_WHITE_FADE_STATUS.END);

    public static bool IsOpen => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN;

    public static bool IsClosed => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE;

    /// <summary>A routine's wait while the screen is unveiled, as soon as the last scene has faded away.</summary>
    public static Wait Open()
    {
        bool isAsked = false;
        return Wait.Until(() =>
        {
            if (isAsked) return IsOpen;
            if (HasFadedIn)
            {
                _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
                isAsked = true;
            }
            return false;
        });
    }

    public static Wait OpenAtOnce()
    {
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
        return Wait.Until(static () => IsOpen);
    }

    public static Wait Close()
    {
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        return Wait.Until(static () => IsClosed);
    }
}
