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
