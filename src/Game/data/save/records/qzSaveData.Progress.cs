namespace Kelu.Game;

// What the player has cooked, scored and solved. Packed lists are read with qzDataBitCtl.
// The names, order and types of the fields are the stored format: changing one breaks players' saves.
public static partial class qzSaveData
{
    /// <summary>The recipes, by recipe number.</summary>
    public sealed class RECIPE_SECRET_TBL
    {
        public List<byte> m_ucOpen_Array = []; // 0 closed, else the order in which it was opened
        public List<byte> m_ucResult_Array = []; // signed: best score, -1 never cooked, -2 found and not yet cooked
        public List<byte> m_ucBromResult_Array = []; // 2 bits each: Brom's verdict minus 1
        public List<byte> m_ucPack_LBR_Array = []; // log-in bonus recipes in the order stamped, 0 a free slot
    }

    /// <summary>The recipes that are open for trial play.</summary>
    public sealed class RECIPE_OTAMESHI_TBL
    {
        public List<byte> m_ucOpen_Array = []; // one byte each
    }

    /// <summary>The recipes cleared with ingredient items.</summary>
    public sealed class RECIPE_FOODN_OTAMESHI_TBL
    {
        public List<byte> m_ucOpen_Array = []; // one bit each
    }

    /// <summary>The combinations of a main and a side dish, by slot.</summary>
    public sealed class COMBI_SECRET_TBL
    {
        public List<byte> m_ucResult_Array = []; // signed: best score, -1 never cooked
        public List<byte> m_ucBromResult_Array = []; // 2 bits each: Brom's verdict minus 1
    }

    /// <summary>One bit for each recipe and combination cleared on a difficulty.</summary>
    public sealed class KELU_SAVE_DIFFICULTY
    {
        public List<byte> m_ucClearNormal_Recipe_Array = [];
        public List<byte> m_ucClearNormal_Combie_Array = [];
        public List<byte> m_ucClearHard_Recipe_Array = [];
        public List<byte> m_ucClearHard_Combie_Array = [];
    }

    /// <summary>The best results of one challenge.</summary>
    public sealed class CHALLENGE_SECRET_TBL
    {
        public int m_iScore; // -1 while locked
        public int m_iWeeklyScore;
        public int m_iMaxRankNo;
    }

    /// <summary>The player's state in the weekly ranking.</summary>
    public sealed class KELU_SAVE_CHALLENGE_RANKING_DATA
    {
        public string? m_strDataID; // id on the ranking server
        public int m_iWeekNo;
        public List<byte> m_ucSendMGTblFlagList = []; // by challenge row: the score is still to be sent
        public List<int> m_iMedalNumList = [];
        public byte m_ucFirstExpFlag; // the explanation was shown
        public List<byte> m_ucResetFlagList = []; // by challenge row: a reset is offered
        public int m_iNowRankingMGTblNo = -1; // row of the ranking last taken part in
        public int m_iBonusRank; // the rank for which the player may still choose a bonus card, 0 none
    }

    /// <summary>The counters behind the achievements, and the coins.</summary>
    public sealed class PLAY_SECRET_TBL
    {
        public ushort m_usRecipeType; // kinds of recipe cooked
        public ushort m_usRecipeGold;
        public ushort m_usRecipeMake; // dishes cooked
        public ushort m_usCombiType;
        public ushort m_usBromGochisou; // feasts that Brom tasted
        public ushort m_usBromResultCnt; // running sum of his verdicts, below 3
        public uint m_uiKeluCoin;
        public byte m_ucGetCoinFlg; // the player has held a coin
    }

    /// <summary>
    /// The extra quests, which take turns with the main ones. Declared before its base: keys are stored in the order of
    /// declaration, and its own come first.
    /// </summary>
    public sealed class KELU_SAVE_QUEST_EX_INFO : KELU_SAVE_QUEST_INFO
    {
        public bool m_bQuestOn;
        public sbyte m_sbQuestCnt;
    }

    /// <summary>The main quests; the arrays have one entry for each slot of a quest.</summary>
    public class KELU_SAVE_QUEST_INFO
    {
        public sbyte m_sbIsOrder;
        public sbyte m_sbNow; // -1 none
        public sbyte[]? m_sbQuestClearCnt;
        public short[]? m_sSelectRecipeMain; // -1 none
        public short[]? m_sSelectRecipeSub;
    }

    /// <summary>A quest's present that is held until the next day.</summary>
    public sealed class KELU_SAVE_QUEST_AFTER
    {
        public bool m_bQuest_Present_After; // presents wait for the next day
        public int m_iGet_Recipe;
        public int m_iGet_Tool; // plus 1, 0 none
        public int m_iGet_ToolCol;
        public int m_iGet_Seal; // plus 1, 0 none
    }

    /// <summary>The picture puzzle.</summary>
    public sealed class KELU_SAVE_EAWASE
    {
        public List<byte> m_listClearData_Pic = [];
        public List<KELU_SAVE_EAWASE_PIECE_DATA> m_listPieceData = [];
        public byte m_PopFlg; // the first-visit pop-up was closed
    }

    /// <summary>The uncovered pieces and the best times of one picture.</summary>
    public sealed class KELU_SAVE_EAWASE_PIECE_DATA
    {
        public List<byte> m_listPieceClear = [];
        public List<KELU_SAVE_EAWASE_TIME_DATA> m_listTimeData = [];
    }

    /// <summary>A best time; all 0 means none.</summary>
    public sealed class KELU_SAVE_EAWASE_TIME_DATA
    {
        public byte m_ucHour;
        public byte m_ucMinute;
        public byte m_ucSecond;
    }

    /// <summary>The dojo, by recipe number.</summary>
    public sealed class KELU_SAVE_DOUJYOU_DATA
    {
        public List<byte> m_ucClearBit = [];
        public List<byte> m_ucClearCnt = []; // 3 bits each
        public byte m_ucPopupOpen;
    }

    /// <summary>The skill test.</summary>
    public sealed class KELU_SAVE_UDEDAMESHI_REBORN
    {
        public byte m_PopFlg; // one bit for each of its two pop-ups
        public int m_iExp;
    }
}
