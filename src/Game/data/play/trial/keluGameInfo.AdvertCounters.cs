namespace Kelu.Game;

// The saved counters of trial play and adverts. The log-in bonus clears the daily ones; none of them wraps round.
public static partial class keluGameInfo
{
    static qzSaveData.KELU_SAVE_OTAMESHI? Counters => Save?.m_strOtameshi;

    /// <summary>The counters, if trial mode is on.</summary>
    static qzSaveData.KELU_SAVE_OTAMESHI? TrialCounters => _MenuSystem.CHK_MM_MODE_OTAMESHI() ? Counters : null;

    /// <summary>The counters, if rewards are counted: in trial mode, but not in the canvas edition.</summary>
    static qzSaveData.KELU_SAVE_OTAMESHI? RewardCounters =>
        _MenuSystem.CHK_MM_MODE_OTAMESHI_CANVAS() ? null : TrialCounters;

    static bool AreAdvertNoticesSkipped =>
        _MenuSystem.CHK_MM_ADSKIP_OTAMESHI() && !_MenuSystem.CHK_MM_MODE_OTAMESHI_CANVAS();

    // Dishes cooked that the feast screen has not rewarded yet.
    public static int GetSaveOtameshi_MAKERECIPE() => Counters?.m_ucMakeRecipe ?? 0;
    public static void ClrSaveOtameshi_MAKERECIPE() => Counters?.m_ucMakeRecipe = 0;
    public static void SubSaveOtameshi_MAKERECIPE() => Counters?.m_ucMakeRecipe = Within(GetSaveOtameshi_MAKERECIPE() - 1);

    public static void AddSaveOtameshi_MAKERECIPE() =>
        TrialCounters?.m_ucMakeRecipe = Within(GetSaveOtameshi_MAKERECIPE() + 1, OTAMESHI_MAKE_RECIPE_MAX);

    // Coins received today for sharing.
    public static int GetSaveOtameshi_FBCOIN() => Counters?.m_ucFB_Coin ?? 0;

    public static void SetSaveOtameshi_FBCOIN(int iCoin) =>
        RewardCounters?.m_ucFB_Coin = Within(iCoin, OTAMESHI_FB_COIN_MOVIE_MAX);

    public static void AddSaveOtameshi_FBCOIN(int iAddCoin) => SetSaveOtameshi_FBCOIN(GetSaveOtameshi_FBCOIN() + iAddCoin);
    public static void ClrSaveOtameshi_FBCOIN() => Counters?.m_ucFB_Coin = 0;
    public static bool IsOtameshi_FBCoin() => TrialCounters?.m_ucFB_Coin == 0;

    // Video rewards received today, counted by the video whatever it paid.
    public static int GetSaveOtameshi_ADCOIN() => Counters?.m_ucAd_Coin ?? 0;
    public static void SetSaveOtameshi_ADCOIN(int iCnt) => RewardCounters?.m_ucAd_Coin = Within(iCnt, GetKoukoku_OneDayCoinMax());
    public static void AddSaveOtameshi_ADCOIN(int iAddCoin) => SetSaveOtameshi_ADCOIN(GetSaveOtameshi_ADCOIN() + 1);
    public static void ClrSaveOtameshi_ADCOIN() => Counters?.m_ucAd_Coin = 0;

    // The position in the configured cycle of recipes after which an advert is offered.
    public static byte GetSaveOtameshi_ADRECIPE_DEBUG() => Counters?.m_ucAdRecipe_Movie ?? 0;
    public static void SetSaveOtameshi_ADRECIPE(int iPosition) => Counters?.m_ucAdRecipe_Movie = Within(iPosition);
    public static void ClrSaveOtameshi_ADRECIPE() => SetSaveOtameshi_ADRECIPE(0);

    public static byte GetSaveOtameshi_ADRECIPE()
    {
        byte position = GetSaveOtameshi_ADRECIPE_DEBUG();
        if (position == 0 || position < GetKoukokuTbl_Max())
            return position;

        qzDebug.Warning(
            $"keluGameInfo : GetSaveOtameshi_ADRECIPE() m_ucAdRecipe_Movieがテーブルより大きいです。{position}[{GetKoukokuTbl_Max()}]");
        ClrSaveOtameshi_ADRECIPE();
        return 0;
    }

    /// <summary>Moves on after a recipe, unless the last offer found no advert: then the same offer comes again.</summary>
    public static void AddSaveOtameshi_ADRECIPE(int iAddRecipe = 1)
    {
        if (TrialCounters == null || _MenuSystem.CHK_MM_ADSKIP_OTAMESHI())
            return;

        CLR_SAVE_OTAMESHI_ADRECIPE_LOOK();
        if (_MenuSystem.CHK_MM_KOUKOKU_ERROR())
            return;

        int position = GetSaveOtameshi_ADRECIPE_DEBUG() + iAddRecipe;
        SetSaveOtameshi_ADRECIPE(position < GetKoukokuTbl_Max() ? position : 0);
    }

    // Whether the advert on offer has been watched.
    public static int GET_SAVE_OTAMESHI_ADRECIPE_LOOK() => Counters?.m_ucAdMovie_Look ?? OTAMESHI_AD_LOOK_OFF;
    public static void CLR_SAVE_OTAMESHI_ADRECIPE_LOOK() => Counters?.m_ucAdMovie_Look = OTAMESHI_AD_LOOK_OFF;

    public static void SET_SAVE_OTAMESHI_ADRECIPE_LOOK()
    {
        if (Counters is not { } counters)
            return;

        counters.m_ucAdMovie_Look = OTAMESHI_AD_LOOK_ON;
        _MenuSystem.SET_MM_SAVE_ON();
    }

    // Whether playing has earned a coin yet.
    public static bool CHK_SAVE_OTAMESHI_COIN_ON() => Counters?.m_ucCoinGet == OTAMESHI_AD_LOOK_ON;
    public static void CLR_SAVE_OTAMESHI_COIN_ON() => Counters?.m_ucCoinGet = OTAMESHI_AD_LOOK_OFF;

    public static void SET_SAVE_OTAMESHI_COIN_ON()
    {
        if (!AreAdvertNoticesSkipped)
            TrialCounters?.m_ucCoinGet = OTAMESHI_AD_LOOK_ON;
    }

    // Adverts watched in all, and the extra coins that each further one pays because of them.
    public static uint GetSaveOtameshi_AdLookCnt() => Counters?.m_uiAdLookCnt ?? 0;
    public static int GetSaveOtameshi_AdCoin() => Counters?.m_ucAdCoinNo ?? 0;
    public static void ClrSaveOtameshi_AdLookCnt() => Counters?.m_uiAdLookCnt = 0;

    public static void SetSaveOtameshi_AdLookCnt(uint uiAdLookCnt)
    {
        Counters?.m_uiAdLookCnt = uiAdLookCnt;
        Counters?.m_ucAdCoinNo = (byte)GetSaveOtameshi_Add_AdCoin(uiAdLookCnt);
    }

    public static void AddSaveOtameshi_AdLookCnt()
    {
        if (RewardCounters is { } counters)
            SetSaveOtameshi_AdLookCnt(OneMore(counters.m_uiAdLookCnt));
    }

    // Offers that opened by themselves today.
    public static int GetSaveOtameshi_AdPopupMax() => Math.Min(GetKoukoku_OneDayCoinMax(), OTAMESHI_AD_POPUP_MAX);
    public static int GetSaveOtameshi_AdPopupCnt() => Counters?.m_ucAdPopupCnt ?? 0;
    public static void SetSaveOtameshi_AdPopupCnt(int iCnt) => Counters?.m_ucAdPopupCnt = Within(iCnt);
    public static void ClrSaveOtameshi_AdPopupCnt() => SetSaveOtameshi_AdPopupCnt(0);
    public static bool ChkSaveOtameshi_AdPopupCnt() => Counters?.m_ucAdPopupCnt < GetSaveOtameshi_AdPopupMax();

    public static void AddSaveOtameshi_AdPopupCnt() =>
        RewardCounters?.m_ucAdPopupCnt = Within(GetSaveOtameshi_AdPopupCnt() + 1, GetSaveOtameshi_AdPopupMax());

    // Adverts shown in the item store today, and their pause until the next recipe.
    public static uint GetSaveOtameshi_AdLookCnt_ItemStore() => Counters?.m_uiAdLookCnt_ItemStore ?? 0;
    public static void SetSaveOtameshi_AdLookCnt_ItemStore(uint uiCnt) => Counters?.m_uiAdLookCnt_ItemStore = uiCnt;
    public static void ClrSaveOtameshi_AdLookCnt_ItemStore() => SetSaveOtameshi_AdLookCnt_ItemStore(0);

    public static void AddSaveOtameshi_AdLookCnt_ItemStore() =>
        RewardCounters?.m_uiAdLookCnt_ItemStore = OneMore(GetSaveOtameshi_AdLookCnt_ItemStore());

    public static bool IsSaveOtameshi_AdLookStop_ItemStore() => Counters?.m_ucAdLookStop_ItemStore == 1;
    public static void SetSaveOtameshi_AdLookStop_ItemStore() => RewardCounters?.m_ucAdLookStop_ItemStore = 1;
    public static void ClrSaveOtameshi_AdLookStop_ItemStore() => Counters?.m_ucAdLookStop_ItemStore = 0;

    // The player's "no adverts" option.
    public static bool GetSaveOtameshi_Ad_Off() => Counters?.m_bAd_Off ?? true;
    public static void SetSaveOtameshi_Ad_Off(bool bOff) => Counters?.m_bAd_Off = bOff;

    static byte Within(int count, int limit = byte.MaxValue) => byte.CreateSaturating(Math.Min(count, limit));

    static uint OneMore(uint count) => uint.CreateSaturating(count + 1L);
}
