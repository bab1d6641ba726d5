using static Kelu.MiniGames.MG655.FISH_TYPE;
using Fish = Kelu.MiniGames.MG655.MG655_FishScooping_task_Fish;

namespace Kelu.MiniGames.MG655;

/// <summary>
/// The fish in the tank. A catch lets the shoal grow and torn paper lets it
/// shrink. After every twenty catches a golden one comes.
/// </summary>
sealed class Shoal
{
    const int I_APPEAR_GOLD = 20, I_FISH_SCREEN_ONE = 6, I_MAX_FISH_SCREEN = 15, I_MIN_FISH_SCREEN = 4;
    const int F_POS_FISH_X = 650, F_POS_FISH_Y = 400, Depth = 15;
    const SE GoldFishComes = SE.KELU4_MGCOM_HAKKEN;

    static readonly FISH_TYPE[] E_FISH_TYPE_ARRAY_ONE = [RED, RED, RED, BLACK, BLACK, WHITE];

    static readonly Vector2[] VEC_POS_INIT_FISH_ARRAY =
    [
        new(0, 0), new(100, 100), new(-100, 100), new(100, -100), new(-100, -100), new(280, -170), new(-280, -170), new(280, 170),
        new(-280, 170),
    ];

    /// <summary>On the water, below the fish and all that is around it.</summary>
    const float SparkleDepth = 260.5f;

    const float SparkleSize = 0.7f;

    readonly SceneObject _tank;
    readonly eff_PT_LightEx _sparkles;
    readonly Queue<FISH_TYPE> c_eNextFishArray;
    int c_iFishMax = I_FISH_SCREEN_ONE, m_iGoldFishNum, _level;

    public Shoal(SceneObject tank)
    {
        SoundManager.loadSE(GoldFishComes);
        _tank = tank;
        _sparkles = eff_PT_LightEx.Build(tank, EFF_PT_LIGHT_EX.COLORFUL_01);
        _sparkles.BurstSize = SparkleSize;
        _sparkles.SetZ(SparkleDepth);
        _sparkles.SetSortingOrder(0);
        var types = qzRand.Shaffle([.. E_FISH_TYPE_ARRAY_ONE]);
        var places = qzRand.Shaffle([.. VEC_POS_INIT_FISH_ARRAY]);
        for (int i = 0; i < c_iFishMax; i++) Add(types[i], places[i], isFirst: true);
        // The first ones that come later are of the same kinds again.
        c_eNextFishArray = new(types);
    }

    public List<Fish> Swimming { get; } = [];

    public void Grow() => c_iFishMax = Math.Min(c_iFishMax + 1, I_MAX_FISH_SCREEN);

    public void Shrink() => c_iFishMax = Math.Max(c_iFishMax - 1, I_MIN_FISH_SCREEN);

    public void SetLevel(int level)
    {
        _level = level;
        foreach (var fish in Swimming) fish.SetLevel(level);
    }

    /// <summary>Lets so many fish come as are missing.</summary>
    public void Refill(int catches)
    {
        Swimming.RemoveAll(static fish => fish == null);
        if (Swimming.Count >= c_iFishMax) return;
        if (catches >= I_APPEAR_GOLD * (m_iGoldFishNum + 1))
        {
            m_iGoldFishNum++;
            Add(GOLD, DrawPlace(), isFirst: false);
            SoundManager.playSEone(GoldFishComes);
            return;
        }
        while (Swimming.Count < c_iFishMax)
        {
            if (c_eNextFishArray.Count == 0)
                foreach (var type in qzRand.Shaffle([.. E_FISH_TYPE_ARRAY_ONE])) c_eNextFishArray.Enqueue(type);
            Add(c_eNextFishArray.Dequeue(), DrawPlace(), isFirst: false);
        }
    }

    /// <summary>Somewhere on the edge of what is far outside the tank.</summary>
    static Vector2 DrawPlace()
    {
        bool isAboveOrBelow = qzRand.IsGetRandPer(50);
        int side = qzRand.IsGetRandPer(50) ? 1 : -1;
        return isAboveOrBelow
            ? new(qzRand.qzGetRand(-F_POS_FISH_X, F_POS_FISH_X), side * F_POS_FISH_Y)
            : new(side * F_POS_FISH_X, qzRand.qzGetRand(-F_POS_FISH_Y, F_POS_FISH_Y));
    }

    void Add(FISH_TYPE type, Vector2 place, bool isFirst) =>
        Swimming.Add(Fish.Entry(_tank, type, new(place, Depth), _level, isFirst, _sparkles));
}
