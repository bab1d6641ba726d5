/*
 * Walks through the store's tables and compares them with the games, the wardrobe and the rules
 * for prices, groups and tabs. Goods flattens category, tab and place into one sequence and reads
 * the tables anew at each enumeration, so it follows changes of state. Category 0 holds what is
 * worn and leads to the wardrobe. No scene is opened; the tests call the static table methods
 * directly.
 */
using static Kelu.Game.eITEM_STORE_SALE_PER;
using static Kelu.Game.MENU_ItemStore_OneKindData;

namespace Kelu.Tests;

public sealed class StoreCatalogueTests : NewPlayerTest
{
    static IEnumerable<(int Category, int Tab, int Place, ITEM_STORE_ONE_KIND_TBL Row)> Goods =>
        from category in Enumerable.Range(0, CategoryCount)
        from tab in Enumerable.Range(0, GetTopTabNum(category))
        from place in Enumerable.Range(0, GetTblMaxNum(category, tab))
        select (category, tab, place, GetStoreKindTblData(category, tab, place));

    [Fact]
    public void EveryGameThatIsNotOpenFromTheStartIsSoldOnce()
    {
        var games = Goods.Where(goods => goods.Row.CategoryNoTblNo == STORE_TBL_ENUM.CHALLENGE).ToList();
        // The sorted rows must match one by one, so a game sold twice fails just as a missing one
        // does. This relies on a save in which nothing has been bought yet.
        Assert.Equal(Enumerable.Range(0, keluChallenge_Tbl.GetTblMax()).Where(row => !keluChallenge_Tbl.CheckMGOpen(row)),
            games.Select(goods => goods.Row.SubTypeNo).Order());
        Assert.Equal((58, 32, 5), (games.Count, Goods.Count(goods => goods.Category == 0), GetTblMaxNum(1, 7)));
    }

    [Fact]
    public void TheWayToTheWardrobeLeadsToWhatWasBought()
    {
        var wardrobe = WardrobeTree.Build(new("Wardrobe"));
        Assert.All(Goods.Where(goods => goods.Category == 0), goods =>
        {
            int[] path = GetPosNoTbl(0, goods.Tab)!;
            // With colours, the table's path ends at the page and the colour's icon is added. The
            // spread makes a new array, so the table itself stays unchanged.
            if (goods.Row.CheckColorExist()) path = [.. path, GetPosStartKindNo(0, goods.Tab) + goods.Place];
            // The first number picks the branch, those between go down a level each, and the last
            // is only looked up: for [a, b, c], c is checked in the level under b. A path needs at
            // least two numbers.
            var level = path[1..^1].Aggregate(wardrobe[path[0]], (level, icon) => level.GetCallKindData(icon)!);
            Assert.Equal(GetCategoryNo(goods.Row), level.GetCategoryType(path[^1]));
            if (goods.Row.CheckColorExist()) Assert.Equal(goods.Row.SubTypeNo, level.GetCategorySubType(path[^1]));
        });
    }

    /// <summary>
    /// A quarter off 150 leaves 112.5, which becomes 112.
    /// </summary>
    [Theory]
    [InlineData(150, NONE, 150)]
    [InlineData(150, PER25, 112)]
    [InlineData(50, PER50, 25)]
    [InlineData(50, PER70, 15)]
    public void AReducedPriceIsRoundedDown(int price, eITEM_STORE_SALE_PER sale, int reduced) =>
        Assert.Equal(reduced, new ITEM_STORE_ONE_KIND_TBL(default, 0, price, 0, 0).GetCoinNum(sale));

    [Fact]
    public void OneGroupOfGoodsIsSoldOutFromTheDayAfterTheFirstVisitOn()
    {
        Assert.Empty(SoldOutGroups(BUY_GROUP_FIRST_PLAY_NO));
        // The group is drawn at random, so only its range is fixed, but there must be exactly one.
        Assert.InRange(Assert.Single(SoldOutGroups(BUY_GROUP_ALL_OPEN_NO)), 2, 4);
    }

    /// <summary>
    /// Each digit answers for one category or tab in order: "10" opens category 0 alone. The tabs
    /// are those of category 0, so a visitor for puzzles finds all six closed.
    /// </summary>
    [Theory]
    [InlineData(MENUCHOICE_MODE.NONE, "11", "111111")]
    [InlineData(MENUCHOICE_MODE.TOOL_COLOR_CHANGE, "10", "111111")]
    [InlineData(MENUCHOICE_MODE.PICS_PUZZLE, "01", "000000")]
    public void WhoComesForSomethingSeesOnlySuchGoods(MENUCHOICE_MODE useScene, string categories, string tabs)
    {
        Assert.Equal(categories, Digits(2, category => CheckTabPushOK(useScene, category)));
        Assert.Equal(tabs, Digits(6, tab => CheckTabPushOK(useScene, 0, tab)));

        static string Digits(int count, Func<int, bool> holds) =>
            string.Concat(Enumerable.Range(0, count).Select(i => holds(i) ? 1 : 0));
    }

    /// <summary>Those of the next day, in a run that isn't the first after an update.</summary>
    int[] SoldOutGroups(int groupBefore)
    {
        Restart();
        _MenuSystem.SET_MM_MODE_OTAMESHI();
        keluSaveData.InitKeluSAVEdata();
        // Set after the save is initialised, so that SetRandNotBuyGroupNo finds this number as the
        // one before.
        keluSaveData.SET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO(groupBefore);
        MENU_ItemStore.SetRandNotBuyGroupNo();
        return [.. Goods.Where(goods => !CheckNowBuyGroup(goods.Row)).Select(goods => goods.Row.GroupNo).Distinct()];
    }
}
