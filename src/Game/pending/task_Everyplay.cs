namespace Kelu.Game;

// Stand-in for the board that shows the thumbnail of a recording. No device records, so it is never asked for; it shows nothing.
public sealed partial class task_Everyplay
{
    /// <summary>What the replay button hangs on.</summary>
    public SceneObject GetModel_BtnPos() => Object;

    public static task_Everyplay EntryThumbnail(
        SceneObject? objPrefab, SceneObject objOya, float fHeight_Screen, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca) =>
        objOya.AddChild("Thumbnail", vec3Pos).Add<task_Everyplay>();

    public bool GetSizeBG(out Vector2 size)
    {
        size = default;
        return false;
    }

    public bool IsEnd() => true;

    public void SetOut() { }

    public void Release() => Object.Destroy();
}
