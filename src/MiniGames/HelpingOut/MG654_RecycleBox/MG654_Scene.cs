/*
 * Registers the game's icon and its scene; Build sets up the stage and the picnic place, then adds
 * the game and the caption that shows its advice.
 */
namespace Kelu.MiniGames.MG654;

/// <summary>A picnic place, where three bins wait for what was left behind.</summary>
sealed class MG654_Scene : IContent
{
    public const string Name = "MG654_RecycleBox";

    const float Pitch = 30, Distance = 430;

    static readonly Vector3 LookAt = new(0, 18, -58);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(654), static () => Photos.Of("Bin", 84, 88, static place =>
            Muncher.Build(place, DUST_TYPE.BOTTLE).LidAngle = 332, pitch: 16));
        // MG654_Player gives the same Name as its Scene, so both must stay alike.
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        PicnicPlace.Build(stage.Root);
        // Needed before the caption, whose function reads Advice from it on each call.
        var game = stage.Add(new MG654_RecycleBox());
        Caption<Tip>.Build(
            stage.Root2D, game: 654, () => game.Advice,
            warnings: [Tip.CansAreRed, Tip.BottlesAreBlue, Tip.PaperIsGreen, Tip.TooSlow], y: Caption.Lowest);
    }
}
