namespace Kelu.Game;

// How a game registers. MiniGame does all this for a game of the usual shape.
public sealed partial class _GameMainCommon
{
    public static readonly GAME_COMMON_TASK_TBL s_GameTbl = new();

    /// <summary>The main component of the current game. The runner waits until there is one.</summary>
    public static Component? s_GameMainObj;

    public static void SetGameMain_Obj(Component game) => s_GameMainObj = game;
    public static void SetGameMain_GameStatusFlag(int flags) => s_GameTbl.GameStatusFlag = flags;

    public static void SetGameMain_LoadFunc(Action<Component>? hook) => s_GameTbl.LoadFunc = hook;
    public static void SetGameMain_InitSetFunc(Action<Component>? hook) => s_GameTbl.InitSetFunc = hook;
    public static void SetGameMain_InitSetFunc_Fixed(Action<Component>? hook) => s_GameTbl.InitSetFunc_Fixed = hook;
    public static void SetGameMain_StartSetFunc(Action<Component>? hook) => s_GameTbl.StartSetFunc = hook;
    public static void SetGameMain_StartSetFunc_Fixed(Action<Component>? hook) => s_GameTbl.StartSetFunc_Fixed = hook;
    public static void SetGameMain_JustStartFunc(Action<Component>? hook) => s_GameTbl.JustStartFunc = hook;
    public static void SetGameMain_JustStartFunc_Fixed(Action<Component>? hook) => s_GameTbl.JustStartFunc_Fixed = hook;
    public static void SetGameMain_GameMainFunc(Action<Component>? hook) => s_GameTbl.GameMainFunc = hook;
    public static void SetGameMain_GameMainFunc_Fixed(Action<Component>? hook) => s_GameTbl.GameMainFunc_Fixed = hook;
    public static void SetGameMain_ResultSetFunc(Action<Component>? hook) => s_GameTbl.ResultSetFunc = hook;
    public static void SetGameMain_ReleaseFunc(Action<Component>? hook) => s_GameTbl.ReleaseFunc = hook;
    public static void SetGameMain_EndWaitFunc(Action<Component>? hook) => s_GameTbl.EndWaitFunc = hook;
    public static void SetGameMain_EndWaitFunc_Fixed(Action<Component>? hook) => s_GameTbl.EndWaitFunc_Fixed = hook;

    static void Call(Action<Component>? hook) => hook?.Invoke(s_GameMainObj!);
}
