using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;

namespace Kelu.Tests;

public class FishingResultTests : UiTest
{
    /// <param name="record">The weight in the fish book; nothing for a first catch.</param>
    [Theory]
    [InlineData(BURI_BLUE, null, 1000, true, "10.00 kg")]
    [InlineData(BURI_BLUE, 1000, 1001, true, "10.01 kg")]
    [InlineData(BURI_BLUE, 1000, 1000, false, "10.00 kg")]
    [InlineData(AKIKAN, null, 0, false, "----- kg")]
    public void ACatchIsWeighedAndANewRecordIsMarked(Menu_Fishing_Tbl.FISH_TYPE type, int? record, int weight, bool isRecord,
        string words)
    {
        Launch.StartServices();
        if (record is { } best)
        {
            SET_SAVE_FISHING_COLLECTION_OPEN((int)type, qzSaveData.OPEN_FLG.ON);
            SET_SAVE_FISHING_COLLECTION_WEIGHT((int)type, (ushort)best);
        }
        var board = task_FishingResult.Entry(Page, task_FishingResult.Template, default, Vector3.One, type,
            task_FishingResult.Load(),
            Page.AddChild("Book"), Page.AddChild("Basket"));
        board.SetWeight(weight);
        Hand.WaitUntil(board.IsWait);
        Assert.Equal(isRecord, Scenes.Find(task_FishingResult.NewRecord) != null);
        Assert.Contains(Page.GetAllInTree<qzFontText>(), text => text.GetText() == words);

        Hand.Tap("OK");
        Hand.WaitUntil(board.IsEnd);
        Assert.True(board.IsPushedOK());
    }
}
