/*
 * Filters the known games and menus by the words in an environment variable.
 */
namespace Kelu.Benchmarks;

/// <summary>The games and menus that a benchmark visits. <c>KELU_GAMES=MG016,Menu_Title</c> chooses some.</summary>
static class ChosenScenes
{
    /// <summary>
    /// Unset, this is one empty word, which every name contains, so all are chosen.
    /// </summary>
    static readonly string[] Words = (Environment.GetEnvironmentVariable("KELU_GAMES") ?? "").Split(',');

    public static bool AreNamed => Words is not [""];

    public static IEnumerable<string> Games =>
        GameContent.Players.Select(player => player.Scene).Where(IsChosen).Order(StringComparer.Ordinal);

    public static IEnumerable<string> Menus =>
        GameContent.Catalogue.SceneNames.Where(scene => scene.StartsWith("Menu_", StringComparison.Ordinal) && IsChosen(scene));

    /// <summary>
    /// Part of a name is enough: MG01 also chooses MG016.
    /// </summary>
    static bool IsChosen(string scene) => Words.Any(scene.Contains);
}
