/*
 * Covers loading from the game's own catalogue, at once and in the background, as well as the
 * table of bundled mini games and the developers' data folder. The constructor restarts the game
 * with one template, one sprite and one scene, which the loading tests ask for by path. Request
 * lists end at an empty entry, and results land in the array the caller passes in.
 */
namespace Kelu.Tests;

public sealed class LocalLoadingTests : GameTest
{
    public LocalLoadingTests() => RestartWith(catalogue =>
    {
        catalogue.Template("Test/Pan", () => new("Pan"));
        catalogue.Asset("Test/Icon", () => Sprite.White);
        catalogue.Scene("Test_Next", () => { });
    });

    [Fact]
    public void LoadsUpToTheMarkerAndOnlyTheKindAskedFor()
    {
        var untouched = new SceneObject("Untouched");
        SceneObject?[] objects = [untouched, untouched, untouched, untouched];
        // The missing asset overwrites its slot with null and loading goes on. The empty third
        // entry ends the list, so the last two slots keep what they held, although a valid request
        // follows.
        qzFileIO.LoadObject([new("Test/Pan"), new("Test/Missing"), new(), new("Test/Pan")], objects);
        Assert.Equal(["Pan", null, "Untouched", "Untouched"], objects.Select(loaded => loaded?.Name));
        Assert.Null(qzFileIO.LoadObjectOne_Sprite(new("Test/Pan")));
    }

    [Fact]
    public void ASceneWaitsUntilItIsLetIn()
    {
        var load = qzFileIO.LoadLevelAsync("Test_Next");
        Assert.False(qzFileIO.IsLoadLevelAsync_End(load));
        Hand.Frames(10);
        // The load reports its end while the old scene is still current; the change waits for
        // SetLoadLevelAsync_Change.
        Assert.True(qzFileIO.IsLoadLevelAsync_End(load));
        Assert.False(qzFileIO.IsLoadLevelAsync_ChangeEnd(load));

        qzFileIO.SetLoadLevelAsync_Change(load);
        Hand.WaitUntil(() => qzFileIO.IsLoadLevelAsync_ChangeEnd(load));
        Assert.Equal("Test_Next", Scenes.Current);
    }

    [Fact]
    public void TheBackgroundLoaderIsBusyUntilEveryBatchHasArrived()
    {
        var objects = new object?[3];
        var sprites = new Sprite?[1];
        qzFileIO_ASync.LoadObject([new("Test/Icon"), new("Test/Missing"), new("Test/Pan"), new()], objects);
        qzFileIO_ASync.LoadObject_Sprite([new("Test/Icon")], sprites);
        qzFileIO_ASync.LoadObject([new()], []);

        Hand.WaitUntil(() => sprites[0] is not null);
        Assert.Null(objects[2]);
        // Despite its name, IsFileIOASync_End answers true while batches are outstanding, hence
        // the negation. The sprite asked for as a plain object comes back as null, like the
        // missing path.
        Hand.WaitUntil(() => !qzFileIO_ASync.IsFileIOASync_End());
        Assert.Equal([null, null, Resources.Template("Test/Pan")], objects);
        Assert.Empty(Scenes.Roots);
    }

    [Fact]
    public void EveryListedBundleBelongsToAMiniGame()
    {
        var scenes = Enum.GetValues<GAME_NO_DEF>().Where(game => game is > 0 and < GAME_NO_DEF.MAX)
            .Select(game => keluGameFunc.GetGameFuncTbl(game)!.m_strGameLevel.ToLowerInvariant());
        // The last row is left out, and the set merges repeated names, so 136 counts distinct
        // bundles.
        var listed = qzFileIO_ServerTbl.GetFileServerTbl()[..^1].Select(row => row.m_strFileName).ToHashSet();
        Assert.Equal(136, listed.Count);
        Assert.Empty(listed.Except(scenes));
    }

    [Theory]
    [InlineData("Some/Folder/MG042_CutSinew", true)]
    [InlineData("RResult_086", true)]
    [InlineData("mdl_Eawase_05", true)]
    [InlineData("RResult_003", false)]
    [InlineData("RestAsset_000", false)]
    [InlineData("", false)]
    public void KnowsWhatComesAsABundle(string name, bool listed) =>
        Assert.Equal(listed, qzFileIO_ServerTbl.Is_UseAssetBundle(name));

    [Fact]
    public void DevelopersFilesStayInTheDataFolder()
    {
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        qzFileIO_HIO.SaveLog("one\ntwo");
        // The \1 demands that both lines of one entry carry the same prefix before the tab.
        Assert.Matches(@"^(.+)\tone\n\1\ttwo\r?\n$", qzFileIO_HIO.Load("Log_arcade.txt"));
        Assert.Throws<UnauthorizedAccessException>(() => qzFileIO_HIO.Save("../escaped.txt", "x"));
        Assert.Equal("", qzFileIO_HIO.Load("missing.txt"));
        AssertLogged("missing.txt");
    }
}
