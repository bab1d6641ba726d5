/*
 * Builds the two scrolls and the text for the meaning. MG626_Kanji hangs its tiles and the meaning
 * on the group from BuildBig. BuildSmall returns the board and the right bar as separate objects,
 * so that they can be moved apart, and Write later puts a character on that board. Rod paints the
 * bars of both scrolls.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG626;

/// <summary>The scrolls: a great one on the wall, and a little one that opens sideways.</summary>
static class ScrollArt
{
    const float Width = 676, Height = 452, SmallWidth = 150, SmallHeight = 106;

    /// <summary>The great scroll reaches lower below its middle than above it.</summary>
    const float Lowered = 14;

    const string Ink = "Ink";

    /// <summary>
    /// Half of SmallWidth, so the character stands in the middle of the cloth, counted from the
    /// left bar.
    /// </summary>
    static readonly Vector3 VEC_POS_KANJI_ANSWER = new(75, 0, -3), VEC_SCA_KANJI_ANSWER = new(1.8f, 1.8f, 1);

    static readonly Color Brocade = Palette.Rgb(0xF2806E), Paper = Palette.Rgb(0xFFF6E2);

    /// <summary>
    /// Only the picture is lowered, not the group, so tiles and text keep their places when Lowered
    /// changes. The cloth's rods lie at 208 above and 236 below the origin.
    /// </summary>
    public static SceneObject BuildBig(SceneObject parent)
    {
        var scroll = Ui.Group(parent, "BigScroll");
        Ui.Image(scroll, Painter.Sprite("BigScroll", Width + 90, Height + 60, p =>
        {
            var cloth = Box(Width, Height - 10, 6);
            p.Shadow(cloth, drop: 10, blur: 10, strength: 0.3f).Fill(cloth, (Brocade.Lighter(0.1f), Brocade.Darker(0.08f)));
            p.Inside(cloth, () =>
            {
                // Odd rows are shifted by half a column, and the rings reach past the cloth, where
                // Inside cuts them off.
                for (int row = -8; row <= 8; row++)
                    for (int column = -13; column <= 13; column++)
                        p.Pen(Circle(15).At(27 * column + (row % 2 == 0 ? 0 : 13.5f), 26 * row), Color.White.WithAlpha(0.2f), 2);
            });
            // Leaves a border of brocade, 17 at the sides and 24 above and below.
            var paper = Box(Width - 34, Height - 58, 4);
            p.Fill(paper, (Paper.Lighter(0.4f), Paper)).Inside(paper, () => Landscape(p)).Outline(paper, Palette.Brass, 3);
            foreach (int side in (int[])[-1, 1]) Rod(p, 0, side * (Height / 2 - 4), Width + 16, upright: false);
        }), y: -Lowered);
        return scroll;
    }

    /// <summary>Its origin is the left bar.</summary>
    public static (SceneObject Board, SceneObject Bar) BuildSmall(SceneObject parent)
    {
        var board = Ui.Group(parent, "board_00");
        // Moved by half its width, so that its left edge lies on the board's origin and stays
        // there when the board is scaled sideways. The character is a child of the board and is
        // scaled with it.
        Ui.Image(board, Painter.Sprite("SmallScroll", SmallWidth + 30, SmallHeight + 30, p =>
        {
            var cloth = Box(SmallWidth, SmallHeight, 3);
            p.Shadow(cloth, drop: 6, blur: 6, strength: 0.3f).Fill(cloth, (Palette.Rgb(0x8C7BDB), Palette.Rgb(0x7564C4)))
                .Fill(Box(SmallWidth, SmallHeight - 16), (Color.White, Paper))
                .Outline(Box(SmallWidth + 6, SmallHeight - 16), Palette.Brass, 2.5f);
        }), SmallWidth / 2);
        var ink = Ui.Group(board, Ink).At(VEC_POS_KANJI_ANSWER);
        ink.LocalScale = VEC_SCA_KANJI_ANSWER;
        // Without a sprite until Write gives it one.
        ink.Add(new SpriteRenderer());

        // Both bars lie at z -4, in front of the character at -3.
        Ui.Image(parent, Bar, name: "ber_L_00").Object.LocalPosition = new(0, 0, -4);
        var bar = Ui.Image(parent, Bar, name: "ber_R_00").Object;
        bar.LocalPosition = new(SmallWidth, 0, -4);
        return (board, bar);
    }

    public static void Write(SceneObject board, char kanji) =>
        board.Child(Ink)!.Get<SpriteRenderer>()!.Sprite = KanjiArt.Ink(kanji);

    public static TextRenderer BuildMeaning(SceneObject scroll, Vector3 place)
    {
        var text = Ui.Label(scroll, "", new TextStyle(36, Palette.TextViolet) { Outline = new(Color.White, 0.08f) }, width: 210);
        text.Object.LocalPosition = place;
        return text;
    }

    /// <summary>A rising sun and hills, in a few pale washes.</summary>
    static void Landscape(Painter p)
    {
        p.Soft(Circle(92).At(-196, 86), Palette.Rgb(0xFFC9B8).WithAlpha(0.55f), blur: 3);
        // The feet of the hills lie below the paper, which ends at -197, so only the tops show.
        foreach (var (x, y, size) in ((float, float, float)[])[(-250, -250, 1.1f), (250, -262, 1.3f), (10, -286, 1.2f)])
            p.Soft(Curve("M-190 0 Q-120 30 -60 120 Q-20 160 20 110 Q90 40 190 0 Z").Scaled(size).At(x, y),
                (Palette.Rgb(0x9CCBC0).WithAlpha(0.5f), Palette.Rgb(0xBFE0D4).WithAlpha(0.05f)), blur: 3);
    }

    static Sprite Bar => Painter.Sprite("Bar", 40, SmallHeight + 50, p => Rod(p, 0, 0, SmallHeight + 12, upright: true));

    /// <summary>
    /// Painted lying down and turned as a whole if upright. The knobs come first, so the rod covers
    /// their inner halves.
    /// </summary>
    static void Rod(Painter p, float x, float y, float length, bool upright) => p.At(x, y, () =>
    {
        p.Shadow(Pill(length, 15), drop: 4, blur: 4);
        foreach (int side in (int[])[-1, 1]) p.Clay(Pill(14, 19).At(side * length / 2, 0), Palette.Brass);
        p.Clay(Box(length, 15, 5), Palette.Rgb(0xB9705A), shine: 0.5f);
    }, turn: upright ? 90 : 0);
}
