/*
 * Copies the bubble particles that a template's component refers to, not the template itself, then
 * colours the copy and puts it on the wanted layer.
 */
namespace Kelu.Game;

public enum ePPT_BUBBLE_TYPE_DEF { _DEFAULT, _BUTTER, _MAX }

/// <summary>Sits on a template that holds frying bubbles, and spawns them.</summary>
public sealed class eff_PT_bubble : Component
{
    public SceneObject? p_BubbleData;
    public ePPT_BUBBLE_TYPE_DEF eBubbleColor = ePPT_BUBBLE_TYPE_DEF._BUTTER;

    public static SceneObject? Entry(
        SceneObject? in_resModel, ePPT_BUBBLE_TYPE_DEF in_BubbleColor, Vector3 in_vec3Pos, bool in_bKillFlag,
        eSYS_LAYER_DEF in_eSysLayer = default, bool in_bSortLayer = false)
    {
        if (!Given.Template(in_resModel)) return null;
        // Covers both a template without this component and a particle entry that yields nothing:
        // the caller gets null.
        if (qzParticle.Entry(in_resModel.Get<eff_PT_bubble>()?.p_BubbleData, in_vec3Pos, in_bKillFlag) is not { } copy)
            return null;
        // The enum value is the index into the colour table, so both must keep the same order.
        effPT_Bubble_EX.Colors[(int)in_BubbleColor].ApplyTo(copy);
        EffectSpawn.ShowOn(copy, in_eSysLayer, in_bSortLayer);
        return copy;
    }
}
