/*
 * Passes calls to the current PlayRecorder under the game's own names; the one state kept here is
 * the thumbnail's texture. keluEveryPlay stands in front and checks device support and the
 * player's setting, which this class doesn't do itself. With the base PlayRecorder the commands do
 * nothing and IsRecordingSupported is false.
 */
namespace Kelu.Game;

/// <summary>Hands the game's calls on to the <see cref="PlayRecorder"/>.</summary>
public static class qzEveryPlay
{
    /// <summary>The corner in which the face camera's picture is shown.</summary>
    public enum crFaceCamOrigin { TopLeft, TopRight, BottomLeft, BottomRight }

    static Texture? _thumbnail;

    /// <summary>
    /// Looked up on each call, so a recorder assigned to Current later takes over at once, though
    /// an earlier Init has not reached it.
    /// </summary>
    static PlayRecorder Recorder => PlayRecorder.Current;

    public static void Init(SceneObject? attach_Obj = null) => Recorder.Begin(attach_Obj);
    public static bool IsInitEnd() => true;
    public static bool IsRecordingSupported() => Recorder.IsSupported;

    public static void GrantForMicrophone() => Recorder.AskForMicrophone();
    /// <summary>
    /// The base recorder answers true, so a wait for the player's answer ends at once where nothing
    /// is asked.
    /// </summary>
    public static bool IsGrantForMicrophoneEnd() => Recorder.IsMicrophoneAsked;
    public static bool IsMicrophoneEnabled() => Recorder.IsMicrophoneAllowed;
    public static bool IsUnmatchGrantMicCamera() => Recorder.IsCommentaryForbidden;

    public static void SetMaxRecordingTime(int minutes) => Recorder.LimitTo(minutes);
    public static void StartRecording() => Recorder.Start();
    public static void StopRecording() => Recorder.Stop();
    public static void PauseRecording() => Recorder.Pause();
    public static void ResumeRecording() => Recorder.Resume();
    public static bool IsRecording() => Recorder.IsRecording;
    public static bool IsRecordingPaused() => Recorder.IsPaused;

    public static void StartFaceCam() => Recorder.StartFaceCamera();
    public static void StopFaceCam() => Recorder.StopFaceCamera();
    public static void EnableFaceCam() => Recorder.AllowFaceCamera(true);
    public static void DisableFaceCam() => Recorder.AllowFaceCamera(false);
    public static void SetFaceCamOrigin(crFaceCamOrigin org) => Recorder.PlaceFaceCamera(org);
    public static bool IsFaceCamRunning() => Recorder.IsFaceCameraOn;

    /// <summary>
    /// Only remembers the target, until another call replaces it; nothing is painted before
    /// TakeThumbnail.
    /// </summary>
    public static void SetThumbnailTargetTexture(Texture texture) => _thumbnail = texture;

    public static void TakeThumbnail()
    {
        // Without a target the call is dropped. The recorder may paint in later frames, so the
        // texture must stay usable after this returns.
        if (_thumbnail is not null) Recorder.TakePicture(_thumbnail);
    }

    public static bool IsHaveRecordingGame() => Recorder.HasRecording;
    public static void PlayLastRecording() => Recorder.PlayLast();
    /// <summary>
    /// The argument's type picks the overload of Describe: a string gives the name, an int the
    /// score.
    /// </summary>
    public static void SetMgName(string name) => Recorder.Describe(name);
    public static void SetMgScore(int score) => Recorder.Describe(score);
    public static void ShowSharingModal() => Recorder.Share();
    public static bool IsUploadCompleted() => Recorder.IsShared;
    public static void Show() => Recorder.ShowSite("");
    public static void ShowWithPath(string path) => Recorder.ShowSite(path);
}
