/*
 * Lets a monkey loose from each selling or playing screen in turn and checks that its fortune,
 * coins plus the price of goods owned, stays level. Each choice begins with a Boot, a full purse
 * and a newly measured fortune. Enter brings the monkey back when it strays from the listed
 * screens, and GoBack turns a timeout into a failure that tells the last acts.
 */
using static Kelu.Game.MENU_ItemStore_OneKindData;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

/// <summary>A monkey with a purse is let loose in the screens that sell, give, dress, decorate and let play.</summary>
[Trait("Speed", "Slow")]
public class ShoppingMonkeyTests : JourneyTest
{
    const int Acts = 250, ActsToTell = 10, Coins = 700, PriceOfAPlay = 1;

    static readonly MENUCHOICE_MODE[] Choices = [ITEM_STORE, TOOL_COLOR_CHANGE, GET_PRESENT, DIARY, GAME_HOUSE, CHALLENGE];

    readonly List<string> _acts = [];

    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [1, 15])];

    /// <summary>What the player has, in coins and in goods. No purchase changes it.</summary>
    static int Fortune => keluSaveData.GET_SAVE_PLAY_KELUCOIN()
        + Goods().Where(static ware => CheckItemHave(ware.Row, ware.Color)).Sum(static ware => MENU_ItemStore.GetPrice(ware.Row));

    string LastActs => string.Join('\n', _acts.TakeLast(ActsToTell));

    [Theory, MemberData(nameof(Seeds))]
    public void NothingIsLostOrGivenTwiceAndThereIsAlwaysAWayBack(int seed)
    {
        // One monkey serves all choices, so its dice run on and a later screen does not repeat the
        // acts of the first.
        var monkey = new Monkey(new(seed), 60);
        foreach (var choice in Choices)
        {
            var cook = Boot();
            cook.GoToTheBook();
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);
            // Its consolations are coins, too.
            _MenuSystem.CLR_MM_MODE_ITEM_GIFT_CAMPAIGN();
            // Measured after the purse is filled. Buying a ware for 30 leaves 670 coins and 30 in
            // goods, still 700 on top of what was owned.
            int fortune = Fortune;
            for (int act = 0; act < Acts && !World.QuitRequested; act++)
            {
                // The first act finds the book open, so this also makes the first entry. Straying
                // into another of the listed screens is allowed.
                if (!Choices.Any(static it => Scenes.Current == _MenuSystem.SceneOf(it))) Enter(cook, choice);
                bool canPlay = Scenes.Current == MENU_SelectChallenge.SceneName;
                _acts.Add($"{Scenes.Current}: {monkey.Act()}");
                // Just a drop of exactly one coin on the challenge screen is taken as a paid play.
                // Other changes, gains included, fail below.
                if (canPlay && Fortune == fortune - PriceOfAPlay) fortune = Fortune;
                Assert.True(Fortune == fortune, $"{fortune} coins' worth became {Fortune}. The last acts:\n{LastActs}");
            }
            if (!World.QuitRequested) GoBack(cook);
        }
    }

    /// <summary>
    /// Lists each colour of a ware as an entry of its own. The query runs anew whenever Fortune is
    /// read.
    /// </summary>
    static IEnumerable<(ITEM_STORE_ONE_KIND_TBL Row, int Color)> Goods() =>
        from category in Enumerable.Range(0, CategoryCount)
        from tab in Enumerable.Range(0, GetTopTabNum(category))
        from place in Enumerable.Range(0, GetTblMaxNum(category, tab))
        let row = GetStoreKindTblData(category, tab, place)
        from color in Enumerable.Range(0, GetColorNum(row))
        select (row, color);

    void Enter(RecipePlayer cook, MENUCHOICE_MODE choice)
    {
        GoBack(cook);
        _MenuSystem.SetMenuChoiceMode(MN_COMBI, choice);
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(choice));
    }

    void GoBack(RecipePlayer cook)
    {
        try
        {
            cook.GoToTheBook();
        }
        catch (TimeoutException stuck)
        {
            Assert.Fail($"{stuck.Message} The last acts:\n{LastActs}");
        }
    }
}
