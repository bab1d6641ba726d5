/*
 * Keeps one font with its fill and outline materials, picked by display language, in static fields
 * that new texts share. loadFont fills the fields, and ApplyFontSet puts them on a text's
 * renderers when OnCreated has made its third renderer. A load doesn't reach texts that exist
 * already, so it has to come before they are created. A field that is null leaves the template's
 * own font or material in place.
 */
using static Kelu.Game.LANGUAGE_CODE;

namespace Kelu.Game;

public partial class qzFontText
{
    /// <summary>The font sets: one for the scripts beyond Latin and Japanese, one for bare digits, and the usual one.</summary>
    public enum eFONT_TYPE_TTF
    {
        NONE,
        DEFAULT,
        ZERO,
        MASTER,
        MAX,
    }

    public static readonly Vector3 VEC_POS_TEXT_SUB_ZERO = Vector3.Zero;
    public static readonly Vector3 VEC_POS_TEXT_SUB_ONE = new(-1, 0, 0);
    public static readonly Vector3 VEC_POS_TEXT_SUB_TWO = new(-2, 0, 0);

    static eFONT_TYPE_TTF s_eFontTypeTTF;
    static Font? s_compFont;
    static Material? s_compFont_Material;
    static Material? s_compFont_Material_OL;

    bool m_bSkip_SetFontData;

    public static void LoadFontFirst() => loadFont(getLoadFont(), first: true);

    /// <summary>Loads the font set of the display language, for the texts that are created from now on.</summary>
    public static void LoadFont() => LoadFont(getLoadFont());

    public static void LoadFont(eFONT_TYPE_TTF eType) => loadFont(eType, first: false);

    static eFONT_TYPE_TTF getLoadFont() =>
        qzLanguage.GetSysLanguage() is KOREAN or THAI or SIMP_CHINESE or TRAD_CHINESE or ARABIC or HINDI or PERSIAN or RUSSIAN
            ? eFONT_TYPE_TTF.DEFAULT
            : eFONT_TYPE_TTF.MASTER;

    /// <summary>
    /// The shift is along X: -2 for Korean and Thai, -1 for Chinese, Arabic, Hindi and Persian.
    /// Russian shares the DEFAULT set with them but gets no shift.
    /// </summary>
    static Vector3 ThickeningPosition() => qzLanguage.GetSysLanguage() switch
    {
        KOREAN or THAI => VEC_POS_TEXT_SUB_TWO,
        SIMP_CHINESE or TRAD_CHINESE or ARABIC or HINDI or PERSIAN => VEC_POS_TEXT_SUB_ONE,
        _ => VEC_POS_TEXT_SUB_ZERO,
    };

    static void loadFont(eFONT_TYPE_TTF set, bool first)
    {
        // The set is recorded even when nothing is loaded. A first load in KOREAN notes DEFAULT
        // and leaves the fields null; after a change to ENGLISH loads MASTER, going back to KOREAN
        // does load FontSet.Default.
        if (set == s_eFontTypeTTF)
            return;
        s_eFontTypeTTF = set;
        // The templates are made with the default set, so the first load has nothing to replace.
        var names = set switch
        {
            eFONT_TYPE_TTF.MASTER => FontSet.Master,
            eFONT_TYPE_TTF.DEFAULT when !first => FontSet.Default,
            eFONT_TYPE_TTF.ZERO => FontSet.Zero,
            _ => null,
        };
        s_compFont = Load<Font>(names?.Font);
        s_compFont_Material = Load<Material>(names?.Fill);
        s_compFont_Material_OL = Load<Material>(names?.Outline);
        qzDebug.Report($"Load FontData\n{names?.Font}\n{names?.Fill}\n{names?.Outline}");
    }

    static T? Load<T>(string? name) where T : class => name == null ? null : qzFileIO.Load<T>(_Fenk_Folder.FONT + name);

    void ApplyFontSet()
    {
        // A text whose template uses the digit font keeps it, whatever the language.
        m_bSkip_SetFontData = m_compText.Font.Name.Contains(FontSet.Zero.Font);
        if (m_bSkip_SetFontData)
            return;
        if (s_compFont != null)
            Change(s_compFont, static (renderer, font) => renderer.Font = font);
        if (s_compFont_Material != null)
            m_compText.SharedMaterial = m_compText_Sub!.SharedMaterial = s_compFont_Material;
        if (s_compFont_Material_OL != null)
            m_compTextOutline.SharedMaterial = s_compFont_Material_OL;
    }
}
