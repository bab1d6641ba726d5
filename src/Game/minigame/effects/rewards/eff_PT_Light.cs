/*
 * Spawns a sparkle effect from a template and sets its layer and scale. The public entries differ
 * in how the effect ends: by itself, when the caller hands it to ReleaseLight, or after a number
 * of frames, when a task runs callbackLight. All of them go through entryLight, which returns null
 * if nothing was spawned.
 */
using static Kelu.Game.eRES_EFF_PT;

namespace Kelu.Game;

public enum EFF_PT_LIGHT_TYPE { NONE, NORMAL, BIG, MAX }

/// <summary>Spawns a sparkle template at a place in the world, scaled down for the kitchen.</summary>
public static class eff_PT_Light
{
    public const float FRAME_RELEASE = 120;

    public static void EntryLight(SceneObject? objPT_Prefab, Vector3 vec3Pos) => EntryLightSe(objPT_Prefab, vec3Pos, false);

    public static void EntryLightSe(SceneObject? objPT_Prefab, Vector3 vec3Pos, bool bSeOn) =>
        entryLight(objPT_Prefab, EFF_PT_LIGHT_TYPE.NORMAL, vec3Pos, bSeOn);

    /// <summary>It sparkles until the caller releases it.</summary>
    public static SceneObject? EntryLightSe_Loop(SceneObject? objPT_Prefab, EFF_PT_LIGHT_TYPE eType, Vector3 vec3Pos, bool bSeOn)
    {
        var light = entryLight(objPT_Prefab, eType, vec3Pos, bSeOn);
        // The effect is spawned to remove itself once it has played; looping is what keeps it
        // going until it is released.
        if (light != null) qzParticle.SetLoop(light, true);
        return light;
    }

    /// <summary>
    /// Sounds by default, as does EntryLight_Frame, while the plain EntryLight is silent.
    /// </summary>
    public static SceneObject? EntryLight_Loop(SceneObject? objPT_Prefab, EFF_PT_LIGHT_TYPE eType, Vector3 vec3Pos) =>
        EntryLightSe_Loop(objPT_Prefab, eType, vec3Pos, true);

    public static void EntryLight_Frame(
        SceneObject? objPT_Prefab, EFF_PT_LIGHT_TYPE eType, Vector3 vec3Pos, float fFrame = FRAME_RELEASE)
    {
        // The light is passed twice: as the object the task belongs to and as the parameter that
        // callbackLight releases.
        if (EntryLight_Loop(objPT_Prefab, eType, vec3Pos) is { } light)
            task_Func.Entry_Frame(light, fFrame, callbackLight, light);
    }

    public static void ReleaseLight(SceneObject? objParticle) => qzParticle.Release(objParticle);

    public static void callbackLight(object? param) => ReleaseLight(param as SceneObject);

    static SceneObject? entryLight(SceneObject? template, EFF_PT_LIGHT_TYPE size, Vector3 position, bool sounds)
    {
        if (qzParticle.Entry(template, position, true) is not { } light) return null;
        setPara(light, size);
        if (sounds) PraiseSound.Play(Praise.Stars);
        return light;
    }

    static void setPara(SceneObject light, EFF_PT_LIGHT_TYPE size)
    {
        // The layer depends on the name, so a template that is renamed loses its case here. The
        // three names in the last test keep the layer they came with; an unknown name does too,
        // but with a warning.
        if (light.Name is nameof(PT_Light_00_00) or nameof(PT_Light_00_01))
            qzParticle.SetLayer(light, eSYS_LAYER_DEF.eL_3D_01, true);
        else if (light.Name is nameof(PT_Light_01_00)) qzParticle.SetLayer(light, eSYS_LAYER_DEF.eL_2D_COM, true);
        else if (light.Name is not (nameof(PT_Light_01_10) or nameof(PT_Light_02_00) or nameof(PT_Light_04_00)))
            qzDebug.Warning($"not support {light.Name}");

        // BIG halves the size and NORMAL cuts it to a fifth; NONE and MAX leave the scale alone.
        if (size == EFF_PT_LIGHT_TYPE.BIG) qzParticle.SetScaleAll(light, 0.5f);
        else if (size == EFF_PT_LIGHT_TYPE.NORMAL) qzParticle.SetScaleAll(light, 0.2f);
    }
}
