/*
 * Brings vegetables onto the belts, lets bars push, hold back or release them, and works out which
 * lever is worth turning. Play runs levers and vegetables first, so Guide finds fresh hits and
 * LeverFunc a fresh HasChanged, which lasts one frame. Guide sends a hit vegetable over the bridge
 * or, while the row still turns, stops it until LeverFunc lets it go. All of them share m_liStuff,
 * which RemoveGone shortens only between the loops over it.
 */
using static Kelu.MiniGames.MG649.MG649_LEVER_TYPE;

namespace Kelu.MiniGames.MG649;

// What happens between vegetables, bars and levers.
sealed partial class MG649_SortVege
{
    const float MAIN_LANE_RANGE_FIX_X = 12, MAIN_LANE_RANGE_REPOS_FIX_X = 20, ASSORT_BAR_FIX_POS_Z = 6;

    /// <summary>All ways to turn some of the three rows, a bit each.</summary>
    static readonly int[] FewestFirst = [0, 0b001, 0b010, 0b100, 0b011, 0b101, 0b110, 0b111];

    readonly List<MG649_SortVege_Stuff> m_liStuff = [];
    readonly MG649_SortVege_Lever[] m_tkLever = new MG649_SortVege_Lever[ASSORT_LANE_NUM_Z];
    readonly EachInTurn _lanes = new(MAIN_LANE_NUM), _kinds = new(MAIN_LANE_NUM);

    /// <summary>
    /// Starting full, the counter brings the first vegetable without a wait.
    /// </summary>
    float m_fMakeCnt = float.MaxValue, m_fSpdMagn = 1;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<MG649_SortVege_Stuff> Vegetables => m_liStuff;

    public IReadOnlyList<MG649_SortVege_Lever> Levers => m_tkLever;

    /// <summary>Where a row that stands so sends what comes along a lane.</summary>
    public static int LaneBeside(int lane, MG649_LEVER_TYPE way) =>
        Math.Clamp(lane + (way == LEFT ? -1 : 1), 0, MAIN_LANE_NUM - 1);

    /// <summary>What to turn first so that a vegetable gets to its crate with the fewest clicks.</summary>
    /// <param name="rights">The rows that lead to the right, a bit each.</param>
    public static int? RowToTurn(int lane, int nextRow, int crate, int rights)
    {
        foreach (int turned in FewestFirst)
        {
            // Zero has 32 trailing zeros, so turning nothing passes the check against nextRow,
            // while a set with a passed row fails it. From lane 0 to crate 2 with all rows left,
            // 0b110 fits first (lanes 0, 1, 2), which gives row 1.
            int first = BitOperations.TrailingZeroCount(turned), end = lane;
            for (int row = nextRow; row < ASSORT_LANE_NUM_Z; row++)
                end = LaneBeside(end, ((rights ^ turned) >> row & 1) == 0 ? LEFT : RIGHT);
            if (first >= nextRow && end == crate) return turned == 0 ? null : first;
        }
        // No set fits, as when only one row lies between lane 0 and crate 2.
        return null;
    }

    void MakeStuff()
    {
        m_fMakeCnt += qzSysDef.qzCOUNT_UP();
        // The counter runs on while the belts are full, so a late vegetable comes as soon as there
        // is room.
        if (m_fMakeCnt < _pace.Frames || m_liStuff.Count >= _pace.Most) return;
        m_fMakeCnt = 0;
        // While the belts are coming to rest, a late vegetable doesn't set them off again.
        if (!_isEnding) SetMagnification(_pace.Speed);
        int lane = _lanes.Draw();
        m_liStuff.Add(MG649_SortVege_Stuff.Entry(Yard.Object, (MG649_STUFF_TYPE)_kinds.Draw(), lane, m_fSpdMagn));
    }

    void SetMagnification(float speed)
    {
        m_fSpdMagn = speed;
        foreach (var vegetable in m_liStuff) vegetable.SetMagnification(speed);
    }

    void Guide(MG649_SortVege_Stuff vegetable)
    {
        if (vegetable.IsHit && !vegetable.IsStopped)
        {
            var lever = m_tkLever[vegetable.Row];
            if (lever.IsChanging) HoldBack(vegetable, lever.BarZ);
            else
            {
                vegetable.SetAssort(lever.Type, lever.BridgeFrom(vegetable.Lane));
                lever.SetImpact(vegetable.Bar);
            }
        }
        // Cleared whether or not it was used, so a hit counts only in the frame in which Feel
        // reports it.
        vegetable.IsHit = false;
        if (!vegetable.IsJudged && vegetable.Place.Z >= IN_GOAL_POS_Z) Evaluation(vegetable);
    }

    /// <summary>It waits before a bar that is still turning, unless it is past it.</summary>
    static void HoldBack(MG649_SortVege_Stuff vegetable, float bar)
    {
        var place = vegetable.Place;
        if (place.Z > bar) return;
        float lane = LaneX(vegetable.Lane);
        // Left is towards greater x. One that Switch put back on its lane may be up to 20 off the
        // middle, and is drawn in to 12.
        float x = vegetable.Way == LEFT && place.X >= lane + MAIN_LANE_RANGE_FIX_X
            ? lane + MAIN_LANE_RANGE_FIX_X
            : place.X <= lane - MAIN_LANE_RANGE_FIX_X ? lane - MAIN_LANE_RANGE_FIX_X : place.X;
        vegetable.SetStop(new(x, place.Y, bar - MAIN_LANE_RANGE_FIX_X - ASSORT_BAR_FIX_POS_Z));
    }

    int? RowToTurn()
    {
        if (m_liStuff.Find(static vegetable => !vegetable.IsJudged) is not { } first) return null;
        int rights = 0;
        for (int row = 0; row < ASSORT_LANE_NUM_Z; row++)
            if (m_tkLever[row].Type == RIGHT) rights |= 1 << row;
        return RowToTurn(first.LaneAhead, first.NextRow, (int)first.Type, rights);
    }

    void RemoveGone()
    {
        // Backwards, since removing one shifts those after it.
        for (int i = m_liStuff.Count - 1; i >= 0; i--)
        {
            if (!m_liStuff[i].IsGone) continue;
            m_liStuff[i].Object.Destroy();
            m_liStuff.RemoveAt(i);
        }
    }

    /// <summary>Each looks out for its own vegetable, the foremost of them.</summary>
    void LetFriendsWatch()
    {
        for (int lane = 0; lane < MAIN_LANE_NUM; lane++) Yard.LetWatch(lane, null);
        // From the newest to the oldest, so that of two of a kind the older is set last and stays.
        for (int i = m_liStuff.Count - 1; i >= 0; i--) Yard.LetWatch((int)m_liStuff[i].Type, m_liStuff[i].Object.Position);
    }

    void LeverFunc()
    {
        for (int row = 0; row < m_tkLever.Length; row++)
        {
            var lever = m_tkLever[row];
            if (lever.IsTouched) Switch(lever, row);
            if (!lever.HasChanged) continue;
            // SetMove also forgets the touched bar, so the vegetable can run into the turned row
            // afresh.
            foreach (var vegetable in m_liStuff)
                if (vegetable.IsStopped && vegetable.Row == row) vegetable.SetMove();
        }
    }

    void Switch(MG649_SortVege_Lever lever, int row)
    {
        _hasTurnedOne = true;
        // Must come before the loop, which sends crossing vegetables by the new Type.
        lever.SetChange();
        foreach (var vegetable in m_liStuff)
        {
            if (vegetable.Row == row && vegetable.IsCrossing)
            {
                // Barely off its lane, it rides on there; further out, it turns back on the same
                // bridge.
                if (MathF.Abs(vegetable.Place.X - LaneX(vegetable.Lane)) <= MAIN_LANE_RANGE_REPOS_FIX_X) vegetable.SetMove();
                else
                {
                    vegetable.SetReverse();
                    vegetable.SetAssort(lever.Type, lever.BridgeFrom(vegetable.Lane));
                }
            }
            // Rows behind it don't count: after a bar in row 1, a click on row 0 costs nothing.
            // Row is 0 until the first hit, so until then each click counts.
            if (vegetable.Row <= row) vegetable.Clicks++;
        }
    }
}
