/*
 * Checks the timing of blows in mochi pounding. The tests strike Game.Top once IsSafe allows it,
 * or on purpose while the hand is in the way, and read the count, the combo and the arrow.
 */
using Kelu.MiniGames.MG060;

namespace Kelu.Tests;

public class MG060_Tests : MiniGameTest
{
    static MG060_Mochituki Game => (MG060_Mochituki)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void ABlowOntoTheHandIsNotCountedAndCostsTheRhythm()
    {
        Launch.Open(MG060_Scene.Name);
        WaitForPlay();
        for (int i = 0; i < 3; i++)
        {
            Hand.WaitUntil(() => Game.IsSafe);
            Hand.Tap(Game.Top);
        }

        // COMMAND is awaited here instead of IsSafe, so that the blow meets the hand.
        Hand.WaitUntil(() => Game.s_MoveFlag == MG060_MOVE.COMMAND);
        Hand.Tap(Game.Top);
        Hand.WaitUntil(() => Game.Advice == Tip.Ouch, 1);
        Hand.WaitUntil(() => Game.IsSafe, 3);

        // The three good blows stay counted, but the combo they built is lost.
        Assert.Equal((3, 0), (Game.Done, Game.s_ComboNum));
    }

    /// <summary>Its points depend on how soon a blow follows the arrow.</summary>
    [Fact]
    public void InAChallengeTheArrowCallsForEachBlowAtOnce()
    {
        Launch.Open(MG060_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        for (int i = 0; i < 3; i++)
        {
            Hand.WaitUntil(() => Game.IsSafe);
            Hand.Frames(3);
            Assert.Contains(Scenes.FindAll<MG_Line>(), static arrow => arrow.mdl.ActiveInTree);
            Hand.Tap(Game.Top);
            // Waiting for the safe moment to pass makes the next round see a new arrow.
            Hand.WaitUntil(() => !Game.IsSafe);
        }
    }
}
