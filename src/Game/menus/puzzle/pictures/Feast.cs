/*
 * Lays a table from two fixed lists: Build spreads the cloth, then sets out the plates and the
 * single pieces of food between them, at height 0. The cloth's texture is painted once and shared
 * by later calls.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>A table seen from above, so full of dishes that the cloth hardly shows.</summary>
static class Feast
{
    /// <summary>
    /// Build also uses an entry's index, so changing the order changes more than the sequence.
    /// </summary>
    static readonly (int Dish, float X, float Z, float Size)[] Plates =
    [
        (2, 2, -2, 1.35f), (59, 30, -20, 1.05f), (67, -27, -23, 1.1f), (42, 4, -33, 1.05f), (31, 33, 11, 1.1f), (76, -29, 6, 1.05f),
        (40, 12, 28, 1), (37, -14, 29, 1.05f), (10, 45, -42, 1), (30, -48, -44, 1), (46, -52, -10, 1), (19, 37, 40, 1.05f),
        (26, -43, 36, 1.1f), (20, 55, -6, 0.9f), (64, -22, -49, 0.95f), (23, 24, -50, 1), (72, -4, 53, 1), (68, 56, 24, 0.9f),
    ];

    static readonly (Food Food, float X, float Z)[] Between =
    [
        (Foods.Tomato, 18, -12), (Foods.Lemon, -13, -17), (Foods.Strawberry, 17, 14), (Foods.Strawberry, 21, 17), (Foods.Apple, -13, 14),
        (Foods.Mushroom, 45, 24), (Foods.Kiwi, -42, 18), (Foods.Strawberry, -38, -30), (Foods.Lemon, 16, -40), (Foods.Tomato, -28, 46),
    ];

    public static void Build(SceneObject place)
    {
        // Turned flat first, because the mapping reads X and Z. Divided by 18, the width of 180
        // takes the pattern 10 times.
        place.Part("Cloth", Materials.Clay.Pictured(Cloth), static () => Shape.Sheet(180, 200, cells: 14).Turn(-90, 0, 0)
            .Map(static point => new Vector2(point.X, point.Z) / 18)).WithoutShadow();
        foreach (var (index, plate) in Plates.Index())
            PictureProps.Dish(place, plate.Dish, plate.X, 0, plate.Z, plate.Size, 47 * index);
        foreach (var (index, item) in Between.Index())
            Foods.Whole(place, item.Food).At(item.X, 0, item.Z).Turned(0, 70 * index, 0).Scaled(0.8f);
    }

    static Texture Cloth { get; } = Gingham();

    static Texture Gingham()
    {
        // Two bands cross: mint covers about 80 percent where they overlap (1 − 0.45 × 0.45), 55
        // under one band.
        var cloth = Painter.Texture("FeastCloth", 64, 64, static p => p.Fill(p.Whole, Enamel)
            .Fill(Figure.Box(32, 64).At(-16, 0), Mint.WithAlpha(0.55f)).Fill(Figure.Box(64, 32).At(0, 16), Mint.WithAlpha(0.55f)),
            mipmaps: true);
        // Build's coordinates go beyond 1.
        cloth.Wrap = TextureWrap.Repeat;
        return cloth;
    }
}
