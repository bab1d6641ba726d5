namespace Kelu.Game;

/// <summary>
/// What a command asks for at the stove: one of three flames, to stir, to put something in. The last ends the cooking.
/// </summary>
public enum eKELU_CMD_ICON
{
    eKELU_CMD_ICON_FIRE_MIN, eKELU_CMD_ICON_FIRE_NORMAL, eKELU_CMD_ICON_FIRE_MAX, eKELU_CMD_ICON_STIR, eKELU_CMD_ICON_ENTER,
    eKELU_CMD_ICON_END, eKELU_CMD_ICON_MAX,
}

/// <summary>The states of a command bar.</summary>
public enum CMD_METER_STAT
{
    CMD_METER_STAT_EXECUTE, CMD_METER_STAT_WAIT_FADE, CMD_METER_STAT_WAIT_ALL_FADE, CMD_METER_STAT_ALL_FADE, CMD_METER_STAT_MAX,
}

/// <summary>
/// The states of a command on its way. EXECUTE is the time that the player has for it, THROUGH slides off when done.
/// </summary>
public enum CMD_ICON_STAT
{
    CMD_ICON_STAT_WAIT, CMD_ICON_STAT_MOVE, CMD_ICON_STAT_WAIT_EXECUTE, CMD_ICON_STAT_EXECUTE, CMD_ICON_STAT_STOP,
    CMD_ICON_STAT_FADE, CMD_ICON_STAT_MISS, CMD_ICON_STAT_THROUGH, CMD_ICON_STAT_END,
}
