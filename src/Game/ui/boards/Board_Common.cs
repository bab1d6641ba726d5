namespace Kelu.Game;

/// <summary>
/// The colour sets with which one white board serves all notices and dialogs. <see cref="Boards"/> builds such boards.
/// </summary>
public static partial class Board_Common
{
    /// <summary>The boards that can be loaded as templates.</summary>
    public enum eRES_BOARD_DEF { MG_bd_hakari_01, total_info_board_00_00, total_info_board_00_01, _MAX }

    /// <summary>The parts of a board that take the body's colour have this in their names.</summary>
    public const string BOARD_NAME_BODY = "tex_info_board_white_00_3";

    public const string BOARD_NAME_HEAD = "tex_info_board_white_00_2";

    static readonly string[] s_strFileName = Enum.GetNames<eRES_BOARD_DEF>();

    public static BOARD_COLOR_DATA GetBoardColor(BOARD_COL_DEF eCol) => m_colBoardTbl[(int)eCol];

    public static void SetBoardColor(SceneObject? objBoard, qzFontText? compTitle, qzFontText? compMessage, BOARD_COL_DEF eCol)
    {
        var colors = GetBoardColor(eCol);
        qzModel_Material.SetColor_AllRendersEx(objBoard, BOARD_NAME_BODY, colors.m_colBody);
        qzModel_Material.SetColor_AllRendersEx(objBoard, BOARD_NAME_HEAD, colors.m_colHead);
        SetTextColor(compTitle, colors.m_eTextColTilte, colors.m_colTextTitle, colors.m_colTextTitleSub);
        SetTextColor(compMessage, colors.m_eTextColMain, colors.m_colTextMain, colors.m_colTextMainSub);
    }

    public static SceneObject? Load(eRES_BOARD_DEF e) => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(PathOf(e)));

    internal static string PathOf(eRES_BOARD_DEF board) => _Morvane_Folder.COM_RES_BOARD + s_strFileName[(int)board];

    static void SetTextColor(qzFontText? text, FONTTEXT_COLOR named, Color fill, Color outline)
    {
        if (text == null) return;
        if (named != FONTTEXT_COLOR.NONE)
        {
            text.SetColor(named);
            return;
        }
        text.SetColor(fill);
        text.SetColor_Outline(outline);
    }
}
