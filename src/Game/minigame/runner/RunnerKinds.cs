namespace Kelu.Game;

/// <summary>What can be asked about the running mini-game, with <see cref="_GameMainCommon.IsGameStatusCheck"/>.</summary>
public enum GAME_STATUS_CHECK_
{
    /// <summary>Play is under way: the count-down is over and there is no grade yet.</summary>
    GAME_MOVE,
    GAME_END,
    TIME_MOVE,

    /// <summary>The time is up and the game doesn't hold that back.</summary>
    TIME_END,

    /// <summary>The time is up, held back or not.</summary>
    TIME_END_TIMING_NOT_CHECK,

    /// <summary>The offer of more time is open.</summary>
    PRE_TIME_END_STOP,
}

/// <summary>The runner's state.</summary>
public enum GAME_STATE_
{
    INIT_WAIT, IDLE, START_SET, FADE_OUT_WAIT, PRE_COUNT, COUNT_START_WAIT, COUNT, PLAY, PRE_TIME_END_STOP, SECOND_COUNT,
    END_WAIT, EXIT,
}

/// <summary>Which of a game's hooks is called every frame.</summary>
public enum GAME_MAIN_FUNC_STATE_ { NONE, MAIN, END_WAIT }
