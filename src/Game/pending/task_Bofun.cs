namespace Kelu.Game;

/// <summary>Stand-in: the pop of an object, without sound or repeats.</summary>
public static class task_Bofun
{
    public static void Entry(SceneObject inObj, SceneObject targetObj, Vector3 first, Vector3 last, float duration, SE se, int cnt, bool bKill) =>
        Tween.ScaleTo(targetObj, targetObj.LocalScale, duration, Ease.OutBack);
}
