namespace Kelu.Tests;

/// <summary>
/// The base of tests that talk to a server: every root points at <see cref="Server"/>, and the URL loader is ready.
/// </summary>
public abstract class ServerTest : GameTest
{
    protected ServerTest() => Connect();

    protected LoopbackServer Server { get; } = new();

    public override void Dispose()
    {
        Server.Dispose();
        base.Dispose();
    }

    /// <summary>Needed again after a restart.</summary>
    protected void Connect()
    {
        Servers.Current.Set(Servers.All, Server.Root);
        qzFileIO_Server.InitFileIOServer();
    }
}
