using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>
/// A tap on a touch pad can begin and end between two frames, and the graphics library only tells how the button stands
/// afterwards. So this listens in on the system's own events.
/// </summary>
internal static unsafe class QuickClicks
{
    const int ButtonPress = 4;
    const int LeftButton = 1;

    /// <summary>A double click is kept whole, but not all the impatient clicks during a load.</summary>
    const int MostWaiting = 2;

    static delegate* unmanaged<nint, nint, byte*, int> s_convert;
    static int s_waiting;

    public static bool IsWaiting => s_waiting > 0;

    public static void Listen()
    {
        if (OperatingSystem.IsWindows()) WindowsMessages.Listen();
        else if (OperatingSystem.IsMacOS()) MacClicks.Listen();
        else if (glXGetCurrentDisplay() is var display and not 0) s_convert = XESetWireToEvent(display, ButtonPress, &Hear);
    }

    public static void Add() => s_waiting = Math.Min(s_waiting + 1, MostWaiting);

    /// <summary>Takes one press of the left button, if one is waiting.</summary>
    public static bool Take()
    {
        if (!IsWaiting) return false;
        s_waiting--;
        return true;
    }

    [UnmanagedCallersOnly]
    static int Hear(nint display, nint converted, byte* wire)
    {
        if (wire[1] == LeftButton) Add();
        return s_convert(display, converted, wire);
    }

    [DllImport("libGL.so.1")]
    static extern nint glXGetCurrentDisplay();

    [DllImport("libX11.so.6")]
    static extern delegate* unmanaged<nint, nint, byte*, int> XESetWireToEvent(
        nint display, int eventNumber, delegate* unmanaged<nint, nint, byte*, int> convert);
}
