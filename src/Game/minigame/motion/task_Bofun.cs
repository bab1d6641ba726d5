using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>
/// The springy pop: swells a target to one scale and shrinks it to another, so many times, then lets it settle.
/// </summary>
public sealed class task_Bofun : Component
{
    const Ease m_eEaseFirst = Ease.InOutSine, m_eEaseLast = Ease.InOutSine, m_eEaseOrg = Ease.InSine;
    const float LeastDuration = 0.1f;

    /// <summary>Only kept: the callers play their pops themselves.</summary>
    public SE m_eSe;
    public bool m_bTerminate;

    SceneObject m_pTarget = null!;
    Vector3 m_vFirst;
    Vector3 m_vLast;
    Vector3 m_vOrg;
    float m_fDuration;
    int m_iCnt;
    bool m_bKill;
    [NotCopied] Tween? _tween;

    /// <param name="inObj">The object that holds the task.</param>
    /// <param name="duration">The seconds of the swell, and of the shrink.</param>
    /// <param name="cnt">How often; without end if negative.</param>
    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_Bofun? Entry(
        SceneObject? inObj, SceneObject? targetObj, Vector3 first, Vector3 last, float duration, SE se, int cnt, bool bKill)
    {
        if (!Given.Is(inObj, "task_Bofun.Entry() inObj is null!")) return null!;
        if (!Given.Is(targetObj, "task_Bofun.Entry() targetObj is null!")) return null;
        if (duration <= 0) qzDebug.Warning("task_Bofun.Entry() Duration is [ - ]!");
        return inObj.Add(new task_Bofun
        {
            m_pTarget = targetObj,
            m_vFirst = first,
            m_vLast = last,
            m_vOrg = targetObj.LocalScale,
            m_fDuration = duration > 0 ? duration : LeastDuration,
            m_eSe = se,
            m_iCnt = cnt,
            m_bKill = bKill,
        });
    }

    /// <summary>The two scales are factors of the target's own.</summary>
    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_Bofun? Entry_Relative(
        SceneObject? inObj, SceneObject? targetObj, Vector3 first, Vector3 last, float duration, SE se, int cnt, bool bKill)
    {
        var own = targetObj?.LocalScale ?? Vector3.One;
        return Entry(inObj, targetObj, first * own, last * own, duration, se, cnt, bKill);
    }

    [return: NotNullIfNotNull(nameof(targetObj))]
    public static task_Bofun? Entry_RelativeFrame(
        SceneObject? inObj, SceneObject? targetObj, Vector3 first, Vector3 last, float frm, SE se, int cnt, bool bKill) =>
        Entry_Relative(inObj, targetObj, first, last, frm / qzSysDef._FPS_UPDATE, se, cnt, bKill);

    public bool isEnd() => m_bTerminate;

    /// <param name="flg">Whether the target gets its own scale back.</param>
    public void Release(bool flg = false)
    {
        _tween?.Stop();
        if (flg) m_pTarget.LocalScale = m_vOrg;
        Enabled = false;
        Remove();
    }

    protected override void OnStarted() => Swell();

    protected override void OnUpdate()
    {
        if (m_bTerminate && m_bKill) Remove();
    }

    protected override void OnDestroyed() => _tween?.Stop();

    void Swell() => _tween = Tween.ScaleTo(m_pTarget, m_vFirst, m_fDuration, m_eEaseFirst).Then(Shrink);

    void Shrink() => _tween = Tween.ScaleTo(m_pTarget, m_vLast, m_fDuration, m_eEaseLast).Then(EndCycle);

    void EndCycle()
    {
        if (m_iCnt > 0) m_iCnt--;
        if (m_iCnt != 0) Swell();
        else _tween = Tween.ScaleTo(m_pTarget, m_vOrg, m_fDuration / 2, m_eEaseOrg).Then(() => m_bTerminate = true);
    }
}
