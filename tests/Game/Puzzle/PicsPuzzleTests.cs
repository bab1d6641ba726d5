using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

public sealed class PicsPuzzleTests : BookTest
{
    static Menu_PicsPuzzle_Puzzle? Board => Scenes.Find<Menu_PicsPuzzle_Puzzle>();

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void TilesSlideOnlyIntoTheGapAndAreMixedUpAtFirst(int side)
    {
        var tiles = new SlidingTiles(side);
        Assert.True(tiles.IsSolved);
        Assert.Equal([side * side - 1 - side, side * side - 2, -1, -1], Enumerable.Range(0, 4).Select(tiles.Beside));

        tiles.Slide(tiles.Beside(0));
        Assert.Equal((false, side * side - 1 - side), (tiles.IsSolved, tiles.PlaceOf(tiles.Gap)));
        tiles.Slide(tiles.Beside(2));
        Assert.True(tiles.IsSolved);
        tiles.Shuffle();
        Assert.False(tiles.IsSolved);
        Assert.Equal(Enumerable.Range(0, tiles.Count), Enumerable.Range(0, tiles.Count).Select(tiles.PlaceOf).Order());
    }

    [Fact]
    public void ABoughtPictureIsNewUntilItHasATime()
    {
        StartSave();
        Assert.Equal((true, false, false), (Menu_PicsPuzzle.checkCoinOpen(0, true), Menu_PicsPuzzle.checkCoinOpen(1, true),
            Menu_PicsPuzzle.CheckNew()));
        SET_SAVE_EAWASE_PIECE_CLEAR(5, 0);
        Assert.Equal((true, false), (Menu_PicsPuzzle.CheckNew(5), Menu_PicsPuzzle.CheckNew()));
        SET_SAVE_EAWASE_PIECE_CLEAR(1, 0);
        Assert.True(Menu_PicsPuzzle.CheckNew());
        SET_SAVE_EAWASE_TIME(1, 2, 0, 0, 7);
        Assert.False(Menu_PicsPuzzle.CheckNew());
    }

    [Fact]
    public void APictureIsPutTogetherByDraggingAndItsBestTimeIsKept()
    {
        StartGame();
        Open();
        Hand.TapWhenOffered("Close");
        Hand.TapWhenOffered("btn1");
        Hand.Wait(1);
        Assert.Null(Board);

        Choose(0);
        Hand.TapWhenOffered("Size3");
        var first = PuzzleHand.Order();
        Play();
        int tile = PuzzleHand.WayToSolve(first)[0];
        Click(tile);
        Assert.NotEqual(first, PuzzleHand.Order());
        Click(tile);
        PuzzleHand.Drag(Hand, tile, seconds: 0.3f, rest: 0.2f);
        PuzzleHand.Drag(Hand, tile, seconds: 0.7f, share: 0.6f);
        ShakeOneThatIsStuck(first);
        Assert.Equal(first, PuzzleHand.Order());
        // What has been moved isn't thrown away unasked. Meanwhile the clock stands.
        foreach (string button in (string[])["Retry", "Close"])
        {
            Hand.TapWhenOffered(button);
            Hand.Wait(30);
            Hand.TapWhenOffered("NG");
            Hand.WaitUntil(() => HandOnButtons.IsOffered("Retry") && HandOnButtons.IsOffered("Close"));
        }
        LookAtThePicture();
        PuzzleHand.Solve(Hand);
        Hand.WaitUntil(() => GET_SAVE_EAWASE_COMPLETE(0) == EAWASE_SAVE_ON);
        int time = BestTime();
        Assert.InRange(time, 4, 60);

        // The same time again is no record; and the first order was the picture's own, which now changes.
        Hand.TapWhenOffered("Size3");
        Assert.NotEqual(first, PuzzleHand.Order());
        Play();
        Hand.TapWhenOffered("Retry");
        Play();
        Hand.TapWhenOffered("Close");
        Hand.WaitUntil(() => Board == null);
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current == MENU_GameHouse.SceneName);

        Open();
        Hand.TapWhenOffered("btn0");
        Hand.WaitUntil(() => Board != null);
        Assert.Equal((time, (int)EAWASE_SAVE_ON), (BestTime(), GET_SAVE_EAWASE_POPUP_OK()));
    }

    [Fact]
    public void AnUnsolvedPictureAlwaysStartsTheSameWayAndLeavesOtherChancesAlone()
    {
        StartGame();
        SET_SAVE_EAWASE_POPUP_OK(EAWASE_SAVE_ON);
        var (orders, chances) = (new List<string>(), new List<int>());
        for (int visit = 0; visit < 2; visit++)
        {
            Open();
            Choose(0);
            Hand.TapWhenOffered("Size3");
            orders.Add(string.Join(' ', PuzzleHand.Order()));
            chances.Add(qzRand.qzGetRand(int.MaxValue));
        }
        Assert.Equal(orders[0], orders[1]);
        Assert.NotEqual(chances[0], chances[1]);
    }

    [Fact]
    public void ThePathLeadsFromTheGameHouseToTheStoreAndBackWithANewPicture()
    {
        StartGame();
        foreach (int popUp in (int[])[0, 1]) SET_SAVE_UDEDAMESHI_REBORN_OPEN(popUp);
        SET_SAVE_UDEDAMESHI_REBORN_EXP(1);
        SET_SAVE_EAWASE_POPUP_OK(EAWASE_SAVE_ON);
        SET_SAVE_PLAY_KELUCOIN(100);
        Launch.Open(MENU_GameHouse.SceneName);
        Hand.TapWhenOffered("Puzzles");
        Hand.WaitUntil(() => Scenes.Current == Menu_PicsPuzzle.SceneName);
        Hand.TapWhenOffered("Store");
        Hand.WaitUntil(() => Scenes.Current == MENU_ItemStore.SceneName);
        Hand.TapUntil("Button_Close", () => HandOnButtons.IsOffered("Goods0"));
        Hand.TapWhenOffered("Goods0");
        Hand.TapWhenOffered("OK");
        Hand.WaitUntil(() => GET_SAVE_EAWASE_PIECE_CLEAR(1, 0) == EAWASE_SAVE_ON);
        Assert.Equal(0, GET_SAVE_PLAY_KELUCOIN());
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current == Menu_PicsPuzzle.SceneName);
        Choose(1);
    }

    [Fact]
    public void WhoeverComesFromTheStoreGoesBackThere()
    {
        StartGame();
        SET_SAVE_EAWASE_POPUP_OK(EAWASE_SAVE_ON);
        _MenuSystem.SET_COME_ITEM_STORE(true);
        Open();
        Hand.WaitUntil(() => HandOnButtons.IsOffered("Return"));
        Assert.False(HandOnButtons.IsOffered("Store"));
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current == MENU_ItemStore.SceneName);
    }

    [Fact]
    public void APictureThatCannotBeFetchedLeavesTheOthersToChooseFrom()
    {
        using var server = new LoopbackServer();
        StartGame();
        SET_SAVE_EAWASE_POPUP_OK(EAWASE_SAVE_ON);
        SET_SAVE_EAWASE_PIECE_CLEAR(1, 0);
        Open();
        Servers.Current.Set("assets", server.Root);
        Hand.TapWhenOffered("btn1");
        Hand.WaitUntil(static () => Scenes.Find<task_ServerError>() != null, 120);
        Hand.TapUntil("Answer0", static () => Scenes.Find<task_ServerError>() == null);
        Choose(0);
    }

    static void Open() => Launch.Open(Menu_PicsPuzzle.SceneName);

    void Choose(int picture)
    {
        Hand.TapWhenOffered($"btn{picture}");
        Hand.WaitUntil(() => Board != null);
    }

    void Play()
    {
        Hand.TapWhenOffered("Start");
        Hand.WaitUntil(() => HandOnButtons.IsOffered("Retry"), seconds: 5);
    }

    void Click(int tile)
    {
        var piece = Scenes.FindAll<PuzzleTile>()[tile].Object;
        var place = Hand.PlaceOf(piece.Position, Ui.Layer);
        Hand.Press(place);
        Hand.Frames(5);
        Assert.True(piece.LocalScale.X > 1 / 3f);
        Hand.Release();
        Hand.Wait(0.4f);
    }

    void ShakeOneThatIsStuck(int[] order)
    {
        int gap = Array.IndexOf(order, 8);
        int far = Enumerable.Range(0, 9).First(place => Math.Abs(place % 3 - gap % 3) + Math.Abs(place / 3 - gap / 3) > 1);
        var piece = Scenes.FindAll<PuzzleTile>()[order[far]].Object;
        var home = piece.LocalPosition;
        Hand.Press(Hand.PlaceOf(piece.Position, Ui.Layer));
        Hand.Frames(2);
        Assert.NotEqual(home, piece.LocalPosition);
        Hand.Release();
        Hand.Wait(0.5f);
        Assert.Equal(home, piece.LocalPosition);
    }

    /// <summary>The small picture grows for a while, and the game goes on.</summary>
    void LookAtThePicture()
    {
        var sample = Scenes.FindAll<FlatBoxCollider>().Find(static area => area.Object.LocalPosition.X == -351)!.Object;
        Hand.Tap(Hand.PlaceOf(sample.Position, Ui.Layer));
        Hand.Wait(1);
        Assert.InRange(sample.Matrix.M11, 0.7f, 0.8f);
        Hand.Wait(2);
        Assert.Equal(0.25f, sample.Matrix.M11, 0.001f);
    }

    static int BestTime()
    {
        GET_SAVE_EAWASE_TIME(0, 0, out int hours, out int minutes, out int seconds);
        return 3600 * hours + 60 * minutes + seconds;
    }
}
