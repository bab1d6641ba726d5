namespace Kelu.Game;

public static partial class _MenuSystem
{
    internal enum SwitchStep
    {
        Idle = 0,
        Clear = 10,
        Save = 11,
        Load = 20,
        WaitForLoad = 21,
        WaitForTakeOver = 22,
        WaitForRun = 50,
        WaitForPreloaded = 51,
        Done = 99,
    }

    /// <summary>The picture of the dish must reach the result screen.</summary>
    static readonly string[] s_strSkip_DestroyInstanceMaterial_Array = ["MGResult_Screen_Material"];

    static readonly List<Action<Component?>> s_BeforeSceneChangeClearCallBack = [];
    static readonly List<Action<Component?>> s_AfterSceneChangeClearCallBack = [];
    static SceneLoad? s_compAsyncOperation;

    /// <summary>Called once by the next full change, before the shared resources are cleared.</summary>
    public static void SetBeforeSceneChangeClearCallBack(Action<Component?> callback) =>
        s_BeforeSceneChangeClearCallBack.Add(callback);

    /// <summary>Called once by the next full change, after the shared resources are cleared.</summary>
    public static void SetAfterSceneChangeClearCallBack(Action<Component?> callback) =>
        s_AfterSceneChangeClearCallBack.Add(callback);

    /// <summary>Starts loading the target's scene, held back from taking over.</summary>
    public static SceneLoad? LoadScene()
    {
        var load = CHK_MENU_CHOICE_MG() ? _GameSystem.RunLoadLevel() : RunLoadLevel();
        load?.MayFail = GET_MENU_CHOICE_MODE() != MENUCHOICE_MODE.MAIN;
        return load;
    }

    /// <summary>The scene that has just opened only leads to this one, with which the change ends.</summary>
    internal static void GoOnTo(SceneLoad? load)
    {
        load?.MayFail = true;
        s_compAsyncOperation = Info.m_clsAsync = load;
    }

    public static SceneLoad? RunLoadLevel() => qzFileIO.LoadLevelAsync(SceneOf(Info.m_eMenuChoiceMode_Base));

    /// <summary>One step of the switcher; the main object calls it once a frame.</summary>
    public static void Run() => Info.m_iProc = Info.m_iProc switch
    {
        SwitchStep.Idle when Info.m_bLoadASyncOn => SwitchStep.WaitForRun,
        SwitchStep.Idle when Info.m_bMenuSelectFlg => TearDown(),
        SwitchStep.Clear => ClearForNextScene(),
        SwitchStep.Save => SaveIfAsked(),
        SwitchStep.Load => BeginLoad(),
        SwitchStep.WaitForLoad when qzFileIO.IsLoadLevelAsync_End(s_compAsyncOperation) => LetTakeOver(),
        SwitchStep.WaitForTakeOver when qzFileIO.IsLoadLevelAsync_ChangeEnd(s_compAsyncOperation) => Arrive(),
        SwitchStep.WaitForRun when Info.m_bRunLoadASyncOn && qzFileIO.IsLoadLevelAsync_End(Info.m_clsAsync) =>
            LetPreloadedTakeOver(),
        SwitchStep.WaitForPreloaded when qzFileIO.IsLoadLevelAsync_ChangeEnd(Info.m_clsAsync) =>
            Info.m_clsAsync is { HasFailed: true } ? TurnBack() : SwitchStep.Done,
        SwitchStep.Done => EndChange(),
        _ => Info.m_iProc,
    };

    static SwitchStep TearDown()
    {
        qzSceneManager.DestroyScene();
        return SwitchStep.Clear;
    }

    static SwitchStep ClearForNextScene()
    {
        setMenuChoice();
        CallOnce(s_BeforeSceneChangeClearCallBack);
        SceneChangeClear();
        CallOnce(s_AfterSceneChangeClearCallBack);
        if (IS_MENU_SCENECHANGE())
        {
            qzFileIO.UnloadUnusedAssets();
            // Behind the closed curtain nobody notices the pause, and play afterwards is spared one.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized);
        }
        return SwitchStep.Save;
    }

    static SwitchStep SaveIfAsked()
    {
        if (IS_MENU_SCENECHANGE()) setSave();
        return SwitchStep.Load;
    }

    static SwitchStep BeginLoad()
    {
        s_compAsyncOperation = LoadScene();
        return SwitchStep.WaitForLoad;
    }

    static SwitchStep LetTakeOver()
    {
        qzFileIO.SetLoadLevelAsync_Change(s_compAsyncOperation);
        return SwitchStep.WaitForTakeOver;
    }

    static SwitchStep Arrive()
    {
        if (s_compAsyncOperation is { HasFailed: true }) return TurnBack();
        PlayFee.Settle();
        if (IS_MENU_SCENECHANGE()) task_FBFriendRentalInfo.Entry();
        return SwitchStep.Done;
    }

    /// <summary>A scene that can't be built costs the player the way there, and not the game.</summary>
    static SwitchStep TurnBack()
    {
        PlayFee.GiveBack();
        SetMenuChoiceMode(GET_MENU_CHOICE_MODE(), MENUCHOICE_MODE.MAIN);
        return TearDown();
    }

    static SwitchStep LetPreloadedTakeOver()
    {
        setMenuChoice();
        qzFileIO.SetLoadLevelAsync_Change(Info.m_clsAsync);
        return SwitchStep.WaitForPreloaded;
    }

    static SwitchStep EndChange()
    {
        Info.m_bMenuSelectFlg = Info.m_bLoadASyncOn = Info.m_bRunLoadASyncOn = false;
        return SwitchStep.Idle;
    }

    // A callback may add another, which runs in the same round.
    static void CallOnce(List<Action<Component?>> callbacks)
    {
        for (int i = 0; i < callbacks.Count; i++) callbacks[i](null);
        callbacks.Clear();
    }

    static void setMenuChoice()
    {
        var row = RowOf(Info.m_eMenuChoiceMode_Base);
        if (row.m_eMenuMode == MENU_MODE_DEF.NOSET) return;
        bool onlyWhereUnset = RowOf(Info.m_eMenuChoiceMode).m_eAttr == MENUCHOICE_ATTR_DEF.NOCHANG_MENUMODE;
        if (!onlyWhereUnset || keluGameInfo.GET_MENU_MODE() == MENU_MODE_DEF.NONE) keluGameInfo.SET_MENU_MODE(row.m_eMenuMode);
        if (!onlyWhereUnset || keluGameInfo.GET_MENU_MODE_SUB() == MENU_MODE_SUB_DEF.NONE)
            keluGameInfo.SET_MENU_MODE_SUB(row.m_eMenuModeSub);
    }

    static void SceneChangeClear()
    {
        qzModel_Camera.Set_BackgroundColor_DEF();
        qzAdManager.SoundON();
        if (!IS_MENU_SCENECHANGE())
        {
            qzModel_Camera.ResetCamera();
            return;
        }

        Menu_GameSelect.ReleaseAll();
        qzModel_CameraMain.Destroy_CameraMain();
        keluKitchen.Destroy_Kitchen();
        keluControl.Destroy_KeluControl();
        qzModel_Material.DestroyInstanceMaterialAll(s_strSkip_DestroyInstanceMaterial_Array);
        SoundManager.qzClearSoundHeap();
        qzModel_Render.ResetRender();
    }

    static void setSave()
    {
        if (!CHK_MM_SAVE_ON()) return;
        keluSaveData.memCardChkWrite();
        if (GET_CHALLENGE_HIGH_SCORE())
        {
            var game = keluGameInfo.MG_GET_GAMENUM();
            int row = keluGameInfo.getChallengTblIdx(game);
            if (row >= 0 && keluChallenge_Tbl.CheckLeaderBoardMG(row))
                qzAchieveIF.RegistLB(0, keluGameInfo.GetChallengScore(game));
        }
        CLR_CHALLENGE_HIGH_SCORE();
        CLR_MM_SAVE_ON();
    }
}
