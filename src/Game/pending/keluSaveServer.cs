namespace Kelu.Game;

/// <summary>Stand-in for the driver of the backup server's jobs.</summary>
public sealed class keluSaveServer : Component
{
    public Action<keluSaveServer>? m_funcCB_ProcEnd;
}
