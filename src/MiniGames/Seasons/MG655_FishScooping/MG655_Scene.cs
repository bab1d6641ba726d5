/*
 * Registers the game's icon and its scene under Name. Build lays out a flat stage with the tank's
 * ground, sets the game back by Depth, and gives the caption a function with which to ask the game
 * for its current advice.
 */
namespace Kelu.MiniGames.MG655;

/// <summary>A goldfish stall on a summer evening.</summary>
sealed class MG655_Scene : IContent
{
    public const string Name = "MG655_FishScooping";

    /// <summary>The tank is behind all effects and captions.</summary>
    const float Depth = 250;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 655, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(FestivalTank.Ground);
        var game = stage.Add(new MG655_FishScooping());
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 655, () => game.Advice, warnings: [Tip.Torn, Tip.Frightened, Tip.TooSlow],
            y: Caption.Lowest);
    }

    static void Icon(Painter p)
    {
        // The scoop is painted first, so that the fish lies on top of it.
        p.At(6, 8, () =>
        {
            ScoopArt.PaintSheet(p);
            ScoopArt.PaintFrame(p);
        }, turn: 38, scale: 0.34f);
        p.At(4, 9, () => GoldfishArt.Paint(p, FISH_TYPE.RED), turn: 30, scale: 0.78f);
    }
}
