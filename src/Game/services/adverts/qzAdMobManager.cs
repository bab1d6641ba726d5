namespace Kelu.Game;

/// <summary>
/// The boundary to the advert network. A network would end a load with DONE or ERROR, clear the display flag when its advert
/// closes and count a video that was watched to the end. None is attached, so a request stays loading.
/// </summary>
public sealed class qzAdMobManager : Component
{
    public string Android_Interstitial = "", Android_Interstitial_Child = "", Android_Reward = "", Android_Reward_Child = "";

    public eAdLoadState m_bIsBannerLoaded, m_bIsInterLoaded, m_bIsRewardLoaded;
    public bool m_bIsBannerShow, m_bIsInterShow, m_bIsRewardShow;
    public bool m_bCloseInterstitial;
    public int m_bRewardCount;

    /// <summary>Where a network takes the requests: the kind of advert, its unit and whether it is for a child.</summary>
    public Action<eAdType, string, bool>? Network;

    public void RequestInterstitial()
    {
        if (m_bIsInterLoaded is eAdLoadState.LOADING or eAdLoadState.DONE) return;
        m_bIsInterLoaded = eAdLoadState.LOADING;
        m_bCloseInterstitial = false;
        Request(eAdType.PICTURE, Android_Interstitial, Android_Interstitial_Child);
    }

    public void RequestRewardInterstitial()
    {
        if (m_bIsRewardLoaded is eAdLoadState.LOADING or eAdLoadState.DONE) return;
        m_bIsRewardLoaded = eAdLoadState.LOADING;
        Request(eAdType.MOVIE, Android_Reward, Android_Reward_Child);
    }

    public void ShowInterstitial()
    {
        if (!IsInterstitialReady()) return;
        m_bIsInterLoaded = eAdLoadState.NONE;
        m_bIsInterShow = true;
        qzAdManager.SoundOFF();
    }

    public void ShowReward()
    {
        if (!IsRewardReady()) return;
        m_bRewardCount = 0;
        m_bIsRewardLoaded = eAdLoadState.NONE;
        m_bIsRewardShow = true;
    }

    public bool IsBannerReady() => m_bIsBannerLoaded == eAdLoadState.DONE;

    public bool IsInterstitialReady() => m_bIsInterLoaded == eAdLoadState.DONE;

    public bool IsRewardReady() => m_bIsRewardLoaded == eAdLoadState.DONE;

    public bool IsBannerShow() => m_bIsBannerShow;

    public eAdLoadState GetLoadState(eAdType type) => type switch
    {
        eAdType.MOVIE => m_bIsRewardLoaded,
        eAdType.PICTURE => m_bIsInterLoaded,
        _ => m_bIsBannerLoaded,
    };

    public bool IsDisplay(eAdType type) => type == eAdType.MOVIE ? m_bIsRewardShow : m_bIsInterShow;

    public int GetRewardCount() => m_bRewardCount;

    public void ClrRewardCount() => m_bRewardCount = 0;

    void Request(eAdType type, string unit, string childUnit)
    {
        bool isChild = keluGameInfo.IsKoukoku_Child();
        Network?.Invoke(type, isChild ? childUnit : unit, isChild);
    }
}
