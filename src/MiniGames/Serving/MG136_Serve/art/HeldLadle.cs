namespace Kelu.MiniGames.MG136;

/// <summary>The ladle in a hand that comes from the right. It reaches over the plate and tips.</summary>
static class HeldLadle
{
    public const string Pour = "tool_otama_00_03__a01";

    const float Size = 1.2f, Yaw = -48;

    /// <summary>Puts the ladle into its holder, which the rules move.</summary>
    public static tool_otama_00_03 Build(SceneObject holder, SceneObject template)
    {
        var roll = holder.AsMover().AddChild("Reach").AddChild("Arm").Turned(0, Yaw, 0).Scaled(Size).AddChild("Roll");
        var ladle = template.Copy(roll).At(0, 0, 0).Get<tool_otama_00_03>()!;
        PlayerHand.Gripping(roll, Tools.Ladle).WithArmTurned(0, 20);
        holder.Animate(Clip.Once("Wait"), Clip.Once(Pour, 1.1f)
            .MoveX("Reach", 0, (0.12f, 3.5f, Ease.OutQuad), (0.8f, 3.5f), (1.1f, 0))
            .TurnZ("Roll", 0, (0.12f, -62, Ease.OutQuad), (0.7f, -78), (1, 0)));
        return ladle;
    }
}
