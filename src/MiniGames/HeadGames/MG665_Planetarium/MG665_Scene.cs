namespace Kelu.MiniGames.MG665;

/// <summary>A hill at night, under a sky that can be turned.</summary>
sealed class MG665_Scene : IContent
{
    public const string Name = "MG665_Planetarium";

    const float BG_GRAD_FRAME = 240;

    static readonly Color32 BG_GRAD_COLOR_START = new(255, 255, 255), BG_GRAD_COLOR_END = new(255, 100, 255);

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 665, NightSky.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(NightSky.Ground);
        task_CellFade.EntryTask_Color(stage.Backdrop!.Object, BG_GRAD_COLOR_START, BG_GRAD_COLOR_END, eCELLFADE_MODE.INOUT,
            BG_GRAD_FRAME, loops: -1, killObject: false);
        var dome = NightSky.BuildDome(stage.Root);
        NightSky.BuildHill(stage.Root);
        var game = stage.Add(new MG665_Planetarium
        {
            Dome = dome,
            Gazers = Stargazers.Build(stage.Root),
            Bubble = SceneObject.Template(ThoughtBubble.Build),
            Meteor = SceneObject.Template(NightSky.Meteor),
        });
        Caption<Tip>.Build(stage.Root2D, game: 665, () => game.Advice, warnings: [Tip.Wrong, Tip.TooSlow], y: Caption.Lowest);
    }
}
