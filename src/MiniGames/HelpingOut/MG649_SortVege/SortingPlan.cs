using static Kelu.MiniGames.MG649.MG649_LEVER_TYPE;

namespace Kelu.MiniGames.MG649;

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
        return
            from first in meetings.Index().DistinctBy(static it => it.Item.Row)
            where (turns >> first.Index & 1) == 1
            select first.Item.Row;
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
