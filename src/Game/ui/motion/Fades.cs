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
}
