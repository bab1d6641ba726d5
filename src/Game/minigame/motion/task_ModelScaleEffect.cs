/*
 * Works out the scale from a frame count: Apply turns the count into a share of a sine and blends
 * the first scale with the target. OnUpdate first uses up a wait; then GoOn counts forward or,
 * after Cancel, GoBack counts down. Both finish in End, which removes the task if that was asked
 * for.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Idle; to the target and back; to the target only.</summary>
public enum eSCALE_EFFECT_MODE { NONE, ONE, HALF, MAX }

/// <summary>
/// Squashes a model towards a target scale and back, or grows it to the target. A model has one at most: another start begins
/// again from its first scale.
/// </summary>
public sealed class task_ModelScaleEffect : Component
{
    public static readonly float ROT_LOOP = qzSysDef.QZ_ROT_ONE;
    public static readonly float ROT_ONE = ROT_LOOP / 2;
    public static readonly float FRAME_DEF = qzSysDef.qzCHG_FPS(5);
    /// <summary>
    /// Factors on the model's own scale in the short Entry: a new task on a model of scale 2 aims
    /// at (2.6, 1.6, 2.6).
    /// </summary>
    public static readonly Vector3 VEC_MAX_DEF = new(1.3f, 0.8f, 1.3f);

    static readonly float ROT_HALF = ROT_ONE / 2;

    Step m_iProc;
    float m_fCount;
    bool m_bAutoRelease;
    Vector3 m_vec3Start;
    Vector3 m_vec3Max;
    float m_fFrameMax;
    float m_fFrameWait;
    float m_fFrameCancel;
    float m_fCountCancel;
    eSCALE_EFFECT_MODE m_eMode;

    enum Step { Running = 0, Cancelling = 10, Ended = 100 }

    [return: NotNullIfNotNull(nameof(in_objModel))]
    public static task_ModelScaleEffect? Entry(
        SceneObject? in_objModel, float in_fFrame, Vector3 in_vec3Max, eSCALE_EFFECT_MODE in_eMode = eSCALE_EFFECT_MODE.ONE,
        bool in_AutoRelease = true)
    {
        if (!Given.Model(in_objModel)) return null;
        // The first scale is read only for a new task, because at a restart the model may be in
        // the middle of a squash.
        var task = in_objModel.Get<task_ModelScaleEffect>()
            ?? in_objModel.Add(new task_ModelScaleEffect { m_vec3Start = in_objModel.LocalScale });
        (task.m_vec3Max, task.m_fFrameMax, task.m_bAutoRelease) = (in_vec3Max, in_fFrame, in_AutoRelease);
        task.Set_Mode(in_eMode, in_bReset: true);
        return task;
    }

    /// <summary>One quick squash; a model that has the task keeps its target.</summary>
    [return: NotNullIfNotNull(nameof(in_objModel))]
    public static task_ModelScaleEffect? Entry(SceneObject? in_objModel, bool in_AutoRelease = true) => Entry(
        in_objModel, FRAME_DEF,
        in_objModel?.Get<task_ModelScaleEffect>()?.m_vec3Max ?? VEC_MAX_DEF * (in_objModel?.LocalScale ?? Vector3.One),
        in_AutoRelease: in_AutoRelease);

    public static task_ModelScaleEffect? Get_Component(SceneObject? in_objModel) =>
        Given.Model(in_objModel) ? in_objModel.Get<task_ModelScaleEffect>() : null;

    /// <summary>Ends with the present curve.</summary>
    public void Release() => m_bAutoRelease = true;

    public void Release(bool in_bKill, bool in_bScaleReset = false)
    {
        if (!in_bKill)
        {
            Release();
            return;
        }
        if (in_bScaleReset) Object.LocalScale = m_vec3Start;
        RemoveAtOnce();
    }

    /// <summary>
    /// Holds back a cancel as well as a run, and a restart does not clear it.
    /// </summary>
    public void Wait(float in_fFrame) => m_fFrameWait = in_fFrame;

    /// <summary>Runs back to the start, in the share of these frames that the curve had come.</summary>
    public void Cancel(float in_fFrame) =>
        (m_iProc, m_fFrameCancel, m_fCountCancel) = (Step.Cancelling, in_fFrame, Get_Per() * in_fFrame);

    public bool Get_End() => m_iProc == Step.Ended;

    public float Get_Per() => m_fFrameMax > 0 ? m_fCount / m_fFrameMax : 1;

    public void Set_Mode(eSCALE_EFFECT_MODE in_eMode, bool in_bReset)
    {
        m_eMode = in_eMode;
        if (!in_bReset) return;
        (m_iProc, m_fCount) = (Step.Running, 0);
        Object.LocalScale = m_vec3Start;
    }

    public void Set_Per(float in_fPar) => Set_Frame(in_fPar * m_fFrameMax);

    /// <summary>
    /// Shows the frame at once but does not end the run; the next update checks that after adding
    /// its own frames.
    /// </summary>
    public void Set_Frame(float in_fFrame)
    {
        m_fCount = in_fFrame;
        Apply(in_fFrame);
    }

    protected override void OnUpdate()
    {
        if (m_eMode == eSCALE_EFFECT_MODE.NONE || Get_End()) return;
        float frames = qzSysDef.qzCOUNT_UP();
        // The update that uses up the wait does not move the scale, and its surplus is dropped: a
        // wait of 2 at one frame an update moves in the third.
        if (m_fFrameWait > 0) m_fFrameWait -= frames;
        else if (m_iProc == Step.Running) GoOn(frames);
        else GoBack(frames);
    }

    void GoOn(float frames)
    {
        // Applied before the check so that the last frame is shown: its share is clamped to 1,
        // which gives the first scale with ONE and the target with HALF.
        Set_Frame(m_fCount + frames);
        if (m_fCount >= m_fFrameMax) End();
    }

    void GoBack(float frames)
    {
        m_fCountCancel = MathF.Max(m_fCountCancel - frames, 0);
        // Maps the cancel count back onto the curve: at 2 of 5 frames Cancel(10) starts from 4,
        // and 5 * 4 / 10 is 2 again, so the scale does not jump. With ONE, a cancel past the
        // middle runs through the full squash once more.
        Apply(m_fFrameCancel > 0 ? m_fFrameMax * m_fCountCancel / m_fFrameCancel : 0);
        if (m_fCountCancel == 0) End();
    }

    void End()
    {
        m_iProc = Step.Ended;
        if (m_bAutoRelease) Remove();
    }

    void Apply(float frame)
    {
        float share = m_fFrameMax > 0 ? Maths.Clamp01(frame / m_fFrameMax) : 1;
        // ONE runs half a turn of the sine and peaks at share 0.5; HALF runs a quarter turn and is
        // halfway to the target at share 1/3.
        Object.LocalScale = m_eMode switch
        {
            eSCALE_EFFECT_MODE.ONE => Vector3.Lerp(m_vec3Start, m_vec3Max, Maths.Sin(share * ROT_ONE)),
            eSCALE_EFFECT_MODE.HALF => Vector3.Lerp(m_vec3Start, m_vec3Max, Maths.Sin(share * ROT_HALF)),
            _ => Vector3.Zero,
        };
    }
}
