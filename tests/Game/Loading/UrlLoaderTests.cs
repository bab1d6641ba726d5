/*
 * Exercises the two loaders that fetch batches of files by address, the current one and the old
 * one, against packaged files and a loopback server. Start and StartOld launch a batch and return
 * its result array, which also serves as the handle for asking about, excusing or cancelling that
 * batch. Ended steps the game until both loaders are idle, and States reads the outcome. Each
 * loader keeps a static count of running batches, so several tests check that failures,
 * cancellation and destruction leave that count right.
 */
using static Kelu.Game.QZ_FILEIO_SERVER_STATE;
using static Kelu.Tests.LoopbackServer;
using Kind = Kelu.Game.QZ_FILEIO_SERVER_TYPE;

namespace Kelu.Tests;

public sealed class UrlLoaderTests : ServerTest
{
    static QZ_FILE_SERVER_PARA Packaged => new(qzServerPath_Def.SERVER_COMMON_JSON + "keluStore.json", Kind.JSON);

    /// <summary>
    /// Appends the empty request that ends the list and makes the results one longer to match it.
    /// The assertion means a batch that fails at once can't be started through here.
    /// </summary>
    static QZ_FILE_SERVER_DATA[] Start(params QZ_FILE_SERVER_PARA[] requests)
    {
        var results = new QZ_FILE_SERVER_DATA[requests.Length + 1];
        Assert.Equal(LOAD, qzFileIO_Server.LoadServer([.. requests, new()], results));
        return results;
    }

    static QZ_FILE_SERVER_DATA[] StartOld(params QZ_FILE_SERVER_PARA[] requests)
    {
        var results = new QZ_FILE_SERVER_DATA[requests.Length + 1];
        Assert.Equal(LOAD, qzFileIO_Server_Old.LoadServer([.. requests, new()], results));
        return results;
    }

    /// <summary>
    /// Waits for the batches of both loaders, not just for this one, so a stalled request elsewhere
    /// holds it up as well. The results are passed through so that a Start call can be wrapped
    /// directly.
    /// </summary>
    static QZ_FILE_SERVER_DATA[] Ended(QZ_FILE_SERVER_DATA[] results)
    {
        StepUntil(() => qzFileIO_Server.IsFileIOServer_End() && qzFileIO_Server_Old.IsFileIOServer_End());
        return results;
    }

    /// <summary>
    /// The last slot belongs to the end marker and has no state worth comparing.
    /// </summary>
    static IEnumerable<QZ_FILEIO_SERVER_STATE> States(QZ_FILE_SERVER_DATA[] results) =>
        results[..^1].Select(result => result.m_eLoadState);

    /// <summary>
    /// The server gives no answer to this request, so it stays in LOAD until a time limit, a
    /// cancellation or a failure in its batch ends it.
    /// </summary>
    QZ_FILE_SERVER_PARA Stalled => new(Server.Stall("silent"), Kind.TEXT);

    [Fact]
    public void APackagedFileArrivesOnTheSixthUpdate()
    {
        var results = Start(Packaged);
        Hand.Frames(5);
        Assert.Equal(LOAD, qzFileIO_Server.IsFileIOServer_End(results));
        // Five updates leave the batch loading and the sixth completes it. The loader's own object
        // is gone by then, as the empty scene shows.
        Hand.Frames();
        Assert.Equal(SUCCESS, qzFileIO_Server.IsFileIOServer_End(results));
        Assert.True(results[0].m_clsJSONObject!.HasMembers);
        Assert.True(qzFileIO_Server.IsFileIOServer_End());
        Assert.Empty(Scenes.Roots);
    }

    [Fact]
    public void FetchesEveryKindOverHttp()
    {
        // The third request carries a form instead of a kind, and its reply arrives as text.
        var results = Ended(Start(
            new(Server.Serve("a", """{ "n": [4] }"""), Kind.JSON),
            new(Server.Serve("b", new Texture("Dish", 3, 2).Encode(PictureFormat.Png)), Kind.TEXTURE),
            new(Server.Serve("c", "thanks"), new WebForm().Add("id", "1"))));

        Assert.Equal([SUCCESS, SUCCESS, SUCCESS], States(results));
        Assert.Equal(4, results[0].m_clsJSONObject!["n"]!.Items.Single().Number);
        Assert.Equal(new Vector2(3, 2), results[1].m_texData!.Size);
        Assert.Equal("thanks", results[2].m_strText);
    }

    [Theory]
    [InlineData(Kind.JSON)]
    [InlineData(Kind.TEXT)]
    [InlineData(Kind.TEXTURE)]
    [InlineData(Kind.ASSETBUNDLE)]
    public void TheWrongTypeFailsTheWholeBatch(Kind kind)
    {
        // The bytes are served under a second name too, because a bundle is requested with this
        // ending. They are not valid UTF-8, which is what makes them wrong even for the text kind.
        Server.Serve("junk.engix3d", [0xFF, 0xFE, 0x80]);
        var results = Ended(Start(Stalled, new(Server.Serve("junk", [0xFF, 0xFE, 0x80]), kind)));
        Assert.Equal([ERROR, ERROR], States(results));
        // Slot 0 is the stalled request. It failed because its neighbour did, so its reason is
        // NONE and not TIMEOUT.
        Assert.Equal(qzFileIO_Server.SERVER_STATE_ERROR.NONE, qzFileIO_Server.GetServerStateError(results, 0));
    }

    /// <summary>
    /// A negative time asks for the default limit of ten seconds; 5 is taken as given.
    /// </summary>
    [Theory]
    [InlineData(-1, 10)]
    [InlineData(5, 5)]
    public void AStalledRequestTimesOutUnlessExcused(float asked, float limit)
    {
        var results = new QZ_FILE_SERVER_DATA[2];
        qzFileIO_Server.LoadServer_TimeOut([Stalled, new()], results, null, asked);
        var excused = Start(Stalled);
        // The exemption belongs to this one batch, so the other still times out beside it.
        qzFileIO_Server.SetFileIOServer_SkipTimeOut(excused);

        Hand.Wait(limit - 0.1f);
        Assert.Equal(LOAD, qzFileIO_Server.IsFileIOServer_End(results));
        // The two checks lie just either side of the limit: with 5 seconds, at 4.9 and at 5.2.
        Hand.Wait(0.3f);
        Assert.Equal(ERROR, qzFileIO_Server.IsFileIOServer_End(results));
        Assert.Equal(qzFileIO_Server.SERVER_STATE_ERROR.TIMEOUT, qzFileIO_Server.GetServerStateError(results, 0));
        Assert.Equal(limit, qzFileIO_Server.GetLoadTime(results, 0), 0.1);

        Hand.Wait(40);
        Assert.Equal(LOAD, qzFileIO_Server.IsFileIOServer_End(excused));
        // An excused batch has no limit left to end it, so it has to be cancelled before Ended can
        // return.
        qzFileIO_Server.CancelFileIOServer(excused);
        Assert.Equal([ERROR], States(Ended(excused)));
    }

    [Fact]
    public void CancellingAllLastsUntilNoBatchRuns()
    {
        // With nothing running, the cancellation has no lasting effect and the next batch
        // succeeds.
        qzFileIO_Server.CancelFileIOServer();
        Assert.Equal([SUCCESS], States(Ended(Start(Packaged))));

        var running = Start(Stalled);
        qzFileIO_Server.CancelFileIOServer();
        // The stalled batch is still counted when this one starts, so the cancellation is still in
        // force and takes the newcomer with it. Once both have ended the count is zero, and the
        // batch after them loads normally.
        Assert.Equal([ERROR], States(Ended(Start(Packaged))));
        Assert.Equal([ERROR], States(running));
        Assert.Equal([SUCCESS], States(Ended(Start(Packaged))));
    }

    [Fact]
    public void AnEmptyBatchLeavesTheCountOfOthersAlone()
    {
        Start(Stalled);
        StartOld(Stalled);
        // A list with nothing but the end marker starts no batch and returns NONE. If it changed
        // the count, the stalled batches would no longer be reported as running.
        Assert.Equal(NONE, qzFileIO_Server.LoadServer([new()], []));
        Assert.Equal(NONE, qzFileIO_Server_Old.LoadServer([new()], []));
        Hand.Frames(5);
        Assert.False(qzFileIO_Server.IsFileIOServer_End());
        Assert.False(qzFileIO_Server_Old.IsFileIOServer_End());
    }

    [Fact]
    public void DestroyedLoadersGiveTheirCountBackAndFailTheirResults()
    {
        var owner = new SceneObject("Owner") { Active = false };
        var parented = new QZ_FILE_SERVER_DATA[2];
        // This loader hangs under an inactive owner, so the test also covers giving the count back
        // from an object that is not active.
        qzFileIO_Server.LoadServer([Stalled, new()], parented, owner);
        var old = StartOld(Stalled, Packaged);
        Hand.Frames(3);
        // Started after the frames have run, so that the background load is still outstanding when
        // the objects are destroyed.
        qzFileIO_ASync.LoadObject([new(qzFileIO_Server.TemplatePath)], new object[1]);

        // The copy is needed because destroying a root changes the collection being walked.
        foreach (var root in Scenes.Roots.ToArray()) root.DestroyAtOnce();

        Assert.True(qzFileIO_Server.IsFileIOServer_End() && qzFileIO_Server_Old.IsFileIOServer_End());
        Assert.False(qzFileIO_ASync.IsFileIOASync_End());
        Assert.Equal((ERROR, ERROR), (qzFileIO_Server.IsFileIOServer_End(parented), qzFileIO_Server_Old.IsFileIOServer_End(old)));
    }

    [Fact]
    public void PackagedBundlesHoldTheTemplateOrSceneOfTheirName()
    {
        RestartWith(catalogue =>
        {
            catalogue.Template("Somewhere/RResult_999", () => new("Pie"));
            catalogue.Scene("MG999_Bake", () => { });
        });
        qzFileIO_Server.InitFileIOServer();
        string pie = qzServerPath_Def.GetServerPath_AssetBundle_Recipe() + "rresult_999";

        // A bundle is matched by the last part of its name without regard to case, so rresult_999
        // finds Somewhere/RResult_999. The asset name may be left out. A scene bundle succeeds
        // with no object, hence the null at the end.
        var results = Ended(Start(
            new(pie, "RResult_999", Kind.ASSETBUNDLE), new(pie, Kind.ASSETBUNDLE), new("rresult_999", Kind.ASSETBUNDLE_STREAM),
            new("MG999_Bake", "MG999_Bake", Kind.ASSETBUNDLE_MG)));
        Assert.Equal(SUCCESS, qzFileIO_Server.IsFileIOServer_End(results));
        Assert.Equal(["Pie", "Pie", "Pie", null], results[..^1].Select(result => result.m_objAssetBundle_One?.Name));

        // A template name that differs from the bundle's, an unknown scene and a path that climbs
        // out of its folder. They run in separate batches, so that no failure is inherited from a
        // neighbour.
        QZ_FILE_SERVER_PARA[] wrong =
            [new(pie, "Cake", Kind.ASSETBUNDLE), new("MG998_Nothing", Kind.ASSETBUNDLE_MG),
                new("../rresult_999", Kind.ASSETBUNDLE_STREAM)];
        Assert.All(wrong, request => Assert.Equal([ERROR], States(Ended(Start(request)))));
    }

    [Fact]
    public void BundlesComeFromTheAssetServerWhenOneIsSet()
    {
        Servers.Current.Set("assets", Server.Root);
        // The name is asked for in lower case. "main" picks the template for a request that names
        // none; the second entry is listed but not in the catalogue, which fails just the request
        // that asks for it.
        Server.Serve("jx00/android/0019/mg042_cutsinew.engix3d",
            $$"""{ "bundle": 1, "main": "prefab_fileioasync", "templates": ["{{qzFileIO_ASync.TemplatePath}}", "No/Such"] }""");

        Assert.NotNull(Ended(Start(new QZ_FILE_SERVER_PARA("MG042_CutSinew", Kind.ASSETBUNDLE_MG)))[0].m_objAssetBundle_One);
        Assert.Equal([ERROR], States(Ended(Start(new QZ_FILE_SERVER_PARA("MG042_CutSinew", "Such", Kind.ASSETBUNDLE_MG)))));
    }

    [Fact]
    public void TheOldLoaderGoesInTurnAndStopsAtTheFirstFailure()
    {
        var results = Ended(StartOld(
            new(Server.Serve("first", "1"), Kind.TEXT),
                new(Server.Root + "missing", Kind.TEXT), new(Server.Serve("third", "3"), Kind.TEXT)));

        // The third file is not requested after the failure and keeps LOAD, so the state of the
        // batch has to come from IsFileIOServer_End and not from its last result.
        Assert.Equal([SUCCESS, ERROR, LOAD], States(results));
        Assert.Equal(ERROR, qzFileIO_Server_Old.IsFileIOServer_End(results));
        Assert.Equal(["/first", "/missing"], Server.Requests.Select(request => request.Path));
        AssertLogged("404");
        Assert.Equal([SUCCESS, SUCCESS], States(Ended(StartOld(Packaged, Packaged))));
    }

    [Fact]
    public void TheOldLoaderTimesOutAfterAMinute()
    {
        var results = StartOld(Stalled);
        // The waits add up to 60.1 seconds, just past the limit of a minute.
        Hand.Wait(59.9f);
        Assert.Equal([LOAD], States(results));
        Hand.Wait(0.2f);
        Assert.Equal([ERROR], States(results));
        AssertLogged("タイムアウト");
    }

    [Fact]
    public void AnOldBatchThatSharesAFailureDoesNotLoadForEver()
    {
        var bystander = StartOld(Packaged, Packaged);
        // This address fails, and the old loader shares the failure with the batch running beside
        // it. The bystander must then end as an error and not stay in LOAD.
        StartOld(new QZ_FILE_SERVER_PARA("nowhere", Kind.TEXT));
        Assert.Equal(ERROR, qzFileIO_Server_Old.IsFileIOServer_End(Ended(bystander)));
        Tolerate("LoadServerOld");
    }
}
