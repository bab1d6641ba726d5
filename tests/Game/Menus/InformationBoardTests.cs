/*
 * Checks the board that shows news pages one after another, with sample pages set up through
 * SamplePages.Show before Open builds the board. The constructor restarts the game with a browser
 * that merely records addresses in _opened, so a test can tell what a tap would have opened. Open
 * then waits for the board to appear before any tap.
 */
using static Kelu.Game.keluJSON;

namespace Kelu.Tests;

public sealed class InformationBoardTests : UiTest
{
    /// <summary>
    /// Counter selects the saved view count, and MostViews is the value that following the link
    /// must bring it to.
    /// </summary>
    const int Counter = 1, MostViews = 5;

    readonly List<string> _opened = [];

    public InformationBoardTests()
    {
        Restart(settings => settings with { Browser = page => _opened.Add($"{page}") });
        Launch.StartServices();
        keluSaveData.InitKeluSAVEdata();
    }

    task_InfoJson Open()
    {
        var board = task_InfoJson.EntryInfoBoard(task_InfoJson.Template, null);
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        Hand.Wait(1.5f);
        return board;
    }

    [Fact]
    public void EachPageIsShownUntilItIsDeclinedAndOpensWhatItLeadsTo()
    {
        var link = SamplePages.Link;
        link.m_clsJsonSaveData_List.Add(new(JSON_CODE.INFO_SAVE_CNT, Counter, MostViews));
        SamplePages.Show(link, SamplePages.Question);
        var board = Open();
        Hand.Tap("Picture");
        Hand.Wait(0.5f);
        // A single tap opens the address and takes the count straight to 5 instead of adding one
        // view.
        Assert.Equal((GetInfo_Url(0), MostViews), (Assert.Single(_opened), keluSaveData.GET_SAVE_JSON_INFO_CNT(Counter)));
        Hand.Tap("Button_Close");
        Hand.Wait(1.5f);

        Hand.Tap("OK");
        Hand.Wait(0.5f);
        // OK opens the second address but leaves the board standing; NG is what ends it.
        Assert.Equal((2, false), (_opened.Count, board.IsEnd()));
        Hand.Tap("NG");
        Hand.WaitUntil(board.IsEnd, seconds: 1);
    }

    [Fact]
    public void APageWithoutAnswersStaysWhateverThePlayerDoes()
    {
        var page = SamplePages.Link;
        // With this type neither the tap near the corner nor the one on the picture ends the
        // board, though the picture still opens its link once.
        page.m_eButtonType = keluJSON.BUTTON_TYPE_DEF.TYPE03;
        SamplePages.Show(page);
        var board = Open();
        Hand.Tap(new Vector2(8, 8));
        Hand.Tap("Picture");
        Hand.Wait(1);
        Assert.Equal((1, false), (_opened.Count, board.IsEnd()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WithoutPagesOrTheirPicturesNothingIsShown(int pages)
    {
        // No pages at all and one page whose loading failed must end alike: the board is over at
        // once and has built nothing.
        if (pages > 0) SamplePages.Show(SamplePages.Link);
        if (pages > 0) GetLoad_InfoData()![0]!.m_eLoadState = QZ_FILEIO_SERVER_STATE.ERROR;
        Tolerate("エラー");
        var board = Open();
        Assert.True(board.IsEnd());
        Assert.Empty(board.Object.Children.ToArray());
    }
}
