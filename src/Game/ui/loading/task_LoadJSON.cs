/*
 * Takes a load through one stage per update: start it, watch it, perhaps fall back to the second
 * source, then take the icon away. The owner sets the server mode and the icon before the first
 * update, because Begin reads them there, and then polls IsLoadEnd. After that it looks at
 * IsError, calls SetJson if there was none, and ends the task with Release.
 */
namespace Kelu.Game;

/// <summary>Loads the version JSON in the background when the start could not, and applies it when its owner asks.</summary>
public sealed class task_LoadJSON : Component
{
    enum Step { Begin = 0, Loading = 1, FallBack = 2, LoadingAgain = 3, HideIcon = 10, HidingIcon = 11, Finished = 99 }

    keluJSON.KELU_JSON_DATA? m_clsJsonData;
    Step m_iProc;
    bool m_bError;
    bool m_bQeltServer;
    bool m_bSetAd;
    SceneObject? m_prefab_Loading;
    task_Loading? m_compLoading;

    /// <summary>
    /// Without an icon there is nothing to wait for. With one, IsEnd means fully shown before
    /// SetFadeOut and gone after it, so the same test serves Loading and HidingIcon.
    /// </summary>
    bool IsIconAtRest => m_compLoading == null || m_compLoading.IsEnd();

    public static task_LoadJSON EntryLoadJson_ASync(SceneObject? objOya) =>
        new SceneObject(nameof(task_LoadJSON), objOya).Add<task_LoadJSON>();

    /// <summary>Starts the one task that outlives scene changes; the menu system holds it.</summary>
    public static void EntryLoadJsonAd_ASync()
    {
        if (_MenuSystem.GET_MM_LOADJSON() != null)
        {
            qzDebug.Error("二重読み込みです。");
            return;
        }
        var task = EntryLoadJson_ASync(_MainSystem.GetObj_MainSystem());
        task.SetMode_Ad();
        _MenuSystem.SET_MM_LOADJSON(task);
    }

    /// <summary>Only the advert settings will be applied.</summary>
    public void SetMode_Ad() => m_bSetAd = true;

    /// <summary>The in-house server is asked first.</summary>
    public void SetLoadMode_QeltServer() => m_bQeltServer = true;

    public void SetLoadingDisp(SceneObject? prefabLoading) => m_prefab_Loading = prefabLoading;

    public bool IsLoadEnd() => m_iProc == Step.Finished;

    public bool IsError() => m_bError;

    /// <summary>Applies what was loaded: once, after a load without an error.</summary>
    public void SetJson()
    {
        if (m_bSetAd) keluJSON.SetJSON_Version_Ad(m_clsJsonData);
        else keluJSON.SetJSON_Version(m_clsJsonData);
        keluJSON.SetJSON_ADSInfo(m_clsJsonData);
        // When GetADS_Disp is false the skip is set first, ahead of the check that decides on
        // Init.
        if (!keluJSON.GetADS_Disp()) _MenuSystem.SET_MM_ADSKIP_OTAMESHI_JSON();
        if (!_MenuSystem.CHK_MM_ADSKIP_OTAMESHI()) qzAdManager.Init(_MainSystem.GetObj_MainSystem());
        if (m_bSetAd) return;

        _MenuSystem.SET_MM_VERSION_JSON(keluJSON.GetVersion(m_clsJsonData));
        _MenuSystem.SET_MM_INFO_JSON(keluJSON.GetInfoAll(m_clsJsonData));
        _MenuSystem.SET_JSON_STOREURL_JX10(keluJSON.GetStore_JX10(m_clsJsonData));
        qzFirstScene.SetFirstGAI();
    }

    public void Release() => Object.Destroy();

    /// <summary>
    /// Loading is not watched until the icon rests, so a quick load can't cut off its growing.
    /// LoadingAgain needs no such test, since the icon has come to rest before it.
    /// </summary>
    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.Begin => Begin(),
        Step.Loading when IsIconAtRest => Watch(mayFallBack: m_bQeltServer),
        Step.FallBack => FallBack(),
        Step.LoadingAgain => Watch(mayFallBack: false),
        Step.HideIcon => HideIcon(),
        Step.HidingIcon when IsIconAtRest => Finish(),
        _ => m_iProc,
    };

    Step Begin()
    {
        m_clsJsonData = m_bQeltServer ? keluJSON.LoadJSON_Version_QeltServer() : keluJSON.LoadJSON_Version();
        if (m_prefab_Loading != null) m_compLoading = task_Loading.EntryLoading(m_prefab_Loading, Object);
        return Step.Loading;
    }

    /// <summary>
    /// The state LOAD keeps the step. If the in-house server fails, that leads to FallBack and
    /// leaves m_bError false; a failure of the second load, or of a first load without that mode,
    /// sets it.
    /// </summary>
    Step Watch(bool mayFallBack)
    {
        var state = keluJSON.IsLoadEnd(m_clsJsonData);
        if (state == QZ_FILEIO_SERVER_STATE.LOAD) return m_iProc;
        bool failed = state != QZ_FILEIO_SERVER_STATE.SUCCESS;
        if (failed && mayFallBack) return Step.FallBack;
        m_bError = failed;
        return Step.HideIcon;
    }

    Step FallBack()
    {
        // Replaces the data of the failed request, so that Watch and SetJson work with the second
        // one.
        m_clsJsonData = keluJSON.LoadJSON_Version();
        return Step.LoadingAgain;
    }

    Step HideIcon()
    {
        m_compLoading?.SetFadeOut();
        return Step.HidingIcon;
    }

    Step Finish()
    {
        m_compLoading?.Release();
        return Step.Finished;
    }
}
