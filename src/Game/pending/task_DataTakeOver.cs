namespace Kelu.Game;

/// <summary>Stand-in for the transfer of a save between devices.</summary>
public static class task_DataTakeOver
{
    public static void Entry_Done(string strID, string strPass) { }
}
