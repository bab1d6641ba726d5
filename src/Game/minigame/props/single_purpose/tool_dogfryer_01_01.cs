/*
 * Hands out the basket's two linked objects, the food's place and the command's place, unchanged.
 */
namespace Kelu.Game;

/// <summary>The deep fryer's basket.</summary>
public sealed class tool_dogfryer_01_01 : Component
{
    public SceneObject m_objFoodPos = null!;
    public SceneObject m_objCommandPos = null!;

    public SceneObject GetFoodPosObj() => m_objFoodPos;

    public SceneObject GetCommandPosObj() => m_objCommandPos;
}
