namespace Kelu.Game;

/// <summary>Stand-in for the presents of the social network: it ends at once.</summary>
public sealed class task_FB_PresentFunc : Component
{
    public static task_FB_PresentFunc SetInit(SceneObject? template, SceneObject objOya, bool bFirstLogin) =>
        objOya.AddChild(nameof(task_FB_PresentFunc)).Add<task_FB_PresentFunc>();

    public void SetMode_FBRecipeComplete() { }

    public bool CheckEnd() => true;

    public void Release() => Object.Destroy();
}
