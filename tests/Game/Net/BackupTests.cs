/*
 * Checks that a save is backed up on a server, merged between devices and replaced at a change of
 * user. The game keeps the save and a second, backup copy, which qzSaveData.UseBackup selects
 * until it is disposed; what differs between them is what gets sent. Most tests set values, let
 * Run drive a keluSaveServer to its end and then look at the save, the copy or the requests
 * received. A data folder plays the part of a device: Restart with another folder followed by
 * Start changes to another one.
 */
using System.Text;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.RECIPE_NO_DEF;
using Furniture = Kelu.Game.Menu_Restaurant_Parts._CATEGORY;

namespace Kelu.Tests;

public sealed class BackupTests : ServerTest
{
    public BackupTests()
    {
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Start();
    }

    [Fact]
    public void TwoDevicesMergeWhatTheyHaveDone()
    {
        // The instance registers itself on the server, which keeps it in use, so the variable is
        // not needed.
        _ = new BackupServer(Server);
        // The server must know the new player's values first, as later posts carry only changes.
        SendNewPlayer();
        string other = Directory.CreateDirectory(Path.Combine(TemporaryFolder, "other")).FullName;
        keluGameInfo.SetSave_RecipeResult(_001, 60);
        keluGameInfo.SetSave_BromResult(_001, NONE, RESULT_BROM.GOOD);
        keluGameInfo.SetSave_CombiResult(0, 80);
        Sync();
        // Writes the save to the folder, from which the first device is loaded again further down.
        memCardChkWrite();

        Restart(settings => settings with { DataFolder = other });
        Start();
        // The second device joins by taking the same user, and the sync then brings it the first
        // one's results.
        SET_SAVE_FB_USERID("ann");
        Sync();
        Assert.Equal((60, 80), (keluGameInfo.GetSave_RecipeResult(_001), keluGameInfo.GetSave_CombiResult(0)));
        // The second device changes other things than the first did, so the merge must keep both
        // sides.
        keluGameInfo.recipeOpenCntl(_012);
        keluGameInfo.SetSave_RecipeResult(_012, 90);
        keluGameInfo.SetChallengScore02_Direct(1, 0);
        SET_SAVE_FB_IAI_FREINDID("bob");
        SET_SAVE_RESTAURANT_ITEM(Furniture.CHAIR, 3, 4);
        SET_SAVE_FISHING_AREA_OPEN(2, qzSaveData._FISHING.STATE.BUY);
        Sync();

        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Start();
        // The user was set here before the restart, so this name comes from the written save.
        Assert.Equal("ann", GET_SAVE_FB_USERID());
        var driver = Sync();
        Assert.True(driver.IsDownloadOn());
        CheckBothDevicesWork();
        // The copy must hold the merged values too, or the next comparison would find changes that
        // the server already has.
        using (qzSaveData.UseBackup())
        {
            CheckBothDevicesWork();
            // 7 is the count that BackupServer puts into its replies.
            Assert.Equal(7, GET_SAVE_FB_CNT_REQUEST());
        }

        static void CheckBothDevicesWork()
        {
            Assert.Equal((60, 90), (keluGameInfo.GetSave_RecipeResult(_001), keluGameInfo.GetSave_RecipeResult(_012)));
            Assert.Equal(RESULT_BROM.GOOD, keluGameInfo.GetSave_BromResult(_001, NONE));
            Assert.True(keluGameInfo.IsRecipeOpenCntl(_012));
            // Recipe 20 was touched on neither device and must come through the merge as having no
            // result.
            Assert.Equal(keluGameInfo.RECIPE_RESULT_NONE, keluGameInfo.GetSave_RecipeResult(_020));
            Assert.Equal((80, 0), (keluGameInfo.GetSave_CombiResult(0), keluGameInfo.GetChallengScore02_Direct(1)));
            Assert.Equal(("bob", ""), (GET_SAVE_FB_IAI_FREINDID(0), GET_SAVE_FB_IAI_FREINDID(1)));
            Assert.Equal(4, GET_SAVE_RESTAURANT_ITEM(Furniture.CHAIR, 3));
            Assert.Equal(qzSaveData._FISHING.STATE.BUY, GET_SAVE_FISHING_AREA_OPEN(2));
        }
    }

    [Fact]
    public void ARecordSaysWhatHasChanged()
    {
        List<string> records = [];
        // The category and index become a list name and a position, here "m_iScore,3,si,120", and
        // getSendList turns the record back into its parts.
        qzServerBackup.makeBackupListByInt(records, QZ_BACKUP_CATEGORY.CHALLENGE_SCORE, 3, 120);
        Assert.True(qzServerBackup.getSendList(0, records, out var category, out int index, out _, out int value));
        Assert.Equal((QZ_BACKUP_CATEGORY.CHALLENGE_SCORE, 3, 120), (category, index, value));

        var buffer = qzServerBackup.GetFileServerData();
        qzServerBackup.Request("12", buffer, records, null);
        LoopbackServer.StepUntil(() => !qzServerBackup.IsRun(buffer));
        // The length is that of the JSON text before packing, 44 characters, and not that of the
        // packed data.
        Assert.Equal(
            ("44", """{"userID":"12","data":["m_iScore,3,si,120"]}"""), BackupServer.FieldsOf(Assert.Single(Server.Requests)));
        // Request empties the list it was given, so a caller who still needs the records must keep
        // a copy.
        Assert.Empty(records);
    }

    [Fact]
    public void ANewDeviceTellsItsVersionAndThenOnlyChanges()
    {
        Server.Serve(BackupServer.Path, qzServerBackup.MERGE_OK);
        SET_SAVE_FB_USERID("ann");
        // This value goes out as -1 for recipe 1, as the records below show.
        keluGameInfo.SetSave_RecipeResult(_001, keluGameInfo.RECIPE_RESULT_HAKKEN_NEW);
        keluGameInfo.SetSave_RecipeResult(_020, 50);
        var sent = RecordsOf(Run(static driver => driver.Run_SendData()));
        // The first send also carries commands about the lists, such as the one that adds
        // m_iChaScore02 with 48 entries.
        Assert.Equal(19, sent.Count(static record => record.StartsWith("cmd_")));
        Assert.Equal("cmd_add,48,ui,m_iChaScore02", sent[0]);
        Assert.Contains("cmd_index,48,0,m_iChaScore02", sent);
        Assert.Contains("m_ucResult_Array,1,si,-1", sent);
        // A result was set for recipe 20 as well, but no record may go out for it.
        Assert.DoesNotContain(sent, static record => record.StartsWith("m_ucResult_Array,20,"));

        // After the confirmed send the copy counts one request. It reads -2 for recipe 1, and even
        // so the next post must not repeat that record.
        using (qzSaveData.UseBackup())
            Assert.Equal((1, -2), (GET_SAVE_FB_CNT_REQUEST(), keluGameInfo.GetSave_RecipeResult(_001)));
        // Without the clearing, RecordsOf could read the first post again if the second never
        // came.
        Server.Requests.Clear();
        SET_SAVE_PLAY_RECIPEMAKE(9);
        Assert.Contains("m_usRecipeMake,0,si,9", RecordsOf(Run(static driver => driver.Run_SendData())));
        // No driver is passed, since this reads the same request a second time and its count has
        // been compared already.
        Assert.DoesNotContain("m_ucResult_Array,1,si,-1", RecordsOf(null));
    }

    /// <summary>
    /// Only the exact text counts as a confirmation: one space or a line break more makes the send
    /// fail, as does an empty reply. With null the path is not served at all.
    /// </summary>
    [Theory]
    [InlineData("{\"res\": \"ok\"}")]
    [InlineData("{\"res\":\"ok\"}\n")]
    [InlineData("")]
    [InlineData(null)]
    public void WhatWasNotConfirmedIsSentAgain(string? reply)
    {
        if (reply != null) Server.Serve(BackupServer.Path, reply);
        SET_SAVE_FB_USERID("ann");
        SET_SAVE_PLAY_RECIPEMAKE(9);
        Run(static driver => driver.Run_SendAndDownload(), fails: true);
        Run(static driver => driver.Run_SendAndDownload(), fails: true);
        // Two runs give two requests, so a failed send is not followed by a download in the same
        // run.
        Assert.Equal(2, Server.Requests.Count);
        Assert.All(Server.Requests, static sent => Assert.Contains("m_usRecipeMake,0,si,9", BackupServer.FieldsOf(sent).Body));
    }

    [Theory]
    [InlineData("[1,2]")]
    [InlineData("{\"m_ucResult_Array\":[0,")]
    [InlineData("<html>")]
    public void ASenselessBackupLeavesTheSaveAlone(string reply)
    {
        Server.Serve(BackupServer.Path, reply);
        SET_SAVE_FB_USERID("ann");
        // The whole save as text, so that a change to any value in it would show.
        string before = Everything();
        var driver = Run(static driver => driver.Run_Download(), fails: true);
        AssertLogged("Cannot read Dictionary");
        Assert.False(driver.IsDownloadOn());
        Assert.Equal(before, Everything());
    }

    [Fact]
    public void ABackupCannotGiveWhatNoPlayerCanReach()
    {
        // Values of the wrong kind are mixed with values out of range: a number where a list
        // belongs, a null, a text and an object among the results, and counts above what the game
        // allows.
        Server.Serve(BackupServer.Path, """
            { "m_ucOpen_Array": 1, "m_ucResult_Array": [0, 101, null, 70, "80", {}], "m_ucPack_LBR_Array": [73],
              "bChair": [25, -1], "Fish_iExp": 10000, "m_ucTool_OpneColorCnt": [200],
              "m_uiEvent_Seal_OpneColorCnt": 4294967295, "m_uiEvent_KeluIshou_OpneColorCnt": 4294967295, "m_iScore": [99999999] }
            """);
        SET_SAVE_FB_USERID("ann");
        // Read beforehand, because the costume bits must stay as they were and not become zero.
        int costumes = GameSecret_Item.GetSecretBit_Direct(SECRET_ITEM_CATEGORY.EVENT_SEASON_KELUISHOU, 0);
        Run(static driver => driver.Run_Download());
        AssertLogged("オーバーデータ");

        int[] results = [.. Enumerable.Range(1, 5).Select(recipe => keluGameInfo.GetSave_RecipeResult((RECIPE_NO_DEF)recipe))];
        // Entry 0 is not looked at. Of entries 1 to 5 only 70 is taken: 101 is too high, and null,
        // "80" and {} are not numbers.
        Assert.Equal([-1, -1, 70, -1, -1], results);
        Assert.Equal((1, 0), (keluGameInfo.GetSave_RecipeOpen(_086), keluGameInfo.GetSave_RecipeOpen(_087)));
        Assert.NotEqual((RECIPE_NO_DEF)73, GameSecret.Get_LoginBonus_RecipeNo_Direct(0));
        // Numbers that are too high are brought down to the limit here: 25 chairs become 20, and
        // 10000 points become 9800.
        Assert.Equal((20, 9800), (GET_SAVE_RESTAURANT_ITEM(Furniture.CHAIR, 0), GET_SAVE_FISHING_EXP()));
        Assert.Equal(8, GameSecret_Item.GetSecret(SECRET_ITEM_CATEGORY.TOOL, 0));
        // 4294967295 has all 32 bits set, which reads as -1 in an int. The seals take them all,
        // while the costumes refuse the same value.
        Assert.Equal(-1, GameSecret_Item.GetSecretBit_Direct(SECRET_ITEM_CATEGORY.EVENT_SEASON_SEAL, 0));
        Assert.Equal(costumes, GameSecret_Item.GetSecretBit_Direct(SECRET_ITEM_CATEGORY.EVENT_SEASON_KELUISHOU, 0));
    }

    [Fact]
    public void AnotherUsersBackupReplacesTheSaveOnlyOnceItHasArrived()
    {
        _ = new BackupServer(Server);
        SendNewPlayer();
        SET_SAVE_PLAY_RECIPEMAKE(9);
        ADD_SAVE_PLAY_KELUCOIN(40);
        SET_SAVE_MGRANK(MG_RANK_DEF.HARD);
        // Sets only the user who is logged in; the save still belongs to ann until Run_Login has
        // succeeded.
        LogIn("bob");
        Server.Serve(BackupServer.Path, async stream =>
        {
            // Sends are confirmed, but a download promises 99 bytes and brings none, so it breaks
            // off after ann's changes have been accepted.
            bool isSent = !BackupServer.BodyOf(Server.Requests.Last()).ContainsKey("mode");
            byte[] reply = Encoding.ASCII.GetBytes(isSent ? qzServerBackup.MERGE_OK : "");
            await stream.WriteAsync((byte[])[.. LoopbackServer.Head(length: isSent ? reply.Length : 99), .. reply]);
        });
        Run(static driver => driver.Run_Login(), fails: true);
        Assert.Equal(("ann", 9, 40), (GET_SAVE_FB_USERID(), GET_SAVE_PLAY_RECIPEMAKE(), GET_SAVE_PLAY_KELUCOIN()));

        _ = new BackupServer(Server);
        Server.Requests.Clear();
        // A new change gives ann something to send, so that her post can be seen to come before
        // bob's download.
        SET_SAVE_PLAY_RECIPEMAKE(10);
        Run(static driver => driver.Run_Login());
        Assert.Equal(["ann", "bob"], Server.Requests.Select(static request => (string?)BackupServer.BodyOf(request)["userID"]));
        // The new server knows nothing of bob, so his save begins at zero and ann's 10 and 40 must
        // be gone.
        Assert.Equal(("bob", 0, 0), (GET_SAVE_FB_USERID(), GET_SAVE_PLAY_RECIPEMAKE(), GET_SAVE_PLAY_KELUCOIN()));
        // The rank was set while ann was the user and stays through the change.
        Assert.Equal(MG_RANK_DEF.HARD, GET_SAVE_MGRANK());
    }

    [Fact]
    public void AnotherUserWithoutABackupBeginsAnewAndIsLoggedInAtTheNextStart()
    {
        _ = new BackupServer(Server);
        SendNewPlayer();
        SET_SAVE_PLAY_RECIPEMAKE(9);
        LogIn("bob");
        Server.Serve(BackupServer.Path, async stream =>
        {
            // Here the empty reply is complete, with a length of 0, unlike the broken one in the
            // test above. It means that bob has no backup, so the login succeeds.
            string reply = BackupServer.BodyOf(Server.Requests.Last()).ContainsKey("mode") ? "" : qzServerBackup.MERGE_OK;
            await stream.WriteAsync((byte[])[.. LoopbackServer.Head(length: reply.Length), .. Encoding.ASCII.GetBytes(reply)]);
        });
        Run(static driver => driver.Run_Login());
        Assert.Equal(("bob", 0, true), (GET_SAVE_FB_USERID(), GET_SAVE_PLAY_RECIPEMAKE(), GET_SAVE_FB_LOGIN_EXPRESS()));
    }

    [Fact]
    public void APictureIsPutOnTheServerAndTakenOff()
    {
        var buffer = qzServerBackup.GetFileServerData();
        // The first folder of the path also chooses the script: jx00 leads to /jx00/fup.php and
        // /jx00/fdel.php.
        qzServerBackup.SendPNG("PIXELS"u8.ToArray(), "jx00/FBSS/SS_1.jpg", buffer, null);
        LoopbackServer.StepUntil(() => !qzServerBackup.IsRun(buffer));
        qzServerBackup.DeletePNG("jx00/FBSS/SS_1.jpg", buffer, null);
        LoopbackServer.StepUntil(() => !qzServerBackup.IsRun(buffer));

        var (upload, delete) = (Server.Requests.First(), Server.Requests.Last());
        Assert.Equal(("/jx00/fup.php", "/jx00/fdel.php"), (upload.Path, delete.Path));
        Assert.Equal("path=jx00%2FFBSS%2FSS_1.jpg", delete.Body);
        // (?s) lets the dot cross line breaks. The file part must come before the path field, and
        // the quotes around the file name may be missing.
        Assert.Matches("(?s)name=path; filename=\"?jx00/FBSS/SS_1.jpg.*PIXELS.*name=path\r\n\r\njx00/FBSS/SS_1.jpg", upload.Body);
    }

    static string Everything() => qzServerRawData.MakeSendData();

    static void LogIn(string user) => qzFB.Instance.UserID = user;

    /// <summary>
    /// Needed after each Restart: it connects to the test server, sets up the save, and loads first
    /// the save and then the backup copy from the current folder.
    /// </summary>
    void Start()
    {
        Connect();
        InitKeluSAVEdata();
        _MenuSystem.SET_MM_MODE_HAPPY_FARM();
        firstCardLoad();
        firstCardLoad_Bk();
    }

    /// <summary>Lets the server know all that a new player has, by having it differ from an empty backup copy.</summary>
    void SendNewPlayer()
    {
        // The copy is emptied so that everything a new player has differs from it and is sent.
        using (qzSaveData.UseBackup())
        {
            qzSaveData.reMakeKeluSAVEdata();
            qzSaveData.reMakeKeluSAVEdata_Restaurant();
            qzSaveData.reMakeKeluSAVEdata_HappyFarm();
        }

        SET_SAVE_FB_USERID("ann");
        Run(static driver => driver.Run_SendData());
        // Gives the copy back the restaurant and farm values that the emptying took out. It stays
        // selected until the method returns.
        using var backup = qzSaveData.UseBackup();
        keluGameInfo.setKeluDefData_Restaurant();
        keluGameInfo.setKeluDefData_HappyFarm();
    }

    keluSaveServer Sync() => Run(static driver => driver.Run_SendAndDownload());

    /// <summary>
    /// Starts a driver and steps the game until it has finished. The outcome must match in both
    /// directions: an error that was not expected fails the test, and so does an expected one that
    /// stays away.
    /// </summary>
    keluSaveServer Run(Action<keluSaveServer> start, bool fails = false)
    {
        var driver = keluSaveServer.Entry(null);
        start(driver);
        bool failed = false;
        LoopbackServer.StepUntil(() =>
        {
            // Errors are gathered at each step, so one that shows only for a moment is not missed.
            failed |= driver.IsError();
            return driver.IsRunEnd();
        });
        Assert.Equal(fails, failed);
        return driver;
    }

    List<string> RecordsOf(keluSaveServer? driver)
    {
        var data = BackupServer.BodyOf(Server.Requests.Last())["data"]!.AsArray();
        var records = data.Select(static record => (string)record!).ToList();
        // The driver's own count of what it sent must agree with what reached the server.
        if (driver != null) Assert.Equal(records.Count, driver.GetSendDataCnt());
        return records;
    }
}
