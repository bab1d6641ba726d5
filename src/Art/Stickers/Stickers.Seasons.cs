/*
 * Paints the stickers for the festivals and seasons, mostly as flat figures laid one over another,
 * with a few photos of models among them. Coordinates are centred on 0, 0 with Y pointing up, and
 * a drawing reaches about 50 to each side. Within an entry the calls run from back to front, so
 * moving one changes what is hidden. An outline that is painted, used by Inside as a limit and
 * given a shine is kept in a local, so that all its uses agree. Each list is built again whenever
 * it is read.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Four stickers for each season of the year.
public static partial class Stickers
{
    static Sprite[] Halloween =>
    [
        Drawn("pumpkin lantern", p =>
        {
            // The stalk comes first, so the top of the pumpkin, at y 34, hides its lower end at
            // about 29.
            p.Clay(Box(12, 22, 4).Turned(-10).At(4, 40), DarkLeaf);
            // The darker side lobes reach from x 3 to 49 on either side. The middle lobe is
            // painted over them and covers them as far as 26, which leaves the look of ribs.
            foreach (int side in (int[])[-1, 1]) p.Clay(Oval(46, 74).At(26 * side, -6), Tangerine.Darker(0.1f));
            p.Clay(Oval(52, 80).At(0, -6), Tangerine);
            foreach (int side in (int[])[-1, 1])
                p.Fill(Polygon((-8, -6), (0, 9), (8, -6)).Grown(2).At(21 * side, 6), (Sunshine, Lemon));
            // The upper edge dips to -21 and -22 near x -10 and 10, and these two dents read as
            // teeth in the glowing mouth.
            p.Fill(Polygon((-34, -12), (-14, -15), (-10, -21), (-4, -16), (5, -16), (10, -22), (15, -15), (34, -12), (18, -32),
                (-18, -32)).Grown(2), (Sunshine, Tangerine.Lighter(0.3f)));
        }),
        Drawn("ghost", p => p.Clay(Curve("M0 50 C30 50 38 24 38 0 C38 -16 42 -30 50 -40 C36 -38 32 -48 22 -46 "
            + "C14 -44 10 -36 0 -44 C-10 -50 -18 -38 -26 -44 C-32 -48 -38 -42 -38 -30 V8 C-38 32 -26 50 0 50Z"), Enamel)
            .Clay(Oval(13, 24).Turned(50).At(-42, 2), Enamel).Clay(Oval(13, 24).Turned(-50).At(42, 8), Enamel)
                .Face(Mood.Cheeky, 0, 14)),
        Taken("witch's hat", place => place.Part("Hat", Materials.Clay, Hats.Witch), pitch: 18),
        Drawn("bat", p =>
        {
            // One wing is drawn for the right, and scaling x by -1 flips it to the left. The ears
            // are symmetrical, so moving them is enough. The body follows and covers the inner
            // edges of the wings, which begin at x 10.
            foreach (int side in (int[])[-1, 1])
                p.Clay(Curve("M10 8 C22 30 40 30 54 22 C48 14 50 2 46 -8 C40 -2 32 -4 30 -14 C24 -8 14 -10 10 -16Z")
                    .Scaled(side, 1), Witch)
                    .Clay(Polygon((-7, -6), (0, 12), (7, -6)).Grown(2).At(13 * side, 24), Witch);
            // The fangs are painted after the face, or the mouth would cover them.
            p.Clay(Oval(48, 50), Witch.Lighter(0.12f)).Face(Mood.Proud, 0, 4, 0.8f)
                .Fill(Polygon((-3, 2), (3, 2), (0, -5)).At(-6, -9) + Polygon((-3, 2), (3, 2), (0, -5)).At(6, -9), Color.White);
        }),
    ];

    static Sprite[] Christmas =>
    [
        Drawn("Christmas tree", p =>
        {
            p.Clay(Box(16, 20, 4).At(0, -44), Cocoa);
            // The tiers have half widths of 38, 30 and 22 and stand at y -32, -11 and 10. Each is
            // 34 high but only 21 above the last, so painting from the bottom up lets every upper
            // tier cover the tip of the one below.
            for (int tier = 0; tier < 3; tier++)
                p.Clay(Polygon((-38 + 8 * tier, 0), (0, 34), (38 - 8 * tier, 0)).Grown(5).At(0, -32 + 21 * tier), Holly);
            Color[] balls = [Cherry, Sunshine, Sky, Rose, Cherry, Sunshine];
            (float X, float Y)[] places = [(-26, -28), (0, -24), (25, -29), (-14, -6), (13, -5), (0, 15)];
            // Zip pairs balls and places by position and stops at the shorter list, so a colour
            // added without a place would silently go missing.
            foreach (var (ball, place) in balls.Zip(places)) p.Clay(Circle(5.4f).At(place.X, place.Y), ball);
            p.Clay(Star(12).At(0, 46), Sunshine);
        }),
        Drawn("snowman", p =>
        {
            // The stick arms go down first, and the lower ball hides their inner ends: the point
            // (26, -10) lies about 29 from its centre, just within its 30.
            p.Pen(Curve("M-26 -10 L-50 8 M-44 3 L-50 -4 M26 -10 L50 8 M44 3 L51 -3"), Cocoa, 4);
            // The scarf lies at y -3, where the two balls overlap, and hides their seam. The
            // carrot follows the face so that it stays on top, and the hat's crown starts at 37,
            // inside the brim.
            p.Clay(Circle(30).At(0, -22), Enamel).Clay(Circle(23).At(0, 16), Enamel).Face(Mood.Happy, 0, 19, 0.7f)
                .Clay(Polygon((0, 3), (0, -3), (16, -2)).Grown(1).At(0, 15), Carrot).Clay(Box(44, 9, 4).At(0, -3), Scarlet)
                .Clay(Box(10, 22, 4).Turned(-8).At(16, -13), Scarlet).Fill(Circle(3).At(0, -20) + Circle(3).At(0, -31), Lash)
                .Clay(Box(46, 8, 4).At(0, 36), Navy).Clay(Box(28, 18, 4).At(0, 46), Navy);
        }),
        Taken("Santa's hat", place => place.Part("Hat", Materials.Clay, Hats.Santa)),
        Drawn("stocking", p =>
        {
            var sock = Curve("M-18 30 L18 30 L14 -12 C16 -20 40 -16 42 -32 C43 -48 4 -50 -10 -44 C-22 -38 -20 -24 -18 30Z")
                .Grown(3);
            // The presents are painted before the stocking, whose cuff then covers their lower
            // edges, so they seem to stick out of it.
            p.Clay(Heart(22).Turned(14).At(-12, 44), Rose).Clay(Box(18, 20, 4).Turned(-12).At(12, 44), Sky)
                .Fill(Box(4, 20).Turned(-12).At(12, 44), Sunshine);
            // Heel and toe are plain circles that reach beyond the sock. Inside trims them to its
            // outline, and the cuff is added afterwards, outside that limit, because it is wider
            // than the sock.
            p.Clay(sock, Scarlet).Inside(sock, () => p.Fill(Circle(20).At(44, -44) + Circle(17).At(-20, -44), Holly))
                .Clay(Box(50, 16, 8).At(0, 30), Enamel).Clay(Star(11).At(0, 6), Sunshine);
        }),
    ];

    static Sprite[] NewYear =>
    [
        Taken("rice cakes", place => place.Part("Cakes", Materials.Clay, Hats.RiceCakes), p =>
            p.Face(Mood.Dreamy, 0, 4, 0.5f), pitch: 8),
        Drawn("daruma", p => p.Clay(Box(88, 92, 42), Scarlet).Fill(Oval(68, 50).At(0, 12), (EggCream, Flour))
            .Clay(Oval(26, 8).Turned(-16).At(-17, 28) + Oval(26, 8).Turned(16).At(17, 28), Lash, 0)
            .Fill(Circle(11).At(-16, 12) + Circle(11).At(16, 12), Color.White).Fill(Circle(6).At(-16, 12), Lash)
                .Pen(Curve("M-9 -6 Q0 -12 9 -6"), Lash, 3)
            .Pen(Curve("M-30 -20 C-22 -38 -8 -36 -8 -24 M30 -20 C22 -38 8 -36 8 -24 M0 -20 V-40"), Brass, 4)),
        Drawn("kite", p => p.At(0, 4, () =>
        {
            // The kite is drawn upright, and the turn of -18 on the surrounding At tilts kite,
            // tail, bow and face together.
            var kite = Polygon((0, 46), (34, 6), (0, -36), (-34, 6)).Grown(3);
            // The two triangles are larger than the kite and rely on Inside to cut them. They meet
            // its middle at y 6 and colour the upper right and lower left quarters, so the other
            // two stay blue.
            p.Pen(Curve("M0 -38 C14 -46 -10 -52 6 -58"), Cocoa, 2.4f).Clay(kite, Sky)
                .Inside(kite, () => p.Fill(Polygon((0, 60), (60, 6), (0, 6)), Sunshine)
                .Fill(Polygon((0, -60), (-60, 6), (0, 6)), Coral))
                .Shine(kite).Face(Mood.Laughing, 0, 8, 0.8f);
            // Multiplying by side turns one triangle into its mirror image. The pair is centred on
            // x 4, with the inner tips at 1 and 7.
            foreach (int side in (int[])[-1, 1])
                p.Clay(Polygon((0, 0), (10 * side, 6), (10 * side, -6)).Grown(2).At(side * 3 + 4, -46), Rose);
        }, turn: -18)),
        Drawn("sunrise", p =>
        {
            // Nine rays run from -80 to 80 degrees in steps of 20, so ray 4 stands upright. They
            // are turned around the origin first and then lowered by 10 to the centre of the sun;
            // lowering them before the turn would spread them around the wrong point.
            for (int ray = 0; ray < 9; ray++)
                p.Clay(Pill(7, 17).At(0, 42).Turned(-80 + 20 * ray).At(0, -10), ray % 2 == 0 ? Tangerine : Sunshine);
            p.Clay(Pie(31, 0, 180).At(0, -10), Coral).Face(Mood.Proud, 0, 6, 0.72f);
            // The hills come after the sun and cover its flat lower edge. The snow cap is last,
            // with its tip 1 above the peak of the right hill.
            p.Clay(Polygon((-50, -36), (-22, -6), (-12, -14), (2, -36)).Grown(3), Lilac)
                .Clay(Polygon((-6, -36), (24, 0), (50, -36)).Grown(3), Violets)
                .Fill(Polygon((14, -12), (24, 1), (33, -11), (28, -16), (23, -11), (18, -16)).Grown(1), Color.White);
        }),
    ];

    static Sprite[] Valentine =>
    [
        Drawn("chocolates", p =>
        {
            p.Clay(Heart(102), Candy).Fill(Heart(84), (Linen, Blossom));
            (float X, float Y, Color Color)[] sweets = [(-21, 14, Cocoa), (21, 14, Cocoa.Darker(0.4f)), (0, -4, Rose),
                (-13, -14, Cocoa.Darker(0.4f)), (14, -15, Cocoa)];
            // Even entries are round and odd ones square, so the order of the list also picks the
            // shapes. The squiggle starts 6 left of the middle and is 12 long, which centres it:
            // for x -21 it runs from -27 to -15.
            foreach (var (i, sweet) in sweets.Index())
                p.Clay(i % 2 == 0 ? Circle(11).At(sweet.X, sweet.Y) : Box(18, 18, 5).At(sweet.X, sweet.Y), sweet.Color)
                    .Pen(Path($"M{sweet.X - 6} {sweet.Y} q3 5 6 0 t6 0"), Linen, 2);
        }),
        Drawn("love letter", p => p.At(0, 0, () => p.Clay(Box(96, 66, 8), Linen)
            .Pen(Curve("M-44 -28 L-8 0 M44 -28 L8 0"), Rose, 3)
            .Clay(Polygon((-44, 28), (0, -6), (44, 28)).Grown(4), Blossom).Clay(Heart(30).At(0, -2), Cherry), turn: 8)),
        Drawn("struck heart", p =>
        {
            // The shaft is painted whole, the heart covers it, and the piece from (20, 10) to (48,
            // 24) is painted again on top, so the arrow seems to come out through the front. Both
            // strokes follow y = x / 2, about 27 degrees, which is also the turn of the arrowhead;
            // change them together.
            p.Pen(Curve("M-52 -26 L52 26"), Cocoa, 5).Clay(Heart(80), Candy).Pen(Curve("M20 10 L48 24"), Cocoa, 5)
                .Clay(Polygon((-4, -7), (12, 0), (-4, 7)).Grown(2).Turned(27).At(48, 24), Steel)
                .Clay(Pill(20, 7).Turned(60).At(-48, -20) + Pill(20, 7).Turned(-6).At(-46, -28), Sky)
                    .Face(Mood.Surprised, -2, -2, 0.8f);
        }),
        Drawn("rose", p => p.Pen(Curve("M0 0 C4 -20 -2 -36 2 -52"), DarkLeaf, 6).Clay(Oval(30, 15).Turned(28).At(17, -28), Leaf)
            .Clay(Oval(28, 14).Turned(-28).At(-15, -36), Leaf)
            .Clay(Circle(20).At(-17, 20) + Circle(20).At(17, 20) + Circle(20).At(0, 8) + Circle(20).At(0, 30), Scarlet)
                .Clay(Circle(18).At(0, 20), Cherry)
            .Pen(Curve("M0 20 C6 22 4 30 -3 28 C-12 25 -9 12 1 11 C15 10 18 30 4 36"), Scarlet.Darker(0.45f), 3)),
    ];

    static Sprite[] Spring =>
    [
        Drawn("cherry blossom", p =>
        {
            // The notch is cut while the petal is still centred: its top is at 23 and the wedge
            // reaches down to 13, so 10 deep. Only then is the petal moved out and turned by its
            // share of 72 degrees.
            for (int petal = 0; petal < 5; petal++)
                p.Clay((Oval(38, 46) - Polygon((-7, 26), (0, 13), (7, 26))).At(0, 28).Turned(72 * petal), Rose.Lighter(0.3f));
            // Thread and dot are turned separately, by the same angle, and joined afterwards,
            // which keeps the dot at 21 on the end of a thread 20 long. With ten threads, every
            // second one runs along a petal and the others between two.
            for (int thread = 0; thread < 10; thread++)
                p.Fill(Line(2, (0, 0), (0, 20)).Turned(36 * thread) + Circle(2.8f).At(0, 21).Turned(36 * thread), Candy);
            p.Clay(Circle(8), Sunshine);
        }),
        Drawn("butterfly", p =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                // Side mirrors the x positions and also the turns, since a mirrored wing leans the
                // other way. Heights are left alone. The body comes after both wings and hides
                // where they meet.
                p.Clay(Oval(36, 34).Turned(20 * side).At(23 * side, -20), Tangerine)
                    .Clay(Oval(46, 44).Turned(-24 * side).At(27 * side, 15), Sky)
                    .Fill(Circle(9).At(30 * side, 18), Sunshine).Fill(Circle(6).At(23 * side, -20), Color.White)
                        .Fill(Circle(4).At(36 * side, 3), Color.White)
                    .Pen(Path($"M{3 * side} 26 Q{6 * side} 42 {15 * side} 44"), Cocoa, 3);
            }
            p.Clay(Pill(14, 62), Cocoa).Clay(Circle(12).At(0, 24), Cocoa.Lighter(0.2f)).Face(Mood.Happy, 0, 26, 0.42f);
        }),
        Drawn("Easter egg", p =>
        {
            var egg = Curve("M0 48 C24 48 38 10 38 -10 C38 -34 22 -48 0 -48 C-22 -48 -38 -34 -38 -10 C-38 10 -24 48 0 48Z");
            p.Clay(egg, Sunshine).Inside(egg, () =>
            {
                // Zigzag and wave both run from -44 to 44, in eight steps of 11 and four of 22,
                // and so pass the egg's edge at 38 on either side. Inside cuts the ends off
                // cleanly.
                p.Fill(Box(100, 22).At(0, 2), Coral).Pen(Curve("M-44 22 l11 9 l11 -9 l11 9 l11 -9 l11 9 l11 -9 l11 9 l11 -9"),
                    Mint, 6).Pen(Curve("M-44 -26 q11 14 22 0 t22 0 t22 0 t22 0"), Lilac, 7);
                for (int dot = 0; dot < 5; dot++) p.Fill(Circle(5).At(-36 + 18 * dot, 2), Color.White);
            }).Shine(egg);
        }),
        Taken("chick", place => place.Part("Chick", Materials.Clay, Creatures.Chick).Turned(0, -14, 0)),
    ];

    static Sprite[] MothersDay =>
    [
        Drawn("carnations", p =>
        {
            p.Clay(Polygon((-26, 8), (26, 8), (6, -48), (-6, -48)).Grown(4), Sky.Lighter(0.4f));
            (float X, float Y, Color Color)[] blooms = [(-24, 18, Rose), (24, 18, Rose), (0, 28, Scarlet)];
            // Each bloom is three stars of 11, 9 and 7 points, smaller and a little higher each
            // time, so the ruffles do not line up. The red bloom is last in the list and so lies
            // in front of the pink ones.
            foreach (var (x, y, color) in blooms)
                p.Clay(Star(24, points: 11, waist: 0.78f).At(x, y), color)
                    .Clay(Star(15, points: 9, waist: 0.74f).At(x, y + 2), color.Lighter(0.2f))
                    .Clay(Star(7, points: 7, waist: 0.7f).At(x, y + 3), color, 0);
            p.Clay(Heart(18).Turned(50).At(-10, -18) + Heart(18).Turned(-50).At(10, -18) + Circle(5).At(0, -19), Candy);
        }),
        Drawn("teapot", p => p.Pen(Arc(18, -90, 180, 1).At(36, -4), Rose.Darker(0.2f), 9)
            .Clay(Curve("M-30 -16 C-44 -12 -40 14 -54 20 C-50 26 -40 24 -36 18 L-24 6Z"), Rose)
            .Clay(Oval(76, 64).At(0, -10), Rose).Clay(Box(40, 9, 4).At(0, 22), Rose).Clay(Circle(7).At(0, 31), Cherry)
                .Fill(Heart(15).At(0, -30), Color.White).Face(Mood.Dreamy, 0, -6, 0.85f)
            .Pen(Curve("M-46 32 q-7 7 0 13"), SteelShade, 4)),
        Drawn("best mum's cake", p =>
        {
            p.Clay(Oval(102, 22).At(0, -40), Sky).Clay(Box(80, 34, 8).At(0, -22), EggCream).Clay(Pill(84, 16).At(0, -6), Rose);
            // The drips are 16 and 22 long by turns, all centred on y -14. Their tops, at -6 and
            // -3, stay within the icing band, so band and drips of one colour read as a single
            // coat.
            for (int drip = 0; drip < 5; drip++) p.Clay(Pill(12, 16 + 6 * (drip % 2)).At(-32 + 16 * drip, -14), Rose, 0);
            p.Clay(Box(50, 26, 7).At(0, 12), Linen).Clay(Pill(54, 13).At(0, 24), Candy).Clay(Heart(27).At(0, 42), Cherry)
                .Face(Mood.Loving, 0, 10, 0.5f);
        }),
        Drawn("apron", p => p.Pen(Curve("M-16 26 C-16 54 16 54 16 26"), Mint, 5)
            .Pen(Curve("M-32 -2 L-50 -10 M32 -2 L50 -10"), Mint, 6)
            .Clay(Curve("M-20 28 L20 28 C20 12 30 4 36 2 L40 -42 C20 -50 -20 -50 -40 -42 L-36 2 C-30 4 -20 12 -20 28Z"), Mint)
                .Clay(Box(36, 24, 8).At(0, -20), Linen).Clay(Heart(17).At(0, -19), Cherry)
            .Pen(Curve("M-37 -39 q9 -9 18 -2 t19 0 t19 0 t18 2"), Linen, 4)),
    ];

    static Sprite[] FathersDay =>
    [
        Drawn("tie", p =>
        {
            var tie = Polygon((-9, 24), (9, 24), (19, -30), (0, -48), (-19, -30)).Grown(3);
            p.Clay(Polygon((-44, 46), (-4, 38), (-22, 14)).Grown(4), Linen)
                .Clay(Polygon((44, 46), (4, 38), (22, 14)).Grown(4), Linen);
            p.Clay(tie, KnifeGrip).Inside(tie, () =>
            {
                // The stripes are 90 wide, far wider than the tie, so that after the turn of 30
                // degrees they still cross it fully; Inside trims the rest. The knot comes after
                // that and covers the top of the tie.
                for (int stripe = 0; stripe < 4; stripe++) p.Fill(Box(90, 6).Turned(30).At(0, -46 + 20 * stripe), Sunshine);
            }).Clay(Polygon((-13, 40), (13, 40), (8, 24), (-8, 24)).Grown(3), KnifeGrip);
        }),
        Drawn("mug", p => p.Pen(Arc(16, -90, 180, 1).At(32, -10), Tangerine.Darker(0.15f), 9)
            .Clay(Box(68, 74, 14).At(-4, -10), Tangerine).Fill(Oval(58, 14).At(-4, 22), (Cocoa, Cocoa.Darker(0.3f)))
            .Fill(Oval(5, 7).At(-17, -2) + Oval(5, 7).At(9, -2), Lash)
                .Clay(Curve("M0 4 C8 12 22 6 26 -4 C20 -14 6 -12 0 -4 C-6 -12 -20 -14 -26 -4 C-22 6 -8 12 0 4Z")
                .At(-4, -20), Cocoa)
            .Pen(Curve("M-16 34 q-7 8 0 15 M6 34 q-7 8 0 15"), SteelShade, 4)),
        Drawn("fish", p => p.Clay(Polygon((28, 0), (50, 24), (50, -24)).Grown(4), Coral)
            .Clay(Polygon((-10, 24), (8, 46), (20, 20)).Grown(3), Coral).Clay(Oval(88, 58).At(-8, 0), Sky)
            .Pen(Curve("M2 12 q8 -6 0 -14 M14 12 q8 -6 0 -14 M8 -4 q8 -6 0 -14 M-18 24 C-6 10 -6 -12 -18 -24"),
                KnifeGrip.Lighter(0.2f), 3).Face(Mood.Surprised, -32, 4, 0.62f)),
        Drawn("trophy", p =>
        {
            // The handles start and end inside the cup's outline, at x 24 and 18, and are painted
            // first so that the cup hides their ends.
            foreach (int side in (int[])[-1, 1]) p.Pen(Path($"M{24 * side} 32 C{54 * side} 38 {48 * side} 0 {18 * side} 0"),
                Brass.Darker(0.12f), 7);
            // The stem runs from -33 to -7, a little into both cup and base, which are painted
            // over it and leave no gaps.
            p.Clay(Box(12, 26).At(0, -20), Brass).Clay(Curve("M-32 44 L32 44 C32 10 20 -12 0 -12 C-20 -12 -32 10 -32 44Z"),
                Brass).Clay(Box(52, 18, 5).At(0, -40), Cocoa).Face(Mood.Proud, 0, 22, 0.85f);
        }),
    ];

    static Sprite[] SummerFestival =>
    [
        Drawn("firework", p =>
        {
            Color[] colors = [Coral, Sunshine, Sky, Mint, Rose, Lilac];
            // The first turn flips the drop on itself, and the last carries it around the centre.
            // The sparks stand 15 degrees further on, halfway between two rays, and two colours
            // ahead. The 6 must match the number of colours; with twelve rays, opposite ones share
            // a colour.
            for (int ray = 0; ray < 12; ray++)
                p.Clay(Drop(25).Turned(180).At(0, 27).Turned(30 * ray), colors[ray % 6], 0.3f)
                    .Clay(Circle(4.6f).At(0, 47).Turned(30 * ray + 15), colors[(ray + 2) % 6], 0);
            p.Clay(Star(13), Sunshine);
        }),
        Drawn("paper lantern", p =>
        {
            var lantern = Box(74, 74, 30);
            p.Clay(lantern, Scarlet).Inside(lantern, () =>
            {
                // The ribs end at heights 26, 13, 0, -13 and -26. Their control point is 6 lower,
                // and a quadratic curve goes half the way to it, so each sags by 3. They run to x
                // 40, past the lantern's side at 37, and are trimmed there.
                for (int rib = 0; rib < 5; rib++) p.Pen(Path($"M-40 {26 - 13 * rib} Q0 {20 - 13 * rib} 40 {26 - 13 * rib}"),
                    Scarlet.Darker(0.3f), 2);
            }).Shine(lantern).Clay(Box(40, 10, 4).At(0, 38), Lash).Clay(Box(40, 10, 4).At(0, -38), Lash)
                .Pen(Arc(8, 0, 180, 1).At(0, 43), Lash, 3)
                .Clay(Pill(5, 14).At(-7, -48) + Pill(5, 14).At(0, -49) + Pill(5, 14).At(7, -48), Brass, 0)
                    .Face(Mood.Laughing, 0, 4);
        }),
        Drawn("goldfish", p =>
        {
            var bag = Curve("M-10 28 C-40 18 -44 -8 -38 -26 C-32 -46 32 -46 38 -26 C44 -8 40 18 10 28Z");
            // Painted from the back: string, neck of the bag, water, shine, then the fish with its
            // tail under its body, so that the fish is not tinted by the water.
            p.Pen(Curve("M0 30 C-12 44 0 54 10 44"), Scarlet, 3)
                .Clay(Polygon((-13, 40), (13, 40), (6, 29), (-6, 29)).Grown(2), Glass).Fill(bag, (Glass, Sky.Lighter(0.35f)))
                .Shine(bag)
                .Clay(Polygon((10, -10), (28, 4), (26, -24)).Grown(3), Coral).Clay(Oval(40, 28).At(-6, -10), Coral)
                    .Fill(Oval(5, 7).At(-16, -6), Lash).Fill(Circle(1.6f).At(-17, -4), Color.White)
                .Clay(Oval(14, 8).Turned(-30).At(2, -14), Tangerine)
                    .Fill(Circle(3).At(-24, 8) + Circle(2).At(-20, 15), Color.White);
            // The band is painted last, at y 29, to cover the joint between the neck, which ends
            // there, and the bag, which begins at 28.
            p.Pen(Curve("M-10 29 H10"), Scarlet, 5);
        }),
        Taken("shaved ice", Art.Dishes.ByNumber[76].Picture, p => p.Face(Mood.Singing, 0, -26, 0.5f), pitch: 15),
    ];
}
