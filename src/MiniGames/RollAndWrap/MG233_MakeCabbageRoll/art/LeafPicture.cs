/*
 * Paints the one texture that the leaf, the core of the roll and the stacked leaves share. Paint
 * works from the bottom up: a tender middle on fresh green, then the bumps, then the ribs in
 * pairs. The midrib comes last, so that it covers the places where the ribs begin.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG233;

/// <summary>A boiled leaf, bumpy between its veins.</summary>
static class LeafPicture
{
    const float Side = 360, Reach = 0.46f * Side;
    const int Bumps = 150, Ribs = 6;

    static readonly Color Fresh = Color.Lerp(Leaf, DarkLeaf, 0.12f), Tender = Color.Lerp(PaleLeaf, Leaf, 0.5f);

    /// <summary>
    /// Must stay below Fresh and Tender, which Paint reads: static fields are set in the order they
    /// are written.
    /// </summary>
    public static readonly Material Material = new("Cabbage leaf")
        { Gloss = 0.45f, Texture = Painter.Texture("Cabbage leaf", Side, Side, Paint, mipmaps: true) };

    static void Paint(Painter p)
    {
        p.Fill(p.Whole, Fresh).Soft(Oval(0.74f * Side, 0.78f * Side), Tender, blur: 26);
        for (int i = 0; i < Bumps; i++)
        {
            var place = Shape.Spread(i, Bumps, Reach);
            var bump = Oval(13 + 16 * Shape.Jitter(i), 9 + 9 * Shape.Jitter(i, 1)).Turned(180 * Shape.Jitter(i, 2));
            // The dark copy goes first and is shifted, so that it shows mostly along one edge of
            // the pale one, like a shadow.
            p.Soft(bump.At(place.X + 3, place.Z - 5), DarkLeaf.WithAlpha(0.22f), blur: 4)
                .Soft(bump.At(place.X, place.Z), PaleLeaf.WithAlpha(0.1f + 0.3f * Shape.Jitter(i, 6)), blur: 4);
        }

        for (int i = 0; i < Ribs; i++)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                Rib(p, side, 0.86f - 0.27f * i);
        Vein(p, 10, (0, -Reach), (0, 0), (0, 0.9f * Reach));
    }

    /// <summary>From the midrib outwards, with twigs on both sides.</summary>
    static void Rib(Painter p, int side, float from)
    {
        // At(0) lies on the midrib, At(1) furthest out. With Reach at 165.6, side 1 and from 0.86,
        // the rib runs from about (0, -142) to (139, -60).
        Vein(p, 5, At(0), At(0.5f), At(1));
        foreach (float along in (ReadOnlySpan<float>)[0.3f, 0.5f, 0.7f])
        {
            var (x, y) = At(along);
            Vein(p, 2.2f, (x, y), (x + 9 * side, y + 17), (x + 12 * side, y + 30));
            Vein(p, 2.2f, (x, y), (x + 17 * side, y - 3), (x + 30 * side, y - 1));
        }

        (float X, float Y) At(float along) =>
            (side * 0.84f * Reach * along, Reach * (0.5f * along * (1.4f - 0.4f * along) - from));
    }

    static void Vein(Painter p, float thickness, params (float X, float Y)[] points)
    {
        var line = Line(thickness, points);
        p.Soft(line.At(1.5f, -2.5f), DarkLeaf.WithAlpha(0.3f), blur: 1.5f).Soft(line, PaleLeaf.Lighter(0.6f), blur: 0.7f);
    }
}
