using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The item store's gift campaign: the player asks for up to three items, and each is ready from the next midnight.
public static partial class keluSaveData
{
    const byte GiftsOpenedBit = 1;
    const byte GiftsEnteredBit = 2;
    const int AnyColour = -1;

    static KELU_SAVE_ITEM_GIFT? Gifts => Record?.m_strItemGift;
    static TimeSpan OneDay => TimeSpan.FromDays(1);

    public static void SET_SAVE_ITEM_GIFT_OPEN() => Gifts?.m_PopFlg = GiftsOpenedBit;
    public static void CLR_SAVE_ITEM_GIFT_OPEN() => Gifts?.m_PopFlg = 0;
    public static bool IS_SAVE_ITEM_GIFT_OPEN() => (Gifts?.m_PopFlg & GiftsOpenedBit) > 0;

    public static void SET_SAVE_ITEM_GIFT_ENTRY() => Gifts?.m_PopFlg |= GiftsEnteredBit;
    public static void CLR_SAVE_ITEM_GIFT_ENTRY() => Gifts?.m_PopFlg &= byte.MaxValue ^ GiftsEnteredBit;
    public static bool IS_SAVE_ITEM_GIFT_ENTRY() => (Gifts?.m_PopFlg & GiftsEnteredBit) > 0;

    public static void SET_SAVE_ITEM_GIFT_CAMPAIGN_START() => Gifts?.m_StartCampaign = ChgDateTime(Now);
    public static void CLR_SAVE_ITEM_GIFT_CAMPAIGN_START() => Gifts?.m_StartCampaign.Clear();

    /// <summary>True until the campaign has ended, also before it has started.</summary>
    public static bool IS_SAVE_ITEM_GIFT_CAMPAIGN_NOW() =>
        Gifts?.m_StartCampaign.m_iYear < 1 || GET_SAVE_ITEM_GIFT_CAMPAIGN_DAYS() > TimeSpan.Zero;

    /// <summary>The time left of the campaign, whose days are counted from the midnight after its start.</summary>
    public static TimeSpan GET_SAVE_ITEM_GIFT_CAMPAIGN_DAYS()
    {
        var left = ChgDateTime(Gifts?.m_StartCampaign) - Now + TimeSpan.FromDays(SAVE_ITEM_GIFT_CAMPAIGN_DAYS + 1);
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>Takes the first free entry and gives its index; -1 when all are taken.</summary>
    public static int SET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(int Rtab, int Utab, int tanaNo, int colNo)
    {
        var id = Gifts?.m_EntryData.FindIndex(static entry => entry.date.m_iYear < 1) ?? -1;
        GiftEntry(id)?.date = ChgDateTime(Now);
        GiftEntry(id)?.setData(Rtab, Utab, tanaNo, colNo);
        return id;
    }

    public static void GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(int id, out int Rtab, out int Utab, out int tanaNo, out int colNo)
    {
        Rtab = Utab = tanaNo = colNo = 0;
        GiftEntry(id)?.getData(out Rtab, out Utab, out tanaNo, out colNo);
    }

    /// <summary>Removes an entry; the later ones move down.</summary>
    public static void CLR_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(int id)
    {
        if (Gifts?.m_EntryData is not { } entries || !entries.HasIndex(id))
            return;
        entries.RemoveAt(id);
        entries.Add(new());
    }

    /// <summary>
    /// The time since the midnight before an entry was made. One from the future (the clock went back) is removed.
    /// </summary>
    public static TimeSpan GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_KEIKA(int id)
    {
        while (GiftEntry(id) is { date.m_iYear: > 0 } entry)
        {
            var elapsed = Now - ChgDateTime(entry.date);
            if (elapsed >= TimeSpan.Zero)
                return elapsed;
            CLR_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(id);
        }

        return TimeSpan.Zero;
    }

    /// <summary>The time until an entry's gift is ready.</summary>
    public static TimeSpan GET_SAVE_ITEM_GIFT_CAMPAIGN_AFTER_ENTRY(int id)
    {
        var elapsed = GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_KEIKA(id);
        return elapsed > TimeSpan.Zero && elapsed < OneDay ? OneDay - elapsed : TimeSpan.Zero;
    }

    /// <summary>The number of gifts that are ready.</summary>
    public static int CHECK_SAVE_ITEM_GIFT_CAMPAIGN()
    {
        var ready = 0;
        for (var id = 0; id < SAVE_ITEM_GIFT_ENTRY_MAX; id++)
        {
            if (GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_KEIKA(id) >= OneDay)
                ready++;
        }

        return ready;
    }

    /// <summary>The index of the entry for an item, or -1. The colour -1 matches any.</summary>
    public static int GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_ID(int in_Rtab, int in_Utab, int in_tanaNo, int in_colNo)
    {
        for (var id = 0; GiftEntry(id) is { } entry; id++)
        {
            entry.getData(out var rightTab, out var upperTab, out var shelf, out var colour);
            var isItem = rightTab == in_Rtab && upperTab == in_Utab && shelf == in_tanaNo;
            if (entry.date.m_iYear > 0 && isItem && (in_colNo == AnyColour || colour == in_colNo))
                return id;
        }

        return -1;
    }

    static KELU_SAVE_ITEM_GIFT._ENTRY_DATA? GiftEntry(int id) => Gifts?.m_EntryData.EntryAt(id);
}
