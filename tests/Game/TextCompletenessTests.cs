namespace Kelu.Tests;

/// <summary>Everything that the tables can ask for has its words and its picture.</summary>
public class TextCompletenessTests : GameTest
{
    public TextCompletenessTests() => Launch.StartServices();

    [Fact]
    public void NoLineIsLeftUnwritten() => Assert.DoesNotContain(
        Directory.GetFiles(Path.Combine(AssetFiles.Folder, "Languages"), "*.txt", SearchOption.AllDirectories)
            // In the policy a condition stands before a line.
            .Where(static file => !Path.GetFileName(file).StartsWith("policy")).SelectMany(File.ReadLines),
        line => line.StartsWith('['));

    [Fact]
    public void EveryGameHasANameAndAnIcon() => Assert.All(
        Enum.GetValues<GAME_NO_DEF>().Where(game => game is > GAME_NO_DEF.NONE and < GAME_NO_DEF.MAX),
        game =>
        {
            Assert.NotNull(qzTextManager.GetTextMgNameTest(keluGameInfo.MG_GET_GAMENUM_TRUE(game), 0));
            Assert.NotNull(keluFunc_Menu.ReadKelu_MGIcon(game));
        });
}
