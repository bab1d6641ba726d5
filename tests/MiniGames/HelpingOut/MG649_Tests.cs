/*
 * Tries a sorting game in which vegetables cross bridges between lanes and levers turn the rows of
 * bridges. Pace and the choice of the row to turn are checked by direct calls; turning a row under
 * a vegetable and tapping levers need the launched scene.
 */
using Kelu.MiniGames.MG649;

namespace Kelu.Tests;

/// <summary>How the flow of vegetables answers to success, and what happens when a row turns under one of them.</summary>
public class MG649_Tests : MiniGameTest
{
    static MG649_SortVege Game => (MG649_SortVege)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void MoreAndFasterVegetablesComeAfterEachSuccess()
    {
        var pace = new SortingPace();
        var seen = new List<(float, int, float)>();
        // Each entry is noted before Rise, so the first shows level 0. The last two are equal
        // because the pace has reached its limit by then.
        for (int i = 0; i < 6; i++, pace.Rise()) seen.Add((pace.Frames, pace.Most, pace.Speed));

        Assert.Equal([(192, 2, 1), (159, 2, 1.125f), (126, 2, 1.25f), (96, 3, 1.375f), (60, 3, 1.5f), (60, 3, 1.5f)], seen);
        for (int i = 0; i < 6; i++) pace.Fall();
        Assert.Equal(0, pace.Level);
    }

    [Theory]
    [InlineData(10, true), InlineData(50, false)]
    public void WhoIsOnABridgeWhenItTurnsGoesBack(float way, bool staysWhereItIs)
    {
        Launch.Open(MG649_Scene.Name);
        WaitForPlay();
        MG649_SortVege_Stuff? found = null;
        // The condition also keeps the vegetable it finds. It must be on a bridge and at least the
        // given way from its lane.
        Hand.WaitUntil(() => (found = Game.Vegetables.FirstOrDefault(it => it.IsCrossing && Way(it) >= way)) != null);
        var vegetable = found!;
        // Noted before the tap, as both could change while the vegetable moves.
        int lane = vegetable.Lane, row = vegetable.Row;

        Hand.Tap(Hand.PlaceOf(Game.Levers[row].Knob));
        // Near its lane, at 10, it stops crossing at once. At 50 it is still on the bridge and has
        // to walk back first.
        Assert.Equal(!staysWhereItIs, vegetable.IsCrossing);
        if (!staysWhereItIs) Hand.WaitUntil(() => !vegetable.IsCrossing);

        Assert.Equal((lane, 1), (vegetable.Lane, vegetable.Clicks));
        // One that stays put may be a little off its lane, hence the tolerance of 20; one that
        // walked back must stand on it.
        Assert.Equal(0, Way(vegetable), staysWhereItIs ? 20f : 0.01f);

        static float Way(MG649_SortVege_Stuff it) => MathF.Abs(it.Place.X - MG649_SortVege.LaneX(it.Lane));
    }

    [Fact]
    public void AClickOnALeverTurnsNoOtherRow()
    {
        Launch.Open(MG649_Scene.Name);
        WaitForPlay();
        for (int row = 0; row < Game.Levers.Count; row++)
        {
            Hand.Tap(Hand.PlaceOf(Game.Levers[row].Knob));
            Hand.Wait(0.3f);
            // Turned levers stay turned, so the count grows by one per tap. If a tap also turned
            // another row, the count would be off.
            Assert.Equal(row + 1, Game.Levers.Count(static lever => lever.Type == MG649_LEVER_TYPE.RIGHT));
        }
    }

    /// <summary>The rows that lead to the right are the bits of a number.</summary>
    [Theory]
    [InlineData(2, 1, 2, 0b000, 2), InlineData(0, 1, 1, 0b010, 1), InlineData(0, 0, 0, 0b000, null)]
    [InlineData(0, 0, 2, 0b000, 1), InlineData(0, 2, 2, 0b000, null)]
    public void TheHandAsksForTheFewestClicks(int lane, int nextRow, int crate, int rights, int? row) =>
        Assert.Equal(row, MG649_SortVege.RowToTurn(lane, nextRow, crate, rights));
}
