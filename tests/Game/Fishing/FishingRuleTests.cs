using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Fishing_Tbl;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;
using static Kelu.Game.task_FishingLevelUp;

namespace Kelu.Tests;

public class FishingRuleTests : NewPlayerTest
{
    const int Draws = 4000;

    [Fact]
    public void EachWaterBitesAsItsListSays()
    {
        for (int spot = 0; spot < getFishingSpot(); spot++)
        {
            for (int distance = 0; distance < 3; distance++)
            {
                var list = getFishCatchData(spot, distance);
                Assert.Equal(100, list.Sum(static kind => kind.m_iCatchPer));
                var drawn = Enumerable.Range(0, Draws).CountBy(_ => getFishDataByFishing(spot, distance, false).m_eType)
                    .ToDictionary();
                Assert.All(list, kind => Assert.InRange(drawn[kind.m_iFishType] * 100f / Draws, kind.m_iCatchPer * 0.6f,
                    kind.m_iCatchPer * 1.4f));
            }
        }
    }

    [Fact]
    public void ChumKeepsTheFirstHalfOfTheListAway()
    {
        var drawn = Enumerable.Range(0, Draws).Select(_ => getFishDataByFishing(0, 0, true).m_eType).Distinct().Order();
        Assert.Equal([TAI_LIGHTBLUE, TAI_YELLOWGREEN, BLACKBUS, NAGAGUTU], drawn);
    }

    [Theory]
    [InlineData(0, BURI_BROWN, 16, 17)]
    [InlineData(0, BURI_BLUE, 960, 1103)]
    [InlineData(150, BURI_BLUE, 1056, 1199)]
    [InlineData(9800, BURI_BLUE, 1296, 1439)]
    [InlineData(0, AKIKAN, 0, 0)]
    public void HigherLevelsCatchHeavierFish(int experience, FISH_TYPE type, int lightest, int heaviest)
    {
        SET_SAVE_FISHING_EXP(experience);
        var weights = Enumerable.Range(0, Draws).Select(_ => getFishSize(type)).ToList();
        Assert.Equal((lightest, heaviest), (weights.Min(), weights.Max()));
    }

    [Theory]
    [InlineData(960, 1, 40)]
    [InlineData(1056, 1, 40)]
    [InlineData(1057, 2, 45)]
    [InlineData(1440, 5, 60)]
    public void WeightEarnsExperience(int weight, int rank, int experience)
    {
        Assert.Equal(rank, getFishRankByWeight(BURI_BLUE, weight));
        Assert.Equal(experience, getExpBySize(FISH_SIZE.L, rank));
    }

    /// <summary>The weights of the smallest kinds can't be divided evenly.</summary>
    [Theory]
    [InlineData(BURI_BROWN)]
    [InlineData(TAI_YELLOWGREEN)]
    public void TheHeaviestOfAKindAlwaysRankHighest(FISH_TYPE type) =>
        Assert.Equal(WEIGHT_LV_MAX, getFishRankByWeight(type, getFishData(type).m_iSizeMax - 1));

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(50, 1, 0, 0)]
    [InlineData(500, 1, 1, 1)]
    [InlineData(2300, 2, 2, 1)]
    [InlineData(9800, 2, 2, 2)]
    public void LevelsBringEquipment(int experience, int rod, int reel, int hook)
    {
        SET_SAVE_FISHING_EXP(experience);
        Assert.Equal((rod, reel, hook), (getLv_Rod(), getLv_Reel(), getLv_Hook()));
    }

    [Fact]
    public void LevelUpsOpenWhatTheTablesSay()
    {
        var gains = Enumerable.Range(1, getLvMax() - 1).Select(getLvUpBonus).ToList();
        for (int level = 1; level < getLvMax(); level++)
        {
            Assert.Equal(_SPOT_OPEN_LV.Contains(level), gains[level - 1] == GET_TYPE.FISHINGSPOT);
            Assert.Equal(_ROD_OPEN_LV.Contains(level), gains[level - 1] == GET_TYPE.FISHINGROD);
            Assert.Equal(_REEL_OPEN_LV.Contains(level), gains[level - 1] == GET_TYPE.FISHINGREEL);
            Assert.Equal(_HOOK_OPEN_LV.Contains(level), gains[level - 1] == GET_TYPE.FISHINGHOCK);
        }
        Assert.Equal((1, -1, 2, 3), (getLv_Spot_Open(2), getLv_Spot_Open(3), getLv_Spot_Open(5), getLv_Spot_Open(8)));
    }

    [Theory]
    [InlineData(0, 1, 1, eKELUCOIN.COIN_FISHING_DAILY_01)]
    [InlineData(99.99f, 2, 1, eKELUCOIN.COIN_FISHING_DAILY_01)]
    [InlineData(549.99f, 11, 8, eKELUCOIN.COIN_FISHING_DAILY_05)]
    [InlineData(5000, 12, 9, eKELUCOIN.COIN_FISHING_DAILY_05)]
    public void TheDaysCatchIsExchanged(float kilograms, int ingredients, int seafood, eKELUCOIN coins)
    {
        var food = GetExchangeFoodon(kilograms);
        Assert.Equal((ingredients, seafood), (food.Count, food.Count(static item => item == keluFoodon.eFOODON_TYPE.GYOKAI)));
        Assert.Equal(coins, GetExchangeCoin(kilograms));
    }

    [Fact]
    public void ADayBegunBeforeMidnightLastsItsFullTime()
    {
        Clock = new(2026, 9, 9, 23, 55, 0);
        SET_SAVE_FISHING_OPEN_TIME();
        SET_SAVE_FISHING_TOTAL_TIME(CLOSE_TIME);
        Clock += TimeSpan.FromSeconds(CLOSE_TIME - 1);
        Assert.Equal((false, true), (IsNextDay(), IsTimeEnd()));
        Clock += TimeSpan.FromSeconds(1);
        Assert.Equal((true, false), (IsNextDay(), IsTimeEnd()));
    }

    /// <summary>From noon: 12 hours later it is the next day, unless the clock was set back meanwhile.</summary>
    [Theory]
    [InlineData(0.2f, false)]
    [InlineData(12, true)]
    [InlineData(-48, false)]
    [InlineData(24 * 700, true)]
    public void TheCatchOfADayThatIsOverIsExchangedOnce(float hours, bool isOver)
    {
        StartSave();
        Assert.Null(BeginDay());
        SET_SAVE_FISHING_DAYLY_WEIGHT(3, 12000);
        SET_SAVE_FISHING_DAYLY_FISH_NO(3);
        SET_SAVE_FISHING_TOTAL_TIME(CLOSE_TIME);
        Clock += TimeSpan.FromHours(hours);

        var harvest = BeginDay();
        Assert.Null(BeginDay());
        Assert.Equal(isOver, harvest != null);
        Assert.Equal(isOver ? (0, 10, 3) : (12000, 0, 0), (GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL(), GET_SAVE_PLAY_KELUCOIN(),
            Enumerable.Range(1, 10).Sum(static food => GET_SAVE_FOODON_COUNT((keluFoodon.eFOODON_TYPE)food))));
        Assert.Equal(!isOver, IsTimeEnd());

        // Whatever the clock did, there is another day tomorrow.
        Clock = Clock.Date.AddDays(1).AddHours(1);
        Assert.Equal(!isOver, BeginDay() != null);
        Assert.False(IsTimeEnd());
    }

    [Fact]
    public void AClockThatWasAYearAheadLocksNobodyOut()
    {
        Clock = new(2027, 9, 9, 12, 0, 0);
        SET_SAVE_FISHING_OPEN_TIME();
        SET_SAVE_FISHING_TOTAL_TIME(CLOSE_TIME);
        Clock = new(2026, 9, 9, 12, 0, 0);
        Assert.True(IsTimeEnd());
        Clock = new(2026, 9, 10, 0, 0, 0);
        Assert.False(IsTimeEnd());
    }
}
