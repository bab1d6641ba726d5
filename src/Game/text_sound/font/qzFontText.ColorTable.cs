namespace Kelu.Game;

public partial class qzFontText
{
    public readonly record struct FONTTEXT_COLOR_DATA(Color m_col, Color m_colOutline);

    // Fill and outline as 0xRRGGBBAA, in the order of FONTTEXT_COLOR.
    static readonly FONTTEXT_COLOR_DATA[] m_colTbl =
    [
        new(), // NONE
        Pair(0xFFC300FF, 0x72100DFF), // BASE
        Pair(0xFFB900FF, 0x1E00FFFF), // ORANGE
        Pair(0xFF1450FF, 0x640000FF), // RED
        Pair(0x00D2FFFF, 0x0000FFFF), // BLUE
        Pair(0xFFC0F0FF, 0x660076FF), // PURPLE
        Pair(0xFFFFFFFF, 0x00B021FF), // W_GREEN
        Pair(0xFFFFFFFF, 0xFF0099FF), // W_RED
        Pair(0xFFFFFFFF, 0xDB5700FF), // W_ORANGE
        Pair(0xFFFFFFFF, 0x02789FFF), // W_BLUE
        Pair(0xFFFFFFFF, 0x145041FF), // W_GREEN2
        Pair(0xFF539FFF, 0xE568D3FF), // PURPLE_PURPLE
        Pair(0xEC7331FF, 0xFFFFFFFF), // ORANGE_WHITE
        Pair(0xFEA3FFFF, 0xFB4FDBFF), // PURPLE_PURPLE2
        Pair(0x00B021FF, 0xFFFFFFFF), // GREEN_WHITE
        Pair(0x3838FFFF, 0x0000FFFF), // B_BLUE
        Pair(0xFF539FFF, 0xFFFFFFFF), // PURPLE_WHITE
        Pair(0xFFF05AFF, 0x145041FF), // YELLOW_GREEN
        Pair(0xFFAA00FF, 0x641515FF), // ORANGE_BROWN
        Pair(0x32B455FF, 0x9BFFAFFF), // GREEN_GREEN
        Pair(0xFF0099FF, 0xFFFFFFFF), // RED_WHITE
        Pair(0x4D1010FF, 0xFFFFFF00), // BROWN
        Pair(0xFFFFFFFF, 0x783CA0FF), // W_PURPLE
        Pair(0xFF73B4FF, 0xFFFFFFFF), // PINK_WHITE
        Pair(0x7391FFFF, 0xFFFFFFFF), // BLUE_WHITE
        Pair(0xFFFF00FF, 0x02789FFF), // YELLOW_BLUE
        Pair(0xF8ED62FF, 0x7A7A7AFF), // YELLOW_GRAY
        Pair(0xFFFFFFFF, 0xB4005AFF), // W_PINK
        Pair(0xFFFFFFFF, 0x283287FF), // W_BLUEGARY
        Pair(0xF98ECCFF, 0xB43C81FF), // PINK_RED
        Pair(0xFF8700FF, 0xFFFF82FF), // O_YELLOW
        Pair(0x000000FF, 0xFFFFFFFF), // B_WHITE
        Pair(0xFFFF00FF, 0x640000FF), // Y_BROWN
        Pair(0x4FC5FFFF, 0xFFFFFFFF), // B_BLUE2
        Pair(0xFFFFFFFF, 0x72100DFF), // PAZZLE_BASE
        Pair(0xFFFFFFFF, 0x460000FF), // W_BROWN
        Pair(0x640000FF, 0xFFFFFFFF), // BR_WHITE
        Pair(0xAAAAD2FF, 0xFFFFFF00), // GRAY
        Pair(0x78C823FF, 0x0A5A5F00), // G_GREEN
        Pair(0x73B7E7FF, 0xCC6DFFFF), // B_PURPLE
        Pair(0xF72CF9FF, 0xFFFFFFFF), // PURPLE_PURPLE3
        Pair(0x9650FFFF, 0xFFFFFFFF), // PURPLE_WHITE2
        Pair(0xFFFFFFFF, 0x000000FF), // TOPMENU
        Pair(0x0000FFFF, 0x3838FFFF), // BLUE_WATER
        Pair(0xA041FFFF, 0xFFFF73FF), // PURPLE_YELLOW
        Pair(0x7D00DAFF, 0x0B0096FF), // PURPLE_BLUE
        Pair(0xFF96E6FF, 0x9038FFFF), // PINK_PURPLE
        Pair(0xFFC300FF, 0xDBBA00FF), // Y2_BROWN
        Pair(0x555555FF, 0xFFFFFFFF), // GRAY_WHITE
        Pair(0x4FC5FFFF, 0x020200FF), // B_BLACK
        Pair(0xFF1450FF, 0xFDFAF7FF), // RED_WHITE2
        Pair(0xFF5F1EFF, 0x8CA0BEFF), // ORANGE_GRAY
        Pair(0xFFFF82FF, 0xFF8700FF), // YELLOW_ORANGE
        Pair(0x0000FFFF, 0xFFFFFFFF), // B_WHITE2
        Pair(0xFF0000FF, 0x000000FF), // RED_BLACK
        Pair(0xFF0000FF, 0xDBBA00FF), // RED_YELLOW
        Pair(0x455BABFF, 0xFFFFFFFF), // DARKBLUE__WHITE
        Pair(0x890200FF, 0xFFFFFFFF), // BROWN_WHITE
        Pair(0x4455AAFF, 0xFFFFFF00), // BLUE_LIGHTBLUE
        Pair(0x97A7E5FF, 0xFFFFFF00), // BLUE_LIGHTBLUE_SEL
        Pair(0xE14FBFFF, 0x145041FF), // PINK_GREEN2
        new(), // MAX
    ];

    static FONTTEXT_COLOR_DATA Pair(uint fill, uint outline) => new(Rgba(fill), Rgba(outline));

    static Color Rgba(uint bytes) =>
        new Color32((byte)(bytes >> 24), (byte)(bytes >> 16), (byte)(bytes >> 8), (byte)bytes);
}
