namespace Kelu.MiniGames.MG021;

/// <summary>The knife in the player's right hand, and the left one, which holds the food.</summary>
static class SlicingKnife
{
    const float BoardTop = 1;

    /// <summary>So far ahead its hand is in the picture.</summary>
    const float Ahead = 3;

    public static SceneObject Build(SceneObject parent)
    {
        var holder = parent.AddChild("Knife").AsMover();
        var knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_00)!.Copy(holder).At(0, BoardTop, -Ahead);
        knife.Get<tool_hotyo_00>()!.Set_ColliderTrigger(true);

        // People saw on the food as often as on the blade or the hand.
        holder.Add(new BoxCollider { Center = new(0, 0, 3), Size = new(14, 8, 34), IsTrigger = true });
        return holder;
    }

    public static void Steady(SceneObject hand) =>
        qzModelUtil.GetObjectByName(hand, HandTemplates.ModelName)!.At(1, 0, 4.6f).Turned(0, 30, 0).Scaled(0.78f);
}
