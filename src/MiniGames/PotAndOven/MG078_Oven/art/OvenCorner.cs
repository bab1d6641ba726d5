using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG078;

/// <summary>One more counter, like those of the player's kitchen, with a drawer on it that carries the oven.</summary>
sealed class OvenCorner : Component
{
    /// <summary>How far the oven stands above the counter.</summary>
    public const float DrawerHeight = 12;

    const float CounterX = -2 * Kitchen.CounterWidth;

    public static SceneObject Build(SceneObject root)
    {
        root.Add(new RoomWithout { Appliances = ["fridge", "oven"] });
        var corner = root.AddChild("Oven corner").Add(new RoomWith()).Object;
        corner.Add<OvenCorner>();
        corner.Part("Drawer", Materials.Clay, () => Shape.Box(42, 10.8f, 29, 1.4f).Move(0, 5.4f, -1).Paint(Wood)
                .Add(Shape.Box(36, 7.6f, 1.6f, 0.6f).Move(0, 5.4f, 13.4f).Paint(Wood.Lighter(0.25f)))
                .Add(Shape.Ball(1.6f, 1.2f, 1.2f, segments: 12).Move(0, 5.4f, 14.8f).Paint(Coral)))
            .At(0, -Kitchen.OvenPlace.Y, 0);
        return corner;
    }

    protected override void OnStarted()
    {
        var counter = keluKitchen.Get_GameObj()?.Descendant(keluKitchen.CounterNames[0])?.Copy(Object);
        if (counter == null) return;
        counter.Position = new(CounterX, 0, 0);
        counter.Child("Bottles")?.Destroy();
    }
}
