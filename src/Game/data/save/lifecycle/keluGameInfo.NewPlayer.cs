using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

// What the selected copy of the save holds for a new player.
public static partial class keluGameInfo
{
    public static void setKeluDefData()
    {
        setKeluDefData_Com();
        setKeluDefData_Restaurant();
        setKeluDefData_HappyFarm();
        if (!qzSaveData.m_bUseSaveBk)
            setKeluDefData_Movie();
    }

    public static void setKeluDefData_Com()
    {
        SetNewPlayerMainRecord();
        if (IsDebugDataBuild)
            setKeluDEBUGData(DEBUG_SAVE_MODE.FULLOPEN_PACK, true);
    }

    public static void setKeluDefData_Restaurant()
    {
        if (qzSaveData.m_bUseSaveBk)
        {
            qzSaveData.reMakeKeluSAVEdata_Restaurant();
            makeRestaurantDat();
        }
        else
        {
            Menu_Restaurant.setDefSaveData();
        }

        _MenuSystem.SET_MM_SAVE_ON();
    }

    public static void setKeluDefData_HappyFarm()
    {
        if (qzSaveData.m_bUseSaveBk)
        {
            qzSaveData.reMakeKeluSAVEdata_HappyFarm();
            makeHappyFarmBuff();
        }
        else
        {
            Menu_Fishing_Tbl.setDefSaveData();
        }

        _MenuSystem.SET_MM_SAVE_ON();
    }

    public static void setKeluDefData_Movie()
    {
        setSaveMovieDefData();
        _MenuSystem.SET_MM_SAVE_ON();
    }

    static bool IsDebugDataBuild => _QZ_SYSINC._DEBUGDATA;

    static void SetNewPlayerMainRecord()
    {
        clearKeluSAVEdata();
        var record = getKeluSAVEdata()!;
        record.m_strVersion_Kelu = _QZ_SYSINC.KELU_VERSION_APL;
        MarkEverythingUnplayed(record);
        GameSecret.InitSecret();
        GameSecret_Item.InitSecretItem();
        SET_SAVE_MGRANK(MG_RANK_DEF.NORMAL);
        Menu_PicsPuzzle.setDefSaveData();
        SET_SAVE_LANGUAGE(LANGUAGE_CODE.MAX);
        SetDefaultVolumes();
        SET_SAVE_QUEST_AFTER_MODE();
        if (!qzSaveData.m_bUseSaveBk)
            SET_SERVER_VERSIONUP(qzSystem.GetVersion_Int(_QZ_SYSINC.KELU_VERSION_APL));
    }

    static void MarkEverythingUnplayed(qzSaveData.KELU_SAVE_DATA record)
    {
        for (var recipe = 1; recipe < RECIPE_SECRETMAX; recipe++)
        {
            SetSave_RecipeResult((RECIPE_NO_DEF)recipe, RECIPE_RESULT_NONE);
            setSave_BromResultIndex_Recipe(recipe, RESULT_BROM.BAD_ZERO);
        }

        for (var slot = 0; slot < COMBI_RECIPE_MAX; slot++)
        {
            SetSave_CombiResult(slot, RECIPE_RESULT_NONE);
            setSave_BromResultIndex_Combi(slot, RESULT_BROM.BAD_ZERO);
        }

        foreach (var row in record.m_strChallengeSecret.Concat(record.m_strChallengeSecret02))
            row.m_iScore = CHALLENGE_SCORE_NONE;
    }
}
