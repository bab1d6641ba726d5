namespace Kelu.MiniGames.MG602;

/// <summary>How large the orders are, and how much time there is for them.</summary>
/// <param name="From">The served orders from which it holds.</param>
/// <param name="MoreTime">By so many frames each rating may be later.</param>
/// <param name="Bonus">The share of an order's points that is added to them.</param>
/// <param name="FromCounter">All that is ordered lies ready.</param>
readonly record struct BurgerLevel(int From, int Items, float MoreTime, float Bonus, bool FromCounter = false)
{
    const float F_TIME_ADJUST = 50;

    public static readonly BurgerLevel[] All =
    [
        new(0, 2, 0, 0), new(1, 2, 0, 0, FromCounter: true), new(2, 2, 0, 0), new(4, 3, F_TIME_ADJUST, 0.5f),
        new(8, 4, 2 * F_TIME_ADJUST, 1),
    ];

    public static BurgerLevel Of(int served)
    {
        int level = All.Length - 1;
        while (served < All[level].From) level--;
        return All[level];
    }
}
