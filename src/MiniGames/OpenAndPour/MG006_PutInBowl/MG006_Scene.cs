namespace Kelu.MiniGames.MG006;

/// <summary>The mixing bowl from above, with room around it for the ingredients and the stand.</summary>
sealed class MG006_Scene : IContent
{
    public const string Name = "MG006_PutInBowl";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG006_PutInBowl.CAMERA_PARA_START);
        var game = stage.Add(new MG006_PutInBowl { RES_PANEL = SceneObject.Template(RequestPanel.Build) });
        Caption<Tip>.Build(stage.Root2D, game: 6, () => game.Advice, warnings: [Tip.Wrong, Tip.Slow]);
    }
}
