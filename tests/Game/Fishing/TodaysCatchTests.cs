/*
 * Fills the save with two known fish and two catches, opens the daily catch board on it, and reads
 * the texts and icons found in the board's object tree before closing it by a tap.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;

namespace Kelu.Tests;

public class TodaysCatchTests : UiTest
{
    [Fact]
    public void TodaysFishAreListedAndUnknownOnesStayDark()
    {
        SET_SAVE_FISHING_COLLECTION_OPEN((int)TAKO, qzSaveData.OPEN_FLG.ON);
        SET_SAVE_FISHING_COLLECTION_OPEN((int)TAI_RED, qzSaveData.OPEN_FLG.NEW);
        SET_SAVE_FISHING_DAYLY_WEIGHT((int)TAI_RED, 1250);
        // Weights for the same fish add up: 1250 and 1200 make 2450, which the board writes as
        // 24.50 kg.
        SET_SAVE_FISHING_DAYLY_WEIGHT((int)TAI_RED, 1200);
        var board = task_PopUp_Fishingdaily.Entry(task_PopUp_Fishingdaily.Template, Page, default,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        Hand.Wait(1);
        var words = board.Object.GetAllInTree<qzFontText>().Select(static text => text.GetText());
        Assert.Equal(2, words.Count(static text => text == "24.50 kg"));
        // Unknown fish keep their icon but are drawn partly transparent, so alpha tells them
        // apart.
        Assert.Equal(9, Icons().Count(static icon => icon.Color.A < 1));
        Assert.Equal(Color.White, Icons().Last().Color);
        Hand.Tap("Close");
        Hand.WaitUntil(board.IsEnd);

        IEnumerable<SpriteRenderer> Icons() =>
            board.Object.GetAllInTree<SpriteRenderer>().Where(static image => image.Object.Name == "FishIcon");
    }
}
