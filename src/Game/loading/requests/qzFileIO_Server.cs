using static Kelu.Game.QZ_FILEIO_SERVER_STATE;

namespace Kelu.Game;

/// <summary>
/// Fetches documents, pictures and bundles by address, and posts forms. Each batch of requests gets a loader of its own, which
/// runs them side by side and destroys itself afterwards. The caller polls its array of results; one failure fails the batch.
/// </summary>
public sealed partial class qzFileIO_Server : Component
{
    public enum SERVER_STATE_ERROR { NONE, TIMEOUT, MAX }

    public const string TemplatePath = _Fenk_Folder.COMMON + "Prefab_FileIOServer";

    /// <summary>In place of a time-out: the loader keeps its own.</summary>
    const float OwnTimeOut = -1;

    static readonly SceneObject?[] s_clsFileData_FileIO_Array = new SceneObject?[1];
    static int s_iReadCnt;
    static bool s_bCancel;

    public static void SetFileIOServer_Prefab(SceneObject? template) => s_clsFileData_FileIO_Array[0] = template;

    public static void InitFileIOServer() => qzFileIO.LoadObject([new(TemplatePath)], s_clsFileData_FileIO_Array);

    /// <summary>
    /// Starts a batch and fills <paramref name="results"/> with new records. A parent takes the batch with it when it goes.
    /// </summary>
    public static QZ_FILEIO_SERVER_STATE LoadServer(
        QZ_FILE_SERVER_PARA?[] requests, QZ_FILE_SERVER_DATA?[] results, SceneObject? parent = null) =>
        LoadServer_TimeOut(requests, results, parent, OwnTimeOut);

    public static QZ_FILEIO_SERVER_STATE LoadServer_TimeOut(
        QZ_FILE_SERVER_PARA?[] requests, QZ_FILE_SERVER_DATA?[] results, SceneObject? parent, float seconds)
    {
        var template = s_clsFileData_FileIO_Array[0];
        if (template == null) return ERROR;

        var batch = QZ_FILE_SERVER_PARA.Batch(requests, results.Length);
        QZ_FILE_SERVER_DATA.Renew(results, batch.Count);

        // It comes to life at the root, so that it hears of its end even under a parent that is switched off.
        var loader = template.Copy().Get<qzFileIO_Server>()!;
        if (parent != null) loader.Object.SetParent(parent);
        if (seconds > OwnTimeOut) loader.TIME_OUT = seconds;
        loader.m_listFileServerData.AddRange(batch.Select((request, i) => new FILE_SERVER_DATA(request, results[i]!)));
        if (results.Length == 0) return NONE;

        loader._counted = true;
        s_iReadCnt++;
        return LOAD;
    }

    /// <summary>Whether no batch is running.</summary>
    public static bool IsFileIOServer_End() => s_iReadCnt == 0;

    public static QZ_FILEIO_SERVER_STATE IsFileIOServer_End(QZ_FILE_SERVER_DATA?[]? results) =>
        IsFileIOServer_Error(results) ? ERROR : QZ_FILE_SERVER_DATA.Any(results, LOAD) ? LOAD : SUCCESS;

    public static QZ_FILEIO_SERVER_STATE IsFileIOServer_End(QZ_FILE_SERVER_DATA?[] results, int index) =>
        QZ_FILE_SERVER_DATA.StateAt(results, index);

    public static bool IsFileIOServer_Error(QZ_FILE_SERVER_DATA?[]? results) => QZ_FILE_SERVER_DATA.Any(results, ERROR);

    public static SERVER_STATE_ERROR GetServerStateError(QZ_FILE_SERVER_DATA?[] results, int index) =>
        ResultAt(results, index, nameof(GetServerStateError)) is { m_bTimeOut: true }
            ? SERVER_STATE_ERROR.TIMEOUT
            : SERVER_STATE_ERROR.NONE;

    public static float GetLoadTime(QZ_FILE_SERVER_DATA?[] results, int index) =>
        ResultAt(results, index, nameof(GetLoadTime))?.m_fLoadTime ?? 0;

    /// <summary>Fails every running batch, and those that start before they have all ended.</summary>
    public static void CancelFileIOServer() => s_bCancel |= s_iReadCnt > 0;

    public static void CancelFileIOServer(QZ_FILE_SERVER_DATA?[]? results)
    {
        foreach (var result in results ?? []) result?.m_bCancel = true;
    }

    /// <summary>Call it after <see cref="LoadServer"/>, which replaces the results.</summary>
    public static void SetFileIOServer_SkipTimeOut(QZ_FILE_SERVER_DATA?[]? results)
    {
        foreach (var result in results ?? []) result?.m_bSkip_TimeOut = true;
    }

    /// <summary>Results hold nothing that has to be given back.</summary>
    public static void ReleaseFileIOServer(QZ_FILE_SERVER_DATA?[]? results) { }

    static QZ_FILE_SERVER_DATA? ResultAt(QZ_FILE_SERVER_DATA?[] results, int index, string asker)
    {
        if ((uint)index < results.Length) return results[index];
        qzDebug.Warning($"qzFileIO_Server {asker}() データがありません。{index}[{results.Length}]");
        return null;
    }
}
