using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Paints the recipe book, closed, in the colours of its designs.</summary>
static class TabletPictures
{
    const float Width = 78, Height = 92;

    public static Sprite Of(int design, float size) => Painter.Sprite("RecipeBook", 1.25f * size, 1.25f * size, p =>
        p.At(0, 0, () => Paint(p, MENU_SelectToolColor_Tbl.GetTabletColors(design)), scale: size / 100), design);

    static void Paint(Painter p, MENU_SelectToolColor_Tbl.COL_TABLETE_TBL colors)
    {
        var cover = Box(Width, Height, 10);
        var corners = Circle(17).At(Width / 2, Height / 2) + Circle(17).At(Width / 2, -Height / 2);
        var spine = Box(16, Height + 20).At(-Width / 2 + 4, 0);
        p.Shadow(cover.At(0, -6), drop: 5, blur: 5)
            .Fill(cover.At(3, -8), colors.Cover.Darker(0.3f)).Fill(Box(Width - 4, Height - 4, 6).At(3, -5), Palette.Linen)
            .Slab(cover, (SlabColors)colors.Cover, lip: 2, shadow: false)
            .Inside(cover, () => p.Fill(corners, colors.m_col01).Fill(spine, colors.m_col01.Darker(0.08f)));
        p.Fill(Circle(21).At(6, 0), Palette.Linen).Picture("cooking", 32, 6, 0);
    }
}
