/*
 * Registers the icon and the scene, and builds the stage: the café, whose guests are handed to the
 * game, then the tables, curtains and captions.
 */
namespace Kelu.MiniGames.MG659;

/// <summary>A café whose tables pass by to be wiped.</summary>
sealed class MG659_Scene : IContent
{
    public const string Name = "MG659_Cleaning";

    /// <summary>The tables are behind all effects and captions.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 659, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Cafe.Pitch);
        var game = stage.Add(new MG659_Cleaning { Guests = Cafe.Build(stage.Place) });
        game.Object.LocalPosition = new(0, 0, Depth);
        // At 270 against the 300 of the tables, the curtains lie in front and hide where tables
        // appear and vanish.
        foreach (int side in (int[])[-1, 1]) Ui.Image(Ui.Group(stage.Root, "Curtain", 682 * side, 0, Depth - 30), Cafe.Curtain);
        Caption<Tip>.Build(stage.Root2D, game: 659, () => game.Advice, warnings: [Tip.LeaveThings, Tip.StillDirty]);
    }

    static void Icon(Painter p)
    {
        p.At(-8, 6, () => Germ.Paint(p, 1), scale: 0.32f);
        p.Face(Mood.Surprised, -8, 8, 0.85f);
        p.At(18, -18, () => SpotArt.PaintCloth(p), turn: -12, scale: 0.5f);
    }
}
