namespace Kelu.MiniGames.MG093;

/// <summary>A bamboo skewer in a hand. It lies along z with its tip at the back, and feels what it touches.</summary>
static class Skewer
{
    /// <summary>The objects with which it feels.</summary>
    public const string Tip = "Collider_Tip", Body = "Collider_Body";

    const string Hand = "Hand", Feelers = "Feelers";

    const float TipZ = -16, TipRadius = 0.7f;

    /// <summary>So far behind the food that the stick is seen between them.</summary>
    const float HandZ = 7.5f;

    /// <summary>The sides feel further than the tip, so that a near miss is answered, and begin so far behind it.</summary>
    const float BodyWidth = 3.4f, BehindTip = 2.5f;

    const float HandsWayOut = 45, LeavingSeconds = 0.4f;

    /// <summary>The hand lets go and returns to the player.</summary>
    public static void RemoveHand(SceneObject skewer)
    {
        var hand = skewer.Child(Hand)!.AsMover();
        hand.SetParent(skewer.Parent);
        Tween.MoveToLocal(hand, new(Z: hand.LocalPosition.Z + HandsWayOut), LeavingSeconds, Ease.InQuad)
            .Then(() => hand.Destroy());
        skewer.Child(Feelers)!.Destroy();
    }

    public static void Register(Catalogue catalogue) => PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_kusi_00, root =>
    {
        root.AsMover().Part("Skewer", Materials.Clay, () => SkewerPieces.Stick(end: 12));
        PlayerHand.Right(root.AddChild(Hand, new(0, 0, HandZ)), HandPose.Grip).Object.Scaled(0.85f).WithoutShadow();

        var feelers = root.AddChild(Feelers);
        feelers.Add(new RigidBody { IsKinematic = true });
        var tip = feelers.AddChild(Tip, new(0, 0, TipZ));
        feelers.AddChild(Body).Add(new BoxCollider
        {
            Center = new(0, 0, (TipZ + BehindTip) / 2), Size = new(BodyWidth, 0.8f, -TipZ - BehindTip), IsTrigger = true,
        });
        root.Add(new tool_kusi_00
        {
            m_objTip = tip, m_cmpTipCollider = tip.Add(new SphereCollider { Radius = TipRadius, IsTrigger = true }),
        });
    });
}
