namespace Kelu.Game;

// Several games were to share one screen. No mode offers that, so all of this answers as it does for a single game.

/// <summary>Says which of the games that share the screen is being played.</summary>
public sealed class _MGMultiSystem : Component
{
    public static _MGMultiSystem? GetComp_MGMultiSystem() => null;

    public MGMULTI_NO_DEF GetMGMultiNo_Select() => MGMULTI_NO_DEF.NONE;
}

/// <summary>Says which of the games that share the screen an object belongs to.</summary>
public sealed class keluGameContorl_Multi : Component
{
    public static MGMULTI_NO_DEF GetMGMultiNo(SceneObject obj) => MGMULTI_NO_DEF.NONE;

    public MGMULTI_NO_DEF Get_MGMulti_No() => MGMULTI_NO_DEF.NONE;
}

/// <summary>The runner of games that share the screen.</summary>
public static class _GameMainCommon_Multi
{
    public static void SetGameMain_Obj(MGMULTI_NO_DEF no, Component game) { }
    public static void SetGameMain_GameStatusFlag(MGMULTI_NO_DEF no, int flags) { }
    public static void SetGameMain_LoadFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_InitSetFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_InitSetFunc_Fixed(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_StartSetFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_StartSetFunc_Fixed(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_JustStartFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_JustStartFunc_Fixed(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_GameMainFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_GameMainFunc_Fixed(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_ResultSetFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_ReleaseFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_EndWaitFunc(MGMULTI_NO_DEF no, Action<Component>? hook) { }
    public static void SetGameMain_EndWaitFunc_Fixed(MGMULTI_NO_DEF no, Action<Component>? hook) { }

    public static void PlusTimeEndNGTimingCnt(MGMULTI_NO_DEF no) { }
    public static void MinusTimeEndNGTimingCnt(MGMULTI_NO_DEF no) { }
    public static void SetTimeEndNGTimingCntOne(MGMULTI_NO_DEF no) { }
    public static void ClearTimeEndNGTimingCnt(MGMULTI_NO_DEF no) { }
    public static int GetTimeEndNGTimingCnt(MGMULTI_NO_DEF no) => 0;
    public static bool CheckTimeEndTiming(MGMULTI_NO_DEF no) => true;

    public static void GameEndInit(MGMULTI_NO_DEF no) { }
    public static void GameEndProc(MGMULTI_NO_DEF no) { }
    public static void GameResult(MGMULTI_NO_DEF no, MINIGAMESCORE score) { }
}
