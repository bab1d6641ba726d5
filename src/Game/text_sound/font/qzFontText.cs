namespace Kelu.Game;

/// <summary>
/// The text widget of every screen. It drives three renderers together: the letters ("Main"), their outline ("Sub") and a
/// shifted copy of the letters for scripts whose font is too thin. <see cref="FontTextTemplates"/> builds its templates.
/// </summary>
public partial class qzFontText : Component
{
    const float CopyDepthOffset = -0.1f;

    /// <summary>Stands for a number, which the renderers hold.</summary>
    const string Counted = "\0";

    const eSYS_LAYER_DEF NoLayer = (eSYS_LAYER_DEF)32;

    public string? text;
    public TextAnchor m_eTextAnchor = TextAnchor.MiddleCenter;
    public TextRenderer m_compText = null!;
    public TextRenderer m_compTextOutline = null!;
    public float m_fLineSpacing = 1;
    public bool m_bLayerRotTurnOFF;

    [NotCopied] private bool m_bInit;
    [NotCopied] private eSYS_LAYER_DEF m_eLayer_bk = NoLayer;
    string? m_strText_bk;
    TextAnchor? m_eTextAnchor_bk;
    float m_fLineSpacing_bk = 1;
    TextRenderer? m_compText_Sub;

    /// <summary>The rectangle that the letters take in this object's space.</summary>
    public Rect Area => m_compText.Area;

    /// <summary>The copy keeps the template's placement in the world: set its position and scale afterwards.</summary>
    public static qzFontText Entry(SceneObject template, SceneObject? parent)
    {
        var copy = template.Copy();
        copy.SetParent(parent, keepWorldPose: true);
        return copy.Get<qzFontText>() ?? throw new ArgumentException($"{template} is no text template.");
    }

    public static qzFontText EntryName(SceneObject template, string name, SceneObject? parent)
    {
        var entered = Entry(template, parent);
        entered.Object.Name = name;
        return entered;
    }

    public void SetText(string? strText)
    {
        text = strText;
        ApplyText();
    }

    /// <summary>For a number that changes often: it is put together from digits that are painted once.</summary>
    public void SetNumber(double number, string format = "0")
    {
        text = m_strText_bk = Counted;
        Change((number, format), static (renderer, value) => renderer.SetNumber(value.number, value.format));
    }

    public string GetText() => m_compText.Text;

    public void SetPosition(Vector3 position) => Object.LocalPosition = position;

    public void SetRotate(Vector3 angles) => Object.LocalAngles = angles;

    public void SetScale(Vector3 scale) => Object.LocalScale = scale;

    public void SetFontSize(float size) => Change((int)size, static (renderer, whole) => renderer.Size = whole);

    /// <summary>
    /// Keeps every translation within a width, and by breaking its lines within a height, in this object's units.
    /// </summary>
    public void SetBox(float width, float height = 0) =>
        Change(new Vector2(width, height), static (renderer, box) => (renderer.Box, renderer.Wraps) = (box, box.Y > 0));

    /// <summary>For words in another language than the player's, which has its own shapes of letters.</summary>
    public void SetLanguage(string tag) => Change(Font.For(tag), static (renderer, font) => renderer.Font = font);

    public void SetLineSpacing(float spacing)
    {
        m_fLineSpacing = m_fLineSpacing_bk = spacing;
        Change(spacing, static (renderer, value) => renderer.LineSpacing = value);
    }

    public void SetDisp_Outline(bool shown) => m_compTextOutline.Object.Active = shown;

    /// <summary>Takes effect with the next frame.</summary>
    public void SetTextAnchor(TextAnchor anchor) => m_eTextAnchor = anchor;

    public void SetTextAnchorEx(TextAnchor anchor)
    {
        m_eTextAnchor_bk = m_eTextAnchor = anchor;
        Change(anchor, static (renderer, value) => renderer.Anchor = value);
    }

    public void SetTextAlignment(TextAlignment alignment) =>
        Change(alignment, static (renderer, value) => renderer.Alignment = value);

    /// <summary>Turns the text to face the camera of a layer, without moving it to that layer.</summary>
    public void SetLayer(eSYS_LAYER_DEF eLayer)
    {
        m_eLayer_bk = eLayer;
        if (m_bLayerRotTurnOFF)
            return;
        bool readsRightly = qzModel_Camera.IsCameraEngixType(eLayer) != FacingCamera.HasTurned(Object.Parent);
        Object.LocalAngles = Object.LocalAngles with { Y = readsRightly ? 0 : 180 };
    }

    public void SetLayerEx(eSYS_LAYER_DEF eLayer)
    {
        SetLayer(eLayer);
        Object.SetLayerOfTree((int)eLayer);
    }

    public void SetLayerRotTurnOFF(bool off) => m_bLayerRotTurnOFF = off;

    public void Release() => Object.Destroy();

    protected override void OnCreated()
    {
        m_bInit = true;
        // The copy of a living text brings its third renderer, its font and its colours along.
        if (m_compText_Sub == null)
        {
            AddThickeningCopy();
            ApplyFontSet();
        }
        ApplyRequestedColors();
        ApplyLayer();
        ApplyPuzzleColor();
    }

    protected override void OnUpdate()
    {
        ApplyText();
        if (m_eTextAnchor != m_eTextAnchor_bk)
            SetTextAnchorEx(m_eTextAnchor);
        ApplyLayer();
        if (m_fLineSpacing != m_fLineSpacing_bk)
            SetLineSpacing(m_fLineSpacing);
    }

    // The renderers join and order Arabic, Persian and Hindi letters themselves, so the text is handed over as it is.
    void ApplyText()
    {
        if (text == m_strText_bk)
            return;
        m_strText_bk = text;
        Change(text ?? "", static (renderer, value) => renderer.Text = value);
    }

    void ApplyLayer()
    {
        if (Object.Layer != (int)m_eLayer_bk)
            SetLayer((eSYS_LAYER_DEF)Object.Layer);
    }

    void AddThickeningCopy()
    {
        var copy = m_compText.Object.Copy(Object);
        copy.Name = "Thickening";
        copy.LocalPosition = ThickeningPosition();
        copy.LocalRotation = m_compText.Object.LocalRotation;
        copy.LocalScale = m_compText.Object.LocalScale;
        m_compText_Sub = copy.Get<TextRenderer>()!;
        m_compText_Sub.DepthOffset = CopyDepthOffset;
        // The shipped fonts are so bold that the copy would close the gaps in Korean, Thai and Chinese letters.
        m_compText_Sub.Enabled = false;
    }

    void Change<T>(T value, Action<TextRenderer, T> change)
    {
        change(m_compText, value);
        change(m_compTextOutline, value);
        if (m_compText_Sub != null)
            change(m_compText_Sub, value);
    }
}
