namespace Kelu.MiniGames.MG613;

/// <summary>A garden fence with cats behind it, and a basket of fish on the lawn.</summary>
sealed class MG613_Scene : IContent
{
    public const string Name = "MG613_FeedCat";

    /// <summary>From so far away the cats' places are 280 design units apart.</summary>
    const float Distance = 345;

    const float Pitch = 6;

    /// <summary>The cats' mouths are in the middle of the picture.</summary>
    static readonly Vector3 LookAt = new(0, BackYard.Height - 12, -5);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(613), static () => Photos.Of("Cat", 84, 84, CatArt.Face, pitch: 4));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        BackYard.Build(stage.Root);
        var game = stage.Add(new MG613_FeedCat { Yard = stage.Root.AddChild("Yard", new(0, BackYard.Height, 0)) });
        Caption<Tip>.Build(stage.Root2D, game: 613, () => game.Advice, warnings: [Tip.Missed, Tip.TooSlow], y: Caption.Lowest);
    }
}
