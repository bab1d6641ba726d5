namespace Kelu.MiniGames.MG606;

/// <summary>Two thirsty customers beside the belt, for whom only a wide window has room.</summary>
sealed class Regulars : Component
{
    const int First = 3, Second = 0;
    const float Aside = 50, Size = 1.05f;

    LivingModel[] _guests = [];

    public static Regulars Build(SceneObject parent)
    {
        var root = parent.AddChild("Regulars");
        root.Active = MiniGameStage.HasRoomAtSides;
        var regulars = root.Add(new Regulars { _guests = [Customers.Build(root, First), Customers.Build(root, Second)] });
        foreach (var (i, guest) in regulars._guests.Index())
        {
            int side = i == 0 ? 1 : -1;
            guest.Object.At(side * Aside, Shop.FloorY, 23).Turned(0, -20 * side, 0).Scaled(Size);
            (guest.LooksAt, guest.HoldsStill) = (new(0, 20, 40), true);
        }
        return regulars;
    }

    public void Applaud()
    {
        foreach (var guest in _guests) guest.Do(Gesture.Cheer, Mood.Laughing);
    }

    public void Wonder()
    {
        foreach (var guest in _guests) guest.Do(Gesture.Startle, Mood.Surprised);
    }
}
