namespace Kelu.Game;

/// <summary>Fits the radii of a model's spring bones and colliders, once, to the size at which Kelu is shown.</summary>
public sealed class qzModelAnim_SpringBoneColliderScaleFix : Component
{
    public keluControl? m_compKeluControl;

    /// <summary>Kelu's scale in the world along x.</summary>
    public float m_fLosScaleX;

    public float m_fScaleFix = 1;

    protected override void OnStarted()
    {
        m_compKeluControl = keluControl.Get_compKeluControl();
        if (m_compKeluControl == null) return;
        m_fScaleFix = m_fLosScaleX = m_compKeluControl.Object.Scale.X;
        foreach (var sphere in Object.GetAllInTree<qzModelAnim_SpringCollider>()) sphere.radius *= m_fScaleFix;
        foreach (var bone in Object.GetAllInTree<qzModelAnim_SpringBone>()) bone.radius *= m_fScaleFix;
    }
}
