/*
 * Holds open flag, answer and captions in static fields shared by all boxes, so a new box
 * overwrites what the last one left. An opener calls setOpen before anyone polls, because isClose
 * is already true at start-up; the answer stays readable after closing.
 */
namespace Kelu.Game;

/// <summary>The one state of all message boxes, for their callers to poll.</summary>
public static class qzNativeDialog
{
    public static bool m_Open;

    /// <summary>The last answer was the first button.</summary>
    public static bool m_YesNo;

    static string? m_Title, m_Button, m_ButtonYes, m_ButtonNo;

    public static void setOpen() => m_Open = true;
    public static void setClose() => m_Open = false;
    public static bool isClose() => !m_Open;
    public static void SetYesNo(bool yes) => m_YesNo = yes;
    public static bool isYes() => m_YesNo;
    public static void setDialogString(string title, string button) => (m_Title, m_Button) = (title, button);
    /// <summary>
    /// Shares only the title with setDialogString, whose single-button caption is left untouched
    /// here.
    /// </summary>
    public static void setDialogString2Button(string title, string yes, string no) =>
        (m_Title, m_ButtonYes, m_ButtonNo) = (title, yes, no);
    public static string? getTitle() => m_Title;
    public static string? getButton() => m_Button;
    public static string? getYesButton() => m_ButtonYes;
    public static string? getNoButton() => m_ButtonNo;
}
