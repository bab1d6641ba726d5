/*
 * Opens a web board on a sample film, closes it with its button and reads from the closed board
 * whether the film counts as seen. One test feeds it scripted page reports, the other lets the
 * film fail to load and clears the error window first.
 */
using static Kelu.Game.qzTask_WebDisp;

namespace Kelu.Tests;

/// <summary>What a film's page reports decides whether it counts as seen.</summary>
public sealed class WebBoardTests : GameTest
{
    const string Film = "http://localhost/film.html";

    readonly SceneObject _page;

    public WebBoardTests()
    {
        Launch.StartServices();
        _page = Ui.Group(null, "Page");
    }

    /// <summary>
    /// A page that reports nothing counts as seen. Once it has reported MOVIE_CONNECT, it must get
    /// as far as MOVIE_PLAY, and only MOVIE_FINISH makes it seen to the end.
    /// </summary>
    [Theory]
    [InlineData("", true, false)]
    [InlineData("MOVIE_CONNECT", false, false)]
    [InlineData("MOVIE_CONNECT MOVIE_READY hello", false, false)]
    [InlineData("MOVIE_CONNECT MOVIE_READY MOVIE_PLAY", true, false)]
    [InlineData("MOVIE_PLAY MOVIE_FINISH", true, true)]
    public void ThePageTellsHowFarItHasCome(string reports, bool isSeen, bool isSeenToTheEnd)
    {
        SampleFilms.Attach().Reports = reports.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var board = Open(Film);
        Hand.Wait(4);
        Close(board);
        Assert.Equal((isSeen, isSeenToTheEnd), (board.isShow(), board.isShowEnd()));

        // A freshly opened board says seen until its page reports otherwise, even if the previous
        // board ended as not seen.
        Assert.True(Open(Film).isShow());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFilmThatCannotBeReachedWasNotSeenAndTheBoardStillCloses(bool isOnline)
    {
        // A server address alone does not help, since no sample film is attached; both rows must
        // reach the error window.
        if (isOnline) Servers.Current.Set("movies", "http://localhost/");
        var board = Open(Film);
        Hand.WaitUntil(static () => Scenes.Find<task_ServerError>() != null);
        // The close button stays locked while the error window is open.
        Assert.False(Scenes.Find("Button_Close")!.Get<task_SpriteButton>()!.GetButtonTouchOn());
        Hand.TapUntil("Answer0", static () => Scenes.Find<task_ServerError>() == null);
        Close(board);
        Assert.False(board.isShow());
        Assert.Null(Scenes.Find<task_Loading>());
    }

    qzTask_WebDisp Open(string address) => entryTask_WebDisp(null, _page, 0, 0, 0, null, address, BOARD_TYPE.NORMAL);

    void Close(qzTask_WebDisp board)
    {
        Hand.TapWhenOffered("Button_Close");
        Hand.WaitUntil(board.isEnd);
    }
}
