namespace Kelu.Tests;

public sealed class GameServiceTests : SaveTest
{
    public GameServiceTests() => StartSave();

    [Fact]
    public void OnADesktopNobodyWaitsForASignIn()
    {
        qzSaveData.SET_SAVE_GOOGLE_LOGIN(true);
        qzAchieveIF.Init(null);
        func_GCButton.SetGoogleLogInOut();
        Assert.Equal((true, false), (func_GCButton.IsGoogleLogInOutEnd(), func_GCButton.IsSignIn()));
        Assert.False(qzSaveData.GET_SAVE_GOOGLE_LOGIN());
    }

    [Fact]
    public void ASignInIsWaitedForAndWrittenToTheSave()
    {
        var platform = new SampleGameService();
        DevicePlatform.Current = platform;
        qzAchieveIF.Init(null);
        qzGCConnectCheck.Init(qzGCConnectCheck.Template);
        func_GCButton.SetGoogleLogInOut();
        Hand.Frames(5);
        Assert.False(func_GCButton.IsGoogleLogInOutEnd());

        platform.Answer!(true);
        Hand.Frames();
        Assert.True(func_GCButton.IsSignIn());
        Assert.Contains("\"m_bGoogleLogin\":true", TextUnder(MainKey));

        func_GCButton.SetGoogleLogInOut();
        Hand.Frames();
        Assert.Contains("\"m_bGoogleLogin\":false", TextUnder(MainKey));
    }

    [Fact]
    public void EveryAchievementHasItsOwnNumberAndShare()
    {
        AchieveTable[] all =
            [.. GCRegist.acRcpTbl, .. GCRegist.acGldTbl, .. GCRegist.acCokTbl, .. GCRegist.acCmbTbl, .. GCRegist.acDscTbl];
        Assert.Equal(Enumerable.Range(0, qzAchieve.getItemNum()), all.Select(rung => rung.AchieveIdx));
        Assert.Equal([100, 100, 46, 23], GCRegist.acRcpTbl.Select(rung => (int)rung.Percent(7)));
    }
}
