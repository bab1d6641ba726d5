/*
 * Builds the backdrop in layers that each lie a little nearer to the player than the last: bricks,
 * arch, glowing mouth and flickering flames. All but the bricks hang on one node at Mouth, so the
 * oven moves as a whole.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG146;

/// <summary>The brick wall of a pizzeria, in front of which pale dough stands out, and the fire that waits for it.</summary>
static class BrickOven
{
    const float Width = 150, Height = 170, Brick = 18, MouthRadius = 11;

    static readonly Vector3 Mouth = new(-24, 2, Kitchen.WallZ + 0.7f);
    static readonly Color Clay = Color.Hex(0xE39A7C);

    public static void Build(SceneObject root)
    {
        // The pattern's coordinates come from the position divided by Brick, so bricks keep their
        // size if the wall's changes.
        root.Part("Bricks", Materials.Clay.Patterned(Patterns.Bricks, Clay), static () => Shape
            .Surface(1, 1, static (u, v) => new((0.5f - u) * Width, v * Height, 0))
            .Map(static point => new Vector2(-point.X, point.Y) / Brick)).At(0, 0, Kitchen.WallZ + 0.5f).WithoutShadow();
        var oven = root.AddChild("Oven", Mouth);
        // The stones are raised to their radius before they turn. The angle 18 * i - 90 runs from
        // -90 over 0 at stone 5 to 90, a half circle.
        oven.Part("Arch", Materials.Clay, static () => Shape.Many(11, static i => Shape.Box(3.6f, 4.2f, 2.4f, 0.5f)
                .Paint(i % 2 == 0 ? Enamel.Darker(0.08f) : Trim.Darker(0.2f)).Move(0, MouthRadius + 2, 0).Turn(0, 0, 18 * i - 90)
                .Move(0, 5, 0))
            .Add(Shape.Box(30, 2, 5, 0.5f).Paint(Enamel.Darker(0.08f)).Move(0, 3.6f, 1))).WithoutShadow();
        // Each smaller half disc lies 0.1 further forward, so that they don't flicker through one
        // another.
        oven.Part("Heat", Materials.Glow,
            static () => Arch(MouthRadius + 0.4f, Color.Hex(0x7A2F3C)).Add(Arch(9, Color.Hex(0xC9482F)).Move(0, 0, 0.1f))
            .Add(Arch(6.4f, Tangerine).Move(0, 0, 0.2f))).At(0, 5, 0.2f).WithoutShadow();
        var fire = oven.AddChild("Fire", new(0, 5, 0.8f)).AsMover();
        // Sizes are 0.72, 0.86, 1, 0.86 and 0.72, highest in the middle.
        fire.Part("Flames", Materials.Glow,
            static () => Shape.Many(5, static i => Flame(1 - 0.14f * MathF.Abs(i - 2)).Move(3 * (i - 2), 0, 0)))
            .WithoutShadow();
        // Scale is 1 at both ends, so the loop has no jump.
        fire.Animate(Clip.Loop("Flicker", 0.7f).Scale("Flames", 1, (0.2f, 1.12f), (0.45f, 0.92f), (0.7f, 1)));
    }

    static Shape Arch(float radius, Color color) => Shape.Surface(1, 20, (u, v) =>
        (1 - u) * radius * new Vector3(Maths.Cos(180 * v), Maths.Sin(180 * v), 0)).Paint(color);

    static Shape Flame(float size) => Shape.Lathe(14, (0, 0, 0, Sunshine), (1.7f, 1.2f, 1), (0.9f, 4.4f, 1.5f), (0, 7, 0, Tomato))
        .Scale(size, size, 0.2f);
}
