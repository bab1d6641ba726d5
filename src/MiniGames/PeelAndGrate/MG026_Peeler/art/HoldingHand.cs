namespace Kelu.MiniGames.MG026;

/// <summary>The left hand behind the food, with its fingertips in sight. It leaves the food's face free.</summary>
static class HoldingHand
{
    const float Size = 2.1f, Slant = 35;

    /// <param name="hand">A copy of a common hand. Its y axis is the food's.</param>
    public static void Pose(SceneObject hand)
    {
        var model = qzModelUtil.GetObjectByName(hand, HandTemplates.ModelName)!;
        model.LocalRotation = Rotations.Around(Vector3.UnitZ, -Slant) * Rotations.Looking(Vector3.UnitX, -Vector3.UnitZ);
        model.At(0, -3, -4.2f).Scaled(Size);
    }
}

/// <summary>The handle leads the way down, a little aside, so that the blade and the curl above it are free.</summary>
static class HeldPeeler
{
    /// <summary>As large beside the other hand as it may be without hiding the strip.</summary>
    const float HandSize = 1.5f;

    public static void Pose(SceneObject tool)
    {
        var model = tool.Children[0].At(0, 2.67f, 0.7f).Scaled(1.15f, 1.15f, 0.75f);
        model.LocalRotation = Rotations.Around(Vector3.UnitZ, -26) * Rotations.Around(Vector3.UnitX, 48);
        PlayerHand.Gripping(model, Tools.Peeler).Object.Scaled(HandSize);
    }
}
