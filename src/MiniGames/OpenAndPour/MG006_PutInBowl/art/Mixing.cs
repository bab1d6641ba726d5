using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG006;

/// <summary>What an ingredient leaves in the bowl.</summary>
/// <param name="Pieces">They lie on the food.</param>
/// <param name="Juice">By how much the bowl gets fuller, as a share of all that it holds.</param>
sealed record Topping(Func<Shape>? Pieces, float Juice = 0, bool IsDark = false) : IShared
{
    /// <summary>It covers the food like a skin, and shows that through.</summary>
    public bool IsGlaze { get; init; }
}

/// <summary>What is in the bowl from the start, and what each ingredient adds.</summary>
/// <param name="Food">Builds it on y = 0.</param>
sealed record Mixing(Action<SceneObject> Food, params Topping[] Toppings) : IShared
{
    public static readonly LiquidLook Clear = new(Color.Hex(0xFBE7A8), Color.Hex(0xFFF6D8))
        { Opacity = 0.72f, StreakShare = 0.3f };
    public static readonly LiquidLook Dark = new(Soup.Darker(0.3f), Soup)
        { Opacity = 0.86f, StreakShare = 0.3f };

    const float Top = 4.3f;

    /// <summary>For meatballs and cabbage rolls.</summary>
    public static readonly Mixing Mince = new(
        place => Foods.Meat(place, () => Shape.Ball(5.6f, 3, 5.6f, segments: 16).Paint(Color.White.Darker(0.3f)).Move(0, 0.9f, 0)
            .Add(Foods.MinceStrand().Heap(52, 6, 3.9f, tumble: 20).Move(0, 0.8f, 0))),
        new(() => OnMince(Shape.Ball(0.6f, 0.26f, 0.26f, squareness: 4, segments: 6).Paint(Golden), 34, 4.6f, 1)),
        new(() => BreadCrumbs(150, 4.6f, 2.1f).Move(-0.8f, 3.3f, 0.4f)),
        new(() => OnMince(Bit(Cocoa, 0.2f, 0.12f, 0.18f), 46, 5, 3)),
        new(() => OnMince(Bit(Color.White, 0.17f, 0.15f, 0.17f), 46, 5, 4)),
        new(() => OnMince(Bit(MeatBurnt, 0.2f, 0.14f, 0.18f), 46, 5.2f, 5)));

    /// <summary>To be marinated, and fried later.</summary>
    public static readonly Mixing Chicken = new(
        place => place.Part("Chicken", Materials.Wet, () => ChickenPieces(0.92f)),
        new(() => OnTop(Bit(Butter.Lighter(0.2f), 0.7f, 0.15f, 0.17f), 60, 4.2f, 1), 0.03f),
        new(() => ChickenPieces(0.945f).Paint(Soup.Darker(0.2f)), 0.12f, IsDark: true) { IsGlaze = true },
        new(null, 0.12f),
        new(null, 0.1f));

    /// <summary>For a salad, with its dressing.</summary>
    public static readonly Mixing Tuna = new(
        place => place.Part("Tuna", Materials.Wet, () => Shape.Many(2, kind =>
            Block(kind == 0 ? Cherry.Lighter(0.1f) : Tomato.Lighter(0.1f), 2.1f, 1.8f, 2.1f)
                .Strewn(kind == 0 ? 17 : 8, 6, 2.4f, 2 * kind + 1)).Move(0, 0.2f, 0)),
        new(() => LemonSlice().Scale(0.8f).Move(3.4f, 2.4f, 2).Around(2), 0.07f),
        new(null, 0.08f, IsDark: true),
        new(() => Block(Leaf.Lighter(0.4f), 1.9f, 1.7f, 1.9f).Strewn(11, 5.6f, 2.2f, 7).Move(0, 1.4f, 0)),
        new(() => Swirl(Leaf.Lighter(0.2f)).Scale(1.4f, 1.1f, 1.4f).Move(-1, 3.8f, 0.5f)));

    static Shape ChickenPieces(float size) => Shape.Many(11, i => Meats.Chunk().Scale(size)
        .Paint(point => Color.Lerp(Palette.Chicken, Fat, 0.5f + 0.5f * MathF.Sin(1.7f * point.X + 2.2f * point.Z + i)))
        .Turn(12 * Shape.Jitter(i), 137 * i, 12 * Shape.Jitter(i, 1))
        .Move(Shape.Spread(i, 11, i < 4 ? 4 : 5.4f).WithY(i < 4 ? 3.6f : 1.7f)));

    /// <summary>Pieces that follow the heap of mince down its sides.</summary>
    static Shape OnMince(Shape piece, int count, float radius, int seed)
    {
        float dome = 0.1f * radius * radius;
        return piece.Strewn(count, radius, dome, seed).Move(0, 5.4f - dome, 0);
    }

    /// <summary>Pieces strewn over the food.</summary>
    static Shape OnTop(Shape piece, int count, float radius, int seed) =>
        piece.Strewn(count, radius, 1.5f, seed).Move(0, Top, 0);
}
