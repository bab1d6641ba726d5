using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG059;

/// <summary>Something to weigh: how it looks in its container and in a bowl.</summary>
/// <param name="Container">What it is taken from.</param>
sealed record Ingredient(Color Color, Action<SceneObject> Container) : IShared
{
    public const int Salt = 0, Sugar = 1, Flour = 2, Water = 4, CakeFlour = 5, PotatoStarch = 6, BakingPowder = 7, Pepper = 8,
        Milk = 23, SesameOil = 30, Saffron = 31, Cream = 32;

    const float PictureSize = 60;

    static readonly Color Sesame = Color.Hex(0xE39528), SaffronRed = Color.Hex(0xE8431F);

    static readonly LiquidLook WhiteCream = new(Color.Hex(0xFFF3D2), Color.Hex(0xFFFCF0)) { Body = 0.35f, Gloss = 0.5f };
    static readonly LiquidLook SesameLook = new(Sesame, Sesame.Lighter(0.4f))
        { Opacity = 0.94f, StreakShare = 0.25f, Gloss = 0.95f };

    static readonly Dictionary<int, Ingredient> All = new()
    {
        [Salt] = new(Enamel, Containers.SaltShaker) { ContainerHeight = 7, Grain = () => Crystal(0.05f, Color.White) },
        [Sugar] = new(Color.Hex(0xFFF4E2), Containers.SugarBowl)
        {
            ContainerHeight = 6, Grain = () => Crystal(0.11f, Color.White),
        },
        [Flour] = new(Palette.Flour, place => Containers.Bag(place, Wood, "bread")),
        [Water] = new(Palette.Water, Containers.Jug) { Liquid = Liquids.Water },
        [CakeFlour] = new(EggCream.Lighter(0.6f), place => Containers.Bag(place, Rose, "shortcake")),
        [PotatoStarch] = new(Steel, place => Containers.Bag(place, Leaf, "potato")) { Grain = () => Crumb(Color.White) },
        [BakingPowder] = new(Color.Hex(0xFFFAEC), place => Containers.Tin(place, Coral, "cupcake")),
        [Pepper] = new(Color.Lerp(Mushroom, MeatBurnt, 0.45f), Containers.PepperTin)
            { Grain = () => Crumb(MeatBurnt), Grains = 150, GrainColor = MeatBurnt, IsCoarse = true },
        [Milk] = new(EggCream.Lighter(0.6f), place => Containers.Carton(place, Sky, "glass_of_milk")) { Liquid = Liquids.Milk },
        [SesameOil] = new(Sesame, place => Tools.OpenBottle.Build(place, Sesame)) { ContainerHeight = 12, Liquid = SesameLook },
        [Saffron] = new(SaffronRed, Containers.SaffronJar)
            { ContainerHeight = 8, Grain = () => Thread(SaffronRed), Grains = 130, IsCoarse = true },
        [Cream] = new(EggCream, place => Containers.Carton(place, Rose, "ice_cream")) { Liquid = WhiteCream },
    };

    /// <summary>Null for what is dry.</summary>
    public LiquidLook? Liquid { get; init; }

    /// <summary>What stands out on a heap as large as 1.</summary>
    public Func<Shape>? Grain { get; init; }

    public int Grains { get; init; } = 70;

    public Color GrainColor { get; init; } = Color;

    public float ContainerHeight { get; init; } = 10;

    /// <summary>It falls in grains and not in a strand.</summary>
    public bool IsCoarse { get; init; }

    /// <summary>For the button.</summary>
    public Sprite Picture => Photos.Of("To weigh", PictureSize, PictureSize, Container, variant: this, pitch: 22)
        with { Size = TapIconTemplates.InnerPicture("pancakes").Size };

    public static Ingredient Numbered(int icon) => All[icon];

    static Shape Crystal(float size, Color color) => Shape.Box(size, size, size, 0.2f * size).Paint(color);

    static Shape Crumb(Color color) => Shape.Ball(0.034f, 0.03f, 0.034f, segments: 5).Paint(color);

    static Shape Thread(Color color) => Shape.Sweep([new(-0.2f, 0, 0), new(0, 0.06f, 0.05f), new(0.2f, 0, -0.03f)], _ => 0.022f,
        steps: 3, segments: 5).Paint(point => Color.Lerp(color, Tangerine, 2 * point.X));
}
