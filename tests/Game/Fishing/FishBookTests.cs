using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;
using static Kelu.Game.qzSaveData;
using FISH_TYPE = Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;

namespace Kelu.Tests;

public class FishBookTests : UiTest
{
    [Fact]
    public void LookingAtANewCatchTakesItsMarkAway()
    {
        Record(BURI_PURPLE, 720, OPEN_FLG.NEW);
        Record(TAI_RED, 1200, OPEN_FLG.NEW);
        Record(KAPPA, 4000, OPEN_FLG.NEW);
        var book = Open();
        Assert.Equal((OPEN_FLG.ON, OPEN_FLG.NEW, OPEN_FLG.NEW), (StateOf(BURI_PURPLE), StateOf(TAI_RED), StateOf(KAPPA)));
        Assert.Contains("7.20 kg", Words(book));

        Touch($"{TAI_RED}");
        Assert.Equal(OPEN_FLG.ON, StateOf(TAI_RED));
        Assert.Contains("12.00 kg", Words(book));

        Touch("FISH_RARE");
        Assert.Equal(OPEN_FLG.ON, StateOf(KAPPA));
        Assert.Contains("40.00 kg", Words(book));

        Hand.Tap("Close");
        Hand.WaitUntil(book.IsTouchClose);
        book.SetExit();
        Hand.WaitUntil(book.IsEnd);

        Record(BLACKBUS, 480, OPEN_FLG.NEW);
        Assert.Contains("4.80 kg", Words(Open()));
    }

    [Fact]
    public void AnEmptyBookTellsNothing()
    {
        var book = Open();
        Assert.Contains("???????", Words(book));
        Assert.Contains("----- kg", Words(book));
        Touch($"{AKIKAN}");
        Assert.DoesNotContain("----- kg", Words(book));
        Assert.Equal(OPEN_FLG.NONE, StateOf(AKIKAN));
    }

    static OPEN_FLG StateOf(FISH_TYPE type) => GET_SAVE_FISHING_COLLECTION_OPEN((int)type);

    static void Record(FISH_TYPE type, ushort weight, OPEN_FLG state)
    {
        SET_SAVE_FISHING_COLLECTION_OPEN((int)type, state);
        SET_SAVE_FISHING_COLLECTION_WEIGHT((int)type, weight);
    }

    static IEnumerable<string?> Words(task_FishingCollection book) =>
        book.Object.GetAllInTree<qzFontText>().Select(static text => text.GetText());

    void Touch(string button)
    {
        Hand.Tap(button);
        Hand.Frames(2);
    }

    task_FishingCollection Open()
    {
        var book = task_FishingCollection.Entry(Page, task_FishingCollection.Template, default, Vector3.Zero, Vector3.One);
        Hand.Wait(1.5f);
        return book;
    }
}
