/*
 * Copies a template, adding this component if it lacks one, and destroys the copy when every
 * animator in its tree has played.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Three speed lines. They remove themselves.</summary>
public sealed class eff_EF_Move : Component
{
    public const int s_EffectNum = 3;

    readonly List<Animator> _lines = [];
    float s_AnimSpd = 1;

    public static string ModelName(int line) => $"tex_move_00_0{line}";

    public static string AnimName(int line) => $"EFS_move_00_00_0{line}__a00";

    [return: NotNullIfNotNull(nameof(in_EffectObj))]
    public static SceneObject? SetInit(SceneObject? in_EffectObj) =>
        Given.Template(in_EffectObj) ? in_EffectObj.Copy().GetOrAdd<eff_EF_Move>().Object : null;

    public static eff_EF_Move? GetJS(SceneObject? in_EffectObj) => in_EffectObj?.Get<eff_EF_Move>();

    /// <summary>
    /// Takes effect if called before OnStarted, which hands the speed to the animators; a later
    /// call changes the field alone.
    /// </summary>
    public void SetAnimSpd(float Spd) => s_AnimSpd = Spd;

    protected override void OnStarted()
    {
        Object.CollectInTree(_lines);
        foreach (var line in _lines) line.Speed = s_AnimSpd;
    }

    protected override void OnUpdate()
    {
        // An empty list counts as all played, so a copy without animators goes at its first
        // update.
        if (_lines.TrueForAll(EffectSpawn.HasPlayed)) Object.Destroy();
    }
}
