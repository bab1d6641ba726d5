using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG663;

/// <summary>The flat pictures: the little cakes and the flag of the height meter, and the sign on the button.</summary>
static class MeterArt
{
    /// <summary>Behind the cakes, which would be lost before the kitchen.</summary>
    public static Sprite Board => Painter.Sprite("Meter board", 90, 330, static p => p
        .Soft(Box(74, 312, 22).At(0, -3), Palette.Shadow.WithAlpha(0.3f), blur: 3)
        .Fill(Box(74, 312, 22), Slabs.Cream.Face));

    public static Sprite Cake => Painter.Sprite("Little hot cake", 48, 22, static p => p
        .Fill(Box(42, 15, 7), Palette.Enamel).Clay(Box(38, 11, 5.5f), Palette.Butter)
        .Fill(Box(36, 4, 2).At(0, 3.2f), Garnish.Golden));

    public static Sprite Flag => Painter.Sprite("Strawberry flag", 30, 36, static p => p
        .Fill(Box(2.4f, 30, 1).At(-9, 0), Palette.Cocoa).Clay(Polygon((-8, 14), (12, 8), (-8, 2)), Palette.Cherry));

    /// <summary>A hot cake, and an arrow down to a plate.</summary>
    public static Sprite Drop => Painter.Sprite("Drop a hot cake", 130, 130, static p => p
        .Clay(Box(78, 25, 11).At(0, 36), Palette.Butter).Fill(Box(74, 9, 4.5f).At(0, 44), Garnish.Golden)
        .Clay(Polygon((-20, 14), (20, 14), (0, -10)).Grown(4), Palette.Coral)
        .Clay(Box(92, 10, 5).At(0, -30), Palette.Sky).Clay(Box(46, 8, 4).At(0, -38), Palette.Sky.Darker(0.1f)));
}
