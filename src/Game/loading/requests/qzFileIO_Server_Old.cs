using static Kelu.Game.QZ_FILEIO_SERVER_STATE;

namespace Kelu.Game;

/// <summary>
/// The URL loader for the bundles of a combination. Unlike <see cref="qzFileIO_Server"/> it fetches one request after another,
/// and stops at the first failure, which it shares with every other batch of its kind.
/// </summary>
public sealed class qzFileIO_Server_Old : Component
{
    enum Step { StartNext = 0, Wait = 1, End = 99, Ended = 100 }

    /// <summary>Seconds without progress after which a request fails.</summary>
    public const float TIME_OUT = 60;

    static int s_iReadCnt;
    static bool s_bCancel;
    static bool s_bReadError;

    /// <summary>Set it from a debugger to make the running batch fail.</summary>
    public bool m_bDebugError;

    List<QZ_FILE_SERVER_PARA> m_listFilePara = [];
    QZ_FILE_SERVER_DATA?[] m_clsFileData_Array = [];
    Step m_sProc;
    int m_sFileCnt;
    bool m_bReadOn;
    bool m_bErrorFlg;
    bool m_bTimeOut;
    bool m_bError_AssetBundle;

    /// <summary>The progress last seen, and when it last changed.</summary>
    float m_fBeforProgress, m_fBeforTime;

    WebRequest? _download;

    public static QZ_FILEIO_SERVER_STATE LoadServer(QZ_FILE_SERVER_PARA?[] requests, QZ_FILE_SERVER_DATA?[] results)
    {
        var loader = new SceneObject(nameof(qzFileIO_Server_Old)).Add<qzFileIO_Server_Old>();
        if (results.Length == 0) return NONE;

        loader.m_listFilePara = QZ_FILE_SERVER_PARA.Batch(requests, results.Length);
        loader.m_clsFileData_Array = results;
        QZ_FILE_SERVER_DATA.Renew(results, loader.m_listFilePara.Count);
        s_iReadCnt++;
        return LOAD;
    }

    /// <summary>Whether no batch is running.</summary>
    public static bool IsFileIOServer_End()
    {
        if (s_iReadCnt > 0) return false;
        s_bCancel = s_bReadError = false;
        return true;
    }

    /// <summary>The state of the first result that is under way or has failed.</summary>
    public static QZ_FILEIO_SERVER_STATE IsFileIOServer_End(QZ_FILE_SERVER_DATA?[]? results) =>
        FirstOpen(results ?? [])?.m_eLoadState ?? SUCCESS;

    public static QZ_FILEIO_SERVER_STATE IsFileIOServer_End(QZ_FILE_SERVER_DATA?[] results, int index) =>
        QZ_FILE_SERVER_DATA.StateAt(results, index);

    public static bool IsFileIOServer_Error(QZ_FILE_SERVER_DATA?[]? results) => QZ_FILE_SERVER_DATA.Any(results, ERROR);

    public static void CancelFileIOServer() => s_bCancel |= s_iReadCnt > 0;

    /// <summary>Results hold nothing that has to be given back.</summary>
    public static void ReleaseFileIOServer(QZ_FILE_SERVER_DATA?[]? results) { }

    protected override void OnUpdate()
    {
        switch (m_sProc)
        {
            case Step.StartNext when m_listFilePara.Count == 0:
                m_sProc = Step.End;
                break;
            case Step.StartNext:
                m_bReadOn = true;
                m_sProc = Step.Wait;
                StartRoutine(Fetch(m_listFilePara[m_sFileCnt], m_clsFileData_Array[m_sFileCnt]!));
                break;
            case Step.Wait when !m_bReadOn:
                m_sProc = !s_bReadError && ++m_sFileCnt < m_listFilePara.Count ? Step.StartNext : Step.End;
                break;
            case Step.End:
                Finish();
                Object.Destroy();
                break;
        }
    }

    protected override void OnDestroyed() => Finish();

    static QZ_FILE_SERVER_DATA? FirstOpen(QZ_FILE_SERVER_DATA?[] results) =>
        Array.Find(results, static result => result?.m_eLoadState is LOAD or ERROR);

    void Finish()
    {
        if (m_sProc == Step.Ended) return;
        m_sProc = Step.Ended;
        _download?.Dispose();

        // A batch that was cut short by another's failure or by its own destruction must not read as loading for ever.
        FirstOpen(m_clsFileData_Array)?.m_eLoadState = ERROR;
        if (m_clsFileData_Array.Length > 0) s_iReadCnt--;
        if (s_iReadCnt == 0) s_bCancel = s_bReadError = false;
    }

    IEnumerator<Wait> Fetch(QZ_FILE_SERVER_PARA request, QZ_FILE_SERVER_DATA result)
    {
        using var download = _download = request.Send();
        (m_bTimeOut, m_fBeforTime, m_fBeforProgress) = (false, Time.Now, 0);
        while (!download.IsDone && ReadsOn(download)) yield return Wait.Frame;

        if (ReadsOn(download) && !request.IsAnsweredBy(download)) m_bError_AssetBundle = m_bErrorFlg = true;
        if (!HasFailed(download, result)) TakeOver(request, download, result);
        if (m_bErrorFlg)
        {
            // What failed may be a bad copy in the cache.
            BundleCache.Forget(download.Address, _QZ_SYSINC.KELU_BUNDLE_VERSION);
            yield return Wait.Frame;
        }

        m_bReadOn = false;
    }

    void TakeOver(QZ_FILE_SERVER_PARA request, WebRequest download, QZ_FILE_SERVER_DATA result)
    {
        result.m_eLoadState = SUCCESS;
        if (result.TakeOver(request, download) is not { } item) return;

        result.m_objAssetBundle_One = item.Template;
        if (item.Found) return;

        qzDebug.Warning($"LoadServerOld: アセット内にファイルがありません。\n{download.Address}\n{request.m_strFileName_One}");
        m_bError_AssetBundle = true;
        HasFailed(download, result);
    }

    /// <summary>False when the request is cancelled, has timed out or reports an error.</summary>
    bool ReadsOn(WebRequest download)
    {
        m_bTimeOut |= !s_bCancel && Time.Now - m_fBeforTime > TIME_OUT;
        if (download.Progress != m_fBeforProgress) (m_fBeforProgress, m_fBeforTime) = (download.Progress, Time.Now);
        m_bErrorFlg |= s_bCancel || m_bTimeOut || m_bDebugError || download.Error is not null;
        return !m_bErrorFlg;
    }

    bool HasFailed(WebRequest download, QZ_FILE_SERVER_DATA result)
    {
        s_bReadError |= m_bErrorFlg || m_bError_AssetBundle;
        if (!s_bReadError) return false;

        string address = download.Address;
        string cause = s_bCancel ? $"LoadServerOld: www Load Cancel: \nキャンセル:\n{address}"
            : m_bTimeOut ? $"LoadServerOld: www Load Error: \nタイムアウト:\n{address}"
            : "";
        string detail = m_bError_AssetBundle
            ? $"LoadServerOld: null AssetBundle : ロードエラー: \n{address}"
            : $"LoadServerOld: www Load Error: \n{download.Error}:\n{address}";
        qzDebug.Warning(cause + detail);
        result.m_eLoadState = ERROR;
        return true;
    }
}
