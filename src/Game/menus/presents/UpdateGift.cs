using static Kelu.Game.keluFoodon;

namespace Kelu.Game;

/// <summary>The thanks to a player who comes back after an update: coins and ingredients.</summary>
public sealed record UpdateGift(PaidCoins Coins, IReadOnlyList<FOODON_INFO_GET> Ingredients)
{
    const eKELUCOIN Reason = eKELUCOIN.COIN_UPDATE_USER;

    public static UpdateGift Give() => new(
        task_DispCoin.Pay(Reason, task_DispCoinTbl.GetCoin(Reason)),
        task_FoodonGetAnim.Give(eFOODON_GET_MODE.UPDATE));
}
