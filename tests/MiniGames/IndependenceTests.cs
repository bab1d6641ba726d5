using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Kelu.Tests;

/// <summary>What several mini-games need belongs in the game's shared folders.</summary>
public partial class IndependenceTests
{
    [Fact]
    public void NoMiniGameRefersToAnother()
    {
        var sources = Directory.GetFiles(MiniGamesFolder(), "*.cs", SearchOption.AllDirectories)
            .Select(file => (File: file, Code: File.ReadAllText(file)))
            .Select(source => (source.File, source.Code, Game: OwnNamespace().Match(source.Code).Groups[1].Value))
            .ToList();
        var games = sources.Select(source => source.Game).ToHashSet();

        var trespasses =
            from source in sources
            from other in Qualifier().Matches(source.Code).Select(match => match.Groups[1].Value)
            where other != source.Game && games.Contains(other)
            select $"{Path.GetFileName(source.File)} refers to {other}";

        Assert.Contains("Sample", games);
        Assert.Empty(trespasses);
    }

    static string MiniGamesFolder([CallerFilePath] string thisFile = "") => Path.GetFullPath("../../../src/MiniGames", thisFile);

    [GeneratedRegex(@"namespace Kelu\.MiniGames\.(\w+)")]
    private static partial Regex OwnNamespace();

    /// <summary>A namespace is reached by its full name, or from a neighbour by its last part.</summary>
    [GeneratedRegex(@"(?:MiniGames\.|(?<![\w.])(?=\w+\.[\w_]))(\w+)")]
    private static partial Regex Qualifier();
}
