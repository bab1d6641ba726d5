using static Kelu.Game.eAdType;
using static Kelu.Game.qzAdManager;

namespace Kelu.Tests;

public sealed class AdvertManagerTests : SaveTest
{
    public AdvertManagerTests()
    {
        StartSave();
        Servers.Current.Set("test", "http://localhost/");
        Tolerate("the advert settings have no entry"); // No version file has ranked the networks.
    }

    static qzAdMobManager Network => instance!.m_ObjAdMob;

    [Fact]
    public void ThereIsNoManagerUntilTheAgeIsKnown()
    {
        Init(null);
        Assert.Null(instance);
        Assert.False(IsAbleToShow(MOVIE));
    }

    [Theory]
    [InlineData(MOVIE, eAdState.CLOSE)]
    [InlineData(PICTURE, eAdState.DONE)]
    public void AnAdvertThatNeverLoadsClosesAtOnce(eAdType type, eAdState end)
    {
        Start();
        Assert.False(IsAbleToShow(type));
        Show(type);
        Assert.Equal(eAdState.RUNNING, GetAdState(type));
        Hand.Frames();
        Assert.Equal(end, GetAdState(type));
    }

    [Fact]
    public void AVideoWatchedToItsEndIsRewardedAndTheNextIsLoaded()
    {
        Start();
        Network.m_bIsRewardLoaded = eAdLoadState.DONE;
        Assert.True(IsAbleToShow(MOVIE));
        Show(MOVIE);
        Hand.Frames(10);
        Assert.Equal(eAdState.RUNNING, GetAdState(MOVIE));

        (Network.m_bRewardCount, Network.m_bIsRewardShow) = (1, false);
        Hand.Frames(2);
        Assert.Equal((eAdState.DONE, eAdLoadState.LOADING), (GetAdState(MOVIE), GetLoadState(MOVIE)));
    }

    [Fact]
    public void AnAdvertThatHangsIsClosedByForceAndTheSoundComesBack()
    {
        Start();
        Network.m_bIsInterLoaded = eAdLoadState.DONE;
        Show(PICTURE);
        World.SetFocus(false);
        Hand.Frames(200);
        World.SetFocus(true);
        Hand.Frames(170);
        Assert.Equal((eAdState.RUNNING, 0f), (GetAdState(PICTURE), Sounds.Current.Volume));
        Hand.Frames(20);
        Assert.Equal((eAdState.CLOSE, 1f), (GetAdState(PICTURE), Sounds.Current.Volume));
    }

    void Start()
    {
        _MenuSystem.SET_MM_AGE(30);
        Init(null);
        Hand.Frames(2);
    }
}
