/*
 * Paints a body and two heads for each villager, all from the same shapes, with colours and
 * details chosen by switches on the person. Sprites is the way in and fixes the order: body, quiet
 * face, speaking face. A head is built in layers from back to front, where Behind comes before the
 * face and Above after the features, so moving a call changes what covers what.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The country people who speak to the player: a boy with a straw hat, a man, a girl with plaits and a woman.</summary>
static class Villagers
{
    /// <summary>From the units of Kelu's head, 55 wide, to those of the screen.</summary>
    const float Scale = 2.9f;

    /// <summary>
    /// Serves both as the head's shape and as the mask that trims the fringe.
    /// </summary>
    static readonly Figure Face = Box(55, 45, 21);

    static readonly Color Straw = Palette.Rgb(0xFFD56B), Band = Palette.Coral;

    public enum Villager { Boy, Man, Girl, Woman }

    /// <summary>The body, the face that is quiet and the one that speaks.</summary>
    public static Sprite[] Sprites(Villager who) => [Body(who), Head(who, speaks: false), Head(who, speaks: true)];

    /// <summary>
    /// The last case stands for the woman here and in the two methods below, so a new villager
    /// would silently get her colours.
    /// </summary>
    static Color SkinOf(Villager who) => who switch
    {
        Villager.Boy => Palette.KeluSkin,
        Villager.Man => Palette.Rgb(0xE0A074),
        Villager.Girl => Palette.Rgb(0xFFD9B8),
        _ => Palette.Rgb(0xC98A5E),
    };

    static Color HairOf(Villager who) => who switch
    {
        Villager.Boy => Palette.Rgb(0x9A5A34),
        Villager.Man => Palette.Rgb(0x5A4055),
        Villager.Girl => Palette.Rgb(0xF2A93C),
        _ => Palette.Rgb(0x6A3D3A),
    };

    static Color ShirtOf(Villager who) => who switch
    {
        Villager.Boy => Palette.Sky,
        Villager.Man => Palette.Mint,
        Villager.Girl => Palette.Rose,
        _ => Palette.Lilac,
    };

    // Long enough to reach below the screen's edge.
    static Sprite Body(Villager who) => Painter.Sprite("VillagerBody", 230, 540, p =>
    {
        var shirt = ShirtOf(who);
        // The neck comes first so that the shirt covers its lower end. The shirt is 290 high
        // around -145, so it runs from 0 to -290, past the picture's lower edge at -270.
        p.Clay(Box(44, 60, 18).At(0, 16), SkinOf(who).Darker(0.08f))
            .Clay(Box(176, 290, 70).At(0, -145), shirt)
            .Clay(Oval(84, 30).At(0, -4), shirt.Lighter(0.45f)).Fill(Oval(52, 20).At(0, 2), SkinOf(who).Darker(0.08f));
        // Straps 22 wide at 52 end at 63 on each side, flush with the bib, which is 126 wide and
        // covers their lower part.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Box(22, 240, 8).At(52 * side, -150), shirt.Darker(0.16f));
        p.Clay(Box(126, 170, 22).At(0, -190), shirt.Darker(0.16f));
    }, who);

    static Sprite Head(Villager who, bool speaks) => Painter.Sprite("VillagerHead", 270, 270, p => p.At(0, 0, () =>
    {
        var (skin, hair) = (SkinOf(who), HairOf(who));
        Behind(p, who, hair);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(9, 12).At(27 * side, -4), skin);
        p.Clay(Face, skin);
        // The fringe shapes reach 30 sideways and 40 up, beyond the face's 27.5 and 22.5; the mask
        // cuts off the rest.
        p.Inside(Face, () => p.Fill(Fringe(who), hair));
        Portraits.PaintFeatures(p, EyeLook.Bright, speaks ? MouthLook.Happy : MouthLook.Smile);
        p.Fill(Oval(4, 3).At(0, -5), skin.Darker(0.25f));
        Above(p, who, hair);
    }, scale: Scale), (who, speaks));

    /// <summary>
    /// Here the last case is shared by the boy and the girl.
    /// </summary>
    static Figure Fringe(Villager who) => who switch
    {
        Villager.Man => Curve("M-30 2 Q-27 13 -14 12 Q4 11 16 15 Q26 12 30 2 L30 40 L-30 40Z"),
        Villager.Woman => Curve("M-30 -2 Q-22 12 2 16 Q22 14 30 -2 L30 40 L-30 40Z"),
        _ => Curve("M-30 0 Q-24 10 -16 9 Q-10 14 -3 9 Q4 14 11 9 Q18 13 24 9 Q28 6 30 0 L30 40 L-30 40Z"),
    };

    static void Behind(Painter p, Villager who, Color hair)
    {
        if (who == Villager.Woman) p.Clay(Circle(13).At(0, 32), hair);
        p.Clay(Box(60, 42, 20).At(0, 5), hair);
        if (who != Villager.Girl) return;
        foreach (int side in (int[])[-1, 1])
        {
            // The lower tuft, at 34 and -16, is painted first, so that the upper one at 32 and -8
            // overlaps it.
            for (int i = 1; i >= 0; i--) p.Clay(Oval(14 - i, 12).At((32 + 2 * i) * side, -8 - 8 * i), hair);
            p.Clay(Oval(11, 5).At(34 * side, -22), Palette.Coral);
        }
    }

    /// <summary>
    /// Painted last, over fringe and features. Only the man's moustache takes the hair colour.
    /// </summary>
    static void Above(Painter p, Villager who, Color hair)
    {
        switch (who)
        {
            case Villager.Boy:
                p.Clay(Oval(88, 19).At(0, 17), Straw).Clay(Curve("M-24 18 C-25 42 25 42 24 18 Q0 12 -24 18Z"), Straw)
                    .Pen(Curve("M-23.5 21 Q0 15.5 23.5 21"), Band, 5);
                break;
            case Villager.Man:
                p.Clay(Curve("M-13 -9 Q-6 -6 0 -8 Q6 -6 13 -9 Q9 -13 0 -11.5 Q-9 -13 -13 -9Z"), hair);
                break;
            case Villager.Girl:
                // Five petals, at 18, 90, 162, 234 and 306 degrees, around the centre that is
                // painted over them.
                for (int angle = 18; angle < 360; angle += 72)
                    p.Clay(Circle(3.6f).At(4.4f * Maths.Cos(angle) + 18, 4.4f * Maths.Sin(angle) + 21), Color.White);
                p.Clay(Circle(3).At(18, 21), Palette.Sunshine);
                break;
            case Villager.Woman:
                p.Pen(Curve("M-28 9 Q0 28 28 9"), Palette.Sunshine, 5);
                break;
        }
    }
}
