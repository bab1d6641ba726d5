namespace Kelu.MiniGames.MG616;

/// <summary>What stands on the greengrocer's counter.</summary>
static class Counter
{
    public const int Rooms = 4;

    const float RoomWidth = 7.1f, PurseDepth = 9.4f, PurseTilt = 16;

    static readonly Color Leather = Palette.Rgb(0xF0776C), Lining = Palette.Rgb(0xFFD9C9), Machine = Palette.Rgb(0x8FD6C4);

    /// <summary>From the left, as the player sees them, the values rise.</summary>
    public static Vector3 PlaceOfRoom(int room) => new(RoomWidth * ((Rooms - 1) / 2f - room), 1.1f, 0);

    /// <summary>An open purse that leans towards the player, with a room for each kind of coin.</summary>
    public static SceneObject AddPurse(SceneObject parent)
    {
        var purse = parent.AddChild("Purse");
        purse.Turned(PurseTilt, 0, 0);
        purse.Part("Leather", Materials.Clay, static () => Shape.Box(RoomWidth * Rooms + 2.4f, 2.4f, PurseDepth, 1).Paint(Leather)
            .Add(Shape.Box(RoomWidth * Rooms + 3.4f, 1.4f, PurseDepth + 1, 0.6f).Paint(Leather.Darker(0.3f)).Move(0, -0.8f, 0))
            .Add(Shape.Many(Rooms, static room =>
                Shape.Cylinder(3.5f, 0.5f, 0.2f).Paint(Lining).Move(0, -0.35f, 0).Move(PlaceOfRoom(room)))));
        return purse;
    }

    public static SceneObject AddTray(SceneObject parent)
    {
        var tray = parent.AddChild("Tray");
        tray.Part("msh_CashierTray", Materials.Enamel, static () =>
            Shape.Lathe((0, 0), (4.6f, 0, 0.4f), (5.8f, 1.5f, 0.3f), (5.2f, 1.5f, 0.3f), (4.2f, 0.6f, 0.5f), (0, 0.6f))
            .Paint(Palette.Sky).Scale(1.25f, 1, 1));
        return tray;
    }

    /// <summary>Fruit is laid on it, and its price appears.</summary>
    public static SceneObject AddReader(SceneObject parent)
    {
        var reader = parent.AddChild("Reader");
        reader.Part("Plate", Materials.Enamel, static () => Shape.Box(12, 1, 9, 0.45f).Paint(Machine).Move(0, -0.5f, 0)
            .Add(Shape.Box(9, 0.2f, 6.4f, 0.1f).Paint(Palette.Glass).Move(0, 0.02f, 0))
            .Add(Shape.Many(7, static i =>
                Shape.Box(i % 3 == 0 ? 0.7f : 0.35f, 0.1f, 4, 0.04f).Paint(Palette.Cherry).Move(1.1f * (i - 3), 0.14f, 0))));
        return reader;
    }

    /// <summary>Oranges in a wooden crate.</summary>
    public static SceneObject AddCrate(SceneObject shop)
    {
        var crate = shop.AddChild("Crate");
        crate.Part("Slats", Materials.Clay, static () => Shape.Box(10, 0.6f, 8, 0.2f).Paint(Palette.Wood).Move(0, 0.5f, 0)
            .Add(Shape.Many(2, static i => Shape.Box(10.4f, 1.5f, 0.6f, 0.25f).Move(0, 1.4f + 2 * i, 4)
                .Add(Shape.Box(10.4f, 1.5f, 0.6f, 0.25f).Move(0, 1.4f + 2 * i, -4))
                .Add(Shape.Box(0.6f, 1.5f, 8, 0.25f).Move(5, 1.4f + 2 * i, 0).AndMirrored()))
                .Paint(Palette.Wood.Lighter(0.15f))));
        crate.Part("Oranges", Materials.Vegetable, static () => Detail.Coarse(static () => Shape.Many(8, static i =>
            Fruits.Orange().Scale(0.56f).Turn(0, 70 * i, 18 * (i % 3 - 1))
                .Move(i < 6 ? 3.1f * (i % 3 - 1) : 3.1f * (i - 6.5f), i < 6 ? 2 : 4.1f, i < 6 ? 3.4f * (i / 3 - 0.5f) : 0.2f))));
        return crate;
    }

    /// <summary>The till, whose display leans back until the player sees it straight on.</summary>
    public static void AddTill(SceneObject shop)
    {
        var till = shop.AddChild("Till", new(16.4f, 0, 15));
        till.Part("Keys", Materials.Clay, static () => Shape.Box(14.6f, 3, 9, 1).Paint(Machine).Move(0, 1.5f, 2.4f)
            .Add(Shape.Many(8, static i => Shape.Box(2.3f, 1, 1.9f, 0.45f)
                .Paint(i % 4 == 3 ? Palette.Coral : i % 4 == 1 ? Palette.Enamel : Palette.Linen)
                .Move(3.1f * (1.5f - i % 4), 3.2f, 3 + 2.4f * (i / 4)))));
        till.AddChild("Display", new(0, 7, 0)).Turned(-40, 0, 0).Part("Frame", Materials.Clay, static () => Shape
            .Box(15.4f, 14.4f, 2, 0.9f).Paint(Machine).Move(0, 0, -1.2f));
    }
}
