namespace Kelu.MiniGames.MG389;

/// <summary>A rolled cake on its board, as long as the picture is wide.</summary>
sealed class MG389_Scene : IContent
{
    public const string Name = "MG389_Kirikabu";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG389_Main.View);
        var game = stage.Add(new MG389_Main
        {
            m_resIngred = SceneObject.Template(LogCake.Build),
            m_resIngredSub = SceneObject.Template(LogCake.Branch),
            m_resIngredEx = SceneObject.Template(LogCake.Sugar),
            m_resIngredPowder = SceneObject.Template(() =>
                PowderHeap.Build(null, Color.White, radius: 3, isStrewn: false).Object.At(0, -0.9f, 0)),
            m_resTool_Knife = SceneObject.Template(LogTools.Knife),
            m_resTool_Fork = SceneObject.Template(LogTools.Fork),
            m_resTool_Chakoshi = SceneObject.Template(LogTools.Strainer),
        });
        Caption<Tip>.Build(stage.Root2D, game: 389, () => game.Advice, warnings: [Tip.WrongWay]);
    }
}
