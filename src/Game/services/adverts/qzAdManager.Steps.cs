/*
 * Drives the adverts as a state machine: OnUpdate carries out one step a frame, and the step
 * returns the next. A show goes from ShowVideo or ShowPicture to its watching step, then through
 * Close to Reload, which fetches a replacement. qzAdManager.Show starts this by writing state and
 * setting _secondsShown to 0.
 */
namespace Kelu.Game;

// Loading and showing, a step a frame.
public sealed partial class qzAdManager
{
    enum Step
    {
        Idle = 0,
        Reload = 10,
        WaitForBoth = 11,
        LoadVideo = 15,
        WaitForVideo = 16,
        WaitForPicture = 17,
        ShowVideo = 20,
        WatchVideo = 21,
        ShowPicture = 40,
        WatchPicture = 41,
    }

    /// <summary>How long an advert may still count as running after the player has come back to the game.</summary>
    const float FramesUntilForcedClose = 180;

    /// <summary>No advert is as long as this. A network that says nothing for so long has lost it.</summary>
    const float SecondsUntilLost = 120;

    Step state;
    float _secondsShown;

    protected override void OnStarted()
    {
        // A Show or a reload asked for before the start has already set state and must not be
        // overwritten.
        if (state == Step.Idle) state = Step.LoadVideo;
    }

    protected override void OnUpdate()
    {
        // A waiting step whose condition isn't met falls to the last arm and stays. ERROR ends the
        // waiting too, as only LOADING holds it.
        state = state switch
        {
            Step.Reload => RequestBoth(),
            Step.WaitForBoth when !IsLoading(eAdType.MOVIE) && !IsLoading(eAdType.PICTURE) => Step.Idle,
            Step.LoadVideo => RequestVideo(),
            Step.WaitForVideo when !IsLoading(eAdType.MOVIE) => RequestPicture(),
            Step.WaitForPicture when !IsLoading(eAdType.PICTURE) => Step.Idle,
            Step.ShowVideo => m_ObjAdMob.IsRewardReady() ? ShowVideo() : Close(),
            Step.WatchVideo when !m_ObjAdMob.IsDisplay(eAdType.MOVIE) => Close(),
            Step.ShowPicture => m_ObjAdMob.IsInterstitialReady() ? ShowPicture() : Close(),
            Step.WatchPicture when !m_ObjAdMob.IsDisplay(eAdType.PICTURE) => Close(),
            _ => state,
        };
        // The sum grows only while an advert is open. GiveUp leaves state alone: the watching step
        // finds nothing on display in the next frame and goes on to Close.
        if (!m_bIsClose && (_secondsShown += Time.UnscaledDelta) > SecondsUntilLost) GiveUp();
    }

    static bool IsLoading(eAdType type) => GetLoadState(type) == eAdLoadState.LOADING;

    void Reload()
    {
        GetAdsPriority();
        state = Step.Reload;
    }

    Step RequestBoth()
    {
        m_ObjAdMob.RequestInterstitial();
        m_ObjAdMob.RequestRewardInterstitial();
        return Step.WaitForBoth;
    }

    Step RequestVideo()
    {
        m_ObjAdMob.RequestRewardInterstitial();
        return Step.WaitForVideo;
    }

    Step RequestPicture()
    {
        m_ObjAdMob.RequestInterstitial();
        return Step.WaitForPicture;
    }

    Step ShowVideo()
    {
        m_ObjAdMob.ShowReward();
        return Step.WatchVideo;
    }

    Step ShowPicture()
    {
        m_ObjAdMob.ShowInterstitial();
        return Step.WatchPicture;
    }

    /// <summary>
    /// Also reached when nothing was ready to show, so that a caller who polls isn't left at
    /// RUNNING.
    /// </summary>
    Step Close()
    {
        m_bIsClose = true;
        SoundON();
        return Step.Reload;
    }

    protected override void OnFocusChanged(bool hasFocus)
    {
        // GiveUp does nothing if the advert has closed before the delay is over.
        if (hasFocus && !m_bIsClose)
            task_Invoke.Entry_Frame(Object, qzSysDef.qzCHG_FPS60(FramesUntilForcedClose), static _ => GiveUp(), null);
    }
}
