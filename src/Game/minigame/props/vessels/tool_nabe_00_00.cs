/*
 * Switches the parts of the pot on and off for other code: its collider, the wall colliders and
 * the oil film.
 */
namespace Kelu.Game;

/// <summary>The cooking pot, with a film of oil for frying in it.</summary>
public sealed class tool_nabe_00_00 : Component
{
    public BoxCollider m_cmpLinkedCollider = null!;
    public SceneObject m_objLinkedWallColliders = null!;
    public SceneObject m_objLinkedMaku = null!;
    public tool_frypan_00_00_maku_00 m_cmpLinkedMaku = null!;

    public static tool_nabe_00_00? GetComponentSub(SceneObject obj) => obj.Get<tool_nabe_00_00>();

    public void SetColliderActive(bool active) => m_cmpLinkedCollider.Enabled = active;

    public void SetColliderTrigger(bool isTrigger) => m_cmpLinkedCollider.IsTrigger = isTrigger;

    public void SetLinkedWallCollidersActive(bool active) => m_objLinkedWallColliders.Active = active;

    public void SetObjLinkedMakuActive(bool active) => m_objLinkedMaku.Active = active;

    /// <summary>
    /// Acts on the component alone, whose update does the breathing and sliding; the film object's
    /// own Active flag stays as it is.
    /// </summary>
    public void SetCmpLinkedMakuActive(bool active) => m_cmpLinkedMaku.Enabled = active;
}
