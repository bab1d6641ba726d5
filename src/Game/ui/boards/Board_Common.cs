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
        SetBoardColor(objBoard, colors.m_colHead, colors.m_colBody);
        SetTextColors(compTitle, compMessage, colors);
    }

    public static void SetBoardColor(SceneObject? objBoard, Color head, Color body)
    {
        qzModel_Material.SetColor_AllRendersEx(objBoard, BOARD_NAME_BODY, Harmony.Wash(body));
        qzModel_Material.SetColor_AllRendersEx(objBoard, BOARD_NAME_HEAD, Harmony.Face(head));
    }

    /// <summary>The title is outlined to match its band; the message is plain ink, since every board's ground is pale.</summary>
    internal static void SetTextColors(qzFontText? title, qzFontText? message, BOARD_COLOR_DATA colors)
    {
        if (title != null) title.SetColors(Color.White, Harmony.Face(colors.m_colHead).WithAlpha(1));
        if (message == null) return;
        var (fill, outline) = colors.m_eTextColMain == FONTTEXT_COLOR.NONE
            ? new(colors.m_colTextMain, colors.m_colTextMainSub) : qzFontText.ColorsOf(colors.m_eTextColMain);
        message.SetColors(Harmony.Stronger(fill, outline).WithAlpha(1), Color.White);
    }

    public static SceneObject? Load(eRES_BOARD_DEF e) => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(PathOf(e)));

    internal static string PathOf(eRES_BOARD_DEF board) => _Morvane_Folder.COM_RES_BOARD + s_strFileName[(int)board];
}
