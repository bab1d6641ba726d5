namespace Kelu.MiniGames.MG108;

/// <summary>The player's hands, which rub the meat and hold the bowl.</summary>
static class Hands
{
    /// <summary>It reaches in from the near right, with its fingertips at the origin.</summary>
    public static SceneObject Rubbing(SceneObject parent)
    {
        var root = parent.AddChild("Rubbing hand").AsMover();
        PlayerHand.Right(root, HandPose.Flat).Object.At(-1.4f, 0.9f, 2.9f).Turned(-12, 28, 0).Scaled(0.8f);
        return root.Hidden();
    }

    /// <summary>Puts one under the right side of the bowl.</summary>
    public static void Hold(SceneObject bowl)
    {
        var wrist = bowl.AddChild("Wrist", new(-10, -0.7f, 0.8f)).Turned(0, -90, 0);
        PlayerHand.Right(wrist, HandPose.Cupped).Object.Turned(20, 0, 180);
    }
}
