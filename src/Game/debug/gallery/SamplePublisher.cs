namespace Kelu.Game;

/// <summary>
/// A publisher for the gallery and the tests. Its videos last no time; what it
/// is to show in an area, it marks by a card of that size.
/// </summary>
sealed class SamplePublisher : PublisherPlatform
{
    public readonly Dictionary<string, SceneObject> Shown = [];

    public bool Ready = true, EndsAtOnce = true;
    public string Channel = "shop";

    public override string GetChannel() => Channel;
    public override bool IsAdReady(string position) => Ready;
    public override string getConfigPulbexValue(string key) => key == "Email" ? "hello@example.com" : "";

    public override void OpenAd(string position)
    {
        if (EndsAtOnce) End(position, 0);
    }

    /// <param name="result">0 for an advert that was watched to its end.</param>
    public static void End(string position, int result) =>
        ADManager.VideoCallBack($$"""{ "adName": "{{position}}", "adResult": {{result}} }""");

    public override void OpenYsAd(string position, int width, int height, int x, int y)
    {
        CloseAd(position);
        var screen = qzSysDef.GetScreenRect_2D();
        float unit = 1 / Screen.PixelsPerUnit;
        var card = SystemBoard.FrontGroup(position, null);
        Ui.Image(card, UiSprites.Card(unit * width, unit * height, Slabs.Cream, corner: 12),
            screen.X + unit * (x + width / 2f), screen.Y + screen.Height - unit * (y + height / 2f));
        Ui.Picture(card.Children[0], "newspaper", 0.6f * unit * height);
        Shown[position] = card;
    }

    public override void CloseAd(string position)
    {
        if (Shown.Remove(position, out var card)) card.Destroy();
    }
}
