/*
 * Accepts recording calls and does nothing with them; IsSupported answers false even after
 * SetRecordingSupported.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the recording of play.</summary>
public static class keluEveryPlay
{
    public static void Init(SceneObject objOya) { }

    public static bool IsSupported() => false;

    public static void StartFaceCam() { }

    public static void PauseRecording() { }

    public static void ResumeRecording() { }

    public static void SetRecordingSupported() { }
}
