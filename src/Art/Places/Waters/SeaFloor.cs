/*
 * Makes plants, a chest, a castle and a starfish as shapes around the origin, to be placed by the
 * caller. Weed and coral are shaded by height, dark at the bottom and light at the top, with
 * divisors that fit their present size; whoever makes them taller must change these too.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>What grows and lies under water. It stands on y = 0 and is some 16 high.</summary>
public static class SeaFloor
{
    /// <summary>Long leaves that could sway.</summary>
    public static Shape Weed(Color color) => Shape.Many(5, i =>
    {
        // The middle leaf is the tallest: the heights are 10.8, 12.4, 16, 12.4 and 10.8. The outer
        // ones lean outwards, by up to 1.8.
        float x = 1.7f * (i - 2), height = 16 - 2.6f * MathF.Abs(i - 2) - (i % 2), lean = 0.9f * (i - 2);
        // The roots stand at half the spacing, so the leaves spring from one tuft, and the middle
        // points sway to either side. The width starts at about 0.6, swells to 1.25 and ends near
        // 0.2, never at zero.
        return Shape.Sweep([new(0.5f * x, 0, 0), new(x + 0.9f, 0.33f * height, 0),
            new(x - 0.7f + 0.5f * lean, 0.66f * height, 0), new(x + lean, height, 0)],
            along => 1.15f * Maths.Sin(25 + 150 * along) + 0.1f, flatness: 0.45f, steps: 22, segments: 10)
                .Paint(point => Color.Lerp(color.Darker(0.3f), color.Lighter(0.2f), point.Y / 16));
    });

    /// <summary>
    /// A flat fan in the plane z = 0.
    /// </summary>
    public static Shape Coral(Color color)
    {
        // Starts straight up at 90 degrees, with three more generations: 1 + 2 + 4 + 8 = 15
        // branches.
        var coral = Branch(new(0, 0, 0), 90, 6.4f, 1.55f, 3);
        // Painted once as a whole, since the shade depends on the height above the ground; the
        // highest branch ends at about 15.7.
        return coral.Paint(point => Color.Lerp(color.Darker(0.22f), color.Lighter(0.3f), point.Y / 15));

        // Each call makes one branch and, while any generations are left, the two that grow from
        // its end. One more generation about doubles the number of shapes.
        static Shape Branch(Vector3 from, float turn, float length, float radius, int left)
        {
            var to = from + length * new Vector3(Maths.Cos(turn), Maths.Sin(turn), 0);
            // Narrows to 0.8 of its radius; the next ones start with 0.78, so no step shows at the
            // fork.
            var branch = Shape.Capsule(from, to, radius, 0.8f * radius);
            // What Add returns is dropped here, so this relies on Add extending the branch itself.
            // The uneven angles and lengths keep the coral from looking symmetrical.
            if (left > 0) branch.Add(Branch(to, turn + 34, 0.7f * length, 0.78f * radius, left - 1))
                .Add(Branch(to, turn - 30, 0.72f * length, 0.78f * radius, left - 1));
            return branch;
        }
    }

    /// <summary>An old chest that is not quite shut.</summary>
    public static Shape Chest() => Shape.Box(14, 6.5f, 8, 0.7f).Move(0, 3.2f, 0).Paint(Cocoa)
        .Add(Shape.Capsule(new(-5.6f, 0, 0), new(5.6f, 0, 0), 4).Scale(1, 0.8f, 1).Turn(-16, 0, 0).Move(0, 7.4f, -0.7f)
            .Paint(Cocoa.Lighter(0.1f)))
        .Add(Shape.Many(7, i => Shape.Cylinder(1.1f, 0.4f).Turn(60, 40 * i, 0).Move(-4.4f + 1.5f * i, 6.9f, 3.2f)
            .Paint(Sunshine)))
        .Add(Shape.Many(2, i => Shape.Box(1.3f, 10, 8.6f, 0.4f).Move(-4.4f + 8.8f * i, 5, 0.1f).Paint(Brass)))
        .Add(Shape.Box(2, 2.4f, 0.8f, 0.3f).Move(0, 5.2f, 4.2f).Paint(Brass));

    /// <summary>A toy castle with two towers, 24 high.</summary>
    public static Shape Castle() => Tower(2.7f, 15, Steel, Burner).Move(-4.6f, 0, 0)
        .Add(Tower(2.3f, 10.5f, Steel, Lilac).Move(4.8f, 0, 0.6f))
        .Add(Shape.Box(9, 8, 4.4f, 0.6f).Move(0, 4, 0).Paint(SteelShade))
        .Add(Shape.Many(3, static i => Shape.Box(1.7f, 1.8f, 4.2f, 0.4f).Move(2.6f * (i - 1), 8.6f, 0))
            .Paint(SteelShade))
        .Add(Shape.Capsule(new(0, 0.4f, 1.6f), new(0, 3.2f, 1.6f), 1.7f).Scale(1, 1, 0.6f).Move(0, 0, 1.3f).Paint(Burner));

    /// <summary>
    /// The dots are first moved out along the upper arm and then turned by 72 degrees each; the
    /// other way round they would all lie on one arm. The final lift of 4 brings the tips of the
    /// two lower arms, about 4 below the centre, down to the ground.
    /// </summary>
    public static Shape Starfish(Color color) => FishForm.Upright(Shape.Extrude(Outline.Star(5, 5, 2.1f, 0.9f), 1.5f, 0.7f))
        .Paint(color)
        .Add(Shape.Many(5, i => Shape.Ball(0.5f).Move(0, 2.6f, 0.8f).Turn(0, 0, 72 * i).Paint(color.Lighter(0.5f))))
        .Add(FishForm.EyeOf(0.62f).Move(0.9f, 0.4f, 0.8f).AndMirrored()).Move(0, 4, 0);

    /// <summary>
    /// Stands around its own axis. The roof's width and height follow the radius, not the wall: a
    /// radius of 2.7 on a wall of 15 ends at about 23.6. The window sits 0.1 inside the wall's
    /// radius and so stands out by 0.4.
    /// </summary>
    static Shape Tower(float radius, float height, Color wall, Color roof) =>
        Shape.Lathe(22, (0, 0), (radius, 0, 0.3f), (radius, height, 0.2f), (0, height)).Paint(wall)
            .Add(Shape.Lathe(22, (0, height), (1.35f * radius, height, 0.4f), (0, height + 3.2f * radius, 0.3f)).Paint(roof))
            .Add(Shape.Ball(0.9f, 1.3f, 0.5f).Move(0, 0.72f * height, radius - 0.1f).Paint(Burner));
}
