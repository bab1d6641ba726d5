/*
 * Examines which rubbish a deck deals at which level and how a mistake sets it back, then plays a
 * wrong throw in the launched scene. The deck tests build their state through DeckAfter, which
 * repeats Succeed. In the scene, Flick waits for a piece before it swipes, so throws can follow
 * each other without further waits.
 */
using Kelu.MiniGames.MG654;

namespace Kelu.Tests;

/// <summary>What rubbish comes when, and what a wrong bin costs.</summary>
public class MG654_Tests : MiniGameTest
{
    static MG654_RecycleBox Game => (MG654_RecycleBox)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(0, 1), InlineData(3, 2), InlineData(6, 3), InlineData(9, 3)]
    public void MoreKindsComeWithEachLevelButNoneTooOftenInARow(int successes, int kinds)
    {
        var deck = DeckAfter(successes);
        var drawn = Enumerable.Range(0, 200).Select(_ => deck.Draw()).ToArray();

        Assert.Equal(kinds, drawn.Distinct().Count());
        Assert.Contains(DUST_TYPE.BOTTLE, drawn);
        // Looks at every window of four draws, the last being 196 to 199, so a kind may come three
        // times in a row but not four. With a single kind every window would be alike, so that
        // case is left out.
        if (kinds > 1) Assert.DoesNotContain(Enumerable.Range(0, 197), i => drawn.AsSpan(i, 4).Count(drawn[i]) == 4);
    }

    [Fact]
    public void AtTheTopLevelRubbishLiesAtMostOnePlaceBesideItsBin()
    {
        var deck = DeckAfter(9);
        foreach (var bin in Enum.GetValues<DUST_POS>())
        {
            var places = Enumerable.Range(0, 100).Select(_ => deck.DrawPlace(bin)).Distinct().ToArray();
            // The centre has a neighbour on both sides, an outer bin on one only; its own place
            // makes three or two.
            Assert.Equal(bin == DUST_POS.CENTER ? 3 : 2, places.Length);
            Assert.All(places, place => Assert.InRange(Math.Abs(place - bin), 0, 1));
        }
    }

    [Fact]
    public void AMistakeLeadsOneLevelBackAndCountingGoesOnFromThere()
    {
        var deck = DeckAfter(11);
        deck.Miss();
        // Level is given as the number of successes at which it begins, so from 11 it goes back to
        // 6, and then to 3.
        Assert.Equal(6, deck.Level);
        deck.Miss();
        Assert.Equal(3, deck.Level);

        Succeed(deck);
        Succeed(deck);
        Assert.Equal((3, 150), (deck.Level, deck.Bonus));
        // What was counted beyond a level is lost with the mistake: two successes leave it at 3,
        // and only the third brings 6.
        Succeed(deck);
        Assert.Equal((6, 150), (deck.Level, deck.Bonus));
    }

    [Fact]
    public void AWrongBinThrowsRubbishOutAndTakesNothingForAWhile()
    {
        Launch.Open(MG654_Scene.Name);
        WaitForPlay();
        Flick(new(0, 130));
        // The combo starts at 0, so without this the wait for 0 further down would be over at
        // once.
        Hand.WaitUntil(() => task_ChallengeCombo.GetNowCombo() == 1);

        Flick(new(120, 90));
        Hand.WaitUntil(() => task_ChallengeCombo.GetNowCombo() == 0);
        Assert.Contains(Game.Bins, static bin => bin.IsUpset);
        // No new piece comes while the bin is upset. The next Flick therefore waits, and the bin
        // has recovered when it returns.
        Assert.Null(Game.Waiting);
        int score = keluGameInfo.GET_CHALLENGE_SCORE();

        Flick(new(0, 130));
        Assert.DoesNotContain(Game.Bins, static bin => bin.IsUpset);
        Hand.WaitUntil(() => keluGameInfo.GET_CHALLENGE_SCORE() > score);
    }

    static RubbishDeck DeckAfter(int successes)
    {
        var deck = new RubbishDeck(DUST_TYPE.BOTTLE);
        for (int i = 0; i < successes; i++) Succeed(deck);
        return deck;
    }

    static void Succeed(RubbishDeck deck)
    {
        // One success takes both calls, the hit first and then its score.
        deck.Hit();
        deck.Score();
    }

    void Flick(Vector2 way)
    {
        Hand.WaitUntil(static () => Game.Waiting != null);
        var piece = Hand.PlaceOf(Game.Waiting!.Middle);
        Hand.Swipe(piece, piece + way, 0.1f);
    }
}
