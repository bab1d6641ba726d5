using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG141;

/// <summary>The graters. Their faces lie on y = 0, with the handle towards +z or −z.</summary>
static class Boards
{
    /// <summary>A steel blade with slots, held by its handle.</summary>
    public static void Steel(SceneObject root)
    {
        root.Part("Blade", Materials.Steel, () => Shape.Extrude(Outline.Rectangle(12, 29, 1.2f), 0.5f).Paint(Palette.Steel)
            .Move(0, -0.1f, 0).Add(Shape.Many(72, Slot).Paint(SteelShade.Darker(0.2f))));
        root.Part("Frame", Materials.Enamel, Frame);
        PlayerHand.Left(root, HandPose.Grip).WithArmTurned(0, 30).Object.At(0, 0, 18.5f).Scaled(0.85f);
    }

    /// <summary>A blue plate, on which ginger stands out, with rows of little thorns and a rim that keeps the pulp.</summary>
    public static void Enamelled(SceneObject root) => root.Part("Plate", Materials.Enamel, () =>
    {
        var blue = Sky;
        var rimAndHandle = Shape.Capsule(new(-7, 0.4f, 10.9f), new(7, 0.4f, 10.9f), 0.6f)
            .Add(Shape.Capsule(new(0, 0, -10), new(0, 0, -17), 1.3f, 1));
        return Shape.Extrude([(-6.2f, -10, 1.5f), (6.2f, -10, 1.5f), (8, 12.5f, 2), (-8, 12.5f, 2)], 0.7f).Paint(blue)
            .Add(Shape.Many(84, Thorn).Paint(blue.Lighter(0.6f))).Add(rimAndHandle.Paint(blue.Darker(0.15f)));
    });

    /// <summary>A round dish with rings of thorns, and a moat for what is grated.</summary>
    public static void Ceramic(SceneObject root) => root.Part("Dish", Materials.Enamel, () => Shape.Lathe(
            40, (0, -0.9f, 0, Mint), (9.5f, -0.9f, 0.5f), (12.6f, 0.9f, 0.5f), (11.8f, 1, 0.3f, Mint.Lighter(0.3f)),
            (9.4f, -0.4f, 0.6f, Mint.Darker(0.2f)), (8, 0, 0.4f, Mint), (0, 0))
        .Add(Shape.Many(5, RingOfThorns).Paint(Enamel)));

    static Shape Frame()
    {
        const float HalfWidth = 6.1f, HalfLength = 14.4f;
        return Bar(HalfWidth, -HalfLength, HalfWidth, HalfLength).Add(Bar(-HalfWidth, -HalfLength, -HalfWidth, HalfLength))
            .Add(Bar(-HalfWidth, HalfLength, HalfWidth, HalfLength)).Add(Bar(-HalfWidth, -HalfLength, HalfWidth, -HalfLength))
            .Add(Shape.Capsule(new(0, 0, 15), new(0, 0, 22), 1.1f, 1)).Paint(Coral);

        static Shape Bar(float x, float z, float toX, float toZ) => Shape.Capsule(new(x, 0, z), new(toX, 0, toZ), 0.65f);
    }

    /// <summary>Six to a row, each row a little aside from the one before.</summary>
    static Shape Slot(int i) => Shape.Ball(0.7f, 0.34f, 0.4f, segments: 7)
        .Move(1.8f * (i % 6) - 4.7f + 0.5f * (i / 6 % 2), 0.12f, 2.2f * (i / 6) - 12.1f);

    static Shape Thorn(int i) => Shape.Ball(0.32f, 0.5f, 0.32f, segments: 6)
        .Move(1.75f * (i % 7 - 3) + 0.6f * (i / 7 % 2) - 0.3f, 0.4f, 1.25f * (i / 7) - 8.2f);

    static Shape RingOfThorns(int ring) =>
        Shape.Ball(0.3f, 0.45f, 0.3f, segments: 6).Move(1.6f * ring + 0.7f, 0, 0).Around(5 + 7 * ring);
}
