/*
 * Drives two particle emitters, white at index 0 and dark at index 1, whose emission and particle
 * limit are set separately. OnCreated silences both and reads the particle limit that later calls
 * scale. Callers then set power and maximum directly, or both at once through SetStrength.
 * OnStarted applies the strength and simulation space held in the public fields.
 */
namespace Kelu.Game;

public enum _ePPT_SMOKE_00_TYPE_DEF { _ePPT_SMOKE_00_TYPE_WHITE, _ePPT_SMOKE_00_TYPE_BLACK, _ePPT_SMOKE_00_TYPE_MAX }

public enum _ePPT_SMOKE_00_STRENGTH_DEF { _NONE, _MIN, _MIDDLE, _MAXIMUM, _MAX }

/// <summary>A steady cloud of white steam and dark smoke, each as thick as the game asks. It starts with neither.</summary>
public sealed class eff_PT_Smoke_00 : Component
{
    const float c_fPtPowerMax = 5;
    const float PuffScale = 0.3f;

    /// <summary>The white emitter and the dark one.</summary>
    public SceneObject[] m_ptSmoke = [];
    public _ePT_SIMULATE_SPACE m_ePtSimulationSpace;
    public _ePPT_SMOKE_00_STRENGTH_DEF m_ePtSmokeStrength;

    /// <summary>
    /// OnCreated replaces this with the white emitter's maximum, which then serves as the base for
    /// the dark one too.
    /// </summary>
    float c_fPtMax = 12;
    /// <summary>
    /// Tells OnStarted that a caller has already chosen a strength, so that the white default does
    /// not override it.
    /// </summary>
    bool _strengthWasSet;

    public static eff_PT_Smoke_00? GetComponentSub(SceneObject? obj) =>
        Given.Model(obj) ? obj.Get<eff_PT_Smoke_00>() : null;

    /// <summary>
    /// The value is not clamped: 1 gives a ratio of 5 and 2 gives 10.
    /// </summary>
    public void SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF in_eType, float normalizeValue) =>
        qzParticle.SetEmitterRatio(m_ptSmoke[(int)in_eType], c_fPtPowerMax * normalizeValue);

    public void SetMaxParticles(_ePPT_SMOKE_00_TYPE_DEF in_eType, float normalizeValue) =>
        qzParticle.SetMaxParticlesNum(m_ptSmoke[(int)in_eType], (int)(c_fPtMax * normalizeValue));

    /// <summary>
    /// The enum's number is the factor for both settings: _MIDDLE is 2, so with a base of 12 the
    /// ratio becomes 10 and the maximum 24. _NONE sets both to 0.
    /// </summary>
    public void SetStrength(_ePPT_SMOKE_00_TYPE_DEF in_eType, _ePPT_SMOKE_00_STRENGTH_DEF in_eValue)
    {
        (m_ePtSmokeStrength, _strengthWasSet) = (in_eValue, true);
        if (in_eValue >= _ePPT_SMOKE_00_STRENGTH_DEF._MAX) return;
        SetParticlePower(in_eType, (int)in_eValue);
        SetMaxParticles(in_eType, (int)in_eValue);
    }

    public void SetLayer(eSYS_LAYER_DEF layer, bool chgChildren) => SetLayer((int)layer, chgChildren);

    public void SetLayer(int layer, bool chgChildren)
    {
        foreach (var smoke in m_ptSmoke) qzParticle.SetLayer(smoke, layer, chgChildren);
    }

    public void SetSortingLayer(eSYS_SORTING_LAYER_DEF in_eDef) => qzParticle.SetSortingLayer(Object, in_eDef);

    public void SetSortingLayer(string in_sLayerName) => qzParticle.SetSortingLayer(Object, in_sLayerName);

    public void SetSimulationSpace(_ePT_SIMULATE_SPACE e) => qzParticle.SetSimulationSpace(Object, m_ePtSimulationSpace = e);

    protected override void OnCreated()
    {
        foreach (var smoke in m_ptSmoke)
        {
            smoke.Active = true;
            qzParticle.SetEmitterRatio(smoke, 0);
            qzParticle.AddComponentSub(smoke);
            qzParticle.SetEmitterScale(smoke, PuffScale);
        }
        qzParticle.SetSortingLayer(m_ptSmoke[1], eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND);
        // Must be read before SetMaxParticles changes the emitter, or the base itself would be a
        // scaled value.
        c_fPtMax = qzParticle.GetMaxParticle(m_ptSmoke[0]);
    }

    protected override void OnStarted()
    {
        if (!_strengthWasSet && m_ePtSmokeStrength != _ePPT_SMOKE_00_STRENGTH_DEF._NONE)
            SetStrength(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE, m_ePtSmokeStrength);
        SetSimulationSpace(m_ePtSimulationSpace);
    }
}
