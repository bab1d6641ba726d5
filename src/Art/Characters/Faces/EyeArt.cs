/*
 * Paints one eye and its brow for a given EyeLook. Draw starts with the brow and then builds the
 * eye from a few shared pieces: Ball for a full dark eye, White for an outlined eyeball, and Lid
 * for a single stroke. The sizes come from the Iris of the FaceStyle, so one set of drawings fits
 * both faces. Strokes pass through Mirrored, where +x leads away from the nose, while the
 * highlights of Ball stay on the same side in both eyes.
 */
using static System.FormattableString;
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The drawings of an eye with its brow.</summary>
public enum EyeLook
{
    /// <summary>
    /// The values count up from 0 and serve as indices into the eye pictures of FaceStyle, so they
    /// must stay without gaps or duplicates. A new look also needs a case in Draw, or only its brow
    /// appears.
    /// </summary>
    Open, Tearful, Starry, Bright, Heart, Laughing, Screwed, Startled, Downcast, Dot, Savouring, Blank, Sparkling, Gleeful,
    Twitching, LookingLeft, LookingRight, BigHeart, Twinkling, Half, Closed, Resolute,
}

/// <summary>Draws one eye around the origin. The other one is its mirror image, except for the highlights.</summary>
/// <param name="side">−1 for the eye that is seen on the left, 1 for the other.</param>
sealed class EyeArt(Painter p, FaceStyle style, int side)
{
    public const float Width = 18;
    public const float Height = 20;

    static readonly Color Gold = Palette.Rgb(0xFFE27A);

    /// <summary>
    /// Half the width and half the height of the ball at size 1. They are copied on construction,
    /// so the style must have its Iris by then.
    /// </summary>
    readonly float _x = style.Iris.X;
    readonly float _y = style.Iris.Y;

    /// <summary>Half the width of a closed eye.</summary>
    float Reach => _x + 0.6f;

    public void Draw(EyeLook look)
    {
        DrawBrow(look);
        switch (look)
        {
            case EyeLook.Open or EyeLook.Resolute: Lashed(size: 1, shine: 1); break;
            case EyeLook.Bright: Lashed(size: 1.04f, shine: 1.15f); break;
            case EyeLook.Tearful: Tearful(); break;
            // With a shine of 0 both highlights shrink to nothing, which leaves the ball free for
            // the star.
            case EyeLook.Starry: Ball(1.12f, shine: 0).Fill(Star(100).Scaled(_x * 0.0108f), Gold); break;
            case EyeLook.Heart: Loving(1); break;
            case EyeLook.BigHeart: Loving(1.14f); break;
            case EyeLook.Laughing: Lid($"M{-Reach} -1.6 Q{-0.8f * Reach} 2.7 0 2.7 Q{0.8f * Reach} 2.7 {Reach} -1.6"); break;
            case EyeLook.Screwed: Lid($"M3 2.8 L-2.6 0 L3 -2.8"); break;
            case EyeLook.Savouring: Lid($"M{-Reach} 0.6 Q{-0.7f * Reach} -2.6 0 -2.6 Q{0.7f * Reach} -2.6 {Reach} 0.6"); break;
            case EyeLook.Gleeful: Lid($"M{-Reach} -2 L0 2.4 L{Reach} -2"); break;
            case EyeLook.Closed: Lid($"M{-Reach} -1 Q0 -3.4 {Reach} -1"); break;
            case EyeLook.Half: Lidded(inner: 0.1f, outer: 0.1f); break;
            case EyeLook.Downcast: Lidded(inner: 0.25f, outer: -0.2f); break;
            case EyeLook.Startled: White(1.28f * _x, 1.12f * _y).Fill(Oval(0.84f * _x, 0.72f * _y), Palette.Lash); break;
            case EyeLook.Blank: White(1.35f * _x, 1.35f * _x); break;
            case EyeLook.Dot: p.Fill(Oval(2.3f, 2.6f), Palette.Lash); break;
            case EyeLook.Sparkling: Sparkling(1); break;
            case EyeLook.Twinkling: Sparkling(0.72f); break;
            case EyeLook.Twitching: Twitching(); break;
            // Left is Kelu's or Brom's own left, which the viewer sees on the right, hence the
            // positive direction.
            case EyeLook.LookingLeft: Looking(1); break;
            case EyeLook.LookingRight: Looking(-1); break;
        }
    }

    void DrawBrow(EyeLook look)
    {
        // Offsets of the brow's ends, first the one at the nose; positive is up. Tearful gives
        // Kelu 6.6 + 1.3 = 7.9 inside and 5.3 outside, a worried slant, and Resolute slants the
        // other way. Twitching has two arms because its eyes differ: the one with the side test
        // has to come first.
        var (inner, outer) = look switch
        {
            EyeLook.Open => (0f, 0f),
            EyeLook.Half => (-0.4f, -0.4f),
            EyeLook.Closed => (-0.9f, -0.9f),
            EyeLook.Tearful or EyeLook.Downcast => (1.3f, -1.3f),
            EyeLook.Screwed => (-1.6f, 0),
            EyeLook.Resolute => (-0.9f, 0.9f),
            EyeLook.Twitching when side > 0 => (-2.2f, -1.2f),
            EyeLook.Startled or EyeLook.Blank or EyeLook.Twitching => (1.9f, 1.6f),
            EyeLook.Starry or EyeLook.Heart or EyeLook.BigHeart or EyeLook.Sparkling or EyeLook.Twinkling => (1.6f, 0.9f),
            _ => (0.8f, 0.4f),
        };
        (inner, outer) = (inner + style.BrowHeight, outer + style.BrowHeight);
        // The control point lies 1.3 above the mean of the ends, so even a level brow is arched,
        // by about half of that.
        Line($"M-3.2 {inner} Q0.3 {(inner + outer) / 2 + 1.3f} 3.4 {outer}", style.Brow, style.BrowWidth);
    }

    /// <summary>A path in which +x leads away from the nose.</summary>
    Figure Mirrored(FormattableString path) => Curve(Invariant(path)).Scaled(side, 1);

    /// <summary>
    /// The path stays a FormattableString up to Mirrored, which writes its numbers with a decimal
    /// point in every culture. A decimal comma would change the meaning of the path.
    /// </summary>
    void Line(FormattableString path, Color color, float thickness) => p.Pen(Mirrored(path), color, thickness);

    void Lid(FormattableString path) => Line(path, Palette.Lash, 1.7f);

    /// <summary>
    /// The size scales everything, the shine only the two white highlights, whose centres stay put.
    /// The result is the painter, so that callers can draw on top of the ball. For Kelu, size 1 is
    /// an oval of 6.2 by 8.6.
    /// </summary>
    Painter Ball(float size, float shine)
    {
        var (x, y) = (_x * size, _y * size);
        return p.Fill(Oval(2 * x, 2 * y), (Palette.Lash, Palette.Rgb(0x7A3B32)))
            .Fill(Oval(1.24f * x, 0.6f * y).At(0, -0.52f * y), Palette.Rgb(0xB8654A).WithAlpha(0.45f))
            .Fill(Oval(0.8f * x * shine, 0.6f * y * shine).At(-0.3f * x, 0.42f * y), Color.White)
            .Fill(Oval(0.34f * x * shine, 0.26f * y * shine).At(0.36f * x, -0.34f * y), Color.White.WithAlpha(0.9f));
    }

    /// <summary>
    /// Takes half sizes. The white oval is 1.4 smaller across, which leaves a dark rim of 0.7
    /// however large the eye is.
    /// </summary>
    Painter White(float x, float y) =>
        p.Fill(Oval(2 * x, 2 * y), Palette.Lash).Fill(Oval(2 * x - 1.4f, 2 * y - 1.4f), Color.White);

    void Lashed(float size, float shine)
    {
        // The lash sprouts from the outer corner and is drawn first, so that the ball covers its
        // root.
        if (style.HasLashes) Line($"M2.3 2.9 Q3.7 3.3 4.3 4.5", Palette.Lash, 1.1f);
        Ball(size, shine);
    }

    /// <summary>An eye under a lid, whose ends lie at these shares of its height.</summary>
    void Lidded(float inner, float outer)
    {
        FormattableString lid = $"M{-Reach} {inner * _y} Q0 {(inner + 0.15f) * _y} {Reach} {outer * _y}";
        // Clips the ball to what lies below the lid. The area goes down to -9, well past the
        // bottom of the ball, and is wider than the ball by 0.6 on either side, so only the lid
        // cuts it.
        p.Inside(Mirrored($"{Invariant(lid)} V-9 H{-Reach}Z"),
            () => Ball(1, shine: 0).Fill(Circle(0.65f).At(-1, -1.3f), Color.White));
        // Drawn last and outside the clip, so that the stroke keeps its full thickness and hides
        // the cut edge.
        Line(lid, Palette.Lash, 1.3f);
    }

    void Tearful()
    {
        // The tear hangs 2.9 below the ball. For Kelu it runs from -1.9 to -7.2, which still fits
        // the picture because FaceStyle draws the eye 2 below the centre.
        var (top, belly, foot) = (-0.45f * _y, -0.9f * _y, -_y - 2.9f);
        var tear = Mirrored($"M1.6 {top} C4.8 {belly} 4.6 {foot} 2.6 {foot} C0.4 {foot} 0.6 {belly} 1.6 {top}Z");
        Ball(1, shine: 1.25f).Fill(tear, (Palette.Rgb(0xBFEFFF), Palette.Rgb(0x4DB8F5)))
            .Fill(Oval(0.8f, 1.2f).At(2.1f * side - 0.5f, -_y - 1.2f), Color.White);
    }

    /// <summary>
    /// The heart is symmetrical and needs no mirroring. It grows more slowly than the iris: at size
    /// 1 the scale is 1.18 for Kelu and 0.94 for Brom.
    /// </summary>
    void Loving(float size) => p.At(0, 0, () => p
        .Fill(Curve("M0 -4.1 C-6.4 .4 -4 4.6 -1.6 4 C-.6 3.7 0 2.7 0 2.4 C0 2.7 .6 3.7 1.6 4 C4 4.6 6.4 .4 0 -4.1Z"),
            (Palette.Candy, Palette.Rgb(0xD81B4F)))
        .Fill(Oval(1.8f, 1.4f).At(-1.9f, 2.1f), Color.White.WithAlpha(0.86f)), scale: size * (0.25f + 0.3f * _x));

    /// <summary>
    /// The glint trades one sparkle for the other: at 1 the white one is 0.9 and the gold one 0.5,
    /// at 0.72 they are about 0.65 and 0.69. It divides, so it must not be 0.
    /// </summary>
    void Sparkling(float glint)
    {
        var sparkle = Star(100, points: 4, waist: 0.3f).Scaled(_x / 100);
        Ball(1.25f, shine: 0).Fill(sparkle.Scaled(0.9f * glint).At(-0.3f * _x, 0.35f * _y), Color.White)
            .Fill(sparkle.Scaled(0.5f / glint).At(0.5f * _x, -0.45f * _y), Gold)
            .Fill(Circle(0.16f * _x).At(-0.5f * _x, -0.55f * _y), Color.White);
    }

    void Twitching()
    {
        // One eye is wide open with a tiny pupil, the other squeezed to a slit; DrawBrow splits
        // the sides in the same way.
        if (side < 0)
        {
            White(1.25f * _x, 1.25f * _x).Fill(Circle(0.9f), Palette.Lash);
            return;
        }

        Lid($"M{-Reach} 0.4 H{Reach}");
        Line($"M{-0.6f * Reach} -1.6 H{0.6f * Reach}", Palette.Lash, 0.7f);
        p.Fill(Circle(0.9f).At(0, -0.5f), Palette.Lash);
    }

    /// <summary>
    /// The shift ignores the side, so both eyes look the same way. The ball reaches 0.42 + 0.7 =
    /// 1.12 times _x, within the 1.25 of the eyeball.
    /// </summary>
    void Looking(int way) => White(1.25f * _x, 1.1f * _y).At(way * 0.42f * _x, 0, () => Ball(0.7f, shine: 1));
}
