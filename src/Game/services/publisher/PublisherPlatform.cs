namespace Kelu.Game;

/// <summary>
/// What a publisher's platform offers the game. This one has no adverts, statistics or pages of its own, and its channel is
/// one on which the reward of a video is simply given. A platform that has more derives from it.
/// </summary>
public class PublisherPlatform
{
    public static PublisherPlatform Current { get; set; } = new();

    public virtual bool IsAdReady(string position) => false;

    /// <summary>Shows an advert, and reports its end to <see cref="ADManager.VideoCallBack"/>.</summary>
    public virtual void OpenAd(string position) { }

    /// <summary>Shows an advert within an area of the screen: pixels from its upper left corner.</summary>
    public virtual void OpenYsAd(string position, int width, int height, int x, int y) { }

    public virtual void CloseAd(string position) { }

    public virtual string GetChannel() => SDKManager.CommonChannel;

    public virtual string GetAppid() => "";

    public virtual string GetPrjid() => "";

    public virtual string getConfigPulbexValue(string key) => "";

    public virtual void OpenPrivacyPolicy() { }

    public virtual void OpenUserAgreementByWeb() { }

    public virtual void OpenMoreGame() { }

    /// <summary>Whether it has an exit dialog of its own.</summary>
    public virtual bool IsSupportExit() => false;

    public virtual void OpenExitGame() { }

    public virtual void ApplicationExit() => Application.Quit();

    public virtual void TJCustomEvent(string eventId, IReadOnlyDictionary<string, string>? attributes) { }

    public virtual void ShockPhone() { }

    public virtual void ShockPhoneTime(long milliseconds) { }

    public virtual void SetKeyEnable() { }

    public virtual void ShowToast(string text) { }
}
