namespace Kelu.Game;

/// <summary>A sphere around its object that the tips of spring bones stay out of.</summary>
public sealed class qzModelAnim_SpringCollider : Component
{
    /// <summary>In units of the world, whatever the object's scale.</summary>
    public float radius = 0.5f;
}
