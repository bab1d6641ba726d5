/*
 * Draws the two characters in their moods and the animals, in a space centred on 0, 0 with Y
 * pointing up. Girl and Boy paint a portrait and then run the entry's own action, which adds
 * hearts, tears or notes on top. Head does the same for most animals, with three places where an
 * entry can add its own paint. What is painted later covers what came before, so the order of
 * calls decides what can be seen.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Kelu and Brom in all their moods, and the animals.
public static partial class Stickers
{
    /// <summary>
    /// Both note heads sit 3.5 to the left of their stem's foot, at x -5 and 8, so that the stem
    /// rises from the right side of the head.
    /// </summary>
    static Figure Note => Line(3.4f, (-5, -8), (-5, 9), (8, 12), (8, -5))
        + Oval(9, 7).Turned(20).At(-8.5f, -8) + Oval(9, 7).Turned(20).At(4.5f, -5);

    static Figure Zed => Line(3.2f, (-5, 6), (5, 6), (-5, -6), (5, -6));

    static Figure Twinkle => Star(10, points: 4, waist: 0.3f);

    static Sprite[] Kelu =>
    [
        Girl("happy", EyeLook.Bright, MouthLook.Delighted, p =>
            p.Clay(Twinkle.At(40, 40), Sunshine).Clay(Twinkle.Scaled(0.6f).At(-46, 20), Sunshine)),
        Girl("in love", EyeLook.Heart, MouthLook.Happy, p =>
            p.Clay(Heart(22).Turned(-16).At(40, 34), Cherry).Clay(Heart(15).Turned(14).At(-43, 26), Rose)),
        Girl("laughing", EyeLook.Laughing, MouthLook.Laugh, p =>
            p.Clay(Drop(13).Turned(60).At(-42, -4), Sky).Clay(Drop(13).Turned(-60).At(42, -4), Sky)),
        Girl("surprised", EyeLook.Startled, MouthLook.Gasp, p => Exclaim(p, Coral)),
        Girl("sleepy", EyeLook.Closed, MouthLook.Whistle, p =>
            p.Fill(Zed.At(36, 22), TextViolet).Fill(Zed.Scaled(1.4f).At(44, 42), TextViolet)),
        Girl("crying", EyeLook.Tearful, MouthLook.Wobbly, p =>
            p.Clay(Drop(18).At(-36, -30), Sky).Clay(Drop(18).At(36, -30), Sky)),
        Girl("singing", EyeLook.Gleeful, MouthLook.Ajar, p =>
            p.Fill(Note.Scaled(1.2f).At(40, 34), DarkLeaf).Fill(Note.At(-42, 24), Coral)),
        Girl("starry", EyeLook.Starry, MouthLook.Grin, p =>
            p.Clay(Star(13).Turned(12).At(42, 34), Sunshine).Clay(Star(9).Turned(-14).At(-44, 28), Sunshine)),
    ];

    static Sprite[] Brom =>
    [
        Boy("smiling", EyeLook.Bright, MouthLook.Smile, p =>
            p.Clay(Flower(9).At(-34, 34), Rose).Fill(Circle(4).At(-34, 34), Sunshine)),
        Boy("hungry", EyeLook.Sparkling, MouthLook.Delighted, Cutlery),
        Boy("savouring", EyeLook.Savouring, MouthLook.Munch, p =>
            p.Clay(Heart(14).At(-40, 34), Rose).Clay(Heart(20).At(40, 36), Cherry)),
        Boy("angry", EyeLook.Screwed, MouthLook.Clenched, p => p.Fill(Vein.At(34, 36), Cherry)),
        Boy("puzzled", EyeLook.LookingRight, MouthLook.Pursed, p =>
            p.Fill(Symbols.Shape(Symbol.Question, 30).At(38, 38), TextViolet)),
        Boy("frightened", EyeLook.Blank, MouthLook.Wobbly, p =>
            p.Clay(Drop(20).At(40, 32), Sky).Clay(Drop(14).At(-42, 26), Sky)),
        Boy("king", EyeLook.Laughing, MouthLook.Grin, p => Crown(p, 0, 36, 0.62f)),
        Boy("tired", EyeLook.Half, MouthLook.Frown, p => p
            .Clay(Circle(9).At(30, 40) + Circle(12).At(40, 43) + Circle(8).At(51, 40), SteelShade.Lighter(0.3f))
                .Clay(Drop(11).At(35, 26), Sky).Clay(Drop(11).At(47, 26), Sky)),
    ];

    /// <summary>
    /// The rabbit's head is set at y -16 instead of -4 to leave room for its tall ears. The penguin
    /// paints itself without Head because it shows a whole body, and the duck and the frog are
    /// photos of models.
    /// </summary>
    static Sprite[] Animals =>
    [
        Drawn("cat", p => Head(p, Tangerine, [Ear(-30, 27, 14), Ear(30, 27, -14)], Mood.Cheeky, () =>
        {
            // Side is -1 or 1 and multiplies only the x values, which mirrors the whiskers: the
            // first runs from 34 to 50 on the right and from -34 to -50 on the left.
            foreach (int side in (int[])[-1, 1])
                p.Pen(Path($"M{34 * side} -8 L{50 * side} -4 M{34 * side} -14 L{50 * side} -17"), Lash, 2);
            p.Fill(Line(4, (-8, 34), (-6, 24)) + Line(4, (0, 36), (0, 24)) + Line(4, (8, 34), (6, 24)), Cocoa);
        })),
        Drawn("rabbit", p => Head(p, Linen, [Oval(17, 46).Turned(10).At(-17, 30), Oval(17, 46).Turned(-24).At(24, 28)],
            Mood.Happy, () => p.Fill(Oval(8, 30).Turned(10).At(-17, 32) + Oval(8, 30).Turned(-24).At(24, 30), Rose), y: -16)),
        Drawn("bear", p => Head(p, Cocoa, [Circle(14).At(-28, 28), Circle(14).At(28, 28)], Mood.Sleepy, () => p
            .Fill(Circle(7).At(-28, 28), Rose).Fill(Circle(7).At(28, 28), Rose))),
        Drawn("panda", p => Head(p, Enamel, [], Mood.Surprised,
            under: () => p.Clay(Circle(14).At(-28, 28), Iron).Clay(Circle(14).At(28, 28), Iron),
            marks: () => p.Fill(Oval(19, 24).Turned(-24).At(-13, 0) + Oval(19, 24).Turned(24).At(13, 0), Iron.Lighter(0.3f)))),
        Drawn("penguin", p =>
        {
            p.Clay(Oval(78, 92), Navy).Clay(Oval(20, 44).Turned(26).At(-40, -8), Navy)
                .Clay(Oval(20, 44).Turned(-26).At(40, -8), Navy);
            p.Clay(Oval(20, 11).At(-15, -44), Tangerine).Clay(Oval(20, 11).At(15, -44), Tangerine);
            // The two eye circles and the belly are joined into one figure, so that the shading
            // from white to linen runs across them as a single patch.
            p.Fill(Circle(19).At(-13, 12) + Circle(19).At(13, 12) + Oval(56, 58).At(0, -14), (Color.White, Linen));
            // The beak comes after the face, and so lies over whatever the face has painted there.
            p.Face(Mood.Winking, 0, 14, 0.8f).Clay(Oval(14, 9).At(0, 5), Tangerine);
            p.Clay(Box(52, 10, 5).At(0, -10), Cherry).Clay(Box(11, 24, 4).Turned(-8).At(16, -22), Cherry);
        }),
        Drawn("pig", p => Head(p, Rose, [Ear(-28, 26, 24), Ear(28, 26, -24)], Mood.Laughing, () => p
            .Clay(Oval(28, 19).At(0, -7), Candy.Lighter(0.25f)).Fill(Oval(5, 8).At(-6, -7), Cherry.Darker(0.3f))
            .Fill(Oval(5, 8).At(6, -7), Cherry.Darker(0.3f)))),
        Taken("duck", place => place.Part("Duck", Materials.Wet, Creatures.RubberDuck).Turned(0, -24, 0)),
        Taken("frog", place => place.Part("Frog", Materials.Wet, Creatures.Frog).Turned(0, 12, 0)),
    ];

    /// <summary>
    /// Four arcs curve in towards the middle. Going clockwise from the upper right, each starts 90
    /// degrees less than the last: 200, 110, 20, and then -70, written as 290.
    /// </summary>
    static Figure Vein => Arc(9, 200, 100, 4).At(9, 9) + Arc(9, 110, 100, 4).At(9, -9)
        + Arc(9, 20, 100, 4).At(-9, -9) + Arc(9, 290, 100, 4).At(-9, 9);

    /// <summary>
    /// Starts from the centre disc and adds five petals to it. Each is pushed out first and turned
    /// about the middle afterwards; the other way round, all five would land on the same spot. For
    /// a petal of 9 they sit about 7 from the centre.
    /// </summary>
    static Figure Flower(float petal) => Enumerable.Range(0, 5).Aggregate(Circle(petal * 0.6f), (flower, i) =>
        flower + Circle(petal * 0.62f).At(0, petal * 0.78f).Turned(72 * i));

    /// <summary>
    /// The mark runs after the portrait, so it lies over the hair and face wherever they overlap.
    /// </summary>
    static Sprite Girl(string mood, EyeLook eyes, MouthLook mouth, Action<Painter> mark) => Drawn($"Kelu {mood}", p =>
    {
        Portraits.PaintKelu(p, 98, eyes, mouth);
        mark(p);
    });

    static Sprite Boy(string mood, EyeLook eyes, MouthLook mouth, Action<Painter> mark) => Drawn($"Brom {mood}", p =>
    {
        Portraits.PaintBrom(p, 96, eyes, mouth);
        mark(p);
    });

    static void Exclaim(Painter p, Color color)
    {
        // The strokes are moved 56 up and then turned about the centre by -63, -46 and -29
        // degrees, which fans them out at the upper right of the head.
        for (int ray = -1; ray <= 1; ray++) p.Clay(Pill(7, 18).At(0, 56).Turned(-46 + 17 * ray), color);
    }

    static void Cutlery(Painter p)
    {
        p.Clay(Pill(6, 50).Turned(14).At(-46, -20) + Oval(13, 20).Turned(14).At(-52, 6), Steel);
        p.Clay(Pill(6, 50).Turned(-14).At(46, -20), Steel);
        // The prongs are set side by side at -5, 0 and 5 before the turn, so the row tilts as one
        // with the handle. Turning after the last move would swing them away from it.
        for (int prong = -1; prong <= 1; prong++) p.Clay(Pill(3.6f, 18).At(5 * prong, 0).Turned(-14).At(52, 6), Steel);
    }

    /// <summary>
    /// The numbers are the crown's own, before x, y and size apply: at size 0.62 its outer tips, 42
    /// from the middle, come to about 26. The band is painted last to cover the foot of the points.
    /// </summary>
    static void Crown(Painter p, float x, float y, float size) => p.At(x, y, () => p
        .Clay(Polygon((-36, -18), (-42, 20), (-20, 2), (0, 30), (20, 2), (42, 20), (36, -18)).Grown(4), Brass)
        .Clay(Circle(6).At(-42, 24), Cherry).Clay(Circle(7).At(0, 34), Sky).Clay(Circle(6).At(42, 24), Cherry)
        .Fill(Pill(70, 6).At(0, -12), Tangerine), scale: size);

    /// <summary>
    /// Turned while still around the origin and moved afterwards, so a change of turn leaves the
    /// ear in its place.
    /// </summary>
    static Figure Ear(float x, float y, float turn) => Polygon((-13, -14), (0, 18), (13, -14)).Grown(5).Turned(turn).At(x, y);

    /// <summary>
    /// Paints from back to front: under, ears, skull, marks, face, over. Only marks shares the
    /// skull's shift by y; under, ears and over use the sticker's own coordinates. With the default
    /// y of -4, a mark at height 0 lands at -4, while something in over stays at 0. The ears take
    /// the fur colour, which is why the panda passes none and paints its dark ones in under.
    /// </summary>
    static void Head(Painter p, Color fur, Figure[] ears, Mood mood, Action? over = null, float y = -4, Action? under = null,
        Action? marks = null)
    {
        under?.Invoke();
        foreach (var ear in ears) p.Clay(ear, fur);
        // The skull follows the ears to hide their lower ends, and marks come before the face so
        // that patches such as the panda's lie behind the eyes.
        p.At(0, y, () =>
        {
            p.Clay(Oval(90, 74), fur).Soft(Oval(50, 30).At(0, -16), Color.White.WithAlpha(0.45f), blur: 5);
            marks?.Invoke();
            p.Face(mood, 0, 0, 1.1f);
        });
        over?.Invoke();
    }
}
