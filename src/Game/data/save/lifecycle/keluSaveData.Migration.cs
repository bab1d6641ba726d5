using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// Brings a save of an older version up to this one. Every step asks for the version that the record had when it was read.
public static partial class keluSaveData
{
    static int CurrentVersion => qzSystem.GetVersion_Int(_QZ_SYSINC.KELU_VERSION_APL);

    /// <summary>Migrates the selected copy's main record.</summary>
    public static void checkVersion()
    {
        if (Record is not { } record)
            return;
        var savedVersion = record.m_strVersion_Kelu ?? "";
        if (IsLiveCopy)
            _MenuSystem.SET_MM_PRE_UPDATE_VERSION(savedVersion);
        if (savedVersion != _QZ_SYSINC.KELU_VERSION_APL)
            Migrate(record, savedVersion);

        // A pack may have become free without a new version, as when its reward can't be earned here.
        GameSecret.InitSecret();
    }

    static void Migrate(KELU_SAVE_DATA record, string savedVersion)
    {
        var version = qzSystem.GetVersion_Int(savedVersion);
        MigrateValues(record, version);
        if (IsLiveCopy && version > CurrentVersion)
            KeepLaterSave(savedVersion);
        else if (IsLiveCopy)
            MigrateDeviceState(record, version);
        MigrateLists(record, version);
        qzDebug.Report($"Save data migrated from {savedVersion} ({version}) to {_QZ_SYSINC.KELU_VERSION_APL}");
        record.m_strVersion_Kelu = _QZ_SYSINC.KELU_VERSION_APL;
    }

    public static void checkVersion_Restaurant(string strVersion_Save)
    {
        if (!IsOtherVersion(strVersion_Save) || Restaurant is not { sRStock: var stock })
            return;
        makeRestaurantDat();
        if (IsBefore(qzSystem.GetVersion_Int(strVersion_Save), KELU_SAVE_VERSOIN_1_29_0))
            stock.RemoveRange(RECIPE_SECRETMAX, stock.Count - RECIPE_SECRETMAX);
    }

    public static void checkVersion_HappyFarm(string strVersion_Save)
    {
        if (IsOtherVersion(strVersion_Save))
            makeHappyFarmBuff();
    }

    public static void checkVersion_Movie(string strVersion_Save)
    {
        if (IsOtherVersion(strVersion_Save))
            makeSaveMovieBuff();
    }

    /// <summary>Also derives the count of adverts watched for saves that had none; -1 leaves that out.</summary>
    public static void makeRecipeOtameshiBuff(int iVersion_Save)
    {
        makeRecipeOtameshiBuff();
        if (iVersion_Save != -1 && IsBefore(iVersion_Save, KELU_SAVE_VERSOIN_1_12_0))
            keluGameInfo.SetSaveOtameshi_AdLookCnt((uint)keluGameInfo.GetOtameshi_RecipeToAdCnt());
    }

    /// <summary>Every update starts an opened gift campaign anew.</summary>
    public static void remakeItemGiftData()
    {
        makeItemGiftData();
        if (IS_SAVE_ITEM_GIFT_OPEN())
            SET_SAVE_ITEM_GIFT_CAMPAIGN_START();
    }

    /// <summary>Marks as visited the features of the top menu that the player knew before the update.</summary>
    public static void SetTutorial_VersionUp(int iVersion_Save)
    {
        if (!IsBefore(iVersion_Save, KELU_SAVE_VERSOIN_1_26_0))
            return;
        var firstTutorial = qzSystem.GetVersion_Int(KELU_SAVE_VERSOIN_1_15_0);
        var known = iVersion_Save < firstTutorial ? TUTORIAL_TMENU_BUTTON_MAX : Math.Max(GET_TOPMENU_BUTTON_OPEN() - 1, 0);
        var isOldMenu = iVersion_Save <= firstTutorial;
        if (isOldMenu && known > 0)
            SET_TOPMENU_BUTTON_GAMEPARK();

        var features = isOldMenu ? Menu_TopMenu.GetTutorialTbl_1_15_0() : Menu_TopMenu.GetTutorialTbl_1_16_0();
        foreach (var feature in features.Where(IsTutorial).Take(known))
            SET_TOPMENU_BUTTON_BIT(feature);
        if (GET_TOPMENU_BUTTON_BIT() != 0)
            SET_TOPMENU_BUTTON_OPEN();
    }

    /// <summary>What only a later version knows is lost at the next write.</summary>
    static void KeepLaterSave(string savedVersion)
    {
        if (Preferences.KeepCopy("older-version") is { } copy)
            Log.Info($"This save is of the later version {savedVersion}. It is kept as it was in {copy}.");
    }

    static bool IsBefore(int version, string release) => version < qzSystem.GetVersion_Int(release);

    static bool IsOtherVersion(string version) => version is not ("" or _QZ_SYSINC.KELU_VERSION_APL);

    static void MigrateValues(KELU_SAVE_DATA record, int version)
    {
        if (IsBefore(version, KELU_SAVE_VERSOIN_1_1_0))
            SetDefaultVolumes();
        if (IsBefore(version, KELU_SAVE_VERSOIN_1_4_0))
        {
            if (record.m_strRecipeSecret.m_ucPack_LBR_Array.Count == 0)
                record.m_strRecipeSecret.m_ucPack_LBR_Array.TopUp(LOGINBONUS_RECIPE_MAX);
            GameSecret.Set_LBRecipeNo();
        }

        if (IsBefore(version, KELU_SAVE_VERSOIN_1_6_0))
            GameSecret.Set_LBRecipeNo();
        if (IsBefore(version, KELU_SAVE_VERSOIN_1_10_1))
            keluGameInfo.ClrSaveOtameshi_ADCOIN();
        if (IsBefore(version, KELU_SAVE_VERSOIN_1_10_0))
            _MenuSystem.SET_MM_FIRSTAGE();
        if (IsBefore(version, KELU_SAVE_VERSOIN_1_12_3) && !keluGameInfo.IsRecipeOpenCntlEx(RECIPE_NO_DEF._052))
            SET_SAVE_QUEST_AFTER_MODE();
    }

    static void MigrateDeviceState(KELU_SAVE_DATA record, int version)
    {
        SET_SERVER_VERSIONUP(CurrentVersion);
        _MenuSystem.SET_VERSION_UP_FIRST_PLAY();
        if (IsBefore(version, KELU_SAVE_VERSOIN_1_16_0) && GET_SAVE_PLAY_KELUCOIN() < 1)
            SET_SAVE_PLAY_GET_KELUCOIN_FLG();
        SetTutorial_VersionUp(version);
        if (record.m_strFoodonData.m_usFoodonCount.Count == 0)
            _MenuSystem.SET_MM_MODE_FOODON_FIRST();
        CLR_SAVE_JSON_INFO_CNT();
    }

    // The other layers read the old version from the record, so it is stamped only after this.
    static void MigrateLists(KELU_SAVE_DATA record, int version)
    {
        GameSecret_Item.reMakeSaveBuff(record);
        keluUseItem.reMakeSaveBuff(record);
        Quest_PatternTbl_Ex.reMakeSaveBuff(record);
        makeRecipeOtameshiBuff(version);
        makeRecipeFoodnOtameshiBuff();
        makeEawaseSaveBuff();
        makeChallengeBuff(version);
        keluJSON.reMakeSaveBuff(record);
        makeFacebook();
        makeFoodonDat();
        makeDoujyouData();
        if (version > CurrentVersion)
            makeItemGiftData();
        else
            remakeItemGiftData();
        makeRecipeRental24Buff();
    }
}
