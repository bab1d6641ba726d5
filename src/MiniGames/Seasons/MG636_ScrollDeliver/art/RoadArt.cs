/*
 * Makes the models of the cone, the dustbin and the beach ball, and the picture for the game's
 * icon. Cone and dustbin stand on their place at height 0, whereas the ball hangs 3 below its own.
 * BallBullet puts it at 12 and scales it by 0.75, so its middle comes to 9.75, just its scaled
 * radius above the ground. BallBullet then rolls the returned part about its x axis, on which the
 * white caps lie.
 */
namespace Kelu.MiniGames.MG636;

/// <summary>What stands and rolls in the way.</summary>
static class RoadArt
{
    static readonly Color Safety = Palette.Rgb(0xFF8A3C), Bin = Palette.Rgb(0x3FB7A6);

    /// <summary>
    /// Ball picks the colour by the angle about the x axis, as a fraction of a turn plus 1, which
    /// keeps the index from being negative. For -0.25 that is 0.75 * 6 = 4.5, so index 4. The 6
    /// there has to match the number of entries.
    /// </summary>
    static readonly Color[] Sectors =
        [Palette.Coral, Palette.Enamel, Palette.Sunshine, Palette.Enamel, Palette.Sky, Palette.Enamel];

    /// <summary>20 high.</summary>
    public static SceneObject Cone(SceneObject parent) => parent.Part("Model", Materials.Enamel, static () =>
        Shape.Box(15, 2, 15, 0.9f).Move(0, 1, 0).Paint(Safety.Darker(0.2f))
            .Add(Shape.Lathe(28, (0, 1.8f), (5.9f, 1.8f, 0.3f), (4.6f, 7)).Paint(Safety))
            .Add(Shape.Lathe(28, (4.6f, 7), (3.4f, 12)).Paint(Palette.Enamel))
            .Add(Shape.Lathe(28, (3.4f, 12), (1.6f, 19.6f, 0.8f), (0, 20)).Paint(Safety)));

    /// <summary>With a lid that does not quite close, 27 high.</summary>
    public static SceneObject Dustbin(SceneObject parent) => parent.Part("Model", Materials.Enamel, static () =>
        Shape.Lathe(32, (0, 0), (7.4f, 0, 0.8f), (9, 19), (0, 19)).Paint(Bin)
            .Add(Shape.Many(8, static i => Shape.Capsule(new(0, 3, 7.9f), new(0, 16.5f, 8.9f), 0.6f).Turn(0, 45 * i + 22, 0))
                .Paint(Bin.Darker(0.16f)))
            .Add(Shape.Lathe(32, (0, 0), (10, 0, 0.7f), (9.4f, 2.4f, 1), (3, 4.6f, 1), (0, 4.8f)).Turn(7, 0, -5).Move(0, 19.4f, 0)
                .Add(Shape.Sweep([new(-2.6f, 23.6f, 0), new(-1.8f, 26, 0), new(1.8f, 26, 0), new(2.6f, 23.6f, 0)], 0.75f))
                .Paint(Bin.Lighter(0.28f))));

    /// <summary>Its middle hangs below its place, so that it rolls on the ground.</summary>
    public static SceneObject Ball(SceneObject parent) => parent.AddChild("Middle", new(0, -3, 0)).Part(
        "Model", Materials.Enamel, static () => Shape.Ball(13, 13, 13, segments: 48).Turn(0, 0, 90)
            .Paint(static point => MathF.Abs(point.X) > 12.4f ? Palette.Enamel
                : Sectors[(int)((MathF.Atan2(point.Z, point.Y) / MathF.Tau + 1) * 6) % 6]));

    /// <summary>A boy behind a present, which stands for the game.</summary>
    public static void Icon(SceneObject parent)
    {
        Children.Boy(parent).Object.At(0, 2, -5);
        parent.Part("Present", Materials.Clay, static () => GiftBox.Wrapped(Palette.Cherry, Palette.Enamel))
            .Scaled(0.8f).Turned(0, 24, 0).At(0, 0, 4);
    }
}
