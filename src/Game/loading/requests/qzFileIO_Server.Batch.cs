/*
 * Runs a batch as a small state machine: one update arms it, and each later one moves every entry
 * a single step through send, download, take-over, extraction and marking. The entries share the
 * error and time-out flags, so a failure in one sends the others down the failing path too. The
 * loader ends once an entry is marked as failed or all are done; it then disposes the web
 * requests, gives back its share of the static count and destroys itself. The caller sees all this
 * only through the result records, which are written in place.
 */
namespace Kelu.Game;

// One batch at work. Being offline is an everyday matter, so its failures are reports and not warnings.
public sealed partial class qzFileIO_Server
{
    enum Step { Start = 0, Run = 1, Finished = 100 }

    enum EntryStep { Send = 0, Download = 1, TakeOver = 10, Extract = 11, Mark = 80, Done = 99 }

    /// <summary>One request under way. All times are game time in seconds.</summary>
    sealed class FILE_SERVER_DATA(QZ_FILE_SERVER_PARA request, QZ_FILE_SERVER_DATA result)
    {
        public readonly QZ_FILE_SERVER_PARA m_clsFilePara = request;
        /// <summary>
        /// The same record that stands in the caller's array, so a state written here shows at the
        /// caller's next poll.
        /// </summary>
        public readonly QZ_FILE_SERVER_DATA m_clsFileData = result;
        public EntryStep m_iProc;
        public WebRequest? m_clsWWW;
        public BundleItem? m_clsAssetBundleRequest;
        public bool m_bLoadAsset;

        /// <summary>The progress last seen, and when it last changed.</summary>
        public float m_fBeforProgress, m_fBeforTime;

        public float m_fNowTime;
        public float m_fLoadTime_Start, m_fLoadTime_End;
    }

    /// <summary>Seconds without progress after which a request fails.</summary>
    public float TIME_OUT = 30;

    /// <summary>Set it from a debugger to make the running batch fail.</summary>
    public bool m_bDebugError;

    readonly List<FILE_SERVER_DATA> m_listFileServerData = [];
    Step m_iProc;
    /// <summary>
    /// Once set it stays set, and no entry that is marked afterwards can succeed.
    /// </summary>
    bool m_bErrorFlg;
    bool m_bError_AssetBundle;
    /// <summary>
    /// Belongs to the whole batch: entries that fail after one has timed out are reported as timed
    /// out as well.
    /// </summary>
    bool m_bTimeOut;
    bool _counted;

    protected override void OnUpdate()
    {
        // This takes an update of its own, so a lone request whose download is complete at the
        // first poll ends on the sixth update.
        if (m_iProc == Step.Start)
        {
            m_bTimeOut = m_bDebugError = false;
            m_iProc = Step.Run;
        }
        else if (m_iProc == Step.Run && AdvanceEntries())
        {
            Finish();
            Object.Destroy();
        }
    }

    protected override void OnDestroyed() => Finish();

    /// <summary>However the batch ends, no result stays under way and the count is given back.</summary>
    void Finish()
    {
        // Destroying the loader leads here a second time through OnDestroyed; without this check
        // the count would drop twice.
        if (m_iProc == Step.Finished) return;
        m_iProc = Step.Finished;
        foreach (var entry in m_listFileServerData)
        {
            // An entry has no web request yet if the loader is destroyed before its first send.
            entry.m_clsWWW?.Dispose();
            // Entries that already succeeded keep that state even when the batch fails.
            if (entry.m_clsFileData.m_eLoadState == QZ_FILEIO_SERVER_STATE.LOAD) MarkFailed(entry);
        }

        if (_counted) s_iReadCnt--;
        // With no counted batch left the cancellation has done its work; left set, it would fail
        // the next batch.
        if (s_iReadCnt == 0) s_bCancel = false;
    }

    /// <summary>Takes every entry one step further; true when the batch has ended.</summary>
    bool AdvanceEntries()
    {
        bool failed = false;
        bool allDone = true;
        foreach (var entry in m_listFileServerData)
        {
            entry.m_iProc = entry.m_iProc switch
            {
                EntryStep.Send => Send(entry),
                EntryStep.Download => AwaitDownload(entry),
                EntryStep.TakeOver => TakeOver(entry),
                EntryStep.Extract => Extract(entry),
                EntryStep.Mark => Mark(entry),
                _ => EntryStep.Done,
            };
            failed |= entry.m_clsFileData.m_eLoadState == QZ_FILEIO_SERVER_STATE.ERROR;
            allDone &= entry.m_iProc == EntryStep.Done;
        }

        // An empty batch has nothing to wait for and ends on its first pass.
        return failed || allDone;
    }

    static EntryStep Send(FILE_SERVER_DATA entry)
    {
        entry.m_clsWWW = entry.m_clsFilePara.Send();
        // Equal times make the load time 0 if the entry is cancelled before its first poll, and
        // start the time-out at the send.
        entry.m_fLoadTime_Start = entry.m_fLoadTime_End = entry.m_fBeforTime = Time.Now;
        return EntryStep.Download;
    }

    EntryStep AwaitDownload(FILE_SERVER_DATA entry)
    {
        if (!m_bErrorFlg && !IsCancelled(entry))
        {
            entry.m_fLoadTime_End = Time.Now;
            // Completion is tested first, so a finished download can't time out, however late it
            // is noticed.
            if (!entry.m_clsWWW!.IsDone && !IsTimedOut(entry)) return EntryStep.Download;
        }

        entry.m_clsFileData.m_fLoadTime = entry.m_fLoadTime_End - entry.m_fLoadTime_Start;
        return HasFailed(entry) ? EntryStep.Mark : EntryStep.TakeOver;
    }

    EntryStep TakeOver(FILE_SERVER_DATA entry)
    {
        var request = entry.m_clsFilePara;
        entry.m_fBeforTime = Time.Now;
        if (request.IsAnsweredBy(entry.m_clsWWW!))
        {
            entry.m_bLoadAsset = request.IsBundle;
            entry.m_clsAssetBundleRequest = entry.m_clsFileData.TakeOver(request, entry.m_clsWWW!);
            return EntryStep.Extract;
        }

        string kind = request.m_eType switch
        {
            QZ_FILEIO_SERVER_TYPE.JSON => "JSON",
            QZ_FILEIO_SERVER_TYPE.TEXTURE => "texture",
            _ => request.IsBundle ? "アセットバンドル" : "text",
        };
        qzDebug.Report($"qzFileIO_Server : {kind}じゃないファイルが読み込まれました。\n{request.m_strFileName}");
        m_bError_AssetBundle |= request.IsBundle;
        m_bErrorFlg = true;
        // The wrong kind still goes on to extraction, where the error flag leads it to be marked
        // as failed.
        return EntryStep.Extract;
    }

    EntryStep Extract(FILE_SERVER_DATA entry)
    {
        // Asks again about failure, as a cancellation may have come since the download. Without a
        // named object there is nothing to extract, and the entry goes straight to marking.
        if (HasFailed(entry) || !entry.m_bLoadAsset || entry.m_clsAssetBundleRequest is not { } item) return EntryStep.Mark;

        entry.m_clsFileData.m_objAssetBundle_One = item.Template;
        if (!item.Found)
        {
            var request = entry.m_clsFilePara;
            qzDebug.Report($"qzFileIO_Server : アセットがありません。\n{request.m_strFileName} : {request.m_strFileName_One}");
            m_bError_AssetBundle = m_bErrorFlg = true;
        }

        return EntryStep.Mark;
    }

    EntryStep Mark(FILE_SERVER_DATA entry)
    {
        // Only the error flag counts here, so a cancellation that arrives after extraction no
        // longer stops this entry from succeeding.
        if (m_bErrorFlg) MarkFailed(entry);
        else entry.m_clsFileData.m_eLoadState = QZ_FILEIO_SERVER_STATE.SUCCESS;
        return EntryStep.Done;
    }

    void MarkFailed(FILE_SERVER_DATA entry)
    {
        entry.m_clsFileData.m_eLoadState = QZ_FILEIO_SERVER_STATE.ERROR;
        entry.m_clsFileData.m_bTimeOut = m_bTimeOut;
    }

    bool IsCancelled(FILE_SERVER_DATA entry) => s_bCancel || entry.m_clsFileData.m_bCancel || m_bDebugError;

    bool IsTimedOut(FILE_SERVER_DATA entry)
    {
        if (entry.m_clsFileData.m_bSkip_TimeOut) return false;
        entry.m_fNowTime = Time.Now;
        // Measures the time since progress last changed, not the whole download. With a limit of
        // 30 and the last change at 100, the entry survives at 130 and fails just after.
        if (entry.m_fNowTime - entry.m_fBeforTime > TIME_OUT) return m_bTimeOut = true;

        float progress = entry.m_clsWWW!.Progress;
        if (progress != entry.m_fBeforProgress) (entry.m_fBeforProgress, entry.m_fBeforTime) = (progress, Time.Now);
        return false;
    }

    bool HasFailed(FILE_SERVER_DATA entry)
    {
        // The first failure has been reported already, so the other entries fail without a report
        // of their own.
        if (m_bErrorFlg) return true;
        string? error = entry.m_clsWWW!.Error;
        if (error is null && !m_bTimeOut && !IsCancelled(entry) && !m_bError_AssetBundle) return false;

        string names = $"{entry.m_clsFilePara.m_strFileName}:{entry.m_clsFilePara.m_strFileName_One}";
        qzDebug.Report(
            IsCancelled(entry) ? $"LoadServer: キャンセル: {names}"
            : m_bTimeOut ? $"LoadServer: タイムアウト: {names}\n{entry.m_fNowTime - entry.m_fBeforTime}\n"
            : m_bError_AssetBundle ? $"LoadServer: null AssetBundle : ロードエラー: {names}"
            : $"LoadServer: www Load Error : {error} : {names}");
        return m_bErrorFlg = true;
    }
}
