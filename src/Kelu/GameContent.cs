using System.Reflection;

namespace Kelu;

/// <summary>The assemblies that the game consists of, and all that they register.</summary>
public static class GameContent
{
    static readonly Lazy<Catalogue> s_catalogue = new(NewCatalogue);

    /// <summary>
    /// The assemblies whose static state belongs to one run. The art kit only keeps caches, which runs may share.
    /// </summary>
    public static Assembly[] Rules { get; } = [Assembly.Load("Kelu.Game"), Assembly.Load("Kelu.MiniGames")];

    public static Catalogue Catalogue => s_catalogue.Value;

    /// <summary>One for each mini-game.</summary>
    public static IReadOnlyList<Game.MiniGamePlayer> Players => field ??= [.. Game.MiniGamePlayer.AllIn(Rules)];

    /// <summary>A fresh player of the game with this scene.</summary>
    public static Game.MiniGamePlayer? PlayerOf(string? scene) =>
        Game.MiniGamePlayer.AllIn(Rules).FirstOrDefault(player => player.Scene == scene);

    public static Catalogue NewCatalogue() => Catalogue.Of([Assembly.Load("Kelu.Art"), .. Rules]);
}
