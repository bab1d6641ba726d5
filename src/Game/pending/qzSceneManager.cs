/*
 * Starts scene loads in the background and decides, through the Held flag, whether a load is held
 * back.
 */
namespace Kelu.Game;

/// <summary>Stand-in: only what the loading facade asks for.</summary>
public static class qzSceneManager
{
    public static SceneLoad? LoadSceneAsync(string strSceneName) => Scenes.LoadInBackground(strSceneName, held: false);

    public static SceneLoad? LoadSceneAdditiveAsync(string strSceneName) => null;

    public static bool SetAllowSceneActivation(SceneLoad? clsAsync, bool bAllow)
    {
        // Held is the opposite of bAllow. A null handle, as LoadSceneAdditiveAsync returns, is
        // skipped.
        clsAsync?.Held = !bAllow;
        return true;
    }
}
