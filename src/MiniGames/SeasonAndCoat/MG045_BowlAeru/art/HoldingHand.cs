namespace Kelu.MiniGames.MG045;

/// <summary>The left hand, which steadies the bowl at its rim.</summary>
static class HoldingHand
{
    public const string Name = "Holding hand";

    /// <returns>The holder, which belongs at the bowl's origin.</returns>
    public static SceneObject Build(SceneObject bowl)
    {
        var root = bowl.AddChild(Name).AsMover();
        PlayerHand.Left(root, HandPose.Cupped).Object.At(10.4f, 5.2f, 3.4f).Turned(10, 35, 70).Scaled(0.9f);
        return root;
    }
}
