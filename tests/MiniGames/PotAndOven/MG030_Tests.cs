/*
 * Grills skewers by holding the fan and takes them off with an upward swipe, then checks the count
 * and the advice. Both tests work on place 0, where a new raw skewer follows the one removed.
 */
using Kelu.MiniGames.MG030;

namespace Kelu.Tests;

public class MG030_Tests : MiniGameTest
{
    static MG030_Main Game => (MG030_Main)_GameMainCommon.s_GameMainObj!;

    [Theory, Trait("Speed", "Slow")]
    [InlineData(0, 0), InlineData(MG030_IngredBase.Done, 1), InlineData(MG030_IngredBase.c_iNum_LevelMax, 0)]
    public void OnlyASkewerThatIsJustDoneCounts(int level, int counted)
    {
        Launch.Open("MG030_CharcoalMaker");
        WaitForPlay();
        var skewer = Game.SkewerAt(0)!;

        // Holding the fan raises the heat level; at level 0 the wait can end at once, so the
        // skewer is taken off raw.
        Hand.Press(Hand.PlaceOf(Game.FanAt(0)));
        Hand.WaitUntil(() => skewer.GetHeatLevel == level);
        Hand.Release();
        Hand.Frames(2);
        var place = Hand.PlaceOf(skewer.Object);
        Hand.Swipe(place, place + new Vector2(0, 130));

        // The count is read after a different raw skewer lies on the grill, when the old one has
        // been dealt with.
        Hand.WaitUntil(() => Game.SkewerAt(0) is { IsOnGrill: true, IsRaw: true } next && next != skewer, 5);
        Assert.Equal(counted, MG_Count.getMgCntNow());
    }

    [Fact]
    public void NothingIsAskedForWhileTheLastSkewerIsLookedAt()
    {
        Launch.Open("MG030_CharcoalMaker");
        WaitForPlay();
        var place = Hand.PlaceOf(Game.SkewerAt(0)!.Object);
        Hand.Swipe(place, place + new Vector2(0, 130));
        // The limit is cut short just after the swipe, so the time runs low while the skewer is
        // still being shown.
        TimeSystem.setLimit(1);
        Hand.Frames(5);

        Assert.Equal(MG_STATE_DEF.RUN, State);
        Assert.Null(Game.Advice);
        Assert.DoesNotContain(Scenes.FindAll<MG_Line>(), static arrow => arrow.mdl.ActiveInTree);
    }
}
