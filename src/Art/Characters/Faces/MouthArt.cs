/*
 * Paints a mouth for a given MouthLook and matches mouths to eyes. Draw sends each look to one of
 * three styles: Line for a closed mouth, Open for a dark hollow with a tongue, and Teeth for bared
 * teeth; only Whistle is a plain filled oval. Under swaps round mouths for merrier ones before a
 * picture is chosen, as Figurines does.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The drawings of a mouth. The Edged ones have a cream edge, which lets them show on soot.</summary>
public enum MouthLook
{
    /// <summary>
    /// The values are indices into the Mouths of FaceStyle, so they must stay without gaps or
    /// duplicates.
    /// </summary>
    Smile, EdgedSmile, Laugh, Happy, EdgedHappy, Frown, EdgedFrown, Gasp, Munch, Oh, Pursed, Grin, Clenched, Delighted, Bite,
    Wobbly, Grimace, Whistle, Ajar,
}

/// <summary>Keeps the halves of a face in one mood.</summary>
public static class Moods
{
    /// <summary>Under happy eyes a round mouth would wail, so it opens into a laugh instead.</summary>
    public static MouthLook Under(this MouthLook mouth, EyeLook eyes) =>
        eyes is not (EyeLook.Laughing or EyeLook.Gleeful or EyeLook.Heart or EyeLook.BigHeart) ? mouth : mouth switch
        {
            MouthLook.Gasp => MouthLook.Delighted,
            MouthLook.Oh => MouthLook.Happy,
            MouthLook.Whistle => MouthLook.Ajar,
            _ => mouth,
        };
}

/// <summary>Draws a mouth around the origin.</summary>
static class MouthArt
{
    public const float Width = 22;
    public const float Height = 16;

    /// <summary>
    /// Shared by the plain and the edged look, so that the edge follows the line exactly. The ends
    /// are at 1.2 and the middle sags to -0.95.
    /// </summary>
    const string Smile = "M-4.1 1.2 Q0 -3.1 4.1 1.2";
    const string Frown = "M-3.4 -1.6 Q0 2.2 3.4 -1.6";

    /// <summary>
    /// Goes beneath the mouth as a thicker stroke. At 3.2 against a line of 1.35, about 0.9 shows
    /// on either side.
    /// </summary>
    static readonly Color Edge = Palette.Rgb(0xFFF1DC);

    /// <summary>
    /// The last arm draws Grimace, and would also catch a new look that has no arm of its own.
    /// </summary>
    public static Painter Draw(Painter p, MouthLook look) => look switch
    {
        MouthLook.Smile => Line(p, Smile),
        MouthLook.EdgedSmile => Line(p.Pen(Curve(Smile), Edge, 3.2f), Smile),
        MouthLook.Frown => Line(p, Frown),
        MouthLook.EdgedFrown => Line(p.Pen(Curve(Frown), Edge, 3.2f), Frown),
        MouthLook.Laugh => Open(p, Bowl(6.2f, 7.2f), teeth: true),
        MouthLook.Happy => Open(p, Bowl(4.4f, 4.8f)),
        MouthLook.EdgedHappy => Open(p.Pen(Bowl(4.4f, 4.8f), Edge, 3.4f), Bowl(4.4f, 4.8f)),
        MouthLook.Delighted => Open(p, Bowl(5.2f, 6)),
        MouthLook.Bite => Open(p, Bowl(4.2f, 4.8f), teeth: true),
        MouthLook.Ajar => Open(p, Bowl(3.9f, 2.7f)),
        MouthLook.Gasp => Open(p, Curve("M0 3 C3.2 3 4.1 -.7 3.8 -3 C3.6 -4.7 -3.6 -4.7 -3.8 -3 C-4.1 -.7 -3.2 3 0 3Z")),
        MouthLook.Oh => Open(p, Oval(3.8f, 4.4f).At(0, -0.4f)),
        MouthLook.Whistle => p.Fill(Oval(3.4f, 2.8f).At(0.6f, -0.3f), Palette.LipLine),
        MouthLook.Munch => Line(p, "M-4 .6 Q-2 -2.2 0 0 Q2 -2.2 4 .6"),
        MouthLook.Pursed => Line(p.Fill(Oval(4, 2.6f), Palette.Rgb(0xD9705F)), "M-1.8 0 H1.8"),
        MouthLook.Wobbly => Line(p, "M-5.4 -1.2 Q-4 1.5 -2.7 -.8 T0 -.8 T2.7 -.8 T5.4 -.8"),
        MouthLook.Grin => Teeth(p, Bowl(5, 4.6f), gaps: "M0 0"),
        MouthLook.Clenched => Teeth(p, Box(9.6f, 3, 1.2f), gaps: "M-2.4 1.4 V-1.4 M0 1.4 V-1.4 M2.4 1.4 V-1.4"),
        _ => Teeth(p, Box(9.6f, 3.6f, 1.3f).Turned(-7), gaps: "M-4.6 .5 L4.6 -.6 M-1.5 1.9 L-1.9 -1.5 M1.8 1.5 L1.4 -1.9"),
    };

    static Painter Line(Painter p, string path) => p.Pen(Curve(path), Palette.LipLine, 1.35f);

    /// <summary>
    /// The curve is 2 wide and 1 high, from 0.35 down to -0.65, so scaling gives the stated sizes.
    /// Laugh becomes 12.4 wide and reaches from about 2.5 to -4.7.
    /// </summary>
    static Figure Bowl(float halfWidth, float depth) =>
        Curve("M-1 .35 Q0 .17 1 .35 C1 -.45 .55 -.65 0 -.65 C-.55 -.65 -1 -.45 -1 .35Z").Scaled(halfWidth, depth);

    static Painter Open(Painter p, Figure shape, bool teeth = false)
    {
        // Measured from the finished shape, so that tongue and teeth fit bowls, ovals and free
        // curves alike.
        var (width, depth) = (shape.Path.TightBounds.Width, shape.Top - shape.Bottom);
        // The fill covers the inner half of the stroke, which leaves a lip of 0.55 outside the
        // shape.
        p.Pen(shape, Palette.Rgb(0x4A1525), 1.1f).Fill(shape, (Palette.Rgb(0x5A1426), Palette.Rgb(0x8E2036)));
        return p.Inside(shape, () =>
        {
            // Centred on the lower edge, so the clip leaves only the upper half of the tongue, 0.4
            // of the depth.
            p.Fill(Oval(0.66f * width, 0.8f * depth).At(0, shape.Bottom), (Palette.Rgb(0xFF8A8F), Palette.Rgb(0xE0405A)));
            // The oval's centre is 0.18 of the depth above the top, so the teeth reach 0.32 down,
            // or 2.3 in Laugh. Twice the mouth's width keeps their lower edge nearly flat.
            if (teeth) p.Fill(Oval(2 * width, depth).At(0, shape.Top + 0.18f * depth), Color.White);
        });
    }

    /// <summary>
    /// Here the outline comes after the fill and shows in full. The gaps are not clipped and must
    /// fit the shape themselves; Grin passes a lone move, which draws none.
    /// </summary>
    static Painter Teeth(Painter p, Figure shape, string gaps) =>
        p.Fill(shape, Color.White).Pen(shape, Palette.LipLine, 1.1f).Pen(Curve(gaps), Palette.LipLine, 0.55f);
}
