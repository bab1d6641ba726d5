namespace Kelu.MiniGames.MG184;

/// <summary>The sifter with its handle at the origin, and the hand around that.</summary>
static class Sifter
{
    const float SqueezeSeconds = 0.24f, TriggerWay = -1.5f, HandleHeight = 2.9f, HandYaw = -30;

    static readonly Vector3 FacePlace = new(0, 3.4f, 6.5f);

    public static readonly Color Flour = Color.Hex(0xFFF9EC);

    public static void BuildProp(SceneObject root)
    {
        var cup = root.AddChild("tool_konahurui_00", new(-Tools.SifterReach, -HandleHeight, 0)).AsMover();
        Tools.FlourSifter.Build(cup);
        FruitFace.Build(cup, FacePlace).Object.Turned(4, 0, 0).Scaled(1.7f);
        cup.Part("Trigger", Materials.Enamel, Tools.SifterTrigger).AsMover();
        PowderHeap.In(cup.AddChild("Flour").AsMover(), Tools.FlourSifter, Flour, amount: 1).Object.WithoutShadow();
        cup.AddChild("pos_EF_00", new(0, -0.3f, 0));
        root.Animate(Clip.Once("Squeeze", SqueezeSeconds)
            .MoveX("Trigger", 0, (0.08f, TriggerWay, Ease.OutQuad), (SqueezeSeconds, 0))
            .TurnZ("tool_konahurui_00", 0, 5, -4, 0)
            .MoveY("Flour", 0, 0.9f, 0));
    }

    public static AnimationController BuildHandClips() => new(Clip.Once("Squeeze", SqueezeSeconds)
        .Set(HandTemplates.ModelName, PlayerHand.Squeezing, 0.55f, 1, 0.55f));

    /// <summary>Around the upright handle, from the player's right.</summary>
    public static void TakeHandle(SceneObject hand)
    {
        var palm = hand.GetInTree<PlayerHand>()!;
        palm.Pose = HandPose.Cupped;
        palm.Object.At(-1.6f, 0, 1.4f).Turned(0, HandYaw, 90).Scaled(0.9f);
    }
}
