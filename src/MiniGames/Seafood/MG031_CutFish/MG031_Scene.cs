namespace Kelu.MiniGames.MG031;

/// <summary>A piece of salmon on the wet cutting board, and a plate for its slices.</summary>
sealed class MG031_Scene : IContent
{
    public const string Name = "MG031_CutFish";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG031_CutFish.CAMERA_INIT);
        var game = stage.Add(new MG031_CutFish
        {
            p_oIncNoData = [new(SceneObject.Template(SalmonBlock.Build), SalmonBlock.Slices, SalmonBlock.Name)],
            m_prefab_Nazori = MarkerTemplates.TraceGuide(),
        });
        Caption<Tip>.Build(stage.Root2D, game: 31, () => game.Step, warnings: [Tip.Lost, Tip.Broken]);
    }
}
