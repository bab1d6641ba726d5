/*
 * Presents a draw between a ticket and coins, first as a promise on the board and later as an
 * animation. LayEarnings calls TicketOrCoins, which fixes the coin reason and amount that
 * DrawTicket and Flicker show afterwards. The result is not drawn here: m_eTicketItem must hold it
 * before DrawTicket starts.
 */
using static Kelu.Game.keluGameInfo;

namespace Kelu.Game;

// The draw for a ticket or coins. The promise is kept on a later day, by the recipe menu.
public sealed partial class keluCoinGetBoard
{
    const float FPS_TICKET_ADD = 1, FPS_TICKET_MAX = 25, FPS_TICKET_WAIT = 120, TicketSize = 110;

    static readonly Vector3 WonPlace = new(0, 42, -1), TapPlace = new(0, -270, 0);

    /// <summary>What a draw for a ticket is going to win.</summary>
    public KELU_TICKET_ITEM m_eTicketItem;

    static Sprite BigWin => Painter.Sprite("BigWin", 230, 230, p => p
        .Sticker(Figure.Star(100, points: 14, waist: 0.82f), Slabs.Fair, border: 7)
        .Picture("admission_tickets", 116, shadow: true));

    /// <summary>
    /// Replaces the reason and amount that HasOffer had set, choosing by the type of advert. The
    /// board and the later animation therefore show the same coins.
    /// </summary>
    IEnumerable<Prize> TicketOrCoins(CoinBoardLook look)
    {
        m_eKeluCoin = m_eEntry_AdType == eAdType.PICTURE
            ? eKELUCOIN.COIN_AD_IMG_TICKET_COIN : eKELUCOIN.COIN_AD_MOVIE_TICKET_COIN;
        m_iCoin = task_DispCoinTbl.GetCoin(m_eKeluCoin);
        return [Prize.Of("admission_tickets", TicketSize), Prize.Or, look.Amount(m_eKeluCoin, m_iCoin)];
    }

    IEnumerator<Wait> DrawTicket()
    {
        bool isTicket = m_eTicketItem == KELU_TICKET_ITEM.TICKET;
        yield return Play(Flicker(isTicket));
        _look.MakeRoom();
        // A ticket is shown under its own reason; otherwise the coin reason set by TicketOrCoins
        // still applies.
        var reason = isTicket ? eKELUCOIN.COIN_AD_TICKET : m_eKeluCoin;
        yield return Play(ShowCoins(reason, isTicket ? 1 : defineApl.F_SCA_KELUCOIN, new(task_DispCoinTbl.GetCoin(reason), 0)));
        var won = isTicket ? Ui.Image(null, BigWin).Object : _look.Amount(m_eKeluCoin, m_iCoin).Picture;
        won.Put(_look.Board, WonPlace);
        if (isTicket)
        {
            // Only the ticket gets an entrance effect, and the sound below waits until it has
            // finished.
            yield return Wait.Until(task_ModelEffect_In.EntrySingle(won, eME_IN_MODE._004_001, Object).Finish);
        }
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
        yield return FrameCounter.Frames(FPS_TICKET_WAIT);
        SoundManager.playSE(SE.MENU_WIPE_IN);
        var tomorrow = Ui.Image(_look.Board, UiSprites.Card(470, 72, Slabs.Cream, corner: 36))
            .Object.At(CoinBoardLook.AnswerPlace);
        Texts.Body(tomorrow, eKELU_TEXT.RQEST_TOMORROW, size: 28, width: 420);
        tomorrow.Pop(eCELLFADE_MODE.IN, FRAME_OUT);
        yield return FrameCounter.Frames(FRAME_OUT);
        var prompt = task_DispTapTheScreen.SetInit(task_DispTapTheScreen.Template, Object);
        prompt.SetPosition(TapPlace);
        // The sequence ends only when the prompt reports its end, so whoever plays it is held
        // until then.
        yield return Wait.Until(prompt.IsEnd);
    }

    /// <summary>Ticket and coins take turns, ever more slowly, until what was drawn stays.</summary>
    IEnumerator<Wait> Flicker(bool isTicket)
    {
        _look.HideAnswers();
        _look.ClearStrip();
        var ticket = Ui.Picture(null, "admission_tickets", TicketSize).Object;
        var coins = _look.Amount(m_eKeluCoin, m_iCoin).Picture;
        _look.Lay(new Prize(ticket, 0));
        _look.Lay(new Prize(coins, 0));
        // Starts on the opposite picture because the loop flips before it shows, so the first pass
        // already shows what was drawn.
        bool showsTicket = !isTicket;
        // The waits grow from 0 to 24 frames, which makes 25 passes and 300 frames. The drawn
        // picture appears on even counts, so pass 24 ends on it. With an even maximum such as 24,
        // the second condition would add one pass to land on the right picture.
        for (float frames = 0; frames < FPS_TICKET_MAX || showsTicket != isTicket; frames += FPS_TICKET_ADD)
        {
            showsTicket = !showsTicket;
            (ticket.Active, coins.Active) = (showsTicket, !showsTicket);
            SoundManager.playSE(SE.CLOSE_MONEY_MOVE);
            yield return FrameCounter.Frames(frames);
        }
    }
}
