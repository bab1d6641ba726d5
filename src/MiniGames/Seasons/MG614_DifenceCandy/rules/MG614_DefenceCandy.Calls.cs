using static Kelu.Game.qzRand;

namespace Kelu.MiniGames.MG614;

// Who comes, when, and from where.
sealed partial class MG614_DefenceCandy
{
    const int I_LIMIT_GHOST = 4, I_RAND_PER = 30, I_RAND_PUMP_Z = 20, I_RAND_Z_POS = 30, I_RAND_X_MAX = 40, I_RAND_X_MIN = 10;
    const float F_PUMPKIN_IN_TIME = 600, Height = 5, SideX = 30, FrontZ = -35;

    /// <summary>A pumpkin keeps so far from the basket.</summary>
    const float PumpkinLaneX = 10, PumpkinLaneZ = -15;

    /// <summary>
    /// From so many beaten ones on, how many frames pass from one ghost to the next, and for how many each waits at the basket.
    /// Until the first is beaten, they come one at a time.
    /// </summary>
    static readonly (int Beaten, float Interval, float Wait)[] Paces =
        [(0, 0, 80), (1, 120, 60), (5, 90, 40), (20, 60, 20), (40, 45, 10)];

    readonly List<MG614_DefenceCandy_GhostTask> m_compListGhost = [];

    /// <summary>The first one under the new pace comes at once.</summary>
    float m_fCallGhostTime = float.MaxValue;

    float m_fDispPumpkinTime;
    int m_iGhostDownCnt, _called;

    void CallGhost()
    {
        int pace = Paces.Length - 1;
        while (m_iGhostDownCnt < Paces[pace].Beaten) pace--;
        var (_, interval, wait) = Paces[pace];
        if (interval == 0)
        {
            if (m_compListGhost.Count == 0) Call(wait);
            return;
        }
        m_fCallGhostTime += qzSysDef.qzCOUNT_UP();
        if (m_fCallGhostTime < interval) return;
        m_fCallGhostTime = 0;
        Call(wait);
    }

    void Call(float wait)
    {
        if (m_compListGhost.Count >= I_LIMIT_GHOST) return;
        var ghost = MG614_DefenceCandy_GhostTask.BuildGhost(
            Object, IsGetRandPer(I_RAND_PER) ? FrontStart(I_RAND_PER) : SideStart(), VEC_POS_BASKET, _called++, wait);
        m_compListGhost.Add(ghost);
        if (m_iGhostDownCnt == 0 && m_tkMark == null) PointAt(ghost);
    }

    void DispPumpkin()
    {
        m_fDispPumpkinTime += qzSysDef.qzCOUNT_UP();
        if (m_fDispPumpkinTime < F_PUMPKIN_IN_TIME || m_compListGhost.Count >= I_LIMIT_GHOST) return;
        m_fDispPumpkinTime = 0;
        SoundManager.playSE(SE.SE_KYOTSU_EXCLAMATION);
        var (start, goal) = IsGetRandPer(I_RAND_PER) ? FrontToBack(FrontStart(I_RAND_PUMP_Z)) : SideToSide(SideStart());
        m_compListGhost.Add(MG614_DefenceCandy_GhostTask.BuildPumpkin(Object, start, goal));
    }

    static Vector3 FrontStart(int percentMirrored)
    {
        int x = qzGetRand(I_RAND_Z_POS);
        return new(IsGetRandPer(percentMirrored) ? -x : x, Height, FrontZ);
    }

    static Vector3 SideStart()
    {
        int z = IsGetRandPer(I_RAND_PER) ? -qzGetRand(I_RAND_X_MAX) : qzGetRand(I_RAND_X_MIN);
        return new(IsGetRandPer(I_RAND_PER) ? -SideX : SideX, Height, z);
    }

    static (Vector3 Start, Vector3 Goal) SideToSide(Vector3 start)
    {
        start.Z = MathF.Min(start.Z, PumpkinLaneZ);
        return (start, start with { X = -start.X });
    }

    static (Vector3 Start, Vector3 Goal) FrontToBack(Vector3 start)
    {
        if (MathF.Abs(start.X) < PumpkinLaneX) start.X = IsGetRandPer(40) ? PumpkinLaneX : -PumpkinLaneX;
        return (start, start with { Z = -start.Z });
    }
}
