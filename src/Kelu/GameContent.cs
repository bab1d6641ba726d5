using System.Reflection;

namespace Kelu;

/// <summary>The assemblies that the game consists of, and all that they register.</summary>
public static class GameContent
{
    /// <summary>
    /// The assemblies whose static state belongs to one run. The art kit only keeps caches, which runs may share.
    /// </summary>
    public static Assembly[] Rules { get; } = [Assembly.Load("Kelu.Game"), Assembly.Load("Kelu.MiniGames")];

    public static Catalogue Catalogue => field ??= NewCatalogue();

    public static Catalogue NewCatalogue() => Catalogue.Of([Assembly.Load("Kelu.Art"), .. Rules]);
}
