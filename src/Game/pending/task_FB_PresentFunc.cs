namespace Kelu.Game;

/// <summary>Stand-in for the presents of the social network. It ends at once, gives nothing and notes nothing as given.</summary>
public sealed class task_FB_PresentFunc : Component
{
    public static task_FB_PresentFunc SetInit(SceneObject? template, SceneObject objOya, bool bFirstLogin) =>
        objOya.AddChild(nameof(task_FB_PresentFunc)).Add<task_FB_PresentFunc>();

    /// <summary>Only logging in earns it.</summary>
    public static bool CheckHavePresent() => false;

    public void SetMode_FBRecipeComplete() { }

    public bool CheckEnd() => true;

    public void Release() => Object.Destroy();
}
