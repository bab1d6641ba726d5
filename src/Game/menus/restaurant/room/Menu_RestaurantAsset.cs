namespace Kelu.Game;

/// <summary>All that the restaurant is made of. The furniture lies beside it, in a component of its own.</summary>
public sealed class Menu_RestaurantAsset : Component
{
    public const string Path = _dulo_Folder.RESTAURANT + "RestAsset_000";

    /// <summary>What lies around the room; the marks of a cell and of a place that a piece would take.</summary>
    public SceneObject m_BG = null!, m_Grid = null!, m_Ok = null!;

    /// <summary>The pictures of the furniture by category, and those of the furniture board's tabs.</summary>
    public Sprite[][] m_spriteIcon = [];

    public Sprite[] m_spriteTabIcon = [];
    public Menu_Restaurant_Parts m_PartsDat = null!;
    public Menu_Restaurant_Character m_CharaDat = null!;
    public SceneObject m_Cloche = null!;
}
