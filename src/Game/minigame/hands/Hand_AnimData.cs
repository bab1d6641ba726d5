namespace Kelu.Game;

/// <summary>On a template that only holds the animations of one hand in one game.</summary>
public sealed class Hand_AnimData : Component
{
    public AnimationController? p_HandAnimController;

    public static AnimationController? GetAnimController(SceneObject in_DataObj) =>
        in_DataObj.Get<Hand_AnimData>()?.p_HandAnimController;

    public static func_SaveAnimID? GetAnimIDTask(SceneObject in_DataObj) => in_DataObj.Get<func_SaveAnimID>();
}
