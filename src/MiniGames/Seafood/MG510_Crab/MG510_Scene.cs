/*
 * Stages the leg-cutting half of the crab game, with one camera view shared by the stage and the
 * game's FirstCamera.
 */
namespace Kelu.MiniGames.MG510;

/// <summary>The crab on the wet cutting board.</summary>
sealed class MG510_Scene : IContent
{
    public const string Name = "MG510_Crab";

    const float Pitch = 54;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        // More room at the sides brings the camera nearer, from 112 at 0 to 95 at 1; LastCameraLen
        // follows, three units closer.
        float distance = float.Lerp(112, 95, MiniGameStage.RoomAtSides);
        var view = new MOVE_CAMERA_PARA(distance, new(0, 2, -1.6f), new(360 - Pitch, 0, 0));
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, view);
        var game = stage.Add(new MG510_Crab
        {
            p_Obj = [SceneObject.Template(CrabModel.Build)],
            FirstCamera = view,
            LastCameraLen = distance - 3,
        });
        Caption<KnifeTip>.Build(stage.Root2D, game: 510, () => game.KnifeAdvice, warnings: [KnifeTip.TooShort]);
    }
}
