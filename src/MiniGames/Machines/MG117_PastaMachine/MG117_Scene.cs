namespace Kelu.MiniGames.MG117;

/// <summary>The pasta machine at the player's left, and in front of its mouth the board with the mark.</summary>
sealed class MG117_Scene : IContent
{
    public const string Name = "MG117_PastaMachine";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Marks.Register(catalogue);
        foreach (var (variant, build) in Doughs.All.Index()) catalogue.Template(MG117_PastaMachine_Data.Path(variant), build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(16, 11, -3), pitch: 34, distance: 112);
        var game = stage.Add(new MG117_PastaMachine
        {
            p_TimeLimit = 10800,
            p_IngredOKLen = 1,
            p_EffectPosObj = stage.Root.AddChild("Praise", new(3, 6, 0)),
            Knife = Knife(stage.Root),
        });
        Caption<Tip>.Build(stage.Root2D, game: 117, () => game.Advice, warnings: [Tip.Over, Tip.Short, Tip.Long]);
    }

    /// <summary>It waits over the machine's mouth, and cuts across the board.</summary>
    static Animator Knife(SceneObject root)
    {
        var place = root.AddChild("Knife", new(12.5f, 1.4f, 8)).AsMover();
        var knife = place.AddChild("Held", new(0, 9, 4)).Turned(0, 0, -22);
        PlayerHand.Gripping(Tools.Knife.Build(knife), Tools.Knife);
        return place.Animate(
            Clip.Loop("Wait", 1.4f).MoveY("Held", 0, 0.5f, 0),
            Clip.Once("Chop", 0.4f)
                .Move("Held", Vector3.Zero, (0.07f, new(0, -9, -4)), (0.14f, new(0, -9, 0)), (0.4f, Vector3.Zero)));
    }
}
