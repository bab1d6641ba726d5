namespace Kelu.Game;

/// <summary>The meat mincer. When it starts it puts its crank on its axle and hides the spare one.</summary>
public sealed class tool_Meet_Chopper : Component
{
    public SceneObject m_objMeet_Chopper_00 = null!;
    public SceneObject m_objMeet_Chopper_01 = null!;
    public SceneObject m_objLocatorHandleTop = null!;
    public SceneObject m_objMeet_Chopper_Recovery = null!;

    protected override void OnCreated()
    {
        Prop.HookUpCrank(m_objMeet_Chopper_00, m_objMeet_Chopper_01, m_objLocatorHandleTop);
        m_objMeet_Chopper_Recovery.Active = false;
    }
}
