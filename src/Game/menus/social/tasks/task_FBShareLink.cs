using static Kelu.Game.qzFBManager;

namespace Kelu.Game;

/// <summary>
/// Shares the game's page on the social network, with a picture of the screen that it puts on the picture server. A picture that
/// is not shared in the end is deleted there. Its owner waits for the end, asks for the success and releases it.
/// </summary>
public sealed class task_FBShareLink : Component
{
    const int SS_WIDTH = 1200, SS_HEIGHT = 630, RETRY_MAX = 3;
    const float FRAME_RETRY = 60;
    const string Folder = "jx00/FBSS/", FixedPicture = "ogImage_jx00_00.jpg";

    /// <summary>The picture that was last handed to the network.</summary>
    static string m_strFilePath_Server_Bk = "";

    SceneObject? m_prefabLoading;
    task_Loading? m_compLoading;
    bool m_bKoteiPic, m_bSuccess, _onlyDeletes, _posesForPicture;
    Routine? _run;

    /// <summary>Whether a screen can be shared: there is a network, a page to show there, and a server for the picture.</summary>
    public static bool CanShareScreen =>
        qzFB.HasNetwork && keluJSON.GetFBShareLink_Store() != "" && qzServerPath_Def.SERVER_TOP_PNG != "";

    public static task_FBShareLink EntryShareLink(SceneObject? template) =>
        new SceneObject("ShareLink").Add(new task_FBShareLink { m_prefabLoading = template });

    /// <summary>Shares the game's own picture in place of the screen.</summary>
    public void SetKoteiPic() => m_bKoteiPic = true;

    /// <summary>Shares nothing, and deletes the picture that was last shared.</summary>
    public void SetDeleteFile() => _onlyDeletes = true;

    public bool IsShareLinkEnd() => _run is { IsDone: true };

    public bool IsSuccess() => m_bSuccess;

    public void ReleaseShareLink() => Object.Destroy();

    protected override void OnStarted() => _run = StartRoutine(Run());

    protected override void OnDestroyed()
    {
        if (!_posesForPicture) return;
        SetShape(false);
        qzAnchor.SetForcedRun(false);
    }

    static string AddressOf(string path) => qzServerPath_Def.SERVER_TOP_PNG + path;

    Wait Play(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    IEnumerator<Wait> Run()
    {
        if (_onlyDeletes) yield return Play(DeletePicture());
        else if (m_bKoteiPic)
        {
            m_strFilePath_Server_Bk = "";
            ShowLoading();
            bool hasServer = qzServerPath_Def.CAMVAS_TOP != "";
            yield return Play(Share(hasServer ? qzServerPath_Def.GetServerPath_CanvasGraphic() + FixedPicture : ""));
        }
        else yield return Play(ShareScreen());

        if (m_compLoading == null) yield break;
        yield return Wait.Until(m_compLoading.IsEnd);
        m_compLoading.SetFadeOut();
        yield return Wait.Until(m_compLoading.IsEnd);
        m_compLoading.Release();
    }

    IEnumerator<Wait> ShareScreen()
    {
        yield return Play(Pose(true));
        var dish = qzScreenShot.m_clsTEX_Screen;
        yield return Play(qzScreenShot.WriteScreen());
        var picture = qzScreenShot.m_clsTEX_Screen!;
        qzScreenShot.m_clsTEX_Screen = dish;
        yield return Play(Pose(false));
        // Before that it would be in the picture.
        ShowLoading();

        qzTextureScale.Bilinear(picture, SS_WIDTH, SS_HEIGHT);
        string path = $"{Folder}SS_{Calendar.UtcNow.ToBinary()}.jpg";
        var buffer = qzServerBackup.GetFileServerData();
        qzServerBackup.SendPNG(picture.Encode(PictureFormat.Jpg), path, buffer, Object);
        yield return Wait.Until(() => !qzServerBackup.IsRun(buffer));
        if (qzServerBackup.getServerState(buffer) == QZ_FILEIO_SERVER_STATE.ERROR) yield break;

        for (int failures = 0; failures < RETRY_MAX; failures++)
        {
            if (failures > 0) yield return FrameCounter.Frames(FRAME_RETRY);
            var readBack = qzServerBackup.GetFileServerData();
            qzFileIO_Server.LoadServer([new(AddressOf(path), QZ_FILEIO_SERVER_TYPE.TEXTURE), new()], readBack, Object);
            yield return Wait.Until(() => !qzServerBackup.IsRun(readBack));
            if (qzServerBackup.getServerState(readBack) == QZ_FILEIO_SERVER_STATE.ERROR) continue;

            m_strFilePath_Server_Bk = path;
            yield return Play(Share(AddressOf(path)));
            yield break;
        }
    }

    IEnumerator<Wait> Share(string picture)
    {
        bool isAsked = keluFacebook.FB_ShareLink(
            SysText.Get(eKELU_SYS_TEXT.KELU_SNS_TITLE) ?? "", SysText.Get(eKELU_SYS_TEXT.KELU_SNS_MSG) ?? "", picture);
        if (isAsked) yield return Wait.Until(static () => keluFacebook.GetShareLinkState() != eFB_SHARE_LINK_STAT.NONE);
        m_bSuccess = isAsked && keluFacebook.GetShareLinkState() == eFB_SHARE_LINK_STAT.SUCCESS;
        if (m_bSuccess)
            keluGAI.LogEvent(
                KELU_GAI_CATEGORY.eCATEGORY_FB_SHARELINK, KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_NONE);
        else yield return Play(DeletePicture());
    }

    IEnumerator<Wait> DeletePicture()
    {
        if (m_strFilePath_Server_Bk == "") yield break;
        var buffer = qzServerBackup.GetFileServerData();
        qzServerBackup.DeletePNG(m_strFilePath_Server_Bk, buffer, Object);
        yield return Wait.Until(() => !qzServerBackup.IsRun(buffer));
    }

    void ShowLoading()
    {
        if (m_prefabLoading != null) m_compLoading = task_Loading.EntryLoading(m_prefabLoading, Object);
    }

    /// <summary>Gives the screen the shape of the picture, or its own again.</summary>
    IEnumerator<Wait> Pose(bool poses)
    {
        SetShape(poses);
        qzAnchor.SetForcedRun(true);
        // The cameras follow in the next frame, and what is anchored to them in the one after it.
        yield return Wait.Frame;
        yield return Wait.Frame;
        qzAnchor.SetForcedRun(poses);
    }

    void SetShape(bool poses)
    {
        _posesForPicture = poses;
        qzModel_Camera.SetFreeAspect(poses, new(SS_WIDTH, SS_HEIGHT));
        qzScreenShot.SetScreen_PixelRect(poses);
    }
}
