namespace Kelu.MiniGames.MG026;

/// <summary>The left hand behind the food, which comes from the side and leaves the food's face free.</summary>
static class HoldingHand
{
    const float Size = 1.75f, Slant = 35;

    /// <param name="hand">A copy of a common hand. Its y axis is the food's.</param>
    public static void Pose(SceneObject hand)
    {
        var model = qzModelUtil.GetObjectByName(hand, HandTemplates.ModelName)!;
        model.LocalRotation = Rotations.Around(Vector3.UnitZ, -Slant) * Rotations.Looking(Vector3.UnitX, -Vector3.UnitZ);
        model.At(1.6f, -3.6f, -4.2f).Scaled(Size);
    }
}

/// <summary>The handle stands off the food to the side, short enough to cover neither the strip nor the caption.</summary>
static class HeldPeeler
{
    public static void Pose(SceneObject tool) => tool.Children[0].At(0, 2.67f, 0.4f).Turned(3, 0, 0).Scaled(1, 1, 0.8f);
}
