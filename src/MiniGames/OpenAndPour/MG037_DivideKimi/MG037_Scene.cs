namespace Kelu.MiniGames.MG037;

/// <summary>Two halves of a shell above a bowl, which stands on cookbooks so that it is in the picture.</summary>
sealed class MG037_Scene : IContent
{
    public const string Name = "MG037_DivideKimi";

    /// <summary>Smaller than usual, as the egg matters more.</summary>
    const float BowlSize = 0.85f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        StepItems.Register(catalogue, "MENU_GameSelect_037_00", root => Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(root));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG037_DivideKimi.BASE_CAMERA_DATA);
        float top = Cookbooks.Pile(stage.Root, 2);
        var bowl = stage.Root.AddChild("Bowl", new(0, top, 0)).Scaled(BowlSize);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(bowl);
        var game = stage.Add(new MG037_DivideKimi { p_StartBowl = bowl });
        Caption<Tip>.Build(
            stage.Root2D, game: 37, () => game.Advice, cues: [Tip.Done], warnings: [Tip.TooNear, Tip.TooFar, Tip.TooLate]);
    }
}
