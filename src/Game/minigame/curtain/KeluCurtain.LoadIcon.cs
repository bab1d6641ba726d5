/*
 * Shows the load icon in four steps, which MovePanels takes in order: build it as closing begins,
 * swing it once closed, shrink it as opening begins and remove it once opened. Both pictures hang
 * under m_objLoadIcon, so the entrance and the shrinking act on them together, while the swing
 * turns only the face.
 */
namespace Kelu.Game;

// Kelu's face, which swings (yureru) above a caption while the curtain is closed.
public sealed partial class KeluCurtain
{
    const float F_SPEED_LOAD_KELU_ICON_YURERU = 30;
    const float F_PARA_LOAD_KELU_ICON_YURERU = 10;
    const float F_PER_LOAD_ICON_IN = 0.45f;

    static readonly float F_TIME_LOAD_ICON_OUT = qzSysDef.qzCHG_FPS60(6);
    static readonly Vector3 VEC_POS_LOAD = new(0, 0, defineApl.LAST_Z_LOADING_KELU_ICON);
    static readonly Vector3 VEC_POS_LOAD_KELU_ICON = new(0, 9, 0);
    static readonly Vector3 VEC_POS_LOAD_TEXT_ICON = new(0, -100, 0);
    static readonly Vector3 VEC_ROT_LOAD_ICON = new(0, 180, 0);
    static readonly Vector3 VEC_SCA_LOD_TEXT_ICON = new(0.5f, 0.5f, 1);
    static readonly Vector3 VEC_SCA_LOAD_KELU_ICON = new(1.75f, 1.75f, 1);

    SceneObject? m_objLoadIcon;
    SceneObject? m_objLoadKeluIcon;
    task_ModelEffect_In? m_compModelEffectIn;
    /// <summary>
    /// Set once shrinking has begun; MovePanels would otherwise start it again at each update of
    /// _OPENING.
    /// </summary>
    bool m_bLoadIconOut;

    void BuildLoadIcon()
    {
        m_objLoadIcon = new SceneObject("LoadingIcon", Object)
        {
            LocalPosition = VEC_POS_LOAD,
            Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST,
        };
        m_objLoadKeluIcon = AddToLoadIcon(m_spKeluIcon, VEC_POS_LOAD_KELU_ICON, VEC_SCA_LOAD_KELU_ICON);
        AddToLoadIcon(m_spLoadIcon, VEC_POS_LOAD_TEXT_ICON, VEC_SCA_LOD_TEXT_ICON);
        m_compModelEffectIn = task_ModelEffect_In.Entry(m_objLoadIcon, eME_IN_MODE._001_002, Object);
        m_compModelEffectIn.SetSpeedPer(F_PER_LOAD_ICON_IN);
    }

    /// <summary>
    /// Needs m_objLoadIcon to be set already, as the parent of the picture.
    /// </summary>
    SceneObject AddToLoadIcon(Sprite sprite, Vector3 position, Vector3 scale)
    {
        var picture = qzSprite.EntrySprite(sprite);
        qzModelUtil.SetObjectParam(picture, m_objLoadIcon, eSYS_LAYER_DEF.eL_2D_LAST, position, VEC_ROT_LOAD_ICON, scale);
        return picture;
    }

    void SwingLoadIcon()
    {
        if (m_compModelEffectIn != null) m_compModelEffectIn.Release();
        m_compModelEffectIn = null;
        task_ModelEffect_Yureru.Entry(
            m_objLoadKeluIcon!, eMODELEFFECT_MODE_DEF.ROT_Z, F_SPEED_LOAD_KELU_ICON_YURERU, F_PARA_LOAD_KELU_ICON_YURERU);
    }

    void ShrinkLoadIcon()
    {
        // Set even without an icon, so that MovePanels doesn't ask again before RemoveLoadIcon
        // clears it.
        m_bLoadIconOut = true;
        if (m_objLoadIcon == null) return;
        task_CellFade.EntryTask_Kill(
            m_objLoadIcon, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, F_TIME_LOAD_ICON_OUT, useBase: true);
    }

    /// <summary>
    /// Clears the fields as well, because MovePanels builds an icon at the next closing only if
    /// m_objLoadIcon is null.
    /// </summary>
    void RemoveLoadIcon()
    {
        m_objLoadIcon?.Destroy();
        (m_objLoadIcon, m_objLoadKeluIcon, m_bLoadIconOut) = (null, null, false);
    }
}
