/*
 * Offers the ways to ask for a burst: once, for a number of frames, tied to an object, or repeated
 * at one. Single bursts go through BurstOnce and timed ones through LoopFor, and both get their
 * effect from entryLight. EntryFollow adds a FOLLOW_FUNC on a child object, whose OnUpdate calls
 * back into EntryPTLightEx_Se; m_FollowFunc holds the one that is active.
 */
using Size = Kelu.Game.EFF_PT_LIGHT_EX_TYPE;

namespace Kelu.Game;

public sealed partial class eff_PT_LightEx
{
    FOLLOW_FUNC? m_FollowFunc;

    /// <summary>One that bursts sparkles of a kind, for a game to keep.</summary>
    public static eff_PT_LightEx Build(SceneObject? parent, EFF_PT_LIGHT_EX kind)
    {
        var template = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_LightEx);
        var light = eff_PT_Common.InstantiateCustomEffect<eff_PT_LightEx>(template, parent)!;
        // Sets the kind and its template now, so that Prepare need not load it at the first burst.
        // A template shared through SetLightType_Prefab still replaces it in OnStarted.
        light.LoadLightType(kind);
        return light;
    }

    public void EntryPTLightEx(SceneObject objPos, Size eType = Size.NORMAL) => EntryPTLightEx(objPos, Vector3.Zero, eType);

    public void EntryPTLightEx(SceneObject objPos, Vector3 vec3Off_2D, Size eType = Size.NORMAL) =>
        BurstOnce(objPos, eType, sounds: true, vec3Off_2D);

    public void EntryPTLightEx_Se(SceneObject objPos, bool bSe, Vector3 vec3Off_2D = default) =>
        BurstOnce(objPos, Size.NORMAL, bSe, vec3Off_2D);

    /// <summary>Sparkles on for so many frames.</summary>
    public void EntryPTLightEx_SeFrame(SceneObject objPos, bool bSe, float fFrame, Vector3 v3Offset = default)
    {
        if (IsSupported()) LoopFor(entryLight(objPos, Size.NORMAL, removesItself: false, bSe, v3Offset), fFrame);
    }

    public void EntryPTLightEx_Frame(SceneObject objPos, Size eType, float fFrame = FRAME_RELEASE) =>
        LoopFor(entryLight(objPos, eType, removesItself: false, sounds: true, Vector3.Zero), fFrame);

    /// <summary>The burst stays with the object while it lasts.</summary>
    public void EntryPTLightEx_Parent(SceneObject objPos, Size eType, Vector3 vecOffSet = default)
    {
        // Spawned without an offset, because vecOffSet goes to the task that ties the burst to the
        // object.
        if (BurstOnce(objPos, eType, sounds: true, Vector3.Zero) is { } burst)
            task_ModelParent.EntryOffSet(burst, objPos, vecOffSet);
    }

    /// <summary>Bursts silently at the object every so many frames, until <see cref="ReleaseFollow"/>.</summary>
    public void EntryFollow(SceneObject targetObj, float interFrm)
    {
        // Only a warning: the new follower still takes the place of the old one, which
        // ReleaseFollow destroys first.
        if (m_FollowFunc != null) qzDebug.Warning("EntryFollow : don't double entry!");
        ReleaseFollow();
        m_FollowFunc = FOLLOW_FUNC.Entry(this, targetObj, interFrm);
    }

    public void ReleaseFollow()
    {
        m_FollowFunc?.Object.Destroy();
        // Cleared so that a second release does nothing and the next EntryFollow gives no warning.
        m_FollowFunc = null;
    }

    SceneObject? BurstOnce(SceneObject target, Size size, bool sounds, Vector3 offset) =>
        IsSupported() ? entryLight(target, size, removesItself: true, sounds, offset) : null;

    void LoopFor(SceneObject? burst, float frames)
    {
        if (burst == null) return;
        // These bursts are spawned not to remove themselves, so the timed callback is what ends
        // them.
        qzParticle.SetLoop(burst, true);
        task_Func.Entry_Frame(burst, frames, callbackLight, burst);
    }

    /// <summary>Keeps its owner bursting at an object.</summary>
    public sealed class FOLLOW_FUNC : Component
    {
        eff_PT_LightEx m_cmpOya = null!;
        SceneObject? m_TargetObj;
        float m_interFrm;
        float m_frm;

        /// <summary>
        /// Sits on a child object of its own, so ReleaseFollow can destroy that whole object and
        /// leave the owner alone.
        /// </summary>
        public static FOLLOW_FUNC Entry(eff_PT_LightEx oya, SceneObject targetObj, float interFrm) =>
            oya.Object.AddChild(nameof(FOLLOW_FUNC))
                .Add(new FOLLOW_FUNC { m_cmpOya = oya, m_TargetObj = targetObj, m_interFrm = interFrm });

        protected override void OnUpdate()
        {
            m_frm += qzSysDef.qzCOUNT_UP();
            if (m_frm < m_interFrm) return;
            // Keeps the excess, so the interval holds on average: with a step of 2 and an interval
            // of 5, bursts come at 6, 10, 16 and 20.
            m_frm -= m_interFrm;
            if (m_TargetObj != null) m_cmpOya.EntryPTLightEx_Se(m_TargetObj, false);
        }
    }
}
