/*
 * Makes an object without any picture, with or without a parent, that reports its end from the
 * start, so a caller polling IsEnd goes on at once. Release destroys it whatever its argument.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the loading icon.</summary>
public sealed class task_Loading : Component
{
    public void Release(bool bDontDestroy = false) => Object.Destroy();

    public const string TemplatePath = "";

    public static task_Loading EntryLoading_DontDestroy(SceneObject? prefab) => new SceneObject("Loading").Add<task_Loading>();

    public bool IsEnd() => true;

    public void SetFadeOut() { }

    public static task_Loading EntryLoading(SceneObject? prefab, SceneObject? objOya) => new SceneObject("Loading", objOya).Add<task_Loading>();
}
