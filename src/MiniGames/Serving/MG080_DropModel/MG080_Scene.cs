/*
 * Registers the scene under the name that MG080_Player asks for, and builds it on demand: Build
 * sets up the stage, hands the game its pudding templates, finished row and time limit, and ties
 * the caption to the game's Advice.
 */
namespace Kelu.MiniGames.MG080;

/// <summary>A dish, and above it the mould.</summary>
sealed class MG080_Scene : IContent
{
    public const string Name = "MG080_DropModel";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Puddings.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG080_DropModel.BASE_CAMERA_DATA);
        // Both distances grow with RoomAtSides: at 0 the places lie 9.8 and 18.4 from the middle,
        // at 1 they lie 12 and 22.
        var (inner, outer) = (float.Lerp(9.8f, 12, MiniGameStage.RoomAtSides), float.Lerp(18.4f, 22, MiniGameStage.RoomAtSides));
        var game = stage.Add(new MG080_DropModel
        {
            PuddingInMould = SceneObject.Template(Puddings.InMould),
            WholePudding = SceneObject.Template(Puddings.Whole),
            BrokenPudding = SceneObject.Template(Puddings.Broken),
            Finished = stage.Root.AddChild("Finished", new(0, 0, -14)).Add(new FinishedRow
            {
                Places = [new(outer, 0, 0), new(inner, 0, 0), new(-inner, 0, 0), new(-outer, 0, 0)],
            }),
            p_TimeLimit = 2100,
        });
        Caption<Tip>.Build(stage.Root2D, game: 80, () => game.Advice, warnings: [Tip.TooSlow, Tip.TooFast, Tip.MuchTooFast]);
    }
}
