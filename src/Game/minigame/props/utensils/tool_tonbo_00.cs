/*
 * Shows the spreader at a point that the caller picks, instead of letting its animation run.
 */
namespace Kelu.Game;

/// <summary>The T-shaped spreader for crepes ("tonbo", dragonfly), shown at any point of its round.</summary>
public sealed class tool_tonbo_00 : Component
{
    public Animator m_cmpLinkedAnimator = null!;
    public BoxCollider m_cmpLinkedBoxCollider = null!;

    public static tool_tonbo_00 Entry(SceneObject template, SceneObject? parent, Vector3 position)
    {
        var spreader = Prop.Entry<tool_tonbo_00>(template, parent, position);
        // Stopped from the beginning, so that the pose moves only through SetAnimNormalizeTime.
        spreader.m_cmpLinkedAnimator.Speed = 0;
        return spreader;
    }

    public static tool_tonbo_00? GetComponentSub(SceneObject obj) => obj.Get<tool_tonbo_00>();

    /// <summary>
    /// Values over 1 are held at 1, so 1.2 shows the end of the round.
    /// </summary>
    public void SetAnimNormalizeTime(float t) =>
        qzModelAnim_Mecanim.ChangeAnim_NormalizeTime(m_cmpLinkedAnimator, 0, 0, MathF.Min(t, 1));

    public void SetColliderOnOff(bool active) => m_cmpLinkedBoxCollider.Enabled = active;
}
