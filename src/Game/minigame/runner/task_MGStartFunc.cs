namespace Kelu.Game;

/// <summary>Selects a mini-game, fetches its scene and changes to it behind the curtain.</summary>
public sealed class task_MGStartFunc : Component
{
    enum Step
    {
        ShowLoading = 0, Fetch = 60, WaitForFetch = 61, FadeLoading = 70, WaitForFade = 71, WaitForErrorBoard = 72,
        Linger = 80, WaitForCurtain = 81, Done = 100,
    }

    const float HART_EFFECT_WAIT_CNT = 60;

    public SceneObject? m_prefabLoading, m_prefabError, m_fileError;

    Step m_iProc;
    task_Loading _loading = null!;
    task_ServerError _errorBoard = null!;
    float s_Cnt;
    bool s_bError;

    public static task_MGStartFunc SetInit(SceneObject prefab, SceneObject? objOya, GAME_NO_DEF eGameNo, int iGameParaNo)
    {
        keluGameInfo.setGameInfo(eGameNo, iGameParaNo);
        return prefab.Copy(objOya).At(Vector3.Zero).Get<task_MGStartFunc>()!;
    }

    /// <summary>Whether the fetch has failed and the player has been told.</summary>
    public bool CheckError() => s_bError;

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.ShowLoading => ShowLoading(),
        Step.Fetch => Menu_GameSelect.LoadMGScene() ? Step.WaitForFetch : Step.Linger,
        Step.WaitForFetch => WaitForFetch(),
        Step.FadeLoading => FadeLoading(),
        Step.WaitForFade when _loading.IsEnd() => ShowError(),
        Step.WaitForErrorBoard when _errorBoard.IsEnd() => GiveUp(),
        Step.Linger when FrameCounter.Reaches(ref s_Cnt, HART_EFFECT_WAIT_CNT) => CloseCurtain(),
        Step.WaitForCurtain when _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE => GoToGame(),
        _ => m_iProc,
    };

    static Step WaitForFetch()
    {
        var state = Menu_GameSelect.IsLoadMGScene();
        if (state == QZ_FILEIO_SERVER_STATE.ERROR) return Step.FadeLoading;
        if (state != QZ_FILEIO_SERVER_STATE.SUCCESS) return Step.WaitForFetch;
        Menu_GameSelect.SetLoadMGScene();
        return Step.Linger;
    }

    static Step CloseCurtain()
    {
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        return Step.WaitForCurtain;
    }

    static Step GoToGame()
    {
        _MenuSystem.SetMenuChoiceMode(_MenuSystem.GET_MENU_CHOICE_MODE(), MENUCHOICE_MODE.GO_GAME_SCENE);
        return Step.Done;
    }

    Step ShowLoading()
    {
        _loading = task_Loading.EntryLoading(m_prefabLoading, Object);
        return Step.Fetch;
    }

    Step FadeLoading()
    {
        _loading.SetFadeOut();
        return Step.WaitForFade;
    }

    Step ShowError()
    {
        _loading.Release();
        _errorBoard = task_ServerError.EntryError(m_prefabError, m_fileError, Object, SERVER_ERROR_TYPE.ERROR_RECIPE);
        return Step.WaitForErrorBoard;
    }

    Step GiveUp()
    {
        s_bError = true;
        return Step.Done;
    }
}
