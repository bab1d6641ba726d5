/*
 * Looks up the crock's component on an object, null if absent, and gives out its water point.
 */
namespace Kelu.Game;

/// <summary>The crock.</summary>
public sealed class tool_tubo_00 : Component
{
    public SceneObject m_objWaterPos = null!;

    public static tool_tubo_00? GetComponentSub(SceneObject obj) => obj.Get<tool_tubo_00>();

    public SceneObject GetWaterPosObj() => m_objWaterPos;
}
