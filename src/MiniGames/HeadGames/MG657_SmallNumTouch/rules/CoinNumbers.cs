namespace Kelu.MiniGames.MG657;

/// <summary>What a dish's numbers have in common: they follow one another, or are all odd or all even.</summary>
enum COIN_MODE { NONE, OBO, ODD, EVEN, MAX }

/// <summary>How hard the dishes of a level are.</summary>
/// <param name="FirstMost">The smallest number is drawn from 1 to this.</param>
/// <param name="GapMost">So much further the next one is at most, if they don't follow one another.</param>
readonly record struct CoinLevel(int Coins, int FirstMost, int GapMost)
{
    public static readonly CoinLevel[] All = [new(2, 1, 30), new(3, 5, 20), new(4, 10, 20), new(6, 15, 10), new(8, 20, 5)];
}

/// <summary>Draws the numbers of a dish.</summary>
static class CoinNumbers
{
    /// <summary>Never the mode that the same dish had last.</summary>
    public static COIN_MODE NextMode(COIN_MODE last)
    {
        var mode = COIN_MODE.OBO + qzRand.qzGetRand(COIN_MODE.MAX - COIN_MODE.OBO);
        return mode != last ? mode : mode == COIN_MODE.EVEN ? COIN_MODE.OBO : mode + 1;
    }

    /// <summary>From the smallest to the largest.</summary>
    public static int[] Draw(CoinLevel level, COIN_MODE mode, int count)
    {
        var numbers = new int[count];
        numbers[0] = qzRand.qzGetRand(1, level.FirstMost + 1);
        if (mode != COIN_MODE.OBO && numbers[0] % 2 != (mode == COIN_MODE.ODD ? 1 : 0)) numbers[0]++;
        for (int i = 1; i < count; i++) numbers[i] = numbers[i - 1] + (mode == COIN_MODE.OBO ? 1 : EvenGap(level));
        return numbers;
    }

    static int EvenGap(CoinLevel level) => qzRand.qzGetRand(1, level.GapMost + 1) is var gap && gap % 2 == 0 ? gap : gap + 1;
}
