namespace Kelu.MiniGames.MG025;

/// <summary>How the knife is held: its tip on the board at the player's left, its handle in the right hand.</summary>
static class Grips
{
    const float KnifeSize = 1.45f;

    public static void HoldKnife(SceneObject knife)
    {
        var model = knife.Children[0];
        PlayerHand.Gripping(model, Tools.ParingKnife);
        model.At(-5.2f, 1.8f, 0).Turned(0, -90, 0).Scaled(KnifeSize);

        // The guide taps on the blade, not on the hand at its tip.
        tool_hotyo_01.Get_Locater(knife, eTOOL_HOTYO_01_LOCATER.TOUCH)!.At(0, 0, 4);

        // A click anywhere on the board's middle chops.
        knife.Add(new BoxCollider { Center = new(-9, 2, 0), Size = new(32, 10, 17), IsTrigger = true });
    }

    /// <summary>The hand lies flat on the back of the blade, well away from its edge.</summary>
    public static void PressTip(SceneObject hand)
    {
        var model = hand.GetInTree<PlayerHand>()!.WithArmTurned(0, 20);
        model.Pose = HandPose.Flat;
        model.Object.At(0.8f, 3.2f, 4.2f).Turned(0, 12, 0);
    }

    public static void Show(SceneObject model, bool isShown)
    {
        foreach (var renderer in model.GetAllInTree<Renderer>()) renderer.Enabled = isShown;
    }
}
