namespace Kelu.Game;

/// <summary>Stand-in for the colour tables of the customisation: one colour for each cover of the book.</summary>
public static class MENU_SelectToolColor_Tbl
{
    static readonly uint[] Covers = [0x67AFFF, 0xFFD200, 0xFF5CA8, 0xFF9000, 0x20D453, 0xFF4B69, 0xA85BF6, 0x5C7086, 0xFF7200,
        0xE83A4A, 0x9F9583, 0xA25D4A, 0xFA8DA5, 0xFF6969, 0x93D970, 0xD9322A];

    public static void SetCol_Tablet(SceneObject obj) =>
        qzModel_Material.SetColor(obj, Palette.Rgb(Covers.ElementAtOrDefault(keluUseItem.GetTablet_Col())));
}
