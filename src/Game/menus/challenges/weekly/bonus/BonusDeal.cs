using static Kelu.Game.PP_CBONUS_TYPE;

namespace Kelu.Game;

/// <summary>The cards among which a player chooses a bonus, from the best to those that bring nothing.</summary>
static class BonusDeal
{
    const int LastOfTheHundred = 100;

    static readonly PP_CBONUS_TYPE[] ForTheFirstHundred =
        [COIN_ANIM_B, COIN_ANIM_C, COIN_ANIM_D, COIN_ANIM_E, LOSE_ANIM, LOSE_ANIM, LOSE_ANIM, LOSE_ANIM];

    static readonly PP_CBONUS_TYPE[] ForOthers =
        [COIN_ANIM_B, COIN_ANIM_E, COIN_ANIM_E, COIN_ANIM_E, LOSE_ANIM, LOSE_ANIM, LOSE_ANIM, LOSE_ANIM];

    public static bool CheckRankIn(int rank) => rank <= LastOfTheHundred;

    public static IReadOnlyList<PP_CBONUS_TYPE> Of(int rank) => CheckRankIn(rank) ? ForTheFirstHundred : ForOthers;

    /// <summary>The numbers of the places, in a random order.</summary>
    public static List<int> ShufflePlaces(int count)
    {
        List<int> free = [.. Enumerable.Range(0, count)], places = [];
        while (free.Count > 0)
        {
            int drawn = qzRand.qzGetRand(free.Count);
            places.Add(free[drawn]);
            free.RemoveAt(drawn);
        }
        return places;
    }
}
