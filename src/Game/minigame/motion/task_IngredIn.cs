/*
 * Lifts an object above its place and lets tweens bring it back down. The four short entries
 * differ only in the two flags they pass to EntryCom, which starts the fall at once; Land runs
 * when it ends, and unless the object only falls, a squash and SpringBack follow. The current
 * tween is held in _tween so that Release can stop it. m_bTerminate marks the end for isEnd and
 * for OnUpdate, which then removes a task made with bKill.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Drops an ingredient onto the place where it lies. Unless it only falls, it lands squashed and springs back.</summary>
public sealed class task_IngredIn : Component
{
    public const SE FALL_SE_DEF = SE.SE_KYOTSU_OTOSU_HANNYOU;
    public const SE SCALE_SE_DEF = SE.SE_HOTDOG_SAUSAGE_OCHIRU;
    public const float P_Y_MULTI_START_DEF = 40;
    public const float FallTime = 0.3f, StretchTime = 0.1f, OrgScaleTime = 0.4f;

    /// <summary>Stands for no sound, here and for <see cref="task_ToolIn"/>.</summary>
    public const SE Silent = (SE)10000;

    static readonly Vector3 Squash = new(1.5f, 0.5f, 1.5f);

    public bool m_bTerminate;

    bool m_bKill;
    bool m_bFallOnly;
    SE m_seScale;
    /// <summary>
    /// The object's scale at entry, which the squash multiplies and the spring returns to: a scale
    /// of 2 is squashed to (3, 1, 3).
    /// </summary>
    Vector3 m_Org;
    Action<task_IngredIn, SceneObject>? m_CallBack;
    [NotCopied] Tween? _tween;

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_IngredIn? Entry(
        SceneObject? targetObj, float startY = P_Y_MULTI_START_DEF, SE seFall = FALL_SE_DEF, SE seScale = SCALE_SE_DEF) =>
        EntryCom(targetObj, startY, seFall, seScale, bFall: false, bKill: false);

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_IngredIn? EntryKill(
        SceneObject? targetObj, float startY = P_Y_MULTI_START_DEF, SE seFall = FALL_SE_DEF, SE seScale = SCALE_SE_DEF) =>
        EntryCom(targetObj, startY, seFall, seScale, bFall: false, bKill: true);

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_IngredIn? EntryFall(
        SceneObject? targetObj, float startY = P_Y_MULTI_START_DEF, SE seFall = FALL_SE_DEF, SE seScale = SCALE_SE_DEF) =>
        EntryCom(targetObj, startY, seFall, seScale, bFall: true, bKill: false);

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_IngredIn? EntryFallKill(
        SceneObject? targetObj, float startY = P_Y_MULTI_START_DEF, SE seFall = FALL_SE_DEF, SE seScale = SCALE_SE_DEF) =>
        EntryCom(targetObj, startY, seFall, seScale, bFall: true, bKill: true);

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_IngredIn? EntryCom(SceneObject? targetObj, float startY, SE seFall, SE seScale, bool bFall, bool bKill)
    {
        if (!Given.Is(targetObj, "task_IngredIn.EntryCom() targetObj is null!")) return null;
        var task = targetObj.Add(new task_IngredIn { m_bFallOnly = bFall, m_bKill = bKill, m_seScale = seScale,
            m_Org = targetObj.LocalScale });
        // Must be read before the lift, since it is where the fall ends: from Y 5 with a startY of
        // 40, the object starts at 45 and is back at 5 after 0.3 seconds.
        float ground = targetObj.LocalPosition.Y;
        targetObj.LocalPosition += Vector3.UnitY * startY;
        targetObj.Active = true;
        task._tween = Tween.MoveToLocal(targetObj, new(Y: ground), FallTime, Ease.InQuint).Then(task.Land);
        if (seFall != Silent) SoundManager.playSE(seFall);
        return task;
    }

    /// <summary>Is called at the landing.</summary>
    public void SetCallback(Action<task_IngredIn, SceneObject>? fnc) => m_CallBack = fnc;

    public bool isEnd() => m_bTerminate;

    public void Release()
    {
        _tween?.Stop();
        Remove();
    }

    protected override void OnUpdate()
    {
        if (m_bTerminate && m_bKill) Release();
    }

    void Land()
    {
        // The end is marked, or the squash stored in _tween, before the callback runs, so the
        // callback sees the right isEnd() and can stop the squash through Release().
        if (m_bFallOnly) m_bTerminate = true;
        else _tween = Tween.ScaleTo(Object, m_Org * Squash, StretchTime, Ease.OutSine).Then(SpringBack);
        m_CallBack?.Invoke(this, Object);
        if (m_seScale != Silent) SoundManager.playSE(m_seScale);
    }

    /// <summary>
    /// Ends the motion about 0.8 seconds after the entry: 0.3 falling, 0.1 squashing and 0.4
    /// springing.
    /// </summary>
    void SpringBack() => _tween = Tween.ScaleTo(Object, m_Org, OrgScaleTime, Ease.OutElastic).Then(() => m_bTerminate = true);
}
