/*
 * Measures what an animator plays, in seconds, frames or normalised time. Progress comes from
 * qzGetCurrentAnimatorStateInfo, which answers an empty state for a missing animator or an
 * inactive object, so that readings fall to 0. Lengths come either from the current state
 * (MaxTime) or from the controller's clips (the Direct methods, through ClipsOf), and these can
 * differ. The now-methods multiply such a length by FirstPass, the progress capped at one pass.
 */
namespace Kelu.Game;

public static partial class qzModelAnim_Mecanim
{
    public static StateInfo qzGetCurrentAnimatorStateInfo(Animator? in_clsAnimator, int iLayer) =>
        !IsAbsent(in_clsAnimator) && in_clsAnimator.Object.ActiveInTree ? in_clsAnimator.State(iLayer) : default;

    /// <summary>The seconds of the layer's current state.</summary>
    public static float MaxTime(Animator? in_clsAnimator, int iLayer)
    {
        // Returns early so that a missing animator isn't also reported as playing nothing.
        if (IsAbsent(in_clsAnimator)) return 0;
        float length = qzGetCurrentAnimatorStateInfo(in_clsAnimator, iLayer).Length;
        if (length <= 0) qzDebug.Warning($"{in_clsAnimator} plays nothing on layer {iLayer}.");
        return length;
    }

    /// <summary>The seconds of one of the controller's clips; without an index, of what should be its only one.</summary>
    public static float MaxTime_Direct(Animator? in_clsAnimator, int iClip = -1)
    {
        if (ClipsOf(in_clsAnimator) is not { } clips) return 0;
        // Several clips are reported, but the first is still measured.
        if (iClip < 0 && clips.Count > 1) qzDebug.Report($"{in_clsAnimator} has several clips; the first is measured.");
        // The default -1 becomes 0. A given index must be below the number of clips.
        return clips[Math.Max(iClip, 0)].Length;
    }

    /// <summary>The seconds of the first clip whose name contains the text.</summary>
    public static float MaxTime_DirectClipNeme(Animator? in_clsAnimator, string? strClipName)
    {
        if (ClipsOf(in_clsAnimator) is not { } clips) return 0;
        // Every name contains the empty text, so without this condition an empty name would match
        // the first clip. As it is, the search is skipped and ends in the warning and 0.
        for (int i = 0; i < clips.Count && !string.IsNullOrEmpty(strClipName); i++)
            if (clips[i].Name.Contains(strClipName)) return clips[i].Length;
        qzDebug.Warning($"{in_clsAnimator} has no clip \"{strClipName}\".");
        return 0;
    }

    /// <summary>The frames of the first clip, whatever the layer plays.</summary>
    public static float MaxFrame(Animator? in_clsAnimator, int iLayer) => MaxTime_Direct(in_clsAnimator) * qzSysDef._FPS_UPDATE;

    /// <summary>In seconds, despite its name: the callers convert.</summary>
    public static float MaxFrame_Direct(Animator? in_clsAnimator, int iClip) => MaxTime_Direct(in_clsAnimator, iClip);

    /// <summary>The seconds played; a loop stays at its length after the first pass.</summary>
    public static float GetNowTime(Animator? in_clsAnimator, int iLayer) =>
        MaxTime(in_clsAnimator, iLayer) * FirstPass(in_clsAnimator, iLayer);

    /// <summary>
    /// Applies the layer's progress to the named clip's length without checking that this clip is
    /// playing: a clip of 2 seconds at progress 0.25 gives 0.5.
    /// </summary>
    public static float GetNowTime_ClipName(Animator? in_clsAnimator, int iLayer, string strClipName) =>
        MaxTime_DirectClipNeme(in_clsAnimator, strClipName) * FirstPass(in_clsAnimator, iLayer);

    public static float GetNowFrame(Animator? in_clsAnimator, int iLayer) =>
        GetNowTime(in_clsAnimator, iLayer) * qzSysDef._FPS_UPDATE;

    /// <summary>
    /// Answers 0 when the layer is in another state, which looks the same as a state that has just
    /// started.
    /// </summary>
    public static float GetNowNormalizeTime(Animator? in_clsAnimator, int iLayer, int iHash) =>
        GetNowStateHashID(in_clsAnimator, iLayer) == iHash ? GetNowNormalizeTime(in_clsAnimator, iLayer) : 0;

    /// <summary>
    /// FirstPass caps only the top, so a negative time is raised to 0 here and the result stays
    /// between 0 and 1.
    /// </summary>
    public static float GetNowNormalizeTime(Animator? in_clsAnimator, int iLayer) =>
        Math.Max(FirstPass(in_clsAnimator, iLayer), 0);

    public static int GetNowStateHashID(Animator? in_clsAnimator, int iLayer) =>
        getNameHash(qzGetCurrentAnimatorStateInfo(in_clsAnimator, iLayer));

    /// <summary>
    /// Hashes the full path: layer "Body" and state "Walk" give the hash of "Body.Walk".
    /// </summary>
    public static int GetStateHashID(Animator? in_clsAnimator, int iLayer, string strState) =>
        IsAbsent(in_clsAnimator) ? 0 : Animator.Hash($"{in_clsAnimator.LayerName(iLayer)}.{strState}");

    public static int getNameHash(StateInfo clsInfo) => clsInfo.Hash;

    public static bool IsNowStateLoop(Animator? in_clsAnimator, int iLayer) =>
        qzGetCurrentAnimatorStateInfo(in_clsAnimator, iLayer).Loops;

    /// <summary>False too when another state has taken over since.</summary>
    public static bool IsEnd(Animator? in_clsAnimator, int iLayer, int iHash)
    {
        // Must precede the reading of Speed below.
        if (IsAbsent(in_clsAnimator)) return false;
        var state = qzGetCurrentAnimatorStateInfo(in_clsAnimator, iLayer);
        // Played backwards, a state ends at 0 instead of 1. An inactive object reads as time 0,
        // which is no end at a speed of 0 or more.
        return state.Hash == iHash && (in_clsAnimator.Speed < 0 ? state.NormalizedTime <= 0 : state.NormalizedTime >= 1);
    }

    /// <summary>
    /// Compares the current state with its own hash, so only the time decides. A loop counts as
    /// ended once its first pass is over.
    /// </summary>
    public static bool IsEnd(Animator? in_clsAnimator, int iLayer) =>
        IsEnd(in_clsAnimator, iLayer, GetNowStateHashID(in_clsAnimator, iLayer));

    /// <summary>
    /// The time of a loop goes on past 1: 2.3 passes read as 1.
    /// </summary>
    static float FirstPass(Animator? animator, int layer) =>
        Math.Min(qzGetCurrentAnimatorStateInfo(animator, layer).NormalizedTime, 1);

    /// <summary>
    /// Answers null instead of an empty list, so callers that get a list can take its first clip.
    /// </summary>
    static IReadOnlyList<Clip>? ClipsOf(Animator? animator)
    {
        if (IsAbsent(animator)) return null;
        if (animator.Controller?.Clips is { Count: > 0 } clips) return clips;
        qzDebug.Warning($"{animator} has no clips.");
        return null;
    }
}
