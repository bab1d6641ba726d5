namespace Kelu.MiniGames.MG614;

/// <summary>A garden on Halloween night, with a basket of sweets in the moonlight.</summary>
sealed class MG614_Scene : IContent
{
    public const string Name = "MG614_DifenceCandy";

    const float Pitch = 22, Distance = 190;

    /// <summary>The ghosts come from behind the basket, so the middle of the picture lies there.</summary>
    static readonly Vector3 LookAt = new(0, 13, -18);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(614), static () => Photos.Of("Ghost", 84, 84, Icon, pitch: 8));
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_2D_stick_00, WandArt.Build);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        NightGarden.Build(stage.Root);
        var game = stage.Add(new MG614_DefenceCandy());
        Caption<Tip>.Build(stage.Root2D, game: 614, () => game.Advice, warnings: [Tip.GotAway], y: Caption.Lowest);
    }

    static void Icon(SceneObject parent)
    {
        GhostArt.Build(parent, 0);
        CandyArt.Candy(parent, 0).At(-11, 3, 12).Turned(0, 0, 24).Scaled(1.1f);
    }
}
