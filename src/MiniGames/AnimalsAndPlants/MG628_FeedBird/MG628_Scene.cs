/*
 * Registers the icon and the scene with the catalogue, and builds the scene in order: the stage
 * and its hill, the game with its templates, then a caption that reads the game's advice.
 */
namespace Kelu.MiniGames.MG628;

/// <summary>Birdhouses on a hill, and three baskets of berries at its foot.</summary>
sealed class MG628_Scene : IContent
{
    public const string Name = "MG628_FeedBird";

    const float Pitch = 11.5f, Distance = 194;

    static readonly Vector3 LookAt = new(0, 12.8f, 0);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(628), static () => Photos.Of("Birdhouse", 84, 84, BirdhouseArt.Picture, pitch: 12));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        BirdHill.Build(stage.Root);
        // The child Hill turns the rules' units into the stage's: a y of -20 there is 8 - 20 *
        // 0.25 = 3 here. Feathers must stay in row order, since the game indexes them by a house's
        // row.
        var game = stage.Add(new MG628_FeedBird
        {
            Hill = stage.Root.AddChild("Hill", new(0, BirdHill.Height, 0)).Scaled(BirdHill.Size),
            FoodTemplate = SceneObject.Template(BirdhouseArt.Food),
            Feathers = [.. Enumerable.Range(0, 3).Select(static row => SceneObject.Template(() => BirdhouseArt.Feathers(row)))],
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 628, () => game.Advice,
            warnings: [Tip.TooGentle, Tip.TooHard, Tip.NobodyThere], y: Caption.Lowest);
    }
}
