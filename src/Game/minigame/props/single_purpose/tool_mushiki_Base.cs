/*
 * Lets a game find the steamer's component on an object, null when it has none, and fetch its two
 * placing points.
 */
namespace Kelu.Game;

/// <summary>The steamer basket (futa: lid).</summary>
public sealed class tool_mushiki_Base : Component
{
    public SceneObject m_objFutaPos = null!;
    public SceneObject m_objIngredPos = null!;

    public static tool_mushiki_Base? GetComponentSub(SceneObject obj) => obj.Get<tool_mushiki_Base>();

    public SceneObject GetFutaPosObj() => m_objFutaPos;

    public SceneObject GetIngredPosObj() => m_objIngredPos;
}
