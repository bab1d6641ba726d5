namespace Kelu.Game;

/// <summary>Stand-in for the fish book. There is no template yet, so no button leads to it.</summary>
public sealed class task_FishingCollection : Component
{
    public bool m_bTouchClose = true;

    public static SceneObject? Template => null;

    public static task_FishingCollection Entry(SceneObject parent, SceneObject template, Vector3 position, Vector3 rotation,
        Vector3 scale) =>
        template.Copy(parent).At(position).Get<task_FishingCollection>()!;

    public void SetExit() { }

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
