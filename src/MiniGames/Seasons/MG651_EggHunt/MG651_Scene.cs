namespace Kelu.MiniGames.MG651;

/// <summary>A round green hill in spring, with a rabbit that collects the eggs.</summary>
sealed class MG651_Scene : IContent
{
    public const string Name = "MG651_EggHunt";

    const float Pitch = 1, Distance = 84;

    static readonly Vector3 LookAt = new(0, 55.7f, 36);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(651), static () => Photos.Of("Easter eggs", 84, 84, EggArt.Picture, pitch: 24));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        HillArt.Build(stage.Root);
        var game = stage.Add(new MG651_EggHunt { Onlookers = Onlookers.Build(stage.Root) });
        Caption<Tip>.Build(
            stage.Root2D, game: 651, () => game.Advice, warnings: [Tip.NothingThere, Tip.RolledAway], y: Caption.Lowest);
    }
}
