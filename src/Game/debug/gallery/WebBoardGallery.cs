/*
 * Shows the web board in one look after another, in an endless loop. OnStarted starts the services
 * and attaches the sample films before ShowAll asks for a film's address and builds the first
 * board.
 */
using static Kelu.Game.qzTask_WebDisp;

namespace Kelu.Game;

/// <summary>Shows the board for web pages in its three looks; closing one brings the next.</summary>
sealed class WebBoardGallery : Component, IContent
{
    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_WebBoard", static () => Ui.Group(null, "Page").Add<WebBoardGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        SampleFilms.Attach();
        Ui.Backdrop(Object, Backdrops.Wallpaper(Palette.Tangerine, "carrot", "cooking", "strawberry", "shortcake"));
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        string film = qzWebUrlTable.getString_Movie_URL(qzWebUrlTable.MOVIE_TYPE.KELU, 0);
        string manual = qzWebUrlTable.getWebURL(WEBDISP_PAGE._MANUAL);
        // Counts down from NORMAL to GREEN and then jumps back, so GREEN must keep a lower value
        // than NORMAL in the enum.
        for (var kind = BOARD_TYPE.NORMAL; ; kind = kind == BOARD_TYPE.GREEN ? BOARD_TYPE.NORMAL : kind - 1)
        {
            // BLUE opens the manual and the other looks the film; the title set next follows the
            // same choice.
            var board = entryTask_WebDisp(null, Object, 0, 0, 0, null, kind == BOARD_TYPE.BLUE ? manual : film, kind);
            board.setText(keluTextTable.Get(kind == BOARD_TYPE.BLUE ? eKELU_TEXT.OPT_ASOBI : eKELU_TEXT.TMN_MOVIEKELU) ?? "",
                FONTTEXT_COLOR.NONE);
            // Only this look gets the film's own board colour and margins.
            if (kind == BOARD_TYPE.NORMAL)
            {
                board.setBoardColor(Board_Common.BOARD_COL_DEF.PANEL_MOVIE_VIEW_BOARD);
                board.setMarginType(MARGIN_TYPE.KELU_MOVIE);
            }
            yield return Wait.Until(board.isEnd);
            board.release();
        }
    }
}
