/*
 * Runs the boot against a local server and checks what the game has taken from it by the time the
 * boot scene is left. One test serves changed version and store files, the other never gets an
 * answer. The constructor makes sure that there is a title scene to go to and points the "assets"
 * address at the local server before Launch.Open.
 */
using System.Text.Json.Nodes;

namespace Kelu.Tests;

public sealed class BootWithServerTests : ServerTest
{
    const string VersionFile = "jx00/keluVersion.json";

    public BootWithServerTests()
    {
        string title = _MenuSystem.SceneOf(MENUCHOICE_MODE.TITLE);
        if (!Scenes.Exists(title)) RestartWith(catalogue => catalogue.Scene(title, () => { }));
        Servers.Current.Set("assets", Server.Root);
    }

    static bool HasLeftBoot() => Scenes.Current != BootScene.Name;

    [Theory]
    [InlineData("OFF", true)]
    [InlineData("ON", false)]
    public void TheServersFilesConfigureTheRun(string skipStore, bool sale)
    {
        var version = JsonNode.Parse(AssetFiles.ReadText(VersionFile)!)!;
        version["Info_Android"] = new JsonArray("NOTOUCH", Server.Serve("news.png", Texture.White.Encode(PictureFormat.Png)));
        // The store file offers a sale in both cases; with "ON" here it must have no effect.
        version["SkipJson_Store"]![2] = skipStore;
        Server.Serve(VersionFile, version.ToJsonString());
        Server.Serve("jx00/keluStore.json", """{ "ItemStoreSale_Google": [20] }""");

        Launch.Open();
        Hand.WaitUntil(() =>
        {
            // The server has to be stepped while a request is pending, or the boot would wait for
            // an answer that never comes.
            if (!qzFileIO_Server.IsFileIOServer_End()) LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
            return HasLeftBoot();
        });

        Assert.Equal(QZ_FILEIO_SERVER_STATE.SUCCESS, keluJSON.IsLoad_InfoStat());
        Assert.False(_MenuSystem.CHK_MM_JSON_LOAD_OVER());
        Assert.Equal(sale, keluJSON.IsItemStoreSale());
    }

    [Fact]
    public void ASilentServerOnlyDelaysTheTitle()
    {
        Server.Stall(VersionFile);
        Launch.Open();
        Hand.WaitUntil(HasLeftBoot, seconds: 14);

        Assert.False(keluJSON.IsJSON_Init());
        Assert.True(_MenuSystem.CHK_MM_JSON_LOAD_OVER());
    }
}
