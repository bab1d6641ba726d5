/*
 * Checks the challenge table through its static lookups: rows against game numbers, the size and
 * first row of a category, and which games are open, new or for sale. The two row queries are lazy
 * and run again at each use. What the lookups answer also depends on save data and on the current
 * event, so the tests change one of these and then ask again.
 */
using static Kelu.Game.keluChallenge_Tbl;

namespace Kelu.Tests;

public class ChallengeTableTests : NewPlayerTest
{
    static IEnumerable<int> Rows => Enumerable.Range(0, GetTblMax());

    static IEnumerable<int> RowsToBuy => Rows.Where(static row => !GetTblData(row).m_bDefOpen);

    [Fact]
    public void EveryGameHasOneRowAndEachCategoryFitsItsPage()
    {
        // Row to game number and back must give the same row, which also shows that no two rows
        // share a number.
        Assert.Equal(Rows, Rows.Select(GetEnumNo).Select(GetTblNo));
        int[] places =
        [
            20, CHALLENGE_SEASON_BUTTON_NUM, CHALLENGE_GAME_HOUSE_BUTTON_NUM, CHALLENGE_GAME_HOUSE_BUTTON_NUM,
            CHALLENGE_GAME_HOUSE_BUTTON_NUM, CHALLENGE_GAME_HOUSE_SHOP_NUM,
        ];
        Assert.All(Rows.CountBy(GetSelectKind), category => Assert.InRange(category.Value, 1, places[(int)category.Key]));
        Assert.Equal(
            [0, 20, 23, 21, 22, 33, 0],
            Enumerable.Range(0, 7).Select(kind => GetFirstMGTblNo((CHALLENGE_SELECT_KIND)kind)));
        Assert.Equal(CHALLENGE_SELECT_KIND.NONE, GetSelectKind(GAME_NO_DEF._001));
        Assert.False(CheckMGOpen(GAME_NO_DEF._001) || CheckNewScore(GAME_NO_DEF._001) || IsWeeklyPresent_BuyNow(-1));
    }

    [Fact]
    public void AnObtainedGameIsNewUntilItIsPlayed()
    {
        Assert.Equal([0, 1, 2], Rows.Where(CheckMGOpen).Take(3));
        Assert.DoesNotContain(RowsToBuy, CheckMGOpen);
        Assert.Equal(3, GetMGOpenUdedameshi());

        keluGameInfo.SetChallengScore(3, 0);
        SetFullOpenData();
        // A recorded score, even 0, ends a game's newness, so row 3, the first one for sale, drops
        // out.
        Assert.Equal(RowsToBuy.Skip(1), Rows.Where(CheckNewDisp));
        Assert.Equal((0, -1), (GetHighScore(3), GetMGOpenUdedameshi()));
    }

    [Fact]
    public void AGameHouseGameIsOfferedOnceItsWeekIsOpen()
    {
        Assert.Equal(Enumerable.Range(3, 17), RowsToBuy.Where(CheckCanBuy));
        Assert.True(CheckCanBuyOne(CHALLENGE_SELECT_KIND.SHOP));
        keluSaveData.CLR_SAVE_WEEKLY_PRESENT();
        Assert.False(CheckCanBuyOne(CHALLENGE_SELECT_KIND.SHOP));

        _MenuSystem.SET_EVENT_GAMEPARK(keluEvent_Season.eEVENT_GAME_PARK._JUICE_SHOP);
        // Skipping 17 rows leaves out 3 to 19, which are on sale without an event; the event must
        // add exactly one more.
        Assert.Equal(GAME_NO_DEF._606, GetEnumNo(Assert.Single(RowsToBuy.Skip(17), CheckCanBuy)));
    }

    [Fact]
    public void AFestivalsComboHasItsOwnNameOnlyInItsSeason()
    {
        _MenuSystem.SET_EVENT_SEASON_NOW(keluEvent_Season.EVENT_MODE_DEF._SUMMER_FESTIVAL);
        Assert.Equal(
            ("☆HAPPY☆SUMMER☆", "EVERYDAY☆HAPPY"),
            (GetSeasonComboName(GAME_NO_DEF._655), GetSeasonComboName(GAME_NO_DEF._614)));
    }
}
