/*
 * Shows a cut effect whose animated model is made in OnStarted as a child of the component's own
 * object. OnUpdate watches that child's animator and keeps the result in s_bEnd, which CheckEnd
 * reports. SetInit leaves the removal to the caller, while SetInit_Kill sets s_bKill so that the
 * effect releases itself.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public enum EF_CUT_PATTERN { NORMAL }

/// <summary>The flash of a cut.</summary>
public sealed class eff_EF_Cut_00 : Component
{
    const float NormalScale = 100;

    public SceneObject p_EffectData = null!;

    SceneObject? s_EffectObj;
    bool s_bKill;
    bool s_bEnd;

    /// <summary>It stays until <see cref="Release"/>.</summary>
    [return: NotNullIfNotNull(nameof(in_EffectData))]
    public static eff_EF_Cut_00? SetInit(
        SceneObject? in_EffectData, SceneObject? in_OyaData, EF_CUT_PATTERN in_PatternNo, Vector3 in_Pos)
    {
        if (!Given.Template(in_EffectData)) return null;
        var flash = EffectSpawn.CopyUnder(in_EffectData, in_OyaData, in_Pos).Get<eff_EF_Cut_00>()!;
        flash.Object.LocalScale = new(NormalScale);
        return flash;
    }

    /// <summary>
    /// Returns nothing, since the flash may be gone as soon as it has played; a refused template
    /// simply spawns nothing.
    /// </summary>
    public static void SetInit_Kill(
        SceneObject? in_EffectData, SceneObject? in_OyaData, EF_CUT_PATTERN in_PatternNo, Vector3 in_Pos) =>
        SetInit(in_EffectData, in_OyaData, in_PatternNo, in_Pos)?.s_bKill = true;

    public bool CheckEnd() => s_bEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        s_EffectObj = EffectSpawn.CopyUnder(p_EffectData, Object, Vector3.Zero);
        qzModelUtil.SetLayer(s_EffectObj, eSYS_LAYER_DEF.eL_2D_COM);
    }

    protected override void OnUpdate()
    {
        // Once true it stays true, and the animator is no longer looked up.
        s_bEnd = s_bEnd || EffectSpawn.HasPlayed(s_EffectObj!.GetInTree<Animator>());
        if (s_bEnd && s_bKill) Release();
    }
}
