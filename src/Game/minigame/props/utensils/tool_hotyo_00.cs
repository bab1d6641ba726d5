namespace Kelu.Game;

public enum eTOOL_HOTYO_00_LOCATER { TOUCH, CENTER, MAX }

/// <summary>The kitchen knife with the hand that holds it. Games resize what it sweeps and where it can be touched.</summary>
public sealed class tool_hotyo_00 : Component
{
    public SceneObject[] LOCATER = [];
    public SceneObject COLLIDER = null!;
    public SceneObject RES_HAND = null!;

    SceneObject? m_objHand;
    bool m_bHand = true;
    float m_fColliderRadius;
    Vector3 m_vec3CollSize;
    Vector3 m_vec3CollCenter;
    bool m_bInitBoxData;

    BoxCollider Blade => COLLIDER.Get<BoxCollider>()!;

    SphereCollider TouchSphere => Get_Locater(eTOOL_HOTYO_00_LOCATER.TOUCH).Get<SphereCollider>()!;

    public static tool_hotyo_00? Get_Component(SceneObject? model) => Given.Model(model) ? model.Get<tool_hotyo_00>() : null;

    public SceneObject Get_Locater(eTOOL_HOTYO_00_LOCATER e) => LOCATER[(int)e];

    public SceneObject[] Get_Locaters() => LOCATER;

    public void Set_Collider(bool active) => COLLIDER.Active = active;

    public void Set_ColliderTrigger(bool isTrigger) => Blade.IsTrigger = isTrigger;

    public void Set_PhysicMaterial(PhysicsMaterial material) => Blade.Material = material;

    /// <summary>Lets the blade's box reach further back along each axis. Calls don't add up.</summary>
    public void Set_ColliderScale(Vector3 extra)
    {
        RememberSizes();
        Blade.Size = m_vec3CollSize + extra;
        Blade.Center = m_vec3CollCenter - extra / 2;
    }

    /// <summary>Multiplies the radius that the template has; 0 restores it.</summary>
    public void Set_TouchRadius(float factor)
    {
        RememberSizes();
        TouchSphere.Radius = factor > 0 ? m_fColliderRadius * factor : m_fColliderRadius;
    }

    public void Set_Hand(bool shown)
    {
        m_bHand = shown;
        if (m_objHand != null)
        {
            m_objHand.Active = shown;
        }
    }

    protected override void OnStarted()
    {
        m_objHand = RES_HAND.Copy(Object);
        qzMath.qzMath_LocalIdentity(m_objHand);
        Set_Hand(m_bHand);
        RememberSizes();
    }

    void RememberSizes()
    {
        if (!m_bInitBoxData)
        {
            m_bInitBoxData = true;
            m_vec3CollSize = Blade.Size;
            m_vec3CollCenter = Blade.Center;
            m_fColliderRadius = TouchSphere.Radius;
        }
    }
}
