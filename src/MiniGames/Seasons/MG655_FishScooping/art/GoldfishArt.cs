/*
 * Paints four kinds of goldfish from the same curves, which are scaled, coloured and decorated by
 * type. Body, tail and shadow are separate sprites, so that the tail can wag and the face can
 * change alone; Paint puts body and tail together for still pictures. Trunk, TailFins and TailRoot
 * are the shared measures: the shadow is built from them too, so a changed shape changes its
 * shadow as well. The tail has to lie below the body, which covers its root.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG655;

/// <summary>
/// Four goldfish as seen from above, heading to the right: a slim comet, a moor with bulging eyes and a veil, a calico with
/// patches, and a golden one with a crown.
/// </summary>
static class GoldfishArt
{
    /// <summary>
    /// The tail sprite is twice TailRoom wide because its root has to lie in the middle, although
    /// the fins stretch out to the left, about 52 from it.
    /// </summary>
    const float BodyRoom = 96, TailRoom = 84;

    static readonly Color Gold = Palette.Rgb(0xFFC22E), Patch = Palette.Rgb(0xF4583F);

    /// <summary>Lies in the middle of the fish.</summary>
    public static Sprite Body(FISH_TYPE type, bool isStartled) => Painter.Sprite(
        "GoldfishBody", BodyRoom, BodyRoom, p => PaintBody(p, type, isStartled), (type, isStartled));

    /// <summary>Lies with its root, from which it wags, in the middle.</summary>
    public static Sprite Tail(FISH_TYPE type) =>
        Painter.Sprite("GoldfishTail", 2 * TailRoom, TailRoom, p => PaintTail(p, type), type);

    /// <summary>Of the whole fish.</summary>
    public static Sprite Shadow(FISH_TYPE type) => Painter.Sprite("GoldfishShadow", 150, 90, p =>
        p.Soft(Trunk(type) + TailFins(type).At(TailRoot(type), 0), Palette.Rgb(0x1F5FA8).WithAlpha(0.34f), blur: 3), type, 1);

    /// <summary>
    /// The root lies inside the trunk, whose end is at -30 * 0.98 = -29.4 for the red fish and
    /// further back for the others.
    /// </summary>
    public static float TailRoot(FISH_TYPE type) => type == FISH_TYPE.RED ? -25 : -28;

    /// <summary>The whole fish, for pictures.</summary>
    public static void Paint(Painter p, FISH_TYPE type)
    {
        p.At(TailRoot(type), 0, () => PaintTail(p, type));
        PaintBody(p, type, isStartled: false);
    }

    static Color SkinOf(FISH_TYPE type) => type switch
    {
        FISH_TYPE.RED => Palette.Rgb(0xFF7A2E),
        FISH_TYPE.BLACK => Palette.Rgb(0x6B4FA0),
        FISH_TYPE.WHITE => Palette.Rgb(0xFFF6EA),
        _ => Gold,
    };

    static Color FinOf(FISH_TYPE type) => type switch
    {
        FISH_TYPE.RED => Palette.Rgb(0xFFB070),
        FISH_TYPE.BLACK => Palette.Rgb(0xA98BDA),
        FISH_TYPE.WHITE => Palette.Rgb(0xFFC9B4),
        _ => Palette.Rgb(0xFFE88C),
    };

    static Figure Trunk(FISH_TYPE type)
    {
        var (length, width) = type switch
        {
            FISH_TYPE.RED => (0.98f, 0.84f),
            FISH_TYPE.BLACK => (1, 1.1f),
            FISH_TYPE.WHITE => (1.1f, 1.22f),
            _ => (1.16f, 1.26f),
        };
        return Curve("M30 0 C30 13 16 18 2 17 C-12 16 -22 9 -30 4 L-30 -4 C-22 -9 -12 -16 2 -17 C16 -18 30 -13 30 0Z")
            .Scaled(length, width);
    }

    static Figure TailFins(FISH_TYPE type)
    {
        // Half a tail is drawn and then mirrored; the last case below adds a long middle veil for
        // black and gold.
        var fin = Curve("M4 2 Q-10 4 -18 20 Q-30 24 -38 19 Q-30 10 -27 0 Q-12 -4 4 -2Z").Grown(1);
        var fins = fin + fin.Scaled(1, -1);
        return type switch
        {
            FISH_TYPE.RED => fins.Scaled(0.92f, 0.8f),
            FISH_TYPE.WHITE => fins.Scaled(1, 1.1f),
            _ => fins.Scaled(1.12f, 1.3f) + Curve("M2 4 Q-20 8 -52 5 Q-47 0 -52 -5 Q-20 -8 2 -4Z"),
        };
    }

    static void PaintTail(Painter p, FISH_TYPE type)
    {
        var (fins, color) = (TailFins(type), FinOf(type));
        p.Clay(fins, color, shine: 0.4f);
        p.Inside(fins, () =>
        {
            // Each ray runs straight back from the root and is then turned about it; what leaves
            // the fins is cut off.
            foreach (float way in (float[])[-32, -14, 14, 32])
                p.Pen(Line(1, (-8, 0), (-44, 0)).Turned(way), color.Darker(0.14f), 2);
        });
    }

    static void PaintBody(Painter p, FISH_TYPE type, bool isStartled)
    {
        var (trunk, skin, fin) = (Trunk(type), SkinOf(type), FinOf(type));
        // Half the width of the trunk; fins, cheeks and, save for the black fish, eyes are placed
        // by it, so they follow each type's girth.
        float side = trunk.Top;
        // Painted before the trunk, which hides where these fins are attached.
        foreach (int way in (int[])[-1, 1])
            p.Clay(Curve("M12 -3 Q8 14 -10 20 Q-12 8 -2 -3Z").Grown(1).At(0, side - 5).Scaled(1, way), fin, shine: 0.4f);
        p.Clay(trunk, skin);
        p.Inside(trunk, () =>
        {
            if (type == FISH_TYPE.WHITE)
                p.Fill(Oval(26, 22).Turned(20).At(6, 15) + Oval(24, 20).At(-16, -11) + Circle(7).At(25, -10), Patch);
            p.Soft(Oval(34, 9).At(-2, 0), Color.White.WithAlpha(type == FISH_TYPE.WHITE ? 0.8f : 0.4f), blur: 3);
        });
        p.Clay(Pill(27, 5).At(-8, 0), fin, shine: 0);
        if (type == FISH_TYPE.GOLD) Crown(p);
        foreach (int way in (int[])[-1, 1])
        {
            p.Soft(Oval(7, 10).At(11, way * (side - 7)), Palette.Cherry.WithAlpha(0.45f), blur: 1.5f);
            // The black fish's eyes reach 15 + 7.5 = 22.5 from the middle line, past its flank at
            // no more than 18 * 1.1 = 19.8, and so bulge.
            Eye(p, 20, way * (type == FISH_TYPE.BLACK ? 15 : 0.58f * side), type == FISH_TYPE.BLACK ? 7.5f : 6, isStartled);
        }
        float nose = 29 * trunk.Top / side;
        if (isStartled) p.Fill(Oval(6, 8).At(nose - 3, 0), Palette.Cherry.Darker(0.4f));
        else p.Pen(Curve("M0 4 Q4 0 0 -4").At(nose - 5, 0), Palette.Lash.WithAlpha(0.75f), 2);
    }

    static void Eye(Painter p, float x, float y, float size, bool isStartled)
    {
        // A startled eye shows more white: at size 6 the pupil measures 2.7 instead of 4.2.
        float pupil = isStartled ? 0.45f : 0.7f;
        p.Fill(Circle(size).At(x, y), Color.White).Fill(Circle(pupil * size).At(x + 1, y), Palette.Lash)
            .Fill(Circle(0.24f * size).At(x + 2.4f, y + 1.5f), Color.White);
    }

    static void Crown(Painter p) => p.At(-6, 0, () =>
        p.Clay(Circle(9.5f), Palette.Cherry).Clay(Star(10, 5, 0.55f), Gold.Lighter(0.4f)).Fill(Circle(2.6f), Palette.Cherry));
}
