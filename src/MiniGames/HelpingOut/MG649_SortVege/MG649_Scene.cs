namespace Kelu.MiniGames.MG649;

/// <summary>A farm yard: belts bring vegetables from the barn to the crates of three animals.</summary>
sealed class MG649_Scene : IContent
{
    public const string Name = "MG649_SortVege";

    const float Pitch = 28;

    static readonly Vector3 LookAt = new(0, 5, 2);

    /// <summary>In a narrow window the camera steps back, so that the outer animals and the levers stay whole.</summary>
    static float Distance => float.Lerp(218, 196, MiniGameStage.RoomAtSides);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(649), static () => Photos.Of(
            "Crate", 88, 84, static place => Crate.Build(place, MG649_STUFF_TYPE.TOMATO, Palette.Coral), pitch: 28));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        var game = stage.Add(new MG649_SortVege { Yard = SortingYard.Build(stage.Root) });
        Caption<Tip>.Build(stage.Root2D, game: 649, () => game.Advice, warnings: [Tip.WrongCrate], y: Caption.Lowest);
    }
}
