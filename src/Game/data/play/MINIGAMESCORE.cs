namespace Kelu.Game;

/// <summary>The grade of one step, shown as three, two, one or no stars.</summary>
public enum MINIGAMESCORE
{
    GOOD,
    NORMAL,
    BAD,
    BAD_ZERO,
    MAX,
}
