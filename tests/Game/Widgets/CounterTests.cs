namespace Kelu.Tests;

public class CounterTests : WidgetTest
{
    [Theory]
    [InlineData(5, "oxoxx", 5, 2)]
    [InlineData(4, "ooo", 3, 3)]
    [InlineData(2, "xoo", 2, 1)]
    public void MarksAreCountedUntilTheRowIsFull(int slots, string marks, int marked, int ok)
    {
        MG_Count.Load(Page);
        MG_Count.plusMgCnt();
        MG_Count.SetInit(slots);
        MG_Count.SetInit(9);
        foreach (char mark in marks)
            (mark == 'o' ? (Action)MG_Count.plusMgCnt : MG_Count.missMgCnt)();
        Hand.Frames(25);
        Assert.Equal((slots, marked, ok), (MG_Count.getMgCntMax(), MG_Count.getMgCntNow(), MG_Count.getMgCntMaru()));
        Assert.Equal(ok, Page.Tree().Count(part => part.Name == "Ok"));
    }

    [Theory]
    [InlineData(1, MENU_MODE_DEF.RECIPE)]
    [InlineData(5, MENU_MODE_DEF.CHALLENGE)]
    public void SingleActionsAndChallengesAreNotGradedByTheCounter(int slots, MENU_MODE_DEF mode)
    {
        keluGameInfo.SET_MENU_MODE(mode);
        MG_Count.Load(Page);
        MG_Count.SetInit(slots);
        MG_Count.plusMgCnt();
        Assert.Equal((false, 0), (MG_Count.CheckInitEnd(), MG_Count.getMgCntNow()));
    }
}
