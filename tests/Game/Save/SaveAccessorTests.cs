/*
 * Exercises the game's save accessors topic by topic: coins, counters, sound, experience, gifts,
 * rentals, fishing, furniture and stock. A test starts from the new record that the constructor
 * sets up, writes through a setter and reads back through a getter or straight from Record, so
 * that limits and stored form are both checked. The accessors are static and share one current
 * record, which is why the order of calls inside a test matters. Tests about dates move Clock
 * instead of waiting.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.qzSaveData;

namespace Kelu.Tests;

public sealed class SaveAccessorTests : SaveTest
{
    const RECIPE_NO_DEF Dish = (RECIPE_NO_DEF)3;

    /// <summary>
    /// xUnit creates a new instance for each case, so StartSave runs again before each Theory row.
    /// </summary>
    public SaveAccessorTests() => StartSave();

    /// <summary>
    /// The ceiling is 999 in trial mode and 99 outside it, so 95 + 10 gives 105 or 99. 5 - 10 stops
    /// at 0, and 5 + int.MaxValue has to reach 999 instead of wrapping to a negative sum.
    /// </summary>
    [Theory]
    [InlineData(true, 95, 10, 105)]
    [InlineData(false, 95, 10, 99)]
    [InlineData(false, 500, 0, 99)]
    [InlineData(true, 5, -10, 0)]
    [InlineData(true, 5, int.MaxValue, 999)]
    public void CoinsStayBetweenNothingAndTheCeiling(bool trialMode, int held, int change, int expected)
    {
        // Trial mode is on after StartSave, so only the rows outside it switch anything.
        if (!trialMode) _MenuSystem.CLR_MM_MODE_OTAMESHI();
        SET_SAVE_PLAY_KELUCOIN(held);
        ADD_SAVE_PLAY_KELUCOIN(change);
        Assert.Equal((expected, expected > 0), (GET_SAVE_PLAY_KELUCOIN(), IS_SAVE_PLAY_GET_KELUCOIN_FLG()));
    }

    /// <summary>
    /// Going from 99 to 100 is reported as new. The counter stops at 100, so once the report is
    /// cleared a further addition must neither raise the counter nor report it again.
    /// </summary>
    [Fact]
    public void ACounterIsReportedUntilItsLastAchievement()
    {
        SET_SAVE_PLAY_RECIPEMAKE(99);
        ADD_SAVE_PLAY_RECIPEMAKE();
        Assert.Equal(100, _MenuSystem.GET_NEW_PLAY_RECIPEMAKE());

        _MenuSystem.CLR_NEW_PLAY_RECIPEMAKE();
        ADD_SAVE_PLAY_RECIPEMAKE();
        Assert.Equal((100, 0), (GET_SAVE_PLAY_RECIPEMAKE(), _MenuSystem.GET_NEW_PLAY_RECIPEMAKE()));
    }

    [Fact]
    public void BromsVerdictsAddUpInThreesUnlessThePlayIsIgnored()
    {
        RESULT_BROM[] verdicts = [RESULT_BROM.NORMAL, RESULT_BROM.BAD_ZERO, RESULT_BROM.GOOD, RESULT_BROM.BAD];
        // ToArray walks the lazy Select once and in order, so the four verdicts are added one
        // after another, each on top of those before it.
        Assert.Equal([false, false, true, true], verdicts.Select(ADD_SAVE_PLAY_BROMRESULT_CNT).ToArray());

        // With the recipe skipped, even GOOD returns false and the treat counter stays at 0.
        _MenuSystem.SET_QUEST_SKIPRECIPE();
        ADD_SAVE_PLAY_BROMGOCHISOU();
        Assert.False(ADD_SAVE_PLAY_BROMRESULT_CNT(RESULT_BROM.GOOD));
        Assert.Equal(0, GET_SAVE_PLAY_BROMGOCHISOU());
    }

    [Theory]
    [InlineData(1.01f)]
    [InlineData(float.NaN)]
    public void AVolumeOutOfRangeIsRefused(float volume)
    {
        // SE is first moved to 1, away from its starting 191 / 255, so that a refused value can be
        // told from a reset. NaN needs its own row because comparisons such as NaN > 1 are false.
        SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._SE, 1);
        SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._SE, volume);
        AssertLogged("おかしな値です。");
        Assert.Equal((1f, 191 / 255f), (GET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._SE), GET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._BGM)));
    }

    [Fact]
    public void SumsStopAtTheirLimitsInsteadOfWrapping()
    {
        // The first pass reaches each limit and the second adds to a sum already there, where a
        // plain addition would wrap. The weights go to areas 0 and 1, so that their total also
        // exceeds int.MaxValue.
        for (int twice = 0; twice < 2; twice++)
        {
            ADD_SAVE_THANQ_COIN_NOW(int.MaxValue);
            ADD_SAVE_UDEDAMESHI_REBORN_EXP(int.MaxValue);
            ADD_SAVE_FISHING_EXP(int.MaxValue);
            ADD_SAVE_RESTAURANT_EXP(int.MaxValue);
            SET_SAVE_FISHING_DAYLY_WEIGHT(twice, int.MaxValue);
        }

        // 65536 is 0 in sixteen bits and 256 is 0 in eight, so these two calls would store 0 if
        // the amount were narrowed before the limit is applied. The two subtractions start from 0
        // and must stay there.
        SET_SAVE_FOODON_COUNT_ADD(keluFoodon.eFOODON_TYPE.EGG, 65536);
        SET_SAVE_FOODON_COUNT_SUB(keluFoodon.eFOODON_TYPE.MILK, 1);
        ADD_SAVE_THANQ_COIN_ALL(-1);
        ADD_SAVE_JSON_INFO_CNT(3, 256, 2);

        Assert.Equal((999_999_999, 0ul), (GET_SAVE_THANQ_COIN_NOW(), GET_SAVE_THANQ_COIN_ALL()));
        Assert.Equal((1660, 9800, 22300), (GET_SAVE_UDEDAMESHI_REBORN_EXP(), GET_SAVE_FISHING_EXP(), GET_SAVE_RESTAURANT_EXP()));
        Assert.Equal([0, 0, 0, 0, 0, 0, 0, 0, 999, 0], Record.m_strFoodonData.m_usFoodonCount);
        Assert.Equal((int.MaxValue, 2), (GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL(), GET_SAVE_JSON_INFO_CNT(3)));
    }

    /// <summary>
    /// Level 0 is 30 points wide, so 29 is still inside it and 30 opens level 1. Level 16 begins at
    /// 1360: 1659 lies 299 into it, and 1660 opens level 17, whose width still reads 300.
    /// </summary>
    [Theory]
    [InlineData(29, 0, 29, 30)]
    [InlineData(30, 1, 0, 30)]
    [InlineData(1659, 16, 299, 300)]
    [InlineData(1660, 17, 0, 300)]
    public void SkillTestLevels(int experience, int level, int within, int width)
    {
        SET_SAVE_UDEDAMESHI_REBORN_EXP(experience);
        Assert.Equal((level, within), (GET_SAVE_UDEDAMESHI_REBORN_LV(), GET_SAVE_UDEDAMESHI_REBORN_LV_EXP()));
        // The argument -1 asks for the width of the current level, as the answer changes with the
        // experience alone.
        Assert.Equal(width, GET_SAVE_UDEDAMESHI_REBORN_LV_EXP_LIM(-1));
    }

    /// <summary>
    /// Each row gives one experience to two different tables. With 600, fishing is at level 4,
    /// which began at 500, while the restaurant has just reached level 1. The setter takes 22300
    /// for fishing although additions stop at 9800, so the remainder there is 12500.
    /// </summary>
    [Theory]
    [InlineData(49, 0, 49, 0, 49)]
    [InlineData(600, 4, 100, 1, 0)]
    [InlineData(9799, 8, 4999, 7, 499)]
    [InlineData(22300, 9, 12500, 9, 0)]
    public void FishingAndRestaurantLevels(int experience, int fishing, int fishingRest, int restaurant, int restaurantRest)
    {
        SET_SAVE_FISHING_EXP(experience);
        SET_SAVE_RESTAURANT_EXP(experience);
        Assert.Equal((fishing, fishingRest), (GET_SAVE_FISHING_LV(), GET_SAVE_FISHING_EXP_LV()));
        Assert.Equal((restaurant, restaurantRest), (GET_SAVE_RESTAURANT_LV(), GET_SAVE_RESTAURANT_EXP_LV()));
    }

    /// <summary>
    /// A campaign without a start counts as running. One started on 1 March at 15:00 has its first
    /// midnight at the start of 2 March and its twenty-second at the start of 23 March, so the hour
    /// of the start does not matter.
    /// </summary>
    [Fact]
    public void TheGiftCampaignEndsAtTheTwentySecondMidnight()
    {
        Assert.True(IS_SAVE_ITEM_GIFT_CAMPAIGN_NOW());
        Clock = new(2026, 3, 1, 15, 0, 0);
        SET_SAVE_ITEM_GIFT_CAMPAIGN_START();

        Clock = new(2026, 3, 22, 23, 59, 59);
        Assert.Equal((true, TimeSpan.FromSeconds(1)), (IS_SAVE_ITEM_GIFT_CAMPAIGN_NOW(), GET_SAVE_ITEM_GIFT_CAMPAIGN_DAYS()));
        Clock = new(2026, 3, 23);
        Assert.False(IS_SAVE_ITEM_GIFT_CAMPAIGN_NOW());
    }

    /// <summary>
    /// There are three places, so the fourth entry gets -1. Clearing place 0 moves the others down,
    /// which is why shelf 2 is found at 1. As last argument, -1 matches any value, while 4 fails
    /// against the stored 5.
    /// </summary>
    [Fact]
    public void GiftsQueueUpRipenAtMidnightAndVanishWhenTheClockGoesBack()
    {
        Assert.Equal(
            [0, 1, 2, -1],
            Enumerable.Range(0, 4).Select(shelf => SET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(2, 3, shelf, 5)).ToArray());
        CLR_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(0);
        Assert.Equal(
            (1, -1),
            (GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_ID(2, 3, 2, -1), GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_ID(2, 3, 2, 4)));
        Assert.Equal((0, TimeSpan.FromHours(12)), (CHECK_SAVE_ITEM_GIFT_CAMPAIGN(), GET_SAVE_ITEM_GIFT_CAMPAIGN_AFTER_ENTRY(0)));

        Clock = Clock.AddHours(12);
        Assert.Equal(2, CHECK_SAVE_ITEM_GIFT_CAMPAIGN());

        // The tuple is evaluated from left to right, so the check sees the earlier clock before
        // the entry is looked up.
        Clock = Clock.AddDays(-2);
        Assert.Equal((0, -1), (CHECK_SAVE_ITEM_GIFT_CAMPAIGN(), GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_ID(2, 3, 2, -1)));
    }

    [Fact]
    public void ARentalCountsDownForADay()
    {
        SET_SAVE_RECIPE_RENTAL24_PLAY(Dish);
        // Leaves exactly 01:02:03 of the day. Two hours later the rental is over, and the text has
        // to stop at zero instead of showing a negative time.
        Clock += TimeSpan.FromDays(1) - new TimeSpan(1, 2, 3);
        Assert.EndsWith(" 01:02:03", GET_SAVE_RECIPE_RENTAL24_PLAY_STRING());
        Clock = Clock.AddHours(2);
        Assert.EndsWith(" 00:00:00", GET_SAVE_RECIPE_RENTAL24_PLAY_STRING());
    }

    /// <summary>
    /// 899 seconds after 23:50 it is 00:04:59, already the next day, yet the catch still counts as
    /// today's. The 900th second completes the fifteen minutes.
    /// </summary>
    [Fact]
    public void ACatchBeforeMidnightIsYesterdaysOnlyAfterFifteenMinutes()
    {
        Clock = new(2026, 9, 9, 23, 50, 0);
        SET_SAVE_FISHING_OPEN_TIME();
        SET_SAVE_FISHING_DAYLY_WEIGHT(4, 120);

        Clock = Clock.AddSeconds(899);
        Assert.False(IS_SAVE_FISHING_YESTERDAY_WEIGHT());
        Clock = Clock.AddSeconds(1);
        Assert.True(IS_SAVE_FISHING_YESTERDAY_WEIGHT());
    }

    /// <summary>
    /// Each row has one impossible field, and year 10000 is past what DateTime can hold. The setter
    /// accepts the numbers, and the getter answers with the default date.
    /// </summary>
    [Theory]
    [InlineData(2026, 4, 31, 0)]
    [InlineData(2026, 13, 1, 0)]
    [InlineData(10000, 1, 1, 0)]
    [InlineData(2026, 1, 1, 24)]
    public void AnImpossibleDateReadsAsUnset(int year, int month, int day, int hour)
    {
        SET_SAVE_RESTAURANT_OPEN_TIME(year, month, day, hour, 0, 0);
        Assert.Equal(default, GET_SAVE_RESTAURANT_OPEN_TIME());
    }

    [Fact]
    public void AreasAreReplacedWhileFarmModesOnlyAdvance()
    {
        SET_SAVE_FISHING_AREA_OPEN(2, _FISHING.STATE.ON);
        SET_SAVE_FISHING_AREA_OPEN(2, _FISHING.STATE.BUY);
        SET_SAVE_HAPPY_FARM_MODE_OPEN(KELU_SAVE_HAPPY_FARM._MODE._ORCHARD, OPEN_FLG.ON);
        SET_SAVE_HAPPY_FARM_MODE_OPEN(KELU_SAVE_HAPPY_FARM._MODE._ORCHARD, OPEN_FLG.NEW);
        // 0x11 has bits 0 and 4 set: at two bits an area, that is area 0, open from the start, and
        // area 2 in the same BUY state. The later BUY has therefore replaced ON, whereas the farm
        // must not step back from ON to NEW.
        Assert.Equal((0x11u, 0x0Du), (GET_SAVE_FISHING_AREA_OPEN_RAW_DATA(), getKeluSAVEdata_HappyFarm()!.iBitOpen));
    }

    [Fact]
    public void FurnitureIsPackedIntoItsSlot()
    {
        // The slot is fetched before the writes and still shows them, so the getter hands out the
        // live object.
        var slot = GET_SAVE_RESTAURANT_PARTS_BUF(5)!;
        SET_SAVE_RESTAURANT_PARTS(5, 3, 2, 4, 6, 1);
        SET_SAVE_RESTAURANT_PARTS_ATTR_ON(5, 4);
        SET_SAVE_RESTAURANT_PARTS_ROT(5, 2);

        // 302 is category 3 × 100 + index 2, and 124 fits y 6 × 20 + x 4. The 6 is attribute 4
        // plus rotation 2, which replaced rotation 1. Clearing drops the rotation but keeps the
        // attribute.
        Assert.Equal((302, 124, 6), (slot.usIno, slot.usPos, slot.bAttr));
        Assert.True(GET_SAVE_RESTAURANT_PARTS(5) is { category: 3, indexNo: 2, x: 4, y: 6, rot: 2, attr: 4 });
        CLR_SAVE_RESTAURANT_PARTS(5);
        Assert.Equal((0, 0, 4), (slot.usIno, slot.usPos, slot.bAttr));
    }

    /// <summary>
    /// A dish that was not stocked yet reads -99, but the first addition counts from 0: 20 hidden
    /// units make 20 / 3 = 6 dishes. Taking 7 without reverse lowers only the hidden stock, and
    /// setting 99 dishes gives 99 × 3 = 297.
    /// </summary>
    [Fact]
    public void TheHiddenStockFollowsTheDishesInThirds()
    {
        (int, int) Stock() => (GET_SAVE_RESTAURANT_RECIPE_STOCK(Dish), GET_SAVE_RESTAURANT_RECIPE_HIDE_STOCK());
        Assert.Equal((-99, 0), Stock());
        ADD_SAVE_RESTAURANT_RECIPE_STOCK(Dish, 20, direct: false);
        Assert.Equal((6, 20), Stock());
        SUB_SAVE_RESTAURANT_RECIPE_STOCK(Dish, 7, zeroPass: true, reverse: false);
        Assert.Equal((6, 13), Stock());
        SUB_SAVE_RESTAURANT_RECIPE_STOCK(Dish, 4, zeroPass: false, reverse: true);
        Assert.Equal((2, 0), Stock());
        SET_SAVE_RESTAURANT_RECIPE_STOCK(Dish, 99);
        Assert.Equal((99, 297), Stock());
    }

    /// <summary>
    /// Pack 5 is the last of the first list, at index 4, and pack 6 opens the second list at index
    /// 0. Pack 22 belongs to neither and yields null with a log entry.
    /// </summary>
    [Fact]
    public void EachPackHasItsOwnRentalRecordInOneOfTwoLists()
    {
        Clock = new(2028, 2, 29, 9, 0, 0);
        SET_SAVE_FB_RENTAL_DATETIME_PLAY((GameSecret.ePack_ItemIdx)6);

        Assert.Equal(28, Record.m_strFacebook.m_clsRentalInviteIDEx_List[0].m_clsDateTime_Start_Play.m_cDay);
        Assert.Same(Record.m_strFacebook.m_clsRentalInviteID_List[4], GetFBRentalData((GameSecret.ePack_ItemIdx)5));
        Assert.Null(GetFBRentalData((GameSecret.ePack_ItemIdx)22));
        AssertLogged("GetFBRentalData");
    }

    /// <summary>
    /// MAX stands for no present, so that the first tool can be held without looking like an empty
    /// hand.
    /// </summary>
    [Fact]
    public void AHeldPresentTellsTheFirstItemFromNone()
    {
        SET_SAVE_QUEST_AFTER_PRESENT_TOOL(eTOOL_CHG_COLOR_DEF._FRYPAN, 3);
        Assert.Equal(
            (eTOOL_CHG_COLOR_DEF._FRYPAN, 3),
            (GET_SAVE_QUEST_AFTER_PRESENT_TOOL(), GET_SAVE_QUEST_AFTER_PRESENT_TOOLCOL()));
        CLR_SAVE_QUEST_AFTER_PRESENT_TOOL();
        Assert.Equal(eTOOL_CHG_COLOR_DEF.MAX, GET_SAVE_QUEST_AFTER_PRESENT_TOOL());
        Assert.Equal(SECRET_ITEM_TYPE_SEAL_DEF.MAX, GET_SAVE_QUEST_AFTER_PRESENT_SEAL());
    }

    [Fact]
    public void TheReviewPromptIsDueFromTheTenthRecipeUntilItWasSeen()
    {
        for (int recipe = 1; recipe <= 12; recipe++)
        {
            ADD_SAVE_JSON_STOREREVIER();
            Assert.Equal(recipe >= 10, IS_SAVE_JSON_STOREREVIER());
        }

        // Having seen the prompt outweighs the count, so further recipes do not make it due again.
        SET_SAVE_JSON_STOREREVIER_LOOK();
        ADD_SAVE_JSON_STOREREVIER();
        Assert.False(IS_SAVE_JSON_STOREREVIER());
    }
}
