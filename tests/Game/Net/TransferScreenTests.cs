/*
 * Plays the move of a game between two devices on the backup screens, with a small transfer server
 * whose state the tests read and set. A device is a data folder of its own; StartDevice restarts
 * the game in it, so "old" and "new" take turns in one process while the server stays. Send and
 * Fetch walk through the two sides up to their request, and Answer spoils one reply. Most tests
 * compare the packed save before and after, because a failed move must not cost the player
 * anything on either side.
 */
using static Kelu.Game.keluSaveData;
using State = Kelu.Tests.TransferServer.State;

namespace Kelu.Tests;

public sealed class TransferScreenTests : FrontMenuTest
{
    const string Id = "ann1", Waiting = "ShowId", ErrorBox = "Answer0";

    readonly LoopbackServer _web = new();
    readonly TransferServer _server;

    /// <summary>
    /// The transfer server answers through the web server, which therefore has to exist first;
    /// field initializers run before this body.
    /// </summary>
    public TransferScreenTests() => _server = new(_web);

    public override void Dispose()
    {
        _web.Dispose();
        base.Dispose();
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void AGameMovesToAnotherDeviceAndTheFirstStartsAnew()
    {
        StartDevice("old", BootScene.Name);
        PressOn("Start");
        PressOn("Skip");
        ADD_SAVE_PLAY_KELUCOIN(77);
        ADD_SAVE_RESTAURANT_EXP(70);
        ADD_SAVE_FISHING_EXP(60);
        PressOn("More");
        PressOn("Options");
        PressOn("Backup");
        // Taken before sending, as the measure for the save that the new device receives.
        string sent = Played();
        Send();
        PressOn("OK");
        PressOn("Next");
        PressOn(Waiting);
        PressOn("Next");
        PressOn("OK");
        Assert.Equal(State.Saved, _server.Now);
        PressOn("NG");

        StartDevice("new", "Menu_BackUp");
        Fetch(TransferServer.Password);
        PressOn("OK");
        // The move is complete only when the server has heard of the arrival and this device no
        // longer notes a transfer.
        Await(() => _server.Now == State.Moved && GET_SAVE_DATA_HIKITGI_STATUS() == DATA_HIKITGI_STATUS.NONE);
        Assert.Equal(sent, Played());
        PressOn("Return");
        Await(() => Scenes.Current == "Menu_OptMenu");

        // Restarting and loading again shows that the received save was stored and is not merely
        // in memory.
        Restart();
        StartSave();
        Assert.Equal(sent, Played());

        // The old device still notes its upload, so its start leads to the backup screen, and no
        // way back is offered there.
        StartDevice("old", BootScene.Name);
        PressOn(Waiting);
        Assert.Equal("Menu_BackUp", Scenes.Current);
        Assert.False(IsOffered("Return"));
        PressOn("Next");
        PressOn("OK");
        // The coins are still there after the first OK. Only the second one empties the save and
        // leads to the title.
        Assert.Equal(77, GET_SAVE_PLAY_KELUCOIN());
        PressOn("OK");
        Await(() => Scenes.Current == "Menu_Title");
        Assert.Equal((0, false), (GET_SAVE_PLAY_KELUCOIN(), IS_SAVE_DATA_HIKITGI_UPLOAD_INFO()));
        // Each device keeps one copy of the save it had before the move replaced or cleared it.
        foreach (string device in (string[])["old", "new"])
            Assert.Single(Directory.GetFiles(Path.Combine(TemporaryFolder, device), "*.before-move-*"));
    }

    [Fact]
    public void ACancelledMoveLeavesTheGameWhereItWas()
    {
        StartDevice("old", "Menu_BackUp");
        ADD_SAVE_PLAY_KELUCOIN(77);
        Send();
        PressOn("OK");
        PressOn("Next");
        PressOn("NG");
        PressOn("OK");
        Await(() => IsOffered("Send") && IsOffered("Return"));
        // Cancelling frees the id on the server and removes the upload note, but the coins stay.
        Assert.Equal((State.Free, 77), (_server.Now, GET_SAVE_PLAY_KELUCOIN()));
        Assert.False(IS_SAVE_DATA_HIKITGI_UPLOAD_INFO());
    }

    [Fact]
    public void AGameThatNobodyFetchedInTimeIsNotGivenUp()
    {
        StartDevice("old", "Menu_BackUp");
        ADD_SAVE_PLAY_KELUCOIN(77);
        Send();
        PressOn("OK");
        PressOn("Next");
        // The server forgets the move by itself, as when its time runs out. The game must not take
        // that for an arrival and clear its save.
        _server.Now = State.Free;
        PressOn("OK");
        PressOn("NG");
        PressOn("OK");
        Await(() => IsOffered("Send") && IsOffered("Return"));
        Assert.Equal((77, false), (GET_SAVE_PLAY_KELUCOIN(), IS_SAVE_DATA_HIKITGI_UPLOAD_INFO()));
    }

    [Fact]
    public void ALateAnswerAboutOneMoveLeavesTheNextOneAlone()
    {
        StartDevice("new", "Menu_BackUp");
        SET_SAVE_DATA_HIKITGI_DOWNLOAD_INFO(Id, TransferServer.Password);
        task_DataTakeOver.Entry_Done(Id, TransferServer.Password);
        // The note of a second move is made while the report on the first is under way. Its answer
        // may clear only what belongs to "ann1".
        SET_SAVE_DATA_HIKITGI_UPLOAD_INFO("ann2", "other");
        // Once no file request is left in the scene the answer has been dealt with; a few more
        // frames then let any late effect show.
        Await(static () => Scenes.FindAll<qzFileIO_Server>().Count == 0);
        Hand.Wait(0.1f);
        Assert.True(IS_SAVE_DATA_HIKITGI_UPLOAD_INFO());
    }

    /// <summary>
    /// A null reply cuts the connection. A wrong password is an ordinary answer closed with OK,
    /// while the other rows bring up the error box.
    /// </summary>
    [Theory]
    [InlineData("load", """{"result":"BADPASS"}""", false)]
    [InlineData("load", """{"result":"OK","data":"1f8b08"}""", true)]
    [InlineData("load", "", true)]
    [InlineData("load", null, true)]
    [InlineData("rcv", """{"result":"NG"}""", true)]
    [InlineData("rcv", null, true)]
    public void AFailureOnTheWayLeavesBothSavesAsTheyWere(string request, string? reply, bool isError)
    {
        // The old device only supplies a valid save here. The server is put straight into the
        // Saved state, without playing the sending.
        StartDevice("old", "Menu_BackUp");
        (_server.Now, _server.Id, _server.Save) = (State.Saved, Id, qzServerRawData.MakeSendData());
        StartDevice("new", "Menu_BackUp");
        ADD_SAVE_PLAY_KELUCOIN(5);
        string before = qzServerRawData.MakeSendData();
        Answer(request, reply);

        Fetch(TransferServer.Password);
        if (isError) CloseError();
        else PressOn("OK");
        Await(() => IsOffered("Field"));
        Assert.Equal(before, qzServerRawData.MakeSendData());
        // A report of the arrival would let the old device give up its save, so it must not go out
        // before the new one has its own.
        Assert.DoesNotContain(_web.Requests, static sent => sent.Path.EndsWith("done.php"));
        Assert.NotEqual(State.Moved, _server.Now);

        // Nothing is typed again: the id and password are still in their fields, so two presses
        // complete the move once the server answers properly.
        _server.Restore(request);
        PressOn("OK");
        PressOn("OK");
        Await(() => _server.Now == State.Moved);
    }

    /// <summary>
    /// An "OK" without a password is a failure too, since the player could not fetch the game with
    /// it.
    /// </summary>
    [Theory]
    [InlineData("regist", """{"result":"OK"}""")]
    [InlineData("regist", null)]
    [InlineData("save", """{"result":"NG"}""")]
    [InlineData("save", null)]
    public void AGameThatWasNotSentIsNotWaitedFor(string request, string? reply)
    {
        StartDevice("old", "Menu_BackUp");
        string before = qzServerRawData.MakeSendData();
        Answer(request, reply);
        Send();
        CloseError();
        PressOn("Button_Close");
        Await(() => IsOffered("Return"));
        // No upload note may remain either, because it is part of the packed save; the next start
        // would otherwise wait for a move that does not exist.
        Assert.Equal(before, qzServerRawData.MakeSendData());
    }

    [Fact]
    public void TheTopMenuReportsAnArrivalUntilTheServerHasHeardIt()
    {
        StartDevice("old", "Menu_BackUp");
        (_server.Now, _server.Id, _server.Save) = (State.Saved, Id, qzServerRawData.MakeSendData());
        StartDevice("new", "Menu_BackUp");
        // The save arrives, but the report of it is cut off. The device therefore keeps the status
        // WAIT_DOWNLOAD_END.
        Answer("done", null);
        Fetch(TransferServer.Password);
        PressOn("OK");
        Assert.Equal(DATA_HIKITGI_STATUS.WAIT_DOWNLOAD_END, GET_SAVE_DATA_HIKITGI_STATUS());

        _server.Restore("done");
        // The restart reads that status from the same folder, and the top menu sends the report
        // again without the player doing anything.
        StartDevice("new", "Menu_TopMenu2");
        Await(() => GET_SAVE_DATA_HIKITGI_STATUS() == DATA_HIKITGI_STATUS.NONE);
        Assert.Equal(State.Moved, _server.Now);
    }

    [Fact]
    public void AServerThatHasGoneDoesNotLockThePlayerOut()
    {
        StartDevice("old", "Menu_BackUp");
        Send();
        PressOn("OK");
        PressOn("Next");
        PressOn("OK");
        // Both questions the waiting screen can ask now get a page that is no answer.
        foreach (string request in (string[])["status", "cancel"]) _web.Serve(TransferServer.PathOf(request), "<html>For sale");

        StartDevice("old", "Menu_BackUp");
        PressOn("NG");
        CloseError();
        Await(() => IsOffered("Return"));
        Hand.Wait(0.5f);
        // Clearing here makes the check below concern the Back key alone: leaving must not need
        // the server.
        _web.Requests.Clear();
        Hand.Strike(Key.Back);
        Await(() => Scenes.Current == "Menu_OptMenu");
        Assert.Empty(_web.Requests);

        // Without this file the next start knows no transfer server. The game must then open at
        // the title although the upload is still noted.
        File.Delete(Path.Combine(TemporaryFolder, "old", Servers.FileName));
        Restart();
        Launch.Open();
        Await(() => Scenes.Current == "Menu_Title");
        Assert.True(IS_SAVE_DATA_HIKITGI_UPLOAD_INFO());
    }

    [Fact]
    public void MovingIsOfferedOnlyWhereAServerIs()
    {
        StartDevice("old", "Menu_OptMenu");
        Await(() => IsOffered("Backup"));
        Servers.Current.Set("time", _web.Root);
        File.Delete(Path.Combine(TemporaryFolder, "old", Servers.FileName));
        Restart();
        Launch.Open("Menu_OptMenu");
        // Waiting for another button first makes sure that the menu is built before Backup is
        // found missing.
        Await(() => IsOffered("Volume"));
        Assert.Null(Scenes.Find("Backup"));
    }

    /// <summary>The save without what it notes about the move itself.</summary>
    static string Played()
    {
        var noted = Record.m_strDataHikitgi;
        // The note is part of the static record, so it is replaced only while packing and put back
        // afterwards; leaving it out would end the move under test.
        Record.m_strDataHikitgi = new();
        string played = qzServerRawData.SetUnCompress(qzServerRawData.MakeSendData())!;
        Record.m_strDataHikitgi = noted;
        return played;
    }

    /// <summary>
    /// Restarts the game in the device's own folder, with a file that names the transfer server.
    /// Calling it again with the same name continues with the save already there.
    /// </summary>
    void StartDevice(string device, string scene)
    {
        string folder = Directory.CreateDirectory(Path.Combine(TemporaryFolder, device)).FullName;
        File.WriteAllText(Path.Combine(folder, Servers.FileName), $$"""{ "transfer": "{{_web.Root}}" }""");
        Restart(settings => settings with { DataFolder = folder });
        Launch.Open(scene);
        // A scene opened directly has not been through the start of the game, so the version data
        // is loaded and set here; for the boot scene the method returns before that.
        if (scene == BootScene.Name) return;
        var version = keluJSON.LoadJSON_Version();
        Await(() => keluJSON.IsLoadEnd(version) != QZ_FILEIO_SERVER_STATE.LOAD);
        keluJSON.SetJSON_Version(version);
    }

    /// <summary>Without a reply the connection is cut in the middle of one.</summary>
    void Answer(string request, string? reply)
    {
        if (reply != null) _web.Serve(TransferServer.PathOf(request), reply);
        else _web.ServeRaw(TransferServer.PathOf(request), [.. LoopbackServer.Head(length: 500), .. "{\"result\":\"OK\""u8]);
    }

    /// <summary>
    /// Goes from the backup screen to the request that registers the id, and returns without
    /// waiting for the answer.
    /// </summary>
    void Send()
    {
        PressOn("OK");
        PressOn("Send");
        Type(0, Id);
        PressOn("OK");
    }

    void Fetch(string password)
    {
        PressOn("OK");
        PressOn("Fetch");
        PressOn("OK");
        Type(0, Id);
        Type(1, password);
        PressOn("OK");
    }

    void Type(int field, string text)
    {
        Await(() => IsOffered("Field"));
        Hand.Wait(0.5f);
        // The input fields share one name, so the wanted one is found by its position in the list
        // and tapped by its place on the screen.
        var fields = Scenes.FindAll<task_SpriteButton>().Where(static button => button.Object.Name == "Field");
        Hand.Tap(Hand.PlaceOf(fields.ElementAt(field).Object));
        Hand.Wait(0.5f);
        Hand.Type(text);
        Hand.Strike(Key.Enter);
        Hand.Wait(0.5f);
    }

    void CloseError() => PressOn(ErrorBox);

    /// <summary>
    /// Waits until the button can be pressed. The pause before the tap keeps it from landing while
    /// a board is still opening.
    /// </summary>
    void PressOn(string button)
    {
        Await(() => IsOffered(button));
        Hand.Wait(0.5f);
        Hand.Tap(button);

        // A board that closes is still seen for a while.
        Hand.Wait(0.5f);
    }

    /// <summary>Lets frames pass; while the server is at work, the game's time stands.</summary>
    void Await(Func<bool> condition) => Hand.WaitUntil(() =>
    {
        // The server's work is finished first, so the condition is judged on its outcome and a
        // slow reply uses up none of the waiting time.
        if (!qzFileIO_Server.IsFileIOServer_End()) LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        return condition();
    });
}
