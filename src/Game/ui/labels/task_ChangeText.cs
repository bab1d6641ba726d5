namespace Kelu.Game;

/// <summary>
/// Fills the texts of a scene from the text table when it wakes. The lists go by <see cref="font"/> and may be shorter.
/// </summary>
public sealed class task_ChangeText : Component
{
    public qzFontText[] font = [];

    /// <summary>Names of <see cref="eKELU_TEXT"/>.</summary>
    public string[] strEnumText = [];

    public bool[] bOff_Outline = [];

    /// <summary>Names of <see cref="FONTTEXT_COLOR"/>.</summary>
    public string[] strEnumCol = [];

    /// <summary>The texts' scale in each language, by its code; 1 where there is none.</summary>
    public Vector2[] vec2Scale = [];

    public Vector2 vec2ScaleKanji = Vector2.One;

    protected override void OnCreated()
    {
        var language = qzLanguage.GetSysLanguage();
        var scale = language == LANGUAGE_CODE.JAPANESE && qzLanguage.IsSysLanguage_Kanji() ? vec2ScaleKanji
            : (int)language < vec2Scale.Length ? vec2Scale[(int)language]
            : Vector2.One;
        foreach (var (i, text) in font.Index())
        {
            text.SetText(keluTextTable.Get(Enum.Parse<eKELU_TEXT>(strEnumText[i])));
            text.SetLayerRotTurnOFF(true);
            text.SetScale(scale.WithZ(1));
            text.SetDisp_Outline(!bOff_Outline.ElementAtOrDefault(i));
            if (i < strEnumCol.Length) text.SetColor(Enum.Parse<FONTTEXT_COLOR>(strEnumCol[i]));
        }
    }
}
