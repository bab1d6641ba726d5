namespace Kelu.MiniGames.MG615;

/// <summary>What ice cream is served in.</summary>
enum MG615_USE_TYPE { NONE = -1, CORN, CUP }

/// <summary>An order: its flavours from the lowest scoop up.</summary>
sealed record IceWish(MG615_USE_TYPE Use, int[] Flavours);

/// <summary>Draws the orders, so that sizes and containers are well mixed.</summary>
sealed class IceWishes
{
    const int ORDER_SAME_USE_MAX = 2, ORDER_SAME_ICE_MAX = 2;

    /// <summary>For each level, how many orders of one to four scoops come before all begins anew.</summary>
    static readonly int[][] ORDER_LV_NUM = [[5, 5, 0, 0], [4, 4, 2, 0], [3, 3, 3, 1], [2, 4, 3, 1], [1, 3, 4, 2]];

    int[] m_nOrderedNum = new int[4];
    int m_nOrderUseNum;
    MG615_USE_TYPE m_eOrderPastUseType = MG615_USE_TYPE.NONE;

    public IceWish Draw(int level, bool isFirst)
    {
        var use = DrawUse();
        int scoops = isFirst ? 1 : DrawSize(ORDER_LV_NUM[level]);
        m_nOrderedNum[scoops - 1]++;
        if (ORDER_LV_NUM[level].Index().All(quota => m_nOrderedNum[quota.Index] >= quota.Item)) BeginAnew();
        return new(use, DrawFlavours(scoops));
    }

    public void BeginAnew() => m_nOrderedNum = new int[4];

    static int[] DrawFlavours(int scoops)
    {
        int[] flavours = new int[scoops];
        for (int i = 0; i < scoops; i++)
        {
            do flavours[i] = qzRand.qzGetRand(IceArt.Flavours);
            while (flavours.AsSpan(0, i).Count(flavours[i]) >= ORDER_SAME_ICE_MAX);
        }
        return flavours;
    }

    MG615_USE_TYPE DrawUse()
    {
        var use = (MG615_USE_TYPE)qzRand.qzGetRand(2);
        if (use == m_eOrderPastUseType || m_eOrderPastUseType == MG615_USE_TYPE.NONE) m_nOrderUseNum++;
        if (m_nOrderUseNum > ORDER_SAME_USE_MAX) (m_nOrderUseNum, use) = (1, 1 - use);
        return m_eOrderPastUseType = use;
    }

    int DrawSize(int[] quotas)
    {
        int[] left = [.. Enumerable.Range(1, quotas.Length).Where(scoops => m_nOrderedNum[scoops - 1] < quotas[scoops - 1])];
        return left[qzRand.qzGetRand(left.Length)];
    }
}
