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

    [Fact]
    public void TheServersVersionFileConfiguresTheRun()
    {
        string picture = Server.Serve("news.png", Texture.White.Encode(PictureFormat.Png));
        Server.Serve(VersionFile, AssetFiles.ReadText(VersionFile)!
            .Replace("\"Info_Android\": []", $"\"Info_Android\": [\"NOTOUCH\", \"{picture}\"]"));

        Launch.Open();
        LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        Hand.WaitUntil(keluJSON.IsLoadInfo_Start);
        LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        Hand.WaitUntil(HasLeftBoot);

        Assert.Equal(QZ_FILEIO_SERVER_STATE.SUCCESS, keluJSON.IsLoad_InfoStat());
        Assert.False(_MenuSystem.CHK_MM_JSON_LOAD_OVER());
    }

    [Fact]
    public void ASilentServerOnlyDelaysTheTitle()
    {
        Server.Stall(VersionFile);
        Launch.Open();
        Hand.WaitUntil(HasLeftBoot, seconds: 70);

        Assert.False(keluJSON.IsJSON_Init());
        Assert.True(_MenuSystem.CHK_MM_JSON_LOAD_OVER());
    }
}
