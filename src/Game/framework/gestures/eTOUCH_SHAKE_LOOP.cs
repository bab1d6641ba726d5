namespace Kelu.Game;

/// <summary>The axis of a shake: left and right, up and down, or one that the game sets.</summary>
public enum eTOUCH_SHAKE_LOOP_MODE
{
    NONE,
    LR,
    UD,
    ROT,
    MAX,
}

/// <summary>What a step of a shake brought; from LONG_SLOW to OVER, the class of a completed swing.</summary>
public enum eTOUCH_SHAKE_LOOP_RESULT
{
    NONE,
    JUSTSTART,
    JUSTRELEASE,
    MOVE,
    LONG_SLOW,
    LONG_NORMAL,
    LONG_FAST,
    SHORT_SLOW,
    SHORT_NORMAL,
    SHORT_FAST,
    OVER,
    MAX,
}

/// <summary>The way of a movement: UP along the axis, DOWN against it.</summary>
public enum eTOUCH_SHAKE_LOOP_VEC
{
    NONE,
    UP,
    DOWN,
    MAX,
}
