namespace Kelu.Game;

/// <summary>Stand-in for the board of news on the title. It shows nothing and ends at once.</summary>
public sealed class task_InfoStickers : Component
{
    public static task_InfoStickers EntryInfoBoard(SceneObject? template, SceneObject objOya, Vector3 vec3Pos) =>
        objOya.AddChild(nameof(task_InfoStickers)).Add<task_InfoStickers>();

    public SceneObject? m_prefab_BlackBoard;

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
