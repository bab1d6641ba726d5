/*
 * Paints two sets of stickers, things to wear and page decorations, and the picture of the diary
 * for its buttons. Flat pictures go through Drawn, which runs the given strokes inside a cut-out,
 * while the two hats of cloth and straw go through Taken, which builds a model instead. Sets picks
 * up both arrays, and since they are computed properties, each read runs their entries again.
 * Coordinates have their origin in the middle and y upwards, and later strokes cover earlier ones,
 * so the order of calls decides what lies in front.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// What a dish can put on, and what brightens up a page.
public static partial class Stickers
{
    /// <summary>
    /// Eight entries, as Sets promises for each of its members; adding one here means taking
    /// another out.
    /// </summary>
    static Sprite[] Costumes =>
    [
        Drawn("sunglasses", p =>
        {
            // Goes first so that the lenses cover it and only the bridge and the outer ends show.
            p.Clay(Line(7, (-46, 10), (46, 10)), Cherry);
            foreach (int side in (int[])[-1, 1])
            {
                var lens = Heart(48).At(24 * side, -2);
                // The grown heart leaves a rim around the lens, and Inside clips the long streaks
                // to the glass. Their tilt and offsets ignore the side, so both lenses catch the
                // light alike.
                p.Clay(lens.Grown(4), Cherry).Fill(lens, (Navy, Lilac)).Inside(lens, () =>
                    p.Fill(Box(9, 70).Turned(-32).At(24 * side - 8, 0), Color.White.WithAlpha(0.4f))
                        .Fill(Box(4, 70).Turned(-32).At(24 * side + 4, 0), Color.White.WithAlpha(0.4f)));
            }
        }),
        Drawn("party hat", p =>
        {
            var hat = Polygon((-32, -36), (0, 40), (32, -36)).Grown(5);
            p.Clay(hat, Sky).Inside(hat, () =>
            {
                // Centres lie at −40, −16, 8 and 32. The stripes are far wider than the hat, so
                // that they still cross it when tilted; Inside trims the rest.
                for (int stripe = 0; stripe < 4; stripe++) p.Fill(Box(120, 11).Turned(18).At(0, -40 + 24 * stripe), Sunshine);
            }).Shine(hat).Clay(Star(14, points: 9, waist: 0.62f).At(0, 42), Cherry);
            for (int puff = 0; puff < 6; puff++) p.Clay(Circle(8).At(-35 + 14 * puff, -40), Rose);
        }),
        Drawn("moustache", p => p.Clay(
            Curve("M0 8 C14 26 34 16 38 0 C41 -10 50 -8 52 2 C52 -22 26 -34 0 -10"
                + "C-26 -34 -52 -22 -52 2 C-50 -8 -41 -10 -38 0 C-34 16 -14 26 0 8Z"), Cocoa)),
        Drawn("bow", p =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                // A scale of −1 mirrors the left half. Tails come before loops, and the knot after
                // the loop hides where both halves meet.
                p.Clay(Polygon((2, -6), (20, -42), (28, -30), (40, -32), (12, -2)).Grown(3)
                    .Scaled(side, 1), Cherry.Darker(0.15f));
                p.Clay(Curve("M4 0 C10 26 38 38 48 26 C54 16 54 -6 46 -14 C36 -22 12 -14 4 0Z").Scaled(side, 1), Cherry);
                p.Pen(Curve("M14 3 C22 8 28 10 34 9").Scaled(side, 1), Cherry.Darker(0.4f), 2.4f);
                p.Fill(Circle(3).At(36 * side, 18) + Circle(3).At(40 * side, -4) + Circle(3).At(24 * side, -8), Color.White);
            }
            p.Clay(Box(20, 24, 9), Cherry);
        }),
        Drawn("crown", p => Crown(p, 0, -6, 1.08f)),
        Taken("chef's hat", place => place.Part("Hat", Materials.Clay, Hats.Toque)),
        Drawn("goggle eyes", p =>
        {
            // The pupils are shifted, not mirrored: they sit at (−19, 3) and (29, 9), which makes
            // the stare lopsided. Each glint keeps 4 to the left of its pupil and 5 above.
            foreach (int side in (int[])[-1, 1])
                p.Clay(Circle(24).At(24 * side, 12), Enamel).Fill(Circle(11).At(24 * side + 5, 6 + 3 * side), Lash)
                    .Fill(Circle(3.6f).At(24 * side + 1, 11 + 3 * side), Color.White);
            p.At(0, -28, () => MouthArt.Draw(p, MouthLook.Laugh), scale: 3.2f);
        }),
        Taken("straw hat", place => place.Part("Hat", Materials.Clay, Hats.Boater), pitch: 24),
    ];

    static Sprite[] Trimmings =>
    [
        Drawn("heart", p => p.Clay(Heart(96), Cherry).Fill(Oval(16, 9).Turned(40).At(-28, 24), Color.White.WithAlpha(0.8f))
            .Face(Mood.Happy, 0, -2, 0.9f)),
        Drawn("star", p => p.Clay(Star(54), Sunshine).Face(Mood.Laughing, 0, -2, 0.9f)),
        Drawn("rainbow", p =>
        {
            Color[] bands = [Coral, Tangerine, Sunshine, Mint, Sky, Lilac];
            // Sizes fall from 50 to 23 in steps of 5.4, and each smaller half disc covers all but
            // the edge of the one before. Painted the other way round, only the largest would
            // show.
            foreach (var (i, band) in bands.Index()) p.Fill(Pie(50 - 5.4f * i, 0, 180).At(0, -12), band);
            p.Fill(Pie(17, 0, 180).At(0, -12), Color.White);
            foreach (int side in (int[])[-1, 1])
                p.Clay(Circle(11).At(38 * side, -14) + Circle(9).At(50 * side - 4 * side, -18) + Circle(9)
                    .At(26 * side, -19), Enamel);
            p.Face(Mood.Happy, 0, -20, 0.5f);
        }),
        Drawn("speech bubble", p => p.Clay(Oval(100, 72).At(0, 8) + Polygon((-28, -18), (-38, -46), (-2, -24)).Grown(3), Enamel)
            .Clay(Heart(24).Turned(-8).At(-27, 8), Cherry).Clay(Star(15).At(2, 9), Sunshine).Clay(Circle(10).At(29, 9), Sky)
                .Face(Mood.Happy, 29, 10, 0.36f)),
        Drawn("bunting", p =>
        {
            Color[] flags = [Coral, Sunshine, Mint, Sky];
            foreach (var (i, flag) in flags.Index())
            {
                // A parabola through the outer flags: 1296 is 36², so x = ±36 gives y = 10, and x
                // = ±12 gives about 0.8. The string below has a curve of its own and does not
                // follow changes made here.
                float x = -36 + 24 * i, y = 10 - 0.008f * (1296 - x * x);
                p.Clay(Polygon((-10, 0), (0, -30), (10, 0)).Grown(1.5f).Turned(0.3f * x).At(x, y), flag);
                p.Fill(i % 2 == 0 ? Circle(3.4f).At(x, y - 9) : Heart(9).At(x, y - 9), Color.White);
            }
            p.Pen(Curve("M-52 18 Q0 -8 52 18"), Cocoa, 3).Clay(Circle(5).At(-52, 18) + Circle(5).At(52, 18), Rose);
        }),
        Drawn("balloons", p =>
        {
            (float X, float Y, Color Color, float Turn)[] balloons =
                [(-24, 16, Sky, 12), (25, 14, Sunshine, -12), (0, 26, Coral, 0)];
            // All strings come before all balloons, or a later string would cross an earlier
            // balloon. Path formats with the invariant culture: 25 / 2 must read 12.5, as a
            // decimal comma would spoil the curve data.
            foreach (var (x, y, _, _) in balloons) p.Pen(Path($"M{x} {y - 24} Q{x / 2} -34 0 -50"), TextViolet, 1.8f);
            // The last balloon lies in front and carries the face, whose (0, 26) repeats its
            // position.
            foreach (var (x, y, color, turn) in balloons)
                p.Clay((Oval(36, 44) + Polygon((-4, -26), (0, -21), (4, -26)).Grown(1)).Turned(turn).At(x, y), color)
                    .Fill(Oval(6, 11).Turned(-30).At(x - 9, y + 9), Color.White.WithAlpha(0.7f));
            p.Face(Mood.Laughing, 0, 26, 0.55f);
        }),
        Drawn("rosette", p =>
        {
            foreach (int side in (int[])[-1, 1])
                p.Clay(Polygon((-9, 0), (9, 0), (9, -44), (0, -35), (-9, -44)).Grown(2).Turned(18 * side)
                    .At(6 * side, -8), Sky);
            p.Clay(Star(40, points: 14, waist: 0.86f).At(0, 12), Violets).Clay(Circle(27).At(0, 12), Enamel)
                .Clay(Symbols.Shape(Symbol.Check, 30).At(0, 12), DarkLeaf);
        }),
        Drawn("tape", p =>
        {
            var tape = Polygon((-50, 13), (-46, 6), (-50, 0), (-46, -6), (-50, -13), (50, -13), (46, -6), (50, 0), (46, 6),
                (50, 13));
            // The turn applies to the tape, its clip and the fruit together, so the pattern stays
            // in line with the strip.
            p.At(0, 0, () => p.Clay(tape, Mint, shine: 0).Inside(tape, () =>
            {
                for (int fruit = 0; fruit < 4; fruit++)
                    p.At(-36 + 24 * fruit, 0, () => p.Clay(Heart(17), Coral, 0.3f)
                        .Clay(Star(6, waist: 0.4f).At(0, 7), DarkLeaf, 0));
            }), turn: 14);
        }),
    ];

    /// <summary>The diary itself, for the buttons that lead to it.</summary>
    public static Sprite Album(float size) => Painter.Sprite("Album", 1.25f * size, 1.25f * size, p => p.At(0, 0, () =>
    {
        var cover = Box(78, 92, 12).At(4, 0);
        // The pages lie 4 further right and 3 lower than the cover, so they peek out at two edges.
        p.Slab(Box(78, 92, 12).At(8, -3), Linen, lip: 5).Slab(cover, Coral, lip: 3);
        p.Fill(Box(13, 92, 5).At(-26, 0), Coral.Darker(0.25f));
        // Centred on x = −36, just beside the cover's left edge at −35, so each ring grips it from
        // both sides.
        for (int ring = -1; ring <= 1; ring++) p.Clay(Pill(22, 8).At(-36, 28 * ring), SteelShade);
        p.At(11, 2, () => p.CutOut(() => p.Clay(Heart(46).Turned(-8), Rose).Face(Mood.Happy, 0, -1, 0.5f, -8), border: 3));
    }, scale: size / 100));

    static Color Violets => Lilac.Darker(0.1f);
}
