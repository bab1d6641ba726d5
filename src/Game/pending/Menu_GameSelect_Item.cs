/*
 * Answers for items that don't exist: loading and entry give null, and starting, moving or ending
 * one does nothing. IsObjItem_End is true from the start, so a wait for an item ends at the first
 * poll.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the items of step select: there are none to hand over.</summary>
public sealed partial class Menu_GameSelect_Item : Component
{
    public static SceneObject? LoadObjItem(string path) => null;

    public static SceneObject? EntryObjItem(string name, int slots, SceneObject? template) => null;

    public static void SetObjItem_Start(SceneObject? item, int slot, SceneObject successor) { }

    public static void RunObjItem(SceneObject? item, Vector3 position, Vector3 angles, Vector3 scale) { }

    public static bool IsObjItem_End(SceneObject? item) => true;

    public static void SetObjItem_End(SceneObject? item, SceneObject successor) { }

    public static void Release() { }
}
