namespace Kelu.MiniGames.MG502;

/// <summary>The kitchen knife in the player's hand. It is drawn along −x, and its edge runs through the origin.</summary>
static class SquidKnife
{
    public static SceneObject Build(SceneObject parent)
    {
        var holder = parent.AddChild("Knife").AsMover().Add<ReachingHand>().Object;
        var knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_10)!.Copy(holder).At(0, 2.2f, 0).Turned(0, -90, 0);
        PlayerHand.Gripping(knife, Tools.Knife);
        return holder;
    }
}
