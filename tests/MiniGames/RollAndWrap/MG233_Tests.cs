/*
 * Checks that filling which is still being carried when the clock ends doesn't show on the food of
 * `MG233_Main`.
 */
using Kelu.MiniGames.MG233;

namespace Kelu.Tests;

public class MG233_Tests : MiniGameTest
{
    static MG233_Main Game => (MG233_Main)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void FillingThatIsStillInTheHandAtTheEndIsNotInThePicture()
    {
        Launch.Open(MG233_Scene.Name);
        WaitForPlay();
        while (Game.Step != Tip.Fill)
        {
            if (Game.Step == Tip.Flour) Hand.Tap(Hand.PlaceOf(Game.m_objTool.Position));
            Hand.Frames(2);
        }

        Hand.Press(Hand.PlaceOf(Game.m_objBowl));
        Hand.MoveTo(new(600, 500), 0.3f);
        Assert.True(Game.m_scrFood.OBJ_INGREDIENTS.Active);
        // The finger isn't lifted before, so it is the end of the game that has to take the
        // filling away.
        MoveClock.EndClock();
        Hand.WaitUntil(() => State == MG_STATE_DEF.END);
        Assert.False(Game.m_scrFood.OBJ_INGREDIENTS.Active);
    }
}
