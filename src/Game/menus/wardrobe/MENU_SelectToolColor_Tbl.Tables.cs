namespace Kelu.Game;

/// <summary>The colours of a colour button at rest and while it is pressed.</summary>
public readonly record struct MENU_BUTTON_COLOR_DATA(Color BaseColor, Color PushColor);

// The tables. Their rows follow the numbers in the save.
public static partial class MENU_SelectToolColor_Tbl
{
    /// <summary>
    /// A design of the tablet: the colours of its four panels and of its second part. The recipe book has one large cover, for
    /// which each design names the colour that tells it best.
    /// </summary>
    public sealed record COL_TABLETE_TBL(
        Color Cover, Color m_col00_00, Color m_col00_01, Color m_col00_02, Color m_col00_03, Color m_col01) : IShared;

    static readonly MENU_BUTTON_COLOR_DATA[] s_ButtonColorData =
    [
        Button(0xFF0000, 0xFF8080), // red
        Button(0x005AFF, 0x80ADFF), // blue
        Button(0xFFCC00, 0xFFE680), // yellow
        Button(0x00E600, 0x80F380), // green
        Button(0xFF82C9, 0xFFC1E4), // pink
        Button(0xA608F0, 0xD384F8), // purple
        Button(0xFF6400, 0xFFB28A), // orange
        Button(0xDCDCDC, 0xEEEEEE), // white
        Button(0x323232, 0x999999), // black
        Button(0x969696, 0xCBCBCB), // grey
        Button(0x642300, 0xA06446), // brown
        default,
    ];

    static readonly int[] s_HeadButtonColNoTbl = [4, 1, 2, 3, 5, 8];
    static readonly int[] s_BodyButtonColNoTbl = [2, 3, 1, 4, 5, 8];
    static readonly int[] s_HairButtonColNoTbl = [6, 4, 1, 2, 3, 8, 0, 5, 7, 9];
    static readonly int[] s_TabletButtonColNoTbl = [7, 1, 4, 2, 3, 0, 5, 8, 6, 0, 8, 10, 7, 0, 3, 0];

    static readonly int[][] s_NormalBodyButtonColNoTbl =
    [
        [0, 3, 1, 2, 5, 4], [0, 3, 1, 2, 5, 4], [3, 0, 8, 1, 10, 2], [0, 1, 2, 3, 8, 4], [1, 6, 4, 3, 0, 5], [1, 4, 2, 0, 3, 5],
    ];

    /// <summary>The first type is no ornament.</summary>
    static readonly int[][] s_KamikazariButtonColNoTbl =
    [
        [0, 0, 0, 0, 0, 0], [0, 3, 1, 2, 5, 4], [8, 7, 1, 2, 9, 4], [7, 3, 0, 8, 10, 2],
        [4, 0, 3, 1, 2, 5], [6, 1, 4, 3, 0, 5], [0, 1, 4, 2, 3, 5], [1, 4, 5, 2, 3, 0],
    ];

    /// <summary>The normal designs and, from 8 on, those of the seasons from Halloween to the summer festival.</summary>
    static readonly COL_TABLETE_TBL[] m_clsColTabletTbl_Array =
    [
        Tablet(0x67AFFF, 0x67AFFF, 0xFFFFFF, 0xB4C1F4, 0xC7DEFC, 0x68A8F9),
        Tablet(0xFFD200, 0xFFD200, 0xAAEEFF, 0x33AAFF, 0x70CEFF, 0x43CAFF),
        Tablet(0xFF5CA8, 0xFF3494, 0xFFE3EA, 0xF170DA, 0xFF8AE8, 0xFE94C3),
        Tablet(0xFF9000, 0xFF9000, 0xFFF191, 0xFFB30F, 0xFFC956, 0xFF8D3E),
        Tablet(0x20D453, 0xFED724, 0x20D453, 0x59FF7C, 0x0CAC26, 0xFFCF4D),
        Tablet(0xFF4B69, 0xFFFFFF, 0xFF4B69, 0xFFB6CB, 0xE00000, 0xFF9DAA),
        Tablet(0xA85BF6, 0x943DF6, 0xE6BFFF, 0xB154FF, 0xA85BFF, 0xE698FF),
        Tablet(0x5C7086, 0xF67BC3, 0x5C7086, 0x222755, 0x31445C, 0xFF65B3),
        Tablet(0xFF7200, 0xFFFFFF, 0xFF7200, 0xFFF155, 0xFFF155, 0x524F54),
        Tablet(0xE83A4A, 0xFFFFFF, 0xFF0000, 0xFFD5D5, 0xAF0000, 0x4CC848),
        Tablet(0x9F9583, 0xFFFFFF, 0x392F26, 0x9F9583, 0x1D130A, 0xF1CE48),
        Tablet(0xA25D4A, 0xFFFFFF, 0x68290D, 0xA25D4A, 0x4B1104, 0xFFA3BB),
        Tablet(0xFA8DA5, 0xFA8DA5, 0xFAF6EB, 0xE7D8AE, 0xCAB387, 0xFF7F8F),
        Tablet(0xFF6969, 0xFFFFFF, 0xFF6969, 0xFFAAAA, 0xFF3E3E, 0x5FCEFF),
        Tablet(0x93D970, 0x225F30, 0xC1F176, 0xE6FFD6, 0x93D937, 0xD2A15A),
        Tablet(0xD9322A, 0x372D24, 0xD9322A, 0xFF9477, 0x961F1D, 0xFFE41C),
    ];

    static MENU_BUTTON_COLOR_DATA Button(uint atRest, uint pressed) => new(Color.Hex(atRest), Color.Hex(pressed));

    static COL_TABLETE_TBL Tablet(uint cover, uint first, uint second, uint third, uint fourth, uint other) =>
        new(Palette.Rgb(cover), Palette.Rgb(first), Palette.Rgb(second), Palette.Rgb(third), Palette.Rgb(fourth),
            Palette.Rgb(other));
}
