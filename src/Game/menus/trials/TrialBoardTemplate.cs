/*
 * Lays out the trial board once as a template, which keluOtameshiBoard.Entry copies. Figures start
 * as empty texts because ShowFigures fills them in on each copy.
 */
namespace Kelu.Game;

/// <summary>Builds the template of the board that explains trials.</summary>
static class TrialBoardTemplate
{
    public static SceneObject Build() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "TrialBoard", z: -5);
        // Hidden at first: Explain activates it after the figures are set, and a board that only
        // offers an advert does not activate it.
        var main = Ui.Board(root, 620, 380, keluTextTable.Get(eKELU_TEXT.OTM_MIDASHI)).Hidden();
        var (coins, tickets) = (Ui.Group(main, "CoinTop", -200, 92), Ui.Group(main, "TicketTop", 80, 92));
        Ui.Image(coins, Symbols.Coin(60));
        // The picture has to be the first child of its group, since ShowFigures dims Children[0]
        // when no ticket is left.
        Ui.Picture(tickets, "admission_tickets", 66);
        Ui.Image(main, Symbols.Sticker(Symbol.Lock, 54, Slabs.Violet), -250);
        var gauge = Ui.ProgressBar(main, -44, 0, 320, 34, Slabs.Gold);
        Ui.Picture(main, "key", 64, 170);
        return root.Add(new keluOtameshiBoard
        {
            m_objMain = main,
            m_objGuage = gauge,
            TicketGroup = tickets,
            CoinCount = Texts.Body(coins, "", size: 30, x: 116, width: 160),
            TicketCount = Texts.Body(tickets, "", size: 30, x: 106, width: 130),
            m_compFont_CoinMax = Texts.Body(main, "", size: 22, x: -44, width: 200),
            m_compFont_RecipePlayNo = Texts.Body(main, "", size: 34, x: 244, width: 84),
            m_compFont_Mess = Texts.Body(main, eKELU_TEXT.OTM_KOKUCHI, size: 24, y: -104, width: 540, height: 110),
            CloseButton = Buttons.Close(main, 296, 176).Shown(),
        }).Object;
    });
}
