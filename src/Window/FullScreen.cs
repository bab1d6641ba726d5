using System.Runtime.InteropServices;
using Raylib_cs;

namespace Kelu.Window;

/// <summary>
/// The library's full screen is a window without a frame, as large as the screen. Most desktops of Linux leave their panel in
/// front of such a window, so there the desktop itself is asked for a full screen, if there is one.
/// </summary>
internal static class FullScreen
{
    const int ClientMessage = 33, BitsOfAnItem = 32, LongsOfAnEvent = 24, ToWindowManager = 1 << 19 | 1 << 20;
    const int ToTheOtherState = 2, FromProgram = 1;

    public static void Toggle()
    {
        if (OperatingSystem.IsLinux() && AskDesktop()) return;
        Raylib.ToggleBorderlessWindowed();
        // The library keeps it in front of everything, even of the window that the player has turned to.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }

    /// <returns>Whether something manages the windows here, and so heard it.</returns>
    static bool AskDesktop()
    {
        nint display = XOpenDisplay(null);
        if (display == 0) return false;
        bool isManaged = XGetSelectionOwner(display, XInternAtom(display, "WM_S0", 0)) != 0;
        if (isManaged) AskForTheOtherState(display);
        _ = XCloseDisplay(display);
        return isManaged;
    }

    static void AskForTheOtherState(nint display)
    {
        // Its keys were just struck, so it is the window that has them.
        _ = XGetInputFocus(display, out nint window, out _);
        var message = new nint[LongsOfAnEvent];
        (message[0], message[4], message[6]) = (ClientMessage, window, BitsOfAnItem);
        (message[5], message[7]) = (XInternAtom(display, "_NET_WM_STATE", 0), ToTheOtherState);
        (message[8], message[10]) = (XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", 0), FromProgram);
        _ = XSendEvent(display, XDefaultRootWindow(display), 0, ToWindowManager, message);
    }

    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(string? name);

    [DllImport("libX11.so.6")]
    static extern int XCloseDisplay(nint display);

    [DllImport("libX11.so.6")]
    static extern nint XGetSelectionOwner(nint display, nint selection);

    [DllImport("libX11.so.6")]
    static extern int XGetInputFocus(nint display, out nint window, out int revertTo);

    [DllImport("libX11.so.6")]
    static extern nint XInternAtom(nint display, string name, int onlyIfExists);

    [DllImport("libX11.so.6")]
    static extern nint XDefaultRootWindow(nint display);

    [DllImport("libX11.so.6")]
    static extern int XSendEvent(nint display, nint window, int propagate, nint mask, nint[] message);
}
