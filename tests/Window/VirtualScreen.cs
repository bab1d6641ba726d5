using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Kelu.Tests;

/// <summary>Gives the process a screen for as long as it lives, where there is none.</summary>
public sealed class VirtualScreen : IDisposable
{
    readonly Process? _server;

    public VirtualScreen()
    {
        if (!OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) return;
        _server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -noreset -nolisten tcp -screen 0 1280x720x24")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // The native libraries don't see variables that are set through .NET.
        setenv("DISPLAY", $":{_server.StandardOutput.ReadLine()}", 1);
    }

    public void Dispose()
    {
        const int Terminate = 15;
        if (_server is null) return;
        unsetenv("DISPLAY");
        kill(_server.Id, Terminate);
        _server.WaitForExit();
        _server.Dispose();
    }

    [DllImport("libc")]
    static extern int setenv(string name, string value, int overwrite);

    [DllImport("libc")]
    static extern int unsetenv(string name);

    [DllImport("libc")]
    static extern int kill(int process, int signal);
}
