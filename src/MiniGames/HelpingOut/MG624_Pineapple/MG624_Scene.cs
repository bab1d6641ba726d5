/*
 * Registers the game's icon and its scene, which MG624_Player opens by the same Name. Build sets
 * up the stage, the scenery, the game and its caption.
 */
namespace Kelu.MiniGames.MG624;

/// <summary>A pineapple plantation by the sea, where carts with baskets roll by.</summary>
sealed class MG624_Scene : IContent
{
    public const string Name = "MG624_Pineapple";

    const float Pitch = 9, Distance = 340;

    static readonly Vector3 LookAt = new(0, 13, 20);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(624), static () => Photos.Of("Pineapple", 84, 84, PineappleArt.Portrait, pitch: 8));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        Plantation.Build(stage.Root);
        // Field is handed over at creation because the game builds its baskets and plant in it.
        var game = stage.Add(new MG624_Pineapple { Field = FacingCamera.Group(stage.Root, "Field") });
        // Advice is passed as a function, so the caption can follow it as it changes.
        Caption<Tip>.Build(
            stage.Root2D, game: 624, () => game.Advice, warnings: [Tip.TooEarly, Tip.TooLate, Tip.TooSlow], y: Caption.Lowest);
    }
}
