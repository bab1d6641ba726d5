namespace Kelu.Game;

/// <summary>Stand-in for the board of today's catch. There is no template yet, so no button leads to it.</summary>
public sealed class task_PopUp_Fishingdaily : Component
{
    public static SceneObject? Template => null;

    public static task_PopUp_Fishingdaily Entry(SceneObject objPrefab, SceneObject objParent, Vector3 v3Pos,
        SceneObject? objBBoardData) =>
        objPrefab.Copy(objParent).At(v3Pos).Get<task_PopUp_Fishingdaily>()!;

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
