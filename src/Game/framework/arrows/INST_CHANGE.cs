namespace Kelu.Game;

/// <summary>What an owner can tell a guide arrow.</summary>
public enum INST_CHANGE_COMMAND
{
    INST_IN,

    /// <summary>Appear after two seconds.</summary>
    INST_IN_WAIT,
    INST_OUT,

    /// <summary>Stay, but stop blinking.</summary>
    INST_STOP,

    /// <summary>Leave now and come back after two seconds.</summary>
    INST_OUT_IN_WAIT,

    /// <summary>Turn pale while the player performs the gesture.</summary>
    INST_OUT_HALF,
    INST_CHANGE_MAX,
}

/// <summary>
/// A guide arrow's display state. Of those that come in pairs, LINE is for blinking patterns, ANIM for the others.
/// </summary>
public enum INST_CHANGE_TYP
{
    INST_NONE,
    INST_LINE_IN,
    INST_LINE_IN_FORCE,
    INST_ANIM_IN,
    INST_LINE_OUT,
    INST_LINE_OUT_HALF,
    INST_LINE_STOP,
    INST_LINE_IN_WAIT,
    INST_ANIM_IN_WAIT,
    INST_LINE_STAY,
    INST_LINE_STAY_MULTI,
    INST_LINE_STAY_WAIT_MULTI,
    INST_ANIM_STAY,
    INST_NODISP,
    INST_LINE_MAX,
}
