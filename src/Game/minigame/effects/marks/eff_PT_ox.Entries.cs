/*
 * Creates right and wrong marks in two ways. The EntryEff_Heart group copies a prefab that already
 * carries the component, while the EntryEx group builds an empty holder and gives a new component
 * its particle and sprite list. Both first work out where the player sees the target, then replace
 * the depth with one that suits the effect. LoadEx and LoadSE fetch what the marks need
 * beforehand.
 */
using System.Diagnostics.CodeAnalysis;
using static Kelu.Game._EFF_PT_OX_APP_DEF;
using static Kelu.Game._EFF_PT_OX_MODE_DEF;
using static Kelu.Game.eRES_EFF_EFS;
using static Kelu.Game.eRES_EFF_PT;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

public sealed partial class eff_PT_ox
{
    /// <summary>
    /// The prefab itself must carry an eff_PT_ox, since the result is promised to be non-null
    /// whenever the prefab is.
    /// </summary>
    [return: NotNullIfNotNull(nameof(objEffHeartPrefab))]
    public static eff_PT_ox? EntryEff_Heart(SceneObject? objEffHeartPrefab, Vector3 pos) =>
        Given.Template(objEffHeartPrefab) ? GetComponentSub(EffectSpawn.CopyAt(objEffHeartPrefab, pos))! : null;

    /// <summary>Small hearts without a tick, which leave what lies beside them free.</summary>
    public static eff_PT_ox? SpreadHearts(SceneObject? template, Vector3 place, float size = 0.6f)
    {
        // Mode and size are set on the fresh copy; without a template there is nothing to set and
        // the result is null.
        if (EntryEff_Heart(template, place) is not { } hearts) return null;
        hearts.SetAppMode(_EFF_PT_OX_APP_PT);
        hearts.Size = size;
        return hearts;
    }

    /// <summary>Hearts without a tick where the player sees the model.</summary>
    public static eff_PT_ox? SpreadHearts(SceneObject? template, SceneObject model, Vector3 offset = default, float size = 1) =>
        SpreadHearts(template, PlaceOf(model) + offset, size);

    /// <summary>Shows the mark where the player sees the model.</summary>
    [return: NotNullIfNotNull(nameof(objEffHeartPrefab))]
    public static eff_PT_ox? EntryEff_Heart(SceneObject? objEffHeartPrefab, SceneObject objPos, Vector3 vec3Off = default) =>
        EntryEff_Heart(objEffHeartPrefab, PlaceOf(objPos) + vec3Off);

    [return: NotNullIfNotNull(nameof(objEffHeartPrefab))]
    public static eff_PT_ox? EntryEff_Heart_2DLast(SceneObject? objEffHeartPrefab, SceneObject objPos)
    {
        // The place is still worked out with the common 2D camera; only the depth and the layer of
        // the whole tree belong to the last 2D layer.
        var mark = EntryEff_Heart(objEffHeartPrefab, Seen(objPos).WithZ(defineApl.LAST_Z_APP - 200));
        mark?.Object.SetLayerOfTree((int)eL_2D_LAST);
        return mark;
    }

    /// <summary>The particle and the sprite of a kind, for <see cref="EntryEx"/>.</summary>
    public static List<SceneObject?> LoadEx(_EFF_PT_OX_MODE_DEF eType) => eType switch
    {
        _EFF_PT_OX_MODE_O => LoadPair(PT_Heart_00_00, EFS_OK_00_00),
        _EFF_PT_OX_MODE_X => LoadPair(PT_NG_01_00, EFS_NG_00_00),
        _EFF_PT_OX_MODE_O_01 => LoadPair(PT_Heart_00_00, EFS_judge_01_00),
        _EFF_PT_OX_MODE_X_01 => LoadPair(PT_NG_01_00, EFS_judge_02_00),
        _ => [],
    };

    /// <summary>
    /// The list should come from LoadEx for the same kind, because the particle offset is chosen by
    /// eType and not by the list.
    /// </summary>
    public static eff_PT_ox EntryEx(
        List<SceneObject?> objList, SceneObject objPos, Vector3 vec3Offset, _EFF_PT_OX_MODE_DEF eType) =>
        entryEx(objList, objPos, vec3Offset, eType, eL_2D_COM);

    /// <summary>
    /// The layer also decides mirroring, depth and sorting in entryEx, so this is more than a
    /// change of camera.
    /// </summary>
    public static eff_PT_ox EntryEx_2DLast(
        List<SceneObject?> objList, SceneObject objPos, Vector3 vec3Offset, _EFF_PT_OX_MODE_DEF eType) =>
        entryEx(objList, objPos, vec3Offset, eType, eL_2D_LAST);

    public static eff_PT_ox entryEx(
        List<SceneObject?> objList, SceneObject objPos, Vector3 vec3Offset, _EFF_PT_OX_MODE_DEF eType, eSYS_LAYER_DEF eLayer)
    {
        // Where the layer's camera is not of the Engix type, X and Z change sign: (3, 2, 5)
        // becomes (-3, 2, -5).
        var mirror = qzModel_Camera.IsCameraEngixType(eLayer) ? Vector3.One : new Vector3(-1, 1, -1);
        bool isModel = qzModel_Camera.GetLayer_CameraTypeEx((eSYS_LAYER_DEF)objPos.Layer) == eMODEL_CAMERA_TYPE_DEF._3D;
        // A 3D model is projected to the screen, anything else uses its own position, mirrored if
        // needed. The caller's offset is added last and is never mirrored, unlike the particle
        // offset below.
        var place = (isModel ? qzModel_Matrix.Get_ScreenTranse(objPos) : objPos.Position * mirror) + vec3Offset;
        // Z is overwritten with the layer's depth, so the Z of vec3Offset has no effect.
        var holder =
            new SceneObject(nameof(eff_PT_ox)) { Layer = (int)eLayer, Position = place.WithZ(EffectSpawn.DepthOn(eLayer)) };
        // All fields are filled before Add, so the component has them from the moment it is
        // attached.
        return holder.Add(new eff_PT_ox
        {
            m_eMode = eType,
            m_eLayerEx = eLayer,
            m_objEffList = objList,
            m_bEntryEx = true,
            m_vec3PTPos = ParticleOffset(eType) * mirror,
            m_eSortingType = eLayer == eL_2D_LAST ? eSYS_SORTING_LAYER_DEF.eSL_DEFAULT : eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND,
        });
    }

    public static eff_PT_ox? GetComponentSub(SceneObject? obj) => obj?.Get<eff_PT_ox>();

    public static void LoadSE()
    {
        PraiseSound.Load(Praise.Hearts);
        SoundManager.loadSE(Wrong);
    }

    /// <summary>
    /// Drops the depth of the model in favour of Z_EFF. Callers add their offset afterwards, so
    /// here an offset's Z does move the mark in depth.
    /// </summary>
    static Vector3 PlaceOf(SceneObject model) => Seen(model).WithZ(defineApl.Z_EFF);

    static Vector3 Seen(SceneObject obj) => EffectSpawn.SeenBy(qzModel_Camera.GetCamera(eL_2D_COM), obj);

    /// <summary>
    /// The order is fixed: particle first, sprite second. Either entry may be null.
    /// </summary>
    static List<SceneObject?> LoadPair(eRES_EFF_PT particle, eRES_EFF_EFS sprite) =>
        [eff_PT_Common.LoadParticle(particle), eff_PT_Common.LoadEfSprite(sprite)];

    /// <summary>
    /// Kinds without an offset of their own get zero; they are the same ones for which LoadEx
    /// returns an empty list.
    /// </summary>
    static Vector3 ParticleOffset(_EFF_PT_OX_MODE_DEF kind) => kind switch
    {
        _EFF_PT_OX_MODE_O => defineApl.VEC_OFF_EFF_OX_O,
        _EFF_PT_OX_MODE_X => defineApl.VEC_OFF_EFF_OX_X,
        _EFF_PT_OX_MODE_O_01 => defineApl.VEC_OFF_EFF_OX_O_01,
        _EFF_PT_OX_MODE_X_01 => defineApl.VEC_OFF_EFF_OX_X_01,
        _ => Vector3.Zero,
    };
}
