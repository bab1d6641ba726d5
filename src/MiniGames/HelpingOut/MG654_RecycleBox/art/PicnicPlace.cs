/*
 * Builds a picnic scene under a single object: lawn, cloth, a row of trees and flowers, with a
 * basket and a guest only if the stage has room at its sides. The places are fixed numbers, so if
 * the cloth is resized or moved, basket, guest and flowers have to be moved too.
 */
namespace Kelu.MiniGames.MG654;

/// <summary>A meadow with a yellow picnic cloth, seen from +z and above.</summary>
static class PicnicPlace
{
    const float ClothWidth = 172, ClothDepth = 104, ClothZ = -42, CheckSize = 26;

    static readonly Color Lawn = Palette.Rgb(0xC2EBA6), Leaves = Palette.Rgb(0x86CF84);

    public static void Build(SceneObject parent)
    {
        var place = parent.AddChild("Picnic place");
        place.Part("Lawn", Materials.Clay, static () => Shape.Ground(520, 420, 8).Paint(Lawn)).At(0, -0.6f, -60)
            .WithoutShadow();
        // It reaches from x = -86 to 86 and from z = -94 to 10. The lawn lies 0.6 lower, so it
        // doesn't show through.
        place.Part("Cloth", Materials.Clay.Patterned(Patterns.Gingham, Palette.Rgb(0xFFD23C)), static () =>
            Shape.Ground(ClothWidth, ClothDepth, 10).MapFromAbove(CheckSize)).At(0, 0, ClothZ).WithoutShadow();
        place.Part("Trees", Materials.Clay, Trees);
        if (MiniGameStage.HasRoomAtSides) BuildSides(place);
        place.Part("Flowers", Materials.Clay, Flowers).WithoutShadow();
    }

    /// <summary>Somebody with a basket, where the window shows them whole.</summary>
    static void BuildSides(SceneObject place)
    {
        var basket = new WovenBasket { Radius = 12, Height = 12, HasHandles = true }.Build(place).At(-88, 0, -92);
        Foods.Whole(basket, Foods.Apple).At(-5, 8, 3).Turned(20, 0, 14);
        Foods.Whole(basket, Foods.Lemon).At(1, 9, 5).Turned(60, 0, 30);
        Foods.Whole(basket, Foods.Apple).At(5.5f, 8, 1).Turned(10, 60, -18);
        Foods.Whole(basket, Foods.Pumpkin).At(0, 7, -4);
        var guest = Customers.Build(place, 0);
        guest.Object.At(89, 0, -92).Turned(0, -14, 0).Scaled(1.7f);
        guest.HoldsStill = true;
    }

    /// <summary>Daisies between the cloth and the hedge, and at its sides.</summary>
    static Shape Flowers() => Detail.Coarse(static () => Shape.Many(22, static i =>
    {
        Color[] petals = [Palette.Enamel, Palette.Rose.Lighter(0.3f), Palette.Lilac.Lighter(0.3f)];
        // Each pair i, i + 1 shares a distance, one flower on either side: 12 for the first, 84
        // for i = 16, before the jitter. Those from 88 on are past the cloth's edge, so they are
        // strewn along its sides instead of behind it.
        float side = i % 2 == 0 ? 1 : -1, x = 12 + 9 * (i / 2) + 5 * Shape.Jitter(i, 1);
        float z = x < 88 ? -104 - 18 * Shape.Jitter(i, 2) : -80 + 90 * Shape.Jitter(i, 3);
        return Shape.Ball(1.1f, 0.5f, 1.1f).Move(1.4f, 0, 0).Around(5).Paint(petals[i % 3])
            .Add(Shape.Ball(0.9f, 0.8f, 0.9f).Paint(Palette.Sunshine)).Move(side * x, 1, z);
    }));

    /// <summary>
    /// Thirteen trees, i from -2 to 10, stand 30 apart from x = -180 to 180. They are painted
    /// before they are moved, so the shading from -8 to 13 is measured from each tree's middle.
    /// </summary>
    static Shape Trees() => Shape.Join(Enumerable.Range(-2, 13).Select(static i =>
        Detail.Coarse(() => Shape.Ball(17 + 5 * Shape.Jitter(i, 1), 13, 11).Wobble(0.04f, i)).Paint(static point =>
            Color.Lerp(Leaves.Darker(0.12f), Leaves.Lighter(0.2f), Maths.SmoothStep(-8, 13, point.Y)))
            .Move(30 * (i - 4), 6, -142 - 6 * Shape.Jitter(i, 2))));
}
