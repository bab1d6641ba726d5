using static Kelu.Game.eKELU_HAND_ANIM_NO;

namespace Kelu.MiniGames.MG125;

/// <summary>The table from above, with room for the mat.</summary>
sealed class MG125_Scene : IContent
{
    public const string Name = "MG125_SushiMaku";

    /// <summary>In frames. An unhurried player needs two thirds of it.</summary>
    const float TimeLimit = 3600;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_makisu_00, SushiMat.BuildProp);
        HandTemplates.RegisterAnimations(catalogue, hand_02_MG125, () => SushiMat.HandClips(side: 1), SushiMat.States);
        HandTemplates.RegisterAnimations(catalogue, hand_01_MG125, () => SushiMat.HandClips(side: -1), SushiMat.States);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG125_SushiMaku.ROLL_CAMERA_DATA);
        var game = stage.Add(new MG125_SushiMaku
        {
            p_TimeLimit = TimeLimit,
            p_NoriData = SceneObject.Template(SushiFood.Seaweed),
            p_RiceBaseData = SceneObject.Template(SushiRice.Ready),
            p_RiceData = SceneObject.Template(SushiFood.Portion),
            p_StandData = SceneObject.Template(() => Tools.ServingTable(5)),
            p_IngredData = ForEachRoll(SushiFood.Filling),
            p_RecipeData = ForEachRoll(SushiFood.Recipe),
            Finished = SushiFood.FinishedPlate(stage.Root),
        });
        SushiTable.Set(stage.Root);
        Caption<Tip>.Build(stage.Root2D, game: 125, () => game.Step);
    }

    static SceneObject[] ForEachRoll(Func<int, SceneObject> build) =>
        [.. Enumerable.Range(0, MG125_SushiMaku.CLEAR_MAX).Select(roll => SceneObject.Template(() => build(roll)))];
}
