namespace Kelu.MiniGames.MG613;

/// <summary>The cats' food: little fish in three colours, and the basket that is full of them.</summary>
static class FishArt
{
    const float FishSize = 0.46f, BasketFoot = -2.1f;

    static readonly Color[] Skins = [Palette.Rgb(0x5CB8F0), Palette.Rgb(0xFF8F7A), Palette.Rgb(0xFFC640)];

    static readonly WovenBasket Wicker = new() { Radius = 4.8f, Height = 3.1f };

    /// <summary>How the fish stick out of the basket: place, turn and colour.</summary>
    static readonly (Vector3 Place, float Turn, int Skin)[] Catch =
    [
        (new(2.6f, 1.9f, -0.9f), 42, 1), (new(-2.5f, 1.9f, -0.8f), 138, 0), (new(0, 2.6f, -0.4f), 88, 2),
        (new(1.5f, 1, 1.1f), 58, 0), (new(-1.4f, 1, 1.2f), 118, 1),
    ];

    /// <summary>As it stands in the balloons.</summary>
    public static Sprite Picture => Photos.Of("Little fish", 52, 38, static place => Fish(place, 0), pitch: 0);

    /// <summary>Some 7 long, seen from the side.</summary>
    public static SceneObject Fish(SceneObject parent, int number)
    {
        var fish = parent.AddChild("Fish");
        fish.Part("Skin", Materials.Wet, Meshes.Of(number % Skins.Length, Model)).WithoutShadow();
        return fish;
    }

    /// <summary>Around its middle, and to be taken hold of anywhere.</summary>
    public static SceneObject Basket(SceneObject parent)
    {
        var basket = parent.AddChild("Basket");
        Wicker.Build(basket).At(0, BasketFoot, 0).Scaled(1, 1, 0.72f);
        foreach (var (place, turn, skin) in Catch) Fish(basket, skin).At(place).Turned(0, 0, turn);
        basket.Add(new BoxCollider { Center = new(0, 0.4f, 0), Size = new(10.4f, 7, 7) });
        return basket;
    }

    static Shape Model(int skin) => Detail.Coarse(() => Catches.Mystery(Skins[skin])
        .Add(Catches.MysteryTail(Skins[skin].Darker(0.08f)).Move(-6.2f, 0, 0)).Scale(FishSize));
}
