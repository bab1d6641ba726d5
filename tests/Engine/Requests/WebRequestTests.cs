/*
 * Sends web requests to a server on this machine and checks their text, errors, progress and
 * caching. A test registers a reply under a path, passes the address it gets to WebRequest, and
 * waits with Ended until the request is done. Failures show up as an Error on the request, not as
 * exceptions. Restart drops the connection to the server, which some tests use on purpose and
 * others undo with Connect.
 */
using static Kelu.Tests.LoopbackServer;

namespace Kelu.Tests;

public sealed class WebRequestTests : ServerTest
{
    static WebRequest Ended(WebRequest request)
    {
        Await(() => request.IsDone);
        return request;
    }

    [Fact]
    public void FollowsRedirects()
    {
        // The reply begins with a byte order mark, which must not show up in the text.
        var request = Ended(WebRequest.Get(Server.Redirect("old", Server.Serve("new", "\uFEFFsüß"))));
        Assert.Equal(("süß", null, 1), (request.Text, request.Error, request.Progress));
        // Asking a text for a picture or a bundle gives null and doesn't throw.
        Assert.Null(request.Texture);
        Assert.Null(request.Bundle);
    }

    [Fact]
    public void PostsFormsAndFiles()
    {
        string address = Server.Serve("save", "");
        Assert.Equal("", Ended(WebRequest.Post(address, new WebForm().Add("data", "a&b=ü"))).Text);
        Ended(WebRequest.Post(address,
            new WebForm().Add("id", "7").AddFile("shot", "PIXELS"u8.ToArray(), "dish.png", "image/png")));

        // A form without files is sent URL-encoded, so the "&" and "=" inside the value must be
        // escaped, or they would split it.
        Assert.Equal(("POST", "/save", "data=a%26b%3D%C3%BC"), Server.Requests.First());
        // With a file the form goes out in parts, the file before the field, although the field
        // was added first.
        Assert.Matches(@"(?s)image/png.*filename=dish.png.*PIXELS.*name=id\s+7\s", Server.Requests.Last().Body);
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("cut-off")]
    [InlineData("announced-too-large")]
    [InlineData("silently-too-large")]
    [InlineData("no-http")]
    [InlineData("circle")]
    [InlineData("to-a-file")]
    public void AMisbehavingServerGivesAnErrorAndNoData(string path)
    {
        // The head promises 50 bytes and 4 follow. The next reply is refused for its announced
        // length, the one after it announces none and passes the limit of 100 by one byte.
        // "missing" is never registered.
        Server.ServeRaw("cut-off", [.. Head(length: 50), .. "half"u8]);
        Server.ServeRaw("announced-too-large", Head(length: 1L << 40));
        Server.ServeRaw("silently-too-large", [.. Head(), .. new byte[101]]);
        Server.ServeRaw("no-http", "Hello?\r\n\r\n"u8.ToArray());
        Server.Redirect("circle", Server.Root + "circle");
        // A redirect must not lead from the web to a file on this machine, even one that exists.
        Server.Redirect("to-a-file", new Uri(AssetFiles.Find("jx00/keluStore.json")!).AbsoluteUri);

        var request = Ended(WebRequest.Get(Server.Root + path, new() { LargestReply = 100 }));
        Assert.NotEmpty(request.Error!);
        Assert.Null(request.Bytes);
    }

    [Fact]
    public void ASilentServerIsGivenUpOrLeftAtTheEndOfTheRun()
    {
        string address = Server.Stall("silent");
        Assert.NotNull(Ended(WebRequest.Get(address, new() { LongestSilence = TimeSpan.FromMilliseconds(20) })).Error);

        // This request has no short limit of its own; the restart is what has to end it.
        var patient = WebRequest.Get(address);
        Restart();
        Assert.NotNull(Ended(patient).Error);
    }

    [Fact]
    public void AServerThatDripsForEverIsGivenUp()
    {
        using var next = new SemaphoreSlim(0);
        var drip = Server.Trickle("drip", new string('x', 10_000), next);
        // A byte about every millisecond never counts as silence, so the limit on the whole
        // exchange has to end this; all 10,000 bytes would take ten seconds or more.
        var request = WebRequest.Get(drip, new() { LongestExchange = TimeSpan.FromMilliseconds(200) });
        Await(() =>
        {
            next.Release();
            Thread.Sleep(1);
            return request.IsDone;
        });
        Assert.NotNull(request.Error);
    }

    [Fact]
    public void ProgressMovesWithEveryByteOfUnknownLength()
    {
        using var next = new SemaphoreSlim(0);
        var request = WebRequest.Get(Server.Trickle("slow", "soup", next));
        // Three of the four bytes of "soup" go out singly, and each must raise the progress
        // without ending the request.
        for (int sent = 0; sent < 3; sent++)
        {
            // Read before the byte is let go, or the rise could already be over.
            float before = request.Progress;
            next.Release();
            Await(() => request.Progress > before);
            Assert.False(request.IsDone);
        }

        next.Release();
        Assert.Equal("soup", Ended(request).Text);
    }

    [Fact]
    public void WithoutAServerSetNothingLeavesTheMachine()
    {
        Restart();
        Assert.False(qzSnsIF.isNetOn());
        WebRequest[] requests =
            [WebRequest.Get(Server.Serve("page", "x")), WebRequest.Post(qzServerPath_Def.GetScorePath(), new())];
        // These requests are done at once, with nothing awaited, although the server is still
        // running and has the page.
        Assert.All(requests, request => Assert.Equal((true, "No network."), (request.IsDone, request.Error)));
        Assert.Empty(Server.Requests);
    }

    [Fact]
    public void OnlyPackagedFilesCanBeRead()
    {
        // This file exists, so it is refused for its place and not because it is missing.
        string outside = typeof(WebRequest).Assembly.Location;
        string[] refused =
            [outside, "file://" + outside, $"{AssetFiles.Folder}../{Path.GetFileName(outside)}", "ftp://host/a", "\0", ""];
        // Local addresses are answered at once, so neither check waits.
        Assert.All(refused, address => Assert.NotNull(WebRequest.Get(address).Error));
        Assert.Contains("ItemStoreSale", WebRequest.Get($"file://{AssetFiles.Folder}jx00/keluStore.json").Text);
    }

    [Fact]
    public void RootsComeFromTheDataFolder()
    {
        // "ranking" has its own root and keeps its "/v2/" path, the other services fall back to
        // "all", and the file address for "time" is turned down with a log entry.
        File.WriteAllText(Path.Combine(TemporaryFolder, Servers.FileName),
            """{ "all": "https://a.example", "ranking": "https://r.example/v2/", "time": "file:///etc" }""");
        Restart(settings => settings with { DataFolder = TemporaryFolder });

        Assert.True(qzSnsIF.isNetOn());
        Assert.Equal("https://r.example/v2/jx00/ranking_118/ranking.php", qzServerPath_Def.GetRankingPath());
        Assert.Equal("https://a.example/jx00/ranking/clearScore.php", qzServerPath_Def.GetScoreClearPath());
        Assert.Equal("https://a.example/FB/merge.php", qzServerPath_Def.GetFacebookBackupPath());
        Assert.Equal(AssetFiles.Folder + "jx00/android/0019/_Recipe/", qzServerPath_Def.GetServerPath_AssetBundle_Recipe());
        AssertLogged("no web address");
    }

    [Fact]
    public void OnlyWholeBundlesAreCachedAndOnlyForTheirVersion()
    {
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Connect();
        string address = Server.Serve("pie", "<html>Log in first</html>");
        // A login page in place of a bundle gives none and must not be cached, or the next request
        // would find it.
        Assert.Null(Ended(WebRequest.GetCachedBundle(address, 1)).Bundle);

        Server.Serve("pie", """{ "bundle": 1 }""");
        // The page above was request 1. Version 1 is fetched as request 2, then comes from the
        // cache, and version 2 needs request 3.
        Assert.Equal([2, 2, 3], new[] { 1, 1, 2 }.Select(RequestsAfterFetching));

        // A cached file cut short must be noticed and fetched anew, which makes request 4.
        foreach (string file in Directory.GetFiles(Path.Combine(TemporaryFolder, "bundles"))) File.WriteAllText(file, "{ \"bun");
        Assert.Equal(4, RequestsAfterFetching(1));

        int RequestsAfterFetching(int version)
        {
            Assert.NotNull(Ended(WebRequest.GetCachedBundle(address, version)).Bundle);
            return Server.Requests.Count;
        }
    }
}
