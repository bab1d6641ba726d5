/*
 * Checks the pop-up that lists the player's ingredients, mainly by the words on it. Read opens a
 * list, lets the caller look at it while it is open, collects its texts, closes it and releases
 * it, so that the next reading starts afresh.
 */
namespace Kelu.Tests;

public sealed class IngredientListTests : UiTest
{
    public IngredientListTests()
    {
        keluSaveData.InitKeluSAVEdata();
        keluGameInfo.setKeluDefData();
    }

    List<string> Read(Action<task_PopUp_FoodonInfo>? look = null)
    {
        var list = task_PopUp_FoodonInfo.SetInit(task_PopUp_FoodonInfo.Template, Page, default, null);
        Hand.Wait(0.5f);
        look?.Invoke(list);
        var words = list.Object.GetAllInTree<qzFontText>().Select(static text => text.GetText()).ToList();
        Hand.TapUntil("Close", list.CheckEnd, seconds: 1);
        list.Release();
        Hand.Frames();
        return words;
    }

    [Fact]
    public void InTheBookNoTipFollowsItself()
    {
        _MenuSystem.SET_MENU_CHOICE_MODE(MENUCHOICE_MODE.MN_COMBI);
        // The tip is the last text of the list. Ten readings give nine neighbouring pairs; text
        // and stored number are compared together, so a pair fails if both repeat.
        var tips = Enumerable.Range(0, 10).Select(_ => (Read()[^1], _MenuSystem.GET_LAST_FOODON_DISP())).ToList();
        Assert.All(tips.Zip(tips.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void ElsewhereItTellsOfTheRestaurantAndHoldsAnAdvertWhileItIsOpen()
    {
        var publisher = new SamplePublisher();
        PublisherPlatform.Current = publisher;
        // MAX - 1 is the last ingredient, and its count of 17 must turn up among the words.
        keluSaveData.SET_SAVE_FOODON_COUNT_ADD(keluFoodon.eFOODON_TYPE.MAX - 1, 17);
        // The advert exists only while the list is open, so it is looked for inside the callback;
        // after Read nothing may be shown any more.
        var words = Read(_ => Assert.Contains(VideoData.Native, publisher.Shown.Keys));
        Assert.Contains("17", words);
        Assert.Contains(keluTextTable.Get(eKELU_TEXT.TIPS_REST_RECIPESTOCK), words);
        Assert.Empty(publisher.Shown);
    }
}
