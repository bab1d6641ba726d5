/*
 * Copies a whole powder template and lets the copy's own component finish the work. Entry only
 * hands over the layer; OnStarted applies the colour and layer, and OnUpdate destroys the object
 * once its particles have stopped.
 */
namespace Kelu.Game;

/// <summary>Makes its template salt, pepper or plain powder, and removes a copy that has played.</summary>
public sealed class eff_Powder : Component
{
    public eEFF_POWDER_COLOR ePowderColor = eEFF_POWDER_COLOR.SIO;
    public eSYS_LAYER_DEF m_eSysLayer;

    public static SceneObject? Entry(
        SceneObject? in_resModel, Vector3 in_vec3Pos, eSYS_LAYER_DEF in_eSysLayer = default, bool in_bSortLayer = false)
    {
        if (!Given.Template(in_resModel)) return null;
        var copy = EffectSpawn.CopyAt(in_resModel, in_vec3Pos);
        // Must happen before the copy's OnStarted, which reads the layer once. A copy without this
        // component gets neither colour nor removal from here.
        copy.Get<eff_Powder>()?.Set_Layer(in_eSysLayer);
        if (in_bSortLayer) qzParticle.SetSortingLayer(copy, EffectSpawn.Foreground);
        return copy;
    }

    public void Set_Layer(eSYS_LAYER_DEF in_eSysLayer) => m_eSysLayer = in_eSysLayer;

    protected override void OnStarted()
    {
        effPT_Powder_EX.Colors[(int)ePowderColor].ApplyTo(Object);
        qzParticle.SetLayer(Object, m_eSysLayer, true);
    }

    protected override void OnUpdate()
    {
        if (qzParticle.IsStop(Object)) Object.Destroy();
    }
}
