namespace Kelu.Game;

/// <summary>
/// The hooks by which the runner drives a game. Each is optional and gets the game's main component; a _Fixed twin is called
/// on the fixed steps that follow a frame in which its hook was due.
/// </summary>
public sealed class GAME_COMMON_TASK_TBL
{
    public const int F_GAME_STATUS_NONE = 0;

    /// <summary>The clock stays hidden, and so never counts.</summary>
    public const int F_GAME_STATUS_NO_TIMER = 1;

    /// <summary>Once, as soon as the game has registered.</summary>
    public Action<Component>? LoadFunc;

    /// <summary>Once, in the frame after loading.</summary>
    public Action<Component>? InitSetFunc, InitSetFunc_Fixed;

    /// <summary>Once, when camera and items have arrived from step select.</summary>
    public Action<Component>? StartSetFunc, StartSetFunc_Fixed;

    /// <summary>Never called: a game runs its intro as its first main hook.</summary>
    public Action<Component>? PreGameMainFunc, PreGameMainFunc_Fixed;

    /// <summary>Once, when the count-down has ended.</summary>
    public Action<Component>? JustStartFunc, JustStartFunc_Fixed;

    /// <summary>Every frame from the opening of the curtain to the end of play. It may be replaced at any time.</summary>
    public Action<Component>? GameMainFunc, GameMainFunc_Fixed;

    /// <summary>Once, at the end of play, to report the grade.</summary>
    public Action<Component>? ResultSetFunc;

    /// <summary>Once, when the scene ends.</summary>
    public Action<Component>? ReleaseFunc;

    /// <summary>Every frame after the end of play.</summary>
    public Action<Component>? EndWaitFunc, EndWaitFunc_Fixed;

    public int GameStatusFlag;

    internal void Clear()
    {
        LoadFunc = InitSetFunc = StartSetFunc = PreGameMainFunc = JustStartFunc = GameMainFunc = null;
        ResultSetFunc = ReleaseFunc = EndWaitFunc = null;
        InitSetFunc_Fixed = StartSetFunc_Fixed = PreGameMainFunc_Fixed = JustStartFunc_Fixed = null;
        GameMainFunc_Fixed = EndWaitFunc_Fixed = null;
        GameStatusFlag = F_GAME_STATUS_NONE;
    }
}
