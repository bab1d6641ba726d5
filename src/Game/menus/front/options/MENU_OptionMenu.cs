using static Kelu.Game._MenuSystem;
using Step = Kelu.Game.MENU_OptionMenu.MOVE_OPTION;

namespace Kelu.Game;

/// <summary>The options. Sound, age and address open a board over the screen; the others are scenes of their own.</summary>
public sealed class MENU_OptionMenu : Component
{
    public enum MOVE_OPTION
    {
        START_FADE_WAIT, CURTAIN_OPEN, BUTTON_CHECK, AGE_WAIT = 4, SOUND_WAIT, AD_ON_OFF_WAIT = 9, CURTAIN_CLOSE = 10,
        END_WAIT, ADDRESS_WAIT,
    }

    /// <summary>The places in <see cref="p_ButtonTask"/>.</summary>
    public enum Item { Manual, Language, Privacy, Terms, Volume = 5, Age, Address, Backup = 9, Count }

    static readonly Vector3 VEC_POS_AGE = new(0, 0, -5), VEC_POS_VOLUME = new(0, 0, -5);

    public SceneObject p_IconObj = null!, p_VolumeData = null!, m_prefabTitleTag = null!;
    public SceneObject p_AgeCheckData = null!, m_prefabAddress = null!;

    /// <summary>Buttons of the publisher, which the volume board hides while it is open.</summary>
    public SceneObject? pricyObj, userAgreeObj;

    /// <summary>What the publisher's buttons open.</summary>
    public (task_SpriteButton Button, Action Open)[] PublisherPages = [];

    public task_SpriteButton?[] p_ButtonTask = [];

    /// <summary>Only where there is a network that has adverts.</summary>
    public keluAdOnOffButton? Adverts;

    public qzMenu_Root m_cmpLinkedMenuRoot = null!;

    Step s_MoveFlag;
    MENUCHOICE_MODE s_NextScene;
    SoundSetting_Main s_VolumeTask = null!;
    keluAgeCheckBoard2 s_AgeTask = null!;
    task_PopUp_Address m_compAddress = null!;

    public static MENU_OptionMenu? instance { get; private set; }

    /// <summary>A save with a social owner has its backup already.</summary>
    public static bool isCanBackup() =>
        CHK_MM_MODE_BACKUP() && task_DataTakeOver.HasServer && string.IsNullOrEmpty(keluSaveData.GET_SAVE_FB_USERID());

    /// <summary>Only the latest version may hand its data over.</summary>
    public static bool isBackupOff() => !(keluJSON.IsJSON_Init() && keluJSON.IsLatestVersion());

    /// <summary>The scene that an item leads to; none for those that open a board.</summary>
    public static MENUCHOICE_MODE ChoiceOf(Item item) => item switch
    {
        Item.Manual => MENUCHOICE_MODE.MANUAL,
        Item.Language => MENUCHOICE_MODE.SELECT_LANGUAGE,
        Item.Privacy => MENUCHOICE_MODE.PPOLICY,
        Item.Terms => MENUCHOICE_MODE.RIYOU,
        Item.Backup => MENUCHOICE_MODE.BACKUP,
        _ => MENUCHOICE_MODE.NONE,
    };

    public void SetPushFunc(MENUCHOICE_MODE next)
    {
        SetButtonOff();
        SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        (s_NextScene, s_MoveFlag) = (next, Step.CURTAIN_CLOSE);
    }

    public void SetButtonOn() => SwitchButtons(true);

    public void SetButtonOff() => SwitchButtons(false);

    protected override void OnCreated()
    {
        instance = this;
        if (isBackupOff())
            p_ButtonTask[(int)Item.Backup]?.Disable(
                keluJSON.IsJSON_Init() ? eKELU_TEXT.CAUTION_PLEASE_UPDATE : eKELU_TEXT.WEB_NET_ERROR);
        SDKManager.HideMiniVideo();
    }

    protected override void OnStarted()
    {
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(p_IconObj, bRand: false);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_OPTION);
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(instance, this)) instance = null;
    }

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case Step.START_FADE_WAIT when Curtains.HasFadedIn:
                SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
                s_MoveFlag = Step.CURTAIN_OPEN;
                break;
            case Step.CURTAIN_OPEN when Curtains.IsOpen:
                task_TitleTag.SetInit(m_prefabTitleTag, Object, MENUCHOICE_MODE.OPTION);
                Resume();
                break;
            case Step.BUTTON_CHECK: ReadButtons(); break;
            case Step.SOUND_WAIT when s_VolumeTask.isEnd():
                s_VolumeTask.Release();
                Resume();
                break;
            case Step.AGE_WAIT when s_AgeTask.IsProcEnd():
                s_AgeTask.Release();
                Resume();
                break;
            case Step.AD_ON_OFF_WAIT when Adverts!.isEnd():
                Resume();
                break;
            case Step.ADDRESS_WAIT when m_compAddress.IsEnd():
                m_compAddress.Release();
                Resume();
                break;
            case Step.CURTAIN_CLOSE when Curtains.IsClosed:
                if (s_NextScene == MENUCHOICE_MODE.MAIN) SET_MM_SAVE_ON();
                SetMenuChoiceMode(MENUCHOICE_MODE.OPTION, s_NextScene);
                s_MoveFlag = Step.END_WAIT;
                break;
        }
    }

    void Resume()
    {
        SetButtonOn();
        s_MoveFlag = Step.BUTTON_CHECK;
    }

    void SwitchButtons(bool on)
    {
        foreach (var button in p_ButtonTask) button?.SetButtonTouchOn(on);
        foreach (var (button, _) in PublisherPages) button.SetButtonTouchOn(on);
        Adverts?.setButtonTouch(on);
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
    }

    void ReadButtons()
    {
        var item = (Item)Array.FindIndex(p_ButtonTask, static button => button != null && button.IsButtonTouch());
        if (item == Item.Manual) keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_MANUAL);
        foreach (var (button, open) in PublisherPages)
            if (button.IsButtonTouch()) open();

        if (item == Item.Volume) OpenVolumeBoard();
        else if (item == Item.Age) OpenAgeBoard();
        else if (item == Item.Address) OpenAddress();
        else if (ChoiceOf(item) != MENUCHOICE_MODE.NONE) SetPushFunc(ChoiceOf(item));
        else if (Adverts?.isButtonTouch() == true)
        {
            SetButtonOff();
            s_MoveFlag = Step.AD_ON_OFF_WAIT;
        }
        else if (m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) SetPushFunc(MENUCHOICE_MODE.MAIN);
    }

    void OpenAgeBoard()
    {
        SetButtonOff();
        s_AgeTask = keluAgeCheckBoard2.Entry(p_AgeCheckData, VEC_POS_AGE, GET_MM_AGE());
        s_AgeTask.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        s_MoveFlag = Step.AGE_WAIT;
    }

    void OpenAddress()
    {
        SetButtonOff();
        m_compAddress = task_PopUp_Address.Entry(m_prefabAddress, Object);
        s_MoveFlag = Step.ADDRESS_WAIT;
    }

    void OpenVolumeBoard()
    {
        SetButtonOff();
        s_VolumeTask = SoundSetting_Main.Entry(p_VolumeData, Object, VEC_POS_VOLUME);
        s_VolumeTask.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        qzModelUtil.SetActive(pricyObj, false);
        qzModelUtil.SetActive(userAgreeObj, false);
        s_MoveFlag = Step.SOUND_WAIT;
    }
}
