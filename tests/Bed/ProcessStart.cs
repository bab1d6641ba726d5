using System.Runtime.CompilerServices;

namespace Kelu.Tests;

/// <summary>What a test process does before anything else, in this order.</summary>
static class ProcessStart
{
    [ModuleInitializer]
    internal static void Run()
    {
        PreferencesKillTests.BecomeTheWriterIfAsked();
        StrayFaultTests.FailIfAsked();
        GameTest.RememberFirstState();
    }
}
