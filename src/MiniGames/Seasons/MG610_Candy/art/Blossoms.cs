/*
 * Makes each flower in two ways from the same outlines: as a model for belt, box and shop, and as
 * a flat stamp. A kind picks its entry in All, which holds a colour, one or more whorls of petals
 * and perhaps an eye. Model lets each whorl build a surface, while Stamp turns the same rims into
 * polygons through RimAt, so a change to a petal's form shows in both.
 */
namespace Kelu.MiniGames.MG610;

/// <summary>Eight kinds of flowers, one for each colour, whose outlines alone tell them apart.</summary>
static class Blossoms
{
    const float Radius = 5.4f;

    static readonly Color Leaf = Palette.Rgb(0x6CC36B);

    /// <summary>
    /// Indexed by the number of the MG610_COLOR, so the order must follow that enum; MAX has no
    /// entry and would throw. No whorl reaches farther than the one before it, as Stamp paints
    /// later ones on top.
    /// </summary>
    static readonly Blossom[] All =
    [
        new(Palette.Rgb(0xF0324E),
            [new(11, 5.4f, Petal.Frilled, 1), new(9, 4, Petal.Frilled, 2.5f), new(6, 2.4f, Petal.Frilled, 3.8f)]),
        new(Palette.Rgb(0x4F74F2), [new(5, 5.7f, Petal.Pointed, 1.4f)]) { Eye = Palette.Rgb(0xFFF3B8), EyeSize = 1.1f },
        new(Palette.Rgb(0xFFCF33), [new(13, 5.6f, Petal.Round, 0.8f), new(13, 4.6f, Petal.Round, 1.5f)])
            { Eye = Palette.Rgb(0x9A5B3C), EyeSize = 2.5f },
        new(Palette.Rgb(0xFFFBF4), [new(3, 5.9f, Petal.Long, 1.8f), new(3, 5.9f, Petal.Long, 1.2f) { Turn = 60 }])
            { Eye = Palette.Rgb(0xFFB13D), EyeSize = 1.1f },
        new(Palette.Rgb(0xFF9CCB), [new(5, 5.6f, Petal.Heart, 1.5f)]) { Eye = Palette.Rgb(0xFFE27A), EyeSize = 1.5f },
        new(Palette.Rgb(0x84D8FA), [new(4, 5.6f, Petal.Round, 1.4f)]) { Eye = Color.White, EyeSize = 1.4f },
        new(Palette.Rgb(0xFF8A34), [new(3, 5.9f, Petal.Long, 1.4f), new(3, 2.6f, Petal.Long, 1.5f) { Turn = 60 }])
            { Eye = Palette.Rgb(0xFFE27A), EyeSize = 0.9f },
        new(Palette.Rgb(0xA66CEB), [new(8, 5.5f, Petal.Long, 0.9f), new(8, 3.9f, Petal.Long, 2) { Turn = 22.5f }])
            { Eye = Palette.Rgb(0xFFE27A), EyeSize = 1.3f },
    ];

    enum Petal { Round, Pointed, Long, Heart, Frilled }

    public static Color ColorOf(MG610_COLOR kind) => All[(int)kind].Color;

    public static Mesh Mesh(MG610_COLOR kind) => Meshes.Of(kind, Model);

    /// <summary>It lies on y = 0, on three leaves.</summary>
    public static Shape Model(MG610_COLOR kind)
    {
        var blossom = All[(int)kind];
        var shape = Shape.Ball(1.9f, 0.4f, 1.1f, segments: 6).Paint(Leaf).Move(4.6f, 0.4f, 0).Around(3);
        foreach (var whorl in blossom.Whorls) shape.Add(whorl.Build(blossom.Color));
        if (blossom.EyeSize > 0)
        {
            shape.Add(Shape.Ball(blossom.EyeSize, 0.6f * blossom.EyeSize, blossom.EyeSize, segments: 10).Paint(blossom.Eye)
                .Move(0, 1.2f, 0));
        }
        return shape;
    }

    /// <summary>How the flower looks as a stamp, of the given radius.</summary>
    public static void Stamp(Painter p, MG610_COLOR kind, float radius, Color color)
    {
        var blossom = All[(int)kind];
        float size = radius / Radius;
        foreach (var (i, whorl) in blossom.Whorls.Index())
        {
            var outline = Figure.Polygon([.. Enumerable.Range(0, 120).Select(step => whorl.RimAt(3 * step) * size)
                .Select(point => (point.X, point.Y))]);
            p.Fill(outline, color);
            // Whorls of one flower share their fill, so a later one needs an outline to stand out
            // from the one beneath. Red, which has no eye, gets an outline on its first whorl too.
            if (i > 0 || blossom.EyeSize == 0) p.Outline(outline, blossom.Color.Darker(0.15f), 0.06f * radius);
        }
        if (blossom.EyeSize > 0) p.Fill(Figure.Circle(size * blossom.EyeSize), blossom.Color.Darker(0.1f));
    }

    sealed record Blossom(Color Color, Whorl[] Whorls) : IShared
    {
        public Color Eye { get; init; }

        public float EyeSize { get; init; }
    }

    /// <summary>A ring of petals.</summary>
    /// <param name="Rise">How far their tips are above their foot.</param>
    sealed record Whorl(int Petals, float Reach, Petal Form, float Rise) : IShared
    {
        const int Rings = 2;

        public float Turn { get; init; }

        /// <summary>
        /// An even number for each petal, so that evenly spaced corners meet both its middle and
        /// the gap beside it: 13 petals take 52, five take 30.
        /// </summary>
        int Corners => Petals * (Petals > 8 ? 4 : 6);

        /// <summary>
        /// Turn changes the direction but not the place within a petal, so the whole ring turns.
        /// Three petals have their middles at 60, 180 and 300 degrees; with a Turn of 60 they fill
        /// the gaps of an unturned ring.
        /// </summary>
        public Vector2 RimAt(float degrees)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees + Turn));
            return Reach * Length(FromMiddle(degrees)) * new Vector2(cos, sin);
        }

        /// <summary>
        /// Here v runs from 0 at the rim to 1 in the middle, at height 0.5. Tips reach Rise + 0.5,
        /// and the gaps between them lie 0.9 lower: at 0.4 for the flattest whorl, whose Rise is
        /// 0.8.
        /// </summary>
        public Shape Build(Color color) => Shape.Surface(Corners, Rings, (u, v) =>
        {
            float gap = FromMiddle(360 * u);
            var rim = RimAt(360 * u) * (1 - v);
            float share = 1 - v;
            return new(rim.X, Rise * share * share + 0.5f - 0.9f * gap * gap * share, rim.Y);
        }).PaintAcross(point =>
        {
            float gap = FromMiddle(360 * point.X);
            return Color.Lerp(color.Lighter(0.12f), color.Darker(0.34f), 0.7f * gap * gap + 0.4f * point.Y);
        });

        /// <summary>From 0 in the middle of a petal to 1 between two.</summary>
        float FromMiddle(float degrees) => MathF.Abs(2 * Maths.Repeat(degrees * Petals / 360, 1) - 1);

        /// <summary>
        /// Between two petals, at gap 1, Round keeps 0.58 of its reach, Pointed 0.45 and Long 0.34.
        /// Heart has its dent at gap 0, with 0.84. Frilled peaks at both 0 and 1, so 11 petals show
        /// 22 teeth; a new form without a case would be frilled too.
        /// </summary>
        float Length(float gap) => Form switch
        {
            Petal.Round => 1 - 0.42f * MathF.Pow(gap, 4),
            Petal.Pointed => 1 - 0.55f * MathF.Pow(gap, 0.9f),
            Petal.Long => 1 - 0.66f * MathF.Pow(gap, 1.7f),
            Petal.Heart => 1 - 0.5f * MathF.Pow(gap, 5) - 0.16f * MathF.Max(1 - 3.5f * gap, 0),
            _ => 0.88f + 0.12f * MathF.Abs(1 - 2 * gap),
        };
    }
}
