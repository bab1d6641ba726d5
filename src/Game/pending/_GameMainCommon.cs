namespace Kelu.Game;

/// <summary>What can be asked about the running mini-game.</summary>
public enum GAME_STATUS_CHECK_ { GAME_MOVE, GAME_END, TIME_MOVE, TIME_END, TIME_END_TIMING_NOT_CHECK, PRE_TIME_END_STOP }

/// <summary>The mini-game runner, answering as it does while no game runs.</summary>
public static class _GameMainCommon
{
    public static bool IsGameStatusCheck(GAME_STATUS_CHECK_ eCheck) => eCheck switch
    {
        GAME_STATUS_CHECK_.GAME_MOVE => keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN,
        GAME_STATUS_CHECK_.GAME_END => keluGameInfo.GET_MG_STATE() > MG_STATE_DEF.RUN,
        _ => false,
    };
}
