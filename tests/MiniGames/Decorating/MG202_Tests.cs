/*
 * Drags numbered leaf pieces off the tray in MG202_TearLeaf and checks the order, the length and
 * the speed of a drag, and what happens when the time runs out. Drag waits until the tray can be
 * touched, so calls may follow each other directly.
 */
using Kelu.MiniGames.MG202;

namespace Kelu.Tests;

public class MG202_Tests : MiniGameTest
{
    static scr202_Food Dish => Scenes.Find<MG202_TearLeaf>()!.m_scrFood;

    [Fact]
    public void AfterAWrongPieceTheStageBeginsAgain()
    {
        Launch.Open("MG202_TearLeaf");
        WaitForPlay();
        Drag(number: 1);
        Drag(number: 2);
        var tray = Dish.m_scrHave;

        // Piece 3 is due after 1 and 2, so 4 is the wrong one.
        Drag(number: 4);

        Hand.WaitUntil(() => Dish.Advice == Tip.Wrong);
        // The stage begins again with another tray object. Without comparing the two, the old tray
        // could pass for the new one.
        Hand.WaitUntil(() => Dish.m_scrHave != tray && Dish.m_scrHave.IsWaitingForTouch);
        Assert.Equal((0, 0), (Dish.m_iFoodNo, Dish.m_scrHave.Torn));
    }

    [Fact]
    public void APieceThatIsLetGoTooEarlyIsNotJudged()
    {
        Launch.Open("MG202_TearLeaf");
        WaitForPlay();

        // 50 units instead of the usual 130 are too few to tear the piece off, so even a piece out
        // of turn isn't called wrong.
        Drag(number: 3, length: 50);

        Hand.Wait(0.3f);
        Assert.Equal(Tip.Pull, Dish.Advice);
        Assert.True(Dish.m_scrHave.IsWaitingForTouch);
    }

    /// <summary>On a slow machine it lasts only two frames.</summary>
    [Fact]
    public void AQuickFlickPullsThePieceOff()
    {
        Launch.Open("MG202_TearLeaf");
        WaitForPlay();

        Drag(number: 1, seconds: 2 / 60f);

        Assert.Equal(1, Dish.m_scrHave.Torn);
    }

    /// <summary>From the lower half of an outer piece to the dish, the way leads over its neighbour.</summary>
    [Fact]
    public void ADragTakesOnePiece()
    {
        Launch.Open("MG202_TearLeaf");
        WaitForPlay();
        Hand.WaitUntil(() => Dish.m_scrHave.IsWaitingForTouch);
        var place = Hand.PlaceOf(Dish.m_scrHave.OBJ_LOCATER[Dish.m_scrHave.Get_Number(1)]) - new Vector2(0, 12);

        Hand.Swipe(place, Hand.PlaceOf(Dish.Dish), 0.6f);

        Hand.Frames(2);
        Assert.Equal(1, Dish.m_scrHave.Torn);
    }

    [Fact]
    public void AStageCountsThoughTheTimeRunsOutWhileItsLastPieceFlies()
    {
        Launch.Open("MG202_TearLeaf");
        WaitForPlay();
        // Five pieces make a stage.
        for (int number = 1; number <= 5; number++) Drag(number);

        // Set right after the last drag, while its piece is still on the way to the dish. The
        // stage must count all the same and earn one star.
        TimeSystem.setLimit(1);

        WaitForReport();
        Assert.Equal(1, keluGameInfo.GET_GAME_SCORE().Stars());
    }

    void Drag(int number, float length = 130, float seconds = 0.25f)
    {
        Hand.WaitUntil(() => Dish.m_scrHave.IsWaitingForTouch);
        var place = Hand.PlaceOf(Dish.m_scrHave.OBJ_LOCATER[Dish.m_scrHave.Get_Number(number)]);
        Hand.Swipe(place, place + new Vector2(0, length), seconds);
        Hand.Frames(2);
    }
}
