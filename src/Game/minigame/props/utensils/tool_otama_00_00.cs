/*
 * Passes requests to scoop or pour on to the linked animator as triggers. Nothing here follows the
 * motion or reports its end, so a caller has to time its next step by other means.
 */
namespace Kelu.Game;

/// <summary>A ladle that scoops and pours by itself.</summary>
public sealed class tool_otama_00_00 : Component
{
    public const string ScoopTrigger = "trigger00";
    public const string PourTrigger = "trigger01";

    public Animator m_cmpLinkedAnimator = null!;
    public BoxCollider m_cmpLinkedCollider = null!;

    public static tool_otama_00_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_otama_00_00>(template, parent, position);

    public void SetAnim_ScoopUp() => m_cmpLinkedAnimator.SetTrigger(ScoopTrigger);

    public void SetAnim_Pour() => m_cmpLinkedAnimator.SetTrigger(PourTrigger);

    public void SetColliderOnOff(bool active) => m_cmpLinkedCollider.Enabled = active;
}
