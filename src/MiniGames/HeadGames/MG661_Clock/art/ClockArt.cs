/*
 * Draws each piece of the clock as a separate sprite, around the point where ClockFigure places or
 * turns it, and the game's icon as a single picture. Painted gives the pieces a common name prefix
 * and scale; Pupil calls Painter itself because its picture depends on ClockEyes. Arm and Foot are
 * drawn for the left side only, and ClockFigure mirrors them.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG661;

/// <summary>The pieces of a red alarm clock with golden bells, in its own units.</summary>
static class ClockArt
{
    /// <summary>The clock is shown at twice its size.</summary>
    const float PixelsPerUnit = 4;

    const float CaseRadius = 82, DialRadius = 70;

    static readonly Color Red = Palette.Rgb(0xFA6B6B), Gold = Palette.Rgb(0xFFC23E), Ink = Palette.Rgb(0x5B3A6B);
    static readonly Color Enamel = Palette.Rgb(0xFFFBF2), HourRed = Palette.Rgb(0xE8456A);

    public static Sprite Case => Painted("Case", 200, p =>
    {
        var rim = Circle(CaseRadius);
        p.Shadow(rim, drop: 3, blur: 4, strength: 0.25f).Fill(rim, (Red.Lighter(0.2f), Red.Darker(0.25f))).Shine(rim, 0.8f)
            .Fill(Circle(DialRadius + 3.5f), (Gold.Darker(0.2f), Gold.Lighter(0.3f)));
    });

    public static Sprite Dial => Painted("Dial", 150, p =>
    {
        p.Fill(Circle(DialRadius), Enamel);
        // Sixty ticks, 6 degrees apart; every fifth is an hour's, 3 units long instead of 1 and
        // thicker.
        for (int minute = 0; minute < 60; minute++)
            p.Pen(Line(1, (0, minute % 5 == 0 ? 64.5f : 66.5f), (0, 67.5f)).Turned(6 * minute),
                minute % 5 == 0 ? Ink : Ink.WithAlpha(0.35f), minute % 5 == 0 ? 2.4f : 1);
        PaintSun(p);
        // The moon stands where six is, opposite the sun, so the dial's turn can still be told
        // when the numbers are hidden.
        p.Fill(Circle(9).At(0, -27) - Circle(8).At(4.5f, -24.5f), Palette.Rgb(0xC9D6F7));
    });

    /// <summary>
    /// Both hands point to twelve and have their pivot at the origin, so turning the sprite's
    /// object sets the time. The sprite must be more than twice as large as the hand is long: 28
    /// fits in 90.
    /// </summary>
    public static Sprite HourHand => Painted("HourHand", 90, p => PaintHand(p, HourRed, length: 28, width: 9, tip: 8));

    public static Sprite MinuteHand => Painted("MinuteHand", 120, p => PaintHand(p, Ink, length: 44, width: 4.8f, tip: 4.4f));

    public static Sprite Hub => Painted("Hub", 24, p => p.Clay(Circle(6), Gold, shine: 0.4f));

    public static Sprite Glass => Painted("Glass", 150, p => p
        .Sunk(Circle(DialRadius), depth: 3, strength: 0.2f)
        .Soft(Arc(65, 105, 48, 4), Color.White.WithAlpha(0.8f), blur: 1).Soft(Circle(2.2f).At(-57, 5), Color.White, blur: 0.6f));

    public static Sprite Bell => Painted("Bell", 70, p =>
    {
        var dome = Circle(24) & Box(60, 30).At(0, 13);
        p.Clay(Box(6, 14, 2).At(0, -7), Gold.Darker(0.25f), shine: 0).Clay(dome.Grown(1), Gold).Clay(Circle(4).At(0, 25), Gold)
            .Soft(Oval(7, 12).Turned(-30).At(-11, 12), Color.White.WithAlpha(0.7f), blur: 1.4f);
    });

    /// <summary>The left one, from its shoulder.</summary>
    public static Sprite Arm => Painted("Arm", 90, p => p
        .Pen(Curve("M6 2 Q-12 6 -22 -4"), Ink, 6).Clay(Circle(5).At(-21, 3), Gold).Clay(Circle(11).At(-28, -8), Gold));

    /// <summary>The left one, from its ankle.</summary>
    public static Sprite Foot => Painted("Foot", 70, p => p
        .Pen(Line(1, (3, 4), (0, -8)), Ink, 6).Clay(Oval(32, 17).At(-4, -12), Gold));

    public static Sprite Eyeball => Painted("Eyeball", 50, p => p.Fill(Circle(18.5f), (Red.Lighter(0.3f), Red))
        .Clay(Circle(16), Color.White, shine: 0).Sunk(Circle(16), depth: 1.6f, strength: 0.15f));

    /// <summary>
    /// Open shows a pupil up and to the left with a glint, Shut an arc; the last branch draws a
    /// spiral for Dizzy, and would do so for a new value too.
    /// </summary>
    public static Sprite Pupil(ClockEyes eyes) => Painter.Sprite("Pupil", 40, 40, p =>
    {
        if (eyes == ClockEyes.Open) p.Fill(Circle(8.5f).At(-4, 4), Ink).Fill(Circle(2.6f).At(-4, 4), Color.White);
        else if (eyes == ClockEyes.Shut) p.Pen(Curve("M-9 -3 Q0 11 9 -3"), Ink, 4.2f);
        else p.Pen(Curve("M0 0 C4 -1 4 5 0 5 C-6 5 -7 -4 0 -6 C8 -7 11 3 7 9"), Ink, 2.8f);
    }, eyes, PixelsPerUnit);

    public static void Icon(Painter p) => p.At(0, -4, () =>
    {
        // One pass draws a bell on one side and the foot on the other. They come first, so that
        // the case covers their inner ends.
        foreach (int side in (int[])[-1, 1])
            p.At(-58 * side, 68, () => PaintIconBell(p), turn: 42 * side).Clay(Oval(34, 18).At(44 * side, -82), Gold);
        p.Shadow(Circle(CaseRadius)).Clay(Circle(CaseRadius), Red).Fill(Circle(DialRadius - 3), Enamel);
        for (int hour = 0; hour < 12; hour++) p.Fill(Circle(hour % 3 == 0 ? 6 : 3.5f).At(0, 54).Turned(30 * hour), Ink);
        // The hands read two o'clock: (24, 14) lies about 60 degrees from the top.
        p.Pen(Line(1, (0, 0), (0, 46)), Ink, 8).Pen(Line(1, (0, 0), (24, 14)), HourRed, 12).Clay(Circle(8), Gold);
    }, scale: 0.44f);

    static void PaintIconBell(Painter p) => p.Clay((Circle(25) & Box(60, 30).At(0, 13)).Grown(1), Gold);

    static void PaintHand(Painter p, Color color, float length, float width, float tip)
    {
        // For length 44 the shaft runs from -6, a little behind the pivot, to 44, and the head
        // from 35 to 47 before it is grown.
        var head = Polygon((-tip, length - 9), (0, length + 3), (tip, length - 9)).Grown(0.8f);
        var hand = Pill(width, length + 6).At(0, length / 2 - 3) + head;
        p.Fill(hand.Grown(1.4f), Color.White.WithAlpha(0.85f)).Fill(hand, color);
    }

    /// <summary>It shows where twelve is.</summary>
    static void PaintSun(Painter p) => p.Fill(Star(11, points: 10, waist: 0.72f).At(0, 27), Palette.Rgb(0xFFE08A));

    static Sprite Painted(string name, float size, Action<Painter> paint) =>
        Painter.Sprite($"Clock{name}", size, size, paint, pixelsPerUnit: PixelsPerUnit);
}
