namespace Kelu.MiniGames.MG097;

/// <summary>The sieve over the bowl, seen so far from above that both show what is in them.</summary>
sealed class MG097_Scene : IContent
{
    public const string Name = "MG097_PowderSpirit";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_hurui_01, root => Tools.Sieve.Build(root));
        for (int variant = 0; variant < MG097_Flour.All.Length; variant++)
            StepItems.Register(catalogue, $"MENU_GameSelect_097_{variant:00}", root => Tools.Sieve.Build(root));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG097_PowderSpirit.BASE_CAMERA_DATA);
        var game = stage.Add(new MG097_PowderSpirit
        {
            p_Bowl = stage.Root.AddChild("Bowl"),
            p_FileData = MG097_Flour.All,
            FlourCloud = SceneObject.Template(() =>
                Particles.Effect("Flour cloud", Particles.Puffs(count: 18, size: 7, speed: 30))),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 97, () => game.Advice, cues: [Tip.Done], warnings: [Tip.Left, Tip.Right, Tip.Flown]);
    }
}
