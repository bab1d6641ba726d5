/*
 * Paints each part around its own middle, from its slot and its type. Picture, Shade and Rim all
 * go through the same Paint, so the shade and the border fit the part's outline exactly, and a
 * change to a shape carries over to all three. Make picks the size and resolution of the sprite.
 * Types 0 to 2 have cases of their own, and any other value gets the look of the last one.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG666;

/// <summary>
/// Badges, lights, tires and doors, four of each. They are to be told apart by their shape alone; doors also have the colour of
/// their car. Those on the left of the car are painted as the player sees them there.
/// </summary>
static class PartArt
{
    /// <summary>Parts lie on the belt twice as large as on the car.</summary>
    const float PixelsPerUnit = 3.5f, PixelsPerUnitOnCar = 2.5f, DoorPixelsPerUnit = 2;

    const float RimWidth = 6;

    static readonly Color Chrome = Palette.Rgb(0xF3EEFC), Rubber = Palette.Rgb(0x64589C), Glass = Palette.Rgb(0xCFF0FF);

    /// <summary>The paints of cars and doors.</summary>
    public static SlabColors PaintOf(int type) => type switch
    {
        0 => Slabs.Over, 1 => Slabs.Good, 2 => Slabs.Low, _ => Slabs.Fair,
    };

    /// <summary>The sign of a colour, which doors and bonnets bear.</summary>
    public static Figure Mark(int type) => type switch
    {
        0 => Heart(26), 1 => Clover(7), 2 => Drop(30), _ => Star(15),
    };

    /// <summary>
    /// Uses the finer resolution, for the belt; Shade and Rim pass the one for the car. For doors
    /// there is no difference.
    /// </summary>
    public static Sprite Picture(CarPart part) => Make("CarPart", part, p => Paint(p, part));

    /// <summary>What shows where it is missing.</summary>
    public static Sprite Shade(CarPart part) =>
        Make("CarPartShade", part, p => p.Silhouette(() => Paint(p, part), Palette.Rgb(0x4A3A78)), PixelsPerUnitOnCar);

    /// <summary>A white border around the place that the player should look at.</summary>
    public static Sprite Rim(CarPart part) => Make("CarPartRim", part, p =>
        p.CutOut(() => Paint(p, part), RimWidth).Without(() => Paint(p, part)), PixelsPerUnitOnCar);

    static Sprite Make(string name, CarPart part, Action<Painter> paint, float pixelsPerUnit = PixelsPerUnit)
    {
        // Relies on the order of SLOT: everything from DOOR_FRONT on is taken for a door, so a new
        // slot that isn't a door has to come before it.
        bool isDoor = part.Slot >= SLOT.DOOR_FRONT;
        var (width, height) = isDoor ? (160, 240) : (120, 120);
        // Doors ignore the resolution passed in and use 2, which makes 320 by 480 pixels. Other
        // parts get 120 * 3.5 = 420 pixels a side, or 300 for the car.
        return Painter.Sprite(name, width, height, paint, part, isDoor ? DoorPixelsPerUnit : pixelsPerUnit);
    }

    public static void Paint(Painter p, CarPart part)
    {
        // Both tire slots give the same picture, and the lights differ only by mirroring. The
        // doors have two shapes, with the rear one as the default case.
        switch (part.Slot)
        {
            case SLOT.EMBLEM: Emblem(p, part.Type); break;
            case SLOT.LIGHT_LEFT or SLOT.LIGHT_RIGHT: Light(p, part.Type, part.IsMirrored ? -1 : 1); break;
            case SLOT.TIRE_FRONT or SLOT.TIRE_REAR: Tire(p, part.Type); break;
            case SLOT.DOOR_FRONT: FrontDoor(p, part.Type); break;
            default: RearDoor(p, part.Type); break;
        }
    }

    static void Emblem(Painter p, int type)
    {
        // Type 2 is a crescent, a disc with a smaller, shifted disc cut out; it is moved by 2 to
        // look centred.
        var (shape, color) = type switch
        {
            0 => (Polygon((-24, -18), (24, -18), (28, 18), (12, 2), (0, 24), (-12, 2), (-28, 18)).Grown(3), Slabs.Gold),
            1 => (Clover(12.5f), Slabs.Good),
            2 => ((Circle(29) - Circle(23).At(15, 7)).Grown(2).At(2, 0), Slabs.Violet),
            _ => (Polygon((0, 28), (-24, 8), (-15, -25), (15, -25), (24, 8)).Grown(3), Slabs.Pink),
        };
        p.Slab(shape, new(color.Top, color.Bottom, color.Lip), lip: 4, shadow: false);
        p.Outline(shape.Grown(-5), Color.White.WithAlpha(0.7f), 2);
    }

    /// <param name="side">1 as it is on the right, -1 mirrored.</param>
    static void Light(Painter p, int type, int side)
    {
        // Only types 1 and 2 are scaled by the side, since a circle and a square look the same
        // mirrored.
        var (shape, lens) = type switch
        {
            0 => (Circle(32), Palette.Sunshine),
            1 => (Polygon((-26, -18), (24, -8), (30, 24), (-6, 14)).Grown(7).Scaled(side, 1), Palette.Rgb(0x8FE3F2)),
            2 => ((Circle(34) & Box(80, 42).At(0, -14)).Turned(-22).At(0, 8).Scaled(side, 1), Palette.Rgb(0xFFB08A)),
            _ => (Box(58, 58, 12), Palette.Rgb(0xB9F0B0)),
        };
        // Growing by 3 and shrinking by 4 leaves a chrome ring 7 wide around the lens.
        p.Clay(shape.Grown(3), Chrome).Fill(shape.Grown(-4), (lens.Lighter(0.55f), lens)).Sunk(shape.Grown(-4), depth: 2.5f);
        p.Inside(shape.Grown(-4), () =>
        {
            // The lines are longer than the lens is high, and the clip trims them to its shape.
            for (int x = -33; x <= 33; x += 11)
                p.Pen(Line(1, (x - 14, -40), (x + 14, 40)), Color.White.WithAlpha(0.4f), 2.4f);
            // The highlight changes its place with the side but keeps its slant.
            p.Soft(Oval(22, 12).Turned(25).At(-8 * side, 13), Color.White.WithAlpha(0.9f), blur: 2);
        });
    }

    static void Tire(Painter p, int type)
    {
        // Eighteen points with a waist of 0.94 are nearly a circle, with shallow notches as the
        // profile.
        var tread = Star(47, points: 18, waist: 0.94f);
        // Only the hub tells the types apart; tread and rim are the same for all four.
        var (hub, color) = type switch
        {
            0 => (Star(24), Palette.Sunshine),
            1 => (Flower(11), Palette.Rose),
            2 => (Line(9, (-19, 0), (19, 0)) + Line(9, (0, -19), (0, 19)) + Circle(10), Palette.Mint),
            _ => (Polygon((0, 23), (-21, -13), (21, -13)).Grown(3), Palette.Sky),
        };
        p.Clay(tread, Rubber, shine: 0.35f).Outline(Circle(36), Rubber.Darker(0.35f), 2.5f)
            .Clay(Circle(31), Chrome).Fill(Circle(27), (Palette.Rgb(0xE0D8F2), Palette.Rgb(0xFAF6FF))).Sunk(Circle(27), depth: 2)
            .Clay(hub, color).Fill(Circle(4.5f), Color.White);
    }

    /// <summary>It leans towards the bonnet, on the left.</summary>
    static void FrontDoor(Painter p, int type) => Door(p, type, side: -1,
        Polygon((-50, -94), (50, -94), (50, 92), (-18, 92), (-50, 26)).Grown(9),
        Polygon((-38, 30), (40, 30), (40, 82), (-12, 82)).Grown(5));

    /// <summary>Its lower corner is cut out for the wheel.</summary>
    static void RearDoor(Painter p, int type) => Door(p, type, side: 1,
        Box(118, 204, 12) - Circle(52).At(70, -96) - (Box(40, 40).At(50, 92) - Circle(34).At(26, 68)),
        Box(86, 60, 8).At(-2, 56) - (Box(30, 30).At(40, 82) - Circle(22).At(20, 64)));

    /// <summary>
    /// Takes the outlines of door and window from FrontDoor or RearDoor and adds what both have in
    /// common. The side moves the handle to the edge where the two doors meet: x is 34 on the front
    /// door and -34 on the rear one.
    /// </summary>
    static void Door(Painter p, int type, int side, Figure door, Figure window)
    {
        var paint = PaintOf(type);
        p.Fill(door, (paint.Top, paint.Bottom)).Outline(door.Grown(-1.5f), paint.Lip, 3).Shine(door, 0.7f, inset: 6)
            .Fill(window.Grown(4), paint.Lip).Fill(window, (Glass.Lighter(0.4f), Glass)).Inside(window, () => p
                .Fill(Polygon((-30, 20), (-8, 20), (24, 90), (2, 90)), Color.White.WithAlpha(0.55f)))
            .Clay(Pill(24, 9).At(-34 * side, 8), Chrome);
        // Painted twice, first 2 lower in the lip colour, so that the white sign stands out from
        // the door.
        var mark = Mark(type).Scaled(1.35f).At(-6 * side, -34);
        p.Fill(mark.At(0, -2), paint.Lip).Fill(mark, Color.White);
    }

    /// <summary>
    /// Each heart is moved outwards before it is turned by 45 degrees, so the four leaves point to
    /// the corners. For a leaf of 7 the hearts measure 21.7 and sit 9.45 from the middle.
    /// </summary>
    static Figure Clover(float leaf) => Around(4, Heart(3.1f * leaf).At(0, 1.35f * leaf).Turned(45));

    /// <summary>
    /// The disc in the middle closes the gap that the five petals leave there.
    /// </summary>
    static Figure Flower(float leaf) => Around(5, Oval(1.35f * leaf, 1.7f * leaf).At(0, 1.25f * leaf)) + Circle(leaf);

    /// <summary>
    /// The leaf itself is the first copy, so only count - 1 turned ones are added: for 4 these are
    /// at 90, 180 and 270 degrees. It has to be off the middle already, or the copies would lie on
    /// top of each other. A count of 0 makes Enumerable.Range throw.
    /// </summary>
    static Figure Around(int count, Figure leaf) => Enumerable.Range(1, count - 1)
        .Aggregate(leaf, (all, i) => all + leaf.Turned(i * 360f / count));
}
