namespace Kelu.Game;

// The board's look. It is built when the board starts, so it has to be set in the frame of the entry.
public sealed partial class task_ViewTime
{
    static readonly Vector3 VEC_POS_BOARD = Vector3.Zero, VEC_POS_CLOCK = new(-88, 0, -1), VEC_SCA_TEXT_TIME = Vector3.One;
    static readonly Color COL_FONT = Palette.Rgb(0x3CFF3C), COL_FONT_OUTLINE = Color.Black, COL_FONT_OUT = Palette.Rgb(0x808080);
    static readonly Color COL_CLOCK = Color.White, COL_CLOCK_OUT = Palette.Rgb(0x808080);

    static readonly Vector2 BoardSize = new(600, 52);

    public SceneObject m_prefab_FontText = null!;
    public Sprite m_sprite_Clock = null!;

    public eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_COM;
    public VIEW_MODE m_eViewMode = VIEW_MODE.TYPE00;
    public bool m_bFadeIn;
    public bool m_bDisp_Board = true, m_bDisp_ClockIcon = true;
    public Vector3 m_vec3Sca_Board = new(0.4f, 1, 1), m_vec3Sca_ClockIcon = Vector3.One;
    public Color m_colBoard = Color.Black;
    public Color m_colFont = COL_FONT, m_colFontOutline = COL_FONT_OUTLINE;
    public Vector3 m_vec3Text = new(104, 0, -1);
    public TextAnchor m_eTextAnchor = TextAnchor.MiddleRight;
    public FONTTEXT_COLOR m_eTextColor = FONTTEXT_COLOR.NONE;
    public float m_fTextLineSpacing = 1;

    /// <summary>Within which the text breaks its lines and then shrinks; the template's own if it is zero.</summary>
    public Vector2 m_vec2TextBox;

    qzFontText m_compTimeText = null!;
    SceneObject? m_objClock;
    task_ModelEffect_Yureru? m_compModelEffect_Yureru;

    public static SceneObject Template => SceneObject.Template(() => Ui.Group(null, "ViewTime").Add(new task_ViewTime
    {
        m_prefab_FontText = FontTextTemplates.Boxed(300, 90, size: 28),
        m_sprite_Clock = Pictures.Shadowed("alarm_clock", 44),
    }).Object);

    /// <summary>Like the other boards of a screen: a white card with dark digits.</summary>
    public task_ViewTime AsCard()
    {
        (m_colBoard, m_colFont, m_colFontOutline) = (Color.White, Palette.Text, Color.White);
        return this;
    }

    public void SetFadeIn(bool fadeIn = true) => m_bFadeIn = fadeIn;
    public void SetViewMode(VIEW_MODE mode) => m_eViewMode = mode;
    public void SetDisp_Board(bool shown) => m_bDisp_Board = shown;
    public void SetScale_Board(Vector3 scale) => m_vec3Sca_Board = scale;
    public void SetColor_Board(Color color) => m_colBoard = color;
    public void SetTexure_ClockIcon(Sprite sprite) => m_sprite_Clock = sprite;
    public void SetScale_ClockIcon(Vector3 scale) => m_vec3Sca_ClockIcon = scale;
    public void SetDisp_ClockIcon(bool shown) => m_bDisp_ClockIcon = shown;
    public void SetFont_Position(Vector3 position) => m_vec3Text = position;
    public void SetFont_Color(FONTTEXT_COLOR color) => m_eTextColor = color;
    public void SetFont_Anchor(TextAnchor anchor) => m_eTextAnchor = anchor;
    public void SetFont_Box(float width, float height) => m_vec2TextBox = new(width, height);
    public void SetFont_LineSpacing(float spacing) => m_fTextLineSpacing = spacing;

    void Build()
    {
        // Painted at its size: a stretched card has crooked corners.
        var size = BoardSize * m_vec3Sca_Board.XY;
        var card = UiSprites.Card(size.X, size.Y, Slabs.White, corner: 26);
        if (m_bDisp_Board) Dress(Ui.Image(Object, card).Object, VEC_POS_BOARD, Vector3.One, m_colBoard);
        if (m_bDisp_ClockIcon)
            m_objClock = Dress(Ui.Image(Object, m_sprite_Clock).Object, VEC_POS_CLOCK, m_vec3Sca_ClockIcon, COL_CLOCK);

        var text = m_compTimeText = qzFontText.Entry(m_prefab_FontText, Object);
        text.SetLayer(m_eLayer);
        text.SetLayerRotTurnOFF(true);
        text.SetScale(VEC_SCA_TEXT_TIME);
        text.SetPosition(m_vec3Text);
        text.SetTextAnchor(m_eTextAnchor);
        text.SetLineSpacing(m_fTextLineSpacing);
        if (m_vec2TextBox != default) text.SetBox(m_vec2TextBox.X, m_vec2TextBox.Y);
        if (m_eTextColor != FONTTEXT_COLOR.NONE)
        {
            text.SetColor(m_eTextColor);
            return;
        }

        text.SetColor(m_colFont);
        text.SetColor_Outline(m_colFontOutline);
    }

    SceneObject Dress(SceneObject piece, Vector3 position, Vector3 scale, Color color)
    {
        piece.SetLayerOfTree((int)m_eLayer);
        piece.LocalScale = scale;
        qzModel_Material.SetColor_AllRenders(piece, color);
        return piece.At(position);
    }

    /// <summary>The colours change together with the clock's sway, so a board without a clock keeps its own.</summary>
    void ShowWhetherRunning()
    {
        bool isRunning = m_fTime > 0;
        if (m_objClock == null || isRunning == (m_compModelEffect_Yureru != null)) return;

        m_compModelEffect_Yureru?.Releas_Yureru();
        m_compModelEffect_Yureru = isRunning ? task_ModelEffect_Yureru.Change_YureruRotZ_Slow(m_objClock, bRand: false) : null;
        m_compTimeText.SetColor(isRunning ? m_colFont : COL_FONT_OUT);
        qzModel_Material.SetColor_AllRenders(m_objClock, isRunning ? COL_CLOCK : COL_CLOCK_OUT);
    }
}
