/*
 * Scales an object from nothing to its own size in half a second with an elastic ease. The tween's
 * end sets m_bTerminate; after EntryKill the next OnUpdate then removes the task, while after
 * Entry the caller polls isEnd and calls Release.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Pops a tool into view at the place where it lies.</summary>
public sealed class task_ToolIn : Component
{
    public const SE IN_SE_DEF = SE.SE_WD1_KYOTSU_BOFUN;

    const float Seconds = 0.5f;

    public bool m_bTerminate;

    bool m_bKill;
    [NotCopied] Tween? _tween;

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_ToolIn? Entry(SceneObject? targetObj, SE se = IN_SE_DEF) => EntryCom(targetObj, se, bKill: false);

    public static void EntryKill(SceneObject? targetObj, SE se = IN_SE_DEF) => EntryCom(targetObj, se, bKill: true);

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_ToolIn? EntryCom(SceneObject? targetObj, SE se, bool bKill)
    {
        if (!Given.Is(targetObj, "task_ToolIn.EntryCom() targetObj is null!")) return null;
        var task = targetObj.Add(new task_ToolIn { m_bKill = bKill });
        // Read before the scale is zeroed, since it is the goal of the tween. The object is made
        // active only after that, so it does not show at full size first.
        var own = targetObj.LocalScale;
        targetObj.LocalScale = Vector3.Zero;
        targetObj.Active = true;
        task._tween = Tween.ScaleTo(targetObj, own, Seconds, Ease.OutElastic).Then(() => task.m_bTerminate = true);
        if (se != task_IngredIn.Silent) SoundManager.playSE(se);
        return task;
    }

    public bool isEnd() => m_bTerminate;

    public void Release()
    {
        // Stopped before the component goes, so that the tween does not outlive its task.
        _tween?.Stop();
        Remove();
    }

    protected override void OnUpdate()
    {
        if (m_bTerminate && m_bKill) Release();
    }
}
