namespace Kelu.Game;

/// <summary>
/// Single form posts whose result its owner keeps: a buffer with one place for the request and one for the end of the batch.
/// </summary>
static class FormPost
{
    public const int BufferSize = 2;

    public static QZ_FILE_SERVER_DATA?[] NewBuffer() => new QZ_FILE_SERVER_DATA?[BufferSize];

    /// <summary>Nothing is sent when the buffer is missing or too short.</summary>
    public static void Send(string sender, string address, WebForm form, QZ_FILE_SERVER_DATA?[]? buffer, SceneObject? parent)
    {
        if (buffer == null) qzDebug.Warning($"{sender}\ns_clsFileData_ArrayがNullです。");
        else if (buffer.Length < BufferSize) qzDebug.Warning($"{sender}\ns_clsFileData_Arrayバッファが足りません");
        else qzFileIO_Server.LoadServer([new(address, form), new()], buffer, parent);
    }

    public static bool IsRunning(QZ_FILE_SERVER_DATA?[]? buffer) =>
        qzFileIO_Server.IsFileIOServer_End(buffer) == QZ_FILEIO_SERVER_STATE.LOAD;

    public static void Cancel(QZ_FILE_SERVER_DATA?[]? buffer)
    {
        if (IsRunning(buffer)) qzFileIO_Server.CancelFileIOServer(buffer);
    }

    /// <summary>The text that came back; null while it runs and after a failure.</summary>
    public static string? ReplyIn(QZ_FILE_SERVER_DATA?[]? buffer) =>
        buffer is [{ m_eLoadState: QZ_FILEIO_SERVER_STATE.SUCCESS } result, ..] ? result.m_strText : null;
}
