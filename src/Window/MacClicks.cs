using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>Hears of each press of the left button on a Mac, before the graphics library does.</summary>
internal static unsafe class MacClicks
{
    const string Runtime = "/usr/lib/libobjc.A.dylib";

    static delegate* unmanaged<nint, nint, nint, void> s_next;

    public static void Listen()
    {
        nint view = objc_getClass("GLFWContentView");
        if (view != 0) s_next = class_replaceMethod(view, sel_registerName("mouseDown:"), &Hear, "v@:@");
    }

    [UnmanagedCallersOnly]
    static void Hear(nint view, nint method, nint press)
    {
        QuickClicks.Add();
        if (s_next != null) s_next(view, method, press);
    }

    [DllImport(Runtime)]
    static extern nint objc_getClass(string name);

    [DllImport(Runtime)]
    static extern nint sel_registerName(string name);

    [DllImport(Runtime)]
    static extern delegate* unmanaged<nint, nint, nint, void> class_replaceMethod(
        nint ofClass, nint method, delegate* unmanaged<nint, nint, nint, void> code, string types);
}
