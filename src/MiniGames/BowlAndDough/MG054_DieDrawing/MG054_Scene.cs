namespace Kelu.MiniGames.MG054;

/// <summary>The table with a bowl of flour. Cloth, dough and cutter come with the game.</summary>
sealed class MG054_Scene : IContent
{
    public const string Name = "MG054_DieDrawing";

    /// <summary>Beside the sheet, and for the large one further out.</summary>
    static readonly Vector3 FlourPlace = new(-19, 0.7f, -10.4f), FarPlace = new(-35.6f, 0.7f, -3);

    /// <summary>On the other side.</summary>
    static readonly Vector3 GoalPlace = new(20.2f, 0.7f, -3.2f), FarGoalPlace = new(37.4f, 0.7f, -6.5f);

    /// <summary>By variant, the dishes that the shapes are for.</summary>
    static readonly int[] Goals = [12, 40, 64, 68];

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        foreach (var (kind, shape) in MG054_DieDrawing_Data.Moulds.Zip(CutShapes.All))
            PropTemplates.Add(catalogue, kind, shape.BuildCutter);
    }

    static void Build()
    {
        bool isLarge = keluGameInfo.MG_GET_GAMEPARANUM() == 0;
        var stage = new MiniGameStage(
            GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 0, -2), pitch: 68, distance: isLarge ? 184 : 112);
        // The camera is above all that hangs on the wall or stands against it.
        if (isLarge) stage.Root.Add(new RoomWithout { Appliances = ["Wall cupboards", "Decoration", "Crock", "Bottles"] });
        var flour = stage.Root.AddChild("Flour", isLarge ? FarPlace : FlourPlace).Scaled(isLarge ? 1.5f : 0.8f);
        Tools.SmallBowl.Build(flour, Palette.Sky);
        BuildGoal(stage.Root, isLarge);
        flour.Part("Powder", Materials.Clay, () => Foods.PowderHeap(3.9f, 3, Palette.Enamel)).At(0, 2.4f, 0);
        var game = stage.Add(new MG054_DieDrawing
        {
            p_FileData = [.. CutShapes.All.Select((shape, i) => SceneObject.Template(() => shape.Build(i)))],
            p_StartBowl = flour,
        });
        Caption<Tip>.Build(stage.Root2D, game: 54, () => game.Advice, warnings: [Tip.Faster, Tip.NoRoom, Tip.Torn]);
    }

    /// <summary>What the shapes will become, on a plate.</summary>
    static void BuildGoal(SceneObject root, bool isLarge)
    {
        var dish = Dishes.ByNumber[Goals[Math.Min(keluGameInfo.MG_GET_GAMEPARANUM(), Goals.Length - 1)]];
        var goal = root.AddChild("Goal", isLarge ? FarGoalPlace : GoalPlace).Scaled(isLarge ? 0.72f : 0.4f);
        dish.Ware.Build(goal, "Ware");
        dish.BuildFood(goal, "Food").At(0, dish.Ware.Floor, 0);
    }
}
