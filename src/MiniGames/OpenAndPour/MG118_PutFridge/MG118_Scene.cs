namespace Kelu.MiniGames.MG118;

/// <summary>The fridge at its place in the kitchen, from as far away as an open door needs.</summary>
sealed class MG118_Scene : IContent
{
    public const string Name = "MG118_PutFridge";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Groceries.Register(catalogue);
    }

    static void Build()
    {
        var view = MG118_Main.View;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._REIZOUKO, view);
        stage.Root.Add(new RoomWithout { Appliances = ["fridge", "oven"] });
        var game = stage.Add(new MG118_Main
        {
            m_resPfbIngreds = ChilledDishes.All(),
            m_objLinkedTpCollider = TouchPlane(stage.Root, 0),
            m_objLinkedTpCollider_Middle = TouchPlane(stage.Root, 24),
            m_objLinkedTpCollider_Front = TouchPlane(stage.Root, 70),
        });
        Caption<Tip>.Build(stage.Root2D, game: 118, () => game.Advice);
    }

    /// <summary>It stands upright, and is wider and higher than any view.</summary>
    static SceneObject TouchPlane(SceneObject root, float z) => root.AddChild("Touch plane", new(0, 75, z))
        .Add(new BoxCollider { Size = new(400, 400, 0.02f), IsTrigger = true }).Object;
}
