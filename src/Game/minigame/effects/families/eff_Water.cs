/*
 * Copies a stream template whose component styles itself at start and then counts frames until its
 * liquid's stop time. Colours, size and time come from the table in effPT_Water_EX.
 */
namespace Kelu.Game;

public enum eEFF_WATER_PARA { DEF, EGG, CURRY, BOIL_WATER, RED_SAUCE, WHITE, SOURCE, MAX }

/// <summary>Makes its template a stream of one liquid. Some stop by themselves; a copy stays until it is released.</summary>
public sealed class eff_Water : Component
{
    const int Done = 100;

    public eEFF_WATER_PARA eWaterPara = eEFF_WATER_PARA.EGG;
    public eSYS_LAYER_DEF m_eSysLayer;
    public bool m_bSortLayer;

    int m_iProc;
    float m_fCount;

    /// <summary>
    /// Looked up anew at each use: changing eWaterPara after the start changes the stop time but
    /// not the colours, which are applied once.
    /// </summary>
    EFF_WATER_PARA_EX Liquid => effPT_Water_EX.Liquids[(int)eWaterPara];

    public static SceneObject? Entry(
        SceneObject? in_resModel, Vector3 in_vec3Pos, eSYS_LAYER_DEF in_eSysLayer = default, bool in_bSortLayer = false)
    {
        if (!Given.Template(in_resModel)) return null;
        var copy = qzParticle.Entry(in_resModel, in_vec3Pos, false);
        if (copy.Get<eff_Water>() is { } stream) (stream.m_eSysLayer, stream.m_bSortLayer) = (in_eSysLayer, in_bSortLayer);
        return copy;
    }

    public static void Release(SceneObject? in_objModel) => EffectSpawn.Release(in_objModel);

    protected override void OnStarted()
    {
        // Adds the particle component only where the template has none, before the liquid is
        // applied.
        if (Object.Get<qzParticle>() == null) qzParticle.AddComponentSub(Object);
        Liquid.ApplyTo(Object);
        EffectSpawn.ShowOn(Object, m_eSysLayer, m_bSortLayer);
    }

    protected override void OnUpdate()
    {
        if (Time.Scale == 0 || m_iProc == Done) return;
        m_fCount += qzSysDef.qzCOUNT_UP();
        if (m_fCount < Liquid.m_StopFrame) return;
        // With a stop time of 0 the stream flows on, and only the counting ends, at the first
        // unpaused update.
        if (Liquid.m_StopFrame != 0) qzParticle.Stop(Object);
        (m_fCount, m_iProc) = (0, Done);
    }
}
