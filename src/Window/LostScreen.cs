using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>
/// When the player logs off, X11 cuts the connection, and its library ends the program on the spot. This does one thing first.
/// </summary>
internal static unsafe class LostScreen
{
    static Action? s_lastAct;

    public static void Expect(Action? lastAct)
    {
        if (!OperatingSystem.IsLinux()) return;
        s_lastAct = lastAct;
        XSetIOErrorHandler(&Hear);
    }

    [UnmanagedCallersOnly]
    static int Hear(nint display)
    {
        var lastAct = s_lastAct;
        s_lastAct = null;
        lastAct?.Invoke();
        return 0;
    }

    [DllImport("libX11.so.6")]
    static extern nint XSetIOErrorHandler(delegate* unmanaged<nint, int> handler);
}
