namespace Kelu.Game;

// The main record and the records of the recipes and challenges in it.
// The names, order and types of the fields are the stored format: changing one breaks players' saves.
public static partial class qzSaveData
{
    /// <summary>The main part of the save.</summary>
    public sealed class KELU_SAVE_DATA
    {
        public string? m_strVersion_Kelu; // version of the game that made or last migrated the record
        public RECIPE_SECRET_TBL m_strRecipeSecret = new();
        public RECIPE_OTAMESHI_TBL m_strRecipeOtameshi = new();
        public RECIPE_FOODN_OTAMESHI_TBL m_strRecipeFoodnOtameshi = new();
        public COMBI_SECRET_TBL m_strCombiSecret = new();
        public List<CHALLENGE_SECRET_TBL> m_strChallengeSecret = []; // challenge rows 0 to 15
        public List<CHALLENGE_SECRET_TBL> m_strChallengeSecret02 = []; // challenge rows 16 to 63
        public PLAY_SECRET_TBL m_strPlaySecret = new();
        public LANGUAGE_CODE m_eLanguage; // MAX follows the device
        public byte m_ucLanguage_Kanji;
        public int m_iVersion_JSON; // version of the notices last seen
        public bool m_bGoogleLogin = true; // sign in to the game service at start
        public byte m_ucPermission; // the game service's permission was given
        public byte m_ucBlistFlg; // blacklist: barred from the weekly rankings
        public LOGINBONUS_SECRET_TBL m_strLoginBonus = new();
        public KELU_SAVE_USEITEM_INFO m_strUseItemInfo = new();
        public KELU_SAVE_USEITEM_INFO_KELUISHOU? m_strUseItemInfo_KeluIshou;
        public KELU_SECRET_ITEM_DATA m_strSecretItemData = new();
        public KELU_SAVE_QUEST_INFO m_strQuestInfo = new();
        public KELU_SAVE_QUEST_EX_INFO m_strQuestInfo_Ex = new();
        public KELU_SAVE_QUEST_AFTER m_strQuestAfter = new();
        public KELU_SAVE_DIFFICULTY m_strDifficulty = new();
        public KELU_SAVE_SOUND m_strSound = new();
        public byte m_ucMGRank; // difficulty, an MG_RANK_DEF
        public string? m_strNoti_RegistrationID; // push-notification id of this device
        public bool m_bPresentGo; // a present is waiting
        public bool m_bKokuchi_FBFriend; // the notice about friends was shown
        public KELU_SAVE_FACEBOOK m_strFacebook = new();
        public KELU_SAVE_QZSERVER m_strQzServer = new();
        public KELU_SAVE_OTAMESHI m_strOtameshi = new();
        public KELU_SAVE_OTAMESHI_TICKET m_strOtameshiTicket = new();
        public KELU_SAVE_GET_COIN_BONUS_CHANCE m_strCoinBonusChance = new();
        public KELU_SAVE_JSON m_strJson = new();
        public KELU_SAVE_EAWASE m_strEawase = new();
        public KELU_SAVE_ITEM_STORE_DATA m_strItemStore = new();
        public KELU_SAVE_CHALLENGE_RANKING_DATA m_iChallengeRanking = new();
        public KELU_SAVE_SEASON_DATA m_strSeasonData = new();
        public KELU_SAVE_MENU_DATA m_strMenuData = new();
        public KELU_SAVE_EVERYPLAY_DATA m_strEveryPlayData = new();
        public KELU_SAVE_GAMEHOUSE_DATA m_strGameHouseData = new();
        public KELU_SAVE_FOODON_DATA m_strFoodonData = new();
        public KELU_SAVE_DOUJYOU_DATA m_strDoujyouData = new();
        public KELU_SAVE_THANQ_COIN_DATA m_strThanqCoinData = new();
        public KELU_SAVE_ITEM_GIFT m_strItemGift = new();
        public KELU_SAVE_RECIPE_RENTAL24_DATA m_strRecipeRental24 = new();
        public KELU_SAVE_UDEDAMESHI_REBORN m_strUdedameshiRebornData = new();
        public KELU_SAVE_DATA_HIKITGI m_strDataHikitgi = new();
        public KELU_SAVE_DATETIME_ALL m_clsDateTimeAll_AplStartUp = new(); // when the game was last started
        public byte m_cWeeklyPresent;
    }

    /// <summary>A calendar date; year 0 means none.</summary>
    public sealed class DATETIME_DATA
    {
        public int m_iYear;
        public byte m_cMonth;
        public byte m_cDay;

        public void Clear() => (m_iYear, m_cMonth, m_cDay) = (0, 0, 0);
    }

    /// <summary>A local date and time; the first moment of year 1 means none.</summary>
    public sealed class KELU_SAVE_DATETIME_ALL
    {
        public int m_iYear = 1;
        public byte m_cMonth = 1;
        public byte m_cDay = 1;
        public byte m_cHour;
        public byte m_cMinute;
        public byte m_cSecond;

        public void Clear() => (m_iYear, m_cMonth, m_cDay, m_cHour, m_cMinute, m_cSecond) = (1, 1, 1, 0, 0, 0);
    }
}
