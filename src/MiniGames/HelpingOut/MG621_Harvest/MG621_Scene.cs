namespace Kelu.MiniGames.MG621;

/// <summary>A strawberry field that passes by, seen from above. The ground is painted, and all that lives is modelled.</summary>
sealed class MG621_Scene : IContent
{
    public const string Name = "MG621_Harvest";

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(621), static () => Photos.Of("Harvest", 84, 84, BasketArt.Full, pitch: 24));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        // From here the models are as large as the ground.
        float height = qzSysDef.SCREEN_HEIGHT / FieldArt.Scale;
        float distance = height / 2 / MathF.Tan(float.DegreesToRadians(qzSysDef.CAMERA_FOVY / 2));
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, lookAt: default, pitch: 0, distance);
        var game = stage.Add(new MG621_Harvest { Field = HarvestField.Build(stage.Root) });
        Caption<Tip>.Build(
            stage.Root2D, game: 621, () => game.Advice, warnings: [Tip.Rotten, Tip.Missed, Tip.Bee, Tip.BeeComes],
            y: Caption.Lowest);
    }
}
