/*
 * Builds the cushions that both sides use. Build makes the cushion and, unless the hand is NONE,
 * lays one hand on it; the king's is built bare, then gets all three hands through AddHand, turned
 * upside down, and its cords through AddCords. Colours and pictures are looked up by the number of
 * the hand.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG658;

/// <summary>Velvet cushions with a hand on them: the player's three, and the king's, which hangs down on cords.</summary>
static class HandBoard
{
    const float Radius = 110, Room = 270;

    /// <summary>The hands are scaled up by the rules.</summary>
    const float VEC_SCA_HANDTYPE = 2.1f, HandSize = 148 / VEC_SCA_HANDTYPE;

    /// <summary>
    /// Indexed by HAND_TYPE, as are the pictures below: slot 0 belongs to NONE, and the rest must
    /// keep the order GUU, TYOKI, PAA.
    /// </summary>
    static readonly Color32[] COLOR_BOARD_DEF =
        [new(255, 255, 255, 255), new(0, 222, 255, 255), new(255, 192, 0, 255), new(255, 56, 145, 255)];

    static readonly string[] Pictures = ["", "raised_fist", "victory_hand", "raised_hand"];

    public static Color KingsColor => Harmony.Face(new Color32(120, 255, 56, 255));

    /// <summary>Laid over a cushion that can't be clicked.</summary>
    public static Sprite Shade => Painter.Sprite("Shade", Room, Room, p =>
        p.Fill(Circle(Radius + 9), Palette.Rgb(0xB4A0D8).WithAlpha(0.66f)));

    static Sprite Cord => Painter.Sprite("Cord", 14, 480, p =>
    {
        p.Clay(Box(9, 480, 4), Palette.Brass);
        // A slanted stroke every 16 makes the bar look twisted.
        for (float y = -232; y < 240; y += 16) p.Pen(Line(1, (-4, y), (4, y + 8)), Palette.Rgb(0xD98A2E), 2.4f);
    });

    public static Color ColorOf(HAND_TYPE hand) => Harmony.Face(COLOR_BOARD_DEF[(int)hand]);

    public static SceneObject Build(SceneObject parent, string name, Color color, HAND_TYPE hand)
    {
        var board = Ui.Group(parent, name);
        Ui.Image(board, Painter.Sprite("Cushion", Room, Room, p =>
        {
            var rim = Circle(Radius + 8);
            p.Slab(rim, Slabs.Gold, lip: 8).Fill(Circle(Radius - 3), (color.Darker(0.25f), color.Darker(0.05f)))
                .Fill(Circle(Radius - 12), (color.Lighter(0.25f), color)).Sunk(Circle(Radius - 3), depth: 4, strength: 0.22f);
            // 16 beads at steps of 22.5 degrees close the full circle.
            for (int i = 0; i < 16; i++)
                p.Clay(Circle(4.4f).At(0, Radius + 2).Turned(22.5f * i), Palette.Rgb(0xFFF0B8), shine: 0.2f);
            p.Soft(Oval(120, 46).At(0, 58), Color.White.WithAlpha(0.35f), blur: 14);
        }, color));
        if (hand != HAND_TYPE.NONE) AddHand(board, hand);
        return board;
    }

    public static SceneObject AddHand(SceneObject board, HAND_TYPE hand, float turn = 0)
    {
        var picture = Ui.Group(board, $"{hand}", z: -3);
        picture.LocalAngles = new(0, 0, turn);
        // The picture is painted at 148 / 2.1, about 70.5, and this brings it back to 148. A
        // change of the scale alone therefore leaves the hand as large as before.
        picture.LocalScale = new(VEC_SCA_HANDTYPE, VEC_SCA_HANDTYPE, 1);
        // A quarter more than the hand leaves about 9 on each side, enough for the border of 2.6.
        // The finer pixels make up for the scaling.
        Ui.Image(picture, Painter.Sprite("Hand", 1.25f * HandSize, 1.25f * HandSize, p =>
            p.CutOut(() => p.Picture(Pictures[(int)hand], HandSize), border: 2.6f), hand, pixelsPerUnit: 4));
        return picture;
    }

    /// <summary>The golden cords on which the king's cushion hangs.</summary>
    public static void AddCords(SceneObject board)
    {
        // The cords are 480 long, so they reach from 570 down to 90. Their lower ends lie within
        // the rim's radius of 118 and, being further back, are hidden by the cushion.
        var cords = Ui.Group(board, "Cords", y: 330, z: 0.5f);
        foreach (int side in (int[])[-1, 1]) Ui.Image(cords, Cord, 22 * side);
    }
}
