using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG665;

// What people see in the stars.
sealed partial record StarPicture
{
    static Figure CrabShape =>
        Oval(92, 62).At(0, -20) + Line(11, (-36, -6), (-62, 16)) + Line(11, (36, -6), (62, 16))
        + (Circle(23) - Pie(30, 75, 42)).At(-58, 36) + (Circle(23) - Pie(30, 63, 42)).At(58, 36)
        + Line(8, (-30, -42), (-56, -60)) + Line(8, (30, -42), (56, -60)) + Line(8, (-42, -28), (-70, -34))
        + Line(8, (42, -28), (70, -34));

    static Figure CarrotShape =>
        Polygon((-56, -60), (-4, 38), (38, -2)).Grown(10)
        + (Oval(18, 50).At(0, 28).Turned(2) + Oval(18, 50).At(0, 28).Turned(-42) + Oval(18, 50).At(0, 28).Turned(-84)).At(22, 24);

    static Figure CroissantShape => (Circle(74) - Circle(66).At(46, -2)).Turned(4);

    static Figure AppleShape =>
        Oval(76, 108).At(-28, -10) + Oval(76, 108).At(28, -10) + Line(8, (0, 34), (12, 72)) + Oval(36, 18).Turned(24).At(34, 64);

    static Figure TeapotShape =>
        Box(86, 68, 30).At(2, -16) + Pie(40, 0, 180).At(2, 12) + Circle(9).At(2, 54)
        + Polygon((-30, -36), (-78, 22), (-66, 26), (-30, 8)).Grown(5) + Ring(28, 10).At(50, -14);

    static Figure ForkShape =>
        Line(13, (0, -74), (0, 0)) + (Box(74, 48, 24).At(0, 12) & Box(90, 30).At(0, 2)) + Line(13, (-30, 10), (-30, 66))
        + Line(13, (0, 0), (0, 66)) + Line(13, (30, 10), (30, 66));

    static Figure FishShape =>
        Oval(116, 80).At(-18, 0) + Polygon((26, 0), (70, 34), (62, 0), (70, -34)).Grown(7);

    static Figure LadleShape =>
        Line(13, (-74, 56), (-38, 34), (-4, 16), (24, -10)) + (Circle(34) & Box(80, 46).At(0, -17)).At(46, -6).Grown(4);

    static Figure IceCreamShape =>
        Polygon((0, -74), (-23, -12), (23, -12)).Grown(6) + (Circle(50) & Box(120, 70).At(0, 33)).At(0, 2)
        + Circle(14).At(-36, 0) + Circle(15).At(-12, -3) + Circle(15).At(13, -3) + Circle(14).At(36, 0) + Circle(12).At(0, 60);

    static Figure MushroomShape =>
        (Oval(150, 132) & Box(160, 70).At(0, 35)).At(0, -2).Grown(4) + Box(48, 70, 16).At(0, -30);

    static Figure CandyShape =>
        Circle(38) + Polygon((-26, 0), (-72, 28), (-64, 0), (-72, -28)).Grown(6)
        + Polygon((26, 0), (72, 28), (64, 0), (72, -28)).Grown(6);

    static Figure CherriesShape =>
        Circle(31).At(-34, -34) + Circle(31).At(40, -42) + Line(6, (14, 72), (-6, 30), (-30, -6))
        + Line(6, (14, 72), (32, 30), (40, -14)) + Oval(46, 22).Turned(-18).At(38, 64);
}
