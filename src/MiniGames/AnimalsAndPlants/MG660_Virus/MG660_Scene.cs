/*
 * Registers the icon, the spray bottle's template and the scene, and builds that scene on request.
 * Build puts the game on a flat stage together with its worktop, and the caption asks the game for
 * its advice through a callback.
 */
namespace Kelu.MiniGames.MG660;

/// <summary>A worktop that must be cleaned before anybody cooks on it.</summary>
sealed class MG660_Scene : IContent
{
    public const string Name = "MG660_Virus";

    /// <summary>The germs lie behind all effects and captions.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 660, Icon);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_2D_spray_00_00, SprayArt.Build);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Worktop.Pitch);
        // The worktop is set in the initializer, since the game calls it at kills, merges and
        // cleared levels without a null check.
        var game = stage.Add(new MG660_Virus { Worktop = Worktop.Build(stage.Place, stage.Root) });
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 660, () => game.Advice, warnings: [Tip.Empty]);
    }

    static void Icon(Painter p)
    {
        p.At(-8, 8, () => Germ.Paint(p, 2), scale: 0.29f);
        p.At(-8, 11, () => p.Fill(Figure.Circle(4.5f).At(-9, 0) + Figure.Circle(4.5f).At(9, 0), Palette.Lash)
            .Pen(Figure.Curve("M-5 -10 Q0 -5 5 -10"), Palette.Lash, 3));
        p.At(24, -26, () => Germ.Paint(p, 0), scale: 0.14f);
    }
}
