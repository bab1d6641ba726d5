namespace Kelu.Game;

/// <summary>The target of the fight and the marks that run over it.</summary>
static class TargetArt
{
    /// <summary>A painted ring. The smaller the ring, the more it has to tell: the middle one carries a star.</summary>
    public static Sprite Ring(int number, float radius, SlabColors colors) =>
        Painter.Sprite($"Target{number}", 2 * radius + 24, 2 * radius + 24, p =>
    {
        var disc = Figure.Circle(radius);
        if (number == 0) p.Shadow(disc, drop: 5, blur: 7).Lip(disc, colors.Lip, 5);
        p.Fill(disc, (colors.Top, colors.Bottom)).Outline(Figure.Circle(radius - 1.4f), Color.White.WithAlpha(0.75f), 2.2f);
        if (number < 4) p.Shine(disc, 0.45f, inset: 5);
        else p.Fill(Figure.Star(0.68f * radius), Color.White);
    }, (radius, colors), pixelsPerUnit: 3);

    public static Sprite Mark => Painter.Sprite("TargetMark", 52, 52, static p => p
        .Sticker(Figure.Star(15, points: 4, waist: 0.42f), Slabs.Pink, border: 3));

    /// <summary>A thin ring that shrinks as the marks run in; shown in the board's scale.</summary>
    public static Sprite Scope => Painter.Sprite("TargetScope", 2 * 114, 2 * 114, static p => p
        .Fill(Figure.Ring(111, 4), Color.White).Outline(Figure.Circle(111), Palette.Shadow.WithAlpha(0.35f), 1),
            pixelsPerUnit: 3);

    public static Sprite Exclamation => Painter.Sprite("Bite", 84, 112, static p => p
        .Sticker(Figure.Polygon((-9, 40), (9, 40), (5, -8), (-5, -8)).Grown(5) + Figure.Circle(9).At(0, -30), Slabs.Over,
            border: 6));
}
