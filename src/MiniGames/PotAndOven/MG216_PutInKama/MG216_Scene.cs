/*
 * Registers the scene together with the templates for the oven, charcoal, paddle and ring that
 * MG216_Main loads by their kinds. Build then sets up the stage, the room and the game, and adds a
 * caption that reads the game's Advice.
 */
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG216;

/// <summary>A look into the stone oven, from above its mouth.</summary>
sealed class MG216_Scene : IContent
{
    public const string Name = "MG216_PutInKama";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, tool_kama_00, StoneOven.Build);
        PropTemplates.Add(catalogue, tool_sumi_00_00, StoneOven.BuildCharcoal);
        PropTemplates.Add(catalogue, tool_paddle_00, PizzaArt.BuildPaddle);
        catalogue.Template(MG_Guide.Path(eKELU_GUIDE_FILE_NO.Guide_16_00), PizzaArt.Ring);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._KAMA, lookAt: new(0, 5, 3), pitch: 30, distance: 350);
        stage.Root.Add(new RoomWithout { Appliances = [keluKitchen.TableBlockName, "Walls", "Floor", "Ceiling", "Decoration"] });
        // The pizza template must be given here, as BringIngred copies each new pizza from it.
        var game = stage.Add(new MG216_Main { m_resIngred = SceneObject.Template(PizzaArt.Build) });
        Caption<Tip>.Build(
            stage.Root2D, game: 216, () => game.Advice, cues: [Tip.Fetch], warnings: [Tip.Hurry, Tip.TooEarly, Tip.Burnt, Tip.Crash]);
    }
}
