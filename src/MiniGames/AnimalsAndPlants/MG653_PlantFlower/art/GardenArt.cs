using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG653;

/// <summary>Paints the garden.</summary>
static class GardenArt
{
    public const float BedHeight = -280, HoleDepth = 30;

    const float BedWidth = 780;

    static readonly Outdoors Day = Outdoors.Day with { Horizon = Palette.Rgb(0xFFEBC8) };
    static readonly Color Soil = Palette.Rgb(0x9C6248), Wood = Palette.Rgb(0xF2B277);

    public static Sprite Sky => FlatStage.Ground("GardenSky", static p => Day.Sky(p));

    public static SceneObject Cloud() =>
        Ui.Image(null, Painter.Sprite("GardenCloud", 140, 90, static p => Day.Cloud(p, 0, -8))).Object;

    /// <summary>The earth, which flowers are dropped into.</summary>
    public static Sprite BedBack => Painter.Sprite("FlowerBedBack", BedWidth + 40, 190, static p =>
    {
        var frame = Polygon((-390, -60), (-368, 72), (368, 72), (390, -60)).Grown(8);
        var earth = Polygon((-376, -60), (-356, 62), (356, 62), (376, -60)).Grown(2);
        p.Shadow(frame, drop: 4, blur: 9, strength: 0.35f).Clay(frame, Wood.Darker(0.1f)).Fill(earth, (Soil.Darker(0.3f), Soil))
            .Sunk(earth, depth: 6, strength: 0.3f);
        p.Inside(earth, () =>
        {
            for (int row = 0; row < 3; row++)
                p.Soft(Pill(760, 15).At(0, 40 - 30 * row), Soil.Lighter(0.16f).WithAlpha(0.6f), blur: 4);
            for (int i = 0; i < 90; i++)
            {
                var crumb = Circle(3 + i % 3).At(740 * (Shape.Jitter(i, 1) - 0.5f), 56 - 100 * Shape.Jitter(i, 2));
                p.Fill(crumb, i % 2 == 0 ? Soil.Darker(0.35f) : Soil.Lighter(0.25f));
            }
        });
    });

    /// <summary>The planks before the earth hide the roots.</summary>
    public static Sprite BedFront => Painter.Sprite("FlowerBedFront", BedWidth + 40, 110, p =>
    {
        var planks = Box(BedWidth + 8, 46, 12).At(0, -18);
        p.Clay(planks, Wood);
        p.Inside(planks, () =>
        {
            p.Pen(Line(1, (-400, -17), (400, -17)), Wood.Darker(0.4f).WithAlpha(0.6f), 2.5f);
            for (int i = 0; i < 9; i++)
            {
                var grain = Curve("M-30 0 Q0 4 34 -1").At(-340 + 87 * i, i % 2 == 0 ? -7 : -29);
                p.Pen(grain, Wood.Darker(0.3f).WithAlpha(0.5f), 2);
            }
        });
        foreach (int side in (int[])[-1, 1]) p.Clay(Box(28, 62, 9).At(side * (BedWidth / 2 - 4), -12), Wood.Darker(0.1f));
    });

    public static Sprite Hole => Painter.Sprite("FlowerHole", 100, 70, p =>
    {
        var hole = Oval(70, 26).At(0, 16);
        p.Clay(hole.Grown(5), Soil.Lighter(0.18f), shine: 0.3f).Fill(hole, (Soil.Darker(0.75f), Soil.Darker(0.5f)));
    });
}
