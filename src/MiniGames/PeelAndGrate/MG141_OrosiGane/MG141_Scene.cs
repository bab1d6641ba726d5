namespace Kelu.MiniGames.MG141;

/// <summary>The worktop with a bowl, where the grater comes in.</summary>
sealed class MG141_Scene : IContent
{
    public const string Name = "MG141_OrosiGane";

    /// <summary>Where the bowl or the grater stands, in the lower half of the picture.</summary>
    public static readonly Vector3 Middle = new(0, 0, -6.6f);

    /// <summary>What the camera looks at until the game turns it to its food.</summary>
    static readonly Vector3 View = new(0, 5, -9.3f);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        catalogue.Template($"{MG141_OrosiGane.DataPrefix}00", Graters.Cheese);
        catalogue.Template($"{MG141_OrosiGane.DataPrefix}01", Graters.Ginger);
        catalogue.Template($"{MG141_OrosiGane.DataPrefix}02", Graters.Garlic);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: View, pitch: 41.4f, distance: 121.77f);
        var middle = stage.Root.AddChild("Middle", Middle);
        var game = stage.Add(new MG141_OrosiGane
        {
            p_Parent3D = middle,
            p_BowlObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(middle).At(0, 0, 0).Scaled(1.2f),
            p_StartBowlPosObj = stage.Root.AddChild("Start", Middle),
            p_OKPosObj = middle.AddChild("Praise", new(0, 8, 0)),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 141, () => game.Advice, warnings: [Tip.Slower, Tip.Back], opening: () => game.Rubbing);
    }
}
