namespace Kelu.Game;

/// <summary>
/// What scenes hand to one another during a run. It is never saved, and is reached through the accessors of
/// <see cref="_MenuSystem"/>; the comments here say what each of them stands for.
/// </summary>
public sealed class MAINMENU_INFO
{
    /// <summary>The pop-ups that are shown at most once in a run.</summary>
    public enum POPUP_TYPE { NONE, FIRST_KANJI, RENTAL24FIRST, ITEM_GIFT_CAMPAIGN, UDEDAMESHI_CHALLENGE, TOPMENU_KOKUCHI, MAX }

    /// <summary>The requests to the ranking server: send a score, get this week's ranking, get last week's result.</summary>
    public enum TASK_KELU_RANKING_SERVER { NONE, SEND, RANKING, LAST, MAX }

    // Scene-switch state
    internal _MenuSystem.SwitchStep m_iProc; // step of the scene-change state machine
    public bool m_bMenuSelectFlg; // a full scene change was requested and has not finished
    public MENUCHOICE_MODE m_eMenuChoiceMode; // target menu choice
    public MENUCHOICE_MODE m_eMenuChoiceMode_Base; // base choice of the target row
    public List<MENUCHOICE_MODE> m_eMenuChoiceList = []; // history of visited menu choices
    public bool m_bLoadASyncOn; // a background scene load was started
    public bool m_bRunLoadASyncOn; // the background-loaded scene may be activated
    public SceneLoad? m_clsAsync; // the running background scene load
    public KeluCurtain.LOAD_DATA m_clsCurtainData = new(); // resources loaded for the scene curtain
    public KeluCurtain? m_compCurtain; // the scene curtain component
    public keluKitchen.LOAD_DATA m_clsKitchenData = new(); // resources loaded for the kitchen set

    // Start-up, save, version and loading
    public bool m_bSaveOn; // write all save files at the next full scene change
    public bool m_bSaveOn_Jisseki; // save achievement progress when the recipe book opens next
    public bool m_bSendOn_LeaderBoard; // upload challenge high scores to the platform leaderboard from the top menu
    public bool m_bNewUser; // no live save file was found at start-up
    public bool m_bVersionUpFirstPlay; // first run after an application update, or a new user's first run
    public UpdateGift? m_clsUpdateGift; // what the player got for the update this run
    public string m_strPreVersion = _QZ_SYSINC.KELU_VERSION_APL; // version text held by the save before this run
    public bool m_bFirstEvent; // first start ever: first-play events pending
    public bool m_bFirstAge; // the recipe book's coin button is to be animated until the trial board has been seen
    public bool m_bLoginStamp; // a log-in stamp is due this run
    public RECIPE_NO_DEF m_bLoginStamp_Recipe; // recipe that the pending log-in stamp grants
    public bool m_bLoginStampOn; // a log-in stamp was just pressed
    public bool m_bLoginStampFirst; // extra stamp for a first log-in stamp
    public int m_iVersion_JSON; // version number read from the version JSON
    public keluJSON.KELU_JSON_INFO_DATA? m_clsInfoAll; // information-board data of the version JSON
    public string? m_strStoreURL_JX10; // store link of the sibling product, from the version JSON
    public bool m_bJsonLoadOver; // the version JSON came late or failed: its pictures are skipped
    public task_Loading? m_compLoading_DontDestroy; // loading board kept across scene changes
    public task_LoadJSON? m_compLoadJSON_DontDestroy; // version-JSON loading task kept across scene changes
    public keluSaveServer? m_compSaveServer; // save-server task kept across scene changes
    public bool m_bGAI_SEND_ON; // analytics events are sent this run

    // Trial play, adverts, age and picture match
    public MENU_INFO_OTAMESHI_INFO m_clsOtameshiInfo = new();
    public bool m_bAplStart_Koukoku; // the application-start advert offer is still due
    public bool m_bKoukokuError; // the last advert attempt of the trial flow failed
    public bool m_bKoukokuGAI_Age; // the age analytics event of the advert boards was sent this run
    public bool m_bMode_Age; // age mode switch (adverts depend on the player's age)
    public int m_iAge; // the player's age
    public bool m_bMode_Eawase; // picture-match mode switch
    public bool m_bFlg_EawasePopUp; // picture-match pop-up flag
    public readonly bool[] m_GAI_Log_Eawase = new bool[keluSaveData.SAVE_EAWASE_PIC_MAX]; // pictures reported to analytics

    // Server date-time and 24-hour rental
    public DateTime m_clsDateTime_Server; // last server date-time received
    public DateTime m_clsDateTime_Server_Hard; // device date-time at which m_clsDateTime_Server was received
    public DateTime m_clsDateTime_Server_Adjust; // last adjusted server date-time received
    public DateTime m_clsDateTime_Server_Hard_Adjust; // device date-time at which the adjusted value was received
    public readonly MENU_INFO_RECIPE_RENTAL24 m_clsRecipeRental24Info = new();

    // Weekly ranking and challenges
    public readonly List<keluRankingServer?> m_compKeluRankingServer_List = []; // by TASK_KELU_RANKING_SERVER
    public readonly List<keluRankingServer.RANKING_SERVER_MG_DATA?> m_clsRankingServerMGData = []; // by challenge row
    public RANKING_DATA_COMMON m_clsRankingData_Common = new(); // server times and the contests of two weeks
    public RANKING_DATA_LAST m_clsRankingData_Last = new(); // last week's ranking result
    public long m_lRankingData_OrderLocale; // rank within the locale
    public string m_strLastRankingServerFBUseID = ""; // social user id of the last ranking download
    public string m_strRankingLastGetFBListID = ""; // social user id for which the friend list was last loaded
    public int m_intLastSendChallengeRankingScore; // last challenge score sent to the ranking
    public bool m_bChallengeRankingMGDispFlag; // the ranking game's target pop-up has been shown
    public bool m_bChallengeFBKokuchiDispFlag; // the challenge screen's social-login notice has been shown
    public bool m_bChallengeRankingDebugSeverAdd; // the debug ranking server was used on this device
    public bool m_bGetChallengeMG_NewUser; // the new user's contest-game check ran this run
    public int m_iChallengePopup_CurrentID = -1; // challenge id whose pop-up leading to the game park was shown
    public bool m_bToast_ChallengeKaisai; // the toast that a challenge is being held was shown this run
    public bool m_bChallengeIn; // the game house or the challenge screen was entered this run
    // category on which the challenge screen opens
    public CHALLENGE_SELECT_KIND m_DefOpenChallengeSelectKind = CHALLENGE_SELECT_KIND.NONE;
    public bool m_bChallengeInitMGDisp; // the challenge screen opens on a given game (page slot 5)
    public bool m_bChallengeGameHouse; // the running mini-game was started as a game-house challenge
    public bool m_bChallengeHighScore; // a challenge high score was just set
    public bool m_bMode_UdedameshiChallenge; // skill-test challenge mode switch
    public int m_iWatchAdCnt; // adverts watched during skill-test play
    public bool m_bNewRecord; // skill-test play set a new record
    public bool m_bUdedameshiUncounted; // a skill test is over, and its points are not yet in the save

    // Season events
    public keluEvent_Season.EVENT_INFO m_clsEventSeasonInfo = new(); // what is open and what runs now
    public keluEvent_Season.EVENT_MODE_DEF m_eSeasonBGNo; // season whose kitchen wall the title screen announces
    public bool m_bSeasonBG_ON; // that season's wall was newly unlocked by this start
    public bool m_bGetT_shirt; // the season T-shirt is due to be announced

    // Play results and new-item marks
    public RECIPE_NO_DEF newHakkenNo; // recipe just unlocked, for the recipe book to announce
    public eTOOL_CHG_COLOR_DEF m_eNewTool = eTOOL_CHG_COLOR_DEF.MAX; // utensil colour just unlocked
    public SECRET_ITEM_TYPE_SEAL_DEF m_eNewSeal = SECRET_ITEM_TYPE_SEAL_DEF.MAX; // diary seal just unlocked
    public MG_RANK_DEF m_eNewDiffOpen; // difficulty just opened or cleared by the recipe result
    public qzSaveData.PLAY_SECRET_TBL m_strNewPlaySecret = new(); // achievement counts just reached
    public RECIPE_NO_DEF m_eNewRecipeNo_Main; // main recipe of the play just finished
    public RECIPE_NO_DEF m_eNewRecipeNo_Sub; // side recipe of the play just finished
    public RECIPE_RANK_DEF m_eNewRecipeResult; // rank of the recipe just finished
    public RECIPE_NO_DEF m_eNewRecipeNo_Main_Diary; // main recipe of the diary entry just decorated
    public RECIPE_NO_DEF m_eNewRecipeNo_Sub_Diary; // side recipe of that diary entry
    public RECIPE_NO_DEF m_eNewRecipeNo_Main_Gochi; // main recipe of the feast just served
    public RECIPE_NO_DEF m_eNewRecipeNo_Sub_Gochi; // side recipe of that feast
    public int m_iQuest_SealPut; // number of seals just put in the diary
    public MINIGAMESCORE m_eQuest_GochisouResult; // grade of the feast just served
    public int m_iQuestClearNo = -1; // main quest just cleared
    public RECIPE_NO_DEF m_eQuestClearGetRecipeNo; // recipe granted by that quest
    public eTOOL_CHG_COLOR_DEF m_eQuestClearTool = eTOOL_CHG_COLOR_DEF.MAX; // utensil colour granted by that quest
    public int[] m_iQuestClearChildNo = new int[Quest_PatternTbl.c_iQuestInfoMax]; // by quest slot
    public bool m_bQuestBromGochisou; // Brom's feast was just served
    public bool m_bQuestClear; // a quest was just cleared
    public int m_iQuestClearNo_Ex = -1; // extra quest just cleared
    public int[] m_iQuestClearChildNo_Ex = new int[Quest_PatternTbl_Ex.c_iQuestInfoMax]; // by quest slot
    public SECRET_ITEM_TYPE_SEAL_DEF m_eQuestClearSeal_Ex = SECRET_ITEM_TYPE_SEAL_DEF.MAX; // seal granted by that extra quest
    public bool m_bQuest_SkipRecipe; // quests and play counters ignore the current recipe play
    public SECRET_ITEM_CATEGORY m_eSecretOpen_Category = SECRET_ITEM_CATEGORY.MAX; // item category just unlocked
    public int m_eSecretOpen_CategorySubNo = -1; // sub-number of that item
    public bool m_bPlayUnjudged; // the quests have yet to judge the play just finished
    public bool m_bQuestDues; // the coins for what that play has advanced in the main quests are still to be paid
    public bool m_bQuestDues_Ex; // the same for the extra quests
    public int m_iCoinsCaught; // in the weekend's rain of coins, and not paid yet
    public Action? m_funcGivePlayFeeBack; // gives back what was paid for a play whose scene has not opened yet
    public (Menu_Fishing_Tbl.FishData Fish, int Weight)? m_clsUnrecordedCatch; // shown, but not yet in the fish book
    public bool m_bClearRecipeGame; // the recipe flow finished a recipe's last mini-game
    public bool m_bRecipeResultViwer; // the recipe result is viewed from the records, not after cooking
    public bool m_bOrderResultKelu; // the next order result runs in the title character's own mode
    public int m_iMGRetry; // mini-game retries counted
    public readonly MENU_INFO_DOUJYOU m_clsDoujyouInfo = new();

    // Navigation memory and item store
    public readonly int[] m_iMenuPageNo_Array = new int[_MenuSystem.MENU_PAGE_MAX]; // remembered page numbers, one per page slot
    public short m_sDebugTblNo; // the debug menu's table number
    public MENUCHOICE_MODE m_eTopCallMenu; // menu choice with which the top menu was left
    public MENUCHOICE_MODE m_eFirstItemStoreCallMenu = MENUCHOICE_MODE.MAIN; // menu choice that first opened the item store
    public bool m_bComeItemStore; // the current screen was entered from the item store
    public int m_iItemStoreComeNum; // visits to the item store this run
    public int m_iItemStoreLastCategoryNo = -1; // item store's last selected category
    public int m_iItemStoreLastTabNo = -1; // item store's last selected tab
    public int m_iItemStoreLastKindNo = -1; // item store's last selected kind
    // stack of kind numbers visited in the utensil-colour screens
    public readonly List<int> m_iSelectToolColor_SelectKindList = [];

    // Notices, toasts and once-per-run displays
    public bool m_bPresent_KokuchiOne; // the present notice was shown this run
    public bool m_bEventChallenge_KokuchiOne; // the event-challenge notice was shown this run
    public bool m_bFBFriend_KokuchiOne; // the social-friend notice was shown this run
    public bool m_bOtameshi_KokuchiOne; // the trial notice was shown this run
    public bool m_bFBLogin_KokuchiOne; // the social-login notice was shown this run
    public uint m_uiPopupOn; // one bit per POPUP_TYPE pop-up shown this run (bit number: the type minus 1)
    public bool m_bToast_HappyFood; // the recipe book's happy-food toast was shown this run
    public bool m_bToast_AdFood; // the recipe book's advert-food toast was shown this run
    public bool m_bToast_MakeFood; // the recipe book's make-food toast was shown this run
    public readonly bool[] m_bTitleTagDispTbl = new bool[(int)MENUCHOICE_MODE.MAX]; // title tags shown
    public readonly bool[] m_bTipsDispTbl = new bool[(int)task_DispTips.TIPS_TYPE.MAX]; // tips shown
    public task_DispTips.TIPS_TYPE m_eLastDipsKoukokuTips; // advert tip shown last
    public task_DispTips.TIPS_TYPE m_eLastDipsRestaurantTips; // restaurant tip shown last
    public eKELU_TEXT m_eLastDispFoodonText = eKELU_TEXT.MAX; // ingredient-mode information text shown last
    public bool m_bEveryPlay_WatchPlayOn; // the last gameplay recording is being watched
    public QZ_FILE_SERVER_DATA[]? m_clsFileData_Stickers; // sticker downloads

    // Ingredient mode, restaurant, farm, movie theater, thanks coins, gift campaign and data take-over
    public readonly MENU_INFO_FOODON_INFO m_clsFoodonInfo = new();
    public readonly MENU_INFO_RESTAURANT_INFO m_clsRestaurantInfo = new();
    public readonly MENU_INFO_HAPPY_FARM_INFO m_clsHappyFarmInfo = new();
    public readonly MENU_INFO_MOVIE_INFO m_clsMovieInfo = new();
    public readonly MENU_INFO_THANQ_COIN_DATA m_clsThanqCoinInfo = new();
    public bool m_bMode_ItemGiftCampaign; // item-gift campaign mode switch
    public readonly MENU_INFO_DATA_HIKITGI m_clsDataHikitgi = new();

    /// <summary>What is owed is being settled on copies alone, for the save.</summary>
    public bool IsForSaveOnly { get; private set; }

    /// <summary>A copy on which all that is owed can be settled without a trace in this one.</summary>
    internal MAINMENU_INFO CopyForSave()
    {
        var copy = (MAINMENU_INFO)MemberwiseClone();
        copy.IsForSaveOnly = true;
        copy.m_eMenuChoiceList = [.. m_eMenuChoiceList];
        copy.m_clsOtameshiInfo = m_clsOtameshiInfo.Copy();
        copy.m_iQuestClearChildNo = [.. m_iQuestClearChildNo];
        copy.m_iQuestClearChildNo_Ex = [.. m_iQuestClearChildNo_Ex];
        return copy;
    }
}
