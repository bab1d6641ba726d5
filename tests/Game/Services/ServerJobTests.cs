namespace Kelu.Tests;

public sealed class ServerJobTests : ServerTest
{
    public ServerJobTests()
    {
        keluSaveData.InitKeluSAVEdata();
        keluSaveData.firstCardLoad();
    }

    [Theory]
    [InlineData("""{ "time": 1800000000, "next": 0, "current": 3, "last": -1 }""", true)]
    [InlineData("""{ "time": 1e18, "next": 0, "current": 3, "last": -1 }""", false)]
    [InlineData("""{ "time": 1800000000 }""", false)]
    [InlineData("<html>", false)]
    public void TheServersTimeIsPublishedWhenItMakesSense(string reply, bool isTaken)
    {
        Server.Serve("jx00/pst_ranking/time.php", reply);
        var driver = keluSaveServer.Entry(null);
        driver.Run_Download_DateTime();
        LoopbackServer.StepUntil(driver.IsRunEnd);

        Assert.Equal(isTaken, _MenuSystem.IS_SET_SERVER_DATETIME());
        if (!isTaken) return;
        Assert.Equal(new DateTime(2027, 1, 15, 8, 0, 0), _MenuSystem.GET_SERVER_DATETIME(), TimeSpan.FromSeconds(1));
        Assert.Equal(new DateTime(2027, 1, 15, 0, 0, 0), _MenuSystem.GET_SERVER_DATETIME_ADJUST(), TimeSpan.FromSeconds(1));
    }

    [Fact]
    public void ASaveWithoutAnOwnerHasNoBackup()
    {
        var driver = keluSaveServer.Entry(null);
        driver.Run_SendAndDownload();
        Hand.Frames(5);
        Assert.True(driver.IsRunEnd());
        Assert.False(driver.IsDownloadOn());
        Assert.Empty(Server.Requests);
    }

    [Fact]
    public void DonatedCoinsAreSentOnceAndTheTotalComesBack()
    {
        Server.Serve("jx00/rental/add.php", "9007199254740993");
        keluSaveData.ADD_SAVE_THANQ_COIN_NOW(25);
        var transfer = keluSaveServer_Donation.Entry_Send(true);
        LoopbackServer.StepUntil(() => transfer == null);

        Assert.Equal("add=25&version=1.32.1", Assert.Single(Server.Requests).Body);
        Assert.Equal(9007199254740993ul, _MenuSystem.GET_MM_THANQ_COIN_WORLD());
        Assert.Null(keluSaveServer_Donation.Entry_Send(true));
    }

    [Fact]
    public void DonatedCoinsWaitWhileThereIsNoCoinServer()
    {
        Restart();
        Servers.Current.Set("time", Server.Root);
        keluSaveData.InitKeluSAVEdata();
        keluSaveData.firstCardLoad();
        keluSaveData.ADD_SAVE_THANQ_COIN_NOW(25);
        Assert.Null(keluSaveServer_Donation.Entry_Send(true));
        Assert.Equal(25, keluSaveData.GET_SAVE_THANQ_COIN_NOW());
    }

    [Fact]
    public void ANewPushTokenReplacesTheOldOne()
    {
        DevicePlatform.Current = new PhoneWithPushMessages();
        qzLanguage.InitSysLanguage();
        keluSaveData.SET_SAVE_NOTI_REGISTRATIONID("old");
        qzNotification.Init(null);
        Hand.Frames(5);
        Assert.True(qzNotification.isRun());

        Scenes.Find<qzGCM>()!.OnRegistrationReviced("new");
        LoopbackServer.StepUntil(() => !qzNotification.isRun() && Server.Requests.Count == 2);
        Assert.Contains(("POST", "/GAME01/FCM/DeviceIF/regist.php", "token=new&lang=_us&slang=en&tzone=00"), Server.Requests);
        Assert.Contains(("POST", "/GAME01/FCM/DeviceIF/delete.php", "token=old"), Server.Requests);
        Assert.Equal("new", keluSaveData.GET_SAVE_NOTI_REGISTRATIONID());
    }

    sealed class PhoneWithPushMessages : DevicePlatform
    {
        public override bool IsAndroid => true;
    }
}
