using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>
/// The colours of everything that the player can colour or wear. A colour has a place among those of its item, which is what the
/// save knows, and a button colour, which is one of eleven hues.
/// </summary>
public static partial class MENU_SelectToolColor_Tbl
{
    const string TabletPart = "RCP_tablet_new_0";

    /// <summary>The hue of a colour button at rest; clear for a number beyond the table.</summary>
    public static Color GetButtonBaseColor(int in_TblNo) => ButtonColors(in_TblNo).BaseColor;

    public static Color GetButtonPushColor(int in_TblNo) => ButtonColors(in_TblNo).PushColor;

    public static int GetColorNumberFromIndex(SECRET_ITEM_CATEGORY in_CategoryNo, int in_SubTypeNo, int in_ColorTblNo) =>
        in_CategoryNo switch
        {
            TOOL => ToolColorTbl.GetColorNumberFromIndex((eTOOL_CHG_COLOR_DEF)in_SubTypeNo, in_ColorTblNo),
            TOOL_KEY => ToolColorTbl.GetColorNumberFromIndex(eTOOL_CHG_COLOR_DEF._REIZOUKO + in_SubTypeNo, in_ColorTblNo),
            _ => RowOf(in_CategoryNo, in_SubTypeNo) is { } row ? row[in_ColorTblNo] : in_ColorTblNo,
        };

    /// <summary>How many colours an item can have. Whatever has no colours counts as one.</summary>
    public static int GetColorMaxNum(SECRET_ITEM_CATEGORY in_CategoryNo, int in_SubTypeNo) =>
        in_CategoryNo is TOOL or TOOL_KEY ? ToolColorTbl.c_iHaveColorMax : RowOf(in_CategoryNo, in_SubTypeNo)?.Length ?? 1;

    internal static COL_TABLETE_TBL GetTabletColors(int iCol) => m_clsColTabletTbl_Array[iCol];

    /// <summary>Gives a tablet, that is the recipe book, the colours that the player has chosen for it.</summary>
    public static void SetCol_Tablet(SceneObject obj) => SetCol_Tablet(obj, keluUseItem.GetTablet_Col());

    public static void SetCol_Tablet(SceneObject objBase, int iCol)
    {
        if (m_clsColTabletTbl_Array.ElementAtOrDefault(iCol) is not { } colors)
        {
            qzDebug.Warning($"カラー値をオーバーしています。{iCol}");
            return;
        }
        Paint("Cover", colors.Cover);
        Paint(TabletPart + "0_0", colors.m_col00_00);
        Paint(TabletPart + "0_1", colors.m_col00_01);
        Paint(TabletPart + "0_2", colors.m_col00_02);
        Paint(TabletPart + "0_3", colors.m_col00_03);
        Paint(TabletPart + "1", colors.m_col01);

        void Paint(string part, Color color)
        {
            if (objBase.Descendant(part) is { } found) qzModel_Material.SetColor(found, color);
        }
    }

    static MENU_BUTTON_COLOR_DATA ButtonColors(int number) => s_ButtonColorData[Math.Min(number, s_ButtonColorData.Length - 1)];

    static int[]? RowOf(SECRET_ITEM_CATEGORY category, int type) => category switch
    {
        KELUISHOU_HEAD => s_HeadButtonColNoTbl,
        KELUISHOU_BODY => s_BodyButtonColNoTbl,
        KELUISHOU_HAIR or KELUISHOU_ACCEHEAD => s_HairButtonColNoTbl,
        TABLET => s_TabletButtonColNoTbl,
        KELUISHOU_02 => s_NormalBodyButtonColNoTbl[type],
        KELU_ACCE_KAMIKAZARI => s_KamikazariButtonColNoTbl[type],
        _ => null,
    };
}
