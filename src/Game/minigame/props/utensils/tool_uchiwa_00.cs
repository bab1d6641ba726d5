/*
 * Fires the fan's animator trigger and then measures the length of the motion with its own
 * counter, without asking the animator. IsEnd turns true when the time is up and stays so until
 * StartAnimation is called again; before the first start it is false.
 */
namespace Kelu.Game;

/// <summary>A hand fan that fans once when asked. Games copy a new one for each time.</summary>
public sealed class tool_uchiwa_00 : Component
{
    public const string c_strAnimTriggerName = "trigger";

    /// <summary>In seconds.</summary>
    public const float c_fFrm_AnimLength = 0.267f;

    public Animator m_cmpLinkedAnimator = null!;

    Step m_iProc;
    float m_fCounter;

    enum Step { Wait, Animation, End = 99 }

    public static tool_uchiwa_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_uchiwa_00>(template, parent, position);

    public static tool_uchiwa_00? GetComponentSub(SceneObject obj) => obj.Get<tool_uchiwa_00>();

    public void Release() => Object.Destroy();

    public void SetScale(Vector3 scale) => Object.LocalScale = scale;

    public void SetRotate(Vector3 angles) => Object.LocalAngles = angles;

    public void StartAnimation()
    {
        m_cmpLinkedAnimator.SetTrigger(c_strAnimTriggerName);
        (m_iProc, m_fCounter) = (Step.Animation, 0);
    }

    public bool IsEnd() => m_iProc == Step.End;

    protected override void OnUpdate()
    {
        if (m_iProc != Step.Animation) return;
        m_fCounter += qzSysDef.qzCOUNT_UP();
        // The length is in seconds but the counter is in frames, hence the product. At a rate of
        // 60 it would be 16.02, reached on the 17th count of 1.
        if (m_fCounter >= c_fFrm_AnimLength * qzSysDef._FPS_UPDATE) m_iProc = Step.End;
    }
}
