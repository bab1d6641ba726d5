/*
 * Numbers three difficulties upward from 1, between NONE and MAX.
 */
namespace Kelu.Game;

/// <summary>The difficulty.</summary>
public enum MG_RANK_DEF
{
    NONE,
    EASY,
    NORMAL,
    HARD,
    MAX,
}
