namespace Kelu.Tests;

/// <summary>A publisher that serves adverts, and notes those that it was to show in an area.</summary>
sealed class PlatformWithAdverts : PublisherPlatform
{
    public readonly List<string> Opened = [];
    public bool Ready, EndsAtOnce;

    public override string GetChannel() => "shop";
    public override bool IsAdReady(string position) => Ready;
    public override void OpenYsAd(SceneObject? area, string position) => Opened.Add(position);

    public override void OpenAd(string position)
    {
        if (EndsAtOnce) ADManager.VideoCallBack(position, ADResult.Success);
    }
}
