/*
 * Paints the car bodies with the car's own place as origin, so the outlines, the face positions
 * and the part positions from PlaceOf all share one set of coordinates. Front and Side shift the
 * painting down by Height to centre it in the sprite, and CarLooks puts the image up by the same
 * amount, which cancels the shift. The colour index selects the paint and the sign on the bumper
 * through PartArt.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG666;

/// <summary>The bodies of the cars, from the front and from the left. Both stand on the same ground.</summary>
static class CarArt
{
    /// <summary>How far the middle of the pictures is above the car's own place.</summary>
    public const float Height = 65;

    /// <summary>
    /// Both lie within a windscreen; the side view looks to the left, so its face has a negative X.
    /// </summary>
    public static readonly Vector2 FrontFace = new(0, 136), SideFace = new(-157, 122);

    static readonly Color Glass = Palette.Rgb(0xDDF5FF), Bumper = Palette.Rgb(0xFFF6E6), Dark = Palette.Rgb(0x5B4E90);

    static readonly Figure SideBody = Curve(
        "M-236 -46 Q-264 -44 -264 -14 Q-266 44 -250 64 Q-240 78 -214 84 Q-194 196 -96 204 Q20 214 130 204 Q206 192 226 92 "
        + "Q262 84 266 40 L268 -14 Q266 -46 238 -46 Z");

    /// <summary>Where the middle of a part is, from the car's own place.</summary>
    public static Vector3 PlaceOf(SLOT slot) => slot switch
    {
        SLOT.EMBLEM => new(0, 32, -1),
        SLOT.LIGHT_LEFT => new(-102, 24, -1),
        SLOT.LIGHT_RIGHT => new(102, 24, -1),
        SLOT.TIRE_FRONT => new(-170, -31, -1),
        SLOT.TIRE_REAR => new(202, -31, -1),
        SLOT.DOOR_FRONT => new(-42, 62, -1),
        _ => new(78, 62, -1),
    };

    /// <summary>
    /// With the shift of 65, a sprite 330 high shows the heights from -100 to 230, which leaves
    /// room above the roof at about 214.
    /// </summary>
    public static Sprite Front(int color) =>
        Painter.Sprite("CarFront", 380, 330, p => p.At(0, -Height, () => PaintFront(p, color)), color);

    public static void PaintFront(Painter p, int color)
    {
        var paint = PartArt.PaintOf(color);
        // Wheels and mirrors come first, because the cabin and the body are painted over their
        // inner parts.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Box(58, 80, 20).At(104 * side, -38), Dark).Clay(Oval(38, 28).At(160 * side, 106), paint.Bottom);
        // Its lower edge at 60 is hidden by the body, which reaches up to 17 + 67 = 84.
        var cabin = Curve("M-142 60 Q-138 194 -86 204 Q0 214 86 204 Q138 194 142 60Z");
        var glass = Curve("M-112 92 Q-106 178 -76 184 Q0 192 76 184 Q106 178 112 92 Q0 82 -112 92Z");
        p.Fill(cabin, (paint.Top, paint.Bottom)).Shine(cabin, 0.8f, inset: 6)
            .Fill(glass.Grown(5), paint.Lip).Fill(glass, (Glass.Lighter(0.5f), Glass)).Inside(glass, () =>
                p.Fill(Polygon((-100, 80), (-70, 80), (-20, 200), (-50, 200)), Color.White.WithAlpha(0.6f)));
        var body = Box(312, 134, 46).At(0, 17);
        p.Lip(body, paint.Lip, 6).Fill(body, (paint.Top, paint.Bottom)).Shine(body, 0.9f, inset: 7)
            .Pen(Curve("M-56 80 Q-62 20 -48 -30 M56 80 Q62 20 48 -30"), paint.Lip.WithAlpha(0.5f), 4);
        var bumper = Pill(304, 30).At(0, -40);
        p.Shadow(bumper, drop: 3, blur: 3, strength: 0.3f).Clay(bumper, Bumper)
            .Fill(PartArt.Mark(color).Scaled(0.7f).At(0, -40), paint.Lip);
    }

    public static Sprite Side(int color) => Painter.Sprite("CarSide", 600, 330, p => p.At(0, -Height, () =>
    {
        var paint = PartArt.PaintOf(color);
        p.Lip(SideBody, paint.Lip, 6).Fill(SideBody, (paint.Top, paint.Bottom)).Shine(SideBody, 0.8f, inset: 7);
        // Only the outer panes belong to the body. The doors, centred at -42 and 78, bring their
        // own windows and fill the space between.
        Pane(Curve("M-110 84 L-110 184 Q-178 176 -200 92 Q-202 84 -192 84Z"));
        Pane(Curve("M148 92 L148 184 Q190 176 204 98 Q204 92 198 92Z"));
        p.Inside(SideBody, () =>
        {
            // Wheel wells, placed by PlaceOf so that they stay behind the tires. With a radius of
            // 55 against a tread of 47 they show as a dark edge, and clipping to the body keeps
            // them from sticking out below it.
            foreach (var wheel in (SLOT[])[SLOT.TIRE_FRONT, SLOT.TIRE_REAR])
                if (PlaceOf(wheel) is var place) p.Fill(Circle(55).At(place.X, place.Y), Dark.Darker(0.3f));
        });
        p.Clay(Pill(36, 24).At(-252, -26), Bumper).Clay(Pill(36, 24).At(256, -26), Bumper)
            .Clay(Oval(18, 30).At(-254, 32), Palette.Sunshine).Clay(Oval(14, 28).At(260, 34), Palette.Cherry);

        void Pane(Figure pane) => p.Fill(pane.Grown(5), paint.Lip).Fill(pane, (Glass.Lighter(0.5f), Glass));
    }), color);
}
