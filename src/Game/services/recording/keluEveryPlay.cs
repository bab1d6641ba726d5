namespace Kelu.Game;

/// <summary>
/// The game's way to video recording. It lets a call through only on a device that supports recording, and one that records
/// only when the player has switched recording on.
/// </summary>
public static class keluEveryPlay
{
    static bool s_bIsRecordingSupported;

    static bool IsOn => s_bIsRecordingSupported && keluSaveData.GET_SAVE_EVERYPLAY_ON();

    public static void Init(SceneObject attach_Obj) => qzEveryPlay.Init(attach_Obj);

    /// <summary>Asks the service; the answer holds for the run.</summary>
    public static void SetRecordingSupported() => s_bIsRecordingSupported = qzEveryPlay.IsRecordingSupported();

    public static bool IsRecordingSupported() => s_bIsRecordingSupported;

    public static bool IsRecording() => s_bIsRecordingSupported && qzEveryPlay.IsRecording();

    public static bool IsHaveRecordingGame() => s_bIsRecordingSupported && qzEveryPlay.IsHaveRecordingGame();

    public static bool IsMicrophoneEnabled() => s_bIsRecordingSupported && qzEveryPlay.IsMicrophoneEnabled();

    public static bool IsGrantForMicrophoneEnd() => s_bIsRecordingSupported && qzEveryPlay.IsGrantForMicrophoneEnd();

    /// <summary>Whether the permissions no longer allow the saved kind of commentary.</summary>
    public static bool IsUnmatchGrantMicCamera() => s_bIsRecordingSupported && qzEveryPlay.IsUnmatchGrantMicCamera();

    public static void GrantForMicrophone() => When(s_bIsRecordingSupported, qzEveryPlay.GrantForMicrophone);

    public static void PlayLastRecording() => When(s_bIsRecordingSupported, qzEveryPlay.PlayLastRecording);

    public static void StartRecording() => When(IsOn, qzEveryPlay.StartRecording);

    public static void StopRecording() => When(IsOn, qzEveryPlay.StopRecording);

    public static void PauseRecording() => When(IsOn, qzEveryPlay.PauseRecording);

    public static void ResumeRecording() => When(IsOn, qzEveryPlay.ResumeRecording);

    public static void Show() => When(IsOn, qzEveryPlay.Show);

    public static void StartFaceCam() => When(IsOn, qzEveryPlay.StartFaceCam);

    public static void StopFaceCam() => When(IsOn, qzEveryPlay.StopFaceCam);

    public static void TakeThumbnail() => When(IsOn, qzEveryPlay.TakeThumbnail);

    public static void SetThumbnailTargetTexture(Texture texture)
    {
        if (IsOn) qzEveryPlay.SetThumbnailTargetTexture(texture);
    }

    /// <summary>Drops a commentary for which the permission has gone.</summary>
    public static void SetStatusSaveCombin()
    {
        if (IsUnmatchGrantMicCamera()) keluSaveData.SET_SAVE_EVERYPLAY_STATUS(EVERY_PLAY_STATUS.NONE);
    }

    public static void Report(string str) => qzDebug.Report(str, s_bIsRecordingSupported);

    public static void Warning(string str) => qzDebug.Warning(str, s_bIsRecordingSupported);

    static void When(bool allowed, Action operation)
    {
        if (allowed) operation();
    }
}
