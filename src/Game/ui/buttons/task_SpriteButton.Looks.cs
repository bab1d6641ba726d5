using static Kelu.Game.BUTTON_TYPE_DEF;

namespace Kelu.Game;

public sealed partial class task_SpriteButton
{
    public static readonly Color COL_SELECT_ON = new(0.7f, 0.7f, 0.7f);
    public static readonly Color COL_SELECT_OFF = Color.White;
    public static readonly Color COL_SELECT_NOTOUCH = new(0.5f, 0.5f, 0.5f);
    public static readonly Color COL_SELECT_ERROR = new(0.7f, 0.7f, 0.7f);

    /// <summary>The captions of the normal and the pressed look; they may be the same.</summary>
    public qzFontText? m_compFontText, m_compFontText_On;

    /// <summary>Is never tinted, nor greyed when it is disabled.</summary>
    public bool m_bColorOff;

    qzFontText? m_compFontText_Sub;
    bool m_bColorOffAll;
    BUTTON_TYPE_DEF m_eButtonType = OFF;

    /// <summary>Where pictures and texts go that belong on the face: they appear, sink and turn with it.</summary>
    public SceneObject Content => m_objSprite.Get<ButtonLook>()?.Content ?? m_objSprite;

    public SceneObject? GetObj_On() => m_objSprite_On;

    public SceneObject GetObj_Off() => m_objSprite;

    /// <summary>Replaces the sprite objects that are given.</summary>
    public void SetButtonTex(SceneObject? objSprite, SceneObject? objSprite_On)
    {
        if (objSprite != null) m_objSprite = objSprite;
        if (objSprite_On != null) m_objSprite_On = objSprite_On;
    }

    public void SetLayer(eSYS_LAYER_DEF eLayer)
    {
        foreach (var part in (ReadOnlySpan<SceneObject?>)[m_objSprite, m_objSprite_On, m_objIcon, m_objIcon_On])
            if (part != null) part.SetLayerOfTree((int)eLayer);
        foreach (var caption in Captions()) caption.SetLayerEx(eLayer);
    }

    /// <summary>Gives the pressed look or the normal one.</summary>
    public void SetButtonTouch_DirectOnOff(bool bOn) => ShowLook(bOn ? ON : OFF);

    public void SetPara_ColorOff(bool bOff) => m_bColorOff = bOff;

    /// <summary>While on, the looks tint everything under the sprite.</summary>
    public void SetPara_ColorOffAll(bool bAll) => m_bColorOffAll = bAll;

    public void SetColor(Color col)
    {
        foreach (var sprite in Sprites()) ButtonFace.TintPictures(sprite, col, multiply: false);
    }

    public void SetColor(BUTTON_SE_DEF eButton_SeNo)
    {
        if (TintOf(eButton_SeNo) is { } tint) SetColor(tint);
    }

    /// <summary>Darkens sprites and captions. Repeated calls add up.</summary>
    public void SetColor_Per(float fPer)
    {
        var factor = new Color(fPer, fPer, fPer);
        foreach (var sprite in Sprites()) ButtonFace.TintPictures(sprite, factor, multiply: true);
        foreach (var caption in Captions(withSub: true)) caption.SetColor(caption.GetColor(), fPer);
    }

    public void SetColor_Per(BUTTON_SE_DEF eButton_SeNo)
    {
        if (TintOf(eButton_SeNo) is { } tint) SetColor_Per(tint.R);
    }

    public void SetText(string? strName)
    {
        if (m_compFontText != null) m_compFontText.SetText(strName);
        if (m_compFontText_On != null) m_compFontText_On.SetText(strName);
    }

    public void SetTextColor(FONTTEXT_COLOR eCol) => Captions().ForEach(caption => caption.SetColor(eCol));

    public void SetTextPosition(Vector3 vec3Pos) => Captions().ForEach(caption => caption.SetPosition(vec3Pos));

    public void SetTextScale(Vector3 vec3Sca) => Captions().ForEach(caption => caption.SetScale(vec3Sca));

    public void SetTextSize(float fFontSize) => Captions().ForEach(caption => caption.SetFontSize(fFontSize));

    public void SetTextAnchor(TextAnchor eAnchor) => Captions().ForEach(caption => caption.SetTextAnchor(eAnchor));

    public void SetTextLineSpacing(float fSpace) => Captions().ForEach(caption => caption.SetLineSpacing(fSpace));

    public void SetFontText(qzFontText? compFontText) => m_compFontText = compFontText;

    public void SetFontText_On(qzFontText? compFontText) => m_compFontText_On = compFontText;

    public void SetFontText_Sub(qzFontText? compFontText) => m_compFontText_Sub = compFontText;

    public qzFontText? GetFontText() => m_compFontText;

    static Color? TintOf(BUTTON_SE_DEF kind) => kind switch
    {
        BUTTON_SE_DEF.KETTEI or BUTTON_SE_DEF.CANCEL => COL_SELECT_OFF,
        BUTTON_SE_DEF.ERROR => COL_SELECT_ERROR,
        _ => null,
    };

    static List<T> Present<T>(params T?[] parts) where T : Entity =>
        [.. parts.OfType<T>().Where(part => part != null).Distinct()];

    List<SceneObject> Sprites() => Present(m_objSprite, m_objSprite_On);

    List<qzFontText> Captions(bool withSub = false) =>
        Present(m_compFontText, m_compFontText_On, withSub ? m_compFontText_Sub : null);

    void ShowLook(BUTTON_TYPE_DEF look)
    {
        m_eButtonType = look;
        if (m_objSprite == null) return;
        bool swapped = look == ON && m_objSprite_On != null;
        m_objSprite.Active = !swapped;
        qzModelUtil.SetActive(m_objSprite_On, swapped);

        if (m_objSprite.Get<ButtonFace>() is { } face) face.Show(look == NOTOUCH && m_bColorOff ? OFF : look);
        else if (!m_bColorOff)
            Tint(look == NOTOUCH ? COL_SELECT_NOTOUCH : look == ON && !swapped ? COL_SELECT_ON : COL_SELECT_OFF);
    }

    void Tint(Color tint)
    {
        if (m_bColorOffAll) qzModel_Material.SetColor_AllRendersEx(m_objSprite, tint);
        else qzModel_Material.SetColor(m_objSprite, tint);
    }
}
