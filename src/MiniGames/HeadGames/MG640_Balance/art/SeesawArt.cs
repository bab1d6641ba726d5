using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG640;

/// <summary>The wooden seesaw: a long bar on a post, and the bolts that hold it level.</summary>
static class SeesawArt
{
    /// <summary>Of the post's middle, above that of the bar.</summary>
    public const float PostHeight = -150;

    /// <summary>How far from the middle a stopper holds the bar.</summary>
    public const float StopperPlace = 410;

    const float Length = 816, Thickness = 56;

    static readonly Color Wood = Palette.Rgb(0xE9A468), Left = Palette.Rgb(0xF58C78), Right = Palette.Rgb(0xF2B33D);

    public static Sprite Bar => Painter.Sprite("SeesawBar", Length + 30, Thickness + 40, p =>
    {
        var bar = Box(Length, Thickness, 20);
        p.Slab(bar, new SlabColors(Wood.Lighter(0.35f), Wood, Wood.Darker(0.5f)), lip: 7);
        p.Inside(bar, () =>
        {
            for (int i = 0; i < 13; i++)
                p.Pen(Curve("M-70 0 Q-20 5 70 -1").At(-390 + 66 * i, -14 + i * 11 % 30), Wood.Darker(0.25f).WithAlpha(0.4f), 2);
        });
        foreach (var (x, number) in ((float, int)[])[(68, 1), (144, 2), (219.5f, 3), (296, 4), (372.3f, 5)])
        {
            var plate = Box(66, 46, 14);
            p.Clay(plate.At(-x, -1), Left.Lighter(0.08f * number)).Clay(plate.At(x, -1), Right.Lighter(0.08f * number));
        }
    });

    public static Sprite Post => Painter.Sprite("SeesawPost", 150, 330, p =>
    {
        var trunk = Curve("M-44 -152 Q-24 -136 -20 -90 L-17 150 L17 150 L20 -90 Q24 -136 44 -152Z").Grown(3);
        p.Soft(Oval(130, 20).At(4, -152), Palette.DarkLeaf.Darker(0.5f).WithAlpha(0.45f), blur: 5)
            .Clay(trunk, Wood.Darker(0.35f))
            .Pen(Curve("M-8 120 Q-12 0 -10 -120 M6 140 Q9 20 10 -100"), Wood.Darker(0.7f).WithAlpha(0.4f), 2.5f);
    });

    public static Sprite Bolt => Painter.Sprite("SeesawBolt", 50, 50, p => p.Clay(Circle(15), Palette.Brass, shine: 0.7f)
        .Pen(Line(1, (-6, -4), (6, 4)), Palette.Brass.Darker(0.5f), 3.5f));

    public static SceneObject[] BuildStoppers(SceneObject parent) => Array.ConvertAll((int[])[-1, 1], side =>
    {
        var stopper = Ui.Group(Ui.Group(parent, "Stopper", z: 309), "Claw", side * StopperPlace);
        Ui.Image(stopper, Stopper).Object.LocalAngles = new(0, side > 0 ? 0 : 180, 0);
        return stopper;
    });

    public static void Icon(Painter p)
    {
        p.Clay(Polygon((-16, -34), (16, -34), (0, -4)).Grown(4), Wood.Darker(0.3f));
        p.At(0, 2, () => p.Clay(Box(86, 13, 6), Wood), turn: -12);
        p.At(-27, 28, () => Apples.Paint(p, AppleKind.Red), scale: 0.5f)
            .At(30, 17, () => Apples.Paint(p, AppleKind.Golden), scale: 0.62f);
    }

    /// <summary>The right one: a padded claw that holds the end of the bar.</summary>
    public static Sprite Stopper => Painter.Sprite("SeesawStopper", 170, 110, p =>
    {
        var claw = Box(58, 84, 16).At(8, 0) - Box(40, 50, 10).At(-16, 0);
        p.Clay(Box(80, 20, 6).At(40, 0), Palette.Cocoa.Lighter(0.2f))
            .Slab(claw, new SlabColors(Palette.Mint.Lighter(0.3f), Palette.Mint, Palette.Mint.Darker(0.45f)), lip: 5);
    });
}
