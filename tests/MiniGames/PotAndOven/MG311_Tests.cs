/*
 * Fries a corn dog by dragging the basket down and up again, and checks what happens when it is
 * lifted too soon or on advice. s_MeterCnt holds how far the frying has come, and s_MoveFlag tells
 * which phase the basket is in.
 */
using Kelu.MiniGames.MG311;
using static Kelu.MiniGames.MG311.MOVE_CORN_DOG;

namespace Kelu.Tests;

public class MG311_Tests : MiniGameTest
{
    static MG311_CornDog Game => Scenes.Find<MG311_CornDog>()!;

    [Fact]
    public void WhatComesUpRawGoesDownAgainByItselfAndFriesOnFromThere()
    {
        Launch.Open(MG311_Scene.Name);
        WaitForPlay();
        Drag(-150);
        Hand.WaitUntil(() => Game.s_MeterCnt >= 200);
        Drag(150);
        Hand.WaitUntil(() => Game.s_MoveFlag == END_WAIT);
        // The meter is noted while the raw food is up. It may differ by at most 2 once the basket
        // is down again, so frying resumes instead of starting over.
        float before = Game.s_MeterCnt;
        Assert.Equal(Tip.TooSoon, Game.Advice);

        Hand.WaitUntil(() => Game.s_MoveFlag == CORN_DOG_STOP_COMMAND);
        Assert.Equal(before, Game.s_MeterCnt, tolerance: 2f);

        Hand.WaitUntil(() => Game.s_IngredState == DOG_INGRED_STATE.GOOD);
        Drag(150);
        WaitForReport();
        Assert.Equal(MINIGAMESCORE.GOOD, keluGameInfo.GET_GAME_SCORE());
    }

    [Theory]
    [InlineData(MG_RANK_DEF.EASY, 0.2f), InlineData(MG_RANK_DEF.EASY, 0.6f)]
    [InlineData(MG_RANK_DEF.HARD, 0.2f), InlineData(MG_RANK_DEF.HARD, 0.5f)]
    public void WhoLiftsTheBasketWhenToldHasGoldenFood(MG_RANK_DEF difficulty, float secondsToReact)
    {
        Launch.Open(MG311_Scene.Name, new() { Difficulty = difficulty });
        WaitForPlay();
        Drag(-150);
        // The delay after the advice stands for the player's reaction, up to 0.6 seconds on EASY
        // and 0.5 on HARD.
        Hand.WaitUntil(() => Game.Advice == Tip.Lift, 20);
        Hand.Wait(secondsToReact);
        Drag(150);
        WaitForReport();
        Assert.Equal(MINIGAMESCORE.GOOD, keluGameInfo.GET_GAME_SCORE());
    }

    void Drag(float height)
    {
        // A few frames pass before the basket's place is read, and the stroke starts from there.
        Hand.Frames(5);
        var place = Hand.PlaceOf(Game.BasketPlace);
        Hand.Swipe(place, place + new Vector2(0, height));
    }
}
