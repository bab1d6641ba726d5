namespace Kelu.MiniGames.MG304;

/// <summary>At the edge of the counter: what the pitter misses falls down in front of it.</summary>
sealed class MG304_Scene : IContent
{
    public const string Name = "MG304_CherrySeed";

    /// <summary>The cherries fly in front of the counter's edge.</summary>
    public static readonly Vector3 GamePlace = new(0, -9, 32);

    const float BowlSize = 0.5f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_tanenuki_00, CherryPitter.Build);
        HandTemplates.RegisterAnimations(catalogue, eKELU_HAND_ANIM_NO.hand_02_MG304, TossingHand.Clips, TossingHand.Toss);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-2.4f, 9.9f, 32), pitch: 12, distance: 84);
        stage.Root.Add(new RoomWithout { Appliances = ["Crock", "Bottles", "Shelf", "Window"] });
        var bowl = stage.Root.AddChild("Bowl", new(-12.4f, 0, 23)).Scaled(BowlSize);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(bowl).At(0, 0, 0).Scaled(1, 0.6f, 1);
        stage.Root.Part("Pie", Materials.Clay, static () => Bakery.PieShell(Palette.Custard, done: 0.35f)).At(-23.5f, 0, 11);
        var game = stage.Add(new MG304_CherrySeed
        {
            p_IngredData = SceneObject.Template(FlyingCherries.Cherry),
            p_SeedData = SceneObject.Template(FlyingCherries.Stone),
            Supply = FlyingCherries.Basket(stage.Root, new(13.2f, 0, 17)),
            Bowl = Gathering.In(bowl, FlyingCherries.InBowl(bowl, size: 1.35f / BowlSize)),
        });
        game.Object.LocalPosition = GamePlace;
        Caption<Tip>.Build(stage.Root2D, game: 304, () => game.Advice, warnings: [Tip.Early, Tip.Missed]);
    }
}
