namespace Kelu.MiniGames.MG663;

/// <summary>The kitchen table, where hot cakes are piled up before hungry guests.</summary>
sealed class MG663_Scene : IContent
{
    public const string Name = "MG663_Hotcake";

    /// <summary>On a stand the plate is clear of the caption.</summary>
    const float StandHeight = 1.4f;

    const float GuestSize = 0.84f;

    /// <summary>A cake takes most of a second to fall.</summary>
    const float Gravity = 60;

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(663), static () => Photos.Of("Hot cakes", 84, 84, HotcakeArt.Tower, pitch: 24));
        catalogue.Scene(Name, Build);
    }

    /// <summary>On both sides of the plate. The koala looks over the button, and is the smaller one.</summary>
    static LivingModel[] Guests(SceneObject root)
    {
        var (rabbit, koala) = (Customers.Build(root, 0), Customers.Build(root, 5));
        rabbit.Object.At(15.6f, 0, -9).Turned(0, -14, 0).Scaled(GuestSize);
        var pile = root.AddChild("Pile", new(-18.4f, 0, -9)).Turned(0, 14, 0);
        koala.Object.SetParent(pile);
        koala.Object.At(0, Cookbooks.Pile(pile, 3), 0).Scaled(0.9f * GuestSize);
        rabbit.HoldsStill = koala.HoldsStill = true;
        return [rabbit, koala];
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG663_Hotcake.FirstView);
        // A calm wall, before which the next cake can be seen.
        stage.Root.Add(new RoomWithout { Appliances = ["Window"] });
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        HotcakeArt.Stand(stage.Root, StandHeight);
        var place = stage.Root.AddChild("Stand", new(0, StandHeight, 0));
        // What falls beside the tower is lost.
        place.AddChild(MG663_Hotcake_task.BoundName, new(0, -4.5f, 0)).Add(new BoxCollider { Size = new(200, 8, 60) });
        var game = stage.Add(new MG663_Hotcake
        {
            Plate = HotcakeArt.Plate(place),
            Cakes = HotcakeArt.Templates,
            Toppings = HotcakeArt.Toppings,
            p_icon = TapIconTemplates.Popping(_MG_ICON_TYPE_DEF._MG_ICON_TYPE_ONLY_PUSH, MeterArt.Drop),
            Guests = Guests(stage.Root),
        });
        Caption<Tip>.Build(stage.Root2D, game: 663, () => game.Advice, warnings: [Tip.SlippedOff], y: Caption.Lowest);
    }
}
