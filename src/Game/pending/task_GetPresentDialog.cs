namespace Kelu.Game;

/// <summary>Stand-in for the dialog that announces a season's wall. It ends at once; its caller changes the wall.</summary>
public sealed class task_GetPresentDialog : Component
{
    public static task_GetPresentDialog Entry(SceneObject? template, SceneObject objOya, Vector3 vec3Pos) =>
        objOya.AddChild(nameof(task_GetPresentDialog)).Add<task_GetPresentDialog>();

    public SceneObject? m_prefab_BlackBoard;

    public void SetMode_SeasonBG(keluEvent_Season.EVENT_MODE_DEF eNo, bool bOn) { }

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
