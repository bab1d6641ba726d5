namespace Kelu.Game;

/// <summary>Stand-in for the recording of a challenge: nothing is recorded.</summary>
public sealed class task_Everyplay : Component
{
    public static void MakeThumbnail() { }

    public static void SetThumbnail() { }

    public static void StartRecording(SceneObject? recMark) { }

    public static void StopEveryplay() { }

    public static bool IsRecording() => false;

    public static bool IsEveryplayShow() => false;

    public static void ReleaseThumbnail() { }

    public static void Set_PlayLastRecording() { }

    public static task_Everyplay EntryThumbnail(
        SceneObject? template, SceneObject parent, float height, Vector3 position, Vector3 angles, Vector3 scale) =>
        parent.AddChild("Thumbnail", position).Add<task_Everyplay>();

    /// <summary>What the replay button hangs on.</summary>
    public SceneObject ButtonPlace => Object;

    public bool GetSizeBG(out Vector2 size)
    {
        size = default;
        return false;
    }

    public bool IsEnd() => true;

    public void SetOut() { }

    public void Release() => Object.Destroy();
}
