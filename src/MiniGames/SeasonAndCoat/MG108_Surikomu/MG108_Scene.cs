namespace Kelu.MiniGames.MG108;

/// <summary>The leg of lamb on its tray, with room for the bowl above it on the right.</summary>
sealed class MG108_Scene : IContent
{
    public const string Name = "MG108_Surikomu";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        StepItems.Register(catalogue, "MENU_GameSelect_108_00", root => Roast.Leg(root));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-1.5f, 7, -1.4f), pitch: 70, distance: 94);
        Roast.Beside(stage.Root);
        var game = stage.Add(new MG108_Surikomu
        {
            p_Rub = SceneObject.Template(Roast.Seasoned),
            p_RubIn = SceneObject.Template(Roast.LooseHerbs),
            p_BowlIng = SceneObject.Template(Roast.HerbsInBowl),
        });
        Caption<Tip>.Build(stage.Root2D, game: 108, () => game.Advice, cues: [Tip.Done], warnings: [Tip.Empty]);
    }
}
