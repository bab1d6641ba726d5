namespace Kelu.MiniGames.MG184;

/// <summary>The sifter over the bowl, low enough to leave room for the tap bar.</summary>
sealed class MG184_Scene : IContent
{
    public const string Name = "MG184_shifter";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_shifter_00, Sifter.BuildProp);
        HandTemplates.RegisterAnimations(catalogue, eKELU_HAND_ANIM_NO.hand_01_MG184, Sifter.BuildHandClips, "Squeeze");
        StepItems.Register(catalogue, "MENU_GameSelect_184_00", root => Tools.FlourSifter.Build(root));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 11.4f, 0), pitch: 40, distance: 112);
        var game = stage.Add(new MG184_shifter
        {
            FlourCloud = SceneObject.Template(() =>
                Particles.Effect("Flour cloud", Particles.Puffs(count: 12, size: 5.5f, speed: 22))),
        });
        Caption<Tip>.Build(stage.Root2D, game: 184, () => game.Advice, cues: [Tip.Done], warnings: [Tip.Missed]);
    }
}
