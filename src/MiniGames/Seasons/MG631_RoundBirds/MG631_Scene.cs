/*
 * Registers the icon, the pipe and sack templates and the scene, whose Build puts the hill, the
 * mats, the game, the snowman and the captions on one stage.
 */
namespace Kelu.MiniGames.MG631;

/// <summary>A clearing in the snow, with three pipes on the left and a sack on the right.</summary>
sealed class MG631_Scene : IContent
{
    public const string Name = "MG631_RoundBirds";

    const float Pitch = 14, Distance = 312;

    static readonly Vector3 LookAt = new(-2.6f, 27, -12);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(631), static () => Photos.Of("GiftBird", 84, 84, GiftBird.Picture, pitch: 8));
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_pipe, SantaProps.Pipe);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_hukuro_01_00, SantaProps.Sack);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        SnowyHill.Build(stage.Root);
        // The rules' units are a quarter of the stage's, and the half turn makes their growing z
        // lead away: the sack's z of 50 becomes -12.5 on the stage.
        var field = stage.Root.AddChild("Field").Turned(0, 180, 0).Scaled(1 / GiftBird.ModelSize);
        SnowyHill.AddMats(field, MG631_RoundBirds.LandingPlaces);
        var game = stage.Add(new MG631_RoundBirds
        {
            Field = field, Onlookers = Onlookers.Build(stage.Root, new(-41, 4, -36)),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 631, () => game.Advice, warnings: [Tip.TooEarly, Tip.Landed], y: Caption.Lowest);
    }
}
