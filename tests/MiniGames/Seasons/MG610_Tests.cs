using Kelu.MiniGames.MG610;

namespace Kelu.Tests;

/// <summary>Which flowers come for a box, and what happens to those that it doesn't want.</summary>
public class MG610_Tests : MiniGameTest
{
    static MG610_Candy Game => (MG610_Candy)_GameMainCommon.s_GameMainObj!;

    [Theory, InlineData(0, 2), InlineData(2, 4), InlineData(3, 5), InlineData(BoxColors.TopLevel, 5)]
    public void FlowersHaveTheColorsOfTheBoxAndLaterOneMore(int level, int colors)
    {
        var box = new BoxColors(level);

        var own = Draw(withOther: false);
        Assert.Equal(colors, own.Count);
        Assert.True(own.SetEquals(box.Pots));
        Assert.Single(Draw(withOther: true).Except(own));

        HashSet<MG610_COLOR> Draw(bool withOther) => [.. Enumerable.Range(0, 200).Select(_ => box.DrawFlower(withOther))];
    }

    [Fact]
    public void AFlowerThatIsNotWantedThrowsTwoOthersOut()
    {
        Launch.Open(MG610_Scene.Name);
        WaitForPlay();
        Click(wanted: true);
        Assert.Equal((1000, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        while (!Game.Waiting.Any(static flower => !Game.Box.Wants(flower.Color))) Click(wanted: true);

        int missing = Game.Box.Missing;
        Click(wanted: false);
        Assert.Equal((missing + 2, 0), (Game.Box.Missing, task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void ABoxThatIsNotFullInTimeIsLost()
    {
        Launch.Open(MG610_Scene.Name);
        WaitForPlay();
        Click(wanted: true);
        var lost = Game.Box;

        Hand.WaitUntil(() => Caption.Said is Tip.TooLate);
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());
        Hand.WaitUntil(() => Game.Waiting.Any());
        Assert.NotSame(lost, Game.Box);
        Assert.Equal(7, Game.Box.Missing);
    }

    /// <summary>Clicks such a flower, and waits until it has landed and the next one may be clicked.</summary>
    void Click(bool wanted)
    {
        MG610_Candy_task_Flower? flower = null;
        Hand.WaitUntil(() => (flower = Game.Waiting.FirstOrDefault(flower => Game.Box.Wants(flower.Color) == wanted)) != null);
        Hand.Tap(Hand.PlaceOf(flower!.Middle));
        Hand.Wait(0.7f);
        Hand.WaitUntil(() => Game.Waiting.Any());
    }
}
