/*
 * Places sparkles round an ellipse one after another and destroys itself after the last. The Entry
 * overloads all lead to the longest one, which copies the template and stores the sizes, times and
 * display flag. OnUpdate waits for m_bDisp and then follows m_eProc: ProcApp spawns the sparkles,
 * and ProcLastApp waits for the last one to die. Announce runs with the first sparkle, so the
 * sound and the mark begin when the ring does.
 */
using System.Diagnostics.CodeAnalysis;
using static Kelu.Game._eEFF_CIRCLE_KIRA_PROC_DEF;

namespace Kelu.Game;

public enum _eEFF_CIRCLE_KIRA_PROC_DEF
{
    eEFF_CIRCLE_KIRA_PROC_APP, eEFF_CIRCLE_KIRA_PROC_LAST_APP, eEFF_CIRCLE_KIRA_PROC_END, eEFF_CIRCLE_KIRA_PROC_MAX,
}

/// <summary>The ring of success: sparkles that run clockwise round an ellipse. It goes with its last sparkle.</summary>
public sealed class eff_PT_CircleKira : Component
{
    public const SE c_eSoundDef = SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI;
    public const float c_fMaxFrame = 30;
    public const int c_iMaxApp = 15;

    static readonly Vector3 c_vec3Pos_FaceOffset = new(0, -115.5f, 0);

    public SceneObject? m_resPtKira;
    public SceneObject? m_resFace;
    public float m_fHeight = 300;
    public float m_fWidth = 300;
    public float m_fMaxFrame = c_fMaxFrame;
    public int m_iMaxApp = c_iMaxApp;
    public float m_fScale = 1;
    public bool m_bDisp = true;
    public bool m_bDispFace;
    public _eEFF_CIRCLE_KIRA_PROC_DEF m_eProc;

    float m_fFrame;
    /// <summary>
    /// A float although it counts whole sparkles, so that the division in ProcApp keeps its
    /// fraction; as an int, 1 / 15 would give 0.
    /// </summary>
    float m_iAppNum;
    /// <summary>
    /// While null, each sparkle keeps the order it was spawned with. A change reaches only the
    /// sparkles still to come.
    /// </summary>
    int? m_iSortingOrder;
    SceneObject? m_objLastOne;

    /// <param name="in_fHeight">The upright radius.</param>
    /// <param name="in_bDisp">False lets it wait for <see cref="SetDispStart"/>.</param>
    [return: NotNullIfNotNull(nameof(in_objPtKiraPrefab))]
    public static eff_PT_CircleKira? Entry(
        SceneObject? in_objPtKiraPrefab, float in_fx, float in_fy, float in_fHeight, float in_fWidth,
        float in_fMaxFrame = c_fMaxFrame, float in_fMaxApp = c_iMaxApp, bool in_bDisp = true) =>
        Entry(in_objPtKiraPrefab, null, in_fx, in_fy, defineApl.Z_EFF, in_fHeight, in_fWidth, in_fMaxFrame, in_fMaxApp, in_bDisp);

    /// <summary>
    /// Takes the depth from the caller instead of defineApl.Z_EFF, and uses the default time and
    /// number of sparkles.
    /// </summary>
    [return: NotNullIfNotNull(nameof(in_objPtKiraPrefab))]
    public static eff_PT_CircleKira? Entry_Z(
        SceneObject? in_objPtKiraPrefab, float in_fx, float in_fy, float in_fz, float in_fHeight, float in_fWidth) =>
        Entry(in_objPtKiraPrefab, null, in_fx, in_fy, in_fz, in_fHeight, in_fWidth, c_fMaxFrame, c_iMaxApp, true);

    [return: NotNullIfNotNull(nameof(in_objPtKiraPrefab))]
    public static eff_PT_CircleKira? Entry(
        SceneObject? in_objPtKiraPrefab, SceneObject? in_resPtKira, float in_fx, float in_fy, float in_fHeight, float in_fWidth,
        float in_fMaxFrame, float in_fMaxApp) =>
        Entry(in_objPtKiraPrefab, in_resPtKira, in_fx, in_fy, defineApl.Z_EFF, in_fHeight, in_fWidth, in_fMaxFrame, in_fMaxApp,
            true);

    /// <param name="in_resPtKira">Another sparkle than the template's, or null.</param>
    [return: NotNullIfNotNull(nameof(in_objPtKiraPrefab))]
    public static eff_PT_CircleKira? Entry(
        SceneObject? in_objPtKiraPrefab, SceneObject? in_resPtKira, float in_fx, float in_fy, float in_fz, float in_fHeight,
        float in_fWidth, float in_fMaxFrame, float in_fMaxApp, bool in_bDisp)
    {
        if (!Given.Is(in_objPtKiraPrefab, "in_objPtKiraPrefab is null!!!")) return null;
        var ring = GetComponentSub(EffectSpawn.CopyAt(in_objPtKiraPrefab, new(in_fx, in_fy, in_fz)))!;
        if (in_resPtKira != null) ring.m_resPtKira = in_resPtKira;
        (ring.m_fHeight, ring.m_fWidth) = (in_fHeight, in_fWidth);
        (ring.m_fMaxFrame, ring.m_iMaxApp, ring.m_bDisp) = (in_fMaxFrame, (int)in_fMaxApp, in_bDisp);
        return ring;
    }

    public static eff_PT_CircleKira? GetComponentSub(SceneObject? obj) => obj?.Get<eff_PT_CircleKira>();

    public static void LoadSE() => SoundManager.loadSE(c_eSoundDef);

    public void SetDispStart() => m_bDisp = true;

    /// <summary>Adds the OK mark, if the ring has not begun yet.</summary>
    public void SetDispFace() => m_bDispFace = true;

    public void SetScale(float fScale) => m_fScale = fScale;

    /// <summary>By default the sparkles lie before all that is flat.</summary>
    public void SetSortingOrder(int iSortingOrder) => m_iSortingOrder = iSortingOrder;

    public void SetLayer(eSYS_LAYER_DEF eLayer) => Object.SetLayerOfTree((int)eLayer);

    public void SetPosion(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    protected override void OnUpdate()
    {
        // No frames are counted while the ring waits, so it begins with its first sparkle whenever
        // SetDispStart is called.
        if (!m_bDisp) return;
        if (m_eProc == eEFF_CIRCLE_KIRA_PROC_APP) ProcApp();
        else if (m_eProc == eEFF_CIRCLE_KIRA_PROC_LAST_APP) ProcLastApp();
    }

    void ProcApp()
    {
        m_fFrame += qzSysDef.qzCOUNT_UP();
        // The share of sparkles already placed is also the share of m_fMaxFrame at which the next
        // is due. With 30 frames and 15 sparkles, the first is due at once, the second at frame 2
        // and the last at frame 28. Math.Max prevents a division by zero.
        float share = m_iAppNum / Math.Max(m_iMaxApp, 1);
        // One update spawns one sparkle at most, so a ring that needs several per update falls
        // behind its time but leaves none out.
        if (m_fFrame < m_fMaxFrame * share) return;
        if (m_iAppNum == 0) Announce();

        // Counts this sparkle, while share keeps the old count that its place depends on. With an
        // m_iMaxApp of 0 or 1, the first sparkle is also the last.
        bool isLast = ++m_iAppNum >= m_iMaxApp;
        // Starts at the bottom and goes up the left side: a share of 0 gives (0, -height), 0.25
        // gives (-width, 0) and 0.5 gives (0, height).
        var place = new Vector3(-m_fWidth * Maths.Sin(share * 360), -m_fHeight * Maths.Cos(share * 360), 0);
        // The last sparkle must not remove itself, because ProcLastApp asks after it to learn when
        // the ring is over.
        var sparkle = ParticleFamily.Spawn(m_resPtKira, Object, place, removesItself: !isLast);
        qzParticle.SetLayer(sparkle, Object.Layer, true);
        qzParticle.SetScaleAll(sparkle, m_fScale);
        if (m_iSortingOrder is { } order) qzModel_Material.SetSortingOrder(sparkle, order);
        if (isLast) (m_objLastOne, m_eProc) = (sparkle, eEFF_CIRCLE_KIRA_PROC_LAST_APP);
    }

    void Announce()
    {
        SoundManager.playSEoneShot(c_eSoundDef);
        if (!m_bDispFace || eff_PT_ox.EntryEff_Heart(m_resFace, Object.Position + c_vec3Pos_FaceOffset) is not { } mark) return;
        mark.SetAppMode(_EFF_PT_OX_APP_DEF._EFF_PT_OX_APP_SP);
        mark.SetSePlayOff();
    }

    void ProcLastApp()
    {
        // If no last sparkle was spawned, there is nothing to wait for and the ring ends at once.
        if (m_objLastOne != null && qzParticle.IsAlive(m_objLastOne)) return;
        m_eProc = eEFF_CIRCLE_KIRA_PROC_END;
        Object.Destroy();
    }
}
