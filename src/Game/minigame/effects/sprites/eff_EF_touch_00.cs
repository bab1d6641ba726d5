/*
 * Puts a ring at the place of the current touch by copying a template, and returns that copy. Once
 * started, the copy adds the linked sprite under itself and destroys itself when that sprite's
 * animation has played.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>A ring under the finger. It removes itself.</summary>
public sealed class eff_EF_touch_00 : Component
{
    public const string s_AnimName = "EFS_touch_00_00__a00";

    const float EFFECT_SIZE = 3;

    public SceneObject p_EffectData = null!;

    /// <summary>
    /// Found in the sprite that OnStarted copies under this object, so it is unset before then and
    /// goes away with the object.
    /// </summary>
    Animator? _ring;

    /// <summary>It shows under the finger that is down, whichever number is given.</summary>
    [return: NotNullIfNotNull(nameof(in_EffectObj))]
    public static SceneObject? SetInit(SceneObject? in_EffectObj, int in_TouchNo = 0)
    {
        if (!Given.Template(in_EffectObj)) return null;
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var seen = qzModel_Matrix.Get_ScreenTranse(touch.X, touch.Y);
        var copy = EffectSpawn.CopyAt(in_EffectObj, seen.WithX(-seen.X));
        copy.LocalScale = new(EFFECT_SIZE);
        return copy;
    }

    protected override void OnStarted() =>
        _ring = EffectSpawn.CopyUnder(p_EffectData, Object, Vector3.Zero).GetInTree<Animator>();

    protected override void OnUpdate()
    {
        if (EffectSpawn.HasPlayed(_ring)) Object.Destroy();
    }
}
