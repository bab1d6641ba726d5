/*
 * Registers the game's icon and scene, and builds the latter: first the stage, then the resting
 * ground and the gate, the game and last the caption, which gets its advice from the game through
 * a delegate.
 */
namespace Kelu.MiniGames.MG636;

/// <summary>A promenade on Valentine's Day, seen from above and behind the player's hands.</summary>
sealed class MG636_Scene : IContent
{
    public const string Name = "MG636_ScrollDeliver";

    const float Pitch = 28, Distance = 500;

    static readonly Vector3 LookAt = new(0, 0, -12);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(636), static () => Photos.Of("Delivery", 84, 84, RoadArt.Icon, pitch: 22));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        Promenade.Ground(stage.Root);
        ParkGate.Build(stage.Root);
        // The template is set before the game joins the stage, because the game hands it to its
        // map in InitSet.
        var game = stage.Add(new MG636_ScrollDeliver { p_oBG = SceneObject.Template(Promenade.Stretch) });
        Caption<Tip>.Build(
            stage.Root2D, game: 636, () => game.Advice, warnings: [Tip.Crashed, Tip.HitCone, Tip.Passed], y: Caption.Lowest);
    }
}
