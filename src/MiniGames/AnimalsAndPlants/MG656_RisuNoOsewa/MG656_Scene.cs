/*
 * Registers the icon and the scene, and builds the latter from the painted ground, the entrances,
 * the game and a caption that asks the game for its advice.
 */
namespace Kelu.MiniGames.MG656;

/// <summary>Three old trees in an autumn wood, with doors and houses for squirrels.</summary>
sealed class MG656_Scene : IContent
{
    public const string Name = "MG656_RisuNoOsewa";

    /// <summary>The squirrels sit behind all effects and captions.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 656, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(AutumnWood.Ground);
        // Ten units further back than the game, so the squirrels stand in front of their
        // entrances.
        AutumnWood.AddHoles(stage.Root, Depth + 10);
        var game = stage.Add(new MG656_RisuNoOsewa());
        // X and y stay 0, since squirrels and entrances both take their places from
        // SquirrelHole.PlaceOf.
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 656, () => game.Advice, warnings: [Tip.TooSlow, Tip.MissedIt], y: Caption.Lowest);
    }

    static void Icon(Painter p)
    {
        p.At(-5, -4, () => Squirrel.PaintHead(p, Squirrel.Russet), scale: 0.72f);
        p.At(-5, -4, () => p.Fill(Figure.Circle(4.5f).At(-14, 7) + Figure.Circle(4.5f).At(14, 7), Palette.Lash));
        p.At(25, -24, () => Squirrel.PaintAcorn(p), turn: -14, scale: 0.85f);
    }
}
