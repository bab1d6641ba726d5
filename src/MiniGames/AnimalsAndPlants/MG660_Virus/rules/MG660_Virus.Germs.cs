/*
 * Decides which germs appear where, and joins those that are ready. A level's germs wait in
 * m_clsQuestionList; FillLevel puts out the first of them, and BringOne adds more as kills and
 * merges make room. PairUp sends one germ of a pair to the other, and once it is there
 * MergeArrived replaces both by the next larger kind. New germs all go through Make, which also
 * chooses their depth.
 */
using Enemy = Kelu.MiniGames.MG660.MG660_Virus_task_Enemy;

namespace Kelu.MiniGames.MG660;

// How germs come, and how they grow together.
sealed partial class MG660_Virus
{
    const float F_POS_Z_ADD = -2;

    /// <summary>The smaller a germ, the nearer it is; the wandering ones are in front of all.</summary>
    const float F_POS_ORANGE = -60, DepthBySize = 15;

    void FillLevel(GermEntry entry)
    {
        m_clsQuestionList = Level.Fill();
        for (int i = 0; i < Level.Most && m_clsQuestionList.Count > 0; i++)
        {
            // No check for an empty list is needed: no germ is alive when a level is filled, and
            // no level puts out more than six on nine places.
            var free = FreeBlocks();
            int block = free[qzRand.qzGetRand(free.Count)];
            Make(DrawKind(), GermBlocks.PlaceOf(block), block, entry);
        }
    }

    /// <summary>One more germ, if any are left. It doesn't come up in the smoke.</summary>
    void BringOne()
    {
        if (m_clsQuestionList.Count == 0) return;
        var (kind, free) = (DrawKind(), FreeBlocks());
        if (free.Count == 0) return;
        // Starts at random and goes round once, so each free place is tried: with five and a start
        // of 3 the order is 3, 4, 0, 1, 2.
        int start = qzRand.qzGetRand(free.Count);
        for (int i = 0; i < free.Count; i++)
        {
            int block = free[(start + i) % free.Count];
            if (IsInSmoke(block, kind)) continue;
            Make(kind, GermBlocks.PlaceOf(block), block, GermEntry.Normal);
            return;
        }
    }

    GermKind DrawKind()
    {
        int drawn = qzRand.qzGetRand(m_clsQuestionList.Count);
        var kind = m_clsQuestionList[drawn];
        m_clsQuestionList.RemoveAt(drawn);
        return kind;
    }

    /// <summary>
    /// A travelling germ has no block and a fading one isn't alive, so neither keeps a place
    /// occupied.
    /// </summary>
    List<int> FreeBlocks() =>
        [.. Enumerable.Range(0, GermBlocks.Count).Where(block => !_germs.Exists(germ => germ.IsAlive && germ.Block == block))];

    /// <summary>
    /// Block places are relative to the germs' parent, so its position is added before they are
    /// compared with the puff's.
    /// </summary>
    bool IsInSmoke(int block, GermKind kind) => Spray.Smoke is { } puff
        && Vector2.Distance(m_objEnemyParent.Position.XY + GermBlocks.PlaceOf(block), puff.Place) < kind.Radius + puff.Radius;

    Enemy Make(GermKind kind, Vector2 place, int block, GermEntry entry)
    {
        // Takes the lowest column that no listed germ of this kind has, so that two of them never
        // share a depth. The third small one gets 15 * (1 - 4) - 2 * 2 = -49.
        int column = 0;
        while (_germs.Exists(germ => germ.Kind == kind && germ.Column == column)) column++;
        float depth = kind == GermKind.Orange ? F_POS_ORANGE : DepthBySize * (kind.Size - GermKind.Huge.Size);
        var made = Enemy.Entry(m_objEnemyParent, kind, place, depth + F_POS_Z_ADD * column, block, column, entry);
        if (entry != GermEntry.First)
            SoundManager.playSEone(entry == GermEntry.Normal ? SE.SE_KYOTSU_TOBUOTO_HANYOU : SE.SE_WD1_KYOTSU_BOFUN);
        _germs.Add(made);
        return made;
    }

    /// <summary>Sends ready germs to the nearest one of their kind.</summary>
    void PairUp()
    {
        for (int i = 0; i < _germs.Count; i++)
        {
            // The one that is found travels, and _germs[i] waits. Both leave the idle step at
            // once, so neither can be paired again in this pass.
            if (_germs[i].IsFusionOn && NearestLike(_germs[i]) is { } partner) partner.SetStartFusion(_germs[i]);
        }
    }

    Enemy? NearestLike(Enemy germ)
    {
        Enemy? nearest = null;
        foreach (var other in _germs)
        {
            if (other == germ || !other.IsFusionOn || other.Kind != germ.Kind) continue;
            // Of two that are equally near, the later one in the list is taken.
            if (nearest == null || Vector2.Distance(other.Place, germ.Place) <= Vector2.Distance(nearest.Place, germ.Place))
                nearest = other;
        }
        return nearest;
    }

    void MergeArrived()
    {
        for (int i = _germs.Count - 1; i >= 0; i--)
        {
            var traveller = _germs[i];
            // Only the traveller ever arrives, so a pair is handled once. If either has been wiped
            // out, the pair is left to Kill.
            if (!traveller.HasArrived || traveller.IsDestroy || traveller.Partner is not { IsDestroy: false } waiting) continue;
            traveller.Vanish();
            waiting.Vanish();
            Make(waiting.Kind.Larger, waiting.Place, GermBlocks.Nearest(waiting.Place), GermEntry.Merged);
            Worktop.Shudder(waiting.Object.Position.XY);
            // Two germs have become one, which makes room for another.
            BringOne();
        }
    }
}
