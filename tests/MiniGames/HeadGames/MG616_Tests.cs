/*
 * Checks a game in which a customer pays and the player drags coins into a paw until they make up
 * the change. The question tables, Judge and ChangeQuestions are tested without a scene; the rest
 * plays through Start and Give. Start comes before a coin is given or the next state is read,
 * because it waits until the game accepts a choice.
 */
using Kelu.MiniGames.MG616;
using static Kelu.MiniGames.MG616.MG616_COIN;
using static Kelu.MiniGames.MG616.MG616_PassTheChange_Tbl;

namespace Kelu.Tests;

/// <summary>Which sums come, and what the coins in the paw come to.</summary>
public class MG616_Tests : MiniGameTest
{
    static MG616_PassTheChange Game => (MG616_PassTheChange)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryCustomerCanBeGivenTheChange()
    {
        foreach (var question in Questions.SelectMany(static table => table))
        {
            Assert.Equal(question.m_iPay, GetTypeMoney(question.m_iPay).Sum(ValueOf));
            // Gives the largest coin that still fits until Judge stops answering Open, so 112
            // becomes 100, 10, 1, 1.
            var given = new List<MG616_COIN>();
            while (Judge(question.Change, given) == ChangeState.Open) given.Add(LargestFor(question.Change - given.Sum(ValueOf)));
            Assert.True(Judge(question.Change, given) == ChangeState.Right && given.Count <= I_HAND_MAX, $"{question}");
        }
    }

    /// <summary>
    /// A coin is also wrong if the rest would need too many more: after 10 and 10 towards 60, the
    /// missing 40 takes four tens, six coins in all, while the five coins for 90 still fit.
    /// </summary>
    [Theory]
    [InlineData(5, "1 1 1 1 1", "Open Open Open Open Right")]
    [InlineData(60, "10 10", "Open TooManyCoins")]
    [InlineData(60, "10 50", "Open Right")]
    [InlineData(1, "10", "TooMuch")]
    [InlineData(90, "10 50 10 10 10", "Open Open Open Open Right")]
    [InlineData(112, "1 1 10 100", "Open Open Open Right")]
    public void ACoinIsWrongAsSoonAsTheRestCannotBeGiven(int change, string coins, string states)
    {
        var given = new List<MG616_COIN>();
        foreach (var (coin, state) in coins.Split(' ').Zip(states.Split(' ')))
        {
            given.Add(coin switch { "1" => ONE, "10" => TEN, "50" => FIFTY, _ => HUNDRED });
            Assert.Equal(Enum.Parse<ChangeState>(state), Judge(change, given));
        }
    }

    [Fact]
    public void SumsGetHarderAndTheSameOneNeverComesTwiceRunning()
    {
        var questions = new ChangeQuestions();
        var last = Questions[0][0];
        // The success count is itself the loop variable, so it drives the difficulty: tier 0 below
        // 3, tiers 1 or 2 below 6, then 3 or 4. Tier 0 is exempt from the check for repeats.
        for (; questions.m_iSuccessCount < 200; questions.m_iSuccessCount++)
        {
            var question = questions.Draw();
            int tier = questions.Bonus / 400;
            Assert.Contains(question, Questions[tier]);
            Assert.Contains(tier, questions.m_iSuccessCount < 3 ? [0] : questions.m_iSuccessCount < 6 ? [1, 2] : new[] { 3, 4 });
            Assert.True(question != last || tier == 0, $"{question}");
            last = question;
        }
    }

    [Fact]
    public void AWrongCoinEmptiesThePawAndCostsTheCombo()
    {
        Start();
        Give(LargestFor(Game.Rest));
        Start();
        Assert.Equal((4800, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        int rest = Game.Rest;
        // Picks a coin that must fail. The next larger one exceeds the rest; where 100 is already
        // the largest, a ONE towards 100 leaves 99, which takes fourteen more coins.
        Give(LargestFor(rest) == HUNDRED ? ONE : LargestFor(rest) + 1);
        Assert.True(Caption.Said is Tip.TooMuch or Tip.TooManyCoins);
        Start();
        Assert.Equal((rest, 4800, 0), (Game.Rest, keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void ACoinDroppedBesideThePawGoesBackIntoThePurse()
    {
        Start();
        int rest = Game.Rest;
        Hand.Swipe(Hand.PlaceOf(Game.RoomOf(HUNDRED).Object), Screen.Area.At(new(0.8f)));
        Start();
        Assert.Equal((rest, false), (Game.Rest, Game.HasBegun));
    }

    [Fact]
    public void TheRightChangeIsReadableAtOnceEvenWhereAHintHasBegun()
    {
        Start();
        // Kept before the coin is given, since Rest changes with it.
        string change = $"{Game.Rest}";
        Hand.Wait(6.2f);
        Give(LargestFor(Game.Rest));
        Hand.Wait(0.3f);
        Assert.Equal(1, Scenes.FindAll<TextRenderer>().Find(text => text.Text == change)!.SharedMaterial.Color.A, 0.01f);
    }

    void Start()
    {
        // Opens the scene only if no game runs, so that a test can call this again between two
        // coins.
        if (_GameMainCommon.s_GameMainObj == null) Launch.Open(MG616_Scene.Name);
        WaitForPlay();
        Hand.Frames(2);
        Hand.WaitUntil(() => Game.IsChoosing);
    }

    void Give(MG616_COIN coin)
    {
        Hand.Swipe(Hand.PlaceOf(Game.RoomOf(coin).Object), Hand.PlaceOf(Game.Paw));
        Hand.Frames(2);
    }
}
