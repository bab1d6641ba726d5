using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;

namespace Kelu.Tests;

public sealed class PublisherTests : UiTest
{
    readonly List<bool> _answers = [];

    [Fact]
    public void WithoutAdvertsARewardIsGivenAtOnceAndAnInterstitialIsSkipped()
    {
        SDKManager.ShowVideo(VideoData.v_buff_mfzs, _answers.Add);
        SDKManager.ShowInterstitial(VideoData.p_pause, _answers.Add);
        Assert.Equal([true, false], _answers);
        Assert.True(SDKManager.IsAdReady(VideoData.v_buff_mfzs));
    }

    [Fact]
    public void WithAdvertsEachCallerHearsTheResultOnceAndTheGameIsSilentMeanwhile()
    {
        var platform = new SamplePublisher { Ready = false, EndsAtOnce = false };
        PublisherPlatform.Current = platform;
        SDKManager.ShowVideo(VideoData.v_buff_mfzs, _answers.Add);
        platform.Ready = true;
        SDKManager.ShowVideo(VideoData.v_buff_mfzs, _answers.Add);
        SDKManager.ShowVideo(VideoData.v_buff_mfzs, _answers.Add);
        Assert.True(Sounds.Current.IsPaused);
        SamplePublisher.End(VideoData.v_buff_mfzs, result: 0);
        SamplePublisher.End(VideoData.v_buff_mfzs, result: 1);

        Assert.Equal([false, true, true], _answers);
        Assert.False(Sounds.Current.IsPaused);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("no report", true)]
    [InlineData("""{ "adName": "pause", "adResult": 5 }""", true)]
    [InlineData("""{ "adName": "banner", "adResult": 0 }""", false)]
    [InlineData("1#2#3#4#5#6", false)]
    public void OnlyAReportOnTheAdvertEndsIt(string report, bool isEnded)
    {
        PublisherPlatform.Current = new SamplePublisher { EndsAtOnce = false };
        SDKManager.ShowInterstitial(VideoData.p_pause, _answers.Add);
        ADManager.VideoCallBack(report);
        Assert.Equal(isEnded ? [false] : [], _answers);
        Hand.Wait(125);
        Assert.Equal([false], _answers);
        Assert.False(Sounds.Current.IsPaused);
    }

    [Fact]
    public void AnAdvertOpensInItsAreaOnceItIsReady()
    {
        var platform = new SamplePublisher { Ready = false };
        PublisherPlatform.Current = platform;
        var area = AdvertArea.Reserve(Page, 100, 50, new(10 + 50 - Screen.Width / 2f, Screen.Height / 2f - 20 - 25, 0));
        SDKManager.OnShowMSG(null, "");
        SDKManager.OnShowMSG(area, "");
        Hand.Wait(2);
        Assert.Empty(platform.Shown);
        platform.Ready = true;
        Hand.Wait(2);
        Assert.Equal([VideoData.Native], platform.Shown.Keys);
        Assert.Equal((100, 50, 10, 20), area.Get<AdvertArea>()!.OnScreen());
        SDKManager.CloseNative();
        Assert.Empty(platform.Shown);
    }

    [Fact]
    public void PairsTravelAsTextAndBack()
    {
        var pairs = new Dictionary<string, string> { ["dish"] = "omelette", ["stars"] = "\"3\"" };
        string text = ToolManager.DicToString(pairs);
        Assert.Equal("dish|omelette\\stars|\"3\"\\", text);
        Assert.Equal(pairs, ToolManager.StringToDic(text + "no pair\\"));
        Assert.True(ToolManager.IsJson(ToolManager.DictionaryToJson(pairs)));
        Assert.False(ToolManager.IsJson(text));
        Assert.Equal("w6k=", ToolManager.Base64Encode("é"));
    }

    [Fact]
    public void TimesCountFromUtc()
    {
        var noon = SDKManager.ConvertUtcToDateTime("43200001");
        Assert.Equal((new DateTime(1970, 1, 1, 12, 0, 0, 1), DateTimeKind.Utc), (noon, noon.Kind));
        Assert.Equal(43200001, SDKManager.ConvertDateTimeToUtc_13(noon));
    }

    [Fact]
    public void AServiceWouldHearEachScreenOnceAndEventsByName()
    {
        var heard = new List<string>();
        qzFirebase_Analytics.Service = (name, _) => heard.Add(name);
        keluGAI.Entry();
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_TITLE);
        _MenuSystem.SET_MM_GAI_SEND_ON();
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_TITLE);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_FISH_SPOT);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_FISH_SPOT);
        keluGAI.LogEvent(eCATEGORY_PROCESS, "1.32.1", KELU_GAI_LABEL.eLABEL_NONE);
        keluGAI.LogEvent(eCATEGORY_FB_FRIEND, eACTION_S_TYPE, 3);
        keluGAI.LogEvent_Recipe(eCATEGORY_RECIPEC, (RECIPE_NO_DEF)12, (RECIPE_NO_DEF)7, 0);

        Assert.Equal(
            ["A1_eSCENE_FISH_SPOT", "A0_PROCESS_013201__NONE", "A0_FBFRIEND_STYPE__3", "A0_RECIPEC_RECIPE__007-012"], heard);
    }
}
