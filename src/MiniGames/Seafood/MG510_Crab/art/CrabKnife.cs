namespace Kelu.MiniGames.MG510;

/// <summary>The kitchen knife over a joint, without its hand, which would hide the crab.</summary>
static class CrabKnife
{
    const float Size = 0.72f;

    /// <summary>Shows the player the flat of the blade, whichever way the handle points.</summary>
    public static void LeanAway(SceneObject holder) =>
        holder.Children[0].Scaled(holder.PointToWorld(Vector3.UnitZ).X > holder.Position.X ? -Size : Size, Size, Size);

    public static SceneObject Build(SceneObject parent)
    {
        var holder = parent.AddChild("Knife").AsMover();
        var knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_00)!.Copy(holder).At(0, -3.1f, 2.2f).Scaled(Size);
        knife.Get<tool_hotyo_00>()!.Set_Hand(false);
        return holder;
    }
}
