namespace Kelu.Game;

/// <summary>Sits on a template that holds a smoke particle, and spawns it.</summary>
public abstract class HeldSmoke : Component
{
    public SceneObject? p_SmokeData;

    public static SceneObject? Entry(
        SceneObject? in_resModel, Vector3 in_vec3Pos, bool in_bKillFlag, eSYS_LAYER_DEF in_eSysLayer = default,
        bool in_bSortLayer = false)
    {
        if (!Given.Template(in_resModel)) return null;
        var smoke = qzParticle.Entry(in_resModel.Get<HeldSmoke>()?.p_SmokeData, in_vec3Pos, in_bKillFlag);
        if (smoke != null) EffectSpawn.ShowOn(smoke, in_eSysLayer, in_bSortLayer);
        return smoke;
    }
}

/// <summary>Holds the ring of steam. A copy of the holder itself goes when its own particles have played.</summary>
public sealed class eff_PT_smoke_12 : HeldSmoke
{
    protected override void OnUpdate()
    {
        if (qzParticle.IsStop(Object)) Object.Destroy();
    }
}

/// <summary>Holds the puff of flour.</summary>
public sealed class eff_PT_smoke_13 : HeldSmoke;
