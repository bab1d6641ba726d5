/*
 * Skips the fade and goes straight to its end, calling the callback before EntryTask_Kill returns.
 */
namespace Kelu.Game;

public enum eCELLFADE_TYPE { NONE, COLOR, ALPHA, SCALE, SCALE_X, SCALE_Y, POS, MAX }

public enum eCELLFADE_MODE { NONE, IN, OUT }

public sealed class task_CellFade : Component
{
    /// <summary>
    /// The callback gets a fresh task_CellFade and the caller's own scrCallBack; the other
    /// arguments have no effect.
    /// </summary>
    public static void EntryTask_Kill(
        SceneObject obj, eCELLFADE_TYPE eType, eCELLFADE_MODE eMode, float fFrame, int iLoopNo, float fIn, float fOut, bool bUseBase,
        bool bKillObj, Action<task_CellFade, Component?>? funcCallBack = null, Component? scrCallBack = null) =>
        funcCallBack?.Invoke(new(), scrCallBack);
}
