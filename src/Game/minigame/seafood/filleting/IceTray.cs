/*
 * Builds a steel tray with a bed of ice and a garnish under the given parent, and lays a hidden
 * fillet on it. The caller gets only that fillet back and has to make it visible when it is due.
 * Build stacks the layers by height from Floor, so a change there lifts them all together.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>A tray of crushed ice behind the board, where the first fillet goes.</summary>
static class IceTray
{
    const float Width = 34, Depth = 11, Floor = 1.5f, FilletSize = 0.8f;
    const int Lumps = 110;

    static readonly Vector3 Place = new(3.5f, 0, -17);

    static readonly Material Ice = new("Crushed ice") { Gloss = 0.8f, Glow = 0.25f };

    /// <returns>The fillet, which isn't there yet.</returns>
    public static SceneObject Build(SceneObject parent, RawFish fish)
    {
        var tray = parent.AddChild("Ice tray", Place);
        // The glassy slab is 1.2 smaller, which leaves a steel rim of 0.6 all round, and 0.1
        // higher, or the steel would cover it.
        tray.Part("Tray", Materials.Steel, static () => Slab(Width, Depth, 2.2f, Floor).Paint(KnifeGrip.Lighter(0.3f))
            .Add(Slab(Width - 1.2f, Depth - 1.2f, 1.7f, Floor + 0.1f).Paint(Glass)));
        tray.Part("Ice", Ice, CrushedIce).At(0, Floor, 0).WithoutShadow();
        tray.Part("Garnish", Materials.Vegetable, Garnishes).At(0, Floor + 0.6f, 0);
        // Thickness is scaled too, so the underside stays 0.5 above Floor: a thickness of 2 gives
        // 1.5 + 0.5 + 1.6 = 3.6.
        return tray.Part("Fillet", FishPicture.Material, Meshes.Of(fish, static it => it.LowerFillet()))
            .At(2.5f, Floor + 0.5f + FilletSize * fish.Thickness, 0.2f).Turned(0, 6, 0).Scaled(FilletSize).Hidden();
    }

    static Shape CrushedIce() => Detail.Coarse(static () => Shape.Many(Lumps, static i =>
    {
        // Each use of Jitter takes another second number, so that size, place, tilt and tint don't
        // vary in step.
        float size = 0.5f + 0.5f * Shape.Jitter(i);
        var place = new Vector3((Width - 3) * (Shape.Jitter(i, 1) - 0.5f), 0.2f, (Depth - 3) * (Shape.Jitter(i, 2) - 0.5f));
        return Shape.Box(1.5f * size, 1.1f * size, 1.3f * size, 0.3f * size)
            .Turn(60 * Shape.Jitter(i, 3), 360 * Shape.Jitter(i, 4), 40 * Shape.Jitter(i, 5))
            .Paint(Color.Lerp(Glass, Color.White, Shape.Jitter(i, 6))).Move(place);
    }));

    static Shape Garnishes() => Foods.Lemon.Slice().Scale(0.8f).Turn(38, 20, 0).Move(-11.6f, 1.2f, 1.6f)
        .Add(Foods.Lemon.Slice().Scale(0.8f).Turn(30, -10, 0).Move(-9.4f, 0.9f, 2.6f))
        .Add(Garnish.Sprig().Scale(1.5f).Move(-12.6f, 0.7f, -2))
        .Add(Garnish.Sprig().Scale(1.3f).Turn(0, 50, 0).Move(13.4f, 0.7f, 2.4f));

    static Shape Slab(float width, float depth, float corner, float height) =>
        Shape.Extrude(Outline.Rectangle(width, depth, corner), height, 0.3f).Move(0, height / 2, 0);
}
