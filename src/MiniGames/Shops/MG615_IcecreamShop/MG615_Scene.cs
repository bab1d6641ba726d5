/*
 * Registers the art and the scene, and puts the scene together when it is asked for. The parlour
 * is built before the game, which is given its tubs, and the caption comes last because it reads
 * the game's advice.
 */
namespace Kelu.MiniGames.MG615;

/// <summary>An ice-cream parlour, seen by who scoops the ice.</summary>
sealed class MG615_Scene : IContent
{
    public const string Name = "MG615_IcecreamShop";

    static readonly MOVE_CAMERA_PARA View = new(250, new(0, 0, -42.5f), new(360 - 31, 0, 0));

    public void Register(Catalogue catalogue)
    {
        IceArt.Register(catalogue);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, View);
        var parlour = Parlour.Build(stage.Root);
        var game = stage.Add(new MG615_IcecreamShop { Place = parlour, m_oIce_Case = parlour.IceCase });
        Caption<Tip>.Build(stage.Root2D, game: 615, () => game.Advice, warnings: [Tip.StartOver, Tip.NotOrdered, Tip.TooLate]);
    }
}
