/*
 * Sets up the tuna filleting game: Register hands Build to the catalogue under Name, and Build
 * makes the stage, adds the configured game, then attaches the caption, which needs both.
 */
namespace Kelu.MiniGames.MG504;

/// <summary>The wet cutting board from above, and from lower down for the cuts along the fish.</summary>
sealed class MG504_Scene : IContent
{
    public const string Name = "MG504_Maguro";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(2, 3, -3), pitch: 52, distance: 99);
        var game = stage.Add(new MG504_Maguro
        {
            p_Obj = SceneObject.Template(() => FishModel.Build(RawFish.Tuna, aside: 2.5f, bottomAside: -5)),
            HEAD_CAMERA = View(66, 62),
            TAIL_CAMERA = View(66, 62),
            FRONT_CAMERA = View(60, 42),
            BACK_CAMERA = View(60, 42),
            TURN_CAMERA = View(64, 52),
            HEAD_CUT_NUM = 4,
            TAIL_CUT_NUM = 3,
            CUT_NUM = 2,
            SLIDE_MOD = 0.04f,
            CUT_MOVE_LENGTH = RawFish.Tuna.Trunk,
        });
        FishFilleting.AddCaption(stage.Root2D, game);
    }

    /// <summary>
    /// Only distance and pitch differ between the cameras. The pitch is given as a positive angle
    /// and stored as its complement to 360, so 62 becomes 298.
    /// </summary>
    static MOVE_CAMERA_PARA View(float distance, float pitch) => new(distance, new(0, 4, 0), new(360 - pitch, 0, 0));
}
