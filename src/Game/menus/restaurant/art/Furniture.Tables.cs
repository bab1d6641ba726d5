/*
 * Builds the tables and seats, each around the origin with its foot on height 0. Where a seat has
 * a back, it is on the -x side, so whoever sits there looks towards +x. Parts overlap a little or
 * meet exactly, and each is painted before it is joined to parts of another colour. Patterns such
 * as checks, staves and rings are worked out from the position of a point and need no picture.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

// Tables, some 6.5 high, and chairs, whose seats are 3 high.
static partial class Furniture
{
    /// <summary>
    /// The leg ends at 5.4, just where the top begins; change both numbers together.
    /// </summary>
    static Shape RoundTable() => Shape.Lathe((0, 0), (2.7f, 0, 0.4f), (2.4f, 0.9f, 0.3f), (0.8f, 1.5f, 0.4f), (0.7f, 5.4f),
        (0, 5.4f))
        .Paint(Grain).Add(Shape.Cylinder(4.3f, 1, 0.4f).Paint(Wood).Move(0, 5.4f, 0));

    /// <summary>
    /// The three rods lean back from -2.6 to -3.1, where the rail crosses their upper ends.
    /// </summary>
    public static Shape WoodenChair() => Shape.Box(6, 1, 6, 0.45f).Paint(Wood).Move(0, 2.9f, 0)
        .Add(Legs(2.3f, 2.3f, 2.6f, 0.45f).Paint(Grain))
        .Add(Shape.Many(3, i => Shape.Capsule(new(-2.6f, 3.4f, 1.9f * (i - 1)), new(-3.1f, 7.6f, 1.9f * (i - 1)), 0.35f))
            .Paint(Grain))
        .Add(Shape.Box(0.9f, 1.7f, 5.8f, 0.4f).Paint(Wood).Move(-3.1f, 8.1f, 0));

    /// <summary>A cloth with checks hangs over its edge.</summary>
    static Shape GinghamTable() => Legs(3.1f, 3.1f, 5, 0.5f).Paint(Trim)
        .Add(Shape.Surface(24, 24, static (u, v) =>
        {
            // The cloth is laid out flat first, 10.4 wide, so x and z run from 5.2 to -5.2 and go
            // beyond the table top.
            var (x, z) = (10.4f * (0.5f - u), 10.4f * (0.5f - v));
            // How far the point lies outside the top: zero up to 4.2, and 1 at the hem.
            float over = MathF.Max(0, MathF.Max(MathF.Abs(x), MathF.Abs(z)) - 4.2f);
            // The folds grow with the overhang, so the cloth stays smooth on the table.
            float fold = 0.22f * MathF.Sin(3 * (x + z)) * MathF.Min(over, 1);
            // What lies outside is held at the edge and let down instead: at x = 5.2 the point
            // goes back to 4.3, give or take the fold, and down from 6.5 to 4.6.
            return new(Math.Clamp(x, -4.3f, 4.3f) + fold, 6.5f - 1.9f * over, Math.Clamp(z, -4.3f, 4.3f) - fold);
        }).PaintAcross(static uv =>
        {
            // Counts the odd stripes that cross here, out of twelve each way: two give the dark
            // check, one the middle tone, none the white.
            int dark = ((int)(uv.X * 12) % 2) + ((int)(uv.Y * 12) % 2);
            return dark == 2 ? Cherry.Lighter(0.1f) : dark == 1 ? Rose : Enamel;
        }));

    static Shape Stool() => Shape.Cylinder(2.9f, 1.3f, 0.5f).Paint(Cherry.Lighter(0.12f)).Move(0, 2.5f, 0)
        .Add(Legs(1.8f, 1.8f, 2.8f, 0.4f).Paint(Trim));

    /// <summary>
    /// The bark is rippled only up to 5.8, which leaves the cut face round. Its rings come from the
    /// radius: 1 gives 2, which is even and Wood, 1.5 gives 3 and Dough.
    /// </summary>
    static Shape TreeStump() => Shape.Lathe((0, 0), (4.6f, 0, 0.6f), (3.5f, 1.8f, 1), (3.6f, 6, 0.5f), (0, 6.1f))
        .Deform(static point =>
            point.Y > 5.8f ? point : point with { X = point.X * Bark(point), Z = point.Z * Bark(point) })
        .Paint(static point => point.Y > 5.7f ? (int)(2.2f * new Vector2(point.X, point.Z).Length()) % 2 == 0 ? Wood : Dough
            : Cocoa)
        .Add(Shape.Ball(1.2f, 0.7f, 1.2f).Paint(Coral).Move(3.7f, 2.9f, 2.2f))
        .Add(Shape.Capsule(new(3.7f, 1, 2.2f), new(3.7f, 2.6f, 2.2f), 0.4f).Paint(Enamel));

    /// <summary>
    /// Seven ridges, a whole number so that they join at the back, each 7 percent out and in.
    /// </summary>
    static float Bark(Vector3 point) => 1 + 0.07f * MathF.Cos(7 * MathF.Atan2(point.Z, point.X));

    static Shape Toadstool() => Shape.Lathe((0, 0), (1.9f, 0, 0.5f), (1.4f, 1.6f, 0.4f), (1.7f, 2.4f), (0, 2.4f)).Paint(Enamel)
        .Add(Shape.Lathe((0, 2), (3.6f, 2, 0.5f), (3, 3.3f, 0.9f), (0, 3.9f)).Paint(Cherry))
        .Add(Shape.Ball(0.75f, 0.3f, 0.75f).Move(2.3f, 3.4f, 0).Around(5).Paint(Enamel));

    /// <summary>
    /// The factor 3.2 is close to 10 / pi, so one turn makes some twenty staves in two tones, and
    /// the pattern meets at the back. The hoops are stretched in height before they are moved, or
    /// their places would be stretched too.
    /// </summary>
    static Shape Barrel() => Shape.Lathe((0, 0), (3.2f, 0, 0.3f), (4.1f, 3, 2.5f), (3.2f, 6, 0.3f), (0, 6))
        .Paint(static point => (int)(10 + 3.2f * MathF.Atan2(point.Z, point.X)) % 2 == 0 ? Wood : Wood.Darker(0.08f))
        .Add(Shape.Torus(3.62f, 0.4f).Scale(1, 1.6f, 1).Move(0, 1.1f, 0)
            .Add(Shape.Torus(3.62f, 0.4f).Scale(1, 1.6f, 1).Move(0, 4.9f, 0)).Paint(KnifeGrip))
        .Add(Shape.Cylinder(4.2f, 0.7f, 0.3f).Paint(Grain).Move(0, 6, 0));

    /// <summary>
    /// Three layers of boards between four corner posts; i &lt; 2 picks the side in x, the
    /// remainder the side in z.
    /// </summary>
    static Shape Crate() => Shape.Many(3, i => Shape.Box(6, 0.8f, 6, 0.2f).Move(0, 0.5f + 1.05f * i, 0)).Paint(Wood)
        .Add(Shape.Many(4, i => Shape.Box(1, 3.2f, 1, 0.2f).Move(i < 2 ? 2.7f : -2.7f, 1.6f, i % 2 == 0 ? 2.7f : -2.7f))
            .Paint(Grain));

    /// <summary>On a stand of wafer rolls.</summary>
    static Shape Doughnut() => Shape.Capsule(new(1.5f, 0.5f, 0), new(1.5f, 5, 0), 0.8f).Around(4).Paint(Dough.Darker(0.06f))
        .Add(Shape.Torus(2.9f, 1.35f).Scale(1, 0.85f, 1).Paint(EggBrown).Move(0, 5.4f, 0))
        .Add(Shape.Cylinder(4, 0.8f, 0.4f).Deform(static point =>
            point with { Y = point.Y > 0.4f ? point.Y : point.Y - 0.4f * MathF.Sin(6 * MathF.Atan2(point.Z, point.X)) })
            .Paint(Rose).Move(0, 5.7f, 0))
        .Add(Shape.Many(14, i => Shape.Capsule(new(-0.4f, 0, 0), new(0.4f, 0, 0), 0.17f).Turn(0, 77 * i, 0)
            .Move(Shape.Spread(i, 14, 3.4f) + new Vector3(0, 6.6f, 0))
            .Paint(i % 3 == 0 ? Sky : i % 3 == 1 ? Sunshine : Enamel)));

    /// <summary>
    /// The filling is narrower than the shells and reaches into both of them, so no gap opens
    /// between the layers.
    /// </summary>
    static Shape Macaron() => Shape.Lathe((0, 0), (2.9f, 0, 0.6f), (3, 1.2f, 0.2f), (0, 1.2f)).Paint(Mint)
        .Add(Shape.Cylinder(2.7f, 0.8f, 0.3f).Paint(Enamel).Move(0, 1, 0))
        .Add(Shape.Lathe((0, 1.7f), (3, 1.7f, 0.2f), (2.9f, 3.2f, 1), (0, 3.3f)).Paint(Mint));

    /// <summary>
    /// A vein shows where the sine exceeds 0.82, which keeps the veins thin. The inner sine of z
    /// bends them; without it they would be straight lines.
    /// </summary>
    static Shape MarbleTable() => Shape.Cylinder(4.4f, 0.9f, 0.35f)
        .Paint(static point => MathF.Sin(1.9f * point.X + 1.3f * MathF.Sin(point.Z)) > 0.82f ? Lilac.Lighter(0.45f) : Enamel)
        .Move(0, 5.7f, 0).Add(Shape.Sweep([new(0.4f, 5.4f, 0), new(1.1f, 3.4f, 0), new(0.5f, 1.8f, 0), new(2.8f, 0.4f, 0)], 0.35f)
            .Around(3).Paint(Iron));

    /// <summary>
    /// The ornament in the back is a star with the same radius of 1.1 given twice, which takes away
    /// its points and leaves a disc.
    /// </summary>
    static Shape IronChair() => Shape.Cylinder(2.9f, 0.7f, 0.3f).Paint(Lilac).Move(0, 2.8f, 0)
        .Add(Legs(1.9f, 1.9f, 2.8f, 0.3f).Paint(Iron))
        .Add(Shape.Sweep([new(-2.2f, 3, 2.3f), new(-3, 6.6f, 2), new(-3.2f, 8.4f, 0), new(-3, 6.6f, -2), new(-2.2f, 3, -2.3f)],
            0.35f).Paint(Iron))
        .Add(Shape.Extrude(Outline.Star(24, 1.1f, 1.1f, 0), 0.4f).Turn(0, 0, 90).Paint(Iron).Move(-2.9f, 6.2f, 0));

    /// <summary>
    /// Each cord runs 30 degrees on and to the other rim, so it ends where the next begins: the
    /// first climbs from 1 to 5, the second goes back down. Twelve cords close the circle, and only
    /// an even number would keep the zigzag whole.
    /// </summary>
    static Shape Drum() => Shape.Cylinder(3.9f, 4.6f, 0.3f).Paint(Cherry).Move(0, 0.6f, 0)
        .Add(Shape.Torus(4, 0.5f).Move(0, 0.8f, 0).Add(Shape.Torus(4, 0.5f).Move(0, 5.2f, 0)).Paint(Brass))
        .Add(Shape.Cylinder(3.9f, 0.6f, 0.2f).Paint(Enamel).Move(0, 5.2f, 0))
        .Add(Shape.Many(12, i => Shape.Capsule(new(4.05f, i % 2 == 0 ? 1 : 5, 0),
            Vector3.Transform(new(4.05f, i % 2 == 0 ? 5 : 1, 0), Rotations.Euler(new(0, 30, 0))), 0.16f)
            .Turn(0, 30 * i, 0)).Paint(Trim));

    /// <summary>Two cushions, with tassels.</summary>
    static Shape Cushion() => Shape.Box(6.4f, 1.8f, 6.4f, 0.9f).Paint(Sky).Move(0, 0.9f, 0)
        .Add(Shape.Box(5.8f, 1.7f, 5.8f, 0.8f).Turn(0, 14, 0).Paint(Sunshine).Move(0, 2.4f, 0))
        .Add(Shape.Ball(0.6f).Move(3, 0.9f, 3).Around(4).Paint(Coral));

    /// <summary>
    /// The puffs differ in height, so a flat disc on top makes the place for the dishes.
    /// </summary>
    static Shape Cloud() => Shape.Join(
            Shape.Ball(2.6f).Move(2.2f, 3, 1), Shape.Ball(2.3f).Move(-2.2f, 2.9f, 1.4f), Shape.Ball(2.5f)
                .Move(-1, 3, -2), Shape.Ball(2.1f).Move(2.2f, 2.6f, -2),
            Shape.Ball(1.8f).Move(0, 1.6f, 2.6f), Shape.Ball(1.7f).Move(0.3f, 1.6f, -0.4f)).Paint(Enamel)
        .Add(Shape.Cylinder(4.1f, 0.9f, 0.4f).Paint(Sky.Lighter(0.45f)).Move(0, 5.4f, 0));

    public static Shape StarChair() => Shape.Extrude(Outline.Star(5, 3.9f, 2.3f, 0.6f), 1.3f).Paint(Sunshine).Move(0, 2.6f, 0)
        .Add(Shape.Lathe((0, 0), (2, 0, 0.4f), (0.7f, 0.8f, 0.3f), (0.7f, 2.2f), (0, 2.2f)).Paint(Enamel));
}
