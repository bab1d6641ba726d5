/*
 * Keeps the state of trial play, adverts, the player's age and the picture puzzle, partly in the
 * trial object on Info and partly on Info itself. Trial mode is the gate: the canvas and start
 * flags and both counters take a request only while it is on, so SET_MM_MODE_OTAMESHI has to come
 * first. Leaving the mode lowers its own flag alone, and the rest needs its own CLR calls. The
 * advert skip set by the configuration in turn switches off the age mode, and with it the child
 * checks.
 */
namespace Kelu.Game;

// Trial play (otameshi), adverts (koukoku), the player's age and the picture puzzle (eawase).
public static partial class _MenuSystem
{
    static MENU_INFO_OTAMESHI_INFO Trial => Info.m_clsOtameshiInfo;

    public static void SET_MM_MODE_OTAMESHI() => Trial.m_bMode_Otameshi = true;
    public static void CLR_MM_MODE_OTAMESHI() => Trial.m_bMode_Otameshi = false;
    public static bool CHK_MM_MODE_OTAMESHI() => Trial.m_bMode_Otameshi;

    /// <summary>
    /// Outside trial mode the request has no effect, but a flag raised earlier stays up, because
    /// the mode is joined with "or" and not assigned. SET_MM_START_OTAMESHI and
    /// SET_MM_START_OTAMESHIBOARD work the same way.
    /// </summary>
    public static void SET_MM_MODE_OTAMESHI_CANVAS() => Trial.m_bMode_OtameshiCanvas |= CHK_MM_MODE_OTAMESHI();
    public static void CLR_MM_MODE_OTAMESHI_CANVAS() => Trial.m_bMode_OtameshiCanvas = false;
    public static bool CHK_MM_MODE_OTAMESHI_CANVAS() => Trial.m_bMode_OtameshiCanvas;

    public static void SET_MM_MODE_OTAMESHI_TICKET_OFF() => Trial.m_bMode_TicketOFF = true;
    public static void CLR_MM_MODE_OTAMESHI_TICKET_OFF() => Trial.m_bMode_TicketOFF = false;
    public static bool CHK_MM_MODE_OTAMESHI_TICKET_OFF() => Trial.m_bMode_TicketOFF;

    public static void SET_MM_MODE_OTAMESHI_TICKET_PRESENT() => Trial.m_bMode_TicketPresent = true;
    public static void CLR_MM_MODE_OTAMESHI_TICKET_PRESENT() => Trial.m_bMode_TicketPresent = false;
    public static bool CHK_MM_MODE_OTAMESHI_TICKET_PRESENT() => Trial.m_bMode_TicketPresent;

    /// <summary>
    /// This flag reaches beyond trials: while it is up, CHK_MM_MODE_AGE answers false.
    /// </summary>
    public static void SET_MM_ADSKIP_OTAMESHI_JSON() => Trial.m_bAdSkip_Otameshi_JSON = true;
    public static void CLR_MM_ADSKIP_OTAMESHI_JSON() => Trial.m_bAdSkip_Otameshi_JSON = false;
    public static bool CHK_MM_ADSKIP_OTAMESHI_JSON() => Trial.m_bAdSkip_Otameshi_JSON;

    // Only the configuration decides whether adverts are skipped; these two requests are ignored.
    public static void SET_MM_ADSKIP_OTAMESHI() { }
    public static void CLR_MM_ADSKIP_OTAMESHI() { }
    /// <summary>
    /// Answers from the flag of the configuration, so a call to SET_MM_ADSKIP_OTAMESHI just before
    /// makes no difference.
    /// </summary>
    public static bool CHK_MM_ADSKIP_OTAMESHI() => CHK_MM_ADSKIP_OTAMESHI_JSON();

    public static void SET_MM_START_OTAMESHI() => Trial.m_bStart_Otameshi |= CHK_MM_MODE_OTAMESHI();
    public static void CLR_MM_START_OTAMESHI() => Trial.m_bStart_Otameshi = false;
    public static bool CHK_MM_START_OTAMESHI() => Trial.m_bStart_Otameshi;

    public static void SET_MM_START_OTAMESHIBOARD() => Trial.m_bStart_OtameshiBoard |= CHK_MM_MODE_OTAMESHI();
    public static void CLR_MM_START_OTAMESHIBOARD() => Trial.m_bStart_OtameshiBoard = false;
    public static bool CHK_MM_START_OTAMESHIBOARD() => Trial.m_bStart_OtameshiBoard;

    public static void SET_MM_APL_START_KOUKOKU() => Info.m_bAplStart_Koukoku = true;
    public static void CLR_MM_APL_START_KOUKOKU() => Info.m_bAplStart_Koukoku = false;
    public static bool CHK_MM_APL_START_KOUKOKU() => Info.m_bAplStart_Koukoku;

    public static void SET_MM_KOUKOKU_ERROR() => Info.m_bKoukokuError = true;
    public static void CLR_MM_KOUKOKU_ERROR() => Info.m_bKoukokuError = false;
    public static bool CHK_MM_KOUKOKU_ERROR() => Info.m_bKoukokuError;

    /// <summary>
    /// Adverts completed outside trial mode are not counted. Unlike the share counter below, this
    /// one has no upper limit.
    /// </summary>
    public static void ADD_MM_ADCOMPLETE_CNT()
    {
        if (CHK_MM_MODE_OTAMESHI())
            Trial.m_iADCompleteCnt++;
    }

    public static int GET_MM_ADCOMPLETE_CNT() => Trial.m_iADCompleteCnt;
    public static void CLR_MM_ADCOMPLETE_CNT() => Trial.m_iADCompleteCnt = 0;

    /// <summary>
    /// Stops at the limit. One below it, a call in trial mode brings the counter to the limit and
    /// IS_MM_FBSHARELINK_CNT_EMD turns true; further calls change nothing until
    /// CLR_MM_FBSHARELINK_CNT sets it back to 0.
    /// </summary>
    public static void ADD_MM_FBSHARELINK_CNT()
    {
        if (CHK_MM_MODE_OTAMESHI() && !IS_MM_FBSHARELINK_CNT_EMD())
            Trial.m_iFBCoinCnt++;
    }

    public static int GET_MM_FBSHARELINK_CNT() => Trial.m_iFBCoinCnt;
    public static void CLR_MM_FBSHARELINK_CNT() => Trial.m_iFBCoinCnt = 0;
    public static bool IS_MM_FBSHARELINK_CNT_EMD() => Trial.m_iFBCoinCnt >= keluGameInfo.OTAMESHI_FB_COIN_MOVIE_MAX_CANVAS;

    public static void SET_KOUKOKU_BONUSSKIP() => Trial.m_bKoukoku_BonusSkip = true;
    public static void CLR_KOUKOKU_BONUSSKIP() => Trial.m_bKoukoku_BonusSkip = false;
    public static bool CHK_KOUKOKU_BONUSSKIP() => Trial.m_bKoukoku_BonusSkip;

    public static void SET_KOUKOKU_BONUSTYPE01() => Trial.m_bKoukoku_BonusType01 = true;
    public static void CLR_KOUKOKU_BONUSTYPE01() => Trial.m_bKoukoku_BonusType01 = false;
    public static bool CHK_KOUKOKU_BONUSTYPE01() => Trial.m_bKoukoku_BonusType01;

    public static void SET_KOUKOKU_CANCEL_50() => Trial.m_bKoukoku_Cancel_50 = true;
    public static void CLR_KOUKOKU_CANCEL_50() => Trial.m_bKoukoku_Cancel_50 = false;
    public static bool CHK_KOUKOKU_CANCEL_50() => Trial.m_bKoukoku_Cancel_50;

    public static void SET_MM_MODE_AGE() => Info.m_bMode_Age = true;
    public static void CLR_MM_MODE_AGE() => Info.m_bMode_Age = false;
    /// <summary>
    /// The stored flag is not changed by the advert skip, only hidden. Once the skip is cleared, an
    /// age mode set earlier shows again.
    /// </summary>
    public static bool CHK_MM_MODE_AGE() => Info.m_bMode_Age && !CHK_MM_ADSKIP_OTAMESHI_JSON();

    public static void SET_MM_AGE(int iAge) => Info.m_iAge = iAge;
    public static int GET_MM_AGE() => Info.m_iAge;
    public static void CLR_MM_AGE() => Info.m_iAge = 0;
    /// <summary>
    /// The limit itself is no longer a child's age: AGE_KOUKOKU_OFF gives false, one year less
    /// gives true. Without the age mode the answer is false whatever the age. The 0 left by
    /// CLR_MM_AGE is compared like any other age, so check that an age was entered before relying
    /// on this.
    /// </summary>
    public static bool IS_CHIILD_AGE() => CHK_MM_MODE_AGE() && Info.m_iAge < AGE_KOUKOKU_OFF;
    /// <summary>
    /// False on other platforms even for a child, so it cannot replace IS_CHIILD_AGE.
    /// </summary>
    public static bool IS_CHIILD_AGE_GOOGLE() => qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.GOOGLE && IS_CHIILD_AGE();

    /// <summary>
    /// Depends neither on the age nor on the age mode; clearing those leaves it as it is.
    /// </summary>
    public static void SET_MM_KOUKOKU_GAI_AGE() => Info.m_bKoukokuGAI_Age = true;
    public static void CLR_MM_KOUKOKU_GAI_AGE() => Info.m_bKoukokuGAI_Age = false;
    public static bool CHK_MM_KOUKOKU_GAI_AGE() => Info.m_bKoukokuGAI_Age;

    public static void SET_MM_MODE_EAWASE() => Info.m_bMode_Eawase = true;
    public static void CLR_MM_MODE_EAWASE() => Info.m_bMode_Eawase = false;
    public static bool CHK_MM_MODE_EAWASE() => Info.m_bMode_Eawase;

    public static void SET_MM_EAWASE_POPUP() => Info.m_bFlg_EawasePopUp = true;
    public static bool CHK_MM_EAWASE_POPUP() => Info.m_bFlg_EawasePopUp;

    /// <summary>Marks a picture as reported to analytics; true only the first time in a run.</summary>
    public static bool SET_MM_EAWASE_GAI_LOG(int no)
    {
        // The range is tested first, so a negative or too large number gives false without
        // touching the array. False thus means either a bad number or a picture reported before.
        // For a valid number the first call finds false, stores true and returns true; the second
        // stops here.
        if (no is < 0 or >= keluSaveData.SAVE_EAWASE_PIC_MAX || Info.m_GAI_Log_Eawase[no])
            return false;
        Info.m_GAI_Log_Eawase[no] = true;
        return true;
    }
}
