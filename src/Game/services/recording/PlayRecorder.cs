namespace Kelu.Game;

/// <summary>
/// What a service that records videos of play offers the game. This one records nothing, and while there is no other, no screen
/// offers to. A service that does derives from this.
/// </summary>
public class PlayRecorder
{
    public static PlayRecorder Current { get; set; } = new();

    /// <summary>Is called once, when the game starts.</summary>
    /// <param name="host">Lives as long as the game.</param>
    public virtual void Begin(SceneObject? host) { }

    public virtual bool IsSupported => false;

    /// <summary>Whether the recording goes on, be it paused or not.</summary>
    public virtual bool IsRecording => false;

    public virtual bool IsPaused => false;

    /// <summary>Whether there is a finished recording.</summary>
    public virtual bool HasRecording => false;

    public virtual void LimitTo(int minutes) { }

    public virtual void Start() { }

    public virtual void Stop() { }

    public virtual void Pause() { }

    public virtual void Resume() { }

    public virtual bool IsFaceCameraOn => false;

    public virtual void StartFaceCamera() { }

    public virtual void StopFaceCamera() { }

    public virtual void AllowFaceCamera(bool isAllowed) { }

    public virtual void PlaceFaceCamera(qzEveryPlay.crFaceCamOrigin corner) { }

    /// <summary>Asks the player for the microphone; <see cref="IsMicrophoneAsked"/> tells when the answer is there.</summary>
    public virtual void AskForMicrophone() { }

    public virtual bool IsMicrophoneAsked => true;

    public virtual bool IsMicrophoneAllowed => false;

    /// <summary>Whether the device no longer allows the commentary that the player has chosen.</summary>
    public virtual bool IsCommentaryForbidden => false;

    /// <summary>Paints a picture of the present moment into the texture, now or in the next frames.</summary>
    public virtual void TakePicture(Texture texture) { }

    /// <summary>Shows the last recording over the game.</summary>
    public virtual void PlayLast() { }

    /// <summary>What the service may say about the recording.</summary>
    public virtual void Describe(string game) { }

    public virtual void Describe(int score) { }

    /// <summary>Offers to send the last recording to others.</summary>
    public virtual void Share() { }

    public virtual bool IsShared => false;

    /// <summary>Opens the service's own pages.</summary>
    public virtual void ShowSite(string path) { }
}
