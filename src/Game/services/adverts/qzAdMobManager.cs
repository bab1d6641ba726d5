/*
 * Holds the load state and display flag of each advert, and is the link between qzAdManager's
 * steps and AdvertNetwork. A request moves a state from NONE or ERROR to LOADING, and the
 * network's answer to DONE or ERROR. Showing uses the advert up, which returns the state to NONE
 * and raises the flag; the answer to the show lowers it, and the watching step polls for that. The
 * number in _showing ties an answer to its show.
 */
namespace Kelu.Game;

/// <summary>
/// Keeps what the advert network has loaded and is showing. Without a network a request stays loading.
/// </summary>
public sealed class qzAdMobManager : Component
{
    public string Android_Interstitial = "", Android_Interstitial_Child = "", Android_Reward = "", Android_Reward_Child = "";

    public eAdLoadState m_bIsBannerLoaded, m_bIsInterLoaded, m_bIsRewardLoaded;
    public bool m_bIsBannerShow, m_bIsInterShow, m_bIsRewardShow;
    public bool m_bCloseInterstitial;
    public int m_bRewardCount;

    /// <summary>Counts the adverts shown, so that a late answer is not taken for that of the next.</summary>
    int _showing;

    public void RequestInterstitial()
    {
        if (m_bIsInterLoaded is eAdLoadState.LOADING or eAdLoadState.DONE) return;
        // Set before the request, since a network may answer within the call and Answered accepts
        // an answer only in LOADING.
        m_bIsInterLoaded = eAdLoadState.LOADING;
        m_bCloseInterstitial = false;
        Request(eAdType.PICTURE, Android_Interstitial, Android_Interstitial_Child,
            isLoaded => m_bIsInterLoaded = Answered(m_bIsInterLoaded, isLoaded));
    }

    public void RequestRewardInterstitial()
    {
        if (m_bIsRewardLoaded is eAdLoadState.LOADING or eAdLoadState.DONE) return;
        m_bIsRewardLoaded = eAdLoadState.LOADING;
        Request(eAdType.MOVIE, Android_Reward, Android_Reward_Child,
            isLoaded => m_bIsRewardLoaded = Answered(m_bIsRewardLoaded, isLoaded));
    }

    public void ShowInterstitial()
    {
        if (!IsInterstitialReady()) return;
        // The loaded advert is spent, and NONE lets the next reload request another.
        m_bIsInterLoaded = eAdLoadState.NONE;
        m_bIsInterShow = true;
        // The sound returns through qzAdManager.Close or GiveUp, not here.
        qzAdManager.SoundOFF();
        Show(eAdType.PICTURE);
    }

    public void ShowReward()
    {
        if (!IsRewardReady()) return;
        m_bRewardCount = 0;
        m_bIsRewardLoaded = eAdLoadState.NONE;
        // Raised before Show, because an answer given within that call lowers it again.
        m_bIsRewardShow = true;
        Show(eAdType.MOVIE);
    }

    /// <summary>Waits no longer for the end of what is being shown. An answer that comes later counts for nothing.</summary>
    public void Abandon()
    {
        // Breaks the match with the number the running show has kept. If that was 1, _showing is
        // now 2 and the next show gets 3, so an answer to the first is ignored.
        _showing++;
        m_bIsInterShow = m_bIsRewardShow = false;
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

    /// <summary>
    /// An answer that comes when nothing is loading, such as a second one after the advert was
    /// shown, leaves the state as it is.
    /// </summary>
    static eAdLoadState Answered(eAdLoadState state, bool isLoaded) =>
        state != eAdLoadState.LOADING ? state : isLoaded ? eAdLoadState.DONE : eAdLoadState.ERROR;

    static void Request(eAdType type, string unit, string childUnit, Action<bool> done)
    {
        // Read for each request, so a change of age takes effect with the next load.
        bool isChild = keluGameInfo.IsKoukoku_Child();
        AdvertNetwork.Current?.Load(type, isChild ? childUnit : unit, isChild, done);
    }

    void Show(eAdType type)
    {
        int showing = ++_showing;
        AdvertNetwork.Current?.Show(type, isWatched =>
        {
            if (showing != _showing) return;
            // Must be in place before the flag falls, as the reward is read once the show is seen
            // to have ended. Abandon doesn't clear it.
            if (type == eAdType.MOVIE && isWatched) m_bRewardCount = 1;
            Abandon();
        });
    }
}
