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
    public void WithAdvertsEachCallerHearsTheResultOnce()
    {
        var platform = new PlatformWithAdverts();
        PublisherPlatform.Current = platform;
        SDKManager.ShowVideo(VideoData.v_buff_mfzs, _answers.Add);
        SDKManager.OnShowMSG(null, "");
        platform.Ready = true;
        SDKManager.ShowVideo(VideoData.v_buff_mfzs, _answers.Add);
        SDKManager.ShowVideo(VideoData.v_buff_mfzs, _answers.Add);
        ADManager.VideoCallBack(VideoData.v_buff_mfzs, ADResult.Success);
        ADManager.VideoCallBack(VideoData.v_buff_mfzs, ADResult.Failed);
        Hand.Wait(3);

        Assert.Equal([false, true, true], _answers);
        Assert.Equal([VideoData.Native], platform.Opened);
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
