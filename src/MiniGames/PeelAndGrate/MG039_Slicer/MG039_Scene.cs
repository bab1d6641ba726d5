namespace Kelu.MiniGames.MG039;

/// <summary>A slicer before the player, and behind it what the slices are thrown on.</summary>
sealed class MG039_Scene : IContent
{
    public const string Name = "MG039_Slicer";

    /// <summary>Brings slices down where they are to land.</summary>
    const float Gravity = 118;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Holders.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, Views.AtStart((int)eMG039_MG_NO.PIZZA));
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        var game = stage.Add(new MG039_Slicer
        {
            RES_FOOD = SceneObject.Template(SlicerArt.Build),
            RES_HAND = Holders.Hands(),
            PARA_OBJ = [null, null, SceneObject.Template(Holders.TinParts)],
        });
        Caption<Tip>.Build(stage.Root2D, game: 39, () => game.Advice, warnings: [Tip.Missed], opening: () => game.Stroking);
    }
}
