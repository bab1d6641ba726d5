/*
 * Paints the door signs, the mark for sold out, small badges and the banner for a new level, using
 * pictures and plain figures. Open and Closed both start from Hang, which draws cord, stud and
 * board, and then put their own pictures on top. Badge passes its colours and picture as the
 * variant, since its sprites share one name.
 */
namespace Kelu.Game;

/// <summary>The signs that hang at the restaurant's door. They need no words.</summary>
static class RestaurantSigns
{
    const float Width = 230, Height = 190;

    public static Sprite Open => Painter.Sprite("OpenSign", Width, Height, static p => Hang(p, Slabs.Good)
        .Picture("fork_and_knife_with_plate", 92, x: -12, y: -26, shadow: true)
        .Picture("sun_with_face", 62, x: 74, y: 18, shadow: true));

    public static Sprite Closed => Painter.Sprite("ClosedSign", Width, Height, static p => Hang(p, Slabs.Violet)
        .Picture("crescent_moon", 88, x: -34, y: -26, shadow: true)
        .Text("Z", TextStyles.On(Slabs.Violet, 24), 20, -48).Text("Z", TextStyles.On(Slabs.Violet, 34), 46, -26)
        .Text("Z", TextStyles.On(Slabs.Violet, 46), 78, 2));

    /// <summary>Lies on the open sign: an empty plate that is struck out.</summary>
    public static Sprite SoldOut => Painter.Sprite("SoldOutMark", 130, 130, static p => p
        .Sticker(Figure.Circle(52), Slabs.Over).Fill(Figure.Circle(42), Color.White)
        .Picture("fork_and_knife_with_plate", 62).Fill(Figure.Box(84, 10, 5).Turned(-45), Slabs.Over.Face));

    /// <summary>A sign that can be read when it is small.</summary>
    public static Sprite Badge(SlabColors colors, string picture) => Painter.Sprite("RestaurantBadge", 110, 100, p => p
        .Sticker(Figure.Box(88, 76, 26), colors).Picture(picture, 62), variant: (colors, picture));

    /// <summary>
    /// The polygon is an arrow that points up: its tip is at y 23, its head is 50 wide and its
    /// shaft 20.
    /// </summary>
    public static Sprite LevelUp => Painter.Sprite("RestaurantLevelUp", 360, 120, static p => p
        .Sticker(Figure.Pill(250, 66), Slabs.Pink).Sticker(Figure.Star(32).At(-128, 3), Slabs.Fair)
        .Sticker(Figure.Star(32).At(128, 3), Slabs.Fair).Fill(Figure.Heart(50).At(-32, -2), Color.White)
        .Fill(Figure.Polygon((36, 23), (61, -3), (46, -3), (46, -21), (26, -21), (26, -3), (11, -3)), Color.White));

    /// <summary>
    /// The order matters. The board comes last and hides the cord's lower ends at y 32, as its top
    /// edge lies at -26 + 118 / 2 = 33. The stud covers the cord's peak in the same way.
    /// </summary>
    static Painter Hang(Painter p, SlabColors colors) => p
        .Pen(Figure.Polygon((-78, 32), (0, 84), (78, 32)), Palette.Grain.Darker(0.2f), 6)
        .Slab(Figure.Circle(9).At(0, 82), Slabs.Gold, lip: 3)
        .Slab(Figure.Box(206, 118, 30).At(0, -26), colors);
}
