/*
 * Repeats a particle effect at the position of the object it sits on. Entry adds the component,
 * the setters shape the copies still to come, and OnUpdate counts up to m_fFrame, spawns a copy
 * and starts over.
 */
namespace Kelu.Game;

/// <summary>Spawns a particle effect at its model again and again.</summary>
public sealed class task_EffContinue : Component
{
    float m_fCount;
    SceneObject? m_resEffect;
    float m_fFrame;
    eSYS_LAYER_DEF m_eLyaer;
    float m_fEmitterRatio = 1;

    public static task_EffContinue? Entry(SceneObject? in_objModel, SceneObject? in_resEffect, float in_fFrame) =>
        Given.Model(in_objModel) && Given.Is(in_resEffect, "WARNING!! No Effect!!")
            ? in_objModel.Add(new task_EffContinue { m_resEffect = in_resEffect, m_fFrame = in_fFrame })
            : null;

    public void Set_Layer(eSYS_LAYER_DEF in_eLayer) => m_eLyaer = in_eLayer;

    public void Set_Particle_ER(float in_fEmitterRatio) => m_fEmitterRatio = in_fEmitterRatio;

    public void Release() => Remove();

    protected override void OnUpdate()
    {
        // Nothing is counted while time stands still, so a pause neither spawns copies nor
        // shortens the wait after it.
        if (Time.Scale == 0) return;
        m_fCount += qzSysDef.qzCOUNT_UP();
        if (m_fCount < m_fFrame) return;
        // The excess is dropped: with a step of 2 and an m_fFrame of 5, a copy comes at every 6.
        m_fCount = 0;
        var copy = qzParticle.Entry(m_resEffect, Object.Position, true);
        qzParticle.SetLayer(copy, m_eLyaer, true);
        qzParticle.SetEmitterRatio(copy, m_fEmitterRatio);
    }
}
