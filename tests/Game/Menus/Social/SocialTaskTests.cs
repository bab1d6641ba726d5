/*
 * Runs the small tasks for logging in, loading friends and sharing pictures, and checks how they
 * end with a network that succeeds, fails, cancels or is missing. Where a task talks to the
 * loopback server, LoopbackServer.Await calls Step again and again, so that frames go on while the
 * server answers; the other tests let Hand run the frames. AcceptPictures plays the server's side
 * of an upload and decides whether the picture can be seen afterwards. Tasks that need a parent
 * get _page from the constructor.
 */
using System.Text.RegularExpressions;
using static Kelu.Game.task_FBLogin;

namespace Kelu.Tests;

/// <summary>The small jobs that screens give to the social network, with and without one.</summary>
public sealed class SocialTaskTests : ServerTest
{
    readonly SceneObject _page;

    public SocialTaskTests()
    {
        Launch.StartServices();
        _page = Ui.Group(null, "Page");
    }

    [Theory]
    [InlineData(null, eSTATUS.ERROR)]
    [InlineData(SocialEnd.Failed, eSTATUS.ERROR)]
    [InlineData(SocialEnd.Cancelled, eSTATUS.CANCEL)]
    [InlineData(SocialEnd.Done, eSTATUS.SUCCESS)]
    public void ALogInAlwaysEndsAndOnlyACancelIsSilent(SocialEnd? end, eSTATUS status)
    {
        // With null no network is attached at all, and the log-in has to end in an error instead
        // of waiting.
        if (end is { } answer) SampleFriends.Attach().End = answer;
        var task = EntryFBLogin(Template, _page);
        // A cancel must end with nobody tapping, whereas success and errors both wait behind an
        // OK.
        if (status == eSTATUS.CANCEL) LoopbackServer.Await(() => Step(task.IsFBLoginEnd));
        else
        {
            LoopbackServer.Await(() => Step(static () => Scenes.Find("OK") != null));
            Hand.TapUntil("OK", task.IsFBLoginEnd);
        }

        Assert.Equal(status, task.GetStatus());
        Assert.Equal(status == eSTATUS.SUCCESS ? SampleFriends.Me : "", keluSaveData.GET_SAVE_FB_USERID() ?? "");
    }

    [Fact]
    public void EscapeEndsALogInThatIsNeverAnswered()
    {
        SampleFriends.Attach().Delay = float.PositiveInfinity;
        var task = EntryFBLogin(Template, _page);
        // Twenty seconds without an answer must not end the log-in; only the key does.
        Hand.Wait(20);
        Assert.False(task.IsFBLoginEnd());
        Hand.Strike(Key.Back);
        Hand.WaitUntil(task.IsFBLoginEnd, seconds: 2);
        Assert.Equal(eSTATUS.CANCEL, task.GetStatus());
    }

    [Fact]
    public void TheFriendsWhoPlayAreLoadedOnceForAUserAndAgainAfterAFailure()
    {
        var network = SampleFriends.AttachLoggedIn();
        network.End = SocialEnd.Failed;
        LoadFriends();
        Assert.Empty(keluFacebook.GetListOfFriendsOnApp());
        network.End = SocialEnd.Done;
        LoadFriends();
        // The list was loaded successfully just before, so the next load doesn't ask again and the
        // count stays at 3 instead of rising to 5.
        network.Players = 5;
        LoadFriends();
        Assert.Equal(3, keluFacebook.GetListOfFriendsOnApp().Count);
    }

    /// <summary>A picture that can be seen is shared, and taken off the server again if the player changes their mind.</summary>
    [Theory]
    [InlineData(true, SocialEnd.Done, true, false)]
    [InlineData(true, SocialEnd.Cancelled, false, true)]
    [InlineData(false, SocialEnd.Done, false, false)]
    public void TheScreenIsShared(bool isPictureThere, SocialEnd end, bool isShared, bool isDeleted)
    {
        var network = SampleFriends.Attach();
        network.End = end;
        AcceptPictures(isPictureThere);

        var task = task_FBShareLink.EntryShareLink(task_Loading.Template);
        LoopbackServer.Await(() => Step(task.IsShareLinkEnd));

        // The picture is deleted when the player cancels after the upload. One that the server
        // doesn't show is not shared, and no deletion is asked for either.
        Assert.Equal((isShared, isDeleted),
            (task.IsSuccess(), Server.Requests.Any(static request => request.Path == "/jx00/fdel.php")));
        Assert.Equal(isShared ? 1 : 0, network.Shared.Count);
        Assert.All(network.Shared, shared => Assert.StartsWith(Server.Root + "jx00/FBSS/SS_", shared.Picture));
        // Both flags are static and would outlast the task, so they must be down again however the
        // sharing ended.
        Assert.False(qzAnchor.s_bForcedRun || qzScreenShot.s_bScreen_PixelRect);
    }

    [Fact]
    public void LastWeeksResultCanBeSharedForCoinsBeforeItIsClosed()
    {
        var network = SampleFriends.Attach();
        AcceptPictures();
        var result = task_RankingResult.Entry(
            _page, Vector3.Zero, new(3, 1250, 400, 12450, default, eKELUCOIN.NONE, default), ContestKelu.JumpIn(_page));
        // The coins are read after Entry, so that the three more at the end come from what follows
        // it.
        int coins = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        Hand.TapWhenOffered(ShareButtons.FriendsButton);
        // The result may be closed only after the picture has been shared, as OK ends it.
        LoopbackServer.Await(() => Step(() => network.Shared.Count == 1));
        Hand.TapUntil("OK", result.CheckEnd);
        Assert.Equal(coins + 3, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    /// <summary>The dining room's own buttons leave the picture before it is taken.</summary>
    [Fact]
    public void WhatWasPressedIsSharedEvenIfTheScreenIsNotReadyYet()
    {
        var network = SampleFriends.Attach();
        AcceptPictures();
        var sharing = ShareButtons.Offer(_page, Vector3.Zero)!;
        // TakePress only reports the press. Nothing is shared until the routine from Share is
        // started, here half a second later.
        Hand.TapUntil(ShareButtons.FriendsButton, sharing.TakePress);
        Hand.Wait(0.5f);
        sharing.StartRoutine(sharing.Share());
        LoopbackServer.Await(() => Step(() => network.Shared.Count == 1));
    }

    [Fact]
    public void APictureGoesToTheDevicesOwnSheet()
    {
        // The picture is handed to the device as a file, which needs a folder to be written to.
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        var device = new SampleGameService();
        DevicePlatform.Current = device;
        var task = task_Share.Entry(null);
        Hand.Frames(2);
        Assert.True(task.IsProcEnd());
        // Decoding the file proves that a whole picture was written before the device was told of
        // it.
        Assert.NotNull(Texture.Decode("", File.ReadAllBytes(device.SharedPicture!)));
    }

    /// <summary>
    /// The game chooses the file's name and sends it in the upload, so the path is taken from the
    /// body of the latest request. The picture is served before the upload is answered, because the
    /// game may look for it right after. An empty answer is enough for the upload to count as done.
    /// </summary>
    void AcceptPictures(bool showsThem = true) => Server.Serve("jx00/fup.php", async stream =>
    {
        string path = Regex.Match(Server.Requests.Last().Body, @"jx00/FBSS/SS_\d+\.jpg").Value;
        if (showsThem) Server.Serve(path, Texture.Plain("", 1, 1, Color.White).Encode(PictureFormat.Jpg));
        await stream.WriteAsync(LoopbackServer.Head(length: 0));
    });

    /// <summary>
    /// Every call makes and releases its own task, so only what keluFacebook keeps carries over to
    /// the next.
    /// </summary>
    void LoadFriends()
    {
        var task = task_FBFrendLoad.SetInit(null, _page, Vector3.Zero);
        Hand.WaitUntil(task.CheckEnd);
        task.Release();
    }

    /// <summary>
    /// The world moves on by one frame of a sixtieth of a second before each look at the condition,
    /// so time passes only while somebody asks.
    /// </summary>
    static bool Step(Func<bool> condition)
    {
        World.Current.Step(seconds: 1 / 60f);
        return condition();
    }
}
