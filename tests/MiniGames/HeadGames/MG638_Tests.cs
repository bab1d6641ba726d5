/*
 * Checks a memory game in which the two cards of a wanted kind are marked with pins. CardRequests
 * draws the kinds to ask for and CardDeal lays them out, both tested without a scene. In play,
 * Start gets past the time to look, CardOf finds a card by its kind and Click sets or removes its
 * pin; two pins bring the judgement.
 */
using Kelu.MiniGames.MG638;

namespace Kelu.Tests;

/// <summary>What lies on the table, who is asked for, and what pins do.</summary>
public class MG638_Tests : MiniGameTest
{
    static MG638_Concentration Game => (MG638_Concentration)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryDealHoldsAPairForEachRequest()
    {
        var requests = new CardRequests();
        requests.Reset();
        foreach (var level in CardLevel.All)
        {
            for (int draw = 0; draw < 300; draw++)
            {
                var asked = requests.Draw(level.Pairs);
                var cells = CardDeal.Lay(level, asked);

                // The table holds two cards per request and no others: DAD and GIRL give two of
                // each. A kind asked for twice needs four.
                Assert.Equal(asked.Concat(asked).Order(), cells.Order());
                Assert.DoesNotContain(Enumerable.Range(1, asked.Length - 1), i => asked[i] == asked[i - 1]);
            }
        }
    }

    [Fact]
    public void TheFirstPairsLieSideBySide()
    {
        var level = CardLevel.All[0];
        for (int draw = 0; draw < 50; draw++)
        {
            var cells = CardDeal.Lay(level, [MG638_CARD_KIND.DAD, MG638_CARD_KIND.GIRL]);
            // Each of the four cells must have its own kind among its neighbours.
            Assert.All(Enumerable.Range(0, 4), cell =>
                Assert.Contains(cells[cell], level.NeighboursOf(cell).Select(near => cells[near])));
        }
    }

    [Fact]
    public void AWrongPairCostsTheComboAndTheSameRequestGoesOn()
    {
        for (int pair = 0; pair < 2; pair++)
        {
            Start();
            // The same call finds both cards, because CardOf skips the one that has just been
            // pinned.
            Click(CardOf(isRight: true));
            Click(CardOf(isRight: true));
            // Without this wait, the next Start could return while the old request still counts as
            // asking.
            Hand.WaitUntil(() => !Game.IsAsking);
        }
        Start();
        Assert.Equal((2776 + 3081, 2), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));

        var wanted = Game.Wanted;
        Click(CardOf(isRight: true));
        Click(CardOf(isRight: false));
        Hand.WaitUntil(() => Caption.Said is Tip.SomebodyElse);
        Hand.WaitUntil(() => Game.IsAsking);

        Assert.Equal((wanted, 2776 + 3081, 0),
            (Game.Wanted, keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        Assert.All(Game.Cards, card => Assert.False(card.m_bFront || card.IsSetPin));
    }

    [Fact]
    public void APinCanBeTakenOffAgain()
    {
        Start();
        var wrong = CardOf(isRight: false);
        Click(wrong);
        Assert.True(wrong.IsSetPin);
        Click(wrong);
        Assert.False(wrong.IsSetPin);

        // Two right pins now score, which shows that the removed pin no longer counts towards the
        // pair.
        Click(CardOf(isRight: true));
        Click(CardOf(isRight: true));
        Hand.WaitUntil(() => keluGameInfo.GET_CHALLENGE_SCORE() > 0);
    }

    /// <summary>A click ends the time to look, unless it is one on a button.</summary>
    void Start()
    {
        if (_GameMainCommon.s_GameMainObj == null)
        {
            Launch.Open(MG638_Scene.Name);
            WaitForPlay();
        }
        // Accepts both states, since a request can follow on a table that is already known, with
        // no time to look.
        Hand.WaitUntil(() => Game.IsMemorising || Game.IsAsking);
        if (Game.IsMemorising) Click(Game.Cards[0]);
        Hand.WaitUntil(() => Game.IsAsking);
    }

    /// <summary>
    /// Reads as (GetKind == Wanted) == isRight, so false asks for any other kind. First throws when
    /// no such card is left open.
    /// </summary>
    static MG638_Concentration_Card CardOf(bool isRight) =>
        Game.Cards.First(card => !card.IsEnd && !card.IsSetPin && card.GetKind == Game.Wanted == isRight);

    void Click(MG638_Concentration_Card card)
    {
        Hand.Tap(Hand.PlaceOf(card.Object.Position, card.Object.Layer));
        Hand.Wait(0.3f);
    }
}
