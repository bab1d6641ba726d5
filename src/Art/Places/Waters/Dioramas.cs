/*
 * Makes a small round landscape for the number of a water: 0, 1 and 2 have their own, and any
 * other number, even a negative one, gives the open sea instead of failing. Each starts with
 * Ground, which lays a pond into a slab of land, and then adds its scenery at fixed places.
 * Village builds its harbour on number 1, so a change there shows in both.
 */
using static Kelu.Art.Palette;
using static Kelu.Art.Scenery;

namespace Kelu.Art;

/// <summary>The four waters as round toy landscapes, 44 wide, for a map or a picture.</summary>
public static class Dioramas
{
    /// <param name="water">Lake, pier, river, open sea.</param>
    public static Shape Of(int water) => water switch
    {
        0 => Ground(Rgb(0x8FD36E), Rgb(0x4CC0B2), 15).Add(Pine(Rgb(0x3FA870)).Move(-13, 1, -11))
            .Add(Pine(Rgb(0x4FB57C), 2).Scale(0.8f).Move(-19, 1, -2))
            .Add(Pine(Rgb(0x3FA870), 3).Scale(0.7f).Move(16, 1, -10)).Add(Reeds(1).Scale(0.9f).Move(-13, 1, 8))
            .Add(Shape.Many(4, i => Shape.Box(3, 0.8f, 7, 0.3f).Move(7 + 3.2f * i, 2.2f, 6).Paint(i % 2 == 0 ? Wood : Grain))),
        1 => Ground(Rgb(0xE9DACB), Rgb(0x3FA9E6), 18).Add(Lighthouse().Scale(0.85f).Move(-13, 1, -10))
            .Add(House(Enamel, Coral).Scale(0.8f).Move(4, 1, -15))
            .Add(House(Butter, Sky).Scale(0.8f).Move(14, 1, -12)).Add(SailingBoat(Coral).Scale(0.75f).Move(4, 2, 3)),
        2 => Ground(Rgb(0xDCC75C), Rgb(0x44B5BE), 14).Add(Tree(Rgb(0xFF9A3D)).Move(-15, 1, -9))
            .Add(Tree(Rgb(0xF26A48), 3).Scale(0.85f).Move(15, 1, -10))
            .Add(Tree(Rgb(0xFFC94F), 5).Scale(0.7f).Move(-19, 1, 2)).Add(Arch())
            .Add(Rock(2.6f, Rgb(0xC9B8C4), 2).Move(7, 1.8f, 9)),
        _ => Ground(Rgb(0x4A62C4), Rgb(0x4A62C4), 21).Add(Boat()).Add(Palm().Scale(0.62f).Move(-15, 2, -9))
            .Add(Shape.Ball(6, 2, 4).Move(-14, 1.4f, -9).Paint(Rgb(0xF4D9A2))),
    };

    /// <summary>
    /// The pond is a disc squeezed to 0.86 in z and moved to z = 2. As it is painted after that,
    /// the paint undoes both to measure the distance from the middle: with a pond of 15, the near
    /// rim at z = 14.9 counts as 15 again. The water grows lighter from 72 % of the radius
    /// outwards. The glints scale with the pond, and their reach of 0.62 and 0.5 keeps their
    /// centres inside it.
    /// </summary>
    static Shape Ground(Color land, Color water, float pond) =>
        Shape.Lathe(48, (0, -3), (19, -3, 1.5f), (22, 0, 1.5f), (21, 1.4f, 1), (0, 1.4f)).Paint(land)
        .Add(Shape.Cylinder(pond, 0.5f).Scale(1, 1, 0.86f).Move(0, 1.3f, 2)
            .Paint(point => Color.Lerp(water, water.Lighter(0.45f), Maths.SmoothStep(0.72f * pond, pond,
                new Vector2(point.X, (point.Z - 2) / 0.86f).Length()))))
        .Add(Shape.Many(7, i => Shape.Ball(2.4f, 0.12f, 0.32f, segments: 8).Paint(Enamel)
            .Move(0.62f * pond * (Shape.Jitter(i) - 0.5f) * 2, 1.85f, 2 + 0.5f * pond * (Shape.Jitter(i, 2) - 0.5f) * 2)));

    /// <summary>
    /// The rail follows the deck's four points 3.2 higher. The posts stand at x = -12, -4, 4 and
    /// 12, the inner two taller because the arch is higher there.
    /// </summary>
    static Shape Arch() => Shape.Sweep([new(-14, 2, 0), new(-6, 6.4f, 0), new(6, 6.4f, 0), new(14, 2, 0)], _ => 1.2f)
        .Paint(Rgb(0xE8604F))
        .Add(Shape.Sweep([new(-14, 5.2f, 0), new(-6, 9.6f, 0), new(6, 9.6f, 0), new(14, 5.2f, 0)], _ => 0.6f)
            .Paint(Rgb(0xE8604F)))
        .Add(Shape.Many(4, i => Shape.Capsule(new(-12 + 8 * i, 3, 0), new(-12 + 8 * i, i is 1 or 2 ? 9.8f : 7, 0), 0.6f)
            .Paint(Sunshine)));

    /// <summary>
    /// The hull is painted before it is moved, so the line between red and white at 4.6 counts from
    /// the keel and ends up at y = 6. The portholes' z of 6 is the front wall of the cabin, which
    /// is 6 deep around z = 3.
    /// </summary>
    static Shape Boat() => FishForm.Upright(Shape.Extrude([(-12, 6, 0.6f), (12, 7.4f, 0.6f), (9, 0, 2.5f), (-9, 0, 2.5f)], 9,
        2.5f)).Paint(point => point.Y > 4.6f ? Enamel : Cherry).Move(2, 1.4f, 3)
        .Add(Shape.Box(8, 6, 6, 1).Move(-1, 10, 3).Paint(Enamel)).Add(Shape.Box(9, 1.2f, 7, 0.4f).Move(-1, 13.4f, 3).Paint(Sky))
        .Add(Shape.Many(2, i => Shape.Ball(1.3f, 1.3f, 0.3f).Move(-3 + 4 * i, 10.4f, 6).Paint(Sky.Lighter(0.3f))))
        .Add(Shape.Capsule(new(5, 8, 3), new(13, 19, 3), 0.4f, 0.2f).Paint(Wood));
}
