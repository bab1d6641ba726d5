/*
 * Passes scene requests on to the engine's Scenes and clears the open scenes' root objects when a
 * full change begins. Background loads hand back a SceneLoad, which callers can hold, release and
 * poll; a null one is accepted and counts as finished.
 */
namespace Kelu.Game;

/// <summary>Loads, activates and tears down scenes.</summary>
public static class qzSceneManager
{
    /// <summary>These outlast the teardown; the clearing step of a full change ends those that it wants to.</summary>
    static readonly string[] SparedNames =
        [_MainSystem.ObjectName, "_KeluKitchenPrefab", "Prefab_KeluControl", qzModel_Camera.MainRigName];

    /// <summary>
    /// Matched anywhere in a root's name, unlike the whole names above; case matters.
    /// </summary>
    static readonly string[] SparedNameParts = ["MENU_GameSelect_", "PlayGames_"];

    public static void LoadScene(string strSceneName) => Scenes.Load(strSceneName);

    public static SceneLoad? LoadSceneAsync(string strSceneName) => Scenes.LoadInBackground(strSceneName, held: false);

    public static void LoadSceneAdditive(string strSceneName) => Scenes.Load(strSceneName, additive: true);

    public static SceneLoad? LoadSceneAdditiveAsync(string strSceneName) =>
        Scenes.LoadInBackground(strSceneName, held: false, additive: true);

    public static void UnloadScene(string strSceneName) => Scenes.Unload(strSceneName);

    public static void UnloadSceneAsync(string strSceneName) => Scenes.Unload(strSceneName);

    /// <summary>
    /// The result is true even when there is no load to act on.
    /// </summary>
    public static bool SetAllowSceneActivation(SceneLoad? clsAsync, bool bAllow)
    {
        clsAsync?.Held = !bAllow;
        return true;
    }

    /// <summary>
    /// Without a load there is nothing to wait for, so a caller polling this doesn't hang.
    /// </summary>
    public static bool IsLoadSceneAsync_End(SceneLoad? clsAsync) => clsAsync?.IsDone ?? true;

    public static string GetActiveSceneName() => Scenes.Current;

    public static bool IsActiveSceneName(string strSceneName) => Scenes.Current == strSceneName;

    public static int GetSceneCount() => Scenes.AllOpen.Count;

    public static int GetSceneCountInBuildSettings() => World.Current.Settings.Catalogue.SceneNames.Count();

    /// <summary>Destroys what belongs to the open scenes, at the start of a full change.</summary>
    public static void DestroyScene()
    {
        foreach (var root in Scenes.Roots)
        {
            // One match is enough: the object's own flag, a whole name or a part of one.
            bool spared = root.KeptAcrossScenes || SparedNames.Contains(root.Name)
                || qzSystem.IsString_Array(SparedNameParts, root.Name);
            // Inactive roots survive as well, whatever their name.
            if (root.Active && !spared) root.Destroy();
        }
    }
}
