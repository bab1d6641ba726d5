/*
 * Runs Xvfb as a private X display and works the windows on it. The constructor starts the server
 * and learns its display; Do and Close then act on that display, through xdotool and libX11, until
 * Dispose ends the server.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Kelu.Tests;

/// <summary>A screen of one's own, which nobody sees and whose mouse nobody else moves.</summary>
public sealed class XServer : IDisposable
{
    readonly Process _server;
    bool _isGone;

    public XServer(string options = "")
    {
        // With -displayfd 1 the server picks a free number and writes it to its output once it is
        // ready, so reading that line also waits for the start.
        string arguments = $"-displayfd 1 -noreset -nolisten tcp -screen 0 1280x720x24 {options}";
        _server = Process.Start(new ProcessStartInfo("Xvfb", arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Display = $":{_server.StandardOutput.ReadLine()}";
    }

    public string Display { get; }

    /// <summary>Works mouse, keys and windows with a chain of xdotool's commands.</summary>
    public string Do(string commands)
    {
        using var tool = Process.Start(new ProcessStartInfo("xdotool", commands)
        {
            RedirectStandardOutput = true,
            Environment = { ["DISPLAY"] = Display },
        })!;
        // Read to the end before waiting, or a full pipe could block the tool.
        string answer = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        Assert.Equal(0, tool.ExitCode);
        return answer;
    }

    /// <summary>Asks a window to close, as the button on its frame does.</summary>
    public void Close(nint window)
    {
        const int ClientMessage = 33, BitsOfAnItem = 32, LongsOfAnEvent = 24;
        nint display = XOpenDisplay(Display);
        // Laid out as a 64-bit XEvent: type at 0, window at 4, message type at 5, format at 6,
        // data from 7.
        var message = new nint[LongsOfAnEvent];
        (message[0], message[4], message[6]) = (ClientMessage, window, BitsOfAnItem);
        (message[5], message[7]) = (XInternAtom(display, "WM_PROTOCOLS", 0), XInternAtom(display, "WM_DELETE_WINDOW", 0));
        XSendEvent(display, window, 0, 0, message);
        // Closing also flushes the queued event to the server.
        XCloseDisplay(display);
    }

    public void Dispose()
    {
        if (_isGone) return;
        _isGone = true;
        // Unlike Process.Kill, this signal lets the server remove its lock and socket.
        Terminate(_server);
        _server.WaitForExit();
        _server.Dispose();
    }

    /// <summary>Asks a process to end.</summary>
    public static void Terminate(Process process) => kill(process.Id, 15);

    [DllImport("libc")]
    static extern void kill(int process, int signal);

    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(string name);

    [DllImport("libX11.so.6")]
    static extern void XCloseDisplay(nint display);

    [DllImport("libX11.so.6")]
    static extern nint XInternAtom(nint display, string name, int onlyIfExists);

    [DllImport("libX11.so.6")]
    static extern void XSendEvent(nint display, nint window, int propagate, nint mask, nint[] message);
}
