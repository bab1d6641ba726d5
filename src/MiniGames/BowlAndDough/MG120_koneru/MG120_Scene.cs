using static Kelu.Game.eKELU_HAND_ANIM_NO;

namespace Kelu.MiniGames.MG120;

/// <summary>A floured mat on the board, and around it what else the recipe takes.</summary>
sealed class MG120_Scene : IContent
{
    public const string Name = "MG120_koneru";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        catalogue.Template(FlourMark.Path, FlourMark.Build);
        HandTemplates.RegisterAnimations(
            catalogue, hand_02_MG120, () => Strokes.OfHand(Strokes.LeftHand, mirror: 1), Strokes.LeftHand);
        HandTemplates.RegisterAnimations(
            catalogue, hand_01_MG120, () => Strokes.OfHand(Strokes.RightHand, mirror: -1), Strokes.RightHand);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4.5f, -1), pitch: 50, distance: 78);
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(stage.Root).At(0, 0, 0).Add(new RoomWith()).Object;
        BakersBoard.Lay(board);
        var game = stage.Add(new MG120_koneru
        {
            p_Obj = [KneadedDough.Build(stage.Root)],
            Hand = stage.Root.AddChild("Hands"),
            Board = board,
        });
        Caption<Tip>.Build(stage.Root2D, game: 120, () => game.Advice, cues: [Tip.Throw], warnings: [Tip.Slow, Tip.Hard]);
    }
}
