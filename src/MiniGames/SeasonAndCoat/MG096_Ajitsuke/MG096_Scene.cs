using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG096;

/// <summary>The dish on the table, with room for a bottle on both sides.</summary>
sealed class MG096_Scene : IContent
{
    public const string Name = "MG096_Ajitsuke";

    const float BoardSize = 1.15f;

    static readonly MG096_sbin[] Bottles =
    [
        new(tool_bin_100, Palette.Tomato), new(tool_bin_101, Palette.Lemon),
        new(tool_bin_102, Palette.Rose), new(tool_bin_103, Palette.Leaf),
        new(tool_bin_104, Palette.Tangerine), new(tool_bin_105, Palette.Enamel),
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 6.6f, 0), pitch: 38, distance: 89);
        var game = stage.Add(new MG096_Ajitsuke
        {
            m_IngredObj = [SceneObject.Template(Seasoned.Steak), SceneObject.Template(Seasoned.Fries)],
            m_Bins = Bottles,
            BoardPlace = Ui.Group(stage.Root2D, "Board", 0, 160).Scaled(BoardSize),
            BinScale = 1.35f,
            INGRED_POS = 8.4f,
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 96, () => game.Advice, cues: [Tip.Right, Tip.Done], warnings: [Tip.Wrong, Tip.Slow]);
    }
}
