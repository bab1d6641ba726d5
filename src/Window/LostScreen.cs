using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>
/// When the player logs off, X11 cuts the connection, and its library ends the program on the spot; Windows does so, too. This
/// does one thing first.
/// </summary>
internal static unsafe class LostScreen
{
    static Action? s_lastAct;

    public static void Expect(Action? lastAct)
    {
        s_lastAct = lastAct;
        if (OperatingSystem.IsLinux()) XSetIOErrorHandler(&Hear);
    }

    public static void Act()
    {
        var lastAct = s_lastAct;
        s_lastAct = null;
        lastAct?.Invoke();
    }

    [UnmanagedCallersOnly]
    static int Hear(nint display)
    {
        Act();
        return 0;
    }

    [DllImport("libX11.so.6")]
    static extern nint XSetIOErrorHandler(delegate* unmanaged<nint, int> handler);
}
