namespace Kelu.Game;

/// <summary>
/// Whether there is anybody to talk to. The game counts as offline until a server is set (see <see cref="Servers"/>).
/// </summary>
public static class qzSnsIF
{
    public static bool isNetOn() => Servers.Current.AnySet;

    /// <summary>A desktop's connection counts as a local network.</summary>
    public static bool isWifiOn() => isNetOn();
}
