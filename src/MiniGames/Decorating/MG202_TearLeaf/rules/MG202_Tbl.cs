namespace Kelu.MiniGames.MG202;

enum eMG202_LEVEL_MODE { EASY, NORMAL, HARD }

/// <summary>What all parts of the game show and sound with.</summary>
sealed record MG202_RESOURCES(
    SceneObject Number, SceneObject Gusha, SceneObject Shock, SceneObject Heart, eff_PT_LightEx Light,
    SceneObject Flat) : IShared;

/// <summary>The orders to remember. Each gives the number of every piece, from the player's left.</summary>
static class MG202_Tbl
{
    static readonly int[][][] m_clsLevelData =
    [
        [[1, 2, 3, 4, 5], [5, 4, 3, 2, 1]],
        [[3, 1, 4, 2, 5], [5, 2, 4, 1, 3], [1, 4, 2, 5, 3], [3, 5, 2, 4, 1]],
        [[5, 3, 1, 2, 4], [1, 3, 2, 4, 5], [5, 4, 2, 3, 1], [1, 3, 5, 4, 2]],
    ];

    static readonly int[][][] m_clsLevelDataEx =
    [
        [[1, 2, 3, 4, 5, 6], [6, 5, 4, 3, 2, 1]],
        [[6, 3, 1, 4, 2, 5], [5, 2, 4, 1, 3, 6], [1, 4, 2, 5, 3, 6], [6, 3, 5, 2, 4, 1]],
        [[5, 3, 1, 2, 4, 6], [1, 3, 2, 4, 6, 5], [5, 6, 4, 2, 3, 1], [1, 3, 5, 4, 6, 2]],
    ];

    public static int[] Draw(int pieces, eMG202_LEVEL_MODE level)
    {
        var orders = (pieces == 6 ? m_clsLevelDataEx : m_clsLevelData)[(int)level];
        return orders[qzRand.qzGetRand(orders.Length)];
    }
}
