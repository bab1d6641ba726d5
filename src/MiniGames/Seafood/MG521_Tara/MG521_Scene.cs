namespace Kelu.MiniGames.MG521;

/// <summary>The wet cutting board from above, and from lower down for the cuts along the fish.</summary>
sealed class MG521_Scene : IContent
{
    public const string Name = "MG521_Tara";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-2.5f, 2.5f, -2.6f), pitch: 52, distance: 92);
        var game = stage.Add(new MG521_Tara
        {
            p_Obj = SceneObject.Template(() => FishModel.Build(RawFish.Cod, aside: -2.5f, bottomAside: 0)),
            HEAD_CAMERA = View(60, 62),
            TAIL_CAMERA = View(60, 62),
            FRONT_CAMERA = View(54, 42),
            BACK_CAMERA = View(54, 42),
            TURN_CAMERA = View(57, 52),
            HEAD_CUT_NUM = 3,
            TAIL_CUT_NUM = 2,
            CUT_NUM = 1,
            SLIDE_MOD = 0.04f,
            SLIDE_MOD_Y = 0.5f,
            CUT_MOVE_LENGTH = RawFish.Cod.Trunk,
        });
        FishFilleting.AddCaption(stage.Root2D, game);
    }

    static MOVE_CAMERA_PARA View(float distance, float pitch) => new(distance, new(0, 3.4f, 0), new(360 - pitch, 0, 0));
}
