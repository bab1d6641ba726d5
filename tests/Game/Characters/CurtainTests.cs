/*
 * Checks the curtain that covers the screen between scenes: its timing, coverage, pictures and the
 * dojo's doors. The curtain is fetched once from the menu system and asked to close or open, after
 * which frames are run until it reports the end. Shown and AssertCovered then look at the sprites
 * under it, which are there only while it covers something.
 */
namespace Kelu.Tests;

public sealed class CurtainTests : GameTest
{
    readonly KeluCurtain _curtain;

    public CurtainTests()
    {
        Launch.StartServices();
        _curtain = _MenuSystem.GetComp_Curtain()!;
        Hand.Frames();
    }

    /// <summary>
    /// Searched anew at each use, because panels come and go as the curtain moves.
    /// </summary>
    List<SpriteRenderer> Shown => _curtain.Object.GetAllInTree<SpriteRenderer>();

    [Fact]
    public void ItClosesAndOpensInEighteenFramesAndLeavesNothingBehind()
    {
        int objects = _curtain.Object.Tree().Count;
        _curtain.SetClose();
        Assert.Equal(SCENE_WHITE_FADE_STATUS.MOVE, _curtain.Get_FadeStatus());
        Assert.Equal(18, FramesUntil(_curtain.IsClosed));
        Assert.Equal(SCENE_WHITE_FADE_STATUS.END, _curtain.Get_FadeStatus());
        AssertCovered();

        _curtain.SetOpen();
        Assert.Equal(18, FramesUntil(_curtain.IsOpened));
        // The panels may outlast the report of being open, so another step runs before they are
        // counted.
        Hand.Frames();
        Assert.Empty(Shown);
        Assert.Equal(objects, _curtain.Object.Tree().Count);
    }

    [Fact]
    public void ItCoversAWindowThatIsWidenedWhileItIsClosed()
    {
        _curtain.SetClose();
        FramesUntil(_curtain.IsClosed);

        World.WindowSize = (2400, 640);
        Hand.Frames(2);

        // Joins the bounds of the panels into one box, whose width must reach the new window's
        // 2400.
        var quilt = Shown.Select(panel => panel.Bounds).Aggregate((a, b) => a.Union(b));
        Assert.True(quilt.Size.X >= 2400);
    }

    [Fact]
    public void EverySeasonHasItsPictures()
    {
        for (var season = keluEvent_Season.EVENT_MODE_DEF.NONE; season < keluEvent_Season.EVENT_MODE_DEF.MAX; season++)
            Assert.All(qzSprite.Load(KeluCurtain.SheetPath((int)season)),
                patch => Assert.True(patch.Texture.GetPixel(0, 0).A > 0.99f));
    }

    [Fact]
    public void WithoutPicturesItStillClosesAndOpens()
    {
        // No sheet is found for this number, which is logged, yet the panels must still cover the
        // screen.
        KeluCurtain.ReloadCurtain(77);
        AssertLogged("screenChange_77_00");
        _curtain.SetClose();
        Hand.WaitUntil(_curtain.IsClosed);
        AssertCovered();
        _curtain.SetOpen();
        Hand.WaitUntil(_curtain.IsOpened);
    }

    [Fact]
    public void ItClosesInAPauseToo()
    {
        (qzSystem.s_bStopGame, Time.Scale) = (true, 0);
        // With the time scale at 0 scaled time stands still, so closing in the usual 18 frames
        // shows that the curtain does not depend on it.
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        Assert.Equal(18, FramesUntil(_curtain.IsClosed));
        AssertCovered();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheDojosDoorsMeetAndPartEvenIfRebuiltBetween(bool rebuilt)
    {
        _curtain.SetModeDoujouFlag(true);
        _curtain.SetClose();
        Hand.WaitUntil(_curtain.IsClosed);
        // Four doors stand 424 apart around the centre; they are sorted because their order in the
        // tree does not matter.
        Assert.Equal([-636, -212, 212, 636], Shown.Select(door => MathF.Round(door.Object.Position.X)).Order());

        if (rebuilt) KeluCurtain.ReloadCurtain(1);
        _curtain.SetOpen();
        Hand.WaitUntil(_curtain.IsOpened);
        Assert.Empty(Shown);
    }

    /// <summary>
    /// Counts direct children only, and multiplies the two alphas because either could make a panel
    /// transparent.
    /// </summary>
    void AssertCovered() =>
        Assert.Equal(32,
            Shown.Count(panel => panel.Object.Parent == _curtain.Object && panel.SharedMaterial.Color.A * panel.Color.A > 0.99f));

    int FramesUntil(Func<bool> done)
    {
        int frames = 0;
        // Gives 0 if already done and stops at 100, so a curtain that never finishes fails the
        // comparison with 18 instead of hanging.
        for (; !done() && frames < 100; frames++) Hand.Frames();
        return frames;
    }
}
