namespace Kelu.MiniGames.MG657;

// Laying coins on the dish.
sealed partial class MG657_SmallNumTouch_OneSet
{
    /// <summary>So many places more than coins, so that the same places aren't always used.</summary>
    const int COIN_RAND_ADDTION = 2;

    COIN_MODE m_eCoinMode;

    void Lay(CoinLevel level, bool isFirst)
    {
        Coins.ForEach(static coin => coin.Object.Destroy());
        Coins.Clear();
        var places = _game.p_oPrefab.Places;
        int count = Math.Min(level.Coins, places.Length);
        var free = places.Take(isFirst ? count : count + COIN_RAND_ADDTION).ToList();
        m_eCoinMode = CoinNumbers.NextMode(m_eCoinMode);
        foreach (int number in CoinNumbers.Draw(level, m_eCoinMode, count))
        {
            // The very first coin lies where the player looks first.
            int place = isFirst && Coins.Count == 0 ? 0 : qzRand.qzGetRand(free.Count);
            Coins.Add(MG657_SmallNumTouch_Coin.Entry(m_oDish, _game.p_oPrefab, free[place], number, isFirst));
            free.RemoveAt(place);
        }
    }
}
