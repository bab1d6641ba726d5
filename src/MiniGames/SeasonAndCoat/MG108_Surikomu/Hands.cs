namespace Kelu.MiniGames.MG108;

/// <summary>The player's hand that rubs the meat.</summary>
static class Hands
{
    /// <summary>It reaches in from the near right, with its fingertips at the origin.</summary>
    public static SceneObject Rubbing(SceneObject parent)
    {
        var root = parent.AddChild("Rubbing hand").AsMover().Add<ReachingHand>().Object;
        PlayerHand.Right(root, HandPose.Flat).Object.At(-1.4f, 0.9f, 2.9f).Turned(-12, 28, 0).Scaled(0.8f);
        return root.Hidden();
    }
}
