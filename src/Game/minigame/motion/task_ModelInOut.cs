/*
 * A chain of tweens drives the scale: Grow swells the copy, and OnGrown counts down and either
 * returns it to its set scale to grow again or leaves the final shrink to OnUpdate. OnShrunk then
 * marks the end, and the next update destroys the copy if it came from Entry_Kill. Otherwise it
 * stays at zero scale until the caller uses Release.
 */
namespace Kelu.Game;

/// <summary>A copy of a sign that grows from nothing, pulses a few times and shrinks away.</summary>
public sealed class task_ModelInOut : Component
{
    public const float FRAME_DEFAULT = 0.3f;
    public const int CNT_DEFAULT = 5;

    const float Swell = 1.4f;
    const float ShrinkSeconds = 0.2f;

    bool m_bKill;
    Vector3 m_vScale;
    float m_Frm;
    int m_Cnt;
    Step m_Stat;

    enum Step { Pulsing = 0, StartShrinking = 10, Shrinking = 20, Shrunk = 90, Done = 100 }

    /// <summary>Each way of a pulse takes <paramref name="frm"/> seconds.</summary>
    public static task_ModelInOut? Entry(SceneObject? targetObj, Vector3 pos, Vector3 scl, float frm, int cnt)
    {
        if (targetObj == null)
        {
            qzDebug.Warning("task_ModelInOut.EntryCom() targetObj is null!");
            return null;
        }
        var copy = Widget.CopyAt(targetObj, pos);
        copy.LocalScale = Vector3.Zero;
        return copy.Add(new task_ModelInOut { m_vScale = scl, m_Frm = frm, m_Cnt = cnt });
    }

    public static task_ModelInOut? Entry(SceneObject? targetObj, Vector3 pos, Vector3 scl, int cnt = CNT_DEFAULT) =>
        Entry(targetObj, pos, scl, FRAME_DEFAULT, cnt);

    /// <summary>
    /// The caller gets no task back, so the copy has to destroy itself. The flag is read only after
    /// the shrink, so setting it after Entry is in time.
    /// </summary>
    public static void Entry_Kill(SceneObject? targetObj, Vector3 pos, Vector3 scl) => Entry(targetObj, pos, scl)?.m_bKill = true;

    public bool IsEnd() => m_Stat >= Step.Shrunk;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => Grow();

    protected override void OnUpdate()
    {
        if (m_Stat == Step.StartShrinking)
        {
            m_Stat = Step.Shrinking;
            ScaleTo(0, ShrinkSeconds, OnShrunk);
        }
        else if (m_Stat == Step.Shrunk)
        {
            m_Stat = Step.Done;
            if (m_bKill)
                Release();
        }
    }

    void Grow() => ScaleTo(Swell, m_Frm, OnGrown);

    void OnGrown()
    {
        // A count of 5 gives five swells with four returns between them; 0 or less still gives one
        // swell.
        if (--m_Cnt > 0)
            ScaleTo(1, m_Frm, Grow);
        else
            m_Stat = Step.StartShrinking;
    }

    void OnShrunk() => m_Stat = Step.Shrunk;

    void ScaleTo(float factor, float seconds, Action then) =>
        Tween.ScaleTo(Object, m_vScale * factor, seconds, Ease.Linear).Then(then);
}
