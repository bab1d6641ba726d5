/*
 * Checks the goldfish game's scoring and its penalty in the running scene. One test puts biscuits
 * right at a fish's mouth, the other clicks an icon behind the fish and lets the biscuit sink.
 */
using Kelu.MiniGames.MG612;

namespace Kelu.Tests;

/// <summary>What a well-fed goldfish earns, and what a biscuit costs that nobody eats.</summary>
public class MG612_Tests : MiniGameTest
{
    static MG612_Aquarium Game => (MG612_Aquarium)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void AFishIsWorthMoreWithEveryBite()
    {
        Launch.Open(MG612_Scene.Name);
        WaitForPlay();
        var fish = Game.School.Swimming[0];

        // With the combo: 400, 500 + 11 %, 600 + 12 %, 700 + 13 % and 800 + 14 %.
        foreach (int total in (int[])[400, 955, 1627, 2418, 3330])
        {
            // Placing the biscuit at the mouth saves aiming. The gains are 400, 555, 672, 791 and
            // 912, which add up to the totals above.
            MG612_Aquarium.Esa.entry(Game, 0).Object.LocalPosition = fish.Mouth;
            Hand.Frames(2);
            Assert.Equal(total, keluGameInfo.GET_CHALLENGE_SCORE());
        }
        Assert.Equal(11, Game.m_fishLv);
    }

    [Fact]
    public void ABiscuitThatSinksToTheGroundEndsTheComboAndOpensItsIcon()
    {
        Launch.Open(MG612_Scene.Name);
        WaitForPlay();
        // Gives the player a combo to lose, since a combo of 0 at the end would otherwise prove
        // nothing.
        task_ChallengeCombo.AddComboNum(true);
        // The icon is taken from the end that the fish is leaving, so that it doesn't eat the
        // biscuit on the way down.
        var behindTheFish = Game.IconsToClick[Game.School.Swimming[0].MoveSign > 0 ? 4 : 0];

        Hand.Tap(Hand.PlaceOf(behindTheFish.Object.Position, behindTheFish.Object.Layer));
        Hand.Wait(0.5f);
        // The icon is shut while its biscuit is in the water, and opens again shortly after that
        // has sunk.
        Assert.False(behindTheFish.GetCheckTouchIntoIcon());
        Hand.WaitUntil(() => Caption.Said is Tip.Sank);

        Assert.Equal((0, 5), (task_ChallengeCombo.GetNowCombo(), Game.m_fishLv));
        Hand.Wait(0.3f);
        Assert.True(behindTheFish.GetCheckTouchIntoIcon());
    }
}
