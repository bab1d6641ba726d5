namespace Kelu.Game;

/// <summary>Starts a run: as a player does, or straight in the scene that a developer or a test wants to see.</summary>
public static partial class Launch
{
    const string GalleryPrefix = "Gallery_";

    /// <summary>Brings up all that the boot would, without its waits and without leaving the open scene.</summary>
    public static void StartServices()
    {
        if (_MainSystem.isLoad) return;
        BootScene.AddMainObject();
        qzFirstScene.FinishStartUp();
    }

    /// <summary>Opens a scene by name, with the state that it expects.</summary>
    public static void Open(string scene = BootScene.Name, PlayChoice? choice = null)
    {
        // What a developer tries out may change the save, so the way back is kept.
        if (scene != BootScene.Name && Preferences.KeepCopy("test") is { } copy)
            Log.Info($"The save as it was is kept in {copy}.");
        LeaveWhatRuns();
        Prepare(scene, choice);
        Scenes.Open(scene);
    }

    /// <summary>Gives the run the state that a scene expects. The boot and the pages of the gallery stand on their own.</summary>
    internal static void Prepare(string scene, PlayChoice? choice = null)
    {
        if (scene == BootScene.Name || scene.StartsWith(GalleryPrefix, StringComparison.Ordinal)) return;
        StartServices();
        _MenuSystem.ArriveDirectlyAt(scene);
        if (scene == Menu_RecipeResult.SceneName) PrepareDish(choice ?? new(), MENUCHOICE_MODE.MGRESULT);
        else if (scene is Menu_OrderResult.SceneName or Menu_Gochisou.SceneName)
            PrepareDish(choice ?? new(), MENUCHOICE_MODE.RESULT);
        else if (scene == Menu_Diary.SceneName) PrepareDish(choice ?? new(), MENUCHOICE_MODE.DEBUGMENU);
        else if (scene == Menu_FishingGame.SceneName) _MenuSystem.SET_HAPPY_FARM_FISHING_AREA_NO(choice?.Variant ?? 0);
        else if (IsMiniGame(scene)) PrepareMiniGame(scene, choice ?? new());
        else if (scene == _MenuSystem.SceneOf(MENUCHOICE_MODE.MGSELECT)) PrepareStepSelect(choice ?? new());
        else if (scene == _MenuSystem.SceneOf(MENUCHOICE_MODE.MGRESULT)) PrepareResult(choice ?? new());
    }

    /// <summary>What the old scene puts away and resets when it ends must not befall what the next one is given.</summary>
    static void LeaveWhatRuns()
    {
        if (!_MainSystem.isLoad) return;
        Scenes.Close();
        SoundManager.qzClearSoundHeap();
    }
}
