/*
 * Paints the floor flat from back to front: joint colour, tiles in two colours, then slanting
 * patches of sunlight.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG659;

/// <summary>The tiles of the café, seen from above, with the sun on them.</summary>
static class CafeFloor
{
    const float Tile = 104;

    static readonly Color Joint = Palette.Rgb(0xF4E6D2), Pale = Palette.Rgb(0xFFF6E8), Mint = Palette.Rgb(0xCDECE0);

    public static Sprite Ground => FlatStage.Ground("CafeFloor", p =>
    {
        p.Fill(p.Whole, Joint);
        // Tiles of 99 on a grid of 104 leave joints of 5. An odd negative sum has remainder -1,
        // which is not 0 either, so the checks go on unbroken across the middle.
        for (int row = -5; row <= 5; row++)
            for (int column = -8; column <= 8; column++)
                p.Fill(Box(Tile - 5, Tile - 5, 12).At(column * Tile, row * Tile), (row + column) % 2 == 0 ? Pale : Mint);
        foreach (float x in (float[])[-430, 80, 590])
            for (int pane = 0; pane < 2; pane++)
            {
                var light = Polygon((-60, 150), (60, 150), (10, -150), (-110, -150)).At(x + 140 * pane, 20);
                p.Soft(light, Color.White.WithAlpha(0.4f), blur: 9);
            }
    });
}
