/*
 * Hands a page to the system's shell, which chooses the browser; if that fails, a warning is
 * logged and the caller isn't told.
 */
using System.ComponentModel;
using System.Diagnostics;

namespace Kelu;

/// <summary>The player's own web browser.</summary>
static class Browser
{
    public static void Open(Uri page)
    {
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception trouble)
        {
            Log.Warning($"No browser opens {page.Host}: {trouble.Message}");
        }
    }
}
