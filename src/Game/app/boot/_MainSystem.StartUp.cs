/*
 * Brings the application up in stages, which OnCreated runs in a fixed order. qzInitQzSystem
 * starts the services, qzInitializeApplication sets the mode flags, and InitApplication loads
 * texts, menu and font and then enters the menu. Between the stages OnCreated starts the first
 * requests and reads the save, on which the last stage depends. ReloadApplication later repeats
 * what follows from the save.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.qzSystem.SYS_PLATFORM;

namespace Kelu.Game;

public sealed partial class _MainSystem
{
    /// <summary>
    /// Runs the whole of InitApplication on the living component; before OnCreated has set that
    /// component it only logs a warning.
    /// </summary>
    public static void qzInitApplication()
    {
        if (s_clsMainSystem != null) s_clsMainSystem.InitApplication();
        else qzDebug.Warning("_MainSystemが起動されていません。");
    }

    public static void LoadApplication()
    {
        qzScreenShot.ReadScreen();
        KeluMessage.Load();
        qzTextManager.Initialize(qzLanguage.GetSysLanguage());
        LoadMenu();
        qzFontText.LoadFontFirst();
    }

    /// <summary>
    /// Left out of LoadApplication because qzFirstScene.FinishStartUp calls it at the very end,
    /// after the season events are set.
    /// </summary>
    public static void LoadApplication_Last() => keluControl.Load_KeluDataFirst();

    /// <summary>Loads either the texts and the font, or all the rest.</summary>
    public static void LoadApplicationCanvas(bool bLoadText)
    {
        // A call with true and one with false together do the five steps of LoadApplication, so a
        // step added there needs a place in one of these branches too.
        if (bLoadText)
        {
            qzTextManager.Initialize(qzLanguage.GetSysLanguage());
            qzFontText.LoadFontFirst();
            return;
        }

        qzScreenShot.ReadScreen();
        KeluMessage.Load();
        LoadMenu();
    }

    public static void SetApplication() => EntryMenu(GetObj_MainSystem());

    /// <summary>Applies the player's settings anew after the save data was replaced.</summary>
    public static void ReloadApplication()
    {
        // MAX leaves the language as it is. The language has to be set first, because the texts
        // below are loaded for whatever GetSysLanguage then returns.
        if (keluSaveData.GET_SAVE_LANGUAGE() is not LANGUAGE_CODE.MAX and var language) qzLanguage.SetSysLanguage(language);
        qzTextManager.Initialize(qzLanguage.GetSysLanguage());
        keluControl.Load_KeluData();
        SoundManager.InitMasterVolumeBySaveData();
        SoundManager.SetBGMVolume(SoundManager.GetMasterVolume_BGM());
        KeluCurtain.ReloadCurtain((int)keluUseItem.GetKitchenBG_Event());
        keluKitchen.SetTexture();
    }

    void qzInitQzSystem()
    {
        qzSystem.Init();
        // If a sound manager already exists the field stays null, and OnUpdate then skips its Run.
        if (!SoundManager.isCreateSoundManager())
        {
            s_clsSoundManager = Object.Add<SoundManager>();
            s_clsSoundManager.Initialize();
        }
        qzFileIO_ASync.SetFileIOASync_Prefab(m_prefabFileIOASync);
        qzFileIO_Server.SetFileIOServer_Prefab(m_prefabFileIOServer);
        Object.Add<qzInput>();
        qzInput.disableMultiTouchMode();
        qzShader.Initialize();
        qzGesture.m_objGesture_Prefab = m_prefabGesture;
        qzCRC.MATH_CRC32InitTable();
        keluSaveData.InitKeluSAVEdata();
        keluEveryPlay.Init(Object);
        debug_System();
    }

    void qzInitializeApplication()
    {
        keluGameInfo.Init();
        keluControl.SetPrefab_Head(m_prefabHead_Kelu, m_prefabHead_Brom);
        SET_MM_MODE_EAWASE();
        SET_MM_MODE_OTAMESHI();
        SET_MM_MODE_AGE();
        SET_MM_MODE_MOVIE();
        task_FBFriendRentalInfo.Init(Object);
        SET_MM_MODE_THANKS_COIN();
        SET_MM_MODE_ITEM_GIFT_CAMPAIGN();
        SET_MM_MODE_UDEDAMESHI_CHALLENGE();
        SET_MM_MODE_RECIPE_RENTAL24();
        SET_MM_MODE_BACKUP();
        SET_MM_MODE_HAPPY_FARM();
        // Comes after the common flags because it takes some of them back: XIAOMI clears the AGE
        // mode set above, and an unlisted platform clears OTAMESHI.
        SetModesOfPlatform();
        SET_MM_MODE_FOODON();
    }

    static void SetModesOfPlatform()
    {
        switch (qzSystem.GetPlatform())
        {
            case iOS or GOOGLE or AMAZON:
                break;
            case CANVAS:
                SET_MM_ADSKIP_OTAMESHI_JSON();
                SET_MM_MODE_OTAMESHI_TICKET_OFF();
                SET_MM_MODE_OTAMESHI_CANVAS();
                break;
            case XIAOMI:
                CLR_MM_MODE_AGE();
                break;
            case AU:
                SET_MM_MODE_OTAMESHI_TICKET_PRESENT();
                SET_MM_ADSKIP_OTAMESHI_JSON();
                SET_MM_MODE_BACKUP();
                break;
            default:
                CLR_MM_MODE_OTAMESHI();
                SET_MM_ADSKIP_OTAMESHI_JSON();
                SET_MM_MODE_OTAMESHI_TICKET_OFF();
                break;
        }
    }

    void InitApplication()
    {
        // The volume comes from the save data, so OnCreated must have read the save before this
        // runs. The language is likewise settled before LoadApplication picks the texts by it.
        SoundManager.InitMasterVolumeBySaveData();
        qzLanguage.InitSysLanguage();
        Init();
        LoadApplication();
        SetApplication();
        if (keluFacebook.IsFBFriendInAppWait()) keluFacebook.SetInitToFriendListOnApp();
    }

    void debug_System()
    {
        Object.Add<qzDebug>();
        // qzDebug is added in every run, but the anchors get their camera only when the log flag
        // is set and the debug layer exists.
        if (!_QZ_DEBUG_LOG || qzModelUtil.GetObjectByName_All(Object, "Scene_2D_Debug") is not { } debugLayer) return;
        foreach (var anchor in debugLayer.GetAllInTree<qzAnchor>()) anchor.uiCamera = debugLayer.GetInTree<Camera>();
    }
}
