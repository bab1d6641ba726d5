namespace Kelu.Game;

/// <summary>The wooden tub for rice.</summary>
public sealed class tool_tarai_00 : Component
{
    public SceneObject m_objIngredPos = null!;

    public SceneObject GetIngredPosObj() => m_objIngredPos;
}
