namespace Kelu.Game;

/// <summary>The boundary to the platform's push plug-in. None is attached: asking for a token brings none.</summary>
public static class qzGCMProxy
{
    public static void Init(string smallIcon, string bigIcon, string? sound, bool vibration, bool showWhenAppForeground) { }

    public static void GetRegisterID(string senderID) { }
}
