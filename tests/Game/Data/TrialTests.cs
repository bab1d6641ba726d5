/*
 * Checks trial recipes and what surrounds them: which recipe may be tried, its price in coins, the
 * pay for watching adverts, and the ticket offers. Progress is kept in the save, so the tests move
 * through it by marking trials as done, counting adverts or making offers, and then ask what is
 * allowed next. Offers depend on the date, which the tests pass in or set as the server's time.
 * The constructor closes the packs first, because a recipe that is already open is no trial.
 */
using static Kelu.Game.keluGameInfo;
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Tests;

public class TrialTests : NewPlayerTest
{
    /// <summary>
    /// Ten in the morning leaves room to add hours and stay within the day, which the offer tests
    /// rely on.
    /// </summary>
    static readonly DateTime Monday = new(2026, 9, 7, 10, 0, 0);

    public TrialTests() => CloseAllButBasePack();

    [Fact]
    public void OnlyTheClosedPlainRecipesOfDefaultPacksAreTrials()
    {
        // Opening the pack takes _009 off the list, which the next test shows as a trial while the
        // pack is closed.
        GameSecret.Set_RecipeOpen(GAME_SECRET_PACK._002);
        Assert.Equal([_002], new[] { NONE, _001, _002, _009, _055, _061, _087 }.Where(recipe => IsOtameshiRecipe(recipe)));
    }

    [Fact]
    public void TrialsComeUpOneByOneFromEachPackInTurn()
    {
        RECIPE_NO_DEF[] order = [_002, _009, _004, _042, _059, _013, _031];
        for (int done = 0; done < order.Length; done++)
        {
            // Finished trials stay playable and one more joins them: after two, the first three of
            // the order can be played.
            Assert.Equal(order[..(done + 1)], order.Where(IsOtameshiRecipePlay));
            SetROtameshi_Open(order[done]);
        }
    }

    /// <summary>
    /// With 350 coins and no trial finished, three trials at 100 fit. After four finished ones the
    /// next still costs 100 but the one after it 200, so 350 coins buy three at the present price
    /// and only two in a row. The price is 100 * (1 + finished / 5) in whole numbers, which gives
    /// 400 after 15.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 3, 3)]
    [InlineData(4, 100, 3, 2)]
    [InlineData(5, 200, 1, 1)]
    [InlineData(15, 400, 0, 0)]
    public void ThePriceRisesWithEveryFiveTrials(int finished, int price, int atThisPrice, int inARow)
    {
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(350);
        // Starts at 0, so NONE is marked as well; that entry is not counted as a finished trial.
        for (int recipe = 0; recipe <= finished; recipe++)
            SetROtameshi_Open((RECIPE_NO_DEF)recipe);

        Assert.Equal((atThisPrice, inARow), (GetOtameshi_RecipePlay(), GetOtameshi_RecipePlayAll()));
        // Spending is expressed as a negative amount of coins.
        Assert.Equal(-price, task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_SUB_OTAMESHI));
        Assert.Equal(price / 10, task_DispCoinTbl.GetCoinRecipe(eKELUCOIN.COIN_PLAY_TRAIAL, MG_RANK_DEF.EASY, 0));
    }

    /// <summary>
    /// The advert just watched counts too: with 3 before, the fourth pays 8, and the fifth pays 9.
    /// At uint.MaxValue the counter must not wrap to 0, which would drop the pay to the lowest
    /// level.
    /// </summary>
    [Theory]
    [InlineData(3u, 8, 2)]
    [InlineData(4u, 9, 3)]
    [InlineData(31u, 13, 7)]
    [InlineData(32u, 14, 8)]
    [InlineData(83u, 19, 10)]
    [InlineData(uint.MaxValue, 20, 10)]
    public void AdvertsPayMoreTheMoreWereWatched(uint watchedBefore, int video, int picture)
    {
        SetSaveOtameshi_AdLookCnt(watchedBefore);
        AddSaveOtameshi_AdLookCnt();
        Assert.Equal(video, task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_AD_MOVIE));
        Assert.Equal(picture, task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_AD_IMG));
    }

    [Fact]
    public void CountersStopAtTheirEnds()
    {
        // Taking from an empty counter, or adding a negative amount, leaves it at 0.
        SubSave_OtameshiTicketCnt();
        SubSaveOtameshi_MAKERECIPE();
        AddSaveOtameshi_FBCOIN(-9);
        Assert.Equal((0, 0, 0), (GetSave_OtameshiTicketCnt(), GetSaveOtameshi_MAKERECIPE(), GetSaveOtameshi_FBCOIN()));

        for (int i = 0; i < 256; i++)
        {
            AddSave_OtameshiTicketCnt();
            AddSaveOtameshi_MAKERECIPE();
            // The sum has to be limited before it is narrowed: the low byte of 256 is 0, so
            // cutting it off first would leave nothing instead of 3.
            AddSaveOtameshi_FBCOIN(256);
        }

        // The three counters end at different limits: one ticket, 255 recipes and 3 coins.
        Assert.Equal((1, 255, 3), (GetSave_OtameshiTicketCnt(), GetSaveOtameshi_MAKERECIPE(), GetSaveOtameshi_FBCOIN()));
    }

    [Fact]
    public void ThreeDaysAWeekMakeAnOfferAndOneOfThemIsATicket()
    {
        var tickets = keluSaveData.getKeluSAVEdata()!.m_strOtameshiTicket;
        // MakeOffer records the day in tickets, so this lazy query must be run through once only,
        // in order; Chunk with ToList below does that.
        var days = Enumerable.Range(0, 140).Select(day =>
        {
            var offer = MakeOffer(tickets, Monday.AddDays(day), eAdType.PICTURE);
            // The same day makes no second offer, whatever the hour.
            Assert.Equal(KELU_TICKET_ITEM.NONE, MakeOffer(tickets, Monday.AddDays(day).AddHours(5), eAdType.PICTURE));
            return "-TMP"[(int)offer];
        });

        // A record dated far in the future does not block the offer on Monday, and Tuesday is no
        // offer day in any case.
        Assert.Equal(KELU_TICKET_ITEM.NONE, MakeOffer(new() { m_iYear = 9000 }, Monday.AddDays(1), eAdType.PICTURE));
        Assert.NotEqual(KELU_TICKET_ITEM.NONE, MakeOffer(new() { m_iYear = 9000 }, Monday, eAdType.PICTURE));

        var weeks = days.Chunk(7).Select(week => new string(week)).ToList();
        Assert.Equal("T-P-P--", weeks[0]);
        // Offers fall on Monday, Wednesday and Friday, and the ticket changes its place among them
        // from week to week. Ordinal order keeps the hyphens significant in the sort.
        Assert.Equal(["P-P-T--", "P-T-P--", "T-P-P--"], weeks.Distinct().Order(StringComparer.Ordinal));
    }

    [Fact]
    public void TicketsAreOfferedOnlyWhereTheConfigurationAllowsThem()
    {
        _MenuSystem.SET_SERVER_DATETIME(Monday);
        // The date alone would allow a ticket, but without the configuration nothing is offered.
        Assert.False(IsOtameshiTicket_Start(eAdType.MOVIE, out _));

        keluJSON.SetJSON_Version_Ad(Configuration("""{"ADS_Disp": ["ON", "ON", "ON"], "ADS_Disp_Ticket": ["ON", "ON", "ON"]}"""));
        Assert.True(IsOtameshiTicket_Start(eAdType.MOVIE, out var item));
        Assert.Equal(KELU_TICKET_ITEM.TICKET, item);
    }

    [Fact]
    public void RecipesStepThroughTheAdvertCycleAndWaitWhereAnAdvertWasMissing()
    {
        // Three frequencies make a cycle of three recipes, of which the last position has a 1.
        keluJSON.SetJSON_ADSInfo(Configuration("""{"ADS_Info": {"Google": {"Frequency": [0, 0, 1], "OneDayCoin": [5]}}}"""));
        int[] CookFour(bool visitsTheBook) => [.. Enumerable.Range(0, 4).Select(_ =>
        {
            AddSaveOtameshi_ADRECIPE();
            if (visitsTheBook)
                Assert.Equal(eOTAMESHI_KOUKOKU.NONE, IsOtameshi_Koukoku(bGAI: false));
            return GetSaveOtameshi_ADRECIPE();
        })];

        // Without a visit the position runs 1, 2 and back to 0. When the book asks for an advert
        // at position 2 and gets none, the position stays there, so the advert remains due.
        Assert.Equal([1, 2, 0, 1], CookFour(visitsTheBook: false));
        ClrSaveOtameshi_ADRECIPE();
        Assert.Equal([1, 2, 2, 2], CookFour(visitsTheBook: true));
    }

    [Fact]
    public void APromiseIsKeptFromTheNextDay()
    {
        SetSave_OtameshiTicket_Start(MakeOffer(keluSaveData.getKeluSAVEdata()!.m_strOtameshiTicket, Monday, eAdType.MOVIE));
        Assert.Equal(KELU_TICKET_ITEM.NONE, GetOtameshiTicket_AfterItem());
        // Adding 13 hours gives 23:00 on the same day, still too early; 15 hours give 01:00 on
        // Tuesday. The change of date counts, not a span of 24 hours.
        _MenuSystem.SET_SERVER_DATETIME(Monday.AddHours(13));
        Assert.Equal(KELU_TICKET_ITEM.NONE, GetOtameshiTicket_AfterItem());
        _MenuSystem.SET_SERVER_DATETIME(Monday.AddHours(15));
        Assert.Equal(KELU_TICKET_ITEM.TICKET, GetOtameshiTicket_AfterItem());
    }

    [Fact]
    public void TheLargerAdvertRewardIsForABeginnerAndOnlyOnce()
    {
        Assert.Equal(eKELUCOIN.COIN_AD_MOVIE, GetOtameshi_KeluCoin());
        SET_SAVE_OTAMESHI_COIN_ON();
        Assert.Equal(eKELUCOIN.COIN_AD_MOVIE_FIRST, GetOtameshi_KeluCoin());
        // Marking NONE as opened uses up the larger reward, which is why that entry must not be
        // set for other purposes.
        SetROtameshi_Open(NONE);
        Assert.Equal(eKELUCOIN.COIN_AD_MOVIE, GetOtameshi_KeluCoin());
    }

    static keluJSON.KELU_JSON_DATA Configuration(string json)
    {
        var record = new keluJSON.KELU_JSON_DATA();
        // The configuration is read from the first file slot of the record, so the parsed text
        // goes there.
        record.m_clsFileDataJSON_Array[0] = new() { m_clsJSONObject = JsonTree.Parse(json) };
        return record;
    }
}
