namespace Kelu.Game;

/// <summary>
/// The frying pan. Its origin is the root of the handle, about which it tips, so placed at <see cref="GetBasePos"/>
/// its middle is over the burner. (maku: the film of oil.)
/// </summary>
public sealed class tool_frypan_00_00 : Component
{
    const float OIL_IN_CNT = 30;

    /// <summary>Holds the colliders of floor and rim.</summary>
    public SceneObject m_objLinkedCollider = null!;

    /// <summary>An invisible fence on the rim.</summary>
    public SceneObject m_objLinkedColliderAround = null!;

    public SceneObject m_objLinkedMaku = null!;
    public tool_frypan_00_00_maku_00 m_cmpLinkedMaku = null!;
    public SceneObject m_objCenter = null!;

    public static Vector3 BASE_POS => new(0, 0, 10);

    public static tool_frypan_00_00? GetComponentSub(SceneObject obj) => obj.Get<tool_frypan_00_00>();

    public Vector3 GetBasePos() => BASE_POS;

    public SceneObject GetCenterObj() => m_objCenter;

    public void SetColliderActive(bool active) => Prop.EnableColliders(m_objLinkedCollider, active);

    public void SetObjLinkedMakuActive(bool active) => m_objLinkedMaku.Active = active;

    public void SetCmpLinkedMakuActive(bool active) => m_cmpLinkedMaku.Enabled = active;

    public void SetobjLinkedColliderAroundActive(bool active) => m_objLinkedColliderAround.Active = active;

    /// <summary>Lets the oil spread; from then on it breathes and slides.</summary>
    public void SetMakuDispAnim() => task_CellFade.EntryTask_Kill(
        m_objLinkedMaku, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, OIL_IN_CNT, 1, 1, 0, true, false,
        (_, _) => SetCmpLinkedMakuActive(true), this);
}
