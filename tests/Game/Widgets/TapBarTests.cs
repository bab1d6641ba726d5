using static Kelu.Game.MG_TAPBAR_JUDGE;

namespace Kelu.Tests;

public class TapBarTests : WidgetTest
{
    const int Travel = 60;

    MG_TapBar bar = null!;

    [Theory]
    [InlineData(10, NG)]
    [InlineData(58, OK)]
    [InlineData(75, OK)]
    public void ATapIsJudgedByTheFrontIcon(int frames, MG_TAPBAR_JUDGE expected)
    {
        Begin(MENU_MODE_DEF.RECIPE);
        Send();
        Hand.Frames(frames - 4);
        Tap();
        Assert.Equal((expected, NONE, false), (bar.GetJudge(), bar.GetJudge(), bar.GetWaitJust()));
    }

    [Fact]
    public void WhoTapsInTimeMayHoldOn()
    {
        Begin(MENU_MODE_DEF.RECIPE);
        Send();
        Hand.WaitUntil(() => Front!.CheckStat_Execute());
        Hand.Press(Hand.PlaceOf(Scenes.Find("TapButton")!));
        Hand.Wait(1);
        Hand.Release();
        Hand.Frames();
        Assert.Equal(OK, bar.GetJudge());
    }

    [Fact]
    public void TapsOnTimeMakeTheNextIconsFasterUntilOneIsMissed()
    {
        Begin(MENU_MODE_DEF.CHALLENGE);
        Send();
        Hand.WaitUntil(() => Front!.CheckStat_Execute());
        Tap();
        Assert.True(bar.GetWaitJust());
        Send();
        int sooner = FramesToTarget();

        Hand.WaitUntil(() => Front == null, seconds: 3);
        Send();
        Assert.Equal(sooner + 1, FramesToTarget());
    }

    [Fact]
    public void AStoppedBarRefusesTapsAndAClosedOneLeaves()
    {
        Begin(MENU_MODE_DEF.RECIPE);
        Send();
        bar.SetStop(true);
        Hand.WaitUntil(() => bar.GetStat() == MG_TAPBAR_STAT.OK_NOW);
        Tap();
        Assert.Equal(NONE, bar.GetJudge());
        bar.SetStop(false);
        Hand.Frames(2);
        Tap();
        Assert.Equal(OK, bar.GetJudge());

        bar.SetEnd();
        Hand.WaitUntil(bar.IsEnd, seconds: 1);
        Assert.False(bar.IsEnd());
        Hand.WaitUntil(() => bar == null, seconds: 1);
    }

    MG_TapBar_Icon? Front => bar.Object.GetAllInTree<MG_TapBar_Icon>().FirstOrDefault(icon => !icon.GetStat_EndOk());

    void Begin(MENU_MODE_DEF mode)
    {
        keluGameInfo.SET_MENU_MODE(mode);
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        bar = MG_TapBar.LoadEntry(0, 0, 0, set: 0);
        Hand.Frames(12);
    }

    void Send() => bar.EntryIcon(new Vector3(-300, 0, -1), Travel, wait: 40);

    void Tap()
    {
        Hand.Tap("TapButton");
        Hand.Frames();
    }

    int FramesToTarget()
    {
        int frames = 0;
        for (; !Front!.CheckStat_Execute(); frames++)
            Hand.Frames();
        return frames;
    }
}
