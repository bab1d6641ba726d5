namespace Kelu.MiniGames.MG004;

/// <summary>The ladle, the spatula or the chopsticks in a hand. The game moves the working end.</summary>
static class HeldUtensil
{
    public static SceneObject Build(SceneObject root, Utensil kind, Hollow vessel)
    {
        var end = root.AddChild("Utensil").AsMover();
        if (kind == Utensil.Chopsticks)
        {
            end.Add(new TipsFollower { Sticks = HeldChopsticks.Build(root, vessel) });
            return end;
        }

        var (prop, tool, size) = kind == Utensil.Ladle
            ? (eRES_TOOL_COMMON.tool_otama_00_03, Tools.Ladle, 1.1f)
            : (eRES_TOOL_COMMON.tool_k_hera_01, Tools.WoodenSpatula, 1.15f);
        var model = Tool_Common.Load(prop)!.Copy(end).Scaled(size);
        StirringHand.Hold(end, model, tool, root, vessel);
        return end;
    }

    sealed class TipsFollower : Component
    {
        public HeldChopsticks Sticks = null!;

        protected override void OnUpdate() => Sticks.Tips = Object.Position;
    }
}
