namespace Kelu.Game;

/// <summary>The one-pass scale tweens with which the widgets come, go and pop.</summary>
internal static class Scaling
{
    /// <summary>A tween that its owner polls and stops.</summary>
    public static task_CellFade Start(
        SceneObject target, eCELLFADE_MODE mode, float frames, float high = 1, float low = 0, bool useBase = false) =>
        task_CellFade.EntryTask(target, eCELLFADE_TYPE.SCALE, mode, frames, 1, high, low, useBase: useBase);

    /// <summary>A tween that removes itself, and with <paramref name="destroy"/> its object.</summary>
    public static void Once(
        SceneObject target, eCELLFADE_MODE mode, float frames, float high = 1, float low = 0, bool useBase = false,
        bool destroy = false) =>
        task_CellFade.EntryTask_Kill(target, eCELLFADE_TYPE.SCALE, mode, frames, 1, high, low, useBase: useBase,
            killObject: destroy);

    public static void Stop(ref task_CellFade? tween)
    {
        if (tween != null)
        {
            // It would otherwise have one more say in this frame.
            tween.Enabled = false;
            tween.ReleaseTask();
        }
        tween = null;
    }
}
