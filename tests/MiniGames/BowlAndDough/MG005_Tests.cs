/*
 * Checks what the stirring speed does to the bowl. Each test opens the scene in the same variant
 * and lets StirUntil circle the finger at a given number of turns a second until the game reaches
 * a step, count or advice. The outcome is then read from Game.Step, Game.Done and the places of
 * bowl and item.
 */
using Kelu.MiniGames.MG005;
using static Kelu.MiniGames.MG005.MG005_MOVE;

namespace Kelu.Tests;

public class MG005_Tests : MiniGameTest
{
    const int NothingToPour = 1;

    static MG005_Roll Game => (MG005_Roll)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void ABowlThatIsStirredTooFastFliesOffAndComesBackUnstirred()
    {
        Launch.Open(MG005_Scene.Name, new() { Variant = NothingToPour });
        WaitForPlay();
        Hand.Wait(0.3f);
        // The comparison relies on the order of the enum: the steps of flying off must come after
        // COMMAND.
        StirUntil(() => Game.Step >= OUT_FUTTOBI_PRE_BICHA, turnsASecond: 3);
        Assert.Equal(0, Game.Done);

        Hand.WaitUntil(() => Game.Step == COMMAND, 15);
        Assert.Equal(Vector3.Zero, Vector3.Round(Game.p_Bowl.LocalPosition));
        StirUntil(() => Game.Done == 2, turnsASecond: 1);
        Assert.Equal(COMMAND, Game.Step);
    }

    [Fact]
    public void WhoSlowsDownALittleWhenToldToKeepsTheBowl()
    {
        Launch.Open(MG005_Scene.Name, new() { Variant = NothingToPour });
        WaitForPlay();
        StirUntil(() => Game.Advice == Tip.Slow, turnsASecond: 1.9f);
        StirUntil(() => Game.Step != COMMAND, turnsASecond: 1.4f);

        Assert.Equal(END_WAIT, Game.Step);
    }

    [Fact]
    public void TheChopsticksCircleOnWithWhatHasBeenStirred()
    {
        Launch.Open(MG005_Scene.Name, new() { Variant = NothingToPour });
        WaitForPlay();
        StirUntil(() => Game.Step == END_WAIT, turnsASecond: 1.3f);
        var place = Game.p_Item.LocalPosition;
        Hand.Frames(10);

        // Nobody touches the screen during these frames, so the item moves by itself.
        Assert.True(Vector3.Distance(place, Game.p_Item.LocalPosition) > 0.5f);
    }

    void StirUntil(Func<bool> isEnough, float turnsASecond)
    {
        var middle = Hand.PlaceOf(Game.p_Bowl.Position);
        for (float turns = 0; !isEnough(); turns += turnsASecond * Time.Delta)
        {
            // The limit turns a wait that would never end into a failed test.
            Assert.True(turns < 100, "Nothing happens.");
            // The angle grows with frame time, so the speed holds at any frame rate: 3 turns a
            // second at 60 frames are 18 degrees a frame.
            Hand.Press(middle + new Vector2(110, 0).Rotated(-360 * turns));
        }

        Hand.Release();
    }
}
