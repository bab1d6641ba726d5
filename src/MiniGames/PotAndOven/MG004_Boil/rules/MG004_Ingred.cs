namespace Kelu.MiniGames.MG004;

/// <summary>Food in the pot: one piece, or a heap of them that stirring spreads.</summary>
sealed class MG004_Ingred : Component
{
    /// <summary>How it looks before, while and after it simmers; empty where that doesn't change.</summary>
    public Material[] m_resMaterials = [];

    /// <summary>How much room a piece takes, and how high it floats.</summary>
    public float Radius = 1.4f, Rise;

    public bool IsHeap;

    MeshRenderer[] _pieces = [];

    /// <summary>From above the picture's edge.</summary>
    const float DropHeight = 24;

    /// <summary>Lets it fall into its place and float from there.</summary>
    public void SwimIn(Floating food, float seconds)
    {
        _pieces = [.. Object.GetAllInTree<MeshRenderer>()];
        foreach (var piece in IsHeap ? Object.Children.ToArray() : [Object])
        {
            food.Add(piece, Radius, Rise);
            food.Drop(piece, DropHeight);
            Tween.ScaleTo(piece, piece.LocalScale, seconds);
            piece.LocalScale = Vector3.Zero;
        }
    }

    public void SetMaterial(int index)
    {
        if (index >= m_resMaterials.Length) return;
        foreach (var piece in _pieces) piece.SharedMaterial = m_resMaterials[index];
    }
}
