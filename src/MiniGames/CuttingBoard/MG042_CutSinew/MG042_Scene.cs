namespace Kelu.MiniGames.MG042;

/// <summary>The cutting board from above.</summary>
sealed class MG042_Scene : IContent
{
    public const string Name = "MG042_CutSinew";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0.6f, 2.6f, -0.4f), pitch: 60, distance: 62);
        var game = stage.Add(new MG042_Main
        {
            p_FileData =
            [
                SceneObject.Template(() => MG042_Meat.Build(RawSteak.Beef)),
                SceneObject.Template(() => MG042_Meat.Build(RawSteak.Pork)),
            ],
        });
        Caption<Tip>.Build(stage.Root2D, game: 42, () => game.Advice, cues: [Tip.Cut], warnings: [Tip.Across, Tip.Short]);
    }
}
