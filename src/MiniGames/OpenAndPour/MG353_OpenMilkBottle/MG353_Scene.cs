namespace Kelu.MiniGames.MG353;

/// <summary>The mouth of a milk bottle from close by.</summary>
sealed class MG353_Scene : IContent
{
    public const string Name = "MG353_OpenMilkBottle";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        catalogue.Template(_Morvane_Folder.MG353_PROPS + "MG353_Ingred_00", MilkBottle.Bottle);
        catalogue.Template(_Morvane_Folder.MG353_PROPS + "MG353_Cap_00", MilkBottle.Cap);
        catalogue.Template(_Morvane_Folder.MG353_PROPS + "MG353_ToothPick", MilkBottle.Toothpick);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-2.6f, 14.9f, 0), pitch: 34, distance: 108);
        var game = stage.Add(new MG353_Main
        {
            m_resIngredMove = MG_IngredMove.Load(), Others = MilkRound.Build(stage.Root),
            ArrowStart = stage.Root.AddChild("Hand", new(-8.1f, 23.6f, 3)),
            ArrowEnd = stage.Root.AddChild("Where it goes", new(-14.1f, 17.6f, 3)),
        });
        Caption<Tip>.Build(stage.Root2D, game: 353, () => game.Advice, warnings: [Tip.TooSoft, Tip.TooHard]);
    }
}
