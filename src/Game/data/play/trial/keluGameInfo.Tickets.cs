namespace Kelu.Game;

// Trial tickets. On three days a week an advert promises a reward for the next day; one in three of those is a ticket.
public static partial class keluGameInfo
{
    const int EarlyTicketPercent = 50;

    static qzSaveData.KELU_SAVE_OTAMESHI_TICKET? Tickets => Save?.m_strOtameshiTicket;

    public static int GetTicketMax() =>
        _MenuSystem.CHK_MM_MODE_OTAMESHI_TICKET_PRESENT() ? OTAMESHI_TICKET_MAX_PRESENT : OTAMESHI_TICKET_MAX;

    public static int GetSave_OtameshiTicketCnt() => Tickets?.m_ucGetTicket ?? 0;
    public static void SetSave_OtameshiTicketCnt(int iCnt) => Tickets?.m_ucGetTicket = byte.CreateSaturating(iCnt);
    public static void SubSave_OtameshiTicketCnt() => SetSave_OtameshiTicketCnt(GetSave_OtameshiTicketCnt() - 1);

    public static void AddSave_OtameshiTicketCnt(int iCnt = 1)
    {
        if (iCnt > 0)
            SetSave_OtameshiTicketCnt((int)Math.Min((long)GetSave_OtameshiTicketCnt() + iCnt, GetTicketMax()));
    }

    /// <summary>Decides today's offer and uses up the day; false if there is none today.</summary>
    public static bool IsOtameshiTicket_Start(eAdType eEntry_AdType, out KELU_TICKET_ITEM out_eTicketItem)
    {
        out_eTicketItem = KELU_TICKET_ITEM.NONE;
        if (Tickets is not { } tickets)
            return true;
        if (!keluJSON.IsADS_Disp_Ticket() || tickets.m_ucGetTicket > 0 || GameSecret.Is_PackOpen_Def())
            return false;

        out_eTicketItem = MakeOffer(tickets, _MenuSystem.GET_SERVER_DATETIME(), eEntry_AdType);
        return out_eTicketItem != KELU_TICKET_ITEM.NONE;
    }

    public static void SetSave_OtameshiTicket_Start(KELU_TICKET_ITEM eTicketItem) =>
        Tickets?.m_ucGetItem_After = (byte)eTicketItem;

    public static KELU_TICKET_ITEM GetOtameshiTicket() => (KELU_TICKET_ITEM)(Tickets?.m_ucGetItem_After ?? 0);

    /// <summary>The promised reward, from the day after the offer on.</summary>
    public static KELU_TICKET_ITEM GetOtameshiTicket_AfterItem() =>
        Tickets is { } tickets && (tickets.m_iYear < 1 || IsAfterLastOffer(tickets, _MenuSystem.GET_SERVER_DATETIME()))
            ? GetOtameshiTicket()
            : KELU_TICKET_ITEM.NONE;

    /// <summary>Forgets the promise once it has been kept.</summary>
    public static void SetSave_OtameshiTicket() => SetSave_OtameshiTicket_Start(KELU_TICKET_ITEM.NONE);

    /// <summary>The text that names the next offer day; empty without a server time.</summary>
    public static string GetOtameshiTicket_NextWeek()
    {
        var today = _MenuSystem.GET_SERVER_DATETIME();
        if (qzSystem.IsDateTimeInit(today))
            return "";

        return keluTextTable.Get(today.DayOfWeek switch
        {
            DayOfWeek.Monday or DayOfWeek.Tuesday => eKELU_TEXT.AD_TICKET_NEXT_WED,
            DayOfWeek.Wednesday or DayOfWeek.Thursday => eKELU_TEXT.AD_TICKET_NEXT_FRI,
            _ => eKELU_TEXT.AD_TICKET_NEXT_MON,
        }) ?? "";
    }

    // Recipes cooked with a present ticket leave no mark.
    public static bool IsSave_TicketPresent_RecipeClear(RECIPE_NO_DEF eRecipeNo) => false;

    public static void SetSave_TicketPresent_RecipeClear(RECIPE_NO_DEF eRecipeNo)
    {
    }

    internal static KELU_TICKET_ITEM MakeOffer(qzSaveData.KELU_SAVE_OTAMESHI_TICKET tickets, DateTime today, eAdType advert)
    {
        bool offerDay = today.DayOfWeek is DayOfWeek.Monday or DayOfWeek.Wednesday or DayOfWeek.Friday;
        if (!offerDay || !IsAfterLastOffer(tickets, today))
            return KELU_TICKET_ITEM.NONE;

        bool ticket = AdvanceRotation(tickets);
        (tickets.m_iYear, tickets.m_cMonth, tickets.m_cDay) = (today.Year, (byte)today.Month, (byte)today.Day);
        if (ticket)
            return KELU_TICKET_ITEM.TICKET;
        return advert == eAdType.PICTURE ? KELU_TICKET_ITEM.COIN_PICTURE : KELU_TICKET_ITEM.COIN_MOVIE;
    }

    /// <summary>Whether the last offer was on another day. One that lies ahead is past: a clock was wrong then.</summary>
    static bool IsAfterLastOffer(qzSaveData.KELU_SAVE_OTAMESHI_TICKET tickets, DateTime today) =>
        !qzSystem.IsDateTimeInit(today)
        && (today.Year, today.Month, today.Day) != (tickets.m_iYear, tickets.m_cMonth, tickets.m_cDay);

    /// <summary>
    /// Counts an offer day and tells whether it is the ticket's: the first ever, a lucky one or the last chance.
    /// </summary>
    static bool AdvanceRotation(qzSaveData.KELU_SAVE_OTAMESHI_TICKET tickets)
    {
        int day = tickets.m_ucSys_LookCnt + 1;
        bool lastDay = day >= OTAMESHI_TICKET_LIMIT;
        bool given = tickets.m_ucSys_GetTicket != 0;
        bool firstEver = tickets.m_iYear < 1;
        bool ticket = firstEver || (!given && (lastDay || qzRand.IsGetRandPer(EarlyTicketPercent)));

        tickets.m_ucSys_LookCnt = (byte)(lastDay ? 0 : day);
        tickets.m_ucSys_GetTicket = Convert.ToByte(firstEver || (!lastDay && (given || ticket)));
        return ticket;
    }
}
