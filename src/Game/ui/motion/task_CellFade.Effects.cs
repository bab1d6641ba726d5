/*
 * Turns a tween's value into alpha, scale, position or colour on its object. CollectRenderers and
 * TakeBase record the parts and the state at the start; Apply then calculates from that record and
 * not from the last value shown, so repeated passes do not add up. Colour tweens go through
 * ApplyColor instead, which mixes two fixed colours and needs no record.
 */
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

public partial class task_CellFade
{
    /// <summary>
    /// Without TakeBase, white and a scale of one stand as the base, so the tween's values act as
    /// absolute ones.
    /// </summary>
    Color m_colorModel_Base = Color.White;
    Vector3 m_vec3PosModel_Base;
    Vector3 m_vec3Len_UsePos;
    Vector3 m_vec3ScaleModel_Base = Vector3.One;
    Renderer[] m_comRenders = [];
    bool m_bScaleZOff;
    Color32 m_StartCol;
    Color32 m_EndCol;

    /// <summary>Goes back to the start of the pass, and puts the object back as it was before the tween.</summary>
    public void ReturnTask()
    {
        m_fCount = 0;
        if (m_eFadeType is SCALE or SCALE_X or SCALE_Y)
            Object.LocalScale = m_vec3ScaleModel_Base;
        else if (m_eFadeType == POS)
            Object.LocalPosition = m_vec3PosModel_Base;
        else if (m_eFadeType == ALPHA)
            RestoreColors();
    }

    static Color ColorOf(Renderer renderer) =>
        renderer is SpriteRenderer sprite ? sprite.Color : renderer.SharedMaterial.Color;

    /// <summary>
    /// The cast cuts the fraction off: half way from 0 to 255 gives 127, from 255 to 0 gives 128.
    /// The clamp keeps a share outside 0 to 1 from wrapping round in the byte.
    /// </summary>
    static byte Mix(byte from, byte to, float share) =>
        (byte)Math.Clamp(from + (int)(share * (to - from)), 0, byte.MaxValue);

    // A tween fades either models or sprites. Letters go with both: they lie on sprites as well as on models.
    void CollectRenderers(bool includeInactive)
    {
        var all = Object.GetAllInTree<Renderer>(includeInactive);
        bool hasSprites = all.Exists(renderer => renderer is SpriteRenderer);
        if (all.Count == 0)
            qzDebug.Warning("Render Kind is Invalid!!! : eRENDER_KIND_NONE");
        else if (hasSprites && all.Exists(renderer => renderer is not (SpriteRenderer or TextRenderer or LineRenderer)))
            qzDebug.Warning("Render Kind is Invalid!!! : eRENDER_KIND_MODEL_AND_SP");
        // With a sprite in the tree just sprites and texts are kept, and lines drop out without a
        // warning; with none, each renderer found is faded.
        m_comRenders = [.. all.Where(renderer => !hasSprites || renderer is SpriteRenderer or TextRenderer)];
    }

    void TakeBase()
    {
        m_vec3ScaleModel_Base = Object.LocalScale;
        m_vec3PosModel_Base = Object.LocalPosition;
        // Has to follow CollectRenderers, which fills the list for alpha tweens. One colour serves
        // as base for the whole tree.
        if (m_comRenders.Length > 0)
            m_colorModel_Base = ColorOf(BaseRenderer());
    }

    // A text's outline is drawn first, but it is the letters that speak for it.
    Renderer BaseRenderer() =>
        Array.Find(m_comRenders, renderer => renderer is SpriteRenderer)
        ?? m_comRenders[0].Object.Parent?.Get<qzFontText>()?.m_compText
        ?? m_comRenders[0];

    /// <summary>
    /// The value is a factor on the base: 0.5 on a base scale of 2 gives 1. For POS it is the share
    /// of the offset, so 0 is the object's own place and 1 the full offset.
    /// </summary>
    void Apply(float value)
    {
        var scaled = m_vec3ScaleModel_Base * value;
        switch (m_eFadeType)
        {
            case ALPHA:
                ApplyAlpha(value * m_colorModel_Base.A);
                break;
            case SCALE:
                Object.LocalScale = KeepsDepth() ? scaled with { Z = Object.LocalScale.Z } : scaled;
                break;
            case SCALE_X:
                Object.LocalScale = Object.LocalScale with { X = scaled.X };
                break;
            case SCALE_Y:
                Object.LocalScale = Object.LocalScale with { Y = scaled.Y };
                break;
            case POS:
                Object.LocalPosition = m_vec3PosModel_Base + m_vec3Len_UsePos * value;
                break;
        }
    }

    bool KeepsDepth() =>
        m_bScaleZOff && qzModel_Camera.GetLayer_CameraType(qzModelUtil.GetLayer(Object)) == eMODEL_CAMERA_TYPE_DEF._2D;

    void ApplyAlpha(float alpha)
    {
        foreach (var renderer in m_comRenders)
        {
            // The list dates from the tween's start, so a part may have gone since.
            if (renderer == null)
                continue;
            if (renderer is SpriteRenderer sprite)
            {
                sprite.Color = sprite.Color.WithAlpha(alpha);
                continue;
            }
            foreach (var material in renderer.Materials)
                material.Color = material.Color.WithAlpha(alpha);
        }
    }

    /// <summary>
    /// Texts take just the alpha of the base, since letters and outline can have colours of their
    /// own that one base colour would overwrite.
    /// </summary>
    void RestoreColors()
    {
        foreach (var renderer in m_comRenders)
        {
            if (renderer == null)
                continue;
            if (renderer is SpriteRenderer sprite)
                sprite.Color = m_colorModel_Base;
            else
                renderer.Material.Color =
                    renderer is TextRenderer ? ColorOf(renderer).WithAlpha(m_colorModel_Base.A) : m_colorModel_Base;
        }
    }

    void ApplyColor(float share) => qzModel_Material.SetColor_AllRendersEx(Object, new Color32(
        Mix(m_StartCol.R, m_EndCol.R, share), Mix(m_StartCol.G, m_EndCol.G, share),
        Mix(m_StartCol.B, m_EndCol.B, share), Mix(m_StartCol.A, m_EndCol.A, share)));
}
