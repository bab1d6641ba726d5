namespace Kelu.MiniGames.MG161;

/// <summary>The table, with the tray in the middle and room for five bottles in front of it.</summary>
sealed class MG161_Scene : IContent
{
    public const string Name = "MG161_Ajituke";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 0, 0.3f), pitch: 50, distance: 118);
        Larder.Build(stage.Root);
        var game = stage.Add(new MG161_Ajituke
        {
            p_FileData = [SceneObject.Template(RawFoods.Fish), SceneObject.Template(RawFoods.Chicken)],
            p_TimeLimit = 3500,
        });
        Caption<Tip>.Build(stage.Root2D, game: 161, () => game.Advice, cues: [Tip.Done],
            warnings: [Tip.Early, Tip.Missed, Tip.Late]);
    }
}
