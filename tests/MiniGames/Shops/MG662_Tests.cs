/*
 * Checks the ring of colours by itself, and then the game with its first customer, whom
 * WaitForCustomer provides. Drag moves a train below that customer by whole wagons, and PlaceOf
 * turns places in the scene into places for the finger. The tests of the game look at score, combo
 * and state, which the real play changes while trains move or are held.
 */
using Kelu.MiniGames.MG662;

namespace Kelu.Tests;

/// <summary>The colours on the trains, and how clicks and the end of the time meet moving ones.</summary>
public class MG662_Tests : MiniGameTest
{
    static MG662_Macaroon Game => (MG662_Macaroon)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void OnlyTheFillingsMustMoveForTheFirstCustomer()
    {
        // The ring is built anew for each draw, and a hundred of them make a lucky arrangement
        // unlikely to hide a mistake. The remainder leads through all the colours in turn.
        for (int draw = 0; draw < 100; draw++)
        {
            var color = (MACAROON_TYPE)(draw % (int)MACAROON_TYPE.MAX);
            foreach (var mode in Enum.GetValues<MACAROON_MODE>())
                Assert.Equal(mode == MACAROON_MODE.JAM ? 1 : 0, new MacaronRing(mode, color).WayFor(2, color));
        }
    }

    [Fact]
    public void NoColorRunsOut()
    {
        var ring = new MacaronRing(MACAROON_MODE.TOP, MACAROON_TYPE.RED);
        for (int taken = 0; taken < 500; taken++)
        {
            // Steps of seven cells scatter the middle round the ring, so that refilling is tried
            // in many positions. The colours are counted after each refill, since one may not
            // vanish even for a moment.
            ring.Middle = taken * 7 % MacaronRing.Cells;
            ring.Refill(ring.CellAt(taken % MacaronRing.Columns));
            var colors = Enumerable.Range(0, MacaronRing.Cells).Select(cell => ring[cell]);
            Assert.Equal((int)MACAROON_TYPE.MAX, colors.Distinct().Count());
        }
    }

    [Fact]
    public void AClickIsNotLostWhileATrainComesToRest()
    {
        var customer = WaitForCustomer();
        // One wagon is the way that the first customer's filling has to go. The train must still
        // be rolling afterwards, or the tap would not test what it should.
        Drag(Game.Lanes[1], customer, wagons: 1);
        Assert.True(Game.IsMoving);
        Hand.Tap(PlaceOf(customer.Object.Position));

        Hand.WaitUntil(() => task_ChallengeCombo.GetNowCombo() == 1, seconds: 1);
        Assert.Equal(5000, keluGameInfo.GET_CHALLENGE_SCORE());
    }

    [Fact]
    public void AWrongFillingIsRefused()
    {
        var customer = WaitForCustomer();
        // No train has been moved yet, so the filling is still one wagon away from the right
        // colour.
        Hand.Tap(PlaceOf(customer.Object.Position));
        Hand.WaitUntil(() => Caption.Said is Tip.WrongColor, seconds: 1);

        Assert.Equal((0, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    /// <summary>The runner would end it by force after a minute.</summary>
    [Fact]
    public void ATrainThatIsHeldDoesNotHoldUpTheEnd()
    {
        var customer = WaitForCustomer();
        Hand.Wait(56);
        Hand.Press(PlaceOf(Game.Lanes[0].Object.Position));
        // The finger stays down during this wait, so the play has to leave RUN by itself within
        // about 62 seconds of the customer's arrival.
        Hand.WaitUntil(() => State != MG_STATE_DEF.RUN, seconds: 6);
        Hand.Release();

        Assert.Equal(0, keluGameInfo.GET_CHALLENGE_SCORE());
        Assert.True(customer.IsWaiting);
    }

    MG662_Macaroon_Order WaitForCustomer()
    {
        Launch.Open(MG662_Scene.Name);
        WaitForPlay();
        // Single also demands that exactly one customer waits at the start.
        return Game.Waiting.Single();
    }

    void Drag(MG662_Macaroon_Lane train, MG662_Macaroon_Order customer, int wagons)
    {
        // The height is the train's but the X is the customer's, so the swipe starts on the part
        // of the train in line with the customer.
        var from = train.Object.Position with { X = customer.Object.Position.X };
        Hand.Swipe(PlaceOf(from), PlaceOf(from + new Vector3(wagons * MG662_Macaroon_Lane.LANE_WIDTH, 0, 0)));
    }

    static Vector2 PlaceOf(Vector3 place) => Hand.PlaceOf(place, Ui.Layer);
}
