namespace Kelu.Game;

// What the player owns, wears and is given.
// The names, order and types of the fields are the stored format: changing one breaks players' saves.
public static partial class qzSaveData
{
    /// <summary>The colours in use.</summary>
    public sealed class KELU_SAVE_USEITEM_INFO
    {
        public List<sbyte> m_usItemTool = [];
        public List<sbyte>? m_usItemTool_Key;
        public List<sbyte>? m_usItemKitchen;
        public byte m_ucItemTablet;
    }

    /// <summary>Kelu's costume.</summary>
    public sealed class KELU_SAVE_USEITEM_INFO_KELUISHOU
    {
        public byte m_ucKeluIshou_HeadType;
        public byte m_ucKeluIshou_HeadCol;
        public byte m_ucKeluIshou_BodyType;
        public byte m_ucKeluIshou_BodyCol;
        public byte m_ucKeluIshou_HairCol;
        public List<uint> m_uiKeluIshou_Acce_Array = []; // the accessory worn in each category
    }

    /// <summary>The open colours of items and costume parts: bytes count them, words hold one bit for each.</summary>
    public sealed class KELU_SECRET_ITEM_DATA
    {
        public List<byte> m_ucTool_OpneColorCnt = [];
        public List<byte>? m_ucToolKey_OpneColorCnt;
        public List<byte>? m_ucKitchen_OpneColorCnt;
        public List<byte>? m_ucKeluIshouHead_OpneColorCnt;
        public List<byte>? m_ucKeluIshouBody_OpneColorCnt;
        public List<byte>? m_ucKeluIshouHair_OpneColorCnt;
        public List<byte>? m_ucTablet_OpneColorCnt;
        public List<byte>? m_ucSeal_OpneColorCnt;
        public uint m_uiEvent_KeluIshou_OpneColorCnt;
        public uint m_uiEvent_KitchenTable_OpneColorCnt;
        public uint m_uiEvent_KitchenWall_OpneColorCnt;
        public uint m_uiEvent_KitchenClock_OpneColorCnt;
        public uint m_uiEvent_Tablet_OpneColorCnt;
        public uint m_uiEvent_Seal_OpneColorCnt;
        public List<uint>? m_uiKeluIshou02_List;
        public List<uint>? m_uiKeluAcceHeadData_List;
        public List<uint>? m_uiAcceData_Earring_List;
        public List<uint>? m_uiAcceData_Neck_List;
        public List<uint>? m_uiAcceData_Ring_List;
        public List<uint>? m_uiAcceData_Kamikazari_List; // hair ornaments
    }

    /// <summary>The ingredient items.</summary>
    public sealed class KELU_SAVE_FOODON_DATA
    {
        public List<ushort> m_usFoodonCount = []; // by type minus 1
    }

    /// <summary>The stamp card of the log-in bonus, with the time of its last stamp.</summary>
    public sealed class LOGINBONUS_SECRET_TBL
    {
        public int m_iStampCnt;
        public int m_iYear;
        public byte m_cMonth;
        public byte m_cDay;
        public byte m_cHour;
    }

    /// <summary>The counters of trial play and adverts.</summary>
    public sealed class KELU_SAVE_OTAMESHI
    {
        public byte m_ucMakeRecipe;
        public byte m_ucFB_Coin; // coins for sharing
        public byte m_ucAd_Coin; // today's advert coins
        public byte m_ucAdRecipe_Movie;
        public byte m_ucAdMovie_Look;
        public byte m_ucAdPopupCnt; // today's automatic advert pop-ups
        public byte m_ucCoinGet;
        public uint m_uiAdLookCnt;
        public byte m_ucAdCoinNo; // number of the next advert's reward
        public bool m_bAd_Off;
        public uint m_uiAdLookCnt_ItemStore;
        public byte m_ucAdLookStop_ItemStore; // no more item-store adverts today
    }

    /// <summary>The trial tickets, with the date of the last offer.</summary>
    public sealed class KELU_SAVE_OTAMESHI_TICKET
    {
        public byte m_ucGetTicket;
        public int m_iYear;
        public byte m_cMonth;
        public byte m_cDay;
        public byte m_ucGetItem_After; // the reward promised for after the advert
        public byte m_ucSys_LookCnt; // offer days in the current rotation
        public byte m_ucSys_GetTicket; // a ticket was offered in it
    }

    /// <summary>The date of the last weekend coin chance.</summary>
    public sealed class KELU_SAVE_GET_COIN_BONUS_CHANCE
    {
        public int m_iYear;
        public byte m_cMonth;
        public byte m_cDay;
    }

    /// <summary>The item store.</summary>
    public sealed class KELU_SAVE_ITEM_STORE_DATA
    {
        public int m_NotBuyGroupNo; // the group withheld from sale; 0 before the first visit
    }

    /// <summary>The donated thank-you coins.</summary>
    public sealed class KELU_SAVE_THANQ_COIN_DATA
    {
        public byte m_ucOpenFlg;
        public ulong m_ulSendCoinAll;
        public int m_ulSendCoinNow; // not yet sent to the server
    }

    /// <summary>The gift campaign of the item store.</summary>
    public sealed class KELU_SAVE_ITEM_GIFT
    {
        public byte m_PopFlg; // bit 0 opened, bit 1 entered
        public DATETIME_DATA m_StartCampaign = new();
        public List<_ENTRY_DATA> m_EntryData = [];

        /// <summary>An item that the player has asked for; free while its date is unset.</summary>
        public sealed class _ENTRY_DATA
        {
            public DATETIME_DATA date = new();
            public byte bTabNo; // two tab numbers, as tens and ones
            public byte bTanaNo; // shelf
            public byte bColNo;

            public void setData(int Rtab, int Utab, int tanaNo, int colNo) =>
                (bTabNo, bTanaNo, bColNo) = ((byte)(Rtab * 10 + Utab), (byte)tanaNo, (byte)colNo);

            public void getData(out int Rtab, out int Utab, out int tanaNo, out int colNo) =>
                (Rtab, Utab, tanaNo, colNo) = (bTabNo / 10, bTabNo % 10, bTanaNo, bColNo);
        }
    }
}
