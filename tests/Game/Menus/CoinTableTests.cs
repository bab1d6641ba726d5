/*
 * Checks the amounts that the coin table gives for a reason, a recipe's difficulty and score
 * included, and whether the purse can bear a spend.
 */
using static Kelu.Game.eKELUCOIN;
using static Kelu.Game.task_DispCoinTbl;

namespace Kelu.Tests;

public class CoinTableTests : NewPlayerTest
{
    /// <summary>
    /// The scores sit on both sides of a limit: at normal difficulty 80 still pays 8, while 79
    /// falls to the row that pays 4.
    /// </summary>
    [Theory]
    [InlineData(MG_RANK_DEF.NORMAL, 100, 12)]
    [InlineData(MG_RANK_DEF.NORMAL, 80, 8)]
    [InlineData(MG_RANK_DEF.NORMAL, 79, 4)]
    [InlineData(MG_RANK_DEF.EASY, 65, 2)]
    [InlineData(MG_RANK_DEF.HARD, 64, 1)]
    public void ARecipePaysTheBestRowThatItsScoreReaches(MG_RANK_DEF difficulty, int score, int coins) =>
        Assert.Equal(coins, GetCoinRecipe(COIN_PLAY_RECIPE, difficulty, score));

    [Fact]
    public void EveryPlainReasonHasAnAmountAndSomeCountThePacks()
    {
        // Left out because its amount needs a difficulty and a score, which GetCoin does not take.
        var reasons = Enum.GetValues<eKELUCOIN>().Except([COIN_PLAY_RECIPE]);
        Assert.Equal([NONE, COIN_PLAY_TRAIAL, MAX], reasons.Where(reason => GetCoin(reason) == 0));
        Assert.Equal((180, 10, 5), (GetCoin(COIN_PACK_BUY), GetCoin(COIN_AD_PACK_MOVIE), GetCoin(COIN_AD_PACK_IMG)));
    }

    [Theory]
    [InlineData(10, false)]
    [InlineData(11, true)]
    public void BaitMustLeaveACoin(int coins, bool affordable)
    {
        // With a bait at 10 coins, a purse of 10 would be emptied and is refused, while 11 leaves
        // one.
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(coins);
        Assert.Equal(affordable, isUseCoinOK(COIN_FISHING_BAIT));
    }
}
