namespace Kelu.Game;

/// <summary>Stand-in for the present of a season's game: it ends at once.</summary>
public sealed class task_SeasonMGGetFunc : Component
{
    public static task_SeasonMGGetFunc SetInit_MG(SceneObject? template, SceneObject objOya, GAME_NO_DEF eGameNo, Sprite? spriteIcon) =>
        objOya.AddChild(nameof(task_SeasonMGGetFunc)).Add<task_SeasonMGGetFunc>();

    public bool CheckEnd() => true;

    public void Release() => Object.Destroy();
}
