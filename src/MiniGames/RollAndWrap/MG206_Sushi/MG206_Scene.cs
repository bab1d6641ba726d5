/*
 * Enters the scene and the animations of both hands into the catalogue, and builds the scene when
 * it is called for. Build makes a stage, adds the game with its templates and places, and then a
 * caption that reads the game's Step.
 */
using static Kelu.Game.eKELU_HAND_ANIM_NO;

namespace Kelu.MiniGames.MG206;

/// <summary>The player's hands above the table, seen from above.</summary>
sealed class MG206_Scene : IContent
{
    public const string Name = "MG206_Sushi";

    /// <summary>In frames. An unhurried player needs two thirds of it.</summary>
    const float TimeLimit = 6600;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        // StartSet loads the same pairs, hand_02 as the left hand and hand_01 as the right, so a
        // change here has to be made there too.
        HandTemplates.RegisterAnimations(catalogue, hand_02_MG206, NigiriHands.Left, NigiriHands.Squeeze);
        HandTemplates.RegisterAnimations(catalogue, hand_01_MG206, NigiriHands.Right, NigiriHands.Squeeze);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG206_Sushi.NIGIRI_CAMERA_DATA);
        // InitSet takes topping i / 2 for place i, so CLEAR_MAX = 6 must stay twice Toppings = 3.
        var game = stage.Add(new MG206_Sushi
        {
            p_TimeLimit = TimeLimit,
            p_RiceBaseData = SceneObject.Template(SushiRice.Ready),
            p_RiceData = SceneObject.Template(NigiriFood.Rice),
            p_StandData = SceneObject.Template(static () => Tools.ServingTable(10)),
            p_IngredData = [.. Enumerable.Range(0, NigiriFood.Toppings)
                .Select(static kind => SceneObject.Template(() => NigiriFood.Topping(kind)))],
            p_SetPos = [.. Enumerable.Range(0, MG206_Sushi.CLEAR_MAX).Select(NigiriFood.PlaceOnTray)],
            Finished = NigiriFood.Board(stage.Root),
        });
        Caption<Tip>.Build(stage.Root2D, game: 206, () => game.Step);
    }
}
