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
        var coming = Game.Vegetables.Where(static it => it.NextRow < MG649_SortVege.ASSORT_LANE_NUM_Z);
        var vegetables = (IsOrdinary ? coming.Take(1) : coming).ToArray();
        var meetings =
            from it in vegetables
            from row in Enumerable.Range(0, MG649_SortVege.ASSORT_LANE_NUM_Z)
            where row >= it.NextRow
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
        : vegetable.NextRow == row && vegetable.Place.Z > MG649_SortVege.RowZ(row) - TooLate;
}
