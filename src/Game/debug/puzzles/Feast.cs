/*
 * Covers a checked tablecloth with dishes, loose food and chopsticks, to be looked at steeply from
 * above. Build lays the cloth and then walks through Plates and Between, whose rows give kind and
 * position on the table at y 0. A row's index also sets its turn, so the order of the rows is part
 * of the picture.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>A table seen from above, on which dishes of all kinds crowd.</summary>
static class Feast
{
    static readonly (int Dish, float X, float Z, float Size)[] Plates =
    [
        (2, 2, -2, 1.35f), (59, 30, -20, 1.05f), (67, -27, -23, 1.1f), (42, 4, -33, 1.05f), (31, 33, 11, 1.1f),
        (76, -29, 6, 1.05f), (40, 12, 28, 1), (37, -14, 29, 1.05f), (10, 45, -42, 1), (30, -48, -44, 1), (46, -52, -10, 1),
        (19, 37, 40, 1.05f), (26, -43, 36, 1.1f), (20, 55, -6, 0.9f), (64, -22, -49, 0.95f), (23, 24, -50, 1),
        (72, -4, 53, 1), (68, 56, 24, 0.9f),
    ];

    static readonly (Food Food, float X, float Z)[] Between =
    [
        (Foods.Tomato, 18, -12), (Foods.Lemon, -13, -17), (Foods.Strawberry, 17, 14), (Foods.Strawberry, 21, 17),
        (Foods.Apple, -13, 14), (Foods.Mushroom, 45, 24), (Foods.Kiwi, -42, 18), (Foods.Strawberry, -38, -30),
        (Foods.Lemon, 16, -40), (Foods.Tomato, -28, 46), (Foods.Mushroom, -12, 10), (Foods.Carrot, 29, -34),
        (Foods.Apple, 18, 41), (Foods.Kiwi, 42, -10), (Foods.Strawberry, -17, -13), (Foods.Strawberry, -38, 20),
        (Foods.Lemon, -12, 40), (Foods.Tomato, 46, -25), (Foods.Pepper, -17, -37), (Foods.Apple, -40, -33),
    ];

    public static void Build(SceneObject place)
    {
        place.Part("Cloth", Materials.Clay.Pictured(Cloth), static () =>
            Shape.Ground(180, 200, cells: 14).MapFromAbove(18)).WithoutShadow();
        // Steps of 47 degrees share no factor with 360, so no two plates are turned alike; plate 8
        // stands at 376, which is 16.
        foreach (var (index, plate) in Plates.Index())
            PictureProps.Dish(place, plate.Dish, plate.X, 0, plate.Z, plate.Size, 47 * index);
        // i / 2 tells the pair and i % 2 the stick. The second stick is shifted by 1.5 before the
        // turn, so that both turn as one and stay parallel.
        place.Part("Chopsticks", Materials.Clay, static () => Shape.Many(4, static i =>
            Shape.Capsule(new(0, 0.6f, -9), new(0.4f, 0.6f, 9), 0.55f, 0.35f).Paint(i < 2 ? Coral : KnifeGrip)
                .Move(1.5f * (i % 2), 0, 0)
                .Turn(0, i < 2 ? 24 : -62, 0).Move(i < 2 ? new Vector3(-8, 0, -48) : new Vector3(-2, 0, 21))));
        foreach (var (index, item) in Between.Index())
            Foods.Whole(place, item.Food).At(item.X, 0, item.Z).Turned(0, 70 * index, 0).Scaled(0.8f);
    }

    static Texture Cloth { get; } = Gingham();

    /// <summary>
    /// Paints one tile of the check: a half-transparent stripe each way over half the tile. Where
    /// they cross, both layers add up to about 0.8 cover (0.55 + 0.45 * 0.55), which gives the
    /// darker squares.
    /// </summary>
    static Texture Gingham()
    {
        var cloth = Painter.Texture("FeastCloth", 64, 64, static p => p.Fill(p.Whole, Enamel)
            .Fill(Figure.Box(32, 64).At(-16, 0), Mint.WithAlpha(0.55f)).Fill(Figure.Box(64, 32).At(0, 16), Mint.WithAlpha(0.55f)),
            mipmaps: true);
        // The cloth is larger than one tile, so the texture has to repeat.
        cloth.Wrap = TextureWrap.Repeat;
        return cloth;
    }
}
