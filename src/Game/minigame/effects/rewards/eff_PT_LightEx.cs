/*
 * Spawns sparkle bursts where a 2D camera sees a target. The setters store the kind, template,
 * camera, sorting and depth, and entryLight applies them to each new burst, so a change does not
 * reach those already spawned. Prepare first fills in a missing template or camera.
 * s_objFile_Prefab is shared by all instances and replaces the template of each one that starts
 * while it is set.
 */
namespace Kelu.Game;

public enum EFF_PT_LIGHT_EX { ORANGE_00, BLUE_00, COLORFUL_00, COLORFUL_01, SPREAD_00, CIRCLE_00, MAX }

public enum EFF_PT_LIGHT_EX_TYPE { NONE, NORMAL, BIG, MAX }

/// <summary>
/// Bursts sparkles of one kind at the screen position of any model or sprite. A scene keeps one and asks it as often as it likes.
/// </summary>
public sealed partial class eff_PT_LightEx : Component
{
    public const float FRAME_RELEASE = 120;

    /// <summary>
    /// Indexed by EFF_PT_LIGHT_EX, so both must keep the same order: COLORFUL_00 is 2 and gives
    /// PT_Light_01_00. The null belongs to MAX and adds nothing to the name.
    /// </summary>
    static readonly string?[] m_strFile = ["_00_00", "_00_01", "_01_00", "_01_10", "_02_00", "_04_00", null];
    static SceneObject? s_objFile_Prefab;

    public EFF_PT_LIGHT_EX m_ePTLight;
    public Camera? m_camera2D;
    public SceneObject? m_objFile_Prefab;

    /// <summary>Less than 1 where a full burst would hide what it praises.</summary>
    public float BurstSize = 1;

    eSYS_SORTING_LAYER_DEF m_eSortingLayer;
    int? m_iSortingOrder;
    /// <summary>
    /// While null, a burst takes the depth that belongs to its layer.
    /// </summary>
    float? m_fPos_Z;

    public static SceneObject? LoadPrefab(EFF_PT_LIGHT_EX ePTLight) => ParticleFamily.Load("PT_Light" + m_strFile[(int)ePTLight]);

    /// <summary>Every one that starts from now on bursts this template instead of its own.</summary>
    public static void SetLightType_Prefab(EFF_PT_LIGHT_EX ePTLight, SceneObject? objFile_Prefab) =>
        s_objFile_Prefab = objFile_Prefab;

    /// <summary>
    /// Instances that took the shared template when they started keep it.
    /// </summary>
    public static void ClearLightType_Prefab() => s_objFile_Prefab = null;

    public static void LoadSE() => PraiseSound.Load(Praise.Stars);

    public void LoadLightType(EFF_PT_LIGHT_EX ePTLight) => SetLigthType(ePTLight, LoadPrefab(ePTLight));

    /// <summary>
    /// Loads nothing itself; if the template is null, Prepare finds one before the next burst.
    /// </summary>
    public void SetLigthType(EFF_PT_LIGHT_EX ePTLight, SceneObject? objFile_Prefab) =>
        (m_ePTLight, m_objFile_Prefab) = (ePTLight, objFile_Prefab);

    public void SetLayer(eSYS_LAYER_DEF eLayer) => m_camera2D = qzModel_Camera.GetCamera(eLayer);

    public void SetSortingLayer(eSYS_SORTING_LAYER_DEF eSortingLayer) => m_eSortingLayer = eSortingLayer;

    public void SetSortingOrder(int iSortingOrder) => m_iSortingOrder = iSortingOrder;

    public void SetZ(float fPos_Z) => m_fPos_Z = fPos_Z;

    public void ReleasePTLightEx(SceneObject? objParticle) => qzParticle.Release(objParticle);

    public void callbackLight(object? param) => ReleasePTLightEx(param as SceneObject);

    protected override void OnStarted()
    {
        // Wins even over a template that was set before the start.
        if (s_objFile_Prefab != null) m_objFile_Prefab = s_objFile_Prefab;
        Prepare();
    }

    // Also before each burst, which may be asked for before the first update.
    void Prepare()
    {
        // Fills only what is null, so it can run before each burst without undoing a choice made
        // through the setters.
        if (m_objFile_Prefab == null) m_objFile_Prefab = s_objFile_Prefab != null ? s_objFile_Prefab : LoadPrefab(m_ePTLight);
        if (m_camera2D == null) m_camera2D = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
    }

    bool IsSupported()
    {
        // Relies on the order of the enum: CIRCLE_00 and whatever follows it are refused, so a new
        // supported kind has to stand before it.
        if (m_ePTLight >= EFF_PT_LIGHT_EX.CIRCLE_00) qzDebug.Warning($"not support no{m_ePTLight}");
        return m_ePTLight < EFF_PT_LIGHT_EX.CIRCLE_00;
    }

    SceneObject? entryLight(SceneObject target, EFF_PT_LIGHT_EX_TYPE size, bool removesItself, bool sounds, Vector3 offset)
    {
        Prepare();
        if (m_objFile_Prefab == null) return null;
        var layer = qzModel_Camera.GetCamera_Layer(m_camera2D);
        // Only a warning; the burst is spawned all the same.
        if (qzModel_Camera.GetLayer_CameraTypeEx(layer) != eMODEL_CAMERA_TYPE_DEF._2D) qzDebug.Warning("not support camera");

        var burst = qzParticle.Entry(m_objFile_Prefab, Vector3.Zero, removesItself);
        burst.SetParent(Object);
        setPara(burst, size, sounds);
        qzParticle.SetLayer(burst, layer, true);
        if (m_eSortingLayer != eSYS_SORTING_LAYER_DEF.eSL_DEFAULT) qzParticle.SetSortingLayer(burst, m_eSortingLayer);
        if (m_iSortingOrder is { } order) qzModel_Material.SetSortingOrder(burst, order);
        // Set after SetParent, as a world position, so the parent's own place does not shift the
        // burst. The offset is added after the depth is chosen, so its Z counts on top: a depth of
        // 10 and an offset Z of 2 give 12.
        burst.Position = EffectSpawn.SeenBy(m_camera2D, target).WithZ(m_fPos_Z ?? EffectSpawn.DepthOn(layer)) + offset;
        return burst;
    }

    void setPara(SceneObject burst, EFF_PT_LIGHT_EX_TYPE size, bool sounds)
    {
        // With a BurstSize of 1, a COLORFUL burst gets 0.6, or 0.9 when BIG, and the other
        // supported kinds get 1 or 1.5.
        float factor = m_ePTLight is EFF_PT_LIGHT_EX.COLORFUL_00 or EFF_PT_LIGHT_EX.COLORFUL_01 ? 0.6f * BurstSize : BurstSize;
        if (IsSupported() && size == EFF_PT_LIGHT_EX_TYPE.BIG) factor *= 1.5f;
        qzParticle.SetScaleAll(burst, factor);
        // The same factor goes to the emitter's lifetime, so size and lifetime change together.
        qzParticle.SetEmitterLifeTime(burst, factor);
        if (sounds) PraiseSound.Play(Praise.Stars);
    }
}
