namespace Kelu.MiniGames.MG045;

/// <summary>A spatula or a fork with its hand, which dips into the bowl at each toss and comes up again.</summary>
sealed class Utensil : Component
{
    const string End = "End", Tossing = "Toss";

    Animator _motion = null!;

    public static Utensil Build(SceneObject parent, Tool tool, bool isLeft)
    {
        var root = parent.AddChild("Utensil").AsMover().Hidden();
        bool isFork = tool == Tools.Fork;
        var end = root.AddChild(End, isFork ? new(isLeft ? 6.2f : -6.2f, 8.6f, 1.5f) : new(-3.6f, 6.2f, 4));
        var kind = isFork ? eRES_TOOL_COMMON.tool_fork_02 : eRES_TOOL_COMMON.tool_hera_00;
        var model = Tool_Common.Load(kind)!.Copy(end).At(0, 1.1f, 0).Scaled(isFork ? 1.05f : 1.25f);
        StirringHand.Hold(end, model, tool, root, Tools.Bowl.Hollow!, isLeft);
        const float seconds = BowlFood.TossSeconds;
        var dip = isFork ? new Vector3(isLeft ? -2.6f : 2.6f, -5.2f, 0) : new(1.2f, -1.8f, 0.6f);
        var lift = isFork ? new Vector3(isLeft ? -4 : 4, 1.6f, -1.5f) : new(3.6f, 3.6f, -5);
        var clip = Clip.Once(Tossing, seconds)
            .Move(End, default, (0.3f * seconds, dip), (0.7f * seconds, lift), (seconds, default));
        return root.Add(new Utensil { _motion = root.Animate(Clip.Once("Wait"), clip) });
    }

    public void Toss() => _motion.Play(Tossing);
}
