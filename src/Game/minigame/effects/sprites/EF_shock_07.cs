/*
 * Spawns the two animated parts of a blow and ends them when their animation has played. The
 * shared base makes the copy, and its fixed step records in bAnimEnd whether the first child's
 * animator is done. The subclasses read that flag in OnUpdate: the ring is destroyed at once, the
 * rays start a fade.
 */
namespace Kelu.Game;

/// <summary>A great blow whose animation plays on the copy's first child.</summary>
public abstract class AnimatedShock : Component
{
    protected bool bAutoKill;
    protected bool bAnimEnd;

    protected static T? Spawn<T>(SceneObject? parent, SceneObject? template, Vector3 position, Vector3 angles, bool removesItself)
        where T : AnimatedShock
    {
        if (!Given.Template(template)) return null;
        var shock = EffectSpawn.CopyAt(template, position, angles).Get<T>()!;
        if (parent != null) shock.Object.SetParent(parent);
        shock.bAutoKill = removesItself;
        return shock;
    }

    /// <summary>
    /// The copy must have a first child, and bAnimEnd stays false until a fixed step has run.
    /// </summary>
    protected override void OnFixedStep() => bAnimEnd = EffectSpawn.HasPlayed(Object.Children[0].Get<Animator>());
}

/// <summary>The ring of a great blow.</summary>
public sealed class EF_shock_07_00 : AnimatedShock
{
    public static SceneObject? Entry(SceneObject? inObj, SceneObject? fl, Vector3 pos, Vector3 rot, bool bKill) =>
        Spawn<EF_shock_07_00>(inObj, fl, pos, rot, bKill)?.Object;

    protected override void OnUpdate()
    {
        // Without bAutoKill the ring stays after its animation, and the caller holds the object to
        // remove it.
        if (bAnimEnd && bAutoKill) Object.Destroy();
    }
}

/// <summary>The rays of a great blow, which fade when they have played.</summary>
public sealed class EF_shock_07_01 : AnimatedShock
{
    float m_Fade = 0.2f;
    bool _fading;

    /// <param name="fade">In frames.</param>
    public static SceneObject? Entry(SceneObject? inObj, SceneObject? fl, Vector3 pos, Vector3 rot, float fade, bool bKill)
    {
        var shock = Spawn<EF_shock_07_01>(inObj, fl, pos, rot, bKill);
        shock?.m_Fade = fade;
        return shock?.Object;
    }

    protected override void OnUpdate()
    {
        if (!bAnimEnd || _fading) return;
        // bAnimEnd stays true over many updates, so this flag keeps the fade from being started
        // again.
        _fading = true;
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, m_Fade, killObject: bAutoKill);
    }
}
