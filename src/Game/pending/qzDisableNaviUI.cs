namespace Kelu.Game;

/// <summary>Stand-in: a desktop has no navigation bar.</summary>
public static class qzDisableNaviUI
{
    public static void DisableNavUI() { }

    public static int GetAPILevel() => 0;
}
