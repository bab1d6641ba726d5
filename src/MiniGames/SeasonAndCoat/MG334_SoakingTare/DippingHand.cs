namespace Kelu.MiniGames.MG334;

/// <summary>A fist that comes from above, from the right. It begins at the origin.</summary>
static class DippingHand
{
    public static SceneObject Build(SceneObject parent)
    {
        var root = parent.AddChild("Dipping hand").AsMover();
        var wrist = root.AddChild("Wrist", new(0, 2.4f, 0)).Turned(0, 0, -60);
        PlayerHand.Clasping(wrist, new(-1.6f, 0, 1.4f), turn: -60, size: 0.95f);
        root.Add(new BoxCollider { Center = new(0, 3, 0), Size = new(9, 9, 8), IsTrigger = true });
        return root;
    }

    /// <summary>White washes it.</summary>
    public static void Stain(SceneObject hand, Color color)
    {
        foreach (var renderer in hand.GetInTree<PlayerHand>()!.Object.GetAllInTree<MeshRenderer>())
            renderer.Material.Color = Color.Lerp(Color.White, color, 0.8f);
    }
}
