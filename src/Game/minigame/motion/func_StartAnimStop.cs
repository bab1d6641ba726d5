namespace Kelu.Game;

/// <summary>Holds a model's animation on its first frame until a game lets it run.</summary>
public sealed class func_StartAnimStop : Component
{
    public SceneObject? p_Obj;

    protected override void OnStarted()
    {
        if (p_Obj?.GetInTree<Animator>() is { } animator) qzModelAnim_Mecanim.SetStop(animator);
    }
}
