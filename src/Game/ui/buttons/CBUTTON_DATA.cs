namespace Kelu.Game;

/// <summary>
/// A row of a table of buttons: the number of its template (-1 for none), its place and scale, and those of its caption.
/// </summary>
public sealed record CBUTTON_DATA(
    int m_nMdlNo = -1,
    Vector3 m_v3BtnPos = default,
    Vector3 m_v3BtnSca = default,
    eKELU_TEXT m_eTEXT = eKELU_TEXT.MAX,
    Vector3 m_v3TxtPos = default,
    Vector3 m_v3TxtSca = default,
    FONTTEXT_COLOR m_eTxtCol = FONTTEXT_COLOR.NONE) : IShared;
