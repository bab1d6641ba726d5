namespace Kelu.MiniGames.MG615;

/// <summary>How hard the orders are at present.</summary>
/// <param name="Served">Right orders in this level, from 0 to 3.</param>
readonly record struct IceProgress(int Level, int Served)
{
    const int ORDER_LV_MAX = 4, ORDER_LVUP_NUM = 4, ORDER_MINUS_NUM = 3;

    static readonly int[] ORDER_MAX = [2, 2, 3, 4, 4];

    /// <summary>So many customers may wait at once.</summary>
    public int MostOrders => ORDER_MAX[Level];

    /// <summary>A failure now costs a level.</summary>
    public bool IsAtBrink => Served < ORDER_MINUS_NUM;

    public IceProgress AfterSuccess() =>
        Served + 1 < ORDER_LVUP_NUM ? this with { Served = Served + 1 } : new(Math.Min(Level + 1, ORDER_LV_MAX), 0);

    /// <summary>Back by three orders, if need be into the level below.</summary>
    public IceProgress AfterFailure() =>
        !IsAtBrink ? this with { Served = Served - ORDER_MINUS_NUM }
        : Level == 0 ? default : new(Level - 1, Served + ORDER_LVUP_NUM - ORDER_MINUS_NUM);
}
