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

    public static void SetBouns(eMG_BONUS_PIC_TYPE eType, eMG_BONUS_MODE eMode, Vector3 vec3Pos)
    {
    }
}

public enum eMG_BONUS_PIC_TYPE { _NORMAL, _OOSUGI, _HAYAI, _OSOI, _TUYOSUGI, _YOWASUGI, _MGNAME, _GET, _LOST, _HIT, _MAX }

public enum eMG_BONUS_MODE { _NORMAL, _SCALE_HALF_NO_VOICE, _MODEL_ANIM_ONLY, _MAX }
