namespace Kelu.Game;

/// <summary>How far an advert has loaded.</summary>
public enum eAdLoadState { NONE, LOADING, DONE, ERROR }

/// <summary>How the showing of an advert stands: DONE with its reward, CLOSE without.</summary>
public enum eAdState { NONE, RUNNING, DONE, CLOSE }

/// <summary>The advert manager, answering as it does without an advert service.</summary>
public static class qzAdManager
{
    public static bool IsAbleToShow(eAdType type) => false;
    public static eAdLoadState GetLoadState(eAdType type) => eAdLoadState.NONE;

    public static void Init(SceneObject? objOya) { }

    public static void SoundON() { }

    public static void Show(eAdType type) { }

    public static eAdState GetAdState(eAdType type) => eAdState.NONE;
}
