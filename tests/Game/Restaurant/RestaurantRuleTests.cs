using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant;
using static Kelu.Game.Menu_Restaurant.OPEN_STAT;
using static Kelu.Game.Menu_Restaurant_Parts._CATEGORY;
using static Kelu.Game.RECIPE_RANK_DEF;

namespace Kelu.Tests;

public sealed class RestaurantRuleTests : SaveTest
{
    const RECIPE_NO_DEF Recipe = RECIPE_NO_DEF._001;

    static readonly DateTime Evening = new(2026, 9, 9, 23, 55, 0);

    [Theory]
    [InlineData(_OPEN, 10, _OPEN)] // past midnight, but it has been open for less than its time
    [InlineData(_OPEN, 15, _STOP)]
    [InlineData(_CLOSE, 4, _CLOSE)]
    [InlineData(_CLOSE, 20, _STOP)]
    [InlineData(_CLOSE, 5 * 24 * 60, _STOP)]
    [InlineData(_CL_OP, 24 * 60, _CL_OP)]
    [InlineData(_CLOSE, -60, _CLOSE)]
    [InlineData(_STOP, 20, _STOP)]
    [InlineData(_STOP, -60, _CLOSE)] // the clock was set back after the guests of the night had come
    public void ANewDayComesWithTheDateOnceTheLastOneHasHadItsTime(OPEN_STAT saved, int minutesLater, OPEN_STAT expected)
    {
        StartSave();
        Assert.Equal(_NONE, CheckRestaurant_OpenStatus(false));
        Clock = Evening;
        SET_SAVE_RESTAURANT_OPEN_TIME();
        SET_SAVE_RESTAURANT_STAT(saved);

        Clock = Evening.AddMinutes(minutesLater);

        Assert.Equal(expected, CheckRestaurant_OpenStatus(false));
        Assert.Equal(expected == _OPEN ? _OPEN : _CLOSE, CheckRestaurant_OpenStatus(true));
    }

    [Fact]
    public void AClockThatWasFarAheadLocksNobodyOut()
    {
        StartSave();
        Clock = Evening.AddYears(9);
        SET_SAVE_RESTAURANT_OPEN_TIME();
        SET_SAVE_RESTAURANT_STAT(_CLOSE);

        Clock = Evening;
        Assert.Equal(_CLOSE, CheckRestaurant_OpenStatus(false));
        Clock = Evening.AddDays(1);
        Assert.Equal(_STOP, CheckRestaurant_OpenStatus(false));
    }

    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(0, 2, true)]
    [InlineData(1550, 0, true)]
    public void ABonusWaitsForWhoHadGuestsOrHasALevelThatBringsOne(int experience, int guests, bool waits)
    {
        StartSave();
        Clock = Evening.AddDays(-1);
        SET_SAVE_RESTAURANT_OPEN_TIME();
        SET_SAVE_RESTAURANT_STAT(_CLOSE);
        SET_SAVE_RESTAURANT_EXP(experience);
        SET_SAVE_RESTAURANT_DAY_CUSTOMER(guests);
        Assert.False(IsRestaurant_DailyBonus());

        Clock = Evening;
        Assert.Equal(waits, IsRestaurant_DailyBonus());
    }

    [Theory]
    [InlineData(MG_RANK_DEF.EASY, PERFECT, 95, 99)]
    [InlineData(MG_RANK_DEF.EASY, NORMAL, RESTAURANT_RECIPE_STOCK_NONE, 13)]
    [InlineData(MG_RANK_DEF.HARD, GOOD, 2, 25)]
    [InlineData(MG_RANK_DEF.HARD, BAD, 2, 2)]
    public void ACookedRecipeStocksDishes(MG_RANK_DEF rank, RECIPE_RANK_DEF score, short before, short after)
    {
        StartSave();
        SET_SAVE_RESTAURANT_RECIPE_STOCK(Recipe, before);
        Menu_Restaurant_Tbl.setStockRecipe(Recipe, rank, score);
        Assert.Equal(after, GET_SAVE_RESTAURANT_RECIPE_STOCK(Recipe));
        Assert.True(Menu_Restaurant_Tbl.IsRecipeStock());
    }

    [Theory]
    [InlineData(599, 0, 0, 6, 4)]
    [InlineData(600, 1, 0, 6, 6)]
    [InlineData(3700, 1, 1, 8, 12)]
    [InlineData(9300, 2, 1, 10, 18)]
    [InlineData(22300, 2, 2, 10, 20)]
    public void LevelsBringRecipesFurnitureAndRoom(int experience, int recipes, int furniture, int cells, int tables)
    {
        StartSave();
        SET_SAVE_RESTAURANT_EXP(experience);
        Assert.Equal((recipes, furniture, (cells, cells)), (getMyRecipeLv(), getMyItemLv(), getMyFieldNow(0)));
        Assert.Equal(tables, Menu_Restaurant_Tbl.ENABLE_SET_TABLE[GET_SAVE_RESTAURANT_LV()]);
    }

    [Fact]
    public void ATableBelongsToTheChairInFrontOfIt()
    {
        foreach (var (rotation, x, y) in ((int, int, int)[])[(0, 5, 4), (1, 6, 5), (2, 5, 6), (3, 4, 5)])
        {
            var (table, chair) = (Piece(TABLE, 5, 5, rotation), Piece(CHAIR, x, y, rotation));
            Assert.True(Menu_Restaurant_Parts.IsGetPosObjDat(table, chair));
            Assert.True(Menu_Restaurant_Parts.IsGetPosObjDat(chair, table));
            Assert.False(Menu_Restaurant_Parts.IsGetPosObjDat(table, Piece(CHAIR, x, y, (rotation + 1) % 4)));
            Assert.False(Menu_Restaurant_Parts.IsGetPosObjDat(table, Piece(TABLE, x, y, rotation)));

            // A new table brings its own chair, and takes none that stands there.
            var newChair = Piece(CHAIR, x, y, rotation, slot: -1);
            Assert.False(Menu_Restaurant_Parts.IsGetPosObjDat(table, newChair));
            Assert.False(Menu_Restaurant_Parts.IsGetPosObjDat(newChair, table));
            Assert.True(Menu_Restaurant_Parts.IsGetPosObjDat(Piece(TABLE, 5, 5, rotation, slot: -1), newChair));
        }
    }

    static Menu_Restaurant_Parts.ObjDat Piece(Menu_Restaurant_Parts._CATEGORY category, int x, int y, int rotation, int slot = 10) =>
        new SceneObject("Piece").Add(new Menu_Restaurant_Parts.ObjDat
        {
            bno = slot,
            bfDat = new() { category = (byte)category, x = (byte)x, y = (byte)y, rot = (byte)rotation },
        });
}
