using System.Runtime.InteropServices;
using Raylib_cs;

namespace Kelu.Window;

/// <summary>Reads the window's messages on Windows before the graphics library does, for what that doesn't tell.</summary>
internal static unsafe class WindowsMessages
{
    const int WindowProcedure = -4;
    const uint EndSession = 0x16, LeftButtonDown = 0x201;

    static nint s_next;

    public static void Listen() => s_next = SetWindowLongPtrW((nint)Raylib.GetWindowHandle(), WindowProcedure,
        (nint)(delegate* unmanaged<nint, uint, nuint, nint, nint>)&Hear);

    [UnmanagedCallersOnly]
    static nint Hear(nint window, uint message, nuint detail, nint place)
    {
        if (message == LeftButtonDown) QuickClicks.Add();
        // The player logs off, unless another program has prevented it. The system ends this one as soon as it has answered.
        if (message == EndSession && detail != 0) LostScreen.Act();
        return CallWindowProcW(s_next, window, message, detail, place);
    }

    [DllImport("user32")]
    static extern nint SetWindowLongPtrW(nint window, int index, nint value);

    [DllImport("user32")]
    static extern nint CallWindowProcW(nint procedure, nint window, uint message, nuint detail, nint place);
}
