/*
 * Builds entries for the information board and hands them over as if they had been downloaded. The
 * three properties make a new entry at each use through Page; Show paints a picture for each entry
 * given to it and stores entries and pictures together in the menu system.
 */
using static Kelu.Game.keluJSON;
using Answers = Kelu.Game.keluJSON.BUTTON_TYPE_DEF;

namespace Kelu.Game;

/// <summary>Pages of the information board, as a server would send them.</summary>
static class SamplePages
{
    const string Address = "https://example.com/";

    public static KELU_JSON_INFO_DATA_ONE Link => Page("URL", "Recipe_img", Answers.NONE);

    public static KELU_JSON_INFO_DATA_ONE Question => Page("URL", "Question_img", Answers.TYPE02);

    public static KELU_JSON_INFO_DATA_ONE Update => Page("STORE", "Update_img", Answers.TYPE01);

    /// <summary>Gives the board these pages, with pictures that have arrived.</summary>
    public static void Show(params KELU_JSON_INFO_DATA_ONE[] pages)
    {
        // Pictures and entries belong together by position, so both are filled from the same array
        // in the same order. SUCCESS marks each picture as loaded.
        var board = new KELU_JSON_INFO_DATA
        {
            m_clsFileData_Array = [.. pages.Select(static page => new QZ_FILE_SERVER_DATA
            {
                m_eLoadState = QZ_FILEIO_SERVER_STATE.SUCCESS,
                m_texData = Paint(page[KELU_JSON_INFO_INDEX.TEX]),
            })],
        };
        board.m_list_InfoOne.AddRange(pages);
        _MenuSystem.SET_MM_INFO_JSON(board);
    }

    static KELU_JSON_INFO_DATA_ONE Page(string mode, string picture, Answers buttons)
    {
        var page = new KELU_JSON_INFO_DATA_ONE { m_eButtonType = buttons };
        // The order counts: the values are stored by position, and Show reads the picture's name
        // back through an index.
        page.m_list_Info.AddRange([mode, picture, mode == "URL" ? Address : qzServerPath_Def.SERVER_APL_NAME]);
        return page;
    }

    static Texture Paint(string name) => Painter.Texture(name, 512, 512, p =>
    {
        p.Fill(Figure.Box(512, 512), (Palette.Mint, Palette.Lilac));
        // The name decides the motif: "Update_img" gets the gift, while "Recipe_img" and
        // "Question_img" both get the cakes.
        if (name.Contains("Update")) p.Picture("wrapped_gift", 260, y: 30, shadow: true).Picture("party_popper", 130, 130, -110);
        else p.Picture("shortcake", 280, y: 20, shadow: true).Picture("strawberry", 110, -150, -130)
            .Picture("cupcake", 120, 150, 140);
    });
}
