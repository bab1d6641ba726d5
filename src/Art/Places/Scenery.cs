using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// Trees, stones, houses and boats for landscapes. They stand on y = 0 and are made for the distance: join as many as you like
/// into one part.
/// </summary>
public static class Scenery
{
    /// <summary>Three skirts of needles, 18 high.</summary>
    public static Shape Pine(Color color, int seed = 0) => Detail.Coarse(() =>
    {
        var tree = Shape.Cylinder(0.9f, 4, segments: 8).Paint(Cocoa);
        for (int i = 0; i < 3; i++)
        {
            float wide = 5.4f - 1.3f * i, foot = 2.6f + 4 * i;
            tree.Add(Shape.Lathe(14, (0, foot + 0.8f), (wide, foot, 0.5f), (0.4f * wide, foot + 3.6f, 1),
                (0, foot + 6.6f - 0.3f * i))
                .Wobble(0.02f, seed + i).Paint(point => Color.Lerp(color.Darker(0.18f), color.Lighter(0.12f),
                    (point.Y - foot) / 5)));
        }
        return tree;
    });

    /// <summary>A crown of balls on a short trunk, 14 high.</summary>
    public static Shape Tree(Color color, int seed = 0) => Detail.Coarse(() =>
        Shape.Sweep([new(0, 0, 0), new(0.3f, 3, 0), new(0, 6, 0)], along => 1.1f - 0.4f * along, segments: 8).Paint(Cocoa)
            .Add(Shape.Join(Shape.Ball(4.6f).Move(0, 8.6f, 0), Shape.Ball(3.4f).Move(3.3f, 7, 0.8f), Shape.Ball(3.2f)
                .Move(-3.3f, 7.3f, 1),
                    Shape.Ball(2.7f).Move(0.8f, 11.6f, 0.6f), Shape.Ball(2.6f).Move(-1, 6.4f, 2.6f))
                .Wobble(0.03f, seed).Paint(point => Color.Lerp(color.Darker(0.16f), color.Lighter(0.2f),
                    Maths.SmoothStep(4, 14, point.Y)))));

    /// <summary>Clipped into a heart that faces +z, 15 high.</summary>
    public static Shape HeartTree(Color color) => Detail.Coarse(() =>
        Shape.Capsule(new(0, 0, 0), new(0, 5, 0), 0.9f, 0.7f).Paint(Cocoa)
            .Add(Sculpt.Heart(6).Paint(point => Color.Lerp(color.Darker(0.14f), color.Lighter(0.22f),
                Maths.SmoothStep(-4, 6, point.Y))).Move(0, 9.6f, 0)));

    /// <summary>A leaning palm, 16 high.</summary>
    public static Shape Palm() => Detail.Coarse(() =>
        Shape.Sweep([new(0, 0, 0), new(0.8f, 6, 0), new(3, 13, 0)], along => 1 - 0.45f * along, segments: 9).Paint(Grain)
            .Add(Shape.Many(7, i => Shape.Sweep([new(0, 0, 0), new(3.2f, 1.4f, 0), new(6.4f, -1.8f, 0)],
                along => 1.25f * Maths.Sin(20 + 155 * along),
                flatness: 0.25f, segments: 8).Paint(i % 2 == 0 ? DarkLeaf : Pea).Turn(0, i * 360f / 7, 0).Move(3, 13.2f, 0)))
            .Add(Shape.Many(3, i => Shape.Ball(0.9f).Paint(Cocoa).Move(3 + Maths.Cos(120 * i), 12.3f, 1 + Maths.Sin(120 * i)))));

    public static Shape Rock(float size, Color color, int seed = 0) => Detail.Coarse(() =>
        Shape.Ball(1.25f * size, 0.8f * size, size, squareness: 2.5f).Wobble(0.07f, seed)
            .Paint(point => Color.Lerp(color.Darker(0.2f), color.Lighter(0.25f),
                Maths.SmoothStep(-0.2f * size, 0.8f * size, point.Y))));

    /// <summary>A tuft of reeds with two bulrushes, 9 high.</summary>
    public static Shape Reeds(int seed = 0) => Detail.Coarse(() => Shape.Many(7, i =>
    {
        float x = (i - 3) * 0.7f, lean = 0.5f * (i - 3) + Shape.Jitter(i, seed) - 0.5f,
            height = 5.5f + 3 * Shape.Jitter(i, seed + 1);
        var blade = Shape.Sweep([new(x, -0.5f, 0), new(x + 0.3f * lean, 0.5f * height, 0), new(x + lean, height, 0.2f)],
            along => 0.32f - 0.24f * along, segments: 6)
            .Paint(Color.Lerp(DarkLeaf, Leaf, Shape.Jitter(i, seed + 2)));
        return i % 3 == 1 ? blade.Add(Shape.Capsule(new(x + lean, height, 0.2f), new(x + 1.2f * lean, height + 1.6f, 0.2f), 0.45f)
            .Paint(Cocoa)) : blade;
    }));

    public static Shape Cloud(int seed = 0) => Detail.Coarse(() => Shape.Many(5, i =>
        Shape.Ball(8 + 5 * Shape.Jitter(i, seed), 4.5f + 3.5f * Maths.Sin(45 * i), 4)
            .Move(10.5f * (i - 2), 2.6f * Maths.Sin(45 * i), 0)).Paint(Enamel));

    /// <summary>A gabled house, 11 high.</summary>
    public static Shape House(Color wall, Color roof) => Detail.Coarse(() =>
        Shape.Box(9, 7, 7, 0.5f).Move(0, 3.4f, 0).Paint(wall)
            .Add(FishForm.Upright(Shape.Extrude([(-5.6f, 6.4f, 0.3f), (5.6f, 6.4f, 0.3f), (0, 11.2f, 0.5f)], 8.4f, 0.5f))
                .Paint(roof))
            .Add(Shape.Box(1.9f, 3.6f, 0.4f, 0.2f).Move(-2, 1.8f, 3.5f).Paint(Cocoa))
            .Add(Shape.Box(2.1f, 2.1f, 0.4f, 0.2f).Move(2, 4, 3.5f).Paint(Glass))
            .Add(Shape.Box(1.7f, 1.7f, 0.4f, 0.2f).Move(0, 8, 4.1f).Paint(Glass)));

    /// <summary>Striped, with a lamp, 26 high.</summary>
    public static Shape Lighthouse() => Detail.Coarse(() =>
    {
        static Color StripeAt(Vector3 point) => (int)(point.Y / 4.2f) % 2 == 0 ? Enamel : Coral;
        var tower = new Shape();
        for (int i = 0; i < 5; i++)
        {
            float from = 4.2f * i, to = from + 4.2f;
            tower.Add(Shape.Lathe(20, (3.6f - 0.08f * from, from), (3.6f - 0.08f * to, to)).Paint(StripeAt(new(0, from + 1, 0))));
        }
        return tower.Add(Shape.Cylinder(3, 0.8f, segments: 18).Move(0, 21, 0).Paint(Iron))
            .Add(Shape.Cylinder(1.5f, 3, segments: 14).Move(0, 21.6f, 0).Paint(Sunshine))
            .Add(Shape.Lathe(16, (2.2f, 24.4f, 0.2f), (0, 27)).Paint(Coral));
    });

    /// <summary>A little sailing boat, 15 high, seen from the side.</summary>
    public static Shape SailingBoat(Color sail) => Detail.Coarse(() =>
        FishForm.Upright(Shape.Extrude([(-6, 2, 0.3f), (6, 2, 0.3f), (4, -0.6f, 0.9f), (-4, -0.6f, 0.9f)], 3, 1)).Paint(Enamel)
            .Add(Shape.Cylinder(0.25f, 13, segments: 6).Move(0.4f, 1.5f, 0).Paint(Wood))
            .Add(FishForm.Upright(Shape.Extrude([(0.1f, 3.2f, 0.2f), (0.1f, 14, 0.3f), (-5.4f, 3.2f, 0.4f)], 0.5f)).Paint(sail))
            .Add(FishForm.Upright(Shape.Extrude([(0.9f, 3.2f, 0.2f), (0.9f, 11.6f, 0.3f), (4.6f, 3.2f, 0.4f)], 0.5f))
                .Paint(sail.Lighter(0.4f))));
}
