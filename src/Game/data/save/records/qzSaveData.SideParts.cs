namespace Kelu.Game;

// The three parts of the save that are stored beside the main one.
// The names, order and types of the fields are the stored format: changing one breaks players' saves.
public static partial class qzSaveData
{
    /// <summary>The restaurant.</summary>
    public sealed class KELU_SAVE_RESTAURANT
    {
        public int iExp;
        public List<byte> bFloor = []; // this and the next five: pieces owned, by design
        public List<byte> bWall = [];
        public List<byte> bTable = [];
        public List<byte> bChair = [];
        public List<byte> bFItm = [];
        public List<byte> bWItm = [];
        public List<short> sRStock = []; // dishes by recipe number, -99 never stocked
        public List<_PARTS_DATA> clsParts = [];
        public byte Stat; // a Menu_Restaurant.OPEN_STAT
        public int OpenYear; // 0 never opened
        public byte OpenMonth;
        public byte OpenDay;
        public byte OpenHour;
        public byte OpenMinute;
        public byte OpenSecond;
        public int TotalTime; // seconds open
        public int lostOrder; // experience from orders, not yet granted
        public int DayCustomer;
        public int HideStock; // in thirds of a dish
        public byte AutoTouch;
        public int BonusDay; // the date of the last daily bonus, as a day number

        /// <summary>A piece of furniture placed in the room.</summary>
        public sealed class _PARTS_DATA
        {
            public ushort usIno; // category * 100 + design
            public ushort usPos; // x + y * 20
            public byte bAttr; // rotation in the two lowest bits, attributes above
        }
    }

    /// <summary>The movie theater. Its three constants are part of the stored form.</summary>
    public sealed class KELU_SAVE_MOVIE
    {
        public byte m_PopFlg; // one bit for each list: visited
        public DATETIME_DATA m_WatchDate_Recipe = new();
        public DATETIME_DATA m_WatchDate_Kelu = new();
        public List<byte> m_listOpen_Recipe = []; // four states a byte, lowest bits first
        public List<byte> m_listOpen_Kelu = [];

        public const byte ONE_BIT = 2;
        public const byte ONE_FIL = 3;
        public const int ONE_NUM = 8 / ONE_BIT;

        public enum _TYPE { RECIPE, KELU }

        /// <summary>A movie is locked, announced, open but not yet watched, or watched.</summary>
        public enum _FLG { NONE, SOON, NEW, ON, _MAX }
    }

    /// <summary>The happy farm.</summary>
    public sealed class KELU_SAVE_HAPPY_FARM
    {
        public byte bPopFlg;
        public uint iBitOpen; // an OPEN_FLG in two bits for each mode
        public _FISHING clsFish = new();

        public enum _MODE { _FISHING, _ORCHARD, _AGRICULTUER, _DAIRY, MAX }
    }

    /// <summary>Fishing.</summary>
    public sealed class _FISHING
    {
        public int iExp;
        public uint iBitOpen; // a STATE in two bits for each area
        public List<byte> listOpen = []; // the fish book: an OPEN_FLG for each fish
        public List<ushort> listWeight = []; // record weights
        public KELU_SAVE_DATETIME_ALL m_clsDateTimeAll_Start = new(); // when the fishing day began
        public int TotalTime; // seconds used of it
        public List<byte> listToday = []; // today's catch: fish number plus 1, 0 free
        public List<int> listTotal = []; // today's weight by category

        /// <summary>An area is locked, opened but not yet visited, or visited.</summary>
        public enum STATE { NONE = 0, BUY = 1, ON = 3, MAX = 4 }
    }
}
