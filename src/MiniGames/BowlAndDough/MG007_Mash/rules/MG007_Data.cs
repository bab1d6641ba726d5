namespace Kelu.MiniGames.MG007;

/// <summary>The food of a variant.</summary>
sealed class MG007_Data : Component
{
    public SceneObject[] m_resIngreds = [];
}
