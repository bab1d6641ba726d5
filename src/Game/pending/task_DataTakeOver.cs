namespace Kelu.Game;

/// <summary>
/// Stand-in for the transfer of a save between devices. The server is told nothing, and the save keeps its note that a transfer
/// is still to be confirmed.
/// </summary>
public static class task_DataTakeOver
{
    public static void Entry_Done(string strID, string strPass) { }
}
