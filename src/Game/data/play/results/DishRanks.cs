namespace Kelu.Game;

/// <summary>The rank of a dish.</summary>
public enum RECIPE_RANK_DEF
{
    PERFECT,
    GOOD,
    NORMAL,
    BAD,
    NOPLAY, // not cooked yet
    NEW, // not cooked yet, and marked as new
    MAX,
}

/// <summary>Which score a rank is taken from, and how finely.</summary>
public enum GRRANK_MODE_DEF
{
    RMENU, // the saved best, for the recipe book
    MODE_R4, // the play just finished, in four ranks
    MODE_R3, // the same in three ranks
    MODE_R2, // the same in two ranks
}

/// <summary>Brom's verdict on a dish. BAD_ZERO is the worst and also stands for no verdict yet.</summary>
public enum RESULT_BROM
{
    NONE,
    BAD,
    NORMAL,
    GOOD,
    BAD_ZERO,
    MAX,
}

/// <summary>Brom's verdicts ordered best first, so that they can be compared and stepped.</summary>
public enum RESULT_BROM_EX
{
    NONE,
    GOOD,
    NORMAL,
    BAD,
    BAD_ZERO,
    MAX,
}
