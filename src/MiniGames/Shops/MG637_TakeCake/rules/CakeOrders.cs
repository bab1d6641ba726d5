namespace Kelu.MiniGames.MG637;

/// <summary>The cakes, each in its own compartment of the showcase.</summary>
enum MG637_INGRED { MACAROON, CHOCO, PUDDING, NOEL, CREPE, CUP_CAKE, MAX }

/// <summary>How orders grow with the trays that have been served.</summary>
/// <param name="From">The served trays from which it holds.</param>
/// <param name="Cakes">On a tray, each worth as much as the only one of an easy tray.</param>
/// <param name="MoreTime">Frames that are added to each rating's time.</param>
readonly record struct CakeLevel(int From, int Cakes, float MoreTime)
{
    const int I_CHANGE_NORMAL = 3, I_CHANGE_HARD = 8;
    const float F_LIMIT_ADD_SECOND = 60, F_LIMIT_ADD_THIRD = 120;

    static readonly CakeLevel[] All =
        [new(0, 1, 0), new(I_CHANGE_NORMAL + 1, 2, F_LIMIT_ADD_SECOND), new(I_CHANGE_HARD + 1, 3, F_LIMIT_ADD_THIRD)];

    public static CakeLevel Of(int servedTrays) => Array.FindLast(All, level => servedTrays >= level.From);
}

/// <summary>Draws what customers want.</summary>
sealed class CakeOrders
{
    int m_iPrevIngredNum;

    /// <summary>Different cakes, and never the same single one twice in a row.</summary>
    public MG637_INGRED[] Draw(int count)
    {
        var left = Enumerable.Range(0, (int)MG637_INGRED.MAX).ToList();
        var order = new MG637_INGRED[count];
        for (int i = 0; i < count; i++)
        {
            int place = qzRand.qzGetRand(left.Count);
            if (place == m_iPrevIngredNum) place += place + 1 < left.Count ? 1 : -1;
            order[i] = (MG637_INGRED)left[place];
            left.RemoveAt(place);
            m_iPrevIngredNum = place;
        }
        return order;
    }
}
