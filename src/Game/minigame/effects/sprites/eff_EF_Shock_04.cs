/*
 * Copies a template under a parent, turned about z by the given angle, and destroys the copy once
 * the animator in p_AnimData has played. The template must already carry this component, since
 * SetInit adds none.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>The short strokes of a knock. They remove themselves.</summary>
public sealed class eff_EF_Shock_04 : Component
{
    public Animator? p_AnimData;

    [return: NotNullIfNotNull(nameof(in_EffectObj))]
    public static SceneObject? SetInit(SceneObject? in_EffectObj, SceneObject? in_AddObj, Vector3 in_Pos, float in_MoveR) =>
        Given.Template(in_EffectObj) ? EffectSpawn.CopyUnder(in_EffectObj, in_AddObj, in_Pos, new(0, 0, in_MoveR)) : null;

    protected override void OnUpdate()
    {
        if (EffectSpawn.HasPlayed(p_AnimData)) Object.Destroy();
    }
}
