namespace Kelu.MiniGames.MG502;

/// <summary>The wet cutting board from above.</summary>
sealed class MG502_Scene : IContent
{
    public const string Name = "MG502_Ika";

    const float Pitch = 52, Depth = -2.6f, Gravity = 32;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-3, 2.5f, Depth), Pitch, distance: 76);
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        SeafoodBoard.AddFloor(stage.Root);
        var game = stage.Add(new MG502_Ika
        {
            p_Obj = [SceneObject.Template(SquidModel.ForRings), SceneObject.Template(SquidModel.ForSushi)],
            NUKI_CAMERA = View(70),
            SUMI_CAMERA = View(64),
            MIMI_CAMERA = View(68),
            KAWA_CAMERA = View(68),
            END_CAMERA = View(72),
        });
        Caption<Tip>.Build(stage.Root2D, game: 502, () => game.Step, warnings: [Tip.LegsSlow, Tip.SacSlow, Tip.Burst]);
    }

    static MOVE_CAMERA_PARA View(float distance) => new(distance, new(0, 2.5f, Depth), new(360 - Pitch, 0, 0));
}
