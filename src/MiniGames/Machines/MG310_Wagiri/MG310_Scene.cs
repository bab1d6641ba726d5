namespace Kelu.MiniGames.MG310;

/// <summary>The slicer on the table, with its lid wide open.</summary>
sealed class MG310_Scene : IContent
{
    public const string Name = "MG310_Wagiri";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 13, 0), pitch: 23, distance: 128);
        var game = stage.Add(new MG310_Wagiri
        {
            p_TimeLimit = 2700,
            p_IngredData = SceneObject.Template(Pineapple.Build),
            Supply = PutOutNextOne(stage.Root),
            Served = Pineapple.Served(Tools.Plate.Build(stage.Root).Hidden(), MG310_Wagiri.CLEAR_MAX),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 310, () => game.Advice, warnings: [Tip.Spare, Tip.TooSoon, Tip.Late, Tip.Squashed]);
    }

    /// <summary>Shows what is to be sliced before the first one drops. It stands, so that its leaves are seen.</summary>
    static SceneObject PutOutNextOne(SceneObject root)
    {
        var pineapple = Pineapple.Build();
        pineapple.GetInTree<Animator>()!.Speed = 0;
        pineapple.SetParent(root);
        return pineapple.At(22.5f, 8, -16).Turned(0, 0, 90);
    }
}
