namespace Kelu.Game;

/// <summary>
/// The hand-shake between step select, the mini-game runner, the game system and the result screen: each writes a value
/// when its share is done and the next one polls for it.
/// </summary>
public enum MG_STATE_DEF
{
    NONE,
    MG_SELECT_END, // step select has finished
    START, // the count-down runs
    RUN, // the player plays
    END,
    REP_BEF, // the end board has closed
    REPORT, // the result scene is requested
    FINISH, // the result screen has finished
    CURTAIN_CLOSE,
    MAX,
}

/// <summary>What the player chose on the result screen of a mini-game.</summary>
public enum MG_STATE_END_DEF
{
    NONE,
    RETRY,
    RETURN, // leave the dojo run
    MAX,
}

/// <summary>How the food came out; picks Kelu's reaction on the result screen.</summary>
public enum MINIGAME_ENDCOND_DEF
{
    GOOD,
    BAD,
    KOGE, // burnt
    MAX,
}
