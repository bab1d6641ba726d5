namespace Kelu.Game;

/// <summary>What the users of the particle families do with a copy.</summary>
public static class effPT_BaseFunc
{
    public static bool IsStop(SceneObject? in_Obj) => qzParticle.IsStop(in_Obj);

    public static bool IsAlive(SceneObject? in_Obj) => qzParticle.IsAlive(in_Obj);

    public static void Stop(SceneObject? in_Obj) => qzParticle.Stop(in_Obj);

    public static void Play(SceneObject? in_Obj) => qzParticle.Play(in_Obj);

    public static void SetLoop(SceneObject? obj, bool on) => qzParticle.SetLoop(obj, on);

    public static void SetEmitterLifeTime(SceneObject? in_Obj, float in_fLifeTime_Ratio) =>
        qzParticle.SetEmitterLifeTime(in_Obj, in_fLifeTime_Ratio);

    public static void SetEmitterSpeedDirect(SceneObject? in_Obj, float in_Spd) =>
        qzParticle.SetEmitterSpeedDirect(in_Obj, in_Spd);

    public static void SetEmitterScale(SceneObject? in_Obj, float in_Scale) => qzParticle.SetEmitterScale(in_Obj, in_Scale);

    public static void SetSimulationSpace(SceneObject? in_objParticle, _ePT_SIMULATE_SPACE e) =>
        qzParticle.SetSimulationSpace(in_objParticle, e);

    /// <summary>Despite its name, this sets the render layer.</summary>
    public static void SetSortingLayer(SceneObject? in_Obj, eSYS_LAYER_DEF in_eSysLayer) =>
        qzParticle.SetLayer(in_Obj, in_eSysLayer, true);

    public static void SetSortingLayer(SceneObject? in_Obj) => qzParticle.SetSortingLayer(in_Obj, EffectSpawn.Foreground);
}
