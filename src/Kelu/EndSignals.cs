using System.Runtime.InteropServices;

namespace Kelu;

/// <summary>
/// Hears when the system or the terminal asks the program to end, so that it can save first. Who asks again is not kept waiting.
/// </summary>
sealed class EndSignals : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    readonly PosixSignalRegistration[] _registrations;
    readonly ManualResetEventSlim _isOver = new();
    volatile bool _wereHeard;

    public EndSignals()
    {
        PosixSignal[] signals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
        _registrations = [.. signals.Select(signal => PosixSignalRegistration.Create(signal, Hear))];
    }

    public bool WereHeard => _wereHeard;

    /// <summary>Called when all is saved.</summary>
    public void Dispose()
    {
        _isOver.Set();
        foreach (var registration in _registrations) registration.Dispose();
    }

    void Hear(PosixSignalContext context)
    {
        context.Cancel = !_wereHeard;
        _wereHeard = true;
        // When its terminal is closed, Windows ends the program as soon as this returns.
        if (OperatingSystem.IsWindows() && context.Signal != PosixSignal.SIGINT) _isOver.Wait(Patience);
    }
}
