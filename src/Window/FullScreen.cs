using System.Runtime.InteropServices;
using Raylib_cs;

namespace Kelu.Window;

/// <summary>
/// The library's full screen is a window without a frame, as large as the screen. Most desktops of Linux leave their panel in
/// front of such a window, so there the desktop itself is asked for a full screen, if it knows one.
/// </summary>
internal static unsafe class FullScreen
{
    const int ClientMessage = 33, BitsOfAnItem = 32, LongsOfAnEvent = 24, ToWindowManager = 1 << 19 | 1 << 20;
    const int ToTheOtherState = 2, FromProgram = 1, AnAtom = 4, MostAtoms = 1024;

    public static void Toggle()
    {
        if (OperatingSystem.IsLinux() && AskDesktop()) return;
        Raylib.ToggleBorderlessWindowed();
        // The library keeps it in front of everything, even of the window that the player has turned to.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }

    /// <returns>Whether something manages the windows here and knows full screens.</returns>
    static bool AskDesktop()
    {
        nint display = XOpenDisplay(null);
        if (display == 0) return false;
        bool isKnown = KnowsFullScreen(display);
        // After a slow frame the player may have turned to another window already, which would fill the screen instead.
        if (isKnown && Raylib.IsWindowFocused()) AskForTheOtherState(display);
        _ = XCloseDisplay(display);
        return isKnown;
    }

    static bool KnowsFullScreen(nint display)
    {
        _ = XGetWindowProperty(display, XDefaultRootWindow(display), XInternAtom(display, "_NET_SUPPORTED", 0), 0, MostAtoms, 0,
            AnAtom, out _, out _, out nint count, out _, out nint* known);
        if (known == null) return false;
        bool isKnown = new Span<nint>(known, (int)count).Contains(XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", 0));
        _ = XFree(known);
        return isKnown;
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
    static extern int XGetWindowProperty(nint display, nint window, nint property, nint offset, nint length, int delete,
        nint type, out nint actualType, out int format, out nint count, out nint bytesLeft, out nint* data);

    [DllImport("libX11.so.6")]
    static extern int XFree(nint* data);

    [DllImport("libX11.so.6")]
    static extern int XGetInputFocus(nint display, out nint window, out int revertTo);

    [DllImport("libX11.so.6")]
    static extern nint XInternAtom(nint display, string name, int onlyIfExists);

    [DllImport("libX11.so.6")]
    static extern nint XDefaultRootWindow(nint display);

    [DllImport("libX11.so.6")]
    static extern int XSendEvent(nint display, nint window, int propagate, nint mask, nint[] message);
}
