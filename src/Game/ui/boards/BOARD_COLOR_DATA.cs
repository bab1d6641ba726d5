namespace Kelu.Game;

/// <summary>The colours of a board's head band, body and two texts. A text without a named colour has its own pair.</summary>
public sealed record BOARD_COLOR_DATA(
    Color m_colHead = default,
    Color m_colBody = default,
    FONTTEXT_COLOR m_eTextColTilte = FONTTEXT_COLOR.NONE,
    FONTTEXT_COLOR m_eTextColMain = FONTTEXT_COLOR.NONE) : IShared
{
    public BOARD_COLOR_DATA(
        Color head, Color body, FONTTEXT_COLOR title, Color message, Color messageOutline) : this(head, body, title) =>
        (m_colTextMain, m_colTextMainSub) = (message, messageOutline);

    public BOARD_COLOR_DATA(
        Color head, Color body, Color frame, FONTTEXT_COLOR title, FONTTEXT_COLOR message) : this(head, body, title, message) =>
        (m_bColFrameOn, m_colFrame) = (true, frame);

    public bool m_bColFrameOn { get; }

    public Color m_colFrame { get; }

    public Color m_colTextTitle { get; init; }

    public Color m_colTextTitleSub { get; init; }

    public Color m_colTextMain { get; }

    public Color m_colTextMainSub { get; }
}

/// <summary>The colour of a white button at rest, and its two colours when pressed.</summary>
public sealed record BUTTON_WHITE_00_COLOR_DATA(
    Color32 OFFColor = default, Color32 ONColor_00 = default, Color32 ONColor_01 = default) : IShared;
