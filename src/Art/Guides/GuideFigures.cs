/*
 * Builds the figures that StrokeGuide can show. GuideFigure joins the strokes into one sprite and
 * takes HandPath and HeadAtFoot from the last of them, so their order matters; an initializer that
 * replaces HandPath leaves HeadAtFoot as it was. Static fields are set in the order in which they
 * stand, so Downward must come before the figures that use it.
 */
using static Kelu.Art.GuidePaths;

namespace Kelu.Art;

/// <summary>The arrows of all gestures, in design units. Those with a direction start at the origin and point down.</summary>
public static class GuideFigures
{
    /// <summary>The design units that one unit of the 3D scene covers at the design distance.</summary>
    public const float DesignUnitsPerUnit = 48.6f;

    const float TraceLength = 4 * DesignUnitsPerUnit;

    /// <summary>Long enough that a finger which copies the hand completes a swipe, also on a table seen at a slant.</summary>
    static readonly GuidePath Downward = Straight(0, 0, 0, -170);

    /// <summary>
    /// The tail begins 25 units behind the touch at the origin, and the hand goes 15 beyond the
    /// drawn path.
    /// </summary>
    public static readonly GuideFigure Swipe = new(nameof(Swipe), HandMotion.Stroke, new ArrowStroke(Straight(0, 25, 0, -155)))
    {
        HandPath = Downward,
    };

    /// <summary>
    /// The arrow comes after the streaks: a headless last stroke would make HeadAtFoot 0, and the
    /// head would stretch with the rest.
    /// </summary>
    public static readonly GuideFigure Flick = new(
        nameof(Flick), HandMotion.Flick, Streak(-42), Streak(42),
        new ArrowStroke(Straight(0, 25, 0, -155), Width: 28) { Fade = 0.6f })
    {
        HandPath = Downward,
    };

    public static readonly GuideFigure FromHere = new(nameof(FromHere), HandMotion.Stroke, new ArrowStroke(Downward) { Fade = 0 })
    {
        MarksStart = true,
    };

    /// <summary>
    /// Starting at -48 leaves room for the ring at the origin. Three dashes have a period of 1 /
    /// 2.32 = 0.43, so the last runs from 0.86 to 1 and meets the head.
    /// </summary>
    public static readonly GuideFigure Drag = new(
        nameof(Drag), HandMotion.Stroke, new ArrowStroke(Straight(0, -48, 0, -160), Width: 16) { Dashes = 3, Fade = 0 })
    {
        HandPath = Straight(0, 0, 0, -175),
        MarksStart = true,
    };

    public static readonly GuideFigure Now = new(
        nameof(Now), HandMotion.Flick, new ArrowStroke(Downward, Width: 30) { Colors = Slabs.Good });

    public static readonly GuideFigure Slide = new(nameof(Slide), HandMotion.ToAndFro, TwoWay(80, 24));

    public static readonly GuideFigure Rub = new(nameof(Rub), HandMotion.ToAndFro, TwoWay(55, 14));

    public static readonly GuideFigure Remember = new(nameof(Remember), HandMotion.None, TwoWay(95, 28));

    /// <summary>
    /// A sideways stroke comes last, which keeps HeadAtFoot at 0. The hand swings right and left,
    /// then up and down; the sine is 0 at share 0.5, so it changes axis without a jump.
    /// </summary>
    public static readonly GuideFigure Cross = new(
        nameof(Cross), HandMotion.Round, Outward(0, 1), Outward(1, 0), Outward(0, -1), Outward(-1, 0))
    {
        HandPath = share => 60 * Maths.Sin(720 * share) * (share < 0.5f ? Vector2.UnitX : Vector2.UnitY),
    };

    public static readonly GuideFigure CutLine = new(
        nameof(CutLine), HandMotion.Stroke, new ArrowStroke(Straight(-130, 0, 130, 0), ArrowHeads.None, 10) { Dashes = 6 });

    public static readonly GuideFigure Trace = new(
        nameof(Trace), HandMotion.None, new ArrowStroke(Straight(0, 0, 0, -TraceLength), Width: 18) { Fade = 0 });

    public static readonly GuideFigure Zigzag = new(
        nameof(Zigzag), HandMotion.Stroke, new ArrowStroke(GuidePaths.Zigzag(190, 170, 3), Width: 20) { Fade = 0.16f });

    public static readonly GuideFigure Stir = Ring(nameof(Stir), radius: 112, sweep: 300, width: 24);

    public static readonly GuideFigure Circle = Ring(nameof(Circle), radius: 62, sweep: 285, width: 16);

    public static readonly GuideFigure SmallStir = Ring(nameof(SmallStir), radius: 46, sweep: 275, width: 13);

    public static readonly GuideFigure Spiral = new(
        nameof(Spiral), HandMotion.Stroke, new ArrowStroke(GuidePaths.Spiral(26, 128, 1.75f), Width: 18) { Fade = 0.07f });

    public static readonly GuideFigure Quarter = new(nameof(Quarter), HandMotion.Stroke, new ArrowStroke(Arc(100, 0, -80)));

    public static readonly GuideFigure Curve = new(nameof(Curve), HandMotion.Stroke, new ArrowStroke(Arc(170, 122, -58, -160)));

    /// <summary>
    /// Runs clockwise from about (-112, -62) over (0, 35) to (113, -70).
    /// </summary>
    public static readonly GuideFigure HalfCircle = new(
        nameof(HalfCircle), HandMotion.Stroke, new ArrowStroke(Arc(113, 172, -168, -78), Width: 15));

    static GuideFigure Ring(string name, float radius, float sweep, float width) =>
        new(name, HandMotion.Round, new ArrowStroke(Arc(radius, 60, -sweep), Width: width) { Fade = 0.25f })
        {
            // The hand makes a full turn although the arrow stops short of one; else it would jump
            // between rounds.
            HandPath = Arc(radius, 60, -360),
        };

    static ArrowStroke TwoWay(float reach, float width) => new(Straight(0, reach, 0, -reach), ArrowHeads.Both, width);

    static ArrowStroke Outward(float x, float y) => new(Straight(26 * x, 26 * y, 74 * x, 74 * y), Width: 20) { Fade = 0 };

    static ArrowStroke Streak(float x) => new(Straight(x, -35, x, -110), ArrowHeads.None, 6) { Colors = Slabs.Fair };
}
