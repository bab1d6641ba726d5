namespace Kelu.Game;

/// <summary>The run's state of trial play.</summary>
public sealed class MENU_INFO_OTAMESHI_INFO
{
    public bool m_bMode_Otameshi; // trial mode switch
    public bool m_bMode_OtameshiCanvas; // canvas variant of trial mode
    public bool m_bMode_TicketOFF; // trial tickets switched off
    public bool m_bMode_TicketPresent; // trial tickets are handed out as presents
    public bool m_bAdSkip_Otameshi_JSON; // adverts are skipped in the trial flow
    public bool m_bStart_Otameshi; // a trial is starting (coins for a trial were just obtained)
    public bool m_bStart_OtameshiBoard; // the recipe book is to open the trial board
    public int m_iADCompleteCnt; // rewarded adverts completed in trial mode this run
    public int m_iFBCoinCnt; // social-share coin rewards counted in trial mode, at most 5
    public bool m_bKoukoku_BonusSkip; // skip the advert bonus special mode
    public bool m_bKoukoku_BonusType01; // the advert bonus special mode ended in success (bonus type 1)
    public bool m_bKoukoku_Cancel_50; // the advert bonus special mode was cancelled

    internal MENU_INFO_OTAMESHI_INFO Copy() => (MENU_INFO_OTAMESHI_INFO)MemberwiseClone();
}

/// <summary>The run's state of cooking with ingredient items.</summary>
public sealed class MENU_INFO_FOODON_INFO
{
    public bool m_bModeON; // ingredient mode switch
    public bool m_bFirstRun; // first run of the ingredient mode (a new user)
    public bool m_bToast_FoodonPlayOn; // the ingredients-obtained toast is requested
}

/// <summary>The run's state of the restaurant's announcements.</summary>
public sealed class MENU_INFO_RESTAURANT_INFO
{
    public const int CNT_RESTAURANT_TOAST_OPEN_MAX = 2; // cycle length of the restaurant-open toast
    public int m_iToast_Cnt_RestaurantOpen; // position in that cycle
    public const int CNT_RESTAURANT_TOAST_RECIPE_MAX = 2; // cycle length of the empty-stock toast
    public int m_iToast_Cnt_RestaurantRecipe; // position in that cycle
    public const int CNT_RESTAURANT_TOAST_FIRST_MAX = 2; // cycle length of the first-visit toast
    public int m_iToast_Cnt_RestaurantFirst; // position in that cycle
    public bool m_bFlg_rcpGetLvToast; // the restaurant's recipes-by-level toast was shown
    public bool m_bToast_TopMenu_RestaurantGo; // the top menu's go-to-the-restaurant toast was shown
    public int m_iRecipeResult_Popup_Close; // closes of the recipe result's restaurant pop-up, cycling 0, 1
    public bool m_bRecipeResult_Popup_Open; // the recipe result's restaurant pop-up was opened
    public bool m_bRecipeResult_Popup_First_Skip; // the first restaurant pop-up of the recipe result is skipped
    public RECIPE_NO_DEF m_eGetRecipeNo_Main; // main recipe just added to the restaurant stock
    public RECIPE_NO_DEF m_eGetRecipeNo_Sub; // side recipe just added
    public int m_iGetRecipeNo_Main; // count added for the main recipe
    public int m_iGetRecipeNo_Sub; // count added for the side recipe
}

/// <summary>The run's state of the movie theater.</summary>
public sealed class MENU_INFO_MOVIE_INFO
{
    public enum POPUPINFO_DEF { NONE, MOVEI_RECIPE, MOVEI_KELU, MAX }

    public bool m_bModeON; // movie-theater mode switch
    public readonly List<int> m_iPopupInfo_List = []; // by POPUPINFO_DEF: 0 the pop-up is due, -1 not
}

/// <summary>The run's state of the dojo.</summary>
public sealed class MENU_INFO_DOUJYOU
{
    public bool m_bNew_DoujyouOpen; // the dojo has just opened
    public bool m_bNew_DoujyouClear; // a dojo recipe has just been cleared
}

/// <summary>The run's state of the thank-you coins.</summary>
public sealed class MENU_INFO_THANQ_COIN_DATA
{
    public bool m_bMode_ThanksCoin; // thanks-coin mode switch
    public ulong m_ulCoinAll_bk; // the player's thanks-coin total last sent to the donation server
    public ulong m_ulCoinWorld; // world thanks-coin total received from the donation server
}

/// <summary>The run's state of the 24-hour rental.</summary>
public sealed class MENU_INFO_RECIPE_RENTAL24
{
    public bool m_bMode_RecipeRental24; // 24-hour rental mode switch
    public bool m_bDownLoad_OK; // rental stock received
    public RENTAL_RECIPE_DATA m_clsRentalData = new(); // last rental reply
    public DateTime m_clsDateTime_RentalCheck; // server date-time of the last rental check
    public long m_lServerTime_Next; // seconds from receipt until the next rental check, from the server; negative = none
    public DateTime m_clsDateTimeHard_NextTime; // device date-time at which m_lServerTime_Next was received
    public bool m_bDownLoad_ON; // a rental stock download was started
    public bool m_bDisp_LetsTry; // the rental's let's-try prompt was shown
}

/// <summary>The run's state of the transfer of the save between devices.</summary>
public sealed class MENU_INFO_DATA_HIKITGI
{
    public bool m_bMode_Backup; // data-transfer (backup) mode switch
    public string? m_strID; // data-transfer id of this device
}

/// <summary>The run's state of the happy farm.</summary>
public sealed class MENU_INFO_HAPPY_FARM_INFO
{
    public bool m_bModeON; // happy-farm mode switch
    public int m_iFishingAreaNo; // fishing area chosen on the happy farm
    public bool m_bFishingAreaIn; // the fishing area was entered this run
    public DateTime m_clsCharaTime; // when the fishing area's character last greeted the player
}
