namespace Kelu.Game;

/// <summary>The boundary to a service that records videos of play. None is attached: no device supports recording.</summary>
public static class qzEveryPlay
{
    /// <summary>The corner in which the face camera's picture is shown.</summary>
    public enum crFaceCamOrigin { TopLeft, TopRight, BottomLeft, BottomRight }

    public static void Init(SceneObject? attach_Obj = null, SceneObject? template = null) { }
    public static bool IsInitEnd() => true;
    public static bool IsRecordingSupported() => false;

    public static void GrantForMicrophone() { }
    public static bool IsGrantForMicrophoneEnd() => true;
    public static bool IsMicrophoneEnabled() => false;
    public static bool IsUnmatchGrantMicCamera() => false;

    public static void SetMaxRecordingTime(int minutes) { }
    public static void StartRecording() { }
    public static void StopRecording() { }
    public static void PauseRecording() { }
    public static void ResumeRecording() { }
    public static bool IsRecording() => false;
    public static bool IsRecordingPaused() => false;

    public static void StartFaceCam() { }
    public static void StopFaceCam() { }
    public static void EnableFaceCam() { }
    public static void DisableFaceCam() { }
    public static void SetFaceCamOrigin(crFaceCamOrigin org) { }
    public static bool IsFaceCamRunning() => false;

    public static void TakeThumbnail() { }
    public static void SetThumbnailTargetTexture(Texture texture) { }

    public static bool IsHaveRecordingGame() => false;
    public static void PlayLastRecording() { }
    public static void SetMgName(string name) { }
    public static void SetMgScore(int score) { }
    public static void ShowSharingModal() { }
    public static bool IsUploadCompleted() => false;
    public static void Show() { }
    public static void ShowWithPath(string path) { }
}
