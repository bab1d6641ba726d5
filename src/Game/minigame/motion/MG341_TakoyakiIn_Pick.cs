namespace Kelu.Game;

/// <summary>A pick that makes its one move and leaves.</summary>
public sealed class MG341_TakoyakiIn_Pick : Component
{
    /// <param name="in_ToolData">A template whose <see cref="func_SaveAnimID"/> has the move as its first animation.</param>
    public static void SetInit(SceneObject in_ToolData, SceneObject? in_OyaObj, Vector3 in_Pos)
    {
        var pick = in_ToolData.Copy(in_OyaObj, copy => copy.LocalPosition = in_Pos);
        pick.Add<MG341_TakoyakiIn_Pick>();
        func_SaveAnimID.GetObj(pick)!.Play(0);
    }

    protected override void OnUpdate()
    {
        if (!qzModelAnim_Mecanim.IsEnd(func_SaveAnimID.GetObj(Object)!.GetModelAnimator(), 0)) return;
        Object.Active = false;
        Object.Destroy();
    }
}
