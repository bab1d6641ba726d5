using System.Runtime.InteropServices;
using Kelu.Window;

namespace Kelu;

/// <summary>
/// On Windows the program has no terminal of its own, which would stand beside the game. It writes to the one that it was started
/// from. Without one, a message tells the player why the game doesn't open.
/// </summary>
static class Terminal
{
    const int OfParent = -1, ErrorOutput = -12;
    const uint ErrorIcon = 0x10;

    public static void Join()
    {
        if (!OperatingSystem.IsWindows() || AttachConsole(OfParent) || GetStdHandle(ErrorOutput) > 0) return;
        Log.Sink = (level, message) =>
        {
            // What goes wrong during the game doesn't end it.
            if (level == LogLevel.Error && !GameWindow.IsOpen) Show(message);
        };
        AppDomain.CurrentDomain.UnhandledException += (_, fault) => Show((fault.ExceptionObject as Exception)?.Message ?? "");
    }

    static void Show(string message) => MessageBoxW(0, message, "Kelu", ErrorIcon);

    [DllImport("kernel32")]
    static extern bool AttachConsole(int process);

    [DllImport("kernel32")]
    static extern nint GetStdHandle(int which);

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern void MessageBoxW(nint owner, string text, string title, uint kind);
}
