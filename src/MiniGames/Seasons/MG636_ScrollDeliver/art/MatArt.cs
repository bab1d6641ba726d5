/*
 * Draws the flat mats and shows by their looks how a delivery was rated. The four materials are
 * painted once and shared between mats. Build gives a mat the first of them, and Show swaps in the
 * one for its rating.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG636;

/// <summary>Round mats. More hearts tell of a better delivery, as does the colour.</summary>
static class MatArt
{
    const float Radius = 15, Canvas = 256;

    /// <summary>
    /// Show casts the rating to an index, so the order here has to follow the values of
    /// MG636_PANEL_COL.
    /// </summary>
    static readonly Material[] Looks =
    [
        Look("Mat", Palette.Rgb(0x4FA8F2), hearts: 0), Look("Mat with a heart", Palette.Rgb(0xFF9440), 1),
        Look("Mat with two hearts", Palette.Rgb(0xFFCB3D), 2), Look("Mat with three hearts", Palette.Rgb(0x4CC97A), 3),
    ];

    /// <summary>
    /// The mapping lays the picture flat over the disc: x = 15 gives 0, the middle 0.5 and x = -15
    /// gives 1.
    /// </summary>
    public static SceneObject Build(SceneObject parent) => parent.Part("Mat", Looks[0], static () => Shape.Lathe(
            48, (Radius, 0), (Radius * 0.5f, 0), (0, 0)).Move(0, 0.3f, 0)
        .Map(static point => new Vector2(0.5f - point.X / (2 * Radius), 0.5f - point.Z / (2 * Radius)))).WithoutShadow();

    public static void Show(SceneObject mat, MG636_PANEL_COL rating) =>
        mat.Get<MeshRenderer>()!.SharedMaterial = Looks[(int)rating];

    static Material Look(string name, Color color, int hearts) =>
        Materials.Clay.Pictured(Painter.Texture(name, Canvas, Canvas, p => Paint(p, color, hearts), mipmaps: true));

    static void Paint(Painter p, Color color, int hearts)
    {
        p.Fill(p.Whole, color).Fill(Circle(122), color.Lighter(0.75f)).Fill(Circle(108), color);
        if (hearts == 0)
        {
            for (int i = 0; i < 12; i++) p.Fill(Heart(30).At(0, 90).Turned(30 * i), color.Lighter(0.75f));
            p.Fill(Circle(64), color.Darker(0.22f));
            return;
        }
        // Two hearts sit at 90 and 270 degrees, thus at x = 50 and -50; three sit at 180, 300 and
        // 60 degrees, in a triangle.
        for (int i = 0; i < hearts; i++)
        {
            var place = hearts == 1 ? Vector2.Zero : 50 * new Vector2(Maths.Sin(360f * i / hearts + 90 * (hearts - 1)),
                Maths.Cos(360f * i / hearts + 90 * (hearts - 1)));
            p.Fill(Heart(hearts == 1 ? 120 : 78).At(place.X, place.Y), Palette.Enamel);
        }
    }
}
