namespace Kelu.Game;

/// <summary>The figures of the restaurant.</summary>
public sealed class Menu_Restaurant_Character : Component
{
    public SceneObject m_dat_Kelu = null!;
    public CHARA_DATA[] m_dat_Chara = [];

    /// <summary>One kind of guest, in each of its costumes.</summary>
    public sealed class CHARA_DATA
    {
        public SceneObject[] Chara = [];
    }
}
