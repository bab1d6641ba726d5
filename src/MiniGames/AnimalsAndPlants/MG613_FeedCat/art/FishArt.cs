namespace Kelu.MiniGames.MG613;

/// <summary>The cats' food: little fish in three colours, and the basket that is full of them.</summary>
static class FishArt
{
    const float FishSize = 0.46f, BasketFoot = -2.1f, BasketTop = 1;

    static readonly Color[] Skins = [Palette.Rgb(0x5CB8F0), Palette.Rgb(0xFF8F7A), Palette.Rgb(0xFFC640)];

    static readonly Color Wicker = Palette.Rgb(0xE2A25E);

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
        basket.Part("Wicker", Materials.Clay, WickerWork);
        foreach (var (place, turn, skin) in Catch) Fish(basket, skin).At(place).Turned(0, 0, turn);
        basket.Add(new BoxCollider { Center = new(0, 0.4f, 0), Size = new(10.4f, 7, 7) });
        return basket;
    }

    static Shape Model(int skin) => Detail.Coarse(() => Catches.Mystery(Skins[skin])
        .Add(Catches.MysteryTail(Skins[skin].Darker(0.08f)).Move(-6.2f, 0, 0)).Scale(FishSize));

    static Shape WickerWork() => Detail.Coarse(static () =>
    {
        const int Rings = 5, Staves = 22;
        var basket = Shape.Lathe((0, BasketFoot), (3.3f, BasketFoot, 0.3f), (4.5f, BasketTop, 0.2f),
                (4.1f, BasketTop), (3, -0.4f), (0, -0.4f))
            .Paint(Wicker.Darker(0.22f));
        for (int i = 0; i < Rings; i++)
        {
            float share = (i + 0.5f) / Rings;
            basket.Add(Shape.Torus(float.Lerp(3.4f, 4.45f, share), 0.3f).Move(0, float.Lerp(BasketFoot, BasketTop, share), 0)
                .Paint(i % 2 == 0 ? Wicker : Wicker.Lighter(0.18f)));
        }
        return basket
            .Add(Shape.Capsule(new(3.5f, BasketFoot + 0.2f, 0), new(4.75f, BasketTop, 0), 0.2f)
                .Paint(Wicker.Lighter(0.3f)).Around(Staves))
            .Add(Shape.Torus(4.55f, 0.46f).Move(0, BasketTop, 0).Paint(Palette.Coral)).Scale(1, 1, 0.72f);
    });
}
