/*
 * Checks the juice shop's counting and its scene. FruitRows and JuiceProgress are given rows
 * written as text, digits for fruit and signs for results. The last test opens the scene, finds
 * the one swap that is needed and taps its mark.
 */
using Kelu.MiniGames.MG606;
using static Kelu.MiniGames.MG606.MG606_INGRED_TYPE;

namespace Kelu.Tests;

/// <summary>How many swaps a row of fruit asks for, and how fast the belt gets.</summary>
public class MG606_Tests : MiniGameTest
{
    static readonly MG606_INGRED_TYPE[] Juicers = [APPLE, STRAWBERRY, ORANGE, KIWI];

    static MG606_JuiceShop Game => (MG606_JuiceShop)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// Each digit is the number of a fruit, and 0 to 3 stand in the order of the juicers. "0213"
    /// has its middle two exchanged and so needs one swap.
    /// </summary>
    [Theory]
    [InlineData("0123", 0)]
    [InlineData("0213", 1)]
    [InlineData("1032", 2)]
    [InlineData("3012", 3)]
    [InlineData("3210", 5)]
    public void SwapsAreCounted(string row, int swaps) =>
        Assert.Equal(swaps, FruitRows.CheckMoveNum([.. row.Select(fruit => (MG606_INGRED_TYPE)(fruit - '0'))], Juicers));

    /// <summary>
    /// Three whole rows make a level. A miss first clears the count, as in "++++-"; with nothing
    /// counted it leads a level down, to a count of 2.
    /// </summary>
    [Theory]
    [InlineData("+++", 1, 0)]
    [InlineData("++++-", 1, 0)]
    [InlineData("+++-", 0, 2)]
    [InlineData("--", 0, 0)]
    [InlineData("++++++++++++++++++", 4, 0)]
    public void WholeRowsSpeedTheBeltUp(string rows, int level, int count)
    {
        var progress = default(JuiceProgress);
        foreach (char row in rows) progress = progress.After(isWhole: row == '+');
        Assert.Equal(new JuiceProgress(level, count), progress);
    }

    [Fact]
    public void TheFirstRowNeedsOneSwapAndDropsAtOnceAfterIt()
    {
        Launch.Open(MG606_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsWaiting);
        var row = Game.FrontRow;
        Assert.Equal(1, FruitRows.CheckMoveNum(row, Game.Takes));

        // Finds the first juicer from the left that stands at another fruit than its own.
        int mark = Array.FindIndex(Game.Takes, fruit => fruit != row[Array.IndexOf(Game.Takes, fruit)]);
        Hand.Tap(Hand.PlaceOf(Game.MarkOf(mark).Position, Game.MarkOf(mark).Layer));

        Hand.WaitUntil(() => keluGameInfo.GET_CHALLENGE_SCORE() > 0, seconds: 2);
        Assert.Equal(1, task_ChallengeCombo.GetNowCombo());
        // The juicers changed places and not the fruit, so they now match the row noted before.
        Assert.Equal(row, Game.Takes);
    }
}
