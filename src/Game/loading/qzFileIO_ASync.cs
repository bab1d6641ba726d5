namespace Kelu.Game;

/// <summary>
/// Loads packaged templates or sprites one after another over the following frames, so that a screen keeps moving meanwhile.
/// Each batch gets a loader of its own.
/// </summary>
public sealed class qzFileIO_ASync : Component
{
    enum Step { StartNext = 0, Wait = 1, Finished = 99 }

    public const string TemplatePath = _Fenk_Folder.COMMON + "Prefab_FileIOASync";

    static readonly SceneObject?[] s_clsFileData_FileIO_Array = new SceneObject?[1];
    static int s_iReadCnt;

    QZ_FILE_PARA[] m_listFilePara = [];
    object?[] m_objFileData = [];
    Sprite?[] m_objFileData_Sprite = [];
    Step m_sProc;
    int m_sFileCnt;
    bool m_bReadOn;
    bool m_bSpriteRead;
    bool _counted;

    public static void SetFileIOASync_Prefab(SceneObject? template) => s_clsFileData_FileIO_Array[0] = template;

    public static void InitFileIOASync() => qzFileIO.LoadObject([new(TemplatePath)], s_clsFileData_FileIO_Array);

    /// <summary>Fills <paramref name="results"/> with templates; anything else, like what is missing, leaves null.</summary>
    public static void LoadObject(QZ_FILE_PARA[] requests, object?[] results) =>
        Start(requests, results.Length).m_objFileData = results;

    public static void LoadObject_Sprite(QZ_FILE_PARA[] requests, Sprite?[] results)
    {
        var loader = Start(requests, results.Length);
        loader.m_objFileData_Sprite = results;
        loader.m_bSpriteRead = true;
    }

    /// <summary>Despite its name: true while a batch is still loading.</summary>
    public static bool IsFileIOASync_End() => s_iReadCnt != 0;

    protected override void OnUpdate()
    {
        if (m_sProc == Step.StartNext) StartNext();
        else if (m_sProc == Step.Finished) Finish();
        else if (!m_bReadOn) m_sProc = ++m_sFileCnt < m_listFilePara.Length ? Step.StartNext : Step.Finished;
    }

    protected override void OnDestroyed() => GiveCountBack();

    static qzFileIO_ASync Start(QZ_FILE_PARA[] requests, int places)
    {
        if (s_clsFileData_FileIO_Array[0] == null) InitFileIOASync();
        var loader = s_clsFileData_FileIO_Array[0]!.Copy().Get<qzFileIO_ASync>()!;
        loader.m_listFilePara = requests[..Math.Min(places, QZ_FILE_PARA.Count(requests))];
        loader._counted = true;
        s_iReadCnt++;
        return loader;
    }

    void StartNext()
    {
        if (m_listFilePara.Length == 0)
        {
            Finish();
            return;
        }

        m_bReadOn = true;
        m_sProc = Step.Wait;
        StartRoutine(Read(m_sFileCnt));
    }

    IEnumerator<Wait> Read(int index)
    {
        yield return Wait.Frame;

        // Cleared first, so that a resource whose builder throws does not hold the batch for ever.
        m_bReadOn = false;
        if (m_bSpriteRead) m_objFileData_Sprite[index] = qzFileIO.LoadObjectOne_Sprite(m_listFilePara[index]);
        else m_objFileData[index] = qzFileIO.LoadObjectOne(m_listFilePara[index]);
    }

    void Finish()
    {
        m_sProc = Step.Finished;
        GiveCountBack();
        Object.Destroy();
    }

    void GiveCountBack()
    {
        if (_counted) s_iReadCnt--;
        _counted = false;
    }
}
