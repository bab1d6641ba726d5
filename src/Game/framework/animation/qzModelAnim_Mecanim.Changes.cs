/*
 * Starts states on an animator, at a point given as normalised time, frames or seconds. The
 * variants convert their units and end in one of the two ChangeAnim_NormalizeTime methods that
 * call Play, one by hash and one by name. Both ask TakesChanges first, so a missing animator or an
 * inactive object is left as it is. The delayed variant packs its arguments into a record, which
 * task_Func hands back to cbChangeAnim_Second.
 */
namespace Kelu.Game;

// Every fade here is a share of the length of the state that is left, and the hash 0 stands for that state.
public static partial class qzModelAnim_Mecanim
{
    const int CurrentState = 0;

    public static void ChangeAnim_NormalizeTime(Animator? in_clsAnimator, int iHash, int iLayer, float fFade, float fStart)
    {
        // The check must come first, since FadeSeconds reads the animator's current state.
        if (TakesChanges(in_clsAnimator))
            in_clsAnimator.Play(iHash, FadeSeconds(in_clsAnimator, iHash, iLayer, fFade), fStart, iLayer);
    }

    public static void ChangeAnim_NormalizeTime(Animator? in_clsAnimator, int iLayer, float fFade, float fStart) =>
        ChangeAnim_NormalizeTime(in_clsAnimator, CurrentState, iLayer, fFade, fStart);

    public static void ChangeAnim_NormalizeTime(Animator? in_clsAnimator, string strState, int iLayer, float fFade, float fStart)
    {
        // Play takes the name itself; the hash only serves FadeSeconds, to find the layer when any
        // layer will do.
        if (TakesChanges(in_clsAnimator))
            in_clsAnimator.Play(strState, FadeSeconds(in_clsAnimator, Animator.Hash(strState), iLayer, fFade), fStart, iLayer);
    }

    /// <summary>Starts at a random point, so that like things don't move in step.</summary>
    public static void ChangeAnim_NormalizeTime(Animator? in_clsAnimator, string strState, int iLayer, float fFade) =>
        ChangeAnim_NormalizeTime(in_clsAnimator, strState, iLayer, fFade, Chance.Value);

    /// <summary>
    /// Takes fStart as normalised time, not seconds: 0.5 is the middle of the state.
    /// </summary>
    public static void SetTime(Animator? in_clsAnimator, int iHash, int iLayer, float fFade, float fStart) =>
        ChangeAnim_NormalizeTime(in_clsAnimator, iHash, iLayer, fFade, fStart);

    /// <summary>Plays the state on whichever layer has it.</summary>
    public static void SetTime_String(Animator? in_clsAnimator, string strState, int iLayer, float fFade, float fStart) =>
        ChangeAnim_NormalizeTime(in_clsAnimator, strState, Animator.AnyLayer, fFade, fStart);

    /// <summary>Counts every state as sixty frames long: frame 30 is its middle.</summary>
    public static void SetFrame(Animator? in_clsAnimator, int iHash, int iLayer, float fFadeFrame, float fStartFrame) =>
        SetTime(in_clsAnimator, iHash, iLayer, fFadeFrame / qzSysDef._FPS_UPDATE, fStartFrame / qzSysDef._FPS_UPDATE);

    public static void SetReset(Animator? in_clsAnimator, int iLayer) => SetTime(in_clsAnimator, CurrentState, iLayer, 0, 0);

    /// <summary>
    /// Measures the current state, so a layer that plays nothing has length 0 and the call changes
    /// nothing.
    /// </summary>
    public static void ChangeAnim_Second(Animator? in_clsAnimator, int iLayer, float fFade, float fSecond) =>
        ChangeAnim_Second(in_clsAnimator, CurrentState, iLayer, fFade, fSecond, MaxTime(in_clsAnimator, iLayer));

    public static void ChangeAnim_Second(
        Animator? in_clsAnimator, int iHash, int iLayer, float fFade, float fSecond, float fLength)
    {
        // Turns seconds into normalised time: second 1.5 of a length of 3 starts at 0.5. Without a
        // length there is nothing to divide by, and the call is dropped.
        if (fLength > 0) SetTime(in_clsAnimator, iHash, iLayer, fFade, fSecond / fLength);
    }

    /// <summary>
    /// Restarts the current state, not the named clip; the clip only supplies the length that
    /// fSecond is divided by. An unknown name gives 0, and so no change.
    /// </summary>
    public static void ChangeAnim_Second_ClipName(
        Animator? in_clsAnimator, int iLayer, float fFade, float fSecond, string strClipName) =>
        ChangeAnim_Second(in_clsAnimator, CurrentState, iLayer, fFade, fSecond,
            MaxTime_DirectClipNeme(in_clsAnimator, strClipName));

    /// <summary>After so many frames, jumps to a second of whatever state is playing then.</summary>
    public static void ChangeAnim_SecondWithCallBack(
        Animator? in_clsAnimator, int iLayer, float fDelayFrame, float fSecond, string strClipName)
    {
        // Needed here although the later change checks again, because the animator's object is
        // read to register the delay.
        if (IsAbsent(in_clsAnimator)) return;
        var change = new clsModelAnimCallBackInfo(in_clsAnimator, iLayer, m_fFadeTime: 0, fSecond, strClipName);
        task_Func.Entry_Frame(in_clsAnimator.Object, fDelayFrame, cbChangeAnim_Second, change);
    }

    static void cbChangeAnim_Second(object? value)
    {
        // The order follows the record's parameters. Layer aside, fade and second are both floats,
        // so swapping them would still compile.
        var (animator, layer, fade, second, clipName) = (clsModelAnimCallBackInfo)value!;
        ChangeAnim_Second_ClipName(animator, layer, fade, second, clipName);
    }

    /// <summary>
    /// A missing animator is logged by IsAbsent, while an inactive object is passed over silently.
    /// </summary>
    static bool TakesChanges([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] Animator? animator) =>
        !IsAbsent(animator) && animator.Object.ActiveInTree;

    /// <summary>
    /// A fade of 0.25 out of a state of 2 seconds lasts 0.5 seconds. AnyLayer is no layer whose
    /// state could be read, so it is first resolved to the one that has the hash.
    /// </summary>
    static float FadeSeconds(Animator animator, int hash, int layer, float fade) =>
        fade * animator.State(layer == Animator.AnyLayer ? animator.LayerOf(hash) : layer).Length;

    sealed record clsModelAnimCallBackInfo(
        Animator m_clsAnimator, int m_iLayerNum, float m_fFadeTime, float m_fSecond, string m_strClipName);
}
