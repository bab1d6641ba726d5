/*
 * Checks a game in which numbered coins on a dish are eaten from the smallest up. CoinNumbers is
 * tested alone for the numbers it draws; the played tests use Game.Next, the coin that is due, and
 * Game.Wrong, one that is not. Click returns only when a coin is due again, so after the last coin
 * of a dish the next dish is already there.
 */
using Kelu.MiniGames.MG657;

namespace Kelu.Tests;

/// <summary>The numbers of a dish, and what mistakes lead to.</summary>
public class MG657_Tests : MiniGameTest
{
    static MG657_SmallNumTouch Game => (MG657_SmallNumTouch)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryDishHasOneRightOrder()
    {
        var last = COIN_MODE.NONE;
        for (int draw = 0; draw < 300; draw++)
        {
            var level = CoinLevel.All[draw % CoinLevel.All.Length];
            var mode = CoinNumbers.NextMode(last);
            int[] numbers = CoinNumbers.Draw(level, mode, level.Coins);
            var gaps = numbers.Zip(numbers.Skip(1), (one, next) => next - one);

            Assert.NotEqual(last, mode);
            Assert.InRange(numbers[0], 1, level.FirstMost + 1);
            // OBO numbers run on without gaps. Otherwise the gaps are even, so the first number
            // decides whether all are odd or all even.
            if (mode == COIN_MODE.OBO) Assert.All(gaps, gap => Assert.Equal(1, gap));
            else Assert.All(gaps, gap => Assert.True(gap > 0 && gap % 2 == 0 && gap <= level.GapMost + 1));
            if (mode != COIN_MODE.OBO) Assert.Equal(mode == COIN_MODE.ODD, numbers[0] % 2 == 1);
            last = mode;
        }
    }

    [Fact]
    public void MistakesCostTheComboAndLeadToFewerCoins()
    {
        Launch.Open(MG657_Scene.Name);
        WaitForPlay();
        Assert.Equal(2, FinishDish(mistakes: 1));
        // The mistake came before both coins, so the combo has grown again to 2.
        Assert.Equal(2, task_ChallengeCombo.GetNowCombo());

        int score = keluGameInfo.GET_CHALLENGE_SCORE();
        Click(Game.Wrong!);
        Assert.Equal((score, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        // One mistake on the first dish still led to three coins. This dish gets two, the click
        // above and one here, and the next falls back to two coins.
        Assert.Equal(3, FinishDish(mistakes: 1));
        Assert.Equal(2, FinishDish(mistakes: 0));
    }

    [Fact]
    public void APressThatSlidesOffACoinIsNoClick()
    {
        Launch.Open(MG657_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.Next != null);
        Hand.Swipe(PlaceOf(Game.Next!), PlaceOf(Game.Next!) + new Vector2(250, 0));

        Assert.Equal((2, 0), (Game.CoinsLeft, keluGameInfo.GET_CHALLENGE_SCORE()));
    }

    /// <summary>There are only ten channels for sounds; the log would tell.</summary>
    [Fact]
    public void HastyClicksDoNotRunOutOfSounds()
    {
        Launch.Open(MG657_Scene.Name);
        WaitForPlay();
        for (int click = 0; click < 400; click++)
        {
            // Out of 400 clicks, 20 go to a wrong coin, 180 to the right one and 200 beside them;
            // where a coin is missing, the tap lands beside them too.
            var coin = click % 20 == 0 ? Game.Wrong : click % 2 == 0 ? Game.Next : null;
            Hand.Tap(coin == null ? Screen.Area.At(new(0.2f)) : PlaceOf(coin));
            Hand.Frames(1);
        }
        Assert.True(keluGameInfo.GET_CHALLENGE_SCORE() > 0);
    }

    static Vector2 PlaceOf(MG657_SmallNumTouch_Coin coin) => Hand.PlaceOf(coin.Object.Position, coin.Object.Layer);

    /// <summary>Eats all coins after some mistakes, and answers how many there were.</summary>
    int FinishDish(int mistakes)
    {
        Hand.WaitUntil(() => Game.Next != null);
        // Read before any click, because eating lowers it.
        int coins = Game.CoinsLeft;
        for (int i = 0; i < mistakes; i++) Click(Game.Wrong!);
        for (int i = 0; i < coins; i++) Click(Game.Next!);
        return coins;
    }

    void Click(MG657_SmallNumTouch_Coin coin)
    {
        Hand.Tap(PlaceOf(coin));
        Hand.Wait(0.3f);
        Hand.WaitUntil(() => Game.Next != null);
    }
}
