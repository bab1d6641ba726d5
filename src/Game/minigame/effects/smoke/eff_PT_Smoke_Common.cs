/*
 * Spawns one particular particle template and then adjusts the copy by type: emitter scale,
 * overall scale, emitter speed, or the wide spread pattern from effPT_Smoke_EX. A template with
 * another name is refused with a warning.
 */
using static Kelu.Game.eEFF_PT_SMOKE_12_00_TYPE;

namespace Kelu.Game;

public enum eEFF_PT_SMOKE_12_00_TYPE { _APP_AROUND_HUMBURG, _APP_NORMAL, _APP_SPREAD_SMALL, _APP_SPREAD_BIG, _MAX }

/// <summary>Spawns the ring of steam that rises where something lands in a pan.</summary>
public static class eff_PT_Smoke_Common
{
    const float c_fScale_Smoke12_00 = 2;
    const float c_fScale_Smoke12_00_Normal = 1;
    /// <summary>
    /// Handed to the emitter as its speed, not as a life time.
    /// </summary>
    const float c_fLifeTime_Smoke12_00_SpreadSmall = 5;

    public static void Entry_Smoke12_00(
        SceneObject? in_resPtObject, SceneObject? in_resParentObject, Vector3 in_vec3AppPos, eEFF_PT_SMOKE_12_00_TYPE in_eType)
    {
        // A null template has no name to match, so it is refused here as well.
        if (in_resPtObject?.Name != nameof(eRES_EFF_PT.PT_smoke_12_00))
        {
            qzDebug.Warning("in_resPtObject is Invalid!!!");
            return;
        }
        var smoke = ParticleFamily.Spawn(in_resPtObject, in_resParentObject, in_vec3AppPos, true);
        // A type without a case, such as _MAX, leaves the spawned smoke as the template has it.
        switch (in_eType)
        {
            case _APP_AROUND_HUMBURG: qzParticle.SetEmitterScale(smoke, c_fScale_Smoke12_00); break;
            case _APP_NORMAL: qzParticle.SetScaleAll(smoke, c_fScale_Smoke12_00_Normal); break;
            case _APP_SPREAD_SMALL: qzParticle.SetEmitterSpeedDirect(smoke, c_fLifeTime_Smoke12_00_SpreadSmall); break;
            case _APP_SPREAD_BIG: effPT_Smoke_EX.SetPat_SpreadBig(smoke); break;
        }
    }
}
