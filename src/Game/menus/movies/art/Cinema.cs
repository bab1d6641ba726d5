using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// The hall of Kelu's cinema: warm lights, a bright screen, and animals in the first row. The red curtain is a template of its
/// own, since the theater draws it open.
/// </summary>
static class Cinema
{
    /// <summary>What can be seen of the list of films, in design units.</summary>
    public static readonly Rect Screen = Rect.Between(new(-378, -234), new(378, 226));

    /// <summary>The parts of the curtain that are drawn aside, and the cloths that close it.</summary>
    static readonly string[] Drapes = ["tex_total_riz_curtain_00_00", "tex_total_riz_curtain_00_10"],
        Cloths = ["tex_total_riz_curtain_00_02", "tex_total_riz_curtain_00_12"];

    const float RailY = 350, DrapeWidth = 320, DrapeHeight = 740, FromMiddle = 490;

    static readonly Color Plum = Palette.Rgb(0x9A78D0), Mauve = Palette.Rgb(0xF0A3BE);

    static Sprite Hall => Painter.Sprite("CinemaHall", Backdrops.Width, Backdrops.Height, static p =>
    {
        p.Fill(p.Whole, (Plum, Mauve));
        for (float x = -Backdrops.Width / 2; x < Backdrops.Width; x += 92)
            p.Fill(Box(46, Backdrops.Height).At(x, 0), Color.White.WithAlpha(0.06f));
        p.Soft(Box(960, 640, 90), Color.White.WithAlpha(0.35f), blur: 60);
    }, pixelsPerUnit: 1);

    static Sprite Canvas => Painter.Sprite("CinemaScreen", 860, 560, static p =>
    {
        var frame = Box(Screen.Width + 34, Screen.Height + 34, 34);
        p.Shadow(frame, drop: 10, blur: 14).Fill(frame, (Palette.Burner, Palette.Iron)).Shine(frame, 0.5f)
            .Fill(Box(Screen.Width + 8, Screen.Height + 8, 22), (Palette.Enamel, Palette.Hob))
            .Sunk(Box(Screen.Width + 8, Screen.Height + 8, 22), depth: 4);
    }, pixelsPerUnit: 1);

    /// <summary>Pale, because the theater dyes it; its folds are only shades.</summary>
    static Sprite Drape => Painter.Sprite("Drape", DrapeWidth, DrapeHeight, static p =>
    {
        const float Fold = 40;
        p.Fill(p.Whole, (Color.White, Palette.Rgb(0xE9DCEB)));
        for (float x = -DrapeWidth / 2; x <= DrapeWidth / 2; x += Fold)
        {
            p.Soft(Box(13, 2 * DrapeHeight).At(x, 0), Palette.Shadow.WithAlpha(0.38f), blur: 6)
                .Soft(Box(9, 2 * DrapeHeight).At(x + 0.55f * Fold, 0), Color.White.WithAlpha(0.8f), blur: 5);
        }
    }, pixelsPerUnit: 1) with { Pivot = new(0.5f, 1) };

    /// <summary>Swags of cloth with a golden fringe, all along the upper edge.</summary>
    static Sprite Valance => Painter.Sprite("Valance", Backdrops.Width, 150, static p =>
    {
        const float Swag = 156;
        for (int i = -5; i <= 5; i++)
        {
            var swag = Oval(Swag + 8, 132).At(i * Swag, 44);
            p.Shadow(swag, drop: 8, blur: 6).Fill(swag.At(0, -7), (Palette.Sunshine, Palette.Brass))
                .Fill(swag, (Slabs.Over.Bottom, Slabs.Over.Top)).Inside(swag, () =>
                {
                    for (int fold = 0; fold < 4; fold++)
                        p.Soft(Oval(Swag, 124 - 26 * fold).At(i * Swag, 50).Stroked(5), Palette.Berry.WithAlpha(0.35f), blur: 3);
                });
        }
        for (int i = -5; i <= 6; i++)
        {
            var knot = Circle(13).At((i - 0.5f) * Swag, 20);
            p.Shadow(knot, drop: 3, blur: 3).Clay(knot, Palette.Brass);
        }
    }, pixelsPerUnit: 1);

    /// <param name="valanceZ">Whether the valance hangs before or behind what is on the screen.</param>
    public static void BuildHall(SceneObject root, float valanceZ)
    {
        Ui.Backdrop(root, Hall);
        Ui.Image(root, Valance, y: 285).Object.LocalPosition += new Vector3(0, 0, valanceZ);
    }

    public static void BuildScreen(SceneObject root) =>
        Ui.Image(root, Canvas, Screen.Center.X, Screen.Center.Y).Object.LocalPosition += new Vector3(0, 0, 60);

    /// <summary>The curtain, closed, as wide as the widest screen.</summary>
    public static SceneObject Curtain()
    {
        var curtain = Ui.Group(null, "Curtain");
        foreach (int side in (int[])[0, 1])
        {
            Ui.Image(curtain, Drape, (2 * side - 1) * FromMiddle, name: Drapes[side]);
            Ui.Image(curtain, Drape, (2 * side - 1) * DrapeWidth / 2, name: Cloths[side]);
        }
        return curtain;
    }

    /// <summary>Draws the curtain aside and dyes it.</summary>
    public static SceneObject OpenCurtain(SceneObject curtain, Color color)
    {
        foreach (string cloth in Cloths) curtain.Child(cloth)!.Active = false;
        foreach (string drape in Drapes) curtain.Child(drape)!.LocalPosition = curtain.Child(drape)!.LocalPosition.WithY(RailY);
        qzModel_Material.SetColor_AllRendersEx(curtain, Harmony.Face(color));
        return curtain;
    }
}
