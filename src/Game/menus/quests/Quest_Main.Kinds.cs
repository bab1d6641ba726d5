namespace Kelu.Game;

public partial class Quest_Main
{
    /// <summary>What a sub-quest asks the player to do.</summary>
    public enum eQUEST_CATEGORY
    {
        NONE,
        RECIPE,
        BROMGOCHI, // have Brom taste the dish
        COMBI,
        RESULT, // reach a rank
        SEAL, // put seals in the diary
        GOCHISOU, // serve a tasting
        MAX,
    }

    /// <summary>Why a window opens: to offer a quest, to show the current one, to tick off what was done.</summary>
    public enum eQUEST_APP_PATTERN { _UPDATE, _BROWSE, _CLEAR, _MAX }

    /// <summary>How a line stands. WAIT: offered. END: the next quest needs more packs. NONE: it is the other's turn.</summary>
    public enum eQUEST_STATUS { NONE, WAIT, PLAY, CLEAR, END, ENDALL, _END }

    /// <summary>How both lines stand together.</summary>
    public enum eQUEST_STATUS_END { _NONE, PLAY, CLEAR, END, ENDALL, _END }

    /// <summary>A kind of quest reward.</summary>
    public enum eQUEST_ITEM_TYPE { NONE, RECIPE, TOOL, SEAL, MAX }

    /// <summary>What a main quest pays.</summary>
    public enum eQUEST_PRESENT { TOOL, RECIPE, MAX }
}

public partial class Quest_Main_Ex
{
    /// <summary>The main quests to clear before an extra quest gets its turn.</summary>
    public const int QUESTEX_START_MAX = 1;

    /// <summary>What an extra quest pays.</summary>
    public enum eQUEST_PRESENT { SEAL, MAX }
}
