/*
 * Stops the bag's animator on creation by setting its speed to 0, until SetAnimStart sets it to 1
 * and lets it run.
 */
namespace Kelu.Game;

/// <summary>A bag that stays still until it is shaken.</summary>
public sealed class tool_hukuro_00_00 : Component
{
    public Animator m_cmpLinkedAnimator = null!;

    public static tool_hukuro_00_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_hukuro_00_00>(template, parent, position);

    public void SetAnimStart() => m_cmpLinkedAnimator.Speed = 1;

    protected override void OnCreated() => m_cmpLinkedAnimator.Speed = 0;
}
