/*
 * Registers a scene whose title, band and icon depend on the menu's current choice. Build reads
 * that choice when the scene is made, and the MENU_WebDisp it adds reads it again on starting, so
 * it must not change in between.
 */
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>Builds the screen of the game's own web pages: a board that leaves the page its place, and a title.</summary>
sealed class WebPageScene : IContent
{
    const float BoardWidth = 838, BoardHeight = 550, BoardY = -28;

    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_WebDisp.SceneName, Build);

    /// <summary>
    /// The terms of use are also the fallback for any choice that isn't listed.
    /// </summary>
    static (eKELU_TEXT Title, SlabColors Band, string Icon) LookOf(MENUCHOICE_MODE choice) => choice switch
    {
        MANUAL => (eKELU_TEXT.OPT_ASOBI, Slabs.Low, "open_book"),
        INFORMATION => (eKELU_TEXT.TMN_OSHIRASE, Slabs.Good, "newspaper"),
        PPOLICY => (eKELU_TEXT.OPT_PPOLICY, Slabs.Low, "shield"),
        _ => (eKELU_TEXT.OPT_RIYOU, Slabs.Low, "scroll"),
    };

    static void Build()
    {
        var (title, band, icon) = LookOf(_MenuSystem.GET_MENU_CHOICE_MODE());
        var root = Ui.Group(null, "WebPageScreen");
        Ui.Backdrop(root, Backdrops.Wallpaper(Palette.Sky, "carrot", "cupcake", "strawberry", "croissant"));
        var board = Ui.Board(root, BoardWidth, BoardHeight, y: BoardY);
        // The board's upper edge is at 550 / 2 = 275 from its middle, so the title at 285
        // straddles it.
        Ui.Title(board, keluTextTable.Get(title), 460, y: BoardHeight / 2 + 10, colors: band);
        root.Add(new MENU_WebDisp
        {
            TitleIcon = Ui.Picture(board, icon, 76, -222, BoardHeight / 2 + 14).Object,
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
        });
    }
}
