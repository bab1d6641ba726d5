namespace Kelu.Game;

public enum _TOOL_BLENDER_00_MODE { _STOP, _POWER_MIN, _POWER_MIDDLE, _POWER_MAX }

/// <summary>The mixer whose head swings down over a bowl. It has a switch, a gauge and three powers.</summary>
public sealed class tool_blender_00 : Component
{
    const float c_fFrm_JointInOut = 30;

    static readonly Vector3 c_vec3JointInRotation = Vector3.Zero;
    static readonly Vector3 c_vec3JointOutRotation = new(85, 0, 0);

    /// <summary>The speed of the beater by power.</summary>
    static readonly float[] BeaterSpeed = [0, 0.2f, 0.6f, 1];

    /// <summary>Their clips show a value at each second: off and on, and the powers from 0 to 3.</summary>
    public Animator m_cmpLinkedSwitchAnimator = null!, m_cmpLinkedGaugeAnimator = null!;

    public Animator m_cmpLinkedMixerAnimator = null!;
    public SceneObject m_objLinkedJoint = null!;

    /// <summary>On its foot, in front of the bowl.</summary>
    public FruitFace Face = null!;
    public SceneObject m_objLinkedCollider_Switch = null!;

    bool c_JointInFlag;

    public static tool_blender_00? GetComponentSub(SceneObject obj) => obj.Get<tool_blender_00>();

    /// <summary>Wakes what the other calls move.</summary>
    public void InitAnimator()
    {
        foreach (var animator in new[] { m_cmpLinkedSwitchAnimator, m_cmpLinkedGaugeAnimator, m_cmpLinkedMixerAnimator })
            (animator.Enabled, animator.Speed) = (true, 0);
    }

    /// <summary>Puts another beater in the whisk's place, such as a hook for dough.</summary>
    public void SetBeater(Mesh beater)
    {
        var renderer = m_cmpLinkedMixerAnimator.Object.Get<MeshRenderer>()!;
        renderer.Mesh = beater;

        // It would lie as a dark spot on a smooth ball of dough.
        renderer.CastsShadow = false;
    }

    public void SetJointIn() => SwingTo(c_vec3JointInRotation, isIn: true);

    public void SetJointOut() => SwingTo(c_vec3JointOutRotation, isIn: false);

    /// <summary>Puts the head down at once.</summary>
    public void SetJointDefIn() => (m_objLinkedJoint.LocalAngles, c_JointInFlag) = (c_vec3JointInRotation, true);

    public void SetSwitchOnOff(bool on) => qzModelAnim_Mecanim.ChangeAnim_Second(m_cmpLinkedSwitchAnimator, 0, 0, on ? 1 : 0);

    public void SetPowerMode(_TOOL_BLENDER_00_MODE mode)
    {
        qzModelAnim_Mecanim.ChangeAnim_Second(m_cmpLinkedGaugeAnimator, 0, 0, (int)mode);
        qzModelAnim_Mecanim.SetSpeed(m_cmpLinkedMixerAnimator, BeaterSpeed[(int)mode]);
    }

    public void SetActive_SwitchColliderObject(bool active) => m_objLinkedCollider_Switch.Active = active;

    public SceneObject GetObject_SwitchColliderObject() => m_objLinkedCollider_Switch;

    protected override void OnCreated()
    {
        if (!c_JointInFlag) m_objLinkedJoint.LocalAngles = c_vec3JointOutRotation;
        m_cmpLinkedMixerAnimator.Enabled = false;
    }

    void SwingTo(Vector3 angles, bool isIn)
    {
        c_JointInFlag = isIn;
        task_ModelCircleJump.Entry(m_objLinkedJoint, m_objLinkedJoint.LocalPosition, 0, c_fFrm_JointInOut,
            in_bAutoRelease: true).SetRotate(angles);
    }
}
