using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>The mark of a good swing. It removes itself.</summary>
public class eff_EF_Shock_05 : Component
{
    public Animator? m_ShockAnimator;
    public float m_Speed = 1;

    /// <param name="in_Rot">Any angle, if none is given.</param>
    [return: NotNullIfNotNull(nameof(in_EffectObj))]
    public static SceneObject? SetInit(SceneObject? in_EffectObj, Vector3 in_Pos, float? in_Rot = null, float speed = 1)
    {
        if (!Given.Template(in_EffectObj)) return null;
        var copy = EffectSpawn.CopyAt(in_EffectObj, in_Pos, new(0, 0, in_Rot ?? Chance.Range(0f, 360f)));
        copy.Get<eff_EF_Shock_05>()?.m_Speed = speed;
        return copy;
    }

    protected override void OnStarted() => m_ShockAnimator?.Speed = m_Speed;

    protected override void OnUpdate()
    {
        if (EffectSpawn.HasPlayed(m_ShockAnimator)) Object.Destroy();
    }
}

/// <summary>The mark of a missed swing.</summary>
public sealed class eff_EF_Shock_06 : eff_EF_Shock_05;
