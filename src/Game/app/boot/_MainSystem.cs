namespace Kelu.Game;

/// <summary>
/// The one component that lives for the whole run. It brings up the services in their order and then drives touch input,
/// sound and the scene switcher once a frame. What must outlive a scene is put under its object.
/// </summary>
public sealed partial class _MainSystem : Component
{
    public const string ObjectName = "_MainSystemPrefab";

    const float RVErrorSeconds = 1.5f;

    public static bool isLoad;

    static _MainSystem? s_clsMainSystem;

    public bool _QZ_DEBUG_LOG;

    /// <summary>Tells that there is no rewarded advert to see.</summary>
    public SceneObject rvErrorText = null!;

    public SceneObject exitPanel = null!;

    /// <summary>The area in which the exit panel shows an advert.</summary>
    public SceneObject rect = null!;

    public SceneObject? m_prefabFileIOServer, m_prefabFileIOASync, m_prefabGesture, m_prefabHead_Kelu, m_prefabHead_Brom;

    SoundManager? s_clsSoundManager;

    /// <summary>Whether there is a curtain and it has not come to rest.</summary>
    public static bool IsCurtainMoving => qzGetFadeTask() is { } curtain && !curtain.IsOpened() && !curtain.IsClosed();

    public static SceneObject? GetObj_MainSystem() => s_clsMainSystem?.Object;

    public static KeluCurtain? qzGetFadeTask() => _MenuSystem.GetComp_Curtain();

    public void RVErrorEvent()
    {
        rvErrorText.Active = true;
        After(RVErrorSeconds, HideRVError);
    }

    public void HideRVError() => rvErrorText.Active = false;

    /// <summary>Asks the player whether to leave the game.</summary>
    public static void AskToExit()
    {
        if (s_clsMainSystem is not { } main) return;
        if (PublisherPlatform.Current.IsSupportExit())
        {
            PublisherPlatform.Current.OpenExitGame();
            return;
        }
        main.exitPanel.Active = true;
        SDKManager.HideMiniVideo();
        SDKManager.OnShowMSG(main.rect, "load_msg");
        SDKManager.ShowInterstitial("exit_game", null);
    }

    /// <summary>The player gives up leaving.</summary>
    public void GiveUpToContinue()
    {
        exitPanel.Active = false;
        SDKManager.OnHideMSG(rect, "load_msg");
    }

    public void ExitGame() => PublisherPlatform.Current.ApplicationExit();

    protected override void OnCreated()
    {
        if (isLoad)
        {
            Enabled = false;
            Object.Destroy();
            return;
        }

        isLoad = true;
        s_clsMainSystem = this;
        Object.KeptAcrossScenes = true;

        qzInitQzSystem();
        qzFirstScene.LoadFirst();
        qzInitializeApplication();
        qzDisableNaviUI.DisableNavUI();
        keluSaveData.firstCardLoad();
        keluSaveData.firstCardLoad_Bk();
        // Before anything writes the save, and with it the new version.
        if (_MenuSystem.IS_MM_UPDATEUSER()) _MenuSystem.GET_MM_UPDATE_GIFT();
        InitApplication();
    }

    protected override void OnStarted()
    {
        keluGAI.Entry();
        qzNotification.Init(Object);
        if (qzSystem.GetPlatform() != qzSystem.SYS_PLATFORM.GOOGLE) qzAchieveIF.Init(Object);
    }

    protected override void OnUpdate()
    {
        qzInput.Run();
        s_clsSoundManager?.Run();
        _MenuSystem.Run();
        ADManager.Run();
        keluSaveData.WriteRegularly();
    }

    internal void AnswerExitPanel(int button)
    {
        if (button == 0) ExitGame();
        else GiveUpToContinue();
    }
}
