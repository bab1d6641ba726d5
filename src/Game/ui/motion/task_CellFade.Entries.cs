/*
 * Creates tweens and gets them ready to run. The entry forms lead to AddTo, which puts a new tween
 * on the object, and to Begin, which collects the parts, records the base and shows the first
 * value. Offset, colours, callback and release flags are written after Begin has returned, so
 * Begin can't use them. A null object logs an error and gives null, which the forms pass along
 * without throwing.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

// Usually there is one pass, from 0 to 1 or back. With useBase the values are factors on the object's present alpha or scale.
// The forms that end in _Kill remove themselves after the last pass, with killObject their object too; the ApplyAll forms fade
// inactive parts as well.
public partial class task_CellFade
{
    /// <summary>
    /// With INOUT and endless loops the size starts at 0.8, grows to 1 and comes back, over and
    /// over.
    /// </summary>
    const float PulseLowScale = 0.8f;

    [return: NotNullIfNotNull(nameof(obj))]
    public static task_CellFade? EntryTask(
        SceneObject? obj, eCELLFADE_TYPE type, eCELLFADE_MODE mode, float frames, int loops = 1, float fadeIn = 1,
        float fadeOut = 0, bool useBase = false) =>
        AddTo(obj, type, mode, frames, loops, fadeIn, fadeOut)?.Begin(useBase, includeInactive: false);

    [return: NotNullIfNotNull(nameof(obj))]
    public static task_CellFade? EntryTaskApplyAll(
        SceneObject? obj, eCELLFADE_TYPE type, eCELLFADE_MODE mode, float frames, int loops = 1, float fadeIn = 1,
        float fadeOut = 0, bool useBase = false) =>
        AddTo(obj, type, mode, frames, loops, fadeIn, fadeOut)?.Begin(useBase, includeInactive: true);

    public static void EntryTask_Kill(
        SceneObject? obj, eCELLFADE_TYPE type, eCELLFADE_MODE mode, float frames, int loops = 1, float fadeIn = 1,
        float fadeOut = 0, bool useBase = false, bool killObject = false, Action<task_CellFade, Component?>? callback = null,
        Component? callbackComponent = null)
    {
        if (EntryTask(obj, type, mode, frames, loops, fadeIn, fadeOut, useBase) is not { } tween)
            return;
        tween.ReleaseAtEnd(killObject);
        (tween.m_funcCallBack, tween.m_scrCallBack) = (callback, callbackComponent);
    }

    public static void EntryTaskApplyAll_Kill(
        SceneObject? obj, eCELLFADE_TYPE type, eCELLFADE_MODE mode, float frames, int loops = 1, float fadeIn = 1,
        float fadeOut = 0, bool useBase = false, bool killObject = false) =>
        EntryTaskApplyAll(obj, type, mode, frames, loops, fadeIn, fadeOut, useBase)?.ReleaseAtEnd(killObject);

    /// <summary>Each pass runs evenly from one colour to the other, and the next one back.</summary>
    [return: NotNullIfNotNull(nameof(obj))]
    public static task_CellFade? EntryTask_Color(
        SceneObject? obj, Color32 start, Color32 end, eCELLFADE_MODE mode, float frames, int loops, bool killObject)
    {
        // Apply has no case for COLOR, so the first value that Begin applies changes nothing and
        // the colours can be filled in afterwards.
        var tween = EntryTaskApplyAll(obj, eCELLFADE_TYPE.COLOR, mode, frames, loops, 1, 0, useBase: false);
        if (tween is not null)
            (tween.m_StartCol, tween.m_EndCol, tween.m_bCellKill) = (start, end, killObject);
        return tween;
    }

    [return: NotNullIfNotNull(nameof(obj))]
    public static task_CellFade? EntryTask_Color_Kill(
        SceneObject? obj, Color32 start, Color32 end, eCELLFADE_MODE mode, float frames, int loops, bool killObject)
    {
        var tween = EntryTask_Color(obj, start, end, mode, frames, loops, killObject);
        // EntryTask_Color has already stored killObject, so this one flag is enough. As
        // ReleaseAtEnd is not used, an endless tween logs no warning here.
        tween?.m_bAutoRelease = true;
        return tween;
    }

    /// <summary>IN slides the object from its place plus the offset to its place, OUT away again.</summary>
    [return: NotNullIfNotNull(nameof(obj))]
    public static task_CellFade? EntryTask_Pos(SceneObject? obj, eCELLFADE_MODE mode, float frames, int loops, Vector3 offset)
    {
        // In and out are swapped against the default, because the value is the share of the
        // offset. With IN, an offset of 100 and a place of 20, the object runs from 120 to 20.
        var tween = EntryTask(obj, eCELLFADE_TYPE.POS, mode, frames, loops, 0, 1, useBase: true);
        tween?.m_vec3Len_UsePos = offset;
        return tween;
    }

    /// <summary>The usual endless pulse.</summary>
    [return: NotNullIfNotNull(nameof(obj))]
    public static task_CellFade? EntryTask_DefInOut(SceneObject? obj, bool useBase) =>
        EntryTask(obj, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_ANIM_DEF_INOUT, -1, 1, PulseLowScale, useBase);

    public static task_CellFade? GetComponent(SceneObject obj) => obj.Get<task_CellFade>();

    /// <summary>
    /// AddTo adds a tween at each call and doesn't look for an older one, so an object can carry
    /// several.
    /// </summary>
    public static List<task_CellFade> GetComponent_All(SceneObject obj) => obj.GetAll<task_CellFade>();

    static task_CellFade? AddTo(
        SceneObject? obj, eCELLFADE_TYPE type, eCELLFADE_MODE mode, float frames, int loops, float fadeIn, float fadeOut)
    {
        if (obj == null)
        {
            qzDebug.Error("ERROR!! in_objCellData = null");
            return null;
        }
        return obj.Add(new task_CellFade
        {
            m_eFadeType = type,
            m_eFadeMode = mode,
            m_fFrame = frames,
            m_iLoopNo = loops,
            m_fFadeIn = fadeIn,
            m_fFadeOut = fadeOut,
        });
    }

    task_CellFade Begin(bool useBase, bool includeInactive)
    {
        // The order counts: alpha needs the renderers before TakeBase reads a colour from them,
        // and the base must be read before Apply changes it.
        if (m_eFadeType == eCELLFADE_TYPE.ALPHA)
            CollectRenderers(includeInactive);
        if (useBase)
            TakeBase();
        // Shows the first value at once, so an object that fades in doesn't flash up whole before
        // its first update: IN and INOUT begin at the out value, OUT and OUTIN at the in value.
        // POS is left out because its offset is still zero here.
        if (m_eFadeType != eCELLFADE_TYPE.POS)
            Apply(m_eFadeMode is eCELLFADE_MODE.OUT or eCELLFADE_MODE.OUTIN ? m_fFadeIn : m_fFadeOut);
        m_bStart = true;
        return this;
    }

    void ReleaseAtEnd(bool killObject)
    {
        // -1 means endless, so no last pass comes to trigger the release; the flags are set all
        // the same.
        if (m_iLoopNo == -1)
            qzDebug.Warning("WARNING!! in_iLoopNo = -1");
        (m_bAutoRelease, m_bCellKill) = (true, killObject);
    }
}
