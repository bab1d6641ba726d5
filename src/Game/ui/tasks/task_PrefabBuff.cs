namespace Kelu.Game;

/// <summary>Lets a template hand some of its objects and sprites to code.</summary>
public sealed class task_PrefabBuff : Component
{
    public SceneObject[] m_obj_Array = [];
    public Sprite[] m_sprite_Array = [];

    public SceneObject[] GetObj() => m_obj_Array;

    public void SetSprite(Sprite[] sprite_Array) => m_sprite_Array = sprite_Array;

    public Sprite[] GetSprite() => m_sprite_Array;
}
