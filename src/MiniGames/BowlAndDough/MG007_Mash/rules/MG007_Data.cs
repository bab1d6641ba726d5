namespace Kelu.MiniGames.MG007;

/// <summary>The food of a variant.</summary>
sealed class MG007_Data : Component
{
    public SceneObject[] m_resIngreds = [];

    /// <summary>What the mush of all pieces becomes.</summary>
    public SceneObject Bed = null!;

    /// <summary>What stands behind the tray.</summary>
    public SceneObject Table = null!;
}
