/*
 * Starts the requests together and then deals with them strictly by index: wait for one picture,
 * place it, go on to the next. Requests, file data and objects are matched by that index, so the
 * list of objects must cover each request before the end marker. A failed request or a cancel ends
 * the series early. The task finishes once the file server reports that its loads have ended, and
 * IsEnd does not tell success from failure.
 */
namespace Kelu.Game;

/// <summary>Downloads pictures and, in their order, shows each on its own object as soon as it has arrived.</summary>
public sealed class task_LoadTexture : Component
{
    enum Step { Begin = 0, WaitForPicture = 10, Place = 20, WaitForLoaders = 99, Finished = 100 }

    QZ_FILE_SERVER_PARA[] m_strFileServerPara = [];
    IReadOnlyList<SceneObject> m_objList = [];
    QZ_FILE_SERVER_DATA?[] m_clsFileData_Array = [];
    Step m_iProc;
    int m_iCnt;
    qzModel_Material.QZ_FILTER_MODE m_eCrFilterMode;

    /// <summary>The requests end with an end marker. The objects stay the caller's.</summary>
    public static task_LoadTexture Entry(
        QZ_FILE_SERVER_PARA[] requests, IReadOnlyList<SceneObject> objects, SceneObject? objOya) =>
        new SceneObject("LoadTex", objOya).Add(new task_LoadTexture
        {
            m_strFileServerPara = requests,
            m_objList = objects,
            m_clsFileData_Array = new QZ_FILE_SERVER_DATA?[requests.Length],
        });

    public void SetTexture_FilterMode(qzModel_Material.QZ_FILTER_MODE eMode) => m_eCrFilterMode = eMode;

    public void SetParentToIcon(SceneObject? objOya, bool bKeepWorld)
    {
        foreach (var icon in m_objList) icon.SetParent(objOya, bKeepWorld);
    }

    /// <summary>Cancels all running downloads, those of others too.</summary>
    public void Cancel()
    {
        qzFileIO_Server.CancelFileIOServer();
        // Pictures already placed stay. OnUpdate still waits for the loaders to end before the
        // task is Finished.
        m_iProc = Step.WaitForLoaders;
        qzDebug.Report("task_LoadTexture:Cancel() キャンセルされました。");
    }

    public bool IsEnd() => m_iProc == Step.Finished;

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.Begin => Begin(),
        Step.WaitForPicture => WaitForPicture(),
        Step.Place => Place(),
        Step.WaitForLoaders when qzFileIO_Server.IsFileIOServer_End() => Step.Finished,
        _ => m_iProc,
    };

    Step Begin()
    {
        qzFileIO_Server.LoadServer(m_strFileServerPara, m_clsFileData_Array);
        return Step.WaitForPicture;
    }

    Step WaitForPicture()
    {
        // The last request is the end marker, so an array of three holds two pictures, and a count
        // of 2 ends the series.
        if (m_iCnt >= m_strFileServerPara.Length - 1) return Step.WaitForLoaders;
        // A pending picture is waited for only while some loader still runs; otherwise it could
        // not arrive any more and the task would never end.
        return qzFileIO_Server.IsFileIOServer_End(m_clsFileData_Array, m_iCnt) switch
        {
            QZ_FILEIO_SERVER_STATE.SUCCESS => Step.Place,
            QZ_FILEIO_SERVER_STATE.ERROR => Step.WaitForLoaders,
            _ => qzFileIO_Server.IsFileIOServer_End() ? Step.WaitForLoaders : Step.WaitForPicture,
        };
    }

    Step Place()
    {
        // Without a texture the object is left as it was, and the count still moves on.
        if (m_clsFileData_Array[m_iCnt]?.m_texData is { } picture)
        {
            var icon = m_objList[m_iCnt];
            qzModelUtil.SetActive(icon, true);
            qzModel_Material.SetTextureAuto(icon, picture, bIncludeInactive: true);
            if (m_eCrFilterMode != qzModel_Material.QZ_FILTER_MODE.NONE)
                qzModel_Material.SetTexture_Filter(icon, m_eCrFilterMode);
        }
        m_iCnt++;
        return Step.WaitForPicture;
    }
}
