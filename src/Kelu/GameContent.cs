using System.Reflection;

namespace Kelu;

/// <summary>The assemblies that the game consists of, and all that they register.</summary>
public static class GameContent
{
    /// <summary>The scene with which the game starts.</summary>
    public const string FirstScene = "qzFirstScene";

    /// <summary>The assemblies whose static state belongs to one run. The art kit only keeps caches, which runs may share.</summary>
    public static Assembly[] Rules { get; } = [Assembly.Load("Kelu.Game"), Assembly.Load("Kelu.MiniGames")];

    public static Catalogue Catalogue => field ??= NewCatalogue();

    public static Catalogue NewCatalogue() => Catalogue.Of([Assembly.Load("Kelu.Art"), .. Rules]);

    /// <summary>Begins the current run in a scene.</summary>
    public static void Open(string scene) => Scenes.Open(scene);
}
