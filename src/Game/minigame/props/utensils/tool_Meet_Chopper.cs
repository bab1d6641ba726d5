namespace Kelu.Game;

/// <summary>The meat mincer. When it starts it puts its crank on its axle and hides the spare one.</summary>
public sealed class tool_Meet_Chopper : Component
{
    public SceneObject m_objMeet_Chopper_00 = null!;
    public SceneObject m_objMeet_Chopper_01 = null!;
    public SceneObject m_objLocatorHandleTop = null!;
    public SceneObject m_objMeet_Chopper_Recovery = null!;

    protected override void OnStarted()
    {
        m_objMeet_Chopper_01.SetParent(qzModelUtil.GetObjectByName_All(m_objMeet_Chopper_00, "Handle_pos"), keepWorldPose: false);
        qzMath.qzMath_LocalIdentity(m_objMeet_Chopper_01);
        m_objLocatorHandleTop.SetParent(m_objMeet_Chopper_01, keepWorldPose: false);
        m_objLocatorHandleTop.Turned(0, 0, 0).Scaled(1);
        m_objMeet_Chopper_Recovery.Active = false;
    }
}
