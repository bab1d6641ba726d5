/*
 * Reports no moving curtain and no main object, and ignores reload requests.
 */
namespace Kelu.Game;

public sealed class _MainSystem : Component
{
    public static bool IsCurtainMoving => false;

    public static SceneObject? GetObj_MainSystem() => null;

    public static void ReloadApplication()
    {
    }
}
