namespace Kelu.MiniGames.MG043;

/// <summary>The cutting board from above.</summary>
sealed class MG043_Scene : IContent
{
    public const string Name = "MG043_Slap";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 2.6f, -0.8f), pitch: 60, distance: 76);
        var game = stage.Add(new MG043_Main
        {
            m_resIngred =
            [
                SceneObject.Template(MG043_Meat.Beef), SceneObject.Template(MG043_Meat.Pork),
                SceneObject.Template(MG043_Meat.Chicken), SceneObject.Template(MG043_Meat.Lamb),
            ],
        });
        Caption<Tip>.Build(stage.Root2D, game: 43, () => game.Advice, warnings: [Tip.Beside, Tip.Bone, Tip.FreshSpot],
            opening: () => game.Opening);
    }
}
