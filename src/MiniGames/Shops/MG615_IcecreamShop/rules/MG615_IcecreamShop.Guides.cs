namespace Kelu.MiniGames.MG615;

// The marks that lead the player through the very first order.
sealed partial class MG615_IcecreamShop
{
    static readonly Vector3 OntoButton = new(26, -12, 0);

    /// <summary>Where the container, which stands before the tubs, is not in the way of a click.</summary>
    static readonly Vector3 OntoTub = new(2, 26, 0);

    MG_Line? m_tkMark;
    MG615_MARK_CMD m_eMarkCmd = MG615_MARK_CMD.RELEASE;

    enum MG615_MARK_CMD { BUTTON, ICECASE, DRAG, RELEASE }

    /// <summary>
    /// Only what the order needs next is pointed at. Later, too, a hand says that starting over takes the button, not the cone or
    /// cup that stands in the middle.
    /// </summary>
    MG615_MARK_CMD NextMark => m_eProcCmd != Step.Play ? MG615_MARK_CMD.RELEASE
        : Advice switch
        {
            Tip.StartOver => MG615_MARK_CMD.BUTTON,
            _ when !IsFirstOrderOut => MG615_MARK_CMD.RELEASE,
            Tip.Container => MG615_MARK_CMD.BUTTON,
            Tip.Flavours => MG615_MARK_CMD.ICECASE,
            Tip.Serve when _inUse!.IsFilled => MG615_MARK_CMD.DRAG,
            _ => MG615_MARK_CMD.RELEASE,
        };

    void ShowGuide()
    {
        if (NextMark == m_eMarkCmd) return;
        HideGuide();
        m_eMarkCmd = NextMark;
        if (m_eMarkCmd == MG615_MARK_CMD.RELEASE) return;
        var order = m_liOrder[0];
        switch (m_eMarkCmd)
        {
            case MG615_MARK_CMD.BUTTON:
                var use = Advice == Tip.StartOver ? _inUse!.Use : order.Wish.Use;
                m_tkMark = MG_Line.PointAt(Object, _buttons.Of(use).Position + OntoButton);
                break;
            case MG615_MARK_CMD.ICECASE:
                var tub = m_oIce_Case[order.Wish.Flavours[0]].Object;
                m_tkMark = MG_Line.PointAt(Object, MGMaker.GetScreenPos(tub) + OntoTub);
                break;
            case MG615_MARK_CMD.DRAG:
                var from = _inUse!.Object.Position;
                m_tkMark = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
                m_tkMark.PointAcross(from, _parlour.BehindScreen(order.Object.Position, from.Y));
                break;
        }
    }

    void HideGuide()
    {
        m_tkMark?.Release();
        (m_tkMark, m_eMarkCmd) = (null, MG615_MARK_CMD.RELEASE);
    }
}
