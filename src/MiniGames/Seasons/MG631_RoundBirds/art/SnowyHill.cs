/*
 * Builds what lies around the game: a painted sky with far hills as the backdrop, and in front of
 * it the snow with trees and houses, set in the stage's units. On gives the snow's height at a
 * place, and both the surface and the things standing on it use it, so they stay together if the
 * slope changes. AddMats is called separately, as the mats belong to the field and its units.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG631;

/// <summary>A clearing in the snow on a bright winter's day, with mats where the chicks come down.</summary>
static class SnowyHill
{
    const float BackdropZ = -105, BackdropWidth = 270, BackdropHeight = 100;

    /// <summary>The shadows of the chicks lie on top.</summary>
    const float MatHeight = -0.6f;

    static readonly Color Snow = Rgb(0xFFFFFF), Shade = Rgb(0xCFE2FF), Needles = Rgb(0x5FAF9A);

    /// <summary>
    /// Indexed by pipe, so there must be one for each.
    /// </summary>
    static readonly Color[] Mats = [Rgb(0xFF8A84), Rgb(0xFFD26A), Rgb(0x7FD69C)];

    static readonly Material View = new("Winter's day")
    {
        Texture = Painter.Texture("Winter's day", 1800, 660, PaintView, mipmaps: true), Glow = 1,
    };

    public static void Build(SceneObject parent)
    {
        var hill = parent.AddChild("Snowy hill");
        hill.Part("View", View, static () => Shape.Sheet(BackdropWidth, BackdropHeight)).At(0, 30, BackdropZ).WithoutShadow();
        // u and v run over x from 135 to -135, as wide as the backdrop, and over z from 60 to
        // -100, which ends 5 in front of it.
        hill.Part("Snow", Materials.Clay, static () => Shape.Surface(60, 26, static (u, v) => On(135 - 270 * u, 60 - 160 * v))
            .Paint(static point => Color.Lerp(Shade, Snow, Maths.SmoothStep(-80, 10, point.Z)))).WithoutShadow();
        hill.Part("Trees", Materials.Clay, Trees).NeverShaded();
        hill.Part("Tree", Materials.Clay, ChristmasTree).At(On(-57, -46)).NeverShaded();
        hill.Part("Houses", Materials.Clay, Houses);
    }

    /// <summary>Where the chicks of a pipe land, as places in the field.</summary>
    public static void AddMats(SceneObject field, IEnumerable<(Vector3 Place, int Pipe)> places)
    {
        // The places lie on the ground at y 0; only their height is replaced.
        foreach (var (place, pipe) in places)
            field.Part("Mat", Materials.Clay, Meshes.Of(pipe, Mat)).At(place with { Y = MatHeight }).Scaled(GiftBird.ModelSize)
                .WithoutShadow();
    }

    /// <summary>
    /// Each smaller disc is a little thicker than the one around it, so that its colour shows. The
    /// thickest reaches no higher than 0.3 * 4 - 0.6 = 0.6, below the chicks' shadows at 1.
    /// </summary>
    static Shape Mat(int pipe) => Shape.Cylinder(6, 0.2f, 0.1f, 24).Paint(Mats[pipe])
        .Add(Shape.Cylinder(4.9f, 0.25f, 0, 24).Paint(Enamel))
        .Add(Shape.Cylinder(3.4f, 0.3f, 0, 20).Paint(Mats[pipe].Lighter(0.35f)));

    /// <summary>
    /// Flat up to 38 back and 50 to either side, which covers the mats, and rising beyond. At (-57,
    /// -46) it is about 0.27 + 0.25 = 0.52 high. Without Max, the fractional powers of negative
    /// numbers would be NaN.
    /// </summary>
    static Vector3 On(float x, float z) =>
        new(x, 0.012f * MathF.Pow(MathF.Max(-z - 38, 0), 1.5f) + 0.02f * MathF.Pow(MathF.Max(MathF.Abs(x) - 50, 0), 1.3f), z);

    static readonly (float X, float Z, float Size)[] Pines =
    [
        (-74, -38, 1.2f), (-78, -64, 1.4f), (70, -44, 1.3f), (80, -62, 1.5f), (58, -66, 1.1f), (-36, -74, 1), (-22, -80, 0.85f),
        (24, -80, 0.95f), (40, -76, 1.1f), (-102, -52, 1.3f), (106, -56, 1.4f),
    ];

    static Shape Trees() =>
        Shape.Join(Pines.Select(static (tree, i) => SnowyPine(i).Scale(tree.Size).Move(On(tree.X, tree.Z))));

    static Shape SnowyPine(int seed) => Scenery.Pine(Needles, seed).Add(Detail.Coarse(() => Shape.Many(3, static i =>
    {
        // Three caps of snow, 4 apart and narrowing from 5.4 to 2.8 towards the top.
        float wide = 5.4f - 1.3f * i, foot = 2.6f + 4 * i;
        return Shape.Lathe(14, (0.78f * wide, foot + 1.8f), (0.83f * wide, foot + 1.9f, 0.3f), (0.4f * wide, foot + 4.1f, 1),
            (0, foot + 7 - 0.3f * i));
    }).Wobble(0.03f, seed).Paint(Snow)));

    static Shape ChristmasTree() => Detail.Coarse(static () => Scenery.Pine(Rgb(0x3F9E78), 3).Add(Shape.Many(26, static i =>
    {
        Color[] balls = [Cherry, Sunshine, Sky, Rose];
        // The balls climb in a spiral by the golden angle, which keeps them from lining up. The
        // radius shrinks with the height, and 0.7 is added in the lower half of each tier of 4,
        // where the branches reach further out.
        float height = 3.4f + 0.43f * i, radius = 5.7f - 0.33f * height + 0.7f * ((height - 2.6f) % 4 < 2 ? 1 : 0);
        return Shape.Ball(0.62f, 0.62f, 0.62f, segments: 12).Paint(balls[i % balls.Length])
            .Move(radius * Maths.Cos(137.5f * i), height, radius * Maths.Sin(137.5f * i));
    })).Add(Shape.Extrude(Outline.Star(5, 2.4f, 1.1f, 0.3f), 0.8f).Turn(90, 0, 0).Move(0, 18.6f, 0).Paint(Sunshine)).Scale(2.1f));

    static Shape Houses() => Shape.Many(3, static i =>
    {
        Color[] walls = [Rgb(0xFFD9C2), Rgb(0xFFE9B8), Rgb(0xF8C9D2)];
        float x = i == 0 ? 12 : i == 1 ? -8 : 66;
        // They stand on the rising snow, which is about 3.7 high at z -84.
        return Scenery.House(walls[i], Snow).Scale(1.15f).Move(On(x, -84));
    });

    static void PaintView(Painter p)
    {
        p.Fill(p.Whole, Rgb(0x72BCF7)).Fill(Box(1900, 440).At(0, -100), (Rgb(0x72BCF7), Rgb(0xFFE6EE)));
        Outdoors.Day.Cloud(p, -330, 60, 0.9f).Cloud(p, 60, 20, 0.6f).Cloud(p, 420, 90, 1);
        // Painted from the farthest to the nearest, as later hills cover earlier ones; the paler
        // colours go with a high last number.
        foreach (var (x, y, width, far) in ((float, float, float, float)[])
            [(-800, -250, 700, 0.9f), (800, -240, 700, 0.8f), (-420, -226, 900, 0.8f), (330, -236, 1000, 0.6f), (-60, -262, 1300, 0.3f)])
        {
            var hill = Oval(width, 260).At(x, y);
            p.Fill(hill, (Color.Lerp(Snow, Rgb(0xE3EEFF), far), Color.Lerp(Shade, Rgb(0xD6E6FA), far)));
        }
    }
}
