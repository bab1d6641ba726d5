namespace Kelu.Game;

/// <summary>The mortar for pounding rice.</summary>
public sealed class tool_usu_00 : Component
{
    public SceneObject m_objIngredPos = null!;

    public SceneObject GetIngredPosObj() => m_objIngredPos;
}
