namespace Kelu.Game;

/// <summary>How a request to one of the game's servers has ended; NONE while it runs.</summary>
public enum QZ_SERVER_RESPONSE { NONE, OK, NG, MAX }

/// <summary>
/// A form post, or a few that succeed together, on an object of its own. Its owner polls it and then releases it; it is never
/// repeated.
/// </summary>
public abstract class ServerRequest : Component
{
    QZ_FILE_SERVER_DATA?[] s_clsFileData_Array = [];
    QZ_SERVER_RESPONSE m_result;

    public QZ_SERVER_RESPONSE GetServerResonse() => m_result;

    public bool isEndServer() => qzFileIO_Server.IsFileIOServer_End(s_clsFileData_Array) != QZ_FILEIO_SERVER_STATE.LOAD;

    public void Cancel() => qzFileIO_Server.CancelFileIOServer(s_clsFileData_Array);

    public void Release() => Object.Destroy();

    /// <summary>
    /// Fills the owner's record. A reply that makes no sense ends in a <see cref="FormatException"/> and leaves the record alone.
    /// </summary>
    protected abstract void Take(string reply);

    protected void Post(string address, WebForm form, bool skipTimeOut) =>
        Post([new(address, form.Add("version", _QZ_SYSINC.KELU_VERSION_APL))], skipTimeOut);

    protected void Post(QZ_FILE_SERVER_PARA[] requests, bool skipTimeOut)
    {
        s_clsFileData_Array = new QZ_FILE_SERVER_DATA?[requests.Length];
        qzFileIO_Server.LoadServer(requests, s_clsFileData_Array, Object);
        if (skipTimeOut) qzFileIO_Server.SetFileIOServer_SkipTimeOut(s_clsFileData_Array);
    }

    protected override void OnUpdate()
    {
        if (m_result != QZ_SERVER_RESPONSE.NONE || !isEndServer()) return;
        m_result = Array.TrueForAll(s_clsFileData_Array, HasSucceeded) ? QZ_SERVER_RESPONSE.OK : QZ_SERVER_RESPONSE.NG;
    }

    bool HasSucceeded(QZ_FILE_SERVER_DATA? result)
    {
        if (result is not { m_eLoadState: QZ_FILEIO_SERVER_STATE.SUCCESS, m_strText: { } reply }) return false;
        try
        {
            Take(reply);
            return true;
        }
        catch (FormatException senseless)
        {
            qzDebug.Report($"{GetType().Name} : {senseless.Message}");
            return false;
        }
    }
}
