/*
 * Registers the game's icon and its scene, whose builder puts together the meadow, the game with
 * its mice and coin templates, and a caption that shows what the game advises.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG657;

/// <summary>A picnic of mice: dishes of chocolate coins on a blanket in the grass.</summary>
sealed class MG657_Scene : IContent
{
    public const string Name = "MG657_SmallNumTouch";

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 657, CoinArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Meadow.Ground);
        // Mice and templates are handed over as the game is made, since its Load already writes
        // further effects into p_oPrefab.
        var game = stage.Add(new MG657_SmallNumTouch
        {
            Mice = Mice.Build(stage.Root),
            p_oPrefab = new(
                SceneObject.Template(CoinArt.Dish), CoinArt.Places, SceneObject.Template(CoinArt.Coin),
                SceneObject.Template(CoinArt.EatenCoin), eff_PT_Common.LoadCustomEffect(pPT_foodChange_00)),
        });
        Caption<Tip>.Build(stage.Root2D, game: 657, () => game.Advice, warnings: [Tip.ThereIsSmaller]);
    }
}
