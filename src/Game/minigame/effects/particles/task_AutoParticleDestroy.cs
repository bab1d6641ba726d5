namespace Kelu.Game;

/// <summary>Removes a particle effect when its last particle has died.</summary>
public sealed class task_AutoParticleDestroy : Component
{
    SceneObject? m_objParticle;
    bool m_isDestroy;

    public void init(SceneObject in_objParticle) => m_objParticle = in_objParticle;

    protected override void OnUpdate()
    {
        if (m_objParticle == null || m_isDestroy || qzParticle.IsAlive(m_objParticle)) return;
        m_isDestroy = true;
        m_objParticle.Destroy();
    }
}
