using System.Runtime.InteropServices;

namespace Kelu;

/// <summary>
/// Hears when the system or the terminal asks the program to end, so that it can save first. Who asks again is not kept waiting.
/// </summary>
sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] _registrations;
    volatile bool _wereHeard;

    public EndSignals()
    {
        PosixSignal[] signals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
        _registrations = [.. signals.Select(signal => PosixSignalRegistration.Create(signal, Hear))];
    }

    public bool WereHeard => _wereHeard;

    public void Dispose()
    {
        foreach (var registration in _registrations) registration.Dispose();
    }

    void Hear(PosixSignalContext context)
    {
        context.Cancel = !_wereHeard;
        _wereHeard = true;
    }
}
