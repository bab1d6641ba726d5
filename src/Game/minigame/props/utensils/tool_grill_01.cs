namespace Kelu.Game;

/// <summary>A piece of charcoal that glows the more the higher its level.</summary>
public sealed class tool_grill_01 : Component
{
    public const int c_iBurnLevelMax = 4;

    /// <summary>Its clip shows a level at each second.</summary>
    public Animator m_cmpLinkedAnimator = null!;

    public int m_iBurnLevel;

    public static tool_grill_01 Entry(SceneObject template, SceneObject? parent, Vector3 position)
    {
        var coal = Prop.Entry<tool_grill_01>(template, parent, position);
        coal.m_cmpLinkedAnimator.Speed = 0;
        return coal;
    }

    public static tool_grill_01? GetComponentSub(SceneObject obj) => obj.Get<tool_grill_01>();

    public void SetBurnLevel(int lv)
    {
        if (lv > c_iBurnLevelMax)
        {
            qzDebug.Warning("lv is Over!!!");
            return;
        }
        m_iBurnLevel = lv;
        qzModelAnim_Mecanim.ChangeAnim_Second(m_cmpLinkedAnimator, 0, 0, lv);
    }
}
