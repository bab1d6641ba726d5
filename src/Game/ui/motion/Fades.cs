namespace Kelu.Game;

/// <summary>The commonest use of <see cref="task_CellFade"/>, in short.</summary>
public static class Fades
{
    /// <summary>Takes an object once from nothing to its present alpha or size, or back; the tween then removes itself.</summary>
    public static SceneObject FadeOnce(this SceneObject target, eCELLFADE_TYPE type, eCELLFADE_MODE mode, float frames)
    {
        task_CellFade.EntryTask_Kill(target, type, mode, frames, 1, 1, 0, useBase: true, killObject: false);
        return target;
    }

    /// <summary>The object grows in, and then pulses a little for ever.</summary>
    public static SceneObject GrowAndPulse(this SceneObject target, float frames)
    {
        const float PulseLow = 0.9f;
        task_CellFade.EntryTask_Kill(
            target, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, frames, 1, 1, 0, useBase: true, killObject: false,
            (_, _) => task_CellFade.EntryTask(
                target, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, frames, -1, 1, PulseLow, useBase: true).SetTask_FrameRand());
        return target;
    }
}
