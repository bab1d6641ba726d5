namespace Kelu.MiniGames.MG033;

/// <summary>An egg on its saucer, as large as it gets.</summary>
sealed class MG033_Scene : IContent
{
    public const string Name = "MG033_Egg";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 7.3f, 0), pitch: 15, distance: 72);
        stage.Root.Add(new RoomWithout { Appliances = ["Shelf", "Window"] });
        var plate = stage.Root.Part("Plate", Materials.Enamel, Plate);
        var game = stage.Add(new MG033_Egg
        {
            p_Obj = [.. BoiledEggs.Colors.Select(color => SceneObject.Template(() => BoiledEggs.Build(color)))],
            Crumbs = MG033.Crumbs.On(plate),
            Served = BoiledEggs.Peeled(Tools.Plate.Build(stage.Root).Hidden(), MG033_Egg.GOAL_SCORE_MAX),
        });
        Caption<Tip>.Build(stage.Root2D, game: 33, () => game.Advice, cues: [Tip.Loose]);
    }

    /// <summary>With a low egg cup in its middle.</summary>
    static Shape Plate() => Shape.Lathe(72,
            (0, 0, 0, Palette.Enamel), (6.8f, 0, 0.6f), (10.4f, 1.3f, 0.25f), (10.2f, 1.6f, 0.25f), (9.6f, 1.45f, 0, Palette.Sky),
            (9.2f, 1.3f, 0, Palette.Sky), (9.1f, 1.27f, 0, Palette.Enamel), (6.9f, 0.5f, 0.6f, Palette.Hob),
            (5, 0.45f, 0, Palette.Enamel), (0, 0.45f))
        .Add(Shape.Lathe(48, (3, 0.4f, 0.3f), (2.4f, 1.1f, 0.5f), (3.5f, 2.7f, 0.25f), (3, 2.7f, 0.25f), (1.8f, 1.2f), (0, 1))
            .Paint(Palette.Coral));
}
