namespace Kelu.Game;

public partial class qzFontText
{
    static bool s_bBaseColor_Puzzle;

    // What was asked for before the text was created.
    bool m_bSetColorMain;
    Color m_colMain;
    bool m_bSetAlphaMain;
    float m_fAlpha_Main;
    bool m_bSetColorOL;
    Color m_colOL;

    /// <summary>While on, new texts in the base colours take those of the picture puzzle.</summary>
    public static void SetBaseColor(bool puzzle) => s_bBaseColor_Puzzle = puzzle;

    /// <summary>The fill and the outline of a named pair.</summary>
    public static FONTTEXT_COLOR_DATA ColorsOf(FONTTEXT_COLOR eCol)
    {
        if (eCol is > FONTTEXT_COLOR.NONE and < FONTTEXT_COLOR.MAX)
            return m_colTbl[(int)eCol];
        qzDebug.Warning("不定な値です。" + eCol);
        return m_colTbl[(int)FONTTEXT_COLOR.MAX];
    }

    /// <summary>A named pair as it is shown.</summary>
    public static (Color Fill, Color Outline) ShownColorsOf(FONTTEXT_COLOR eCol)
    {
        var (fill, outline) = ColorsOf(eCol);
        return Harmony.Letters(fill, outline);
    }

    /// <summary><paramref name="fPer"/> multiplies alpha too.</summary>
    public void SetColor(FONTTEXT_COLOR eCol, float fPer = 1)
    {
        var (fill, outline) = ColorsOf(eCol);
        SetColors(fill, outline, fPer);
    }

    /// <summary>Shows a pair of colours from outside the palette as the palette's nearest pair.</summary>
    public void SetColors(Color fill, Color outline, float fPer = 1)
    {
        var shown = Harmony.Letters(fill, outline);
        SetColor(shown.Fill * fPer);
        SetColor_Outline(shown.Outline * fPer);
    }

    public void SetColor(Color col, float fPer = 1)
    {
        if (m_bInit)
            m_compText.Material.Color = m_compText_Sub!.Material.Color = col * fPer;
        else
            (m_bSetColorMain, m_colMain) = (true, col);
    }

    public void SetColor_Outline(Color col, float fPer = 1)
    {
        if (m_bInit)
            m_compTextOutline.Material.Color = col * fPer;
        else
            (m_bSetColorOL, m_colOL) = (true, col);
    }

    public Color GetColor() => m_compText.SharedMaterial.Color;

    public Color GetColor_Outline() => m_compTextOutline.SharedMaterial.Color;

    public void SetAlpha(float alpha)
    {
        if (m_bInit)
            Change(alpha, static (renderer, value) => renderer.Material.Color = renderer.Material.Color.WithAlpha(value));
        else
            (m_bSetAlphaMain, m_fAlpha_Main) = (true, alpha);
    }

    void ApplyRequestedColors()
    {
        if (m_bSetColorMain)
            SetColor(m_colMain);
        if (m_bSetAlphaMain)
            SetAlpha(m_fAlpha_Main);
        if (m_bSetColorOL)
            SetColor_Outline(m_colOL);
        m_bSetColorMain = m_bSetAlphaMain = m_bSetColorOL = false;
    }

    void ApplyPuzzleColor()
    {
        if (s_bBaseColor_Puzzle && (GetColor(), GetColor_Outline()) == ShownColorsOf(FONTTEXT_COLOR.BASE))
            SetColor(FONTTEXT_COLOR.PAZZLE_BASE);
    }
}
