namespace Kelu;

/// <summary>
/// Hears of faults on other threads, with which the system would end the program at once. They are held up until this thread has
/// seen it and saved.
/// </summary>
sealed class StrayFaults : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    readonly int _ownThread = Environment.CurrentManagedThreadId;
    volatile bool _wereHeard;

    public StrayFaults() => AppDomain.CurrentDomain.UnhandledException += Hear;

    public bool WereHeard => _wereHeard;

    public void Dispose() => AppDomain.CurrentDomain.UnhandledException -= Hear;

    void Hear(object sender, UnhandledExceptionEventArgs fault)
    {
        if (Environment.CurrentManagedThreadId == _ownThread) return;
        Log.Error($"{fault.ExceptionObject}");
        _wereHeard = true;
        Thread.Sleep(Patience);
    }
}
