namespace Kelu.MiniGames.MG233;

/// <summary>A cutting board with a cabbage leaf, seen from above.</summary>
sealed class MG233_Scene : IContent
{
    public const string Name = "MG233_MakeCabbageRoll";

    /// <summary>In frames. An unhurried player needs two thirds of it.</summary>
    const int TimeLimit = 4800;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG233_Main.BASE_CAMERA_DATA);
        var game = stage.Add(new MG233_Main
        {
            MG_CLEAR_LIMIT = TimeLimit,
            LeavesLeft = LeafStack.Build(stage.Root, MG233_Main.MG_CLEAR_MAX),
            Finished = FinishedRolls.Build(stage.Root),
            p_IngredData = SceneObject.Template(CabbageWrap.Build),
            p_BowlIngredData = SceneObject.Template(CabbageWrap.FillingInBowl),
        });
        if (MiniGameStage.RoomAtSides > 0.6f) Tomatoes(stage.Root);
        Caption<Tip>.Build(stage.Root2D, game: 233, () => game.Step, warnings: [Tip.Beside]);
    }

    /// <summary>For the sauce, at the board's near corner.</summary>
    static void Tomatoes(SceneObject root)
    {
        Foods.Whole(root, Foods.Tomato).At(-16.2f, 1, 4.2f).Turned(0, 30, 12).Scaled(0.62f);
        Foods.Whole(root, Foods.Tomato).At(-13.2f, 1, 7).Turned(0, 100, -10).Scaled(0.5f);
    }
}
