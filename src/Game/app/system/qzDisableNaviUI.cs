namespace Kelu.Game;

/// <summary>Hides a phone's navigation bar. A window has none, so there is nothing to do and no API level to tell.</summary>
public static class qzDisableNaviUI
{
    public static void DisableNavUI() { }

    public static int GetAPILevel() => 0;
}
