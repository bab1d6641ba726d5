/*
 * Registers the scene and the wine tools; Build creates the game before the caption, which reads
 * its advice through a lambda and treats Further as a warning.
 */
namespace Kelu.MiniGames.MG142;

/// <summary>The neck of a bottle from close by.</summary>
sealed class MG142_Scene : IContent
{
    public const string Name = "MG142_WineOpener";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        WineTools.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 21.5f, 0), pitch: 20, distance: 62);
        var game = stage.Add(new MG142_WineOpener());
        Caption<Tip>.Build(stage.Root2D, game: 142, () => game.Advice, warnings: [Tip.Further]);
    }
}
