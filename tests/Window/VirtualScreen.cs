using System.Runtime.InteropServices;

namespace Kelu.Tests;

/// <summary>Gives the process a screen for as long as it lives, where there is none.</summary>
public sealed class VirtualScreen : IDisposable
{
    readonly XServer? _server;

    public VirtualScreen()
    {
        if (!OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) return;
        _server = new();
        // The native libraries don't see variables that are set through .NET.
        setenv("DISPLAY", _server.Display, 1);
    }

    public void Dispose()
    {
        if (_server is null) return;
        unsetenv("DISPLAY");
        _server.Dispose();
    }

    [DllImport("libc")]
    static extern void setenv(string name, string value, int overwrite);

    [DllImport("libc")]
    static extern void unsetenv(string name);
}
