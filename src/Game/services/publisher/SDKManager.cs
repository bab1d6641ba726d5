using System.Globalization;

namespace Kelu.Game;

/// <summary>The one place through which screens reach the publisher's platform: its adverts, pages and statistics.</summary>
public static class SDKManager
{
    internal const string CommonChannel = "common";

    static readonly Dictionary<string, string> cacheDic = [];
    static bool _isOpenExitPanel;
    static bool? _wasNetOn;

    /// <summary>
    /// Whether there was a network when a screen first asked. Whether there is a video, tells <see cref="HasVideo"/>.
    /// </summary>
    public static bool isGetCustomerSwitch => _wasNetOn ??= qzSnsIF.isNetOn();

    /// <summary>Whether a real video is to be had, so that a button may announce one.</summary>
    public static bool HasVideo => ADManager.IsAdReady(VideoData.v_buff_mfzs);

    static PublisherPlatform Platform => PublisherPlatform.Current;

    static bool SkipsVideos => IsCommon() || IsSucai();

    public static bool IsCommon() => Platform.GetChannel() == CommonChannel;

    public static bool IsSucai() => Platform.GetChannel() == "sucai";

    public static bool IsAdReady(string position) => SkipsVideos || ADManager.IsAdReady(position);

    /// <summary>The callback learns whether the reward was earned; it may be called at once.</summary>
    public static void ShowVideo(string position, Action<bool>? callback)
    {
        if (SkipsVideos)
        {
            callback?.Invoke(true);
            return;
        }

        if (!ADManager.IsAdReady(position)) Scenes.Find<_MainSystem>()?.RVErrorEvent();
        ShowInterstitial(position, callback);
    }

    public static void ShowInterstitial(string position, Action<bool>? callback) =>
        ADManager.OpenAd(position, (result, _) => callback?.Invoke(result == ADResult.Success));

    public static void ShowBanner() => ADManager.OpenAd(VideoData.Banner);

    public static void HideBanner() => ADManager.CloseAd(VideoData.Banner);

    /// <summary>Shows the native advert in an area, once it is ready.</summary>
    public static void OnShowMSG(SceneObject? area, string title)
    {
        area?.Active = true;
        ADManager.OpenYsAdWhenReady(area, VideoData.Native);
    }

    public static void OnHideMSG(SceneObject? area, string title)
    {
        area?.Active = false;
        ADManager.CloseAd(title);
    }

    public static void CloseNative() => ADManager.CloseAd(VideoData.Native);

    public static void ShowMiniVideo(SceneObject? area)
    {
        if (area != null) ADManager.OpenYsAd(area, VideoData.MiniVideo);
    }

    public static void HideMiniVideo() => ADManager.CloseAd(VideoData.MiniVideo);

    /// <summary>The publisher's contact address.</summary>
    public static string GetCompany() => Platform.getConfigPulbexValue("Email");

    public static void ShowPrivacy() => Platform.OpenPrivacyPolicy();

    public static void ShowUserAgree() => Platform.OpenUserAgreementByWeb();

    public static void ShowMoreGame() => Platform.OpenMoreGame();

    /// <summary>Opens the platform's exit dialog, or else the caller's, who then calls <see cref="RevertExitStatus"/>.</summary>
    public static void ShowExitGame(Action showOwnPanel)
    {
        if (_isOpenExitPanel) return;
        _isOpenExitPanel = !Platform.IsSupportExit();
        if (_isOpenExitPanel) showOwnPanel();
        else Platform.OpenExitGame();
    }

    public static void RevertExitStatus() => _isOpenExitPanel = false;

    public static bool GetExitStatus() => _isOpenExitPanel;

    public static void TJCustomEvent(string name) => Platform.TJCustomEvent(name, null);

    /// <summary>The dictionary is shared: the next event empties it.</summary>
    public static Dictionary<string, string> GetBaseDic()
    {
        cacheDic.Clear();
        (cacheDic["appid"], cacheDic["pid"]) = (Platform.GetAppid(), Platform.GetPrjid());
        return cacheDic;
    }

    public static void SendDicEventTj(string name, string key, string value)
    {
        cacheDic.Clear();
        cacheDic[key] = value;
        Platform.TJCustomEvent(name, cacheDic);
    }

    /// <summary>From milliseconds since the start of 1970 in UTC.</summary>
    public static DateTime ConvertUtcToDateTime(string milliseconds) =>
        DateTime.UnixEpoch.AddTicks(long.Parse(milliseconds, CultureInfo.InvariantCulture) * TimeSpan.TicksPerMillisecond);

    public static long ConvertDateTimeToUtc_13(DateTime time) =>
        (long)Math.Round((time.ToUniversalTime() - DateTime.UnixEpoch).TotalMilliseconds);
}
