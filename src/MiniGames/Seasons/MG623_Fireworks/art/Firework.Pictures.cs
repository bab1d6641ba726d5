/*
 * Holds the shapes of which some of the large fireworks are made. Outline traces each figure into
 * sparks and divides their places by 100, so 100 units here are one radius of the burst. Seeds and
 * Whiskers are sparks already, in shares of that radius.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG623;

// The outlines of the pictures, some 200 units across. A smile appears in the middle of each.
sealed partial record Firework
{
    static Figure Rabbit =>
        Oval(136, 112).At(0, -24) + Oval(40, 112).Turned(14).At(-36, 62) + Oval(40, 112).Turned(-14).At(36, 62);

    static Figure RabbitEars => Oval(14, 62).Turned(14).At(-38, 66) + Oval(14, 62).Turned(-14).At(38, 66);

    static Figure Berry => Curve("M0 -100 C40 -84 84 -20 76 24 C70 62 26 60 0 48 C-26 60 -70 62 -76 24 C-84 -20 -40 -84 0 -100Z");

    static Figure BerryLeaves =>
        Polygon((-60, 62), (-26, 70), (0, 52), (26, 70), (60, 62), (30, 94), (0, 84), (-30, 94)).Grown(3);

    static Spark[] Seeds =>
        Array.ConvertAll([new(-48, 22), new(48, 22), new(-34, -46), new(34, -46), new(0, -66), new(0, 36)],
            static (Vector2 place) => new Spark(place / 100, 2));

    static Figure Cake => Polygon((-62, -10), (62, -10), (44, -96), (-44, -96)).Grown(4);

    static Figure Icing => Circle(30).At(-50, 10) + Circle(30).At(50, 10) + Circle(34).At(0, 6) + Circle(36).At(-24, 40)
        + Circle(36).At(24, 40) + Circle(26).At(0, 66);

    static Figure Cherry => Circle(14).At(0, 104);

    static Figure Cat => Oval(168, 136).At(0, -14) + Polygon((-78, 10), (-20, 44), (-70, 88)).Grown(5)
        + Polygon((78, 10), (20, 44), (70, 88)).Grown(5);

    /// <summary>
    /// Eight on each side, in two rows of four that run outwards and sink a little: number 5 lies
    /// on the left in the lower row, at -0.74 and -0.36.
    /// </summary>
    static Spark[] Whiskers => Many(16, static i =>
        new(new((i < 8 ? -1 : 1) * (0.62f + 0.12f * (i % 4)), (i / 4 % 2 == 0 ? -0.14f : -0.34f) - 0.02f * (i % 4)), 1));
}
