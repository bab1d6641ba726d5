/*
 * Registers the scene, the blade's template and its menu item, and builds the stage on which the
 * herbs, the bowl and the game component are joined.
 */
namespace Kelu.MiniGames.MG357;

/// <summary>A board with herbs, and the blade over it.</summary>
sealed class MG357_Scene : IContent
{
    public const string Name = "MG357_Kizamu";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_Mezzaluna_00_00, Mezzaluna.Build);
        StepItems.Register(catalogue, "MENU_GameSelect_357_00", root =>
            Tool_Common.Load(eRES_TOOL_COMMON.tool_Mezzaluna_00_00)!.Copy(root).At(0, 0.8f, 0));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4.4f, 0), pitch: 46, distance: 107);
        var herbs = stage.Root.AddChild("Herbs").Add(new MG357_Kizamu_Data { p_IngredData = SceneObject.Template(Herbs.Build) });
        Herbs.Garden(stage.Root);
        // The meter is full at 72 points, which takes 18 big chops of 4 points each. The herbs may
        // get finer after each quarter, 18 points. A chop turns the blade by 6 degrees.
        var game = stage.Add(new MG357_Kizamu
        {
            Bowl = Herbs.Bowl(stage.Root),
            p_FileData = [herbs],
            p_MeterCntMax = 72,
            p_RotVector = new(0, 6, 0),
        });
        Caption<Tip>.Build(stage.Root2D, game: 357, () => game.Advice, cues: [Tip.Swing], warnings: [Tip.Further]);
    }
}
