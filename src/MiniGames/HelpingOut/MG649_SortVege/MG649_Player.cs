using static Kelu.MiniGames.MG649.MG649_LEVER_TYPE;

namespace Kelu.MiniGames.MG649;

/// <summary>
/// Thinks ahead for all vegetables on the belts, so that few clicks do for all of them, and turns each row before the next one
/// gets there. An ordinary player looks at one vegetable at a time, and now and then overlooks one.
/// </summary>
sealed class MG649_Player : MiniGamePlayer<MG649_SortVege>
{
    const float SecondsToLook = 0.1f, SecondsToRest = 0.1f;

    /// <summary>So near a row a vegetable can't be sent another way in time.</summary>
    const float TooLate = 26;

    public override string Scene => MG649_Scene.Name;

    /// <summary>Some vegetables come to their crates without any help.</summary>
    public override bool EarnsByWatching => true;

    protected override void Play()
    {
        while (true)
        {
            int row = -1;
            Hand.WaitUntil(() => (row = RowToTurn()) >= 0);
            Think(SecondsToLook);
            if (Slips()) Hand.Wait(2);
            else Hand.Tap(Hand.PlaceOf(Game.Levers[row].Knob));
            Hand.Wait(SecondsToRest);
        }
    }

    /// <summary>A row that must be turned for the next vegetable that gets to it; −1 if all stand right for now.</summary>
    int RowToTurn()
    {
        var coming = Game.Vegetables.Where(static it => NextRow(it) < MG649_SortVege.ASSORT_LANE_NUM_Z);
        var vegetables = (IsOrdinary ? coming.Take(1) : coming).ToArray();
        var meetings =
            from it in vegetables
            from row in Enumerable.Range(0, MG649_SortVege.ASSORT_LANE_NUM_Z)
            where row >= NextRow(it)
            orderby MG649_SortVege.RowZ(row) - it.Place.Z
            select (row, Array.IndexOf(vegetables, it));
        var plan = new SortingPlan([.. meetings], [.. vegetables.Select(static it => (int)it.Type)]);
        var turns = plan.RowsToTurn(
            [.. vegetables.Select(static it => it.LaneAhead)], [.. Game.Levers.Select(static lever => lever.Type)]);
        foreach (int row in turns)
            if (!Game.Levers[row].IsChanging && !Game.Vegetables.Any(it => IsAt(it, row))) return row;
        return -1;
    }

    /// <summary>It must not be disturbed there.</summary>
    static bool IsAt(MG649_SortVege_Stuff vegetable, int row) => vegetable.IsCrossing
        ? vegetable.Row == row
        : NextRow(vegetable) == row && vegetable.Place.Z > MG649_SortVege.RowZ(row) - TooLate;

    static int NextRow(MG649_SortVege_Stuff vegetable)
    {
        if (vegetable.IsCrossing) return vegetable.Row + 1;
        int row = 0;
        while (row < MG649_SortVege.ASSORT_LANE_NUM_Z && vegetable.Place.Z > MG649_SortVege.RowZ(row)) row++;
        return row;
    }
}

/// <summary>How all vegetables get to their crates with the fewest clicks.</summary>
/// <param name="meetings">When a vegetable gets to a row, the soonest first.</param>
/// <param name="goals">The lanes in which they belong.</param>
sealed class SortingPlan((int Row, int Vegetable)[] meetings, int[] goals)
{
    const int Lost = 100;

    /// <summary>Those that should be turned before anything else gets to them.</summary>
    public IEnumerable<int> RowsToTurn(int[] lanes, MG649_LEVER_TYPE[] levers)
    {
        int turns = Best(0, lanes, levers).Turns;
        return meetings.Index().DistinctBy(static it => it.Item.Row).Where(it => (turns >> it.Index & 1) == 1).Select(it => it.Item.Row);
    }

    /// <returns>What it costs from this meeting on, and a bit for each meeting before which the row is turned.</returns>
    (int Cost, int Turns) Best(int meeting, int[] lanes, MG649_LEVER_TYPE[] levers)
    {
        if (meeting == meetings.Length) return (Lost * lanes.Zip(goals).Count(static it => it.First != it.Second), 0);
        var stay = Pass(meeting, lanes, levers);
        var row = meetings[meeting].Row;
        MG649_LEVER_TYPE[] turned = [.. levers];
        turned[row] = levers[row] == LEFT ? RIGHT : LEFT;
        var turn = Pass(meeting, lanes, turned);
        // A click counts for all that are still before the row.
        turn.Cost += meetings.Skip(meeting).Count(it => it.Row == row);
        return stay.Cost <= turn.Cost ? stay : (turn.Cost, turn.Turns | 1 << meeting);
    }

    (int Cost, int Turns) Pass(int meeting, int[] lanes, MG649_LEVER_TYPE[] levers)
    {
        var (row, vegetable) = meetings[meeting];
        int[] after = [.. lanes];
        after[vegetable] = MG649_SortVege.LaneBeside(lanes[vegetable], levers[row]);
        return Best(meeting + 1, after, levers);
    }
}
