/*
 * Keeps what qzGCM receives in static fields for qzNotification to poll each frame: the last
 * token, and an error that stays set once reported.
 */
namespace Kelu.Game;

/// <summary>What the platform's push service has answered.</summary>
public static class qzNoticeResult
{
    static string deviceToken = "";
    static bool m_Error;

    public static void setDeviceToken(string token) => deviceToken = token;

    public static string getDeviceToken() => deviceToken;

    public static bool isHaveDeviceToken() => deviceToken != "";

    public static void setNotifyError() => m_Error = true;

    public static bool getNotifyError() => m_Error;
}
