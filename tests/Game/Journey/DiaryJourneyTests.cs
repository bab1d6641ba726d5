/*
 * Plays one extra quest through the diary and checks that its reward survives a failed write and a
 * damaged file. The quest is set up so that a single decorated page finishes it; Decorate makes
 * that page, and each Boot starts the game again from the files in the same temporary folder.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using Extra = Kelu.Game.Quest_PatternTbl_Ex;

namespace Kelu.Tests;

/// <summary>The diary as a part of the game: an extra quest asks for it, and pays with more stickers.</summary>
[Trait("Speed", "Slow")]
public class DiaryJourneyTests : JourneyTest
{
    static int OpenStickers => GameSecret_Item.GetSecretAllGet(SEAL, false);

    [Fact]
    public void AnExtraQuestIsFinishedInTheDiaryAndItsStickersOutlastWhateverHappens()
    {
        var player = Boot();
        player.Cook(Steak, stars: 3);
        TakeAQuestThatOnlyWantsADecoratedDish();
        int stickers = OpenStickers;

        // The page finishes the quest at once, but the two stickers come only with the next day.
        Decorate(player);
        player.GoToTheBook();
        Assert.Equal((1, true, stickers), (Extra.GetSaveClearCnt(0), Extra.IsClear(), OpenStickers));
        player = Boot(daysLater: 1);
        player.GoToTheBook();
        Assert.Equal(stickers + 2, OpenStickers);

        // The window is closed in the middle of the next page, while the disk is full, and then the file is damaged.
        Decorate(player);
        // A folder bearing the draft's name makes the write fail. It must be gone before the next
        // start, so that saving works again.
        var obstacle = Directory.CreateDirectory(Path.Combine(TemporaryFolder, PreferencesFile.DraftName));
        Application.Quit();
        Hand.Frames(2);
        Tolerate("cannot write");
        obstacle.Delete();
        Boot().GoToTheBook();
        Assert.Equal((stickers + 2, 100), (OpenStickers, keluGameInfo.GetSave_RecipeResult(Steak)));

        File.AppendAllText(Path.Combine(TemporaryFolder, PreferencesFile.Name), "?");
        Boot().GoToTheBook();
        AssertLogged("is damaged");
        Tolerate("last good copy");
        Assert.Equal((stickers + 2, 100), (OpenStickers, keluGameInfo.GetSave_RecipeResult(Steak)));
    }

    /// <summary>
    /// The second and third parts already count 9, so only the first, at 0, is still open.
    /// </summary>
    static void TakeAQuestThatOnlyWantsADecoratedDish()
    {
        Extra.SetSaveNowQuest(0);
        Extra.SetSaveIsOrder(1);
        (int Done, int Main)[] parts = [(0, (int)Steak), (9, (int)Steak), (9, (int)Steak)];
        foreach (var (idx, (done, main)) in parts.Index())
        {
            Extra.SetSaveClearCnt(idx, done);
            Extra.SetSaveSelectRecipeMain(idx, main);
        }
    }

    /// <summary>
    /// Drags a sticker onto the page, taps a seal and swipes across the page. The swipe must not
    /// add a second seal, so the count is 1.
    /// </summary>
    void Decorate(RecipePlayer player)
    {
        player.OpenCard(Steak);
        player.LeaveTheBookBy("Diary");
        Hand.WaitUntil(() => Scenes.Find<task_DiaryCustom>() != null);
        Hand.Wait(1);
        Hand.Swipe(Hand.PlaceOf(Scenes.Find("Kind0")!), Screen.Middle);
        Hand.Wait(0.5f);
        Hand.Tap("Seal_BaseObj_Paint");
        Hand.Wait(0.5f);
        Hand.Swipe(new(300, 400), new(800, 450));
        Assert.Equal(1, Scenes.Find<task_DiaryCustom>()!.GetNowSealNum());
    }
}
