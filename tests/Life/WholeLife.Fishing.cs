/*
 * Spends a day's fishing time at the water where most kinds are still missing. GoFishing ranks the
 * open waters with NewFishAt, enters the best one through TryGoTo, and then casts until the time
 * runs short, choosing the distance anew before each cast.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Fishing_Tbl;
using State = Kelu.Game.qzSaveData._FISHING.STATE;

namespace Kelu.Tests;

public sealed partial class WholeLife
{
    /// <summary>
    /// A distance becomes a casting power of 0.15 + 0.35 × distance, which makes 0.15, 0.5 and
    /// 0.85. Among distances with equally many new fish, the dice decide.
    /// </summary>
    static readonly int[] Distances = [0, 1, 2];

    /// <summary>
    /// Waters still for sale count too, since only the state NONE is left out; TryGoTo then has to
    /// buy them.
    /// </summary>
    static IEnumerable<int> OpenWaters =>
        Enumerable.Range(0, getFishingSpot()).Where(static water => !IS_SAVE_FISHING_AREA_OPEN(water, State.NONE));

    /// <summary>Fishes until the day's time is up, where most kinds are still missing.</summary>
    void GoFishing()
    {
        GoFromTheTopMenu("Village", "Fishing");
        Hand.PassBoards(static () => HandOnButtons.IsOffered("TodaysCatch"));
        int water = OpenWaters.MaxBy(static water => Distances.Sum(distance => NewFishAt(water, distance)));
        // Water 0 is never bought, so this second try can't fail for want of coins.
        if (!TryGoTo(water)) TryGoTo(water = 0);

        var angler = new Angler(Hand);
        int casts = 0;
        // A last fight takes up to two minutes.
        for (var lastCast = Calendar.Now.AddSeconds(CLOSE_TIME - 120); Calendar.Now < lastCast; casts++)
            angler.Catch(power: 0.15f + 0.35f * Distances.MaxBy(distance => (NewFishAt(water, distance), _dice.Next())));
        Note("Fished", $"{casts} times in the {(FISH_SPOT_TYPE)water} on level {GET_SAVE_FISHING_LV() + 1}");
        _player.GoToTheBook();
    }

    /// <summary>Buys the water if need be, and says whether the coins sufficed.</summary>
    bool TryGoTo(int water)
    {
        // Read before the first tap, because the purchase changes the state that is asked for
        // here.
        bool isBought = IS_SAVE_FISHING_AREA_OPEN(water, State.BUY) && water > 0;
        if (isBought && !task_DispCoinTbl.isUseCoinOK(eKELUCOIN.COIN_FISHING_AREA_01 + water - 1)) return false;
        Hand.TapWhenOffered($"{(FISH_SPOT_TYPE)water}");
        if (isBought)
        {
            Hand.PassBoards(() => IS_SAVE_FISHING_AREA_OPEN(water, State.ON));
            Hand.PassBoards(static () => HandOnButtons.IsOffered("TodaysCatch"));
            // The first tap only bought the water, so it takes another one to enter it.
            Hand.TapWhenOffered($"{(FISH_SPOT_TYPE)water}");
        }
        Hand.WaitUntil(static () => Scenes.Current == Menu_FishingGame.SceneName);
        return true;
    }

    static int NewFishAt(int water, int distance) =>
        getFishCatchData(water, distance).Count(static bite => !IS_SAVE_FISHING_COLLECTION_OPEN((int)bite.m_iFishType));
}
