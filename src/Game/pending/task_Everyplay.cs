namespace Kelu.Game;

/// <summary>Stand-in for the recording of a challenge: nothing is recorded.</summary>
public static class task_Everyplay
{
    public static void MakeThumbnail() { }

    public static void SetThumbnail() { }

    public static void StartRecording(SceneObject? recMark) { }

    public static void StopEveryplay() { }
}
