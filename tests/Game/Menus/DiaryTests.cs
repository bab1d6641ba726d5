/*
 * Works the diary page with a simulated hand: stickers from the album, paint strokes, tools and
 * the ways out. OpenDiary starts the game and waits until the buttons have come to rest, as input
 * before that would come too early. The small helpers then press, move or tap and let some frames
 * pass, so that the page has settled before it is read. Checks look at the diary, at the depth of
 * the objects in the scene, and at the values handed to the menu system on leaving.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.MENUCHOICE_MODE;
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Tests;

public sealed class DiaryTests : BookTest
{
    const string PaintMode = "Seal_BaseObj_Paint";

    static readonly Vector2 Middle = new(568, 330);

    /// <summary>
    /// Looked up at each use, and null while no diary is open despite the operator, which is why
    /// callers wait for it first.
    /// </summary>
    static task_DiaryCustom Diary => Scenes.Find<task_DiaryCustom>()!;

    static SceneObject[] Stickers => Scenes.Find("SealOyaObj")!.Children.ToArray();

    /// <summary>
    /// Counts pieces of paint and not strokes: a single dab makes three.
    /// </summary>
    static int Pieces => Diary.GetNowLineDispNum();

    [Fact]
    public void APageIsPaintedAndStuckAndItsPiecesAreReported()
    {
        OpenDiary();
        Stick(kind: 0, Middle);
        Stick(kind: 1, Middle + new Vector2(150, 0));
        Hand.Tap(PaintMode);
        Dab(new(300, 400));

        Assert.Equal((2, 3), (Diary.GetNowSealNum(), Pieces));
        LeaveBy("Return", MN_COMBI);
        // The reported 5 is the sum of two stickers and the three pieces of one dab.
        Assert.Equal((Steak, RECIPE_NO_DEF.NONE, 5),
            (GET_NEW_PLAY_RECIPENO_MAIN_DIARY(), GET_NEW_PLAY_RECIPENO_SUB_DIARY(), GET_NEW_PLAY_SEALPUT()));
    }

    [Theory]
    [InlineData(MAIN, false, MAIN, false)]
    [InlineData(MN_COMBI, true, RESULT, true)]
    [InlineData(MN_COMBI, false, MN_COMBI, true)]
    public void TheWayBackIsTheWayThere(MENUCHOICE_MODE caller, bool isViewing, MENUCHOICE_MODE destination, bool isReported)
    {
        OpenDiary();
        // Set after the page is open, to replace the caller that opening has left. A page that is
        // only viewed returns to the result, and the main menu as caller gets no recipe reported.
        SET_MENU_MODE_CALLME(caller);
        if (isViewing) SET_RECIPERESULT_VIWER();
        Hand.Strike(Key.Back);
        Hand.WaitUntil(() => Scenes.Current == SceneOf(destination));
        Assert.Equal(isReported ? Steak : RECIPE_NO_DEF.NONE, GET_NEW_PLAY_RECIPENO_MAIN_DIARY());
        Assert.Equal(0, GET_NEW_PLAY_SEALPUT());
    }

    [Fact]
    public void StickersStayStackedWithoutGapsWhateverIsDoneWithThem()
    {
        OpenDiary();
        // Puts four stickers of two kinds in a row, at -165, -55, 55 and 165 from the middle.
        for (int place = 0; place < 4; place++) Stick(place % 2, Middle + new Vector2(110 * (place - 1.5f), 0));
        var oldest = Stickers[0];
        Drag(Hand.PlaceOf(oldest), Middle + new Vector2(0, 120));
        AssertStacked();
        // A smaller Z lies further in front, so the sticker touched last takes 501 and the others
        // move back without a gap.
        Assert.Equal(501, oldest.LocalPosition.Z);

        TapTool("Delete");
        // The variable still holds the object; the comparison is true because a removed object
        // equals null.
        Assert.True(oldest == null);
        AssertStacked();
        // Nothing is selected by hand between the deletions, so the selection has to pass to a
        // remaining sticker each time.
        for (int left = 3; left > 0; left--) TapTool("Delete");
        Assert.Equal(0, Diary.GetNowSealNum());
        // Deleting on an empty page must do nothing, and must not spoil the sticker that follows.
        TapTool("Delete");
        Stick(kind: 0, Middle);
        Assert.Equal(1, Diary.GetNowSealNum());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(70)]
    public void AStickerThatIsOnlyClickedOrHardlyDraggedComesOutFromUnderTheAlbum(float way)
    {
        OpenDiary();
        Hand.WaitUntil(Diary.CheckReleaseOKTiming);
        var button = Hand.PlaceOf(Scenes.Find("Kind0")!);
        // A way of 0 is a plain click and 70 a short pull; both let go while still at the album.
        Hand.Swipe(button, button + new Vector2(0, way));
        Hand.Frames(30);
        var sticker = Stickers.Single();
        // Lying lower than 190, the sticker is clear of the album and can be gripped, which the
        // drag to the middle then proves.
        Assert.True(Hand.PlaceOf(sticker).Y > 190);
        Drag(Hand.PlaceOf(sticker), Middle);
        Assert.InRange(Vector2.Distance(Hand.PlaceOf(sticker), Middle), 0, 5);
    }

    [Fact]
    public void TheSelectedStickerGrowsShrinksAndTurnsWhileAToolIsHeld()
    {
        OpenDiary();
        Stick(kind: 0, Middle);
        var sticker = Stickers[0];
        // Held long enough to run into the limits: 1.4 is the largest scale and 0.5 the smallest.
        HoldTool("Enlarge", 60);
        Assert.Equal(1.4f, sticker.LocalScale.X, 0.001f);
        HoldTool("Shrink", 120);
        Assert.Equal(0.5f, sticker.LocalScale.X, 0.001f);
        HoldTool("TurnLeft", 20);
        Assert.InRange(sticker.LocalAngles.Z, 8, 12);

        // A tap on the empty page takes the selection away, so the tool held next must leave the
        // scale at 0.5.
        Hand.Tap(Middle + new Vector2(0, 150));
        Hand.Frames(2);
        HoldTool("Enlarge", 30);
        Assert.Equal(0.5f, sticker.LocalScale.X, 0.001f);
    }

    [Fact]
    public void AClickOnAToolOrANotchOfTheWheelIsEnoughToSeeTheStickerChange()
    {
        OpenDiary();
        Stick(kind: 0, Middle);
        var sticker = Stickers[0];
        // The press lasts only two frames, yet the sticker must go on growing after it, to a step
        // that can be seen.
        HoldTool("Enlarge", 2);
        Hand.Frames(30);
        Assert.InRange(sticker.LocalScale.X, 1.1f, 1.2f);
        HoldTool("TurnLeft", 2);
        Hand.Frames(30);
        Assert.InRange(sticker.LocalAngles.Z, 8, 12);
        Hand.TurnWheel(-1);
        Assert.InRange(sticker.LocalScale.X, 0.98f, 1.1f);
    }

    [Fact]
    public void ALockedStickerStaysInItsAlbumAndAFullPageTakesNoMore()
    {
        OpenDiary();
        // Kind 7 is locked, so dragging it adds nothing to the page.
        Stick(kind: 7, Middle);
        Assert.Equal(0, Diary.GetNowSealNum());
        // One more than the 200 that fit, with short pauses to save time; the last is refused.
        // Deleting one afterwards makes room for exactly one again.
        for (int number = 0; number < 201; number++) Stick(number % 2, Middle, frames: 2);
        Assert.Equal(200, Diary.GetNowSealNum());
        TapTool("Delete");
        Stick(kind: 0, Middle);
        Assert.Equal(200, Diary.GetNowSealNum());
    }

    [Fact]
    public void StrokesOfANewColourLieInFrontUntilTheyAreTakenBack()
    {
        OpenDiary();
        Hand.Tap(PaintMode);
        Hand.Frames(15);
        Dab(Middle);
        Hand.Swipe(Middle + new Vector2(-200, 100), Middle + new Vector2(100, 100));
        Hand.Frames(2);
        int before = Pieces;
        // Only a range, because the number of pieces depends on the way that the swipe covers.
        Assert.InRange(before, 10, 60);
        Tap("Color2");
        Dab(Middle);
        // Oldest stroke first: the two of the old colour are pushed back to 101, and the new
        // colour takes 100 in front. Undoing it brings both back to 100.
        Assert.Equal([101, 101, 100], Depths());

        Undo();
        Assert.Equal((before, "100 100"), (Pieces, string.Join(' ', Depths())));
        Dab(Middle);
        Assert.Equal([101, 101, 100], Depths());
        // Three strokes are left, so the fourth undo meets an empty page and must do nothing.
        for (int stroke = 0; stroke < 4; stroke++) Undo();
        Assert.Equal(0, Pieces);
    }

    [Fact]
    public void TheBrushRestsWhenThePageIsFullOfPaint()
    {
        OpenDiary();
        Hand.Tap(PaintMode);
        Hand.Frames(15);
        Hand.Press(Middle);
        // Draws circles of radius 100 without letting go, until the diary takes no more paint; 300
        // turns are the limit, so the loop cannot hang.
        for (int turn = 0; turn < 300 && Diary.CheckNowPlayLine(); turn++)
            Hand.Trace(share => Middle + 100 * new Vector2(MathF.Sin(MathF.Tau * share), MathF.Cos(MathF.Tau * share)), 0.4f);
        Hand.Release();
        int full = Pieces;
        Assert.InRange(full, 5900, 5999);
        Dab(Middle);
        Assert.Equal(full, Pieces);
        // The whole drawing was one press and so one stroke: a single undo empties the page, and
        // the next dab leaves just its 3 pieces.
        Undo();
        Dab(Middle);
        Assert.Equal(3, Pieces);
    }

    [Theory]
    [InlineData(11)]
    [InlineData(12, Season._NEWYEAR)]
    [InlineData(13, Season._NEWYEAR, Season._SPRING)]
    [InlineData(14, Season._NEWYEAR, Season._SPRING, Season._FATHERS_DAY)]
    public void SeasonsBringTheirStickers(int sets, params Season[] seasons)
    {
        // The seasons are cleared before the chosen ones are set. Without any there are 11 sets,
        // and each season listed here adds one.
        OpenDiary(() =>
        {
            CLR_EVENT_SEASON();
            foreach (var season in seasons) SET_EVENT_SEASON(season);
        });
        Assert.Equal(sets, Scenes.AllObjects().Count(piece => piece.Name.StartsWith("Category", StringComparison.Ordinal)));
    }

    [Fact]
    public void TheResultLendsItsDishAndTakesItBackDecorated()
    {
        StartGame();
        Launch.Open(Menu_RecipeResult.SceneName, new() { Stars = 1 });
        AwaitResult();
        Visit();
        Stick(kind: 0, Middle);
        Assert.True(SaysThatNothingIsKept());
        LeaveDiary();
        Assert.False(SaysThatNothingIsKept());
        Visit();
        // The sticker from the first visit must still be there, as the result keeps the decorated
        // dish between visits.
        Assert.Equal(1, Diary.GetNowSealNum());
        Hand.Tap(PaintMode);
        Hand.Frames(15);
        Dab(Middle);
        LeaveDiary();
        Hand.Tap("Show board");
        AwaitResult();
        LeaveBy("Next", JISSEKI);
        // One sticker from the first visit and three pieces of paint from the second are reported
        // together.
        Assert.Equal(4, GET_NEW_PLAY_SEALPUT());

        void Visit()
        {
            Hand.Tap("Diary");
            Hand.WaitUntil(() => Diary != null);
            AwaitResult();
        }

        void LeaveDiary()
        {
            Hand.Tap("Back");
            AwaitResult();
        }
    }

    static bool SaysThatNothingIsKept() =>
        Scenes.FindAll<qzFontText>().Exists(static text => text.GetText() == keluMgNameText.Shared("PageNotKept"));

    static float[] Depths() => [.. Scenes.Find("Line_AllOya")!.Children.ToArray().Select(stroke => stroke.LocalPosition.Z)];

    /// <summary>
    /// Sorted first, so only the depths as a set matter: they must run on from 501 without gaps or
    /// doubles, whichever sticker lies where.
    /// </summary>
    static void AssertStacked() =>
        Assert.Equal(Enumerable.Range(501, Stickers.Length), Stickers.Select(sticker => (int)sticker.LocalPosition.Z).Order());

    /// <summary>
    /// The preparation runs between the start of the game and the opening of the page, so that the
    /// page is built with what it has set.
    /// </summary>
    void OpenDiary(Action? prepare = null)
    {
        StartGame();
        prepare?.Invoke();
        Launch.Open(Menu_Diary.SceneName);
        Hand.WaitUntil(() => Diary != null && Scenes.Find<qzMenu_Root>()!.Is_ButtonAnimEnd());
        Hand.Frames(15);
    }

    /// <summary>Drags a sticker from the album onto the page.</summary>
    void Stick(int kind, Vector2 place, int frames = 15)
    {
        // Does not check that a sticker came to lie on the page, since tests also use it where the
        // album or a full page refuses; callers compare the count.
        Hand.WaitUntil(Diary.CheckReleaseOKTiming);
        Hand.Press(Hand.PlaceOf(Scenes.Find($"Kind{kind}")!));
        Hand.Frames(frames);
        Hand.MoveTo(place, 0.05f);
        Hand.Release();
        Hand.Frames(frames);
    }

    void Drag(Vector2 from, Vector2 to)
    {
        Hand.Swipe(from, to);
        Hand.Frames(15);
    }

    void Dab(Vector2 place)
    {
        Hand.Tap(place);
        Hand.Frames(3);
    }

    void Tap(string button)
    {
        Hand.Tap(button);
        Hand.Frames(3);
    }

    void Undo() => TapTool("Undo");

    void TapTool(string name)
    {
        Hand.Tap(name);
        Hand.Frames(15);
    }

    /// <summary>
    /// The frames given are those under pressure; 15 more pass after the release, in which a change
    /// may still run on.
    /// </summary>
    void HoldTool(string name, int frames)
    {
        Hand.Press(Hand.PlaceOf(Scenes.Find(name)!));
        Hand.Frames(frames);
        Hand.Release();
        Hand.Frames(15);
    }
}
