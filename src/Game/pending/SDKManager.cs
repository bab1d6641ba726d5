/*
 * Takes advert calls without showing anything, and answers false to those that pass a callback.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the publisher's adverts.</summary>
public static class SDKManager
{
    public static void OnShowMSG(SceneObject? area, string title) { }

    public static void OnHideMSG(SceneObject? area, string title) { }

    public static void HideMiniVideo() { }

    /// <summary>
    /// The callback runs before this method returns, so the caller's state must be ready first; a
    /// null callback is skipped.
    /// </summary>
    public static void ShowInterstitial(string position, Action<bool>? callback) => callback?.Invoke(false);

    public static void TJCustomEvent(string name) { }

    public static bool isGetCustomerSwitch;

    public static void ShowVideo(string position, Action<bool>? callback) => callback?.Invoke(false);

    public static void ShowBanner() { }

    public static void ShowMiniVideo(SceneObject area) { }
}
