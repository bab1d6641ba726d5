namespace Kelu.Game;

/// <summary>
/// Asks the platform for adverts by their position, and brings each result to whoever waits for it. The game is silent meanwhile.
/// </summary>
public static class ADManager
{
    const float CheckSeconds = 1;

    /// <summary>A platform that says nothing for so long has lost the advert.</summary>
    const float SecondsUntilLost = 120;

    /// <summary>More parts than this make a message that is not for us.</summary>
    const int MostParts = 5;

    static readonly Dictionary<string, Showing> callFunDt = [];

    /// <summary>The adverts that open in their area as soon as they are ready.</summary>
    static readonly Dictionary<string, SceneObject?> ysEnumDics = [];

    static float s_sinceCheck;

    static PublisherPlatform Platform => PublisherPlatform.Current;

    public static bool IsAdReady(string position) => Platform.IsAdReady(position);

    /// <summary>An advert that is not ready answers at once. The banner is asked for in any case.</summary>
    public static void OpenAd(string position, Action<ADResult, ADParam?>? onResult = null)
    {
        if (!IsAdReady(position) && position != VideoData.Banner)
        {
            onResult?.Invoke(ADResult.NotReady, null);
            return;
        }

        if (onResult != null)
        {
            Sounds.Current.IsPaused = true;
            callFunDt[position] = new(callFunDt.GetValueOrDefault(position)?.OnResult + onResult, Time.UnscaledNow);
        }
        Platform.OpenAd(position);
    }

    /// <summary>Without an area there is no room for it.</summary>
    public static void OpenYsAd(SceneObject? area, string position)
    {
        if (area?.Get<AdvertArea>() is not { } room) return;
        var (width, height, x, y) = room.OnScreen();
        Platform.OpenYsAd(position, width, height, x, y);
    }

    /// <summary>Only what has room waits, as it keeps others from opening the same advert.</summary>
    public static void OpenYsAdWhenReady(SceneObject? area, string position)
    {
        if (area?.Get<AdvertArea>() == null) return;
        if (ysEnumDics.TryAdd(position, area)) OpenWhatIsReady();
        else qzDebug.Report("Don't open same positionName repeated!");
    }

    public static void CloseAd(string position)
    {
        ysEnumDics.Remove(position);
        Platform.CloseAd(position);
    }

    /// <summary>The platform reports the end of an advert. An empty report ends all that are waited for.</summary>
    public static void VideoCallBack(string message)
    {
        if (message.Trim().Split('#').Length > MostParts) return;
        var report = new ADParam(JsonTree.Parse(message));
        string[] ended = report.adName != "" ? [report.adName] : [.. callFunDt.Keys];
        foreach (string position in ended) End(position, report);
    }

    /// <summary>Called in every frame.</summary>
    public static void Run()
    {
        if ((s_sinceCheck += Time.UnscaledDelta) < CheckSeconds) return;
        OpenWhatIsReady();
        foreach (var (position, showing) in callFunDt.ToArray())
            if (Time.UnscaledNow - showing.Since > SecondsUntilLost) End(position, new(JsonTree.Empty));
    }

    static void End(string position, ADParam report)
    {
        if (!callFunDt.Remove(position, out var showing)) return;
        Sounds.Current.IsPaused = false;
        showing.OnResult(report.Result, report);
    }

    static void OpenWhatIsReady()
    {
        s_sinceCheck = 0;
        foreach (var (position, area) in ysEnumDics.ToArray())
            if (IsAdReady(position) && ysEnumDics.Remove(position)) OpenYsAd(area, position);
    }

    sealed record Showing(Action<ADResult, ADParam?> OnResult, float Since);
}
