namespace Kelu.Game;

/// <summary>How an advert ended.</summary>
public enum ADResult { NotReady = -1, Success, Failed }

/// <summary>Asks the platform for adverts by their position, and brings each result to whoever waits for it.</summary>
public static class ADManager
{
    const float CheckSeconds = 1;

    static readonly Dictionary<string, Action<ADResult>> callFunDt = [];

    /// <summary>The adverts that open in their area as soon as they are ready.</summary>
    static readonly Dictionary<string, SceneObject?> ysEnumDics = [];

    static float s_sinceCheck;

    static PublisherPlatform Platform => PublisherPlatform.Current;

    public static bool IsAdReady(string position) => Platform.IsAdReady(position);

    /// <summary>An advert that is not ready answers at once. The banner is asked for in any case.</summary>
    public static void OpenAd(string position, Action<ADResult>? onResult = null)
    {
        if (!IsAdReady(position) && position != VideoData.Banner)
        {
            onResult?.Invoke(ADResult.NotReady);
            return;
        }

        if (onResult != null) callFunDt[position] = callFunDt.GetValueOrDefault(position) + onResult;
        Platform.OpenAd(position);
    }

    public static void OpenYsAd(SceneObject? area, string position) => Platform.OpenYsAd(area, position);

    public static void OpenYsAdWhenReady(SceneObject? area, string position)
    {
        if (ysEnumDics.TryAdd(position, area)) OpenWhatIsReady();
    }

    public static void CloseAd(string position)
    {
        ysEnumDics.Remove(position);
        Platform.CloseAd(position);
    }

    /// <summary>The platform reports the end of an advert.</summary>
    public static void VideoCallBack(string position, ADResult result)
    {
        if (callFunDt.Remove(position, out var callbacks)) callbacks(result);
    }

    /// <summary>Called in every frame.</summary>
    public static void Run()
    {
        if ((s_sinceCheck += Time.UnscaledDelta) >= CheckSeconds) OpenWhatIsReady();
    }

    static void OpenWhatIsReady()
    {
        s_sinceCheck = 0;
        foreach (var (position, area) in ysEnumDics)
            if (IsAdReady(position) && ysEnumDics.Remove(position)) OpenYsAd(area, position);
    }
}
