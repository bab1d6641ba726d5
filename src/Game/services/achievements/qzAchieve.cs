/*
 * Holds the sign-in state, the number of reports under way and the texts for a player who is not
 * signed in, all in static fields shared by the whole game. It makes no requests itself:
 * qzAchieveIF writes the state and texts, while GCRegist and func_GCButton read it to decide
 * whether to report and which way a button moves.
 */
namespace Kelu.Game;

/// <summary>How the player stands with the platform's game service.</summary>
public static class qzAchieve
{
    /// <summary>ING while a sign-in or sign-out runs; OK once it has ended, however that was.</summary>
    public enum eLoginState { ERROR = -1, NONE = 0, OK = 1, ING = 10, MAX = 11 }

    public static bool m_bConnect;
    /// <summary>
    /// qzAchieveIF.LogInOut sets this to ING, and func_GCButton.IsGoogleLogInOutEnd is true as soon
    /// as it holds anything else.
    /// </summary>
    public static eLoginState m_eState;

    /// <summary>Reports under way.</summary>
    static int m_nSendCnt;

    static string m_sPlayerName = "";
    static string? m_NotLoginTitle, m_NotLoginText, m_NotLoginBtn;
    static bool m_DislogShow;

    public static bool isConnect() => m_bConnect;
    public static void setConnect(bool connect) => m_bConnect = connect;

    public static eLoginState getLoginState() => m_eState;
    public static void setLoginState(eLoginState state) => m_eState = state;

    public static bool isSendEnable() => m_nSendCnt == 0;
    /// <summary>
    /// Stays within 0 and the number of achievements, so a surplus subSendCnt cannot push it below
    /// zero and keep isSendEnable false.
    /// </summary>
    public static void addSendCnt() => m_nSendCnt = Math.Min(m_nSendCnt + 1, getItemNum());
    public static void subSendCnt() => m_nSendCnt = Math.Max(m_nSendCnt - 1, 0);

    public static int getItemNum() => AITEM.items.Length;
    /// <summary>
    /// An index outside the list, negative ones included, gives null.
    /// </summary>
    public static string? getItem(int index) => AITEM.items.ElementAtOrDefault(index);
    /// <summary>
    /// IndexOf gives -1 for an unknown id, which becomes 0, the same answer as for the first item.
    /// </summary>
    public static int getIndexFromName(string id) => Math.Max(Array.IndexOf(AITEM.items, id), 0);

    public static string getPlayerName() => m_sPlayerName;
    public static void setPlayerName(string name) => m_sPlayerName = name;

    public static string? getNotLoginTitle() => m_NotLoginTitle;
    public static void setNotLoginTitle(string? title) => m_NotLoginTitle = title;

    public static string? getNotLoginText() => m_NotLoginText;
    public static void setNotLoginText(string? text) => m_NotLoginText = text;

    public static string? getNotLoginBtn() => m_NotLoginBtn;
    public static void setNotLoginBtn(string? button) => m_NotLoginBtn = button;

    public static bool getDialogShow() => m_DislogShow;
    public static void setDialogShow() => m_DislogShow = true;
    public static void clrDialogShow() => m_DislogShow = false;
}
