/*
 * Builds fishing gear by joining simple solids, with a level that picks colours and extra parts.
 * Callers should pass 0, 1 or 2, since the last arm of a switch stands for 2 while other places
 * test for 2 itself. A Rod already contains its Butt, but Reel and Handle are separate shapes, so
 * the handle can turn about its own origin. Parts are painted before they are added, which lets
 * them keep their own colours, and turned before they are moved, because turning goes around the
 * origin.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>Rods, reels, hooks and the float, each from simple (0) to splendid (2). They face the player.</summary>
public static class Tackle
{
    static readonly Color Golden = Rgb(0xFFC53D), Royal = Rgb(0x8A5BE0);

    /// <summary>48 long, standing on its grip, with its tip up. The reel belongs at y = 9.</summary>
    public static Shape Rod(int level) => level switch
    {
        0 => Shape.Sweep([new(0, 0, 0), new(0.2f, 22, 0), new(-0.2f, 48, 0)], along => 0.95f - 0.68f * along, steps: 30)
            .Paint(Rgb(0x9CC65A))
            .Add(Shape.Many(8, i => Shape.Torus(0.95f - 0.09f * i, 0.2f).Move(0, 10.5f + 5.2f * i, 0).Paint(Rgb(0x6FA043))))
            .Add(Butt(0)).Add(Eyelets(SteelShade, 3)),
        1 => Shape.Sweep([new(0, 0, 0), new(0, 48, 0)], along => 0.95f - 0.72f * along, steps: 20)
            .Paint(point => point.Y % 12 < 1.4f ? Enamel : Coral)
            .Add(Butt(1)).Add(Eyelets(Steel, 5)),
        _ => Shape.Sweep([new(0, 0, 0), new(0, 48, 0)], along => 1.05f - 0.8f * along, steps: 20)
            .Paint(point => point.Y % 9 < 1.6f ? Golden : Royal)
            .Add(Butt(2)).Add(Eyelets(Golden, 6))
            .Add(FishForm.Upright(Shape.Extrude(Outline.Star(5, 1.7f, 0.8f, 0.2f), 0.6f)).Move(0, 14, 1).Paint(Sunshine)),
    };

    /// <summary>The grip on which a rod stands, 9 long.</summary>
    public static Shape Butt(int level) => level switch
    {
        0 => Grip(Wood, Grain),
        1 => Grip(Rgb(0xD9A066), Cocoa),
        _ => Grip(Iron, Golden),
    };

    /// <summary>9 wide, around the origin, without its handle.</summary>
    public static Shape Reel(int level)
    {
        var (rim, side, line) = level switch
        {
            0 => (Cocoa, Wood, EggCream),
            1 => (SteelShade, Sky, Enamel),
            _ => (Golden, Royal, Rose.Lighter(0.4f)),
        };
        // Cylinders stand upright until Turn lays their axis along z, towards the player. The
        // layers then step forward from -1 to 3.5, and each of the front three is narrower than
        // the one behind: the side, 3.5 in radius, leaves 0.9 of the rim showing.
        var reel = Shape.Cylinder(3.2f, 3.4f).Turn(90, 0, 0).Paint(line).Move(0, 0, -1)
            .Add(Shape.Cylinder(4.4f, 0.9f, 0.3f).Turn(90, 0, 0).Paint(rim).Move(0, 0, 2))
            .Add(Shape.Cylinder(3.5f, 0.7f, 0.3f).Turn(90, 0, 0).Paint(side).Move(0, 0, 2.7f))
            .Add(Shape.Ball(0.9f, 0.9f, 0.5f).Paint(rim).Move(0, 0, 3.5f));
        // The holes are dark spots laid on the side, not cut out. Their spacing of 72 degrees fits
        // five of them, so a new count needs a new angle.
        int holes = level == 0 ? 0 : 5;
        return reel.Add(Shape.Many(holes, i => Shape.Ball(0.55f, 0.55f, 0.2f).Paint(side.Darker(0.35f))
            .Move(2.2f * Maths.Cos(72 * i), 2.2f * Maths.Sin(72 * i), 3.35f)));
    }

    /// <summary>The reel's handle, hinged at the origin.</summary>
    public static Shape Handle(int level) => Shape.Capsule(new(0, 0, 0), new(0, 4.6f, 0), 0.6f, 0.45f)
        .Paint(level == 2 ? Golden : SteelShade)
        .Add(Shape.Ball(1.25f, 1.25f, 1).Paint(level switch { 0 => Grain, 1 => Coral, _ => Cherry }).Move(0, 4.8f, 0.8f));

    /// <summary>12 high, its eye at the top.</summary>
    public static Shape Hook(int level)
    {
        var metal = level == 2 ? Golden : level == 1 ? Sky.Lighter(0.35f) : SteelShade.Darker(0.12f);
        var hook = Bend(1, metal);
        // Add changes the hook in place, so its result can be ignored here. Both bends run down
        // the same shank at x = 0 and part only below it, which makes a double hook.
        if (level > 0) hook.Add(Bend(-1, metal));
        hook.Add(Shape.Torus(0.95f, 0.42f).Turn(90, 0, 0).Move(0, 5.6f, 0).Paint(metal));
        // Three feathers, tilted by -34, 0 and 34 degrees and set at x = 1.2, 0 and -1.2, fan out
        // in front of the shank, with a bead over them.
        return level == 2
            ? hook.Add(Shape.Many(3, i => Shape.Ball(0.7f, 2.6f, 0.35f).Turn(0, 0, 34 * (i - 1)).Move(1.2f * (1 - i), 3.4f, 0.8f)
                .Paint(i == 1 ? Coral : Rose)))
                .Add(Shape.Ball(0.85f).Move(0, 4.6f, 1).Paint(Sunshine))
            : hook;
    }

    /// <summary>A ball, red above and white below, on a stick, 15 high.</summary>
    public static Shape Float() => Shape.Lathe(40, (0, -4.6f, 0, Enamel), (2.6f, -3.9f, 1.4f), (4.5f, 0.1f, 2.2f),
        (4.5f, 0.2f, 0, Cherry), (4.6f, 1.2f, 1), (2.8f, 4.5f, 1.4f), (0, 5.3f))
        .Add(Shape.Torus(4.5f, 0.35f).Paint(Sunshine).Move(0, 0.2f, 0))
        .Add(Shape.Capsule(new(0, 4, 0), new(0, 9.4f, 0), 0.55f, 0.5f).Paint(Enamel))
        .Add(Shape.Ball(1.05f).Move(0, 9.8f, 0).Paint(Sunshine))
        .Add(Shape.Capsule(new(0, -4, 0), new(0, -6.4f, 0), 0.6f, 0.4f).Paint(Iron));

    /// <summary>Full of crumbs and shrimps, with its scoop, 13 high.</summary>
    public static Shape BaitBucket() => Shape.Lathe(36, (0, 0, 0, Sky), (4.4f, 0, 0.6f), (6, 9.4f, 0.3f),
        (6.5f, 9.8f, 0.3f, Enamel), (6.1f, 10.2f, 0.3f), (5.5f, 9.4f, 0, Tangerine), (0, 9))
        .Add(Shape.Many(34, static i => Shape.Ball(0.75f + 0.5f * Shape.Jitter(i))
            .Paint(i % 3 == 0 ? Coral : i % 3 == 1 ? Tangerine : Butter)
            .Move(4.6f * MathF.Sqrt(Shape.Jitter(i, 1)) * Maths.Cos(137 * i), 9.7f + 1.6f * Shape.Jitter(i, 2),
                4.6f * MathF.Sqrt(Shape.Jitter(i, 1)) * Maths.Sin(137 * i))))
        .Add(Shape.Sweep([new(-6.3f, 9.4f, 0), new(-6.6f, 4.5f, 4.6f), new(0, 2.2f, 6.6f), new(6.6f, 4.5f, 4.6f),
            new(6.3f, 9.4f, 0)], _ => 0.3f).Paint(SteelShade))
        .Add(Shape.Capsule(new(3.4f, 9.6f, -1), new(7.4f, 15.4f, -2), 0.7f).Paint(Wood))
        .Add(Shape.Ball(1.1f).Move(7.6f, 15.7f, -2).Paint(Coral));

    /// <summary>
    /// The profile begins and ends at radius 0, which closes the grip at both ends. It narrows to
    /// 0.9 at y = 9, close to the radius of the rods there, so they seem to grow out of it.
    /// </summary>
    static Shape Grip(Color color, Color rings) => Shape.Lathe(24, (0, -1), (1.5f, -0.9f, 0.5f), (1.65f, 3, 0.6f),
        (1.35f, 8, 0.5f), (0.9f, 9, 0.3f), (0, 9)).Paint(color)
        .Add(Shape.Many(3, i => Shape.Torus(1.5f, 0.22f).Move(0, 1 + 2.6f * i, 0).Paint(rings)));

    static Shape Eyelets(Color color, int count) => Shape.Many(count, i =>
    {
        // The rings sit evenly from y = 18 to 47.6, just under the tip at 48, and shrink on the
        // way: three of them lie at 18, 32.8 and 47.6 with sizes 1.15, 0.95 and 0.75. Math.Max
        // keeps a single ring from dividing 0 by 0.
        float size = 1.15f - 0.6f * i / count, y = 18 + 29.6f * i / Math.Max(count - 1, 1);
        // Moving by size + 0.3 puts the inner side of a ring at x = 0.3 whatever its size, so it
        // stays against the rod.
        return Shape.Torus(size, 0.2f).Turn(90, 0, 0).Move(size + 0.3f, y, 0).Paint(color);
    });

    /// <summary>
    /// The side is 1 or -1 and mirrors x alone. The barb runs from the tip back inwards, and starts
    /// at 0.4, about as thick as the wire's end at 0.42.
    /// </summary>
    static Shape Bend(int side, Color metal) => Shape.Sweep(
            [new(0, 5, 0), new(0, -1.5f, 0), new(0.5f * side, -4.4f, 0), new(2.6f * side, -5.3f, 0), new(4.3f * side, -3.8f, 0),
                new(4.4f * side, -1.4f, 0)],
            along => 0.62f - 0.2f * along, steps: 30, segments: 12).Paint(metal)
        .Add(Shape.Capsule(new(4.4f * side, -1.4f, 0), new(3.2f * side, -2.8f, 0), 0.4f, 0.12f).Paint(metal));
}
