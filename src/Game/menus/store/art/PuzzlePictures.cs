using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The pictures of the picture puzzle that the store sells, by their numbers from 1 on.</summary>
static class PuzzlePictures
{
    const float Side = 96, Frame = 6;

    static readonly Action<Painter>[] Scenes =
    [
        p => Paint(p, Palette.Daylight, Palette.Meadow, ("circus_tent", 50, -20, 10), ("strawberry", 26, 28, -26))
            .At(20, -6, () => Portraits.PaintKelu(p, 46, EyeLook.Bright, MouthLook.Laugh)),
        p => Paint(p, Palette.Rose, Palette.Cupboard, ("birthday_cake", 44, 18, -18), ("party_popper", 24, 28, 24))
            .At(-17, 0, () => Portraits.PaintBrom(p, 46, EyeLook.BigHeart, MouthLook.Laugh)),
        p => Paint(p, Palette.Water, Palette.Sky, ("tropical_fish", 44, -8, -8), ("fish", 28, 24, 18), ("squid", 26, 26, -24)),
        p => Paint(p, Palette.Navy, Palette.PanInside, ("fireworks", 40, -16, 18), ("red_paper_lantern", 28, 26, 22))
            .At(10, -14, () => Portraits.PaintKelu(p, 42, EyeLook.Starry, MouthLook.Delighted)),
        p => Paint(p, Palette.Glass, Palette.Linen, ("christmas_tree", 54, -18, 6), ("snowman", 38, 20, -12),
            ("wrapped_gift", 20, -4, -28)),
    ];

    public static Sprite Of(int picture) => Painter.Sprite("PuzzlePicture", Side + 20, Side + 20, p =>
    {
        var face = Box(Side - 2 * Frame, Side - 2 * Frame, 8);
        p.Slab(Box(Side, Side, 14), Slabs.Gold, lip: 4).Inside(face, () => Scenes[picture - 1](p)).Sunk(face, depth: 2);
        // The joints of the sixteen pieces.
        for (int joint = -1; joint <= 1; joint++)
        {
            var (upright, level) = (Box(1.5f, Side - 2 * Frame), Box(Side - 2 * Frame, 1.5f));
            p.Fill(upright.At(21 * joint, 0) + level.At(0, 21 * joint), Color.White.WithAlpha(0.4f));
        }
    }, picture);

    static Painter Paint(Painter p, Color sky, Color ground, params (string Name, float Size, float X, float Y)[] things)
    {
        p.Fill(p.Whole, (sky.Lighter(0.4f), sky)).Fill(Oval(130, 60).At(0, -42), ground);
        foreach (var (name, size, x, y) in things) p.Picture(name, size, x, y, shadow: true);
        return p;
    }
}
