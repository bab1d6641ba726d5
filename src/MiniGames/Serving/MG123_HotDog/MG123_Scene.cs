namespace Kelu.MiniGames.MG123;

/// <summary>A stall on the kitchen's table.</summary>
sealed class MG123_Scene : IContent
{
    public const string Name = "MG123_HotDog", Item = "MENU_GameSelect_123_01";

    /// <summary>So far away the camera sees the tray's whole way, and the counter in front of it.</summary>
    const float Near = 162, FarOff = 200, NearMiddle = 28.2f, FarMiddle = 29.5f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        StepItems.Register(catalogue, Item, root => root.Part("Sausages", Materials.Wet, () => Shape.Many(3, i =>
            HotDogParts.Sausage().Move(4 * i - 4, 1.5f, 0))));
    }

    static void Build()
    {
        float room = MiniGameStage.RoomAtSides, distance = float.Lerp(FarOff, Near, room);
        var middle = new Vector3(0, float.Lerp(FarMiddle, NearMiddle, room), 0);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: middle, pitch: 12, distance);
        stage.Root.Add(new RoomWithout { Appliances = ["Crock", "Bottles", "Shelf"] });
        Stall.Build(stage.Root, MG123_Main.IsEclair);
        var plane = stage.Root.AddChild("Touch plane", new(0, 20, 6));
        plane.Add(new BoxCollider { Size = new(240, 160, 0.02f), IsTrigger = true });
        var (buns, sausage) = (SceneObject.Template(Catchers.Buns), SceneObject.Template(Catchers.FallingSausage));
        var game = stage.Add(new MG123_Main
        {
            m_resCatcher = [buns, buns, SceneObject.Template(Catchers.Eclair)],
            m_resIngred = [sausage, sausage, SceneObject.Template(Catchers.FallingStrawberry)],
            m_objLinkedTpCollider = plane,
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 123, () => game.Advice, warnings: [Tip.Taken, Tip.Missed], opening: () => MG123_Main.Opening);
    }
}
