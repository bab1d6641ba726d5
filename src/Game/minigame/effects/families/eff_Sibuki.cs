/*
 * Copies a splash template and passes the layer choices to the copy's component, which applies
 * them together with the colour when it starts. The colour comes from the template's own
 * eWaterPara, not from the caller.
 */
namespace Kelu.Game;

public enum eEFF_SIBUKI_PARA { DEF, BOIL_WATER, RED_SAUCE, MAX }

/// <summary>Makes its template a splash of water or red sauce. A copy stays until its owner destroys it.</summary>
public sealed class eff_Sibuki : Component
{
    public eEFF_SIBUKI_PARA eWaterPara = eEFF_SIBUKI_PARA.BOIL_WATER;
    public eSYS_LAYER_DEF m_eSysLayer;
    public bool m_bSortLayer;

    public static SceneObject? Entry(
        SceneObject? in_resModel, Vector3 in_vec3Pos, eSYS_LAYER_DEF in_eSysLayer = default, bool in_bSortLayer = false)
    {
        if (!Given.Template(in_resModel)) return null;
        var copy = qzParticle.Entry(in_resModel, in_vec3Pos, false);
        // Only stored here; OnStarted reads both values once, so changing the fields later has no
        // effect.
        if (copy.Get<eff_Sibuki>() is { } splash) (splash.m_eSysLayer, splash.m_bSortLayer) = (in_eSysLayer, in_bSortLayer);
        return copy;
    }

    protected override void OnStarted()
    {
        effPT_Sibuki_EX.Colors[(int)eWaterPara].ApplyTo(Object);
        EffectSpawn.ShowOn(Object, m_eSysLayer, m_bSortLayer);
    }
}
