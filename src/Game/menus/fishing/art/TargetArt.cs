namespace Kelu.Game;

/// <summary>The target of the fight and the marks that run over it.</summary>
static class TargetArt
{
    /// <summary>
    /// A ring of the target, paler towards the rim, so that the fish stands out against it. The middle has a star.
    /// </summary>
    public static Sprite Ring(float radius, float hole, SlabColors colors, float paleness) =>
        Painter.Sprite("Target", 2 * radius + 16, 2 * radius + 16, p =>
    {
        var disc = hole > 0 ? Figure.Circle(radius) - Figure.Circle(hole) : Figure.Circle(radius);
        p.Fill(disc, (colors.Top.Lighter(paleness).WithAlpha(0.86f), colors.Bottom.Lighter(paleness).WithAlpha(0.86f)))
            .Outline(Figure.Circle(radius - 1), Color.White, 2);
        if (hole <= 0) p.Fill(Figure.Star(0.74f * radius), Color.White);
    }, (radius, hole, colors, paleness), pixelsPerUnit: 3);

    public static Sprite Mark => Painter.Sprite("TargetMark", 52, 52, static p => p
        .Sticker(Figure.Star(15, points: 4, waist: 0.42f), Slabs.Pink, border: 3));

    /// <summary>A ring that closes in as the marks run in; shown in the board's scale.</summary>
    public static Sprite Scope => Painter.Sprite("TargetScope", 2 * 116, 2 * 116, static p => p
        .Fill(Figure.Ring(113, 10), Slabs.Pink.Lip).Fill(Figure.Ring(111.5f, 7), Color.White), pixelsPerUnit: 3);

    public static Sprite Exclamation => Painter.Sprite("Bite", 84, 112, static p => p
        .Sticker(Figure.Polygon((-9, 40), (9, 40), (5, -8), (-5, -8)).Grown(5) + Figure.Circle(9).At(0, -30), Slabs.Over,
            border: 6));
}
