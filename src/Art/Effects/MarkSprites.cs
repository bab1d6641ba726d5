/*
 * Draws small signs from simple figures, painted back to front, so the order of the calls decides
 * what stays visible. Badge, Edged, SadFace and Splash hold what several signs share: a round
 * sticker with a raised sign, a white outline, an unhappy face and a splash with arms. Figures are
 * placed around the middle of the sprite with y upwards, and they have to leave room within its
 * given size for borders and blur.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The drawn signs of verdicts, blows and movement, in design units. What has a direction points along +x.</summary>
public static class MarkSprites
{
    public static Sprite Tick => Badge("Tick", Slabs.Good, Symbols.Shape(Symbol.Check, 84));

    public static Sprite Cross => Badge("Cross", Slabs.Over, Symbols.Shape(Symbol.Close, 76));

    public static Sprite Medal => Badge("Medal", Slabs.Gold, Star(44));

    public static Sprite Smile => Painter.Sprite("Smile", 170, 170, p => p
        .Sticker(Circle(64), Slabs.Fair, border: 7)
        .Soft(Oval(22, 14).At(-40, -8) + Oval(22, 14).At(40, -8), Palette.Coral, 3)
        .Fill(Arc(11, 15, 150, 8).At(-23, 10) + Arc(11, 15, 150, 8).At(23, 10), Palette.Text)
        .Fill(Pie(23, 180, 180).Grown(3).At(0, -14), Palette.Berry));

    public static Sprite Frown => Painter.Sprite("Frown", 170, 170, p => SadFace(p.Sticker(Circle(64), Slabs.Low, border: 7)));

    /// <summary>The sad cloud of a mistake.</summary>
    public static Sprite Gloom => Painter.Sprite("Gloom", 190, 190, p => p
        .Sticker(ParticleSprites.Cloud.Scaled(1.8f, 1.55f), Slabs.Violet, border: 6).At(0, -2, () => SadFace(p), scale: 0.85f));

    /// <summary>A crossed-out splat to the upper left of its pivot. It must read when mirrored either way.</summary>
    public static Sprite Crush => Painter.Sprite("Crush", 130, 130, p => p
        .Sticker(Splash(33) + Circle(6).At(37, -36) + Circle(3.5f).At(48, -47), Slabs.Violet, border: 3)
        .Fill(Symbols.Shape(Symbol.Close, 42).Grown(2.5f), Slabs.Violet.Lip).Fill(Symbols.Shape(Symbol.Close, 42), Color.White),
        pixelsPerUnit: 3) with { Pivot = new(0.8f, 0.2f) };

    /// <summary>A jagged flash.</summary>
    public static Sprite Bang => Painter.Sprite("Bang", 120, 120, p => p
        .Fill(Star(58, points: 9, waist: 0.62f), Color.White)
            .Fill(Star(52, points: 9, waist: 0.6f), (Palette.Sunshine, Palette.Carrot))
        .Fill(Star(32, points: 9, waist: 0.6f), Palette.FlameTip), pixelsPerUnit: 3);

    /// <summary>
    /// Growing by 4 rounds the bar's corners and brings its foot down to y = -6. The dot's top is
    /// at -11, which leaves a gap of 5 between them.
    /// </summary>
    public static Sprite Exclamation => Painter.Sprite("Exclamation", 40, 70, p => p
        .Sticker(Polygon((-4, 18), (4, 18), (1, -2), (-1, -2)).Grown(4) + Circle(6).At(0, -17), Slabs.Over, border: 2.5f),
            pixelsPerUnit: 5);

    /// <summary>Three strokes that fan out.</summary>
    public static Sprite Knock => Painter.Sprite("Knock", 200, 130, p => Edged(p,
        Pill(46, 13).At(66, 0) + Pill(38, 12).At(60, 0).Turned(36) + Pill(38, 12).At(60, 0).Turned(-36), Slabs.Primary));

    /// <summary>Two arcs, for the right side of what trembles.</summary>
    public static Sprite Tremble => Painter.Sprite("Tremble", 70, 140, p =>
        Edged(p, Arc(90, -22, 44, 9).At(-100, 0) + Arc(112, -28, 56, 9).At(-100, 0), Slabs.Low));

    public static Sprite Streak => Painter.Sprite("Streak", 130, 12, p => p.Soft(Oval(124, 7), Color.White, 0.7f));

    /// <summary>
    /// The white oval is 10 longer than the glow but thinner, so the glow shows above and below it
    /// while the tips stay white.
    /// </summary>
    public static Sprite Slash => Painter.Sprite("Slash", 270, 50, p => p
        .Soft(Oval(250, 22), Palette.FlameMiddle, 5).Fill(Oval(260, 13), Color.White));

    /// <summary>
    /// The two strokes curl apart and back towards -x. They are joined before Edged sees them, so
    /// that neither one's white outline can cover the other.
    /// </summary>
    public static Sprite Gust => Painter.Sprite("Gust", 190, 110, p => Edged(p,
        Curve("M-80 8 L44 8 C74 8 72 44 48 40").Stroked(8) + Curve("M-56 -14 L24 -14 C52 -14 50 -46 28 -42").Stroked(8),
            Slabs.Low));

    public static Sprite Halo(SlabColors colors) => Painter.Sprite("Halo", 120, 120, p => Edged(p, Ring(54, 8), colors), colors);

    /// <summary>Short strokes all the way round.</summary>
    public static Sprite Rays(SlabColors colors) => Painter.Sprite("Rays", 170, 170, p =>
    {
        // Moving a stroke outwards before turning it swings it around the middle. Long strokes
        // reach from 42 to 78 and short ones from 49 to 71; with the outline of 3 that makes 81,
        // within the 85 from the middle to the sprite's side.
        for (int i = 0; i < 10; i++) Edged(p, Pill(i % 2 == 0 ? 36 : 22, 9).At(60, 0).Turned(36 * i), colors);
    }, colors);

    /// <summary>Spilled food, made to be shown at five times its size.</summary>
    public static Sprite Splat(Color color) => Painter.Sprite("Splat", 72, 72, p => p
        .Lip(Splash(22), color.Darker(0.5f), 1.2f).Fill(Splash(22), (color.Lighter(0.2f), color))
        .Fill(Circle(2.6f).At(27, 17) + Circle(2).At(-29, -14) + Circle(1.6f).At(-12, 31), color)
        .Soft(Arc(12, 100, 55, 2.6f), Color.White.WithAlpha(0.65f), 0.5f), color, pixelsPerUnit: 5);

    /// <summary>
    /// Arms with round drops at their ends stick out of a disc. The farthest drop ends at 1.33
    /// times the radius, so a radius of 33 needs about 44 on each side, before any border.
    /// </summary>
    static Figure Splash(float radius)
    {
        var splash = Circle(radius * 0.85f);
        for (int i = 0; i < 8; i++)
        {
            // The remainder runs 0, 2, 1 and over again, so the arms measure 0.86, 1.08 and 0.97
            // of the radius in turn and neighbours differ.
            float reach = radius * (0.86f + 0.11f * (i * 5 % 3));
            splash += (Pill(reach, radius * 0.4f).At(reach / 2, 0) + Circle(radius * 0.25f).At(reach, 0))
                .Turned(45 * i + 6 * (i % 3));
        }
        // Growing and then shrinking by the same amount fills the narrow notches between the arms
        // but keeps their reach.
        return splash.Grown(radius / 12).Grown(-radius / 12);
    }

    /// <summary>
    /// The wider white figure must come first, or it would cover the coloured one.
    /// </summary>
    static Painter Edged(Painter p, Figure figure, SlabColors colors) =>
        p.Fill(figure.Grown(3), Color.White).Fill(figure, colors.Face);

    /// <summary>
    /// Paints only the eyes, pinched towards the nose, and the arched mouth. The caller lays the
    /// face beneath them first, and may scale them, as Gloom does.
    /// </summary>
    static Painter SadFace(Painter p) => p
        .Fill(Line(8, (-34, 22), (-17, 12), (-34, 3)) + Line(8, (34, 22), (17, 12), (34, 3)), Palette.Text)
        .Fill(Arc(19, 35, 110, 8).At(0, -38), Palette.Text);

    /// <summary>
    /// The darker copy lies 4 lower and under the white sign, so just its lower edge shows and the
    /// sign looks raised.
    /// </summary>
    static Sprite Badge(string name, SlabColors colors, Figure sign) => Painter.Sprite(name, 170, 170, p => p
        .Sticker(Circle(64), colors, border: 7).Fill(sign.At(0, -4), colors.Lip).Fill(sign, Color.White));
}
