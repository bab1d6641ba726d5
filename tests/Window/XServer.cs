using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Kelu.Tests;

/// <summary>A screen of one's own, which nobody sees and whose mouse nobody else moves.</summary>
public sealed class XServer : IDisposable
{
    const int Terminate = 15;

    readonly Process _server;

    public XServer(string options = "")
    {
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
    public void Do(string commands)
    {
        using var tool = Process.Start(new ProcessStartInfo("xdotool", commands) { Environment = { ["DISPLAY"] = Display } })!;
        tool.WaitForExit();
        Assert.Equal(0, tool.ExitCode);
    }

    public void Dispose()
    {
        kill(_server.Id, Terminate);
        _server.WaitForExit();
        _server.Dispose();
    }

    [DllImport("libc")]
    static extern int kill(int process, int signal);
}
