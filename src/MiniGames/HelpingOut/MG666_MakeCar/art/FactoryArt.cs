/*
 * Paints the still hall as one ground picture, and the pieces that Factory moves or layers over it
 * as sprites of their own: wheels, ribs, tunnels and the helmet. The ground is built from back to
 * front, and later layers hide the lower edges of earlier ones. The belt's measures are public
 * because Factory lays its ribs and tunnels over the belt that is painted here.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG666;

/// <summary>A bright hall where toy cars are made, seen from the belt that brings the parts.</summary>
static class FactoryArt
{
    /// <summary>
    /// BeltLength has to be a whole multiple of RibsApart (23 * 64), or the ribs would be unevenly
    /// spaced where two pieces meet. BeltHeight is the middle of the belt.
    /// </summary>
    public const float BeltLength = 1472, BeltHeight = -198, RibsApart = 64;

    /// <summary>
    /// The height at which the wall meets the floor.
    /// </summary>
    const float FloorHeight = -66, BeltWidth = 146;

    public static readonly Color Mint = Palette.Rgb(0xB5E8D2), Apricot = Palette.Rgb(0xFFD3A8), Blue = Palette.Rgb(0xB8D6F7);

    static readonly Color Wall = Palette.Rgb(0xE9E4FB), Floor = Palette.Rgb(0xFFE9CB), Trim = Palette.Rgb(0xFFF9F0);
    static readonly Color Rubber = Palette.Rgb(0xA79CD8), Frame = Palette.Rgb(0xFF9C86);

    public static Sprite Ground => FlatStage.Ground("CarFactory", p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0xF6F2FF), Wall));
        for (float x = -760; x < 780; x += 120) p.Fill(Box(4, 900).At(x, 0), Color.White.WithAlpha(0.6f));
        // Four on each side, at 308, 426, 544 and 662. The innermost reaches in to 308 - 41 = 267
        // and so clears the gate, whose frame ends at 249.
        for (int i = 0; i < 4; i++)
            foreach (int side in (int[])[-1, 1]) Porthole(p, (308 + 118 * i) * side, 44, i);
        Gate(p);
        // The box is centred 300 below FloorHeight and 600 high, so its top edge lies exactly
        // there. It must come after the gate, which reaches further down.
        p.Fill(Box(1600, 600).At(0, FloorHeight - 300), (Floor.Lighter(0.2f), Floor.Darker(0.06f)))
            .Fill(Box(1600, 26).At(0, FloorHeight + 8), Trim);
        for (float x = -780; x < 800; x += 44)
            p.Fill(Polygon((0, 0), (20, 0), (34, 18), (14, 18)).At(x, FloorHeight - 1), Apricot);
        Stand(p);
        Belt(p);
    });

    public static Sprite Gear(Color color) => Painter.Sprite("FactoryGear", 140, 140, p =>
    {
        // Ten teeth, 36 degrees apart, joined to the disc. Each spans from 43 to 65 from the
        // middle, so it overlaps the disc of radius 52 and leaves no gap.
        var wheel = Enumerable.Range(0, 10).Select(i => Box(17, 22, 5).At(0, 54).Turned(36 * i))
            .Aggregate(Circle(52), static (all, tooth) => all + tooth) - Circle(15);
        // Five holes, 72 degrees apart, are cut out of the shape itself, so the wall shows through
        // them.
        for (int i = 0; i < 5; i++) wheel -= Circle(9).At(0, 33).Turned(72 * i);
        p.Clay(wheel, color, shine: 0.5f).Outline(Circle(17), color.Darker(0.2f), 3);
    }, color);

    /// <summary>
    /// A dark line with a light one to its right makes the rib look raised.
    /// </summary>
    public static Sprite Rib => Painter.Sprite("FactoryBeltRib", 18, BeltWidth, p =>
        p.Fill(Box(8, BeltWidth - 4, 4).At(-3, 0), Rubber.Darker(0.3f))
            .Fill(Box(5, BeltWidth - 4, 2).At(4, 0), Rubber.Lighter(0.3f)));

    /// <summary>At both ends of the belt, beyond the sides of 16:9: parts come out of one and vanish in the other.</summary>
    public static Sprite Tunnel => Painter.Sprite("FactoryTunnel", 230, 210, p =>
    {
        var body = Box(212, 190, 26);
        p.Shadow(body, drop: 5, blur: 5, strength: 0.25f).Clay(body, Frame).Fill(Box(176, 118, 18), Trim);
        p.Inside(Box(164, 106, 13), () =>
        {
            // Nine slanted bands, more than the opening needs at its corners; the clip cuts off
            // the rest.
            for (int i = -4; i <= 4; i++) p.Fill(Polygon((0, -60), (22, -60), (62, 60), (40, 60)).At(44 * i - 30, 0), Apricot);
        });
    });

    /// <summary>For the mechanic.</summary>
    public static Sprite Helmet => Painter.Sprite("FactoryHelmet", 130, 80, p =>
    {
        // The oval cut off below -14 leaves a dome; the brim at -13 covers the straight edge.
        var dome = Oval(84, 80).At(0, -14) & Box(100, 60).At(0, 16);
        p.Clay(dome, Palette.Sunshine).Clay(Pill(16, 46).At(0, 8), Palette.Sunshine.Darker(0.12f))
            .Clay(Pill(104, 13).At(0, -13), Palette.Sunshine);
    });

    /// <summary>Where the cars come from.</summary>
    static void Gate(Painter p)
    {
        // Reaches from -250 to 210, but the floor painted later hides all below -66, so that it
        // seems to stand on it.
        var gate = Box(470, 460, 70).At(0, -20);
        p.Fill(gate.Grown(14), Trim).Fill(gate, (Palette.Rgb(0xCFC5F4), Palette.Rgb(0xE8E1FC)))
            .Sunk(gate, depth: 9, strength: 0.18f);
        p.Inside(gate, () =>
        {
            for (int i = 0; i < 5; i++) p.Fill(Box(500, 3).At(0, 150 - 52 * i), Color.White.WithAlpha(0.35f));
        });
    }

    static void Porthole(Painter p, float x, float y, int kind) => p.At(x, y, () =>
    {
        // The kind moves cloud and hill in opposite directions, so that the four windows of a side
        // differ: the cloud is at -20, -6, 8 and 22, the hill at 20, 8, -4 and -16.
        var pane = Circle(33);
        p.Fill(pane.Grown(8), Trim).Fill(pane, (Outdoors.Day.Zenith, Outdoors.Day.Horizon))
            .Inside(pane, () => Outdoors.Day.Cloud(p, 14 * kind - 20, 4, 0.42f)
                .Hill(p, Oval(120, 60).At(20 - 12 * kind, -40), far: 0.3f));
        p.Sunk(pane, depth: 3, strength: 0.2f);
    });

    /// <summary>A turntable under the car.</summary>
    static void Stand(Painter p)
    {
        // The two shrunken ovals leave a ring of Apricot, 7 wide, around the Trim.
        var plate = Oval(640, 76).At(0, -106);
        p.Shadow(plate, drop: 12, blur: 6, strength: 0.25f).Slab(plate, Slabs.Cream, lip: 10, shadow: false)
            .Fill(plate.Grown(-8), Apricot).Fill(plate.Grown(-15), Trim);
    }

    static void Belt(Painter p)
    {
        var belt = Box(1600, BeltWidth + 4).At(0, BeltHeight);
        p.Shadow(belt.Grown(8), drop: 4, blur: 7, strength: 0.3f).Fill(belt, (Rubber.Lighter(0.1f), Rubber));
        // The edges of the belt, -125 and -271. The rails, at -120 and -285, reach just over them,
        // so no gap shows.
        const float Top = BeltHeight + BeltWidth / 2, Foot = BeltHeight - BeltWidth / 2;
        foreach (var (y, height) in ((float, float)[])[(Top + 5, 12), (Foot - 14, 30)])
        {
            var rail = Box(1600, height).At(0, y);
            p.Fill(rail, (Frame.Lighter(0.25f), Frame)).Fill(Box(1600, 3).At(0, y + height / 2 - 4), Color.White.WithAlpha(0.6f));
        }
        for (float x = -752; x < 780; x += 94) p.Clay(Circle(8).At(x, Foot - 15), Trim);
        // Comes last and reaches up to -292, over the foot of the lower rail, which ends at -300.
        p.Fill(Box(1600, 120).At(0, -352), (Palette.Rgb(0xF3C9A0), Floor));
    }
}
