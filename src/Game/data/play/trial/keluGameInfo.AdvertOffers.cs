using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;
using static Kelu.Game.KELU_GAI_LABEL;

namespace Kelu.Game;

// When an advert (koukoku) is offered, and what it pays.
public static partial class keluGameInfo
{
    const int AdCoinTableEnd = -1;

    static readonly AD_COIN_TBL[] s_clsAdCoinTbl_Array =
    [
        new(5), new(5), new(5), new(5), new(5), new(8), new(8), new(8), new(8), new(8), new(10), new(10), new(),
    ];

    public static int GetKoukokuTbl_Max() => keluJSON.GetADS_FrequencyTblMax();
    public static bool GetKoukokuTbl(int iTblNo) => keluJSON.GetADS_Frequency(iTblNo);
    public static int GetKoukoku_OneDayCoinMax() => keluJSON.GetADS_OneDayCoin();

    public static bool IsKoukoku_Child() => _MenuSystem.GET_MM_AGE() < _MenuSystem.AGE_KOUKOKU_OFF;
    public static bool IsAbleToShow(eAdType eType) => qzAdManager.IsAbleToShow(eType);

    /// <summary>Whether a picture advert can be shown; tells analytics if not.</summary>
    public static bool IsAbleToShow_GAI()
    {
        if (IsAbleToShow(eAdType.PICTURE))
            return true;

        qzDebug.Report("MG_MiniGameResult : entryKoukoku() 広告がありませんでした。");
        keluGAI.LogEvent(eCATEGORY_KOUKOKU2D, eACTION_ERROR, eLABEL_NONE);
        return false;
    }

    /// <summary>The advert that the recipe menu offers now; <paramref name="bGAI"/> reports the outcome to analytics.</summary>
    public static eOTAMESHI_KOUKOKU IsOtameshi_Koukoku(bool bGAI)
    {
        if (!_MenuSystem.CHK_MM_MODE_OTAMESHI()
            || AreAdvertNoticesSkipped
            || GET_SAVE_OTAMESHI_ADRECIPE_LOOK() == OTAMESHI_AD_LOOK_ON
            || GetSaveOtameshi_ADCOIN() >= GetKoukoku_OneDayCoinMax())
            return eOTAMESHI_KOUKOKU.NONE;

        _MenuSystem.CLR_MM_KOUKOKU_ERROR();
        if (!GetKoukokuTbl(GetSaveOtameshi_ADRECIPE()))
            return eOTAMESHI_KOUKOKU.NONE;

        var offer = BestAvailableAdvert();
        if (offer == eOTAMESHI_KOUKOKU.NONE)
            _MenuSystem.SET_MM_KOUKOKU_ERROR();
        if (bGAI || _MenuSystem.CHK_MM_APL_START_KOUKOKU())
            ReportOffer(offer);
        return offer;
    }

    /// <summary>
    /// The reward of the recipe menu's coin board: once, for a beginner short of a first trial, the larger one.
    /// </summary>
    public static eKELUCOIN GetOtameshi_KeluCoin() =>
        CHK_SAVE_OTAMESHI_COIN_ON()
        && GetROtameshi_Open(RECIPE_NO_DEF.NONE) == RECIPE_OTAMESHI_CLOSE
        && !IsROtameshi_ClearOne()
        && keluSaveData.GET_SAVE_PLAY_KELUCOIN() < OTAMESHI_RECIPE_COIN_FIRST
        && !_MenuSystem.CHK_KOUKOKU_CANCEL_50()
            ? eKELUCOIN.COIN_AD_MOVIE_FIRST
            : eKELUCOIN.COIN_AD_MOVIE;

    /// <summary>The extra coins that an advert pays after so many have been watched.</summary>
    public static int GetSaveOtameshi_Add_AdCoin(uint uiAdLookCnt) =>
        s_clsAdCoinTbl_Array.First(row => row.m_iLookAdd == AdCoinTableEnd || row.m_iLookCnt > uiAdLookCnt).m_iAddCoinNo;

    /// <summary>The advert count credited to an old save: one step for each trial that it has finished.</summary>
    public static int GetOtameshi_RecipeToAdCnt()
    {
        int steps = Math.Min(GetROtameshi_ClearCnt(), s_clsAdCoinTbl_Array.Length - 1);
        return steps == 0 ? 0 : s_clsAdCoinTbl_Array[steps - 1].m_iLookCnt;
    }

    /// <summary>Notes that a picture advert has given its ingredient item during this recipe.</summary>
    public static void SET_AD_PIC_FOODON() => s_strGameInfo.m_bADPic_Foodon |= _MenuSystem.CHK_MM_MODE_FOODON();
    public static void CLR_AD_PIC_FOODON() => s_strGameInfo.m_bADPic_Foodon = false;

    /// <summary>A picture advert gives no ingredient item now: it is one of the first two steps, or one was given.</summary>
    public static bool CHK_AD_PIC_FOODON() =>
        _MenuSystem.CHK_MM_MODE_FOODON() && (GET_MGCURNO() < 2 || s_strGameInfo.m_bADPic_Foodon);

    /// <summary>Whether a well-played step may be followed by an advert offer: always.</summary>
    public static bool CHK_KOUKOKU_MG_CNT() => true;
    public static void CLR_KOUKOKU_MG_CNT() => s_strGameInfo.m_iKoukokuMGCnt = 0;

    static void InitAdCoinTbl()
    {
        int total = 0;
        foreach (var (step, row) in s_clsAdCoinTbl_Array.Index())
        {
            total += row.m_iLookAdd;
            row.m_iLookCnt = row.m_iLookAdd == AdCoinTableEnd ? AdCoinTableEnd : total;
            row.m_iAddCoinNo = step;
        }
    }

    static eOTAMESHI_KOUKOKU BestAvailableAdvert()
    {
        if (IsAbleToShow(eAdType.MOVIE))
            return eOTAMESHI_KOUKOKU.MOVIE;
        return IsAbleToShow(eAdType.PICTURE) ? eOTAMESHI_KOUKOKU.CHIRASHI : eOTAMESHI_KOUKOKU.NONE;
    }

    static void ReportOffer(eOTAMESHI_KOUKOKU offer)
    {
        bool atStartUp = _MenuSystem.CHK_MM_APL_START_KOUKOKU();
        keluGAI.LogEvent(eCATEGORY_KOUKOKU, eACTION_START, atStartUp ? eLABEL_APL_START : eLABEL_NONE);
        if (offer != eOTAMESHI_KOUKOKU.NONE)
            return;

        bool loading = qzAdManager.GetLoadState(eAdType.MOVIE) == eAdLoadState.LOADING;
        keluGAI.LogEvent(eCATEGORY_KOUKOKU, eACTION_ERROR, loading ? eLABEL_DOING : eLABEL_NONE);
        keluGAI.LogEvent(eCATEGORY_KOUKOKU, eACTION_ERROR2, eLABEL_NONE);
    }

    /// <summary>One step of the growing advert reward: the adverts that it takes, and those taken up to its end.</summary>
    public sealed class AD_COIN_TBL(int iLookAdd = AdCoinTableEnd)
    {
        public readonly int m_iLookAdd = iLookAdd;
        public int m_iLookCnt;
        public int m_iAddCoinNo;
    }
}
