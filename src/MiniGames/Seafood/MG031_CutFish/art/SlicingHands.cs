namespace Kelu.MiniGames.MG031;

/// <summary>The knife in the player's right hand, and the left hand that takes the slices.</summary>
static class SlicingHands
{
    const float KnifeSize = 1.4f, HandSize = 0.8f, FingersInView = 70;

    public static readonly Vector3 Rest = new(-7, 1.7f, 0);

    /// <summary>Its edge runs along x through the origin. Turned a quarter, its handle points at the player.</summary>
    public static SceneObject BuildKnife(SceneObject parent)
    {
        var holder = parent.AddChild("Knife").AsMover();
        var knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_01)!.Copy(holder).At(Rest).Turned(0, -90, 0).Scaled(KnifeSize);
        PlayerHand.Gripping(knife, Tools.ParingKnife).Object.Turned(0, 0, FingersInView);
        return holder;
    }

    /// <summary>Lets the blade follow the light into the fish.</summary>
    /// <param name="travel">How far the light has come.</param>
    public static void Draw(SceneObject knife, float travel) =>
        knife.Children[0].LocalPosition = Rest + travel * new Vector3(-0.4f, -0.34f, 0);

    /// <summary>It comes from the left, and its fingertips reach for the slice.</summary>
    public static SceneObject BuildHand(SceneObject parent)
    {
        var holder = parent.AddChild("Hand").AsMover();
        Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_24)!.Copy(holder).At(7.6f, 0.4f, 1.6f).Turned(0, 90, 0).Scaled(HandSize);
        return holder;
    }
}
